using System.Linq;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Text.RegularExpressions;
using Tests.game.windows;
using Xunit;

namespace Tests.game;

/// <summary>The texts in the game's code, whether or not a test makes the game show them.</summary>
public sealed partial class CodeTranslationTests : WindowStage
{
    /// <summary>Files whose Japanese no player of the English game sees: it is for developers, or stands beside its English.</summary>
    private static readonly string[] Unseen =
    [
        "game/shell/support/DebugForm.cs", "game/shell/support/PrintForm.Simulation.cs", "game/shell/forms/SubForm.TrialScreens.cs",
        "game/shell/app/AppData.RecordLayout.cs", "game/sim/growth/GameForm.Scenery.cs", "service/screens/LanguageForm.cs",
        "service/friends/MyFriend.cs",
    ];

    /// <summary>English has signs of its own for these units of money, and names for the months.</summary>
    private static readonly string[] Units = ["万", "万円", "月"];

    [Fact]
    public void EveryTextHasItsEnglish()
    {
        StartIn(English);
        using var game = new GameCode();
        var faults = new List<string>();
        foreach (MethodDefinitionHandle method in game.Names.MethodDefinitions)
        {
            foreach ((string place, int[] tokens) in game.Statements(method))
            {
                if (Unseen.Contains(place.Split(':')[0]) || tokens.Any(token => WritesToLog(game.Names, MetadataTokens.Handle(token))))
                    continue;
                faults.AddRange(tokens.Select(token => TextOf(game.Names, MetadataTokens.Handle(token))).Where(LacksEnglish)
                    .Select(text => $"{place}: \"{text}\" has no English in data/text"));
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Tables are written as one text, which begins with the heads of their columns. Their own test knows their texts.</summary>
    private static bool LacksEnglish(string text) =>
        !text.StartsWith('#') && !Units.Contains(text) && JapaneseLetter().IsMatch(Language.TranslateText(text, true));

    private static string TextOf(MetadataReader names, Handle used) =>
        used.Kind == HandleKind.UserString ? names.GetUserString((UserStringHandle)used) : "";

    private static bool WritesToLog(MetadataReader names, Handle used) => used.Kind switch
    {
        HandleKind.MethodDefinition => names.GetString(names.GetMethodDefinition((MethodDefinitionHandle)used).Name) is "Print" or "DebugPrint",
        HandleKind.MemberReference => names.GetMemberReference((MemberReferenceHandle)used).Parent is { Kind: HandleKind.TypeReference } type
            && names.GetString(names.GetTypeReference((TypeReferenceHandle)type).Name) == "Log",
        _ => false,
    };

    [GeneratedRegex("[ぁ-ヺ一-鿿ｦ-ﾟ]")]
    private static partial Regex JapaneseLetter();
}
