using System.IO;
using System.Runtime.CompilerServices;
using static form.GameForm;

namespace form;

/// <summary>Looks whether a school that was just read points into its own tables. A window that follows a wild number would end
/// the game. To refuse a sound save would be far worse, so the limits are those of the tables, not of the rules.</summary>
internal static class SchoolAudit
{
    public const int None = -1, TopLevel = 5, LastClassCode = 24;

    /// <summary>The rim, and room for a view between.</summary>
    private const int SmallestMap = 8;

    /// <exception cref="InvalidDataException">Names the first value that is out of its range.</exception>
    public static void Check()
    {
        CheckFigures();
        CheckMap();
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] > 0)
                CheckFacility(slot);
        }

        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] > 0)
                CheckPerson(person);
        }

        for (int resident = 0; resident < ZyuminMax; resident++)
            CheckResident(resident);
    }

    private static void CheckFigures()
    {
        Within(TimeDay, 0, int.MaxValue);
        Within(SchoolStar, 1, TopLevel);
        Below(MapFieldIndex, 0, MapFieldMax);
        Below(GakuenBillKoumon, 0, BillEnabled.Length);
        Below(KenkyuIndex, None, KentikuMax);
        Within(KenkyuMax, KenkyuNow > 0 ? 1 : 0, int.MaxValue);
        Below(ZyugyoZikkoIndex, None, ZyugyoMax);
        Below(ZyugyoZikkoHuman, None, HumanEnabled.Length);
        Below(SisterGoHuman, None, HumanEnabled.Length);
        Below(PointerIndex, None, KentikuPointIndex.Length);
        for (int task = 0; task < KadaiMax; task++)
            Within(KadaiLevelNow[task], 0, TopLevel);
    }

    private static void CheckMap()
    {
        Within(MapMaxX, SmallestMap, MapIndex.Length);
        Within(MapMaxY, SmallestMap, MapIndex.Length);
        for (int x = 0; x < MapMaxX; x++)
        {
            for (int y = 0; y < MapMaxY; y++)
            {
                if (MapIndex[x][y] == Ground.Facility)
                    Below(MapData[x][y], 0, BillMax);
            }
        }
    }

    private static void CheckFacility(int slot)
    {
        Below(BillPointX[slot], 0, MapMaxX);
        Below(BillPointY[slot], 0, MapMaxY);
        Below(BillObjec[slot], 0, ObjecEnabled.Length);
        Within(BillClass[slot], 0, LastClassCode);
        if (!Facilities.IsClassroom(slot) && !Facilities.IsStaffRoom(slot))
            return;
        foreach (short seated in BillHuman[slot])
            Below(seated, None, HumanEnabled.Length);
    }

    private static void CheckPerson(int person)
    {
        Within(HumanSyurui[person], PersonKind.Student, PersonKind.Visitor);
        Below(HumanZyumin[person], People.IsVisitor(person) ? None : 0, ZyuminMax);
        Below(HumanObjec[person], 0, ObjecEnabled.Length);
        Below(HumanHome[person], None, BillEnabled.Length);
        Below(HumanBill[person], None, BillEnabled.Length);
        Below(HumanGoMeet[person], None, MeetEnabled.Length);
        Below(HumanKigae[person], 0, SeifukuKigae[0].Length);
        Within(HumanClass[person], 0, LastClassCode);
        if (People.IsStudent(person))
            Below(HumanDream[person], 0, DreamMax);
    }

    private static void CheckResident(int resident)
    {
        Within(ZyuminSeibetu[resident], 0, 1);
        Below(ZyuminZikkaDream[resident], None, DreamMax);
        foreach (sbyte level in ZyuminSeikakuLevel[resident])
            Within(level, 0, TopLevel);
    }

    public static void Below(int value, int least, int end, [CallerArgumentExpression(nameof(value))] string name = "") =>
        Within(value, least, end - 1, name);

    public static void Within(int value, int least, int most, [CallerArgumentExpression(nameof(value))] string name = "")
    {
        if (value < least || value > most)
            throw new InvalidDataException($"{name} is {value}, not {least} to {most}");
    }
}
