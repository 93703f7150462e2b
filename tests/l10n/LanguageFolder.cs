using System.IO;
using System.Linq;
using System.Text;
using DataBuilder.Pack;
using Engine;
using Tests.platform;

namespace Tests.l10n;

/// <summary>A device of one language, with preferences, application files and packaged data of its own.</summary>
public sealed class LanguageFolder : IDisposable
{
    private readonly GameFolder folder_ = new();

    public LanguageFolder(string locale = "ja-JP")
    {
        Directory.CreateDirectory(Packaged);
        AssetReader.Files = new PackagedFiles(Packaged);
        Restart(locale);
    }

    private string Packaged => Path.Combine(folder_.Path, "packaged");

    /// <summary>Everything but the preferences and files is forgotten.</summary>
    public void Restart(string locale)
    {
        Device.Preferences.Set("LANGUAGE_EMULATION", locale);
        JLocale.Forget();
        Language.Forget();
    }

    public void Pack(string file, params string[] lines) =>
        File.WriteAllText(Path.Combine(Packaged, file), string.Join('\n', lines));

    public void PackArchive(string file, params (string Name, string Text)[] entries) =>
        File.WriteAllBytes(Path.Combine(Packaged, file),
            ArchiveWriter.Write(entries.ToDictionary(entry => entry.Name, entry => Encoding.UTF8.GetBytes(entry.Text))));

    /// <summary>The game's own packed texts.</summary>
    public void PackGame()
    {
        string source = Path.Combine(AppContext.BaseDirectory, "Data");
        foreach (string path in Directory.GetFiles(source, "language*").Append(Path.Combine(source, "xls.dat")))
        {
            byte[] data = File.ReadAllBytes(path);
            if (path.EndsWith(".dat"))
                Encrypter.Decode(data);
            File.WriteAllBytes(Path.Combine(Packaged, Path.GetFileName(path)), data);
        }
    }

    public void Dispose()
    {
        folder_.Dispose();
        JLocale.Forget();
        Language.Forget();
    }
}
