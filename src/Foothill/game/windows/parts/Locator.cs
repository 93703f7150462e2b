using static form.GameForm;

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
        Speech.Announce("<0>を捕捉", BillName[facilitySlot]);
    }

    public static void Follow(int person)
    {
        int figure = HumanObjec[person];
        GlideTo(ObjecX[figure] + ObjecWX[figure] / 2, ObjecY[figure] + ObjecWY[figure] / 2);
        PointerHuman = person;
        PointerMode = CursorMode.Following;
        PointerTime = 0;
        EventCall[EventFlag.TimesFollowed]++;
        AddTargetBox(Speech.Text("<0>を追跡開始", People.NameOf(person)));
    }

    private static void GlideTo(int x, int y)
    {
        CursorTracking.GlideTo(x, y);
        ModeForm = WindowId.None;
    }
}
