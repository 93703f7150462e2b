namespace DataBuilder.Pictures;

/// <summary>Marks a static method that composes a screen as the game would, so that pictures can be judged together. It
/// takes a <see cref="SheetBook"/> and returns the screen.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScreenAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
