using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>What the window of a placed facility and the details of a type show alike.</summary>
internal static class FacilityFacts
{
    public const int BarWidth = 94;

    private const int HighestAuraRate = 50;

    /// <summary>What each animal hut gives, and the picture of it.</summary>
    private static readonly Dictionary<int, (string Line, int Picture)> Produce = new()
    {
        [FacilityId.ChickenHut] = ("成長すると 卵 が収穫されます", 23),
        [FacilityId.RabbitHut]  = ("成長すると ぬいぐるみ を収穫", 20),
        [FacilityId.PigHut]     = ("成長すると お肉 を収穫", 26),
        [FacilityId.CowHut]     = ("成長すると ミルク を収穫", 24),
        [FacilityId.DuckHut]    = ("成長すると ｱﾋﾙ人形 を収穫", 18),
    };

    /// <summary>The farm and the animal huts, which have harvests in place of levels.</summary>
    public static bool Grows(int typeSlot) => KentikuSeichoMax[typeSlot][0] > 0;

    public static int ProducePicture(int hutId) => Produce[hutId].Picture;

    public static string WithLevel(string name, int typeSlot) => $"{LT(name)} Lv.{KentikuLevel[typeSlot]}";

    public static void DrawPlant(Graphics g, int typeSlot)
    {
        FacilityPicture.DrawGround(g, 20, 88, 196);
        FacilityPicture.DrawPlant(g, typeSlot, 120 + KentikuZX[typeSlot] - KentikuHX[typeSlot] / 2, 144);
        Card.DrawLine(g, LT("近くを通る人にリラックス"), 158, Dark);
        Card.DrawLine(g, LT("効果をもたらす可能性がある"), 174, Dark);
    }

    public static void DrawGate(Graphics g, int typeSlot)
    {
        FacilityPicture.DrawGround(g, 20, 97, 196);
        FacilityPicture.Draw(g, typeSlot, 120, 157);
        Card.DrawLine(g, LT("人々が登下校に使います"), 170, Dark);
    }

    /// <summary>In the top-left corner of the panel.</summary>
    public static void DrawPicture(Graphics g, int typeSlot)
    {
        FacilityPicture.DrawGround(g, 22, 93, 84);
        FacilityPicture.Draw(g, typeSlot, 64, 157, (25, 95, 79, 62));
        FacilityPicture.DrawPlant(g, typeSlot, 30, 144);
    }

    public static void DrawUpkeep(Graphics g, int typeSlot, int y) => DrawFact(g, "維持費", YEN(KentikuIzihi[typeSlot]), y);

    /// <summary>A line beside the picture.</summary>
    public static void DrawFact(Graphics g, string caption, string value, int y) =>
        Card.DrawFact(g, LT(caption), value, 110, 212, y);

    /// <summary>The aura rate, and below it what teachers and students get from a visit. <paramref name="mode"/>, a
    /// <see cref="YieldOf"/>, says what <paramref name="slot"/> is a slot of.</summary>
    public static void DrawEffects(Graphics g, int mode, int slot)
    {
        int aura = CallBillFirePer(mode, slot);
        DrawFact(g, "ｵｰﾗ発生度", $"{aura}%", 130);
        Gauge.Draw(g, 113, 147, BarWidth, aura * BarWidth / HighestAuraRate);

        g.DrawImage(imgYorokobi, 25, 161, 155, 62, 14, 28);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            int x = 44 + 21 * kind, points = SubKentikuKenkyu(mode, slot, kind);
            Icons.Research(g, kind, x, 157);
            // Two digits leave no room for the sign.
            if (points != 0)
                DrawYen(g, x, 179, points, points < 10 ? YenMarks.Sign : YenMarks.None, YenAlign.Left);
        }

        g.Fill((248, 204, 183), 108, 159, 1, 30);
        for (int trait = 0; trait < SeikakuName.Length; trait++)
        {
            Icons.Trait(g, trait, 114 + 19 * trait, 157);
            Icons.Arrows(g, SubKentikuSeikaku(mode, slot, trait), 118 + 19 * trait, 183, pitch: 5);
        }

        DrawHuman(g, 194, 160, 0, SeifukuKigae[0][0], Pose.StandSouth);
    }

    /// <summary>At the foot: how far the next level is.</summary>
    public static void DrawLevelLine(Graphics g, int typeSlot)
    {
        int level = KentikuLevel[typeSlot];
        int[] visitors = KentikuLvUpRaikyaku[typeSlot];
        if (level >= Facilities.TopLevel)
            Card.DrawFooter(g, LT("最高Lvに達しています"), Blue);
        else if (visitors[0] > 0)
            Card.DrawFooter(g, LT("次のLvまで利用者 あと <0>人", visitors[level - 1] - KentikuRaikyaku[typeSlot]), Dark);
    }

    /// <summary>At the foot: what grows here.</summary>
    public static void DrawGrowthLines(Graphics g, int facilityId)
    {
        if (facilityId == FacilityId.Farm)
        {
            Card.DrawFooter(g, LT("周囲の環境によって何かが育つ"), Blue);
        }
        else if (Produce.TryGetValue(facilityId, out (string Line, int Picture) produce))
        {
            Card.DrawLine(g, LT(produce.Line), 174, Blue);
            Card.DrawFooter(g, LT("価格は環境によって変化します"), Blue);
        }
    }
}
