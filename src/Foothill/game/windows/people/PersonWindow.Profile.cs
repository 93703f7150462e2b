using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>A student's first page: home, traits, total marks, career, and the button of the window's purpose.</content>
internal sealed partial class PersonWindow
{
    /// <summary>Pixels of a trait's bar at the most points that a level can hold.</summary>
    private const int TraitBarWidth = 28, MostTraitPoints = 50;

    private const int TotalBarWidth = 38;

    /// <summary>Where the ticks of the total's scale stand; each is a pixel higher than the one before.</summary>
    private static readonly int[] ScaleTicks = [61, 69, 76, 84, 92];

    private static void GiveCareerAdvice()
    {
        if (!CareerChangeWindow.Open(HumanIndex) || !Once.Take(ref HelpTalk[HelpTalkId.CareerChange]))
            return;

        AddKaiwa(LT("この画面では生徒の進路を変更できます。/最初のうちは発見されている進路は少ないかもしれませんが、成長していくと新しい進路を発見していきます!!/"
            + "種類が増えてきたら生徒が向いてると思う進路に変更してみると良いでしょう。"), WindowId.CareerChange);
    }

    private static void DrawProfile(Graphics g)
    {
        Portrait.DrawAtHome(g, HumanIndex);
        for (int trait = 0; trait < SeikakuName.Length; trait++)
            DrawTrait(g, trait, 92 + 16 * trait);
        DrawTotal(g, Marks.Total(ZyuminIndex));
        if (FormX is Details or ChairChoice)
            DrawGoal(g, HumanIndex);

        if (FormX == Transfer)
            DrawFamily(g);
        else if (FormX == ChairChoice)
            Card.DrawButton(g, LT("委員長に選出"), 118, 167, 88);
        else if (FormX == ChallengerChoice)
            Card.DrawButton(g, LT("<0>で挑戦", YEN(TaskFee.Of(KadaiIndex))), 106, 167, 100);
        else
            Card.DrawButton(g, LT("進路指導"), 110, 167, 94);
        DrawBalloon(g);
    }

    private static void DrawTrait(Graphics g, int trait, int y)
    {
        // English words need more room than two kanji.
        int more = Jp ? 0 : 7, barWidth = TraitBarWidth - more;
        Icons.Trait(g, trait, 112, y);
        g.Left(LT(SeikakuName[trait]), Jp ? 131 : 129, y + 2, Blue, 26 + more);
        Icons.Level(g, 159 + more, y + 4);
        DrawYen(g, 172 + more, y + 4, ZyuminSeikakuLevel[ZyuminIndex][trait], YenMarks.None, YenAlign.Left, YenColour.Highlight);
        Gauge.Draw(g, 183 + more, y + 8, CallSeikakuMax(ZyuminIndex, trait) * barWidth / MostTraitPoints,
            ZyuminSeikakuNow[ZyuminIndex][trait] * barWidth / MostTraitPoints);
    }

    private static void DrawTotal(Graphics g, int total)
    {
        g.Centre(LT("5科目成績"), 59, 161, Blue, 72);
        DrawYen(g, 26, 177, total, YenMarks.None, YenAlign.Left, YenColour.Highlight);
        for (int i = 0; i < ScaleTicks.Length; i++)
            g.DrawImage(imgMain, ScaleTicks[i], 185 - i, 131, 113 - i, 1, 2 + i);
        g.DrawImage(imgMain, 54, 186, 131, 114, TotalBarWidth, 1);

        int width = total * TotalBarWidth / Marks.BestTotal;
        if (width > 0)
            Gauge.DrawScore(g, 54, 179, width, width);
    }

    private static void DrawGoal(Graphics g, int student)
    {
        int career = HumanDream[student];
        if (CareerList.IsSettled(student))
        {
            Card.DrawFooter(g, LT("進路は <0>に確定済", DreamName[career]), Blue);
        }
        else if (!CareerList.HasGoal(student))
        {
            Card.DrawFooter(g, LT("希望進路はありません"), Blue);
        }
        else
        {
            int chance = CareerList.ChanceOf(student, career);
            g.Left(LT("希望進路"), 28, Card.FooterY, Blue, 50);
            g.Left(DreamName[career], 80, Card.FooterY, Dark, 66);
            Gauge.DrawPercent(g, 149, 203, 27, chance);
            Gauge.DrawChance(g, 203, 200, chance, CareerSearch.FairChance);
            Gauge.DrawVerdict(g, 205, 201, chance, CareerSearch.FairChance);
        }
    }

    private static void DrawFamily(Graphics g)
    {
        int career = ZyuminZikkaDream[ZyuminIndex];
        Card.DrawFact(g, LT("実家"), DreamName[career], 102, 208, 161);
        Card.DrawFact(g, LT("年収"), TenThousands("万円", DreamNenpo[career]), 102, 208, 177);
        Card.DrawFooter(g, LT("生徒数が <0>人になりました", Standing.Students), Blue);
    }

    private static void DrawBalloon(Graphics g)
    {
        (int x, int y) = (64 + Portrait.Walked.X, 102 + Portrait.Walked.Y);
        if (FormX == Transfer)
            DrawFuki(g, x, y, Phrase.NiceToBeHere, false);
        if (HumanStatus[HumanIndex] < 0)
            DrawFuki(g, 64, 92, ReasonOfAbsence, false);
        else if (FormX == ChallengerChoice)
            DrawFuki(g, x, y, FeelingAboutTask, false);
    }

    private static int ReasonOfAbsence => GakuenSeason switch
    {
        Term.SpringBreak => Phrase.SpringBreak,
        Term.SummerBreak => Phrase.SummerBreak,
        Term.WinterBreak => Phrase.WinterBreak,
        > Term.WinterBreak => Phrase.Holiday,
        _ => Phrase.Absent,
    };
}
