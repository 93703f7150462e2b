using System.Linq;
using System.Text;
using Xunit;

namespace Tests.l10n;

public sealed class LanguageConfigTests : IDisposable
{
    private readonly LanguageFolder folder_ = new();
    private readonly int build_ = Config.LANGUAGE;

    public void Dispose()
    {
        Config.LANGUAGE = build_;
        folder_.Dispose();
    }

    /// <summary>The build's language, the file, and a language with its code, priority and flag.</summary>
    [Theory]
    [InlineData(0, "[language settings]|code = ja-JP|priority = 2|flag = switch/create|code = en-US!", "ja-JP", "ja-jp 202 3")]
    [InlineData(0, "[language settings]|code = ja-JP|priority = 2|flag = switch/create|code = en-US!", "en-US", "en-us 0 4")]
    [InlineData(0, "[language settings.en]|nonsense|[Language Settings.JA]|code=!ja-JP!|flag=switch", "ja-JP", "ja-jp 0 5")]
    [InlineData(0, "[global settings.ja]|flag=create|[global settings]|flag=switch", "ja-JP", "ja-jp 200 2")]
    [InlineData(0, "[global settings]|flag=create|[global settings.ja]|flag=switch", "ja-JP", "ja-jp 200 1")]
    [InlineData(1, "; nothing", "ja-JP", "ja-jp 100 4")]
    [InlineData(-1, "[language settings]|code=zh|priority=", "zh-TW", "zh -99 3")]
    [InlineData(-1, "", "fr-FR", "fr-fr 0 3")]
    public void EntriesAreCompletedByTheBuild(int build, string file, string code, string expected)
    {
        Config.LANGUAGE = build;
        var config = new LanguageConfig { enable_ = true };
        config.Load(Encoding.UTF8.GetBytes(file.Replace('|', '\n').Replace('/', '|')));
        LanguageConfig.Settings settings = config.GetLanguageSettings(code);
        Assert.Equal(expected, $"{settings.code_} {settings.priority_} {settings.flag_}");
    }

    [Theory]
    [InlineData("[config]|version")]
    [InlineData("[language settings]|flag=switch")]
    [InlineData("[language settings]|code=ja|priority=2.5")]
    [InlineData("[global settings]|flag=switch/ /create")]
    public void AWrongLineIsNamed(string file)
    {
        string[] lines = file.Split('|');
        byte[] data = Encoding.UTF8.GetBytes(string.Join('\n', lines).Replace('/', '|'));
        FormatException fault = Assert.Throws<FormatException>(() => new LanguageConfig().Load(data));
        Assert.Equal($"Failed to load language setting.\r\n{lines.Length}:{lines.Last().Replace('/', '|')}", fault.Message);
    }
}
