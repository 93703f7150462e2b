using static form.GameForm;

namespace form;

/// <summary>A student thinks about its future. Some careers come to mind only in a certain facility, near a certain popular spot
/// or after a certain school event.</summary>
internal static class CareerSearch
{
    /// <summary>Below this chance, in percent, a student won't be talked into a career.</summary>
    public const int FairChance = 30;

    private const int DaysBeforeNewGoal = 8, LeastAptitude = 21;

    // Ids of the school events.
    private const int BallGames = 42, ReadingDay = 44, WorkVisit = 45, SciencePrize = 46, ComputerCup = 53, ChoirContest = 55,
        FashionShow = 57;

    public static void Search(int student)
    {
        ListIdeas(student);
        if (TListMax == 0 || CareerId.IsRealGoal(DreamPoint[HumanDream[student]])
            || HumanZenkaiDreamDay[student] < DaysBeforeNewGoal || Rndm(3) != 0)
            return;

        int career = TList[Rndm(TListMax)];
        if (career == HumanDream[student])
            return;
        HumanDream[student] = (sbyte)career;
        HumanZenkaiDreamDay[student] = 0;
        EventCall[EventFlag.DaysSinceCareerChange] = 0;
        if (DreamEnabled[career] == CareerState.Undiscovered)
            Discover(student, career);
    }

    /// <summary>Whether the student follows the advice to aim at a career. It always keeps the goal that it has.</summary>
    public static bool TakesAdvice(int student, int career) =>
        career == HumanDream[student] || CallHuamnDreamPer(student, career, 0) >= FairChance;

    /// <summary>Fills TList with the careers that occur to the student this time. Slot 0 stands for having none.</summary>
    private static void ListIdeas(int student)
    {
        int facilitySlot = Cells.FacilityAt(People.CellX(student), People.CellY(student));
        TListMax = 0;
        for (int career = 1; career < DreamMax; career++)
        {
            if (DreamEnabled[career] < CareerState.Undiscovered || DreamSyurui[career] == CareerKind.Employee
                || DreamRank[career] > SchoolStar || !ComesToMind(DreamPoint[career], facilitySlot))
                continue;
            int appeal = CallHuamnDreamPer(student, career, 0) >= LeastAptitude ? Appeal(career) : 0;
            if (Rndm(100) < appeal)
                TList[TListMax++] = career;
        }
    }

    private static bool ComesToMind(int careerId, int facilitySlot)
    {
        int here = facilitySlot >= 0 ? Facilities.IdOf(facilitySlot) : -1;
        return careerId switch
        {
            CareerId.Politician => here == FacilityId.Gym && IsNear(facilitySlot, SpotId.Study) && WasHeld(WorkVisit),
            CareerId.Astronaut => here == FacilityId.ScienceRoom && WasHeld(SciencePrize),
            CareerId.Teacher => here == FacilityId.MultipurposeRoom,
            CareerId.Doctor => here == FacilityId.Infirmary,
            CareerId.Cartoonist => here == FacilityId.ArtRoom,
            CareerId.Novelist => here == FacilityId.TeaRoom && WasHeld(ReadingDay),
            CareerId.Designer => here == FacilityId.ArtRoom && IsNear(facilitySlot, SpotId.Art) && WasHeld(FashionShow),
            CareerId.Conductor => here == FacilityId.MusicRoom && WasHeld(ChoirContest),
            CareerId.TvHost => here == FacilityId.BroadcastRoom,
            CareerId.GameDeveloper => false,  // no facility brings it to mind
            CareerId.Chef => here == FacilityId.HomeEconomicsRoom && WasHeld(ComputerCup),
            CareerId.Clothier => here == FacilityId.HomeEconomicsRoom,
            CareerId.Singer => here == FacilityId.MusicRoom,
            CareerId.VoiceActor => here == FacilityId.BroadcastRoom,
            CareerId.BaseballPlayer => here == FacilityId.BaseballGround && WasHeld(BallGames),
            CareerId.SoccerPlayer => here == FacilityId.SoccerGround && WasHeld(BallGames),
            CareerId.Gentleman => here == FacilityId.GoldStatue,
            CareerId.OilBaron => here == FacilityId.Incinerator && IsNear(facilitySlot, SpotId.Art),
            CareerId.President => here == FacilityId.MascotStatue && IsNear(facilitySlot, SpotId.Elite),
            CareerId.MascotFactory => here == FacilityId.GoldMascotStatue && IsNear(facilitySlot, SpotId.Elite),
            CareerId.Nurse => here == FacilityId.Infirmary,
            _ => true,
        };
    }

    private static bool WasHeld(int lessonId) => ZyugyoKaisai[ZyugyoPointIndex[lessonId]] >= 1;

    /// <summary>Whether a member of the spot stands in the five by five cells around the facility, which may be one itself.
    /// </summary>
    private static bool IsNear(int facilitySlot, int spotId)
    {
        for (int cell = 0; cell < Surroundings.CellCount; cell++)
        {
            int other = Surroundings.FinishedAt(BillPointX[facilitySlot], BillPointY[facilitySlot], cell);
            if (other >= 0 && BillSenmon[other][SenmonPointIndex[spotId]] > 0)
                return true;
        }

        return false;
    }

    /// <summary>The chance in percent. It is less for what others aim at, and a university soon wears out.</summary>
    private static int Appeal(int career)
    {
        int rivals = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person) && HumanDream[person] == career)
                rivals++;
        }

        if (DreamSyurui[career] != CareerKind.University)
            return rivals == 0 ? 100 : 80;
        return DreamOB[career] > 2 ? 0 : rivals switch { 0 => 100, 1 => 50, _ => 0 };
    }

    private static void Discover(int student, int career)
    {
        DreamEnabled[career] = CareerState.Known;
        Speech.Announce("新しい進路『<0>』発見!!", DreamName[career]);
        if (CareerId.IsRealGoal(DreamPoint[career]))
            AddEvent(EventKind.PersonTalk, PersonTalkId.NewCareer, student);
        EventCall[EventFlag.BestCareerPay] = Math.Max(EventCall[EventFlag.BestCareerPay], DreamNenpo[career]);
    }
}
