using main;
using static form.GameForm;

namespace form;

/// <summary>The turn of the school year in the first week of April: everybody moves up, and after the last year the game is
/// scored.</summary>
internal static class YearEnd
{
    /// <summary>What a school year adds to a class code.</summary>
    private const int OneYear = 10;

    public static void Run()
    {
        SchoolKakoNinki = (short)Standing.Popularity;
        Array.Clear(EventYearCall);
        LetFormerStudentsWait();
        DayEnd.ClearLedger(DayEnd.ThisYear);

        // Each step for everybody before the next, so that the seats are free when the year below comes for them.
        Print("進級処理開始");
        ForStudents(Graduate);
        ForStudents(LeaveSeat);
        ForStudents(Promote);
        ForStudents(SeatAgain);
        SchoolSeitoMax[2] = Math.Max(SchoolSeitoMax[2], SchoolSeitoMax[1]);
        SchoolSeitoMax[1] = Math.Max(SchoolSeitoMax[1], SchoolSeitoMax[0]);

        RenewFacilities();
        if (Today.Year == GameEndYear && Once.AGame(EventFlag.LastYearTalk))
            AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.LastYear, 0);
        if (Today.Year > GameEndYear && Once.Take(ref GameClear))
            AddEvent(EventKind.GameEnd, 0, 0);
    }

    /// <summary>A finished game opens the fast speed for all games; the next save stores that.</summary>
    public static void OpenFastSpeed()
    {
        if (GameClear == 1 && !apdat_.IsVisiting)
            apdat_.sysSave_.ints[AppData.SYSSAVEI_OPEN_HIGHSPEED] = 1;
    }

    /// <summary>Those who left can enrol again after some years.</summary>
    private static void LetFormerStudentsWait()
    {
        for (int resident = 0; resident < ZyuminMax; resident++)
        {
            if (ZyuminEnabled[resident] == ResidentState.Left && ZyuminNextYear[resident] >= 1 && --ZyuminNextYear[resident] == 0)
                ZyuminEnabled[resident] = ResidentState.Candidate;
        }
    }

    private static void ForStudents(Action<int> step)
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person))
                step(person);
        }
    }

    /// <summary>As a rule the ceremony has seen them off already.</summary>
    private static void Graduate(int student)
    {
        if (People.YearOf(student) != People.ThirdYear)
            return;
        Print(NameOf(student) + "さん卒業");
        DelHuman(student);
    }

    private static void LeaveSeat(int student)
    {
        int room = HumanHome[student];
        if (room >= 0)
            BillHuman[room].AsSpan(0, BillInMax[room]).Replace((short)student, (short)-1);
        HumanHome[student] = -1;
    }

    /// <summary>The class keeps its number.</summary>
    private static void Promote(int student)
    {
        Print(NameOf(student) + "さん進級 " + JClass(HumanClass[student]) + "から");
        HumanClass[student] += OneYear;
        SyozokuHuman(student, HumanClass[student]);
        Print(JClass(HumanClass[student]) + "へ");
    }

    /// <summary>Who finds no seat stays at home until a room for the class is built.</summary>
    private static void SeatAgain(int student)
    {
        if (HumanHome[student] != -1)
            return;
        Print(NameOf(student) + "さん再所属");
        SyozokuHuman(student, People.YearOf(student) * OneYear);
        if (HumanHome[student] == -1)
            BackToHome(student);
    }

    private static string NameOf(int student) => ZyuminName[HumanZyumin[student]];

    private static void RenewFacilities()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] != 1)
                continue;
            BillPlantNedan[slot] = 0;
            BillPlantTime[slot] = 0;
            if (Facilities.ModeOf(slot) != FacilityMode.Plant && slot != GakuenBillKoumon)
                DayEnd.SearchRoadToGate(slot);
        }
    }
}
