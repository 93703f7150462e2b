/*
 * Exercises OwnPacks from the making of a template to the reading of a pack by path or address.
 * The constructor fills a temporary folder and starts Language on it. Web cases run against a
 * local server whose replies depend on the path, and failures are compared by the message of the
 * PackException. OwnPacks.Patience is static, so it is saved with the instance and put back in
 * Dispose.
 */
using System.IO;
using System.Threading;
using Tests.platform;
using Xunit;

namespace Tests.l10n;

/// <summary>Packs as files: templates for translators, and packs from this machine or the web.</summary>
public sealed class OwnPacksTests : IDisposable
{
    private readonly LanguageFolder folder_ = new("en-US");
    private readonly int patience_ = OwnPacks.Patience;

    public OwnPacksTests()
    {
        // The game's files have to be in place before Init runs.
        folder_.PackGame();
        Language.Init();
    }

    public void Dispose()
    {
        OwnPacks.Patience = patience_;
        folder_.Dispose();
    }

    [Fact]
    public void ATemplateNeverReplacesATranslatorsWork()
    {
        Assert.Null(OwnPacks.FindNewest());
        string first = OwnPacks.MakeTemplate(false, 117);
        Assert.Equal("output_en_1.17.csv", Path.GetFileName(first).Replace(Config.OUTPUT_CSV_NAME, "output"));
        Assert.EndsWith("_ja_1.17.csv", OwnPacks.MakeTemplate(true, 117));
        // An untouched template is used again under the same name. Once it has been edited, the
        // next call writes beside it with _2 added.
        Assert.Equal(first, OwnPacks.MakeTemplate(false, 117));

        File.AppendAllText(first, "#1,Mine");
        string second = OwnPacks.MakeTemplate(false, 117);
        Assert.EndsWith("_en_1.17_2.csv", second);
        Assert.EndsWith("#1,Mine", File.ReadAllText(first));

        // The second file was written later, so the first is dated a minute ahead to make it the
        // newest beyond doubt.
        File.SetLastWriteTimeUtc(first, DateTime.UtcNow.AddMinutes(1));
        Assert.Equal(first, OwnPacks.FindNewest());
    }

    /// <summary>Never a bare name, which would stand for a pack that ships with the game.</summary>
    [Fact]
    public void WhatAPlayerTypesBecomesAFullPath()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        // Quotes and outer blanks are dropped first. A relative name is then resolved against the
        // pack folder, ~ against the home folder, an address is left as it is, and a blank entry
        // gives an empty string.
        Assert.Equal([Path.Combine(OwnPacks.Folder, "fr.csv"), Path.GetFullPath("/a b/fr.csv", OwnPacks.Folder),
                Path.Combine(home, "fr.csv"), "https://example.org/fr.csv", ""],
            Array.ConvertAll(["fr.csv", " \"/a b/fr.csv\" ", "~/fr.csv", " https://example.org/fr.csv\n", " "], OwnPacks.Locate));
    }

    /// <summary>The whole network is asked, with the maker's service off. Null stands for the pack.</summary>
    [Theory]
    [InlineData("pack", null)]
    [InlineData("moved", null)]
    [InlineData("moved-to-a-file", "The download failed.")]
    [InlineData("broken", "The download failed.")]
    [InlineData("endless", "The download failed.")]
    [InlineData("silent", "The server doesn't answer.")]
    public void APackComesFromTheWebOrAReason(string page, string? expected)
    {
        byte[] pack = "@appli,16"u8.ToArray();
        // Holds back the reply to /silent until the end of the test.
        using var silence = new ManualResetEvent(false);
        using var server = new LocalServer(address =>
        {
            if (address == "/silent")
                silence.WaitOne();
            // The endless page is 9 MiB, which is more than a pack may have; "broken" falls
            // through to null and fails.
            return address switch { "/pack" => pack, "/endless" => new byte[9 << 20], _ => null };
        })
        {
            // A redirect within http is followed, but one that leads to a file address ends as a
            // failed download.
            Redirects = { ["/moved"] = "/pack", ["/moved-to-a-file"] = "file:///etc/hostname" },
        };
        IHttpTransport.Current = new PackagedReplies();
        // A short wait lets the silent case run out quickly, while the others keep the usual time.
        if (page == "silent")
            OwnPacks.Patience = 50;

        if (expected is null)
            Assert.Equal(pack, OwnPacks.Read(server.Url + page));
        else
            Assert.StartsWith(expected, Assert.Throws<PackException>(() => OwnPacks.Read(server.Url + page)).Message);
        // Releases the waiting handler before the server is disposed.
        silence.Set();
    }

    /// <summary>
    /// Other schemes are refused by their name, while anything without a scheme, even an empty
    /// string, is looked for as a file.
    /// </summary>
    [Theory]
    [InlineData("ftp://example.org/fr.csv", "Enter an http or https address.")]
    [InlineData("file:///etc/hostname", "Enter an http or https address.")]
    [InlineData("/nowhere/fr.csv", "The file was not found.")]
    [InlineData("", "The file was not found.")]
    public void WhatCannotBeReadSaysWhy(string location, string expected) =>
        Assert.Equal(expected, Assert.Throws<PackException>(() => OwnPacks.Read(location)).Message);
}
