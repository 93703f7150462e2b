using System.IO;
using System.Runtime.CompilerServices;
using static form.GameForm;
using static form.SchoolAudit;

namespace form;

/// <summary>Looks at a school that another player has sent. The player's own saves get the benefit of the doubt; this one may be
/// forged, and to refuse it costs only a visit. So every number that is followed into a table must be one that play can give.
/// </summary>
internal static class VisitAudit
{
    private const int WeeksOfYear = 48, LastYear = 9999, FullCircle = 360;

    /// <exception cref="InvalidDataException">Names the first value that is out of its range.</exception>
    public static void Check()
    {
        SchoolAudit.Check();
        CheckSchool();
        CheckCalendar();
        CheckMap();
        for (int slot = 0; slot < EventMode.Length; slot++)
            CheckEvent(EventMode[slot], EventTemp[slot]);
        for (int resident = 0; resident < ZyuminMax; resident++)
            CheckResident(resident);
        ForSlots(BillEnabled, BillMax, CheckFacility);
        ForSlots(HumanEnabled, HumanMax, CheckPerson);
        ForSlots(MeetEnabled, MeetEnabled.Length, CheckMeeting);
        ForSlots(ObjecEnabled, ObjecMax, CheckObject);
    }

    private static void CheckSchool()
    {
        Below(TimeDay, 0, LastYear * WeeksOfYear);
        Within(GakuenDayTimeNow, 0, 2 * GakuenDayTimeMax);
        Within(GakuenMode, DayPeriod.Morning, DayPeriod.Closed);
        Within(GakuenTeacherMode, DayPeriod.Morning, DayPeriod.Closed);
        Require(GakuenSeason is >= Term.First and <= Term.Third or >= Term.SpringBreak and <= Term.WinterBreak);
        Require(Stands(GakuenBillKoumon));
        Below(GakuenBillTeacher, None, BillEnabled.Length);
        Below(KenkyuIndex, KenkyuNow > 0 ? 0 : None, KentikuMax);
        Require(ZyugyoZikkoIndex == None || IsOfSchool(ZyugyoZikkoHuman));
        Require(SisterGoDayNow <= 0 || IsOfSchool(SisterGoHuman));
        Below(SisterGoIndex, 0, OfferMax);
        foreach (sbyte[] looks in SeifukuKigae)
            Below(looks[0], 0, BodySyurui.Length);
        for (int year = 0; year < People.SchoolYears; year++)
        {
            Within(SchoolClassMax[year], 0, LastClassCode % 10);
            Within(SchoolSeitoMax[year], 0, LastClassCode % 10 * People.SeatsOfClass);
        }

        for (int career = 0; career < DreamMax; career++)
            Below(DreamZyumin[career], None, ZyuminMax);
        for (int task = 0; task < KadaiMax; task++)
            Require(KadaiLevelMax[task] == TopLevel);
    }

    private static void CheckCalendar()
    {
        for (int i = 0; i < CalenListMax; i++)
        {
            Below(CalenList[i], 0, CalenListMax);
            Below(CalenDay[i], 0, WeeksOfYear);
        }
    }

    private static void CheckMap()
    {
        for (int x = 0; x < MapMaxX; x++)
        {
            for (int y = 0; y < MapMaxY; y++)
            {
                Within(MapIndex[x][y], Ground.Free, Ground.Facility);
                Require(MapTakasa[x][y] >= 0 && MapData[x][y] >= 0);
                Below(Cells.SlopeCode(x, y), 0, TakasaWY.Length);
                if (MapIndex[x][y] == Ground.Facility)
                    Require(Stands(MapData[x][y]));
            }
        }
    }

    /// <summary>Talks are not looked at: a visitor does not get to hear them.</summary>
    private static void CheckEvent(int kind, int subject)
    {
        if (kind == EventKind.TransferStudent)
            Below(subject, 0, People.SchoolYears);
        else if (kind == EventKind.FacilityLevelUp)
            Below(subject, 0, KentikuMax);
        else if (kind == EventKind.Subsidy)
            Below(subject, 0, EventCall.Length);
        else if (kind == EventKind.ResearchDone)
            Below(KenkyuIndex, 0, KentikuMax);
        else if (kind == EventKind.TripReturn)
            Require(IsOfSchool(SisterGoHuman));
    }

    private static void CheckResident(int resident)
    {
        Below(ZyuminBody[resident], 0, BodySyurui.Length);
        CheckFace(ZyuminFace[resident]);
        Below(ZyuminZikkaDream[resident], 0, DreamMax);
        Below(ZyuminHuman[resident], None, HumanEnabled.Length);
        Within(ZyuminSyurui[resident], PersonKind.Student, PersonKind.Teacher);
        foreach (sbyte level in ZyuminSeikakuLevel[resident])
            Within(level, 1, TopLevel);
    }

    private static void CheckFacility(int slot)
    {
        Require(BillPointX[slot] > 0 && BillPointY[slot] > 0);
        Below(BillGraph[slot], short.MinValue, imgBill.Length);
        Require(BillInMax[slot] >= 0 && BillPlantStep[slot] >= 0);
        Below(BillPlantIndex[slot], 0, PlantMax);
        foreach (sbyte crop in BillPlantKakoIndex[slot])
            Below(crop, None, PlantMax);
        foreach (short part in BillPlusObjec[slot].AsSpan(0, BillPlusObjecMax[slot]))
            Below(part, 0, ObjecEnabled.Length);
    }

    private static void CheckPerson(int person)
    {
        Require(Cells.IsPlayable(People.CellX(person), People.CellY(person)));
        CheckFace(HumanFace[person]);
        Within(HumanAnime[person], Pose.StandNorth, Pose.Swim2);
        Below(HumanNextFuki[person], 0, FukiMax);
        Below(HumanZatudanHuman[person], 0, HumanEnabled.Length);
        Within(HumanDegree[person], 0, FullCircle);
        Require(HumanTempAnime[person] >= 0 && HumanBackTime[person] >= 0 && HumanTime[person] >= 0);
        if (HumanMode[person] == PersonMode.Gathering || HumanMeetHost[person] > 0)
            Require(HumanGoMeet[person] != None);

        // The place behind the last waypoint is used too.
        Below(HumanPMax[person], 0, HumanPX[person].Length);
        Within(HumanPNow[person], 0, HumanMode[person] == PersonMode.Walking ? HumanPMax[person] : sbyte.MaxValue);
        foreach (int place in HumanPX[person].AsSpan(0, HumanPMax[person]))
            Below(place, 0, MapMaxX * Cells.Units);
        foreach (int place in HumanPY[person].AsSpan(0, HumanPMax[person]))
            Below(place, 0, MapMaxY * Cells.Units);
    }

    private static void CheckMeeting(int meeting)
    {
        Within(MeetHumanNow[meeting], 0, MeetHumanMax[meeting]);
        Below(MeetPointX[meeting], 0, MapMaxX);
        Below(MeetPointY[meeting], 0, MapMaxY);
        for (int i = 0; i < MeetHumanMax[meeting]; i++)
        {
            Below(MeetHumanMaxList[meeting][i], 0, HumanEnabled.Length);
            Below(MeetHumanNowList[meeting][i], i < MeetHumanNow[meeting] ? 0 : None, HumanEnabled.Length);
        }
    }

    private static void CheckObject(int slot)
    {
        Within(ObjecSyurui[slot], ObjectKind.Person, ObjectKind.Fence);
        Below(ObjecHuman[slot], ObjecSyurui[slot] == ObjectKind.Person ? 0 : None, HumanEnabled.Length);
        Below(ObjecKentiku[slot], 0, KentikuMax);
        Below(ObjecBill[slot], 0, BillEnabled.Length);
    }

    private static void CheckFace(int face) => Within(face, 0, sbyte.MaxValue - 2);

    private static bool IsOfSchool(int person) => person != None && (People.IsStudent(person) || People.IsTeacher(person));

    private static bool Stands(int facilitySlot) => (uint)facilitySlot < BillMax && BillEnabled[facilitySlot] > 0;

    /// <summary>Some rules ask for the mark 1 and others for any above 0, so they must agree.</summary>
    private static void ForSlots(sbyte[] marks, int count, Action<int> check)
    {
        for (int slot = 0; slot < count; slot++)
        {
            Within(marks[slot], 0, 1);
            if (marks[slot] == 1)
                check(slot);
        }
    }

    private static void Require(bool holds, [CallerArgumentExpression(nameof(holds))] string rule = "")
    {
        if (!holds)
            throw new InvalidDataException($"It is not so that {rule}");
    }
}
