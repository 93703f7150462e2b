/*
 * Runs the staff room as a list of five rows with the cursor StatusY. Update and Draw in the main
 * part hand over to UpdateStaffRoom and DrawStaffRoom, which share the row numbers and StaffRowY.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>The staff room: a teacher's seat leads to the teacher, a free one and the last row to hiring.</content>
internal sealed partial class FacilityWindow
{
    /// <summary>
    /// Rows 0 to 3 are seats and row 4 is hiring, so seats beyond four would be drawn over the
    /// hiring row.
    /// </summary>
    private const int HiringRow = 4, StaffRows = HiringRow + 1;

    private static void UpdateStaffRoom()
    {
        Cursor.Wrap(ref StatusY, StaffRows);
        if (!Cursor.Select())
            return;

        // The row is tested first, so the hiring row never serves as a seat index. A negative
        // entry is a free seat and goes on to hiring.
        if (StatusY != HiringRow && BillHuman[BillIndex][StatusY] is var teacher and >= 0)
        {
            Roster.OfRoom(BillIndex);
            PersonWindow.Open(teacher);
        }
        else
        {
            HiringWindow.Open();
        }
    }

    private static void DrawStaffRoom(Graphics g)
    {
        ScrollList.AddIdleBar(g);
        Card.DrawHeading(g, LT("<0> 職員室", SchoolName));
        FacilityPicture.DrawGround(g, 22, 109, 84);
        FacilityPicture.Draw(g, TypeSlot, 64, 170, (24, 93, 80, 94));
        Cursor.DrawBar(g, 112, StaffRowY(StatusY), 100);
        Cursor.DrawHand(g, 208, StaffRowY(StatusY) + 2);
        for (int seat = 0; seat < BillInMax[BillIndex]; seat++)
            DrawSeat(g, BillHuman[BillIndex][seat], StaffRowY(seat) + 1);
        // Free rows get a button too, because they can be selected as well.
        for (int row = 0; row < StaffRows; row++)
            Cursor.AddButton(g, 112, StaffRowY(row), 100, row);
        g.Left(LT("教員を新規採用"), 120, StaffRowY(HiringRow) + 1, Dark, 86);
        if (!IsCutOff)
            Card.DrawFooter(g, LT("教職員の入れ替えが出来ます"), Blue);
    }

    private static int StaffRowY(int row) => 96 + 19 * row;

    private static void DrawSeat(Graphics g, int teacher, int y)
    {
        if (teacher < 0)
        {
            g.Left(LT("空き"), 140, y, Vacant);
            return;
        }

        // Drawing changes this shared index, so later code cannot count on the value from before.
        HumanIndex = teacher;
        Portrait.DrawHead(g, teacher, 117, y - 5, withAura: true);
        g.Left(ZyuminName[HumanZyumin[teacher]], 136, y, Dark, 72);
    }
}
