using System.Linq;
using form;
using Tests.game.shell;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

/// <summary>What a facility type needs besides its row.</summary>
public class FacilityTypeTests : GameStage
{
    /// <summary>Without a picture it is a hole in the campus, and at a level without a row it gives nobody anything.</summary>
    [Fact]
    public void EveryFacilityHasItsPictureAndItsLevels()
    {
        Start();
        string[] missing = [.. Enumerable.Range(0, KentikuMax).SelectMany(WhatIsMissing)];
        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    private static IEnumerable<string> WhatIsMissing(int type)
    {
        if (KentikuGraph[type] is >= 0 and var sheet
            && (imgBill[sheet] is not { } picture || picture.GetWidth() < KentikuHX[type] || picture.GetHeight() < KentikuHY[type]))
            yield return $"{KentikuName[type]} lacks picture {sheet} in data/art/bill.tsv, {KentikuHX[type]} x {KentikuHY[type]} or larger";

        // Each row brings fame, and names the visits that lead to the next one. Only the staff room has none.
        int levels = KentikuLvUpRaikyaku[type].TakeWhile(static visits => visits > 0).Count() + 1;
        if (KentikuMode[type] is FacilityMode.Ordinary or FacilityMode.Pool && KentikuPoint[type] != FacilityId.StaffRoom
            && KentikuNinki[type].Take(levels).Contains(0))
            yield return $"{KentikuName[type]} lacks a level in GameForm.FacilityLevels.cs";
    }
}
