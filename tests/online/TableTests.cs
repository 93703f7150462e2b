/*
 * Checks what the tables answer from the shipped resources and what each makes of odd, missing or
 * broken input. Some tests swap the packaged files with Package and ask the table manager, which
 * loads a table when it is first wanted; the package therefore has to be in place before that
 * request. Others build a table directly and hand parsed XML to its Load, which leaves the manager
 * out of it.
 */
using System.IO;
using System.Linq;
using System.Xml;
using online;
using Xunit;

namespace Tests.online;

public sealed class TableTests : ShellTest
{
    [Fact]
    public void TheShippedTablesAnswer()
    {
        Assert.Equal("ふもとの学園", Tables.GetWordText("400902"));
        Assert.All([10000, 10001, 10002, 10003, 10004, 10015, 10037, 10040, 10041, 10050, 10051, 10053, 20003],
            code => Assert.NotEmpty(Tables.GetErrorCodeText(code)!));
        Assert.NotEmpty(Tables.GetConfig<changegaoji>()!._mTaskObjectDic[1].from);
        Assert.NotNull(Tables.GetConfig<VIPDescriptionConfig>()!.GetVIPItemByVIPLevel(3));
        Assert.Equal(2, Tables.GetConfig<SoundConfig>()!.GetSceneMusicElement("Campus")!.usableMusicList.Count);
        Assert.Equal([100, 200, 400, 800, 1600], Tables.GetConfig<GameSettingConfig>()!.GetConvoyCoinList());
        Assert.Equal(2, Tables.GetConfig<HelpConfig>()!.GetMainHelpObjList().Count);
        // One star for each masked letter; the leading a is not part of the word and stays.
        Assert.Equal("a****", WordConfig.ProcessForbiddenWords("aFuck"));
    }

    [Fact]
    public void WordsAndErrorCodesDifferInWhatTheyMakeOfOddRows()
    {
        const string Rows = """
            <Items><Item ID="7" CN="first"/><Item ID="7" CN="second"/><Item ID="x" CN="odd"/><Row ID="8" CN="row" JP="行"/></Items>
            """;
        LoggedErrors.Expect("chong fu wordID = 7");
        // Only this file begins with a byte order mark, which must not disturb the parser.
        Package("Config/WordConfig.xml", "\uFEFF" + Rows);
        Package("Config/ErrorCodeConfig.xml", Rows);
        // The ids probe a repeated row, the two places where the unreadable "x" may end up, and a
        // row whose element is not called Item. Words keep the first 7, file "x" under 0 and
        // accept Row; error codes keep the last 7, file "x" under -1 and skip Row.
        int[] ids = [7, 0, -1, 8];
        Assert.Equal(["first", "odd", "", "row"], ids.Select(Tables.GetWordText));
        Assert.Equal(["second", "", "odd", ""], ids.Select(id => Tables.GetErrorCodeText(id)!));
        // The repeated id is logged by the words alone; error codes replace the row silently.
        Assert.Single(TakeLog());

        WordConfig words = Tables.GetConfig<WordConfig>()!;
        Assert.Equal((true, false, ""), (words.HasThisWord("row"), words.HasThisWord("行"), words.GetWordByID(8, 4)));
        // The language is looked up at each question, so no reload is needed. A missing
        // translation is an empty text for words but null for error codes.
        Tables.MCurrentLanguage = GameLanguage.LANGUAGE_JP;
        Assert.Equal(("行", "", null), (Tables.GetWordText(8), Tables.GetWordText(7), Tables.GetErrorCodeText(7)));
    }

    /// <summary>
    /// A wrong or empty root gives null without an exception, while broken XML, a document type and
    /// a missing file throw.
    /// </summary>
    [Theory]
    [InlineData("<Wrong><Item/></Wrong>", null)]
    [InlineData("<Items/>", null)]
    [InlineData("<Items><Item ID_main='1'/>", typeof(XmlException))]
    [InlineData("<!DOCTYPE a [<!ENTITY e '1'>]><Items><Item ID_main='&e;'/></Items>", typeof(XmlException))]
    [InlineData(null, typeof(FileNotFoundException))]
    public void ATableThatFailsIsEmptyFromThenOn(string? xml, Type? failure)
    {
        LoggedErrors.Expect("HelpConfig");
        Package(xml is null ? "Other.txt" : "Config/HelpConfig.xml", xml ?? "");
        Assert.Equal(failure, Record.Exception(() => Assert.Null(Tables.GetConfig<HelpConfig>()))?.GetType());
        // The file is good now, but the failed attempt is remembered: the table is not read again
        // and answers as an empty one.
        Package("Config/HelpConfig.xml", "<Items><Item ID_main='1'/></Items>");
        Assert.Empty(Tables.GetConfig<HelpConfig>()!.GetMainHelpObjList());
    }

    /// <summary>
    /// The list's order decides, not the position in the text: in "bab" the entry "ab" is reported
    /// first, and masking goes "b**", then "***". In "aa*" the entry "a*" first gives "a**", which
    /// holds a new match for the remaining a. Empty lines match nothing, a carriage return stays
    /// part of its entry, and case counts. Without a list nothing is forbidden.
    /// </summary>
    [Theory]
    [InlineData("ab\nb", "xaby", "ab", "x**y")]
    [InlineData("ab\nb", "bab", "ab", "***")]
    [InlineData("\n*\n**\na*\n", "aa*", "*", "***")]
    [InlineData("ab\r\nB", "ab", null, "ab")]
    [InlineData(null, "ab", null, "ab")]
    public void ForbiddenWordsAreFoundAndMaskedInTheListsOrder(string? list, string text, string? found, string masked)
    {
        LoggedErrors.Expect("Config/fobiddenWords------ Res Does not exist!");
        Package(list is null ? "Other.txt" : "Config/fobiddenWords.txt", list ?? "");
        Assert.Equal((found, masked), (WordConfig.HasForbiddenWords(text), WordConfig.ProcessForbiddenWords(text)));
    }

    [Fact]
    public void SoundsHaveFallbacksButScenesNeedNamesOfTheirOwn()
    {
        var table = new SoundConfig();
        // The second element repeats the name "a" and makes Load throw, yet the scene read before
        // it remains and can be examined.
        Assert.Throws<ArgumentException>(() => table.Load(DataElement.Parse("""
            <Sounds>
              <SceneMusic Name="a"><Music Volume="loud" StartDelayTime="x" DelayTime="1.5"/><SoundEffect Name="s"/></SceneMusic>
              <LoadingMusic Name="a"/>
            </Sounds>
            """)));
        SoundConfig.SceneMusicElement scene = table.GetSceneMusicElement("a")!;
        // The unreadable volume becomes 100 and the unreadable start delay 0, whereas the sound
        // effect below, which has no volume at all, gets 0.
        Assert.Equal(new(null, 0, 1.5f, 100), scene.usableMusicList.Single());
        Assert.Equal(new("s", 0, 0, 0), scene.usableSoundEffectList.Single());
    }

    [Fact]
    public void LaterRowsWinAndHelpGoesByTheFirstDigit()
    {
        (HelpConfig help, VIPDescriptionConfig levels, GameSettingConfig settings) =
            (new HelpConfig(), new VIPDescriptionConfig(), new GameSettingConfig());
        help.Load(DataElement.Parse("<Items><a ID_main='12'/><a ID_second='101'/><a ID_second='21'/><a ID_second='1'/></Items>"));
        // Asking for 12 selects by its leading 1, so 101 and 1 belong to it and 21 does not. A
        // main id such as 12 is not found as a single entry.
        Assert.Equal([101, 1], help.GetSecondHelpObjList(12).Select(entry => entry.SecondID));
        Assert.Equal((true, false), (help.GetHelpObjByID(21, out _), help.GetHelpObjByID(12, out _)));

        levels.Load(DataElement.Parse("<Items><a VIP_Level='3' VIP_Title='old'/><a VIP_Level='3' VIP_Title='new'/></Items>"));
        Assert.Equal("new", levels.GetVIPItemByVIPLevel(3)!._vipTitle);

        settings.Load(DataElement.Parse("<Configs><a Value9='old'/><a Value9='new'/><a ID='10000032' Value1='x'/></Configs>"));
        // Rows without an ID are filed under 0, where the later one replaces the earlier.
        Assert.Equal("new", settings.GetSettingConfig(0, out GameSettingData? row) ? row._value9 : null);
        Assert.Empty(settings.GetConvoyCoinList());
        // The honour list throws on these rows instead of falling back to a default, while the
        // coin list is merely empty.
        Assert.Throws<FormatException>(settings.GetConvoyHonorList);
    }
}
