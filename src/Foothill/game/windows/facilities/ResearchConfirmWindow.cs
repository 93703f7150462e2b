using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Asks whether to research the facility type <c>KentikuIndex</c> (<c>FormPageNow</c> 0, the answer in <c>YesNoX</c>),
/// or celebrates that its research is done.</summary>
internal sealed class ResearchConfirmWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override bool ActsAtOnce => IsAsking;

    private static bool IsAsking => FormPageNow == 0;

    public static void Open() => (FormPageNow, YesNoX, ModeForm) = (0, 0, WindowId.ResearchConfirm);

    public override void Update(SubForm host)
    {
        if (IsAsking)
        {
            TakeAnswer();
        }
        else if (FormTime >= ReadingTime && (Cursor.Back() || Cursor.Select()))
        {
            Research.CountAsDone();
            ModeForm = WindowId.None;
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT(IsAsking ? "新しい施設を研究" : "新しい施設の研究完了"));
        Card.DrawStillPanel(g);
        Cheering.DrawGround(g);
        FacilityPicture.Draw(g, KentikuIndex, IsAsking ? 87 : 117, 171);
        if (IsAsking)
            DrawQuestion(g);
        else
            DrawCelebration(g);
    }

    private static void TakeAnswer()
    {
        Cursor.WrapAcross(ref YesNoX, 2);
        if (Cursor.Back())
        {
            ModeForm = WindowId.Research;
        }
        else if (Cursor.Select())
        {
            ModeForm = YesNoX == 0 ? WindowId.None : WindowId.Research;
            if (YesNoX == 0)
                StartResearch(KentikuIndex);
        }
    }

    private static void StartResearch(int facilitySlot)
    {
        Research.Start(facilitySlot);
        AddMessage(0, 0, LT("『<0>』の研究を開始", KentikuName[facilitySlot]));
    }

    private static void DrawQuestion(Graphics g)
    {
        // A larger facility leaves no room for the onlooker.
        if (KentikuKatati[KentikuIndex] == Footprint.Single)
            DrawHuman(g, 26, 138, 77, 2, Pose.StandEast);
        DrawGariben(g, 150, 150, FormTime / 2 % 24);
        DrawHuman(g, 192, 138, 78, 54, Pose.StandSouth);
        DrawFuki(g, 174, 110, Phrase.DoMyBest, false);
        Card.DrawHeading(g, LT("<0>を研究します", KentikuName[KentikuIndex]));
        Answers.Draw(g, GameView.VALUE_YESNOX, YesNoX, (58, 197), 52);
    }

    private static void DrawCelebration(Graphics g)
    {
        Card.DrawHeading(g, KentikuName[KentikuIndex]);
        Cheering.DrawAroundFacility(g);
        g.Centre(LT("建設可能になりました"), 120, 176, WindowColours.Dark);
        g.Centre(LT("おめでとう"), 120, 198, WindowColours.Blue);
        Cursor.AddAnywhere();
    }
}
