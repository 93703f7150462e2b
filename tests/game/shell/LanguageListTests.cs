using System.IO;
using form;
using Tests.game.windows;
using Tests.platform;
using Xunit;

namespace Tests.game.shell;

/// <summary>The list of languages on the title, from the template to the player's own words.</summary>
public sealed class LanguageListTests : WindowStage
{
    private static readonly string?[] Nothing = [null];

    [Fact]
    public void APackIsMadeTranslatedAndAdded()
    {
        StartIn(English);
        Assert.True(Language.IsLanguageCreate());
        using (var player = new DialogScript(new[] { "-2", "en" }, Dialog.BUTTON_OK))
        {
            OpenList();
            string template = OwnPacks.FindNewest()!;
            Assert.Equal(OwnPacks.Folder, Assert.Single(Links));
            Assert.EndsWith(template.Replace('\\', '/'), ((DialogQuestion)player.Asked[1]).Message);
            File.WriteAllText(template, File.ReadAllText(template).Replace("\"Start\"", "\"Commencer\""));
        }

        // The spreadsheet still shows it.
        using (new FileStream(OwnPacks.FindNewest()!, FileMode.Open, FileAccess.ReadWrite, FileShare.Read))
        using (var player = new DialogScript((object)new[] { "-1", OwnPacks.FindNewest() }))
        {
            OpenList();
            Await(static () => Language.LT("スタート") == "Commencer");
            Assert.Equal(OwnPacks.FindNewest(), ((LanguageQuestion)Assert.Single(player.Asked)).CustomPackLocation);
        }

        Assert.Contains("Please start it again.", Texts());
    }

    [Theory]
    [InlineData(English)]
    [InlineData(Japanese)]
    public void TheHelpForTranslatorsComesWithTheGame(string language)
    {
        StartIn(language);
        using var player = new DialogScript((object)new[] { "-3" });
        OpenList();
        Assert.EndsWith(Path.Combine("howto", $"language-packs-{language}.html"), PackagedPages.Find(Assert.Single(Links)));
    }

    /// <summary>The list comes back with what was typed.</summary>
    [Fact]
    public void APackThatCannotBeReadLeavesTheLanguageAndSaysWhy()
    {
        StartIn(English);
        using var player = new DialogScript(new[] { "-1", "ftp://example.org/fr.csv" }, Nothing);
        OpenList();
        Await(static () => Top is SubForm);
        Assert.Contains("Enter an http or https address.", Texts());
        Frames(5);
        Press("Return");
        FramesUntil(() => player.Asked.Count == 2);
        Assert.Equal("ftp://example.org/fr.csv", ((LanguageQuestion)player.Asked[1]).CustomPackLocation);
        Assert.Equal(Language.MORIV_ENGLISH, Language.GetLanguagePackFile());
    }

    /// <summary>It can be read, but is no pack: that is told in a dialog, and the list comes back too.</summary>
    [Fact]
    public void ARefusedPackCanBeAddedAgain()
    {
        StartIn(English);
        string pack = Path.Combine(global::Engine.Device.DataFolder, "fr.csv");
        File.WriteAllText(pack, "\"@title\",\"Français\"");
        using var player = new DialogScript(new[] { "-1", pack }, Dialog.BUTTON_OK, Nothing);
        OpenList();
        FramesUntil(() => player.Asked.Count == 3);
        Assert.Contains("@appli", ((DialogQuestion)player.Asked[1]).Message);
        Assert.Equal(pack, ((LanguageQuestion)player.Asked[2]).CustomPackLocation);
    }

    [Theory]
    [InlineData("/packs/fr.csv", "fr.csv")]
    [InlineData("https://example.org/fr/?download=1/", "fr")]
    public void APackWithoutATitleIsListedByItsFile(string location, string name)
    {
        StartIn(English);
        Assert.True(Language.SetLanguagePack(location, "@title, \n@appli,16"u8.ToArray(), true));
        using var player = new DialogScript((object)Nothing);
        OpenList();
        Assert.Equal(name, ((LanguageQuestion)Assert.Single(player.Asked)).Languages[^1]);
    }

    private static void OpenList()
    {
        FormManager.GetInstance().Push(new LanguageForm());
        FramesUntil(static () => Top is LanguageForm);
        FramesUntil(static () => Top is not LanguageForm);
    }
}
