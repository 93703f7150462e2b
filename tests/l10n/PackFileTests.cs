/*
 * Covers the text side of language packs: formulas, templates, headers, the conversion of data
 * files and the sheets made for translators. A template ties a record number to a file and to
 * places given as line and segment, and a pack gives the translations under the same numbers. The
 * conversion tests therefore pack a format list, a template and an archive of packs first, then
 * call Init, choose a pack and convert. Language keeps the chosen pack in static state between
 * these calls.
 */
using System.Linq;
using System.Text;
using Xunit;

namespace Tests.l10n;

/// <summary>The formats of packs and templates, and what they do to data files.</summary>
public sealed class PackFileTests
{
    /// <summary>
    /// The columns are number, file, places joined by &amp; and source text. A row with empty
    /// leading columns adds another segment to the record above it, and a comma in the last column
    /// belongs to the text.
    /// </summary>
    private const string Template = "7,Text,3-1&5-2,Menu\r\n,,,Close\r\n12,text,4-0,Hello, World!\n";

    /// <summary>
    /// MID counts from 1. A negative length cuts that many characters off the end, so 1,-3 turns
    /// "Hello World!" into "Hello Wor", and a negative start takes the last characters. An unknown
    /// number stands for its own text, so "#99999" gives "#9". The text has 12 characters, so a
    /// length of 13 yields null, as do a start of 0 and missing arguments.
    /// </summary>
    [Theory]
    [InlineData("=MID(#12,1,-3)&'abc'", "Hello Worabc")]
    [InlineData("=MID(#12,-6)", "World!")]
    [InlineData("== mid( #12 , 1, 5 ) &' 3'", "Hello 3")]
    [InlineData("=MID(#99999,1,2)", "#9")]
    [InlineData("=#12&'x'", "")]
    [InlineData("=MID(#12,1,1)&'", "H")]
    [InlineData("=MID(#12,1,13)", null)]
    [InlineData("=MID(#12,0,1)", null)]
    [InlineData("=MID(#12)", null)]
    public void FormulasPutTextsTogether(string formula, string? expected)
    {
        // Records are found by using their number as index, so 13 slots just reach number 12.
        var records = new Language.LangPackRecord?[13];
        records[12] = new Language.LangPackRecord(12, null, null) { To = ["Hello World!"] };
        Assert.Equal(expected, PackFormula.Evaluate(formula, records));
    }

    [Fact]
    public void ATemplateSaysWhereTextsStand()
    {
        Dictionary<string, List<Language.LangPackRecord>> files =
            Language.ReadTemplate(Encoding.UTF8.GetBytes(Template), out Language.LangPackRecord?[] records);
        // The array is longer than the highest number needs, and unused numbers stay null.
        Assert.Equal(512, records.Length);
        // File names are keyed in lower case, so "Text" and "text" share one list.
        Assert.Equal([7, 12], files["text"].Select(record => record.Id));
        Assert.Equal(["Menu", "Close"], records[7]!.From);
        Assert.Equal([(3, 1), (5, 2)], records[7]!.Positions.Select(place => (place.Line, place.Segment)));
        Assert.Equal(["Hello, World!"], records[12]!.From);
    }

    /// <summary>
    /// Names ignore case, and values lose quotes and outer blanks. The header ends at the first #
    /// row, so a later title is ignored. Characters that don't fit a language code are dropped, and
    /// a version is taken only with its decimals: "v1.05 or so" gives 1.05, "1" gives nothing. For
    /// zh-TW a fixed title replaces the pack's own.
    /// </summary>
    [Theory]
    [InlineData("\"@title\",\"My Pack\"\n@language,fr-FR\n@version,v1.05 or so", "My Pack fr-FR 1.05")]
    [InlineData(" \"@Title\" , \"My Pack\" \r@language,\"f r!\"\r#1,x\r@title,late", "My Pack fr ")]
    [InlineData("@title,whatever\n@language,zh-TW\nno comma\n@version,1", "中文(繁體) zh-TW ")]
    public void TheHeaderNamesThePack(string pack, string expected)
    {
        Language.LanguagePackInfo info = Language.GetLanguagePackInfo(Encoding.UTF8.GetBytes(pack));
        Assert.Equal((expected, "Brantwell"), ($"{info.Title} {info.Code} {info.Version}", info.Author));
    }

    /// <summary>A translation may have more or fewer segments than its source, and moves no other.</summary>
    [Fact]
    public void DataFilesComeOutTranslated()
    {
        using var folder = new LanguageFolder();
        // The codes 10 and 9 are the line feed and the tab that part lines and segments in the
        // data below. There is no row for "other".
        folder.Pack("language_pack_format.txt", "List,10,9", "text,10,9");
        // Record 2 covers segments 3 and 4 through its second row, and record 3 stands in two
        // places.
        folder.Pack("language_pack_template_en.txt",
            "1,list,0-1,one", "2,list,0-3,three", ",,,four", "3,list,1-0&2-0,<po=c>x</po>", "4,other,0-0,one");
        folder.PackArchive("xls.dat", ("text.txt", "OK\tOK"));
        folder.PackArchive("language.dat",
            ("fr.csv", $"@appli,{Config.PID}\n@language,fr\n#1,un\n,et demi\n#2,trois\n#3,croix\n#4,un"));
        Language.Init();
        Assert.True(Language.SetLanguagePack("fr.csv", null, false));

        // Record 1 grows from one segment to two and record 2 shrinks from two to one. Places are
        // counted in the source, so "trois" still replaces segment 3. The folder and the capital
        // in the name don't matter, and the <po=c> wrapper is kept although the pack leaves it
        // out.
        Assert.Equal("0\tun\tet demi\t2\ttrois\n<po=c>croix</po>\n<po=c>croix</po>\n",
            Convert("data/List.txt", "0\tone\t2\tthree\tfour\n<po=c>x</po>\n<po=c>x</po>\n"));
        // The pack translates record 4, but without a format row the file stays as it is.
        Assert.Equal("one", Convert("other.txt", "one"));
        Assert.Equal("0\tone", Convert("list.TXT", "0\tone"));
        // Choosing English again ends the conversion.
        Assert.True(Language.SetLanguagePack(Language.MORIV_ENGLISH, null, false));
        Assert.Equal("0\tone", Convert("list.txt", "0\tone"));

        static string Convert(string file, string text) =>
            Encoding.UTF8.GetString(Language.ConvertLanguagePack(file, Encoding.UTF8.GetBytes(text)));
    }

    /// <summary>An empty cell is not translated, and moves no other; nor is a text that refers to one, or to none. One that the
    /// game no longer has still serves others.</summary>
    [Fact]
    public void EmptyCellsKeepTheirSourceText()
    {
        using var folder = new LanguageFolder();
        folder.Pack("language_pack_format.txt", "list,10,9");
        folder.Pack("language_pack_template_en.txt", "1,list,0-0,one", ",,,two", ",,,three", "2,list,1-0,Class 1",
            "3,list,1-1,Class 2", "4,list,2-0,four", "5,list,2-1,<po=c>five</po>", "6,list,3-0,six", "7,list,3-1,seven", "8,list,3-2,eight");
        // The second pack fills in where the first is empty: "#4," in fr.csv gives way to
        // "quatre". Record 3 refers to the empty record 2, and 7 and 8 to the missing 10, so these
        // three keep their source. Record 9 is in no template but still supplies record 6.
        folder.PackArchive("language.dat",
            ("fr(cpy).csv", $"@appli,{Config.PID}\n@language,fr\n#4,quatre"),
            ("fr.csv", $"@appli,{Config.PID}\n@language,fr\n#1,un\n,\n,trois\n,\n#2,\n#3,=MID(#2,1,-1)&'2'\n#4,\n#5,"
                + "\n#6,=#9\n#7,=#10\n#8,=MID(#10,1,-1)\n#9,dropped"));
        Language.Init();
        Assert.True(Language.SetLanguagePack("fr.csv,fr(cpy).csv", null, false));
        Assert.Equal("un\ttwo\ttrois\nClass 1\tClass 2\nquatre\t<po=c>five</po>\ndropped\tseven\teight", Encoding.UTF8.GetString(
            Language.ConvertLanguagePack("list.txt", "one\ttwo\tthree\nClass 1\tClass 2\nfour\t<po=c>five</po>\nsix\tseven\teight"u8.ToArray())));
    }

    /// <summary>What repeats an earlier text refers to it; what a shipped pack says in the device's language is filled in.
    /// </summary>
    [Fact]
    public void TranslatorsGetNothingToWriteTwice()
    {
        using var folder = new LanguageFolder("fr-FR");
        // The shipped packs use older numbers, so their texts are matched through the Japanese
        // template: 8 is 校庭 there, which is number 3 in the new one. For 9 the two packs have
        // different words.
        folder.PackArchive("language.dat",
            ("gm1/any.csv", "@language,fr\n#9,Tout"),
            ("gm1/pack_fr.csv", """
                "@title","Français"
                "@language","fr-FR"
                "@author","Anne"
                #8,"La ""cour"" !"
                #9,Porte
                """),
            ("gm1/language_pack_template_ja.txt", "8,a,0-0,校庭\n9,a,1-0,門"));
        const string Template = "1,a,0-0,教室2\n2,a,1-0,教室3\n3,a,2-0,校庭\n4,a,3-0,校庭\n5,a,4-0,校庭1\n6,b,0-0,門";
        const string Pack = """
            "@title","日本語"
            "@language","ja-JP"
            "@author","Your Name"
            "#00003","校庭"
            "#00001","教室2"
            "#00002","教室3"
            "#00004","校庭"
            "#00005","校庭1"
            "#00006","門"
            """;

        // The result is split in two: what is left to write goes to original, what is already
        // settled goes to copy. The header comes from the shipped French pack, and both lists are
        // in order of number although the input is not.
        Language.OptimizeLanguagePack(Pack, Template, out string? footer, out string original, out string copy, true);
        Assert.Equal("fr", footer);
        // 教室3 differs from 教室2 in its last character, so it becomes a formula on number 1.
        Assert.Equal("""
            "@title","Français"
            "@language","fr-FR"
            "@author","Anne"
            "#00001","教室2"
            "#00002","=MID(#00001,1,-1)&'3'"
            "#00005","校庭1"
            "#00006","門"
            """, original);
        // Number 4 has the same source as 3, so it refers to it.
        Assert.Equal("""
            "@title","Français"
            "@language","fr-FR"
            "@author","Anne"
            "#00003","La ""cour"" !"
            "#00004","=#00003"
            """, copy);
    }
}
