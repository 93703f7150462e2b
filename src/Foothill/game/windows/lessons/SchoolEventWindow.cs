using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The choice of this term's school event, as a <see cref="PagedList"/>. It is paid only once it has a chair; going back
/// asks whether to do without.</summary>
internal sealed class SchoolEventWindow : GameWindow
{
    public override bool HandlesBack => true;

    /// <summary>The price stands nowhere else: what follows only asks for the chair.</summary>
    public override bool ActsAtOnce => true;

    public override void Update(SubForm host)
    {
        PagedList.Update();
        if (Cursor.Back())
            CaptionWindow.Open(CaptionId.SkipSchoolEvent, WindowId.SchoolEvent);
        else if (Cursor.Select() && PagedList.IsOnEntry)
            Choose(PagedList.Entry);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        PagedList.DrawFrame(host, g, LT("行事開催"));
        Column.DrawHeadings(g, Column.UpTo(134, LT("過去")), Column.UpTo(212, LT("必要予算")));
        for (int row = 0; row < PagedList.Shown; row++)
        {
            int entry = PagedList.EntryOf(row), y = PagedList.TextY(row);
            string held = LT("<0>回", ZyugyoKaisai[entry]);
            g.Left(ZyugyoName[entry], 28, y, WindowColours.Dark, 103 - g.StringWidth(held));
            g.Right(held, 134, y, WindowColours.Dark);
            g.Right(YEN(ZyugyoHiyou[entry]), 212, y, ZyugyoHiyou[entry] > Shikin ? WindowColours.Red : WindowColours.Dark);
        }

        if (PagedList.IsOnEntry)
            DrawDescription(g, PagedList.Entry);
    }

    private static void Choose(int entry)
    {
        ZyugyoIndex = entry;
        if (ZyugyoHiyou[entry] > Shikin)
        {
            AddKaiwa("お金が足りません…", WindowId.SchoolEvent);
            return;
        }

        SaveForm(WindowId.SchoolEvent);
        string aboutChair = Once.Take(ref HelpTalk[HelpTalkId.EventChair])
            ? "/この後は<0>の実行委員長を選びます。/委員長は一ヶ月かけて生徒達の参加意欲を高める役割があり、行事の成功は委員長の腕にかかっています。"
            : "/<0>の実行委員長には誰を選びますか。";
        Speech.ByDeputyHead(LT("それではさっそく<0>の開催準備にとりかかりましょう。", ZyugyoName[entry])
            + LT(aboutChair, ZyugyoName[entry]), TalkFollowUp.ChooseChair);
    }

    /// <summary>Two lines about the event, and a boy and a girl in its costume.</summary>
    private static void DrawDescription(Graphics g, int entry)
    {
        Speech.LayOutNarration(ZyugyoMemo[entry]);
        g.Left(KaiwaLine[0], 24, 183, WindowColours.Blue, 160);
        g.Left(KaiwaLine[1], 24, 198, WindowColours.Blue, 160);
        DrawHuman(g, 186, 182, 0, SeifukuKigae[0][ZyugyoKigae[entry]], Pose.StandSouth);
        DrawHuman(g, 204, 182, 35, SeifukuKigae[1][ZyugyoKigae[entry]], Pose.StandSouth);
    }
}
