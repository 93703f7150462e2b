using main;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The keys of the campus screen: the directions move cursor and view, the others are commands of the cursor's mode.
/// Touches reach the same commands by clicking the select key.</summary>
internal static class CampusKeys
{
    // How near to the view's edges a dragged build cursor scrolls the campus.
    public const int SideEdge = 24, TopEdge = 47, BottomEdge = 68;

    private static Canvas Keys => Canvas.GetInstance();

    /// <summary>The held direction keys as -1, 0 or 1 on each axis. Of opposite keys, right wins, and up unless left is
    /// held.</summary>
    public static (int X, int Y) HeldDirection() => Direction(Keys.CheckKeyState(Canvas.KEY_LEFT),
        Keys.CheckKeyState(Canvas.KEY_RIGHT), Keys.CheckKeyState(Canvas.KEY_UP), Keys.CheckKeyState(Canvas.KEY_DOWN));

    /// <summary>The edges of the view that a touch is near.</summary>
    public static (int X, int Y) EdgeDirection(int x, int y) =>
        Direction(x < SideEdge, x > VIEW_W - SideEdge, y < TopEdge, y > VIEW_H - BottomEdge);

    /// <summary>A tick's way in map pixels. It grows the longer the keys are held; diagonals follow the rows of cells.</summary>
    public static (int X, int Y) Step((int X, int Y) direction)
    {
        (int straight, int diagonal) = KeyCameraTime switch
        {
            < 4 => (3, 4),
            <= 20 => (6, 8),
            _ => (12, 10),
        };
        return direction.X != 0 && direction.Y != 0
            ? (direction.X * diagonal, direction.Y * diagonal / 2)
            : (direction.X * straight, direction.Y * straight);
    }

    public static void RunCommand()
    {
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
        {
            if (PointerMode == CursorMode.Free)
                Save();
            return;
        }

        errorFunc_ = 20400;
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT2))
            Back();
        else if (Keys.CheckKeyPulse(Canvas.KEY_SELECT))
            Select();
        errorFunc_ = 20999;
    }

    public static void StopFollowing()
    {
        Array.Clear(MessageTime);
        TargetBoxTime = 0;
        PointerMode = CursorMode.Free;
    }

    private static (int X, int Y) Direction(bool left, bool right, bool up, bool down)
    {
        int x = right ? 1 : left ? -1 : 0;
        return (x, down && (!up || x < 0) ? 1 : up ? -1 : 0);
    }

    private static void Save()
    {
        if (apdat_.CaptionBeforeSave is not CaptionId.None and var caption)
        {
            (ModeFormBack, ModeForm, ModeCaption) = (ModeForm, WindowId.Caption, caption);
            // A question starts on no.
            YesNoX = 1;
            return;
        }

        try
        {
            apdat_.SaveGame();
        }
        catch (Exception error)
        {
            Log.Error(error);
            apdat_.frmGame_.TellFailedSave();
            return;
        }

        Print("セーブ完了");
        (ModeFormBack, ModeForm, ModeCaption) = (ModeForm, WindowId.Caption, CaptionId.Saved);
    }

    private static void Back()
    {
        if (PointerMode == CursorMode.Free)
            (MenuTime[0], ModeMenu) = (0, 1);
        else if (PointerMode == CursorMode.Building)
            BuildMode.Back();
        else
            StopFollowing();
    }

    private static void Select()
    {
        if (PointerMode == CursorMode.Building)
            BuildMode.Select();
        else if (PointerHuman >= 0)
            OpenPerson(PointerHuman);
        else if (PointerMode == CursorMode.Free && PointerBill >= 0)
            OpenFacility(PointerBill);
    }

    /// <summary>The window pages through all of the person's kind, unless the person is being followed.</summary>
    private static void OpenPerson(int person)
    {
        if (HumanSyurui[person] == PersonKind.Visitor)
            return;

        bool isStudent = HumanSyurui[person] == PersonKind.Student, isFollowed = PointerMode == CursorMode.Following;
        if (isFollowed)
            Roster.OfOne(person);
        else if (isStudent)
            Roster.OfClasses();
        else
            Roster.Of(People.IsTeacher);

        StatusX = Math.Max(Roster.PlaceOf(person), 0);
        StatusY = FormTime = FormTime2 = FormX = FormY = 0;
        FormPageNow = isStudent ? 0 : 1;
        (FormZyuminBack, ModeForm) = (ModeForm, WindowId.Person);

        if (!isStudent || isFollowed || !Once.Take(ref apdat_.save_!.ints[AppData.SAVEI_COMMENT_SCROLL]))
            return;
        AddKaiwa(LT("生徒の情報を表示します。|スクロールバーを上下すれば、より詳しい情報も見れます。/"
            + "また、左ソフトキーの「追跡」を押して追跡することもできます。"), ModeForm);
    }

    private static void OpenFacility(int facilitySlot)
    {
        FormX = FormY = StatusX = StatusY = 0;
        BillIndex = facilitySlot;
        DayEnd.SearchRoadToGate(facilitySlot);
        if (!Facilities.IsClassroom(facilitySlot))
        {
            ModeForm = WindowId.Facility;
            return;
        }

        CommonClass();
        StatusX = Math.Max(TClassList.AsSpan(0, TClassListMax).LastIndexOf(facilitySlot), 0);
    }
}
