using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>A teacher's page: skills and salary, the level-up for research points, and dismissal.</content>
internal sealed partial class PersonWindow
{
    private const int LevelUpButton = 0;

    private static readonly string[] TeacherButtons = ["Lvｱｯﾌﾟする", "解雇する"];

    private static bool IsAtTop => TeacherLevel.Of(ZyuminIndex) >= TeacherLevel.Top;

    private static void UpdateTeacher()
    {
        Cursor.Wrap(ref StatusY, TeacherButtons.Length);
        Cursor.WrapAcross(ref StatusX, SeitoListMax);
        FollowCursor();
        if (FollowOrGoBack() || !Cursor.Select())
            return;

        if (StatusY == LevelUpButton)
            TryLevelUp();
        else
            CaptionWindow.Open(CaptionId.Dismiss, WindowId.Person);
    }

    private static void TryLevelUp()
    {
        if (IsAtTop)
        {
            Speaker.Resident(ZyuminIndex, LT("おかげさまで私の指導力は既に最大に達しています。他の方々をﾚﾍﾞﾙｱｯﾌﾟしてあげてください。"), WindowId.Person);
        }
        else if (TeacherLevel.LackingKind(ZyuminIndex) is { } kind)
        {
            AddKaiwa(Speech.Text("<0>のﾚﾍﾞﾙｱｯﾌﾟには<1>ﾎﾟｲﾝﾄが足りません。", People.NameOf(HumanIndex), KenkyuString[kind]),
                WindowId.Person);
        }
        else
        {
            TeacherLevel.Raise(ZyuminIndex);
            AnnounceLevelUp();
        }
    }

    private static void AnnounceLevelUp()
    {
        SoundPlay(1, Effect.Fanfare);
        EventStringCenter = -1;
        EventActionMode = EventAction.TeacherPoints;
        Speech.Narrate(Speech.Text("<0>の|指導力が Lv.<1>になりました!!", People.NameOf(HumanIndex), TeacherLevel.Of(ZyuminIndex))
            + Speech.Text("/給料が <0>%ｱｯﾌﾟして、|教育ﾎﾟｲﾝﾄを<1>入手しました!!", TeacherLevel.PayRise, SenseiUpMax), EventPicture.GoodNews);
    }

    private static void DrawTeacher(Graphics g)
    {
        Card.DrawFrame(g, LT("教員情報"), StatusX, SeitoListMax, right: 210);
        Card.DrawStillPanel(g);
        Card.DrawHeading(g, People.NameOf(HumanIndex));
        Portrait.DrawAtHome(g, HumanIndex);
        Marks.DrawTeaching(g, ZyuminIndex);
        Card.DrawFact(g, LT("給料"), YEN(ZyuminKyuyo[ZyuminIndex]), 113, 214, 96);

        Cursor.DrawBar(g, 130, 117 + 20 * StatusY, 76);
        for (int row = 0; row < TeacherButtons.Length; row++)
        {
            Cursor.AddButton(g, 130, 117 + 20 * row, 76, row);
            g.Left(LT(TeacherButtons[row]), 138, 118 + 20 * row, Dark, 64);
        }

        Cursor.DrawHand(g, 202, 121 + 20 * StatusY);

        if (StatusY != LevelUpButton)
            Card.DrawFooter(g, LT("決定キーで解雇します"), Red);
        else if (IsAtTop)
            Card.DrawFooter(g, LT("指導力は最大ﾚﾍﾞﾙに達しています"), Blue);
        else
            DrawLevelUpCost(g);
    }

    private static void DrawLevelUpCost(Graphics g)
    {
        g.Right(LT("Lvｱｯﾌﾟには"), 88, Card.FooterY, Blue, 72);
        int x = 92;
        ReadOnlySpan<sbyte> price = TeacherLevel.Price(ZyuminIndex);
        for (int kind = 0; kind < price.Length; kind++)
        {
            int cost = price[kind];
            if (cost <= 0)
                continue;
            Icons.Research(g, kind, x, 196);
            DrawYen(g, x + 35, 200, KenkyuPoint[kind] < cost ? -cost : cost, YenMarks.None, YenAlign.Right);
            x += 40;
        }

        g.Left(LT("を消費"), x + 2, Card.FooterY, Blue);
    }
}
