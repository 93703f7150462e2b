/*
 * Registers itself with IApplication.Init on construction; its update and draw steps are empty.
 */
namespace main;

/// <summary>The game's application object.</summary>
[Pending("start-up, the form stack and error handling")]
public sealed class Main : IApplication
{
    public Main() => Init(this);

    protected override void OnUpdate() { }

    protected override void OnDraw() { }
}
