using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Presents an event: its picture, and under it a text in pages of three lines (<c>KaiwaPage</c>) that may end in a
/// question (<c>EventYesNo</c>). <c>EventActionMode</c> says what follows.</summary>
internal sealed class EventWindow : GameWindow
{
    private const int NoQuestion = -1;

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => Stage.IsAsking;

    public static void Open(string text, int picture, int action)
    {
        Speech.Narrate(text, picture);
        EventActionMode = action;
    }

    public override void TurnAway()
    {
        if (!Stage.IsAsking)
            return;
        EventYesNo = CaptionWindow.No;
        Keys.KeyClick(Canvas.KEY_SELECT);
    }

    public override void Update(SubForm host)
    {
        if (Stage.IsAsking)
            Cursor.WrapAcross(ref EventYesNo, 2);
        if (!Cursor.SelectOrHurry() || EventTextTime < ReadingTime)
            return;

        if (Stage.IsLastPage)
        {
            End();
        }
        else
        {
            EventTextTime = 0;
            KaiwaPage++;
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Stage.DrawFrame(g, EventCaption != "" ? EventCaption : LT("イベント"), 214);
        DrawEvent(g, Stage.Left, Stage.Top, EventGraphic);
        if (EventObjecMode == 1)
            DrawReception(g);
        if (EventGraphMode == 1)
            DrawOffer(g);

        // A short question shows at once; any other text is uncovered from its top.
        EventTextTime += EventYesNo >= 0 && KaiwaMax <= 2 * Stage.Lines ? 50 : 1;
        g.SetClip(20, 158, 200, EventTextTime < 28 ? 2 * EventTextTime : 60);
        Stage.DrawNarration(g);
        if (Stage.IsAsking)
            DrawAnswers(g);
        else
            Stage.DrawPrompt(g, EventTextTime >= ReadingTime);
        g.ClearClip();
    }

    private static void End()
    {
        EventGraphMode = EventFuki = EventStringCenter = EventObjecMode = EventGuest = KaiwaPage = 0;
        EventCaption = "";
        if (EventNextShikin != 0)
            Calcu(EventNextShikin, EventNextShikinMode);
        EventNextShikin = 0;

        EventSequels.Run(EventActionMode);
        EventActionMode = EventAction.None;
        EventYesNo = NoQuestion;
        ApplicantChangeWindow.OpenIfChanged();
    }

    /// <summary>A newcomer at the counter, behind which the clerk shows from the waist up.</summary>
    private static void DrawReception(Graphics g)
    {
        DrawStudent(g, 146, 105);
        g.SetClip(112, 104, 16, 20);
        DrawHuman(g, 112, 104, 3, 2, Pose.StandEast);
        g.ClearClip();
    }

    private static void DrawOffer(Graphics g)
    {
        DrawStudent(g, 112, 100);
        DrawFuki(g, 120, 80, EventFuki, false);
        g.Centre(LT("<0>に出演", OfferName[OfferIndex]), 120, 160, WindowColours.Blue, Stage.TextRoom);
        Card.DrawFact(g, LT("報酬"), YEN(OfferHousyu[OfferIndex]), 32, 128, 176);
        Card.DrawFact(g, LT("期間"), LT("<0>週間", OfferYasumi[OfferIndex]), 146, 208, 176);
    }

    private static void DrawStudent(Graphics g, int x, int y) =>
        DrawHuman(g, x, y, HumanFace[HumanIndex], HumanBody(HumanIndex), Pose.StandSouth);

    private static void DrawAnswers(Graphics g)
    {
        Answers.Draw(g, GameView.VALUE_EVENTYESNO, EventYesNo, (70, 191), 40);
        Cursor.DrawHand(g, 107 + 60 * EventYesNo, 194, places: 2);
    }
}
