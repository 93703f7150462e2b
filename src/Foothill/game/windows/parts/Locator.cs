using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Closes the window and lets the camera glide to something on the campus.</summary>
internal static class Locator
{
    public static void GoTo(int facilitySlot)
    {
        int x = BillPointX[facilitySlot], y = BillPointY[facilitySlot];
        GlideTo(Cells.PixelX(x, y) + 30, Cells.PixelY(x, y) + 17);
        PointerBill = BillIndex = facilitySlot;
        // A person who is being followed would take the camera back at once.
        PointerMode = CursorMode.Free;
        PointerTime = 40;
        ModeMenu = 0;
        AddMessage(0, 0, LT("<0>を捕捉", BillName[facilitySlot]));
    }

    public static void Follow(int person)
    {
        int figure = HumanObjec[person];
        GlideTo(ObjecX[figure] + ObjecWX[figure] / 2, ObjecY[figure] + ObjecWY[figure] / 2);
        PointerHuman = person;
        PointerMode = CursorMode.Following;
        PointerTime = 0;
        EventCall[EventFlag.TimesFollowed]++;
        AddTargetBox(LT("<0>を追跡開始", People.NameOf(person)));
    }

    private static void GlideTo(int x, int y)
    {
        HosokuTime = 1;
        (HosokuSX, HosokuSY) = (PointerX, PointerY);
        (HosokuGX, HosokuGY) = (x, y);
        ModeForm = WindowId.None;
    }
}
