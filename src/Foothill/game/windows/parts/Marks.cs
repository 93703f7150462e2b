using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>What a resident can do in the five subjects, as windows add it up and show it.</summary>
internal static class Marks
{
    public const int Subjects = 5, BestTotal = 500;

    public static int Total(int resident)
    {
        int total = 0;
        for (int subject = 0; subject < Subjects; subject++)
            total += CallKamokuNow(resident, subject);
        return total;
    }

    /// <summary>The mean total of the students who have a seat in a classroom; 0 without any.</summary>
    public static int ClassAverage(int facilitySlot)
    {
        int sum = 0, students = 0;
        foreach (int student in Roster.Seats(facilitySlot))
        {
            if (student < 0)
                continue;
            sum += Total(HumanZyumin[student]);
            students++;
        }

        return sum / Math.Max(students, 1);
    }

    /// <summary>An exam's result; 0 stands for none.</summary>
    public static string Points(int score) => score > 0 ? LT("<0>点", score) : LT("--点");

    /// <summary>A mark in the plain digits, ending at <paramref name="right"/>.</summary>
    public static void Draw(Graphics g, int mark, int right, int y) =>
        DrawYen(g, right, y, mark, YenMarks.None, YenAlign.Right, YenColour.Highlight);

    /// <summary>The subjects side by side along the foot of the panel, each over its mark.</summary>
    public static void DrawColumns(Graphics g, int resident, int left)
    {
        for (int subject = 0; subject < Subjects; subject++)
        {
            Icons.Subject(g, subject, left + 29 * subject, 162);
            Draw(g, CallKamokuNow(resident, subject), left + 29 * subject + 20, 178);
        }
    }

    /// <summary>The same for a teacher, after the level of teaching.</summary>
    public static void DrawTeaching(Graphics g, int resident)
    {
        g.Left(LT("指導力"), 28, 162, WindowColours.Blue, 42);
        Icons.Level(g, 32, 178, withDot: true);
        DrawYen(g, 50, 178, ZyuminSeikakuLevel[resident][0], YenMarks.None, YenAlign.Left);
        DrawColumns(g, resident, 72);
    }
}
