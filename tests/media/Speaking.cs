/*
 * Sets two private static fields of Language by reflection and puts the old values back on
 * Dispose, so use it in a using statement.
 */
using System.Reflection;

namespace Tests.media;

/// <summary>Switches the language for a test, as a language pack does.</summary>
internal sealed class Speaking : IDisposable
{
    private static readonly FieldInfo Override = Field("priorityLanguage_");
    private static readonly FieldInfo Code = Field("langPackCode_");

    /// <summary>
    /// Field initialisers run before the constructor's body, so this still sees the value from
    /// before the switch.
    /// </summary>
    private readonly object? before_ = Override.GetValue(null);
    private readonly object? codeBefore_ = Code.GetValue(null);

    public Speaking(int language)
    {
        Override.SetValue(null, language);
        Code.SetValue(null, null);
    }

    public void Dispose()
    {
        Override.SetValue(null, before_);
        Code.SetValue(null, codeBefore_);
    }

    private static FieldInfo Field(string name) => typeof(Language).GetField(name, BindingFlags.NonPublic | BindingFlags.Static)!;
}
