using System.Reflection;

namespace Tests.media;

/// <summary>Switches the language for a test, as a language pack does.</summary>
internal sealed class Speaking : IDisposable
{
    private static readonly FieldInfo Override = typeof(Language).GetField("priorityLanguage_",
        BindingFlags.NonPublic | BindingFlags.Static)!;

    private readonly object before_ = Override.GetValue(null)!;

    public Speaking(int language) => Override.SetValue(null, language);

    public void Dispose() => Override.SetValue(null, before_);
}
