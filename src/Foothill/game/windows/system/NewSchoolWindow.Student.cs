using main;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>The third page: name, face and sex of the first student, and the start of the game.</content>
internal sealed partial class NewSchoolWindow
{
    private const int FaceRow = 1, SexRow = 2;
    private const int FacesOfASex = 21, StudentNameLength = 10;

    /// <summary>A window of more pixels than this starts with the second choice of the display setting.</summary>
    private const int LargeScreen = 854 * 480;

    private static readonly string[] StudentHints =
        ["決定キーで名前変更", "← → キーで顔を変更", "← → キーで性別変更", "決定キーでゲーム開始"];

    private static void UpdateStudent(SubForm host)
    {
        Cursor.Wrap(ref StatusY, FormRows);
        if (StatusY is FaceRow or SexRow)
            ChangeLooks(Cursor.Select() ? 1 : Cursor.StepAcross);

        if (Cursor.Back())
            TurnTo(SchoolPage, ButtonRow);
        else if (StatusY == NameRow && Cursor.Select())
            AskForName(host, SubForm.KEYBOARDINPUT_ID_CHARANAME, "名前", ZyuminName[0], StudentNameLength);
        else if (StatusY == ButtonRow && Cursor.Select())
            StartGame();
    }

    private static void ChangeLooks(int step)
    {
        if (StatusY == FaceRow)
            SetFaceIndex = (SetFaceIndex + step + FacesOfASex) % FacesOfASex;
        else if (step != 0)
            ZyuminSeibetu[0] ^= 1;

        ZyuminFace[0] = (sbyte)(SetFaceIndex + FacesOfASex * ZyuminSeibetu[0]);
        DressStudent();
    }

    private static void DressStudent() => ZyuminBody[0] = SeifukuKigae[ZyuminSeibetu[0]][0];

    private static void StartGame()
    {
        var data = AppData.GetInstance();
        var app = IApplication.GetCurrentApp();
        AppData.currentSaveSlot_ = TitleForm.selectSave_;
        data.Stop(Music.Opening);
        data.NewGame("");
        data.sysSave_.ints[AppData.SYSSAVEI_CURRENCY] = Jp ? 0 : 1;
        if (app.GetWidth() * app.GetHeight() > LargeScreen)
            data.save_!.ints[AppData.SAVEI_QUALITY2] = 0;
        StartNewSchool();
        FormManager.GetInstance().ChangeCurrentForm(data.frmGame_, false);
    }

    private static void DrawStudent(Graphics g)
    {
        DrawForm(g, "第一期生の設定", StudentHints);
        DrawSetting(g, NameRow, "名前", ZyuminName[0]);
        DrawSetting(g, FaceRow, "顔", LT("その <0>", SetFaceIndex + 1));
        DrawSetting(g, SexRow, "性別", LT(ZyuminSeibetu[0] == Girl ? "女の子" : "男の子"));
        FacilityPicture.DrawGround(g, 23, 87, 62);
        DrawHuman(g, 46, 114, ZyuminFace[0], ZyuminBody[0], Pose.StandSouth + Stride);
        DrawFuki(g, 54, 94, Phrase.NiceToBeHere, false);
        DrawButton(g, "ゲーム開始");
    }

    private static void DrawSetting(Graphics g, int row, string label, string value)
    {
        int y = 85 + 25 * row;
        g.Left(LT(label), 93, y, WindowColours.Blue, 32);
        DrawField(g, row, value, 138, y, 64);
        if (row != NameRow)
            PageArrows.AddSteppers(g, y + 2, 132, 204, row);
        else if (StatusY == row)
            DrawHand(g, 202, y + 2);
    }
}
