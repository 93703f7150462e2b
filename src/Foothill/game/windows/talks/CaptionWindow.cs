using main;
using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A notice, or a question to be answered with yes or no; <c>ModeCaption</c> says which. <c>YesNoX</c> is the answer
/// under the cursor, and <c>ModeFormBack</c> the window after a notice or a no.</summary>
internal sealed class CaptionWindow : GameWindow
{
    private const int ChosenBar = 0xAFAFFF;

    public const int Yes = 0, No = 1;

    private const int TextRoom = 180;

    public override bool HandlesBack => true;

    /// <summary>The school of the slot's save by hand.</summary>
    private static string SavedSchool =>
        AppData.GetInstance().sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME + AppData.currentSaveSlot_];

    private static bool IsQuestion => ModeCaption >= CaptionId.FirstQuestion;

    /// <summary>A question starts on no.</summary>
    public static void Open(int caption, int backWindow)
    {
        ModeCaption = caption;
        ModeFormBack = backWindow;
        YesNoX = No;
        ModeForm = WindowId.Caption;
    }

    /// <summary>A notice has a soft key to close it.</summary>
    public override void TurnAway()
    {
        YesNoX = No;
        Keys.KeyClick(Canvas.KEY_SELECT);
    }

    public override void Update(SubForm host)
    {
        Cursor.WrapAcross(ref YesNoX, 2);
        if (!((!IsQuestion && Cursor.Back()) || Cursor.SelectOrHurry()))
            return;

        (FormTime, ModeForm) = (0, ModeFormBack);
        if (IsQuestion && YesNoX == Yes)
            Agree(host);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 200, 110, 0, LT("メッセージ"));
        DrawBox(g, 26, 90, 213, 148);
        (string first, string? second) = Lines();
        g.Centre(first, 120, second is null ? 113 : 105, WindowColours.Dark, TextRoom);
        if (second is not null)
            g.Centre(second, 120, IsQuestion ? 123 : 121, WindowColours.Dark, TextRoom);

        if (IsQuestion)
        {
            DrawAnswer(g, Yes, "はい");
            DrawAnswer(g, No, "いいえ");
        }
        else
        {
            int width = Math.Clamp(g.StringWidth(LT("了解")) + 8, 38, TextRoom);
            g.Highlight(ChosenBar, 120 - width / 2, 155, width, 14);
            g.Centre(LT("了解"), 120, 156, WindowColours.Dark, TextRoom);
            Cursor.AddAnywhere();
        }
    }

    private static void DrawAnswer(Graphics g, int answer, string label)
    {
        const int Pitch = 72;
        int widest = Math.Max(g.StringWidth(LT("はい")), g.StringWidth(LT("いいえ")));
        int width = Math.Clamp(widest + 2, 50, Pitch), centre = 84 + Pitch * answer;
        if (answer == YesNoX)
            g.Highlight(ChosenBar, centre - width / 2, 154, width, 16);
        GameView.AddTouch(g, GameView.ID_DLGSEL, centre - width / 2, 154, width, 16, GameView.VALUE_YESNOX | answer);
        g.Centre(LT(label), centre, 156, WindowColours.Dark, width - 2, widest);
    }

    private static (string First, string? Second) Lines() => ModeCaption switch
    {
        CaptionId.Newspaper => (LT("学校新聞の最新号が"), LT("貼り出されました")),
        CaptionId.Saved => (LT("ゲームセーブ完了"), null),
        CaptionId.NotOnVisit => (LT("よその学校では"), LT("セーブできません")),
        CaptionId.Quit => (LT("ゲームを終了します"), null),
        CaptionId.BackToTitle => (LT("ゲームを終了して"), LT("タイトルへ戻ります")),
        CaptionId.SkipSchoolEvent => (LT("行事の開催を見送ります"), null),
        CaptionId.LeavePoints => (LT("教育ﾎﾟｲﾝﾄが余ってますが"), LT("割り振りを終了します")),
        CaptionId.ReplaceSave => (LT("別の学校のセーブがあります"), LT("<0>に上書きしますか", SavedSchool)),
        CaptionId.ReplaceUnsure => (LT("別の学校のセーブかもしれません"), LT("<0>に上書きしますか", SavedSchool)),
        CaptionId.Dismiss => (LT("退職金を <0>支払い", YEN(Hiring.SeverancePay(HumanIndex))),
                                      LT("<0>を解雇します", People.NameOf(HumanIndex))),
        CaptionId.StudyAbroad => (LT("<0>に", SisterName[SisterIndex]), LT("留学させますか")),
        _ => ("", null),
    };

    private static void Agree(SubForm host)
    {
        switch (ModeCaption)
        {
            case CaptionId.Quit:
                FormManager.GetInstance().RemoveAllForms();
                break;
            case CaptionId.BackToTitle:
                ReturnToTitle();
                break;
            case CaptionId.SkipSchoolEvent:
                AddKaiwa(LT("了解しました。|今回は行事の開催を見送り、次回は盛大に行いましょう!!"), WindowId.None);
                break;
            case CaptionId.LeavePoints:
                CallEndPointUp();
                break;
            case CaptionId.ReplaceSave or CaptionId.ReplaceUnsure:
                // The window stays, and says next that the school is saved.
                ModeForm = WindowId.Caption;
                SystemMenu.SaveAtOnce(host);
                break;
            case CaptionId.Dismiss:
                Dismiss(HumanIndex);
                break;
        }
    }

    private static void ReturnToTitle()
    {
        var data = AppData.GetInstance();
        if (!data.frmGame_.MayLeave())
            return;
        data.StopBgm();
        ModeForm = WindowId.None;
        ModeMenu = 0;
        Backtitle();
        data.EndVisit();
        NewGamePara();
        StatusY = 0;
        FormManager.GetInstance().ChangeCurrentForm(data.frmTitle_, false);
    }

    private static void Dismiss(int teacher)
    {
        Calcu(-Hiring.SeverancePay(teacher), Ledger.Salaries);
        Speech.By(ZyuminName[HumanZyumin[teacher]], HumanFace[teacher], HumanBody(teacher),
            LT("残念ですが、わかりました。|また機会があったら<0>に来たいと思います。/生徒の皆にはよろしくお伝えください…", SchoolName));
        DelHuman(teacher);
    }
}
