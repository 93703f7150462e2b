using main;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Founds a school, over the title, in three pages: the map, the school's name and uniforms, and the first student, who
/// is resident 0. <c>FormPageNow</c> is the page and <c>StatusY</c> its row.</summary>
internal sealed partial class NewSchoolWindow : GameWindow
{
    private const int MapPage = 1, SchoolPage = 4, StudentPage = 0;

    /// <summary>The second and the third page begin with a name and end with a button.</summary>
    private const int NameRow = 0, ButtonRow = 3, FormRows = 4;

    private const int Boy = 0, Girl = 1;

    public override bool HandlesBack => true;

    public override int LayoutPage => FormPageNow;

    private static int Stride => WalkAnime[KeyAnimeT / 6 % 4];

    public static void Open()
    {
        StatusY = FormY = 0;
        FormPageNow = MapPage;
        ScrollList.Fill(MapFieldMax, static map => MapFieldEnabled[map] > 1);
        // The picture borrows the place of a sheet of paths, which has to be loaded anew afterwards.
        imgRoad[1] = AppData.GetInstance().resEvent_!.img[EventPicture.School];
        IndexImgRoad1 = -1;
        ModeForm = WindowId.NewSchool;
    }

    public override void Update(SubForm host)
    {
        TakeTypedName(host);
        switch (FormPageNow)
        {
            case MapPage:
                UpdateMaps();
                break;
            case SchoolPage:
                UpdateSchool(host);
                break;
            case StudentPage:
                UpdateStudent(host);
                break;
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 220, 170, 0, LT("新しい学校を建設"));
        switch (FormPageNow)
        {
            case MapPage:
                DrawMaps(host, g);
                break;
            case SchoolPage:
                DrawSchool(g);
                break;
            case StudentPage:
                DrawStudent(g);
                break;
        }
    }

    private static void TurnTo(int page, int row) => (FormPageNow, StatusY) = (page, row);

    private static void AskForName(SubForm host, int input, string title, string name, int length)
    {
        PanelMode = 0;
        host.Push(host.keyboard_ = KeyboardForm.MakeKeyboardForm(input, LT(title), LT(name), length));
    }

    /// <summary>Reads what was typed since the last frame. A name that was entered leads on to the button, so that the select key
    /// alone founds a school.</summary>
    private static void TakeTypedName(SubForm host)
    {
        KeyboardForm? keyboard = host.keyboard_;
        host.keyboard_ = null;
        if (keyboard is not { isChange_: true, resultText_: { } typed })
            return;

        ref string name = ref keyboard.inputID_ == SubForm.KEYBOARDINPUT_ID_SCHOOLNAME ? ref SchoolName : ref ZyuminName[0];
        // A name that was left as it is goes on following the language.
        if (typed != LT(name))
            name = TypedName.Clean(typed) ?? name;
        StatusY = ButtonRow;
    }

    /// <summary>The heading above the panel of the second and the third page, and the hint for the cursor's row.</summary>
    private static void DrawForm(Graphics g, string heading, string[] hints)
    {
        DrawBox(g, 17, 74, 219, 183);
        g.Centre(LT(heading), 120, 59, WindowColours.Blue, 204);
        g.Centre(LT(hints[StatusY]), 120, 162, WindowColours.Blue, 194);
    }

    private static void DrawButton(Graphics g, string caption)
    {
        g.FillRound((226, 178, 112), 81, 185, 78, 16, 2);
        g.FillRound((253, 247, 242), 82, 186, 76, 14);
        if (StatusY == ButtonRow)
        {
            Cursor.DrawBar(g, 82, 186, 76);
            DrawHand(g, 156, 188);
        }

        Cursor.AddButton(g, 76, 186, 88, ButtonRow);
        g.Centre(LT(caption), 120, 187, WindowColours.Dark, 74);
    }

    /// <summary>A value that can be changed, on the line <paramref name="y"/>.</summary>
    private static void DrawField(Graphics g, int row, string value, int x, int y, int width)
    {
        if (StatusY == row)
            Cursor.DrawBar(g, x, y - 1, width);
        Cursor.AddButton(g, x, y - 1, width, row);
        g.Centre(value, x + width / 2, y, WindowColours.Dark, width - 4);
    }

    private static void DrawHand(Graphics g, int x, int y) => Cursor.DrawHand(g, x, y, 12, 2);
}
