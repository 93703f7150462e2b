using static form.GameForm;

namespace form;

/// <summary>What many rules ask of a person, by its slot.</summary>
internal static class People
{
    public const int SchoolYears = 3, SeatsOfClass = 4;

    /// <summary>The year that graduates, as <see cref="YearOf"/> counts.</summary>
    public const int ThirdYear = 2;

    /// <summary>The highest score in a subject.</summary>
    public const int BestScore = 100;

    /// <summary>Whether the slot is in use, by a student.</summary>
    public static bool IsStudent(int person) => HumanEnabled[person] > 0 && HumanSyurui[person] == PersonKind.Student;

    /// <summary>Whether the slot is in use, by a teacher.</summary>
    public static bool IsTeacher(int person) => HumanEnabled[person] > 0 && HumanSyurui[person] == PersonKind.Teacher;

    public static bool IsVisitor(int person) => HumanEnabled[person] > 0 && HumanSyurui[person] == PersonKind.Visitor;

    /// <summary>From setting out at a gate until leaving through one.</summary>
    public static bool IsOnCampus(int person) => HumanStatus[person] is > PersonStatus.AtHome and < PersonStatus.GoneHome;

    /// <summary>Whether the person chairs the school event that is being prepared.</summary>
    public static bool IsEventChair(int person) => ZyugyoZikkoIndex >= 0 && ZyugyoZikkoHuman == person;

    /// <summary>From being let in at the end of a walk until the next walk starts; HumanLastPX and HumanLastPY say where.
    /// </summary>
    public static bool HasEntered(int person) => HumanLastPX[person] != 0 || HumanLastPY[person] != 0;

    /// <summary>Whether the player follows the person, and so hears what it does.</summary>
    public static bool IsFollowed(int person) => PointerMode == CursorMode.Following && PointerHuman == person;

    public static bool HasAura(int person) => HumanFireNow[person] > 0;

    /// <summary>The school year, from 0.</summary>
    public static int YearOf(int student) => HumanClass[student] / 10;

    /// <summary>Whether the slot is in use, by a student who sits the career exam and graduates this year.</summary>
    public static bool IsThirdYear(int person) => IsStudent(person) && YearOf(person) == ThirdYear;

    /// <summary>A student for whom no class had room belongs only to a school year.</summary>
    public static bool HasClass(int student) => HumanClass[student] % 10 != 0;

    /// <summary>The level, 1 to 5, of a <see cref="Trait"/>.</summary>
    public static int LevelOf(int person, int trait) => ZyuminSeikakuLevel[HumanZyumin[person]][trait];

    /// <summary>The name with its honorific, in the player's language.</summary>
    public static string NameOf(int person) => Seibetu(HumanZyumin[person], ZyuminName[HumanZyumin[person]]);

    public static int CellX(int person) => HumanX[person] / Cells.Units;

    public static int CellY(int person) => HumanY[person] / Cells.Units;

    public static bool IsOnRoad(int person) => Cells.IsWalkable(CellX(person), CellY(person));

    /// <summary>Shows a <see cref="Phrase"/> over the figure.</summary>
    public static void Say(int person, int phrase) => CallFuki(BalloonLine.Phrase, phrase, 0, 0, HumanObjec[person]);

    public static void StandAtGate(int person)
    {
        HumanX[person] = (short)Cells.Centre(BillPointX[GakuenBillKoumon]);
        HumanY[person] = (short)Cells.Centre(BillPointY[GakuenBillKoumon]);
    }
}
