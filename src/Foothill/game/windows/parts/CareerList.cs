using System.Linq;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The careers that the school has found, as windows list them.</summary>
internal static class CareerList
{
    private const int NameLeft = 28, IncomeRight = 152, IncomeHeadingRight = 144;

    public static void Fill() => ScrollList.Fill(DreamMax, career => DreamPoint[career] != CareerId.None
        && DreamEnabled[career] >= CareerState.Known && DreamSyurui[career] != CareerKind.Employee);

    public static bool HasGoal(int student) => DreamPoint[HumanDream[student]] != CareerId.None;

    /// <summary>Whether the career exam has decided.</summary>
    public static bool IsSettled(int student) => HumanGokakuDream[student] != CareerOutcome.Open;

    /// <summary>The chance, in percent, that the player is told.</summary>
    public static int ChanceOf(int student, int career) => CallHuamnDreamPer(student, career, 0);

    public static int StudentsAiming(int career) =>
        Enumerable.Range(0, HumanMax).Count(person => People.IsStudent(person) && HumanDream[person] == career);

    public static Column NameColumn => Column.From(NameLeft, LT("進路"));

    public static Column IncomeColumn => Column.UpTo(IncomeHeadingRight, LT("年収"));

    /// <summary>The first two columns of a career's row.</summary>
    public static void DrawNameAndIncome(Graphics g, int career, int y, int colour)
    {
        string income = TenThousands("万", DreamNenpo[career]);
        g.Right(income, IncomeRight, y, WindowColours.Blue);
        g.Left(DreamName[career], NameLeft, y, colour, IncomeRight - NameLeft - 2 - g.StringWidth(income));
    }
}
