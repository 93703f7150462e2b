using static form.GameForm;

namespace form;

/// <summary>Who comes to the school next, and where a seat is free.</summary>
internal static class Candidates
{
    public static bool IsCandidate(int resident) =>
        ZyuminEnabled[resident] == ResidentState.Candidate && ZyuminSyurui[resident] == PersonKind.Student;

    /// <summary>Draws a candidate of the sex that the school year lacks. The player's own student comes before all others.
    /// </summary>
    public static int ChooseNewStudent(int year)
    {
        int share = ShareOfBoys(year);
        Print($"{year + 1}年の男性比率 {share}％");
        int sex = share < SchoolBoy ? 0 : 1;

        TListMax = 0;
        for (int i = 0; i < ZyuminMax; i++)
        {
            if (IsCandidate(i) && ZyuminNextYear[i] == 0 && ZyuminRank[i] <= SchoolStar)
                TListMax++;
        }

        if (TListMax == 0)
            BringBackFormerStudents();

        ListCandidates(sex);
        if (ListMax == 0)
            ListCandidates(1 - sex);
        if (ListMax == 0)
            Print("候補がいない");
        int chosen = ListMax > 0 ? List[Rndm(ListMax)] : -1;

        if (ZyuminEnabled[0] == ResidentState.AtSchool)
            return chosen;
        ZyuminEnabled[0] = ResidentState.Candidate;
        ZyuminNextYear[0] = 0;
        return 0;
    }

    /// <summary>Boys of a school year in percent; 0 while it has no students.</summary>
    private static int ShareOfBoys(int year)
    {
        int boys = 0, all = 0;
        for (int i = 0; i < HumanMax; i++)
        {
            if (!People.IsStudent(i) || People.YearOf(i) != year)
                continue;
            all++;
            if (ZyuminSeibetu[HumanZyumin[i]] == 0)
                boys++;
        }

        return all == 0 ? 0 : boys * 100 / all;
    }

    private static void BringBackFormerStudents()
    {
        for (int i = 0; i < ZyuminMax; i++)
        {
            if (ZyuminEnabled[i] != ResidentState.Left || ZyuminNextYear[i] < 1 || ZyuminRank[i] > SchoolStar)
                continue;
            ZyuminNextYear[i] = 0;
            ZyuminEnabled[i] = ResidentState.Candidate;
        }
    }

    private static void ListCandidates(int sex)
    {
        ListMax = 0;
        for (int i = 0; i < ZyuminMax; i++)
        {
            if (IsCandidate(i) && ZyuminRank[i] <= SchoolStar && ZyuminSeibetu[i] == sex)
                List[ListMax++] = i;
        }
    }

    /// <summary>The classroom of the first class of a school year that has room, -1 when all are full.</summary>
    public static int ClassroomWithSeat(int year)
    {
        for (int number = 1; number <= SchoolGakunenMax; number++)
        {
            if (ClassroomWithSeat(year * 10 + number, out _) is var classroom and >= 0)
                return classroom;
        }

        return -1;
    }

    public static int ClassroomWithSeat(int code, out int seat)
    {
        seat = -1;
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] <= 0 || !Facilities.IsClassroom(facilitySlot) || BillClass[facilitySlot] != code)
                continue;
            seat = Facilities.FreeSeat(facilitySlot);
            if (seat >= 0)
                return facilitySlot;
        }

        return -1;
    }
}
