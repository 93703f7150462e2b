using System.Linq;
using form;
using static form.GameForm;

namespace Tests.game.windows;

/// <content>The cards of people and facilities, their lists, and the school's records.</content>
internal static partial class WindowCases
{
    private static readonly WindowCase[] PeopleCases =
    [
        new("student-new", WindowId.Person, () => PickPerson(FullSchool.Students[0])),
        new("student-new-marks", WindowId.Person, Then(() => PickPerson(FullSchool.Students[0]), "Down")),
        new("student-new-friends", WindowId.Person, Then(() => PickPerson(FullSchool.Students[0]), "Down Down")),
        Full("student", WindowId.Person, () => PickPerson(FullSchool.Students[2])),
        Full("student-marks", WindowId.Person, () => PickPerson(FullSchool.Students[0]), "Down"),
        Full("student-friends", WindowId.Person, () => PickPerson(FullSchool.Students[2]), "Down Down"),
        Full("student-no-class", WindowId.Person, PickSettledStudentWithoutClass),
        Full("student-transfer", WindowId.Person, () => PersonWindow.OpenTransfer(FullSchool.Students[2]))
            with { Keys = "Return", Mouse = TapAnywhere },
        Full("student-chair", WindowId.Person, ChooseChair, "Left"),
        Full("student-task", WindowId.Person, ChooseChallenger, "Left"),
        new("teacher", WindowId.Person, () => PickPerson(FullSchool.Teacher)),
        Full("teacher-level-4", WindowId.Person, () => PickTeacherOfLevel(4)),
        Full("teacher-level-5", WindowId.Person, () => PickTeacherOfLevel(5)),
        Full("teacher-dismiss", WindowId.Person, () => PickTeacherOfLevel(3), "Down Left"),
        Full("career", WindowId.CareerChange, () => CareerChangeWindow.Open(FullSchool.Students[2])),
        new("career-first", WindowId.CareerChange, () => CareerChangeWindow.Open(FullSchool.Students[0])),
        Full("hiring", WindowId.Hiring, Advertise, "Left"),
        Full("list-students", WindowId.List, ListWindow.OpenStudents),
        Full("list-goals", WindowId.List, ListWindow.OpenStudents, "Right Up"),
        Full("list-teachers", WindowId.List, ListWindow.OpenTeachers),
        Full("list-types", WindowId.List, ListFacilities),
        Full("list-rooms", WindowId.List, ListFacilities, "Return"),
        Full("class", WindowId.Classroom, CommonClass),
        Full("class-traits", WindowId.Classroom, CommonClass, "Left A Down"),
        new("class-cut-off", WindowId.Classroom, CutOffClass),
    ];

    private static readonly WindowCase[] FacilityCases =
    [
        Full("facility", WindowId.Facility, () => PickFacility(FacilityId.BasketballCourt)),
        Full("facility-large", WindowId.Facility, () => PickFacility(FacilityId.Gym)),
        Full("facility-spots", WindowId.Facility, () => PickFacility(FacilityId.Library), "Down"),
        Full("facility-spots-more", WindowId.Facility, () => PickFacility(FacilityId.Library), "Down Down"),
        new("facility-no-spots", WindowId.Facility, Then(() => Pick(FullSchool.Place(FacilityId.Toilet)), "Down")),
        new("facility-cut-off", WindowId.Facility, () => BillGoBack[Pick(FullSchool.Place(FacilityId.Toilet))] = -1),
        Full("facility-tree", WindowId.Facility, () => PickFacility(FacilityId.CherryTree)),
        Full("facility-gate", WindowId.Facility, () => Pick(GakuenBillKoumon)),
        Full("facility-staff", WindowId.Facility, () => Pick(FullSchool.StaffRoom)),
        Full("facility-farm", WindowId.Facility, () => PickFacility(FacilityId.Farm)),
        Full("facility-farm-prices", WindowId.Facility, () => PickFacility(FacilityId.Farm), "Down"),
        Full("facility-hut", WindowId.Facility, () => PickFacility(FacilityId.DuckHut)),
        Full("facility-hut-produce", WindowId.Facility, () => PickFacility(FacilityId.RabbitHut), "Down"),
        Details("pool", FacilityId.Pool),
        Details("statue", FacilityId.GoldMascotStatue),
        Details("class", FacilityId.SecondYearRoom),
        Details("tree", FacilityId.CherryTree),
        Details("gate", FacilityId.GateAlongY),
        Details("farm", FacilityId.Farm),
        Details("hut", FacilityId.CowHut),
        new("spots", WindowId.SpotDictionary, SpotDictionaryWindow.Open),
        Full("spots-last", WindowId.SpotDictionary, SpotDictionaryWindow.Open, "Left"),
        Full("spots-lawn", WindowId.SpotDictionary, SpotDictionaryWindow.Open, "Left Left"),
    ];

    private static readonly WindowCase[] RecordCases =
    [
        new("newspaper", WindowId.Newspaper, PostNewspaper, "Return", TapAnywhere),
        Full("exam", WindowId.TestResults, () => ModeForm = WindowId.TestResults),
        Full("exam-totals", WindowId.TestResults, () => ModeForm = WindowId.TestResults, "Right"),
        Full("exam-subject", WindowId.TestResults, () => ModeForm = WindowId.TestResults, "Left Down Down Down Down"),
        Full("grades", WindowId.GradeHistory, () => ModeForm = WindowId.GradeHistory, "Left"),
        Full("grades-oldest", WindowId.GradeHistory, () => ModeForm = WindowId.GradeHistory, "Right Right Right"),
        new("grades-none", WindowId.GradeHistory, () => ModeForm = WindowId.GradeHistory),
        Full("career-exam", WindowId.CareerExam, SitCareerExam) with { Keys = "Return", Mouse = TapAnywhere },
        new("info-new", WindowId.SchoolInfo, SchoolInfoWindow.Open),
        Full("info", WindowId.SchoolInfo, SchoolInfoWindow.Open),
        Full("info-applicants", WindowId.SchoolInfo, SchoolInfoWindow.Open, "Right"),
        Full("info-careers", WindowId.SchoolInfo, SchoolInfoWindow.Open, "Left Down Down Down"),
        Full("budget", WindowId.Budget, BudgetWindow.Open, "Left"),
    ];

    /// <summary>A window of a school that has flourished, after these keys.</summary>
    private static WindowCase Full(string name, int window, Action open, string? keys = null) =>
        new(name, window, FullSchool.Flourish + (keys is null ? open : Then(open, keys)));

    private static Action Then(Action open, string keys) => () =>
    {
        Open(open);
        Keys(keys);
    };

    private static WindowCase Details(string name, int facilityId) =>
        new($"details-{name}", WindowId.FacilityDetails, () => FacilityDetailsWindow.Open(KentikuPointIndex[facilityId]));

    private static void PickPerson(int person)
    {
        Roster.Of(other => HumanEnabled[other] > 0 && HumanSyurui[other] == HumanSyurui[person]);
        PersonWindow.Open(person);
    }

    private static void PickSettledStudentWithoutClass()
    {
        int student = FullSchool.Students[2];
        (HumanClass[student], HumanGokakuDream[student]) = (20, 1);
        PickPerson(student);
    }

    private static void PickTeacherOfLevel(sbyte level)
    {
        ZyuminSeikakuLevel[HumanZyumin[FullSchool.Teacher]][0] = level;
        (KenkyuPoint[0], ZyuminKyuyo[HumanZyumin[FullSchool.Teacher]]) = (80, 524000);
        PickPerson(FullSchool.Teacher);
    }

    private static void ChooseChair()
    {
        AllSchoolEvents();
        SaveForm(WindowId.SchoolEvent);
        ZyugyoIndex = List.Take(ListMax).MaxBy(row => ZyugyoName[row].Length);
        PersonWindow.OpenChairChoice();
    }

    private static void ChooseChallenger()
    {
        AllCourses();
        SaveForm(WindowId.Subjects);
        KadaiIndex = KadaiMax - 1;
        KadaiLevelNow[KadaiIndex] = TaskState.TopLevel - 1;
        PersonWindow.OpenChallengerChoice();
    }

    private static void Advertise()
    {
        Open(() => Pick(FullSchool.StaffRoom));
        Keys("Up Return");
        ReadTalk();
    }

    private static void ListFacilities()
    {
        foreach (int facilityId in new[] { FacilityId.ConvenienceStore, FacilityId.ConvenienceStore, FacilityId.RabbitHut })
            BillRaikyaku[FullSchool.Place(facilityId)] = 123;
        ListWindow.OpenFacilities();
    }

    private static void CutOffClass()
    {
        CommonClass();
        BillGoBack[TClassList[0]] = -1;
    }

    private static int Pick(int facilitySlot)
    {
        FormX = FormY = StatusX = StatusY = 0;
        BillGoBack[facilitySlot] = 0;
        ModeForm = WindowId.Facility;
        return BillIndex = facilitySlot;
    }

    /// <summary>A much visited one, which belongs to every spot and has had rich harvests.</summary>
    private static void PickFacility(int facilityId)
    {
        int slot = Pick(FullSchool.Place(facilityId));
        Array.Fill<sbyte>(BillSenmon[slot], 1, 0, SenmonMax);
        (BillRaikyaku[slot], BillSeichoNow[slot], BillSeichoMax[slot]) = (123, 70, 100);
        (BillPlantTime[slot], BillPlantNedan[slot], BillPlantMost[slot]) = (12, 1234000, 123400);
        for (sbyte harvest = 0; harvest < 4; harvest++)
            (BillPlantKakoIndex[slot][harvest], BillPlantKakoNedan[slot][harvest]) = (harvest, 123400 >> harvest);
    }

    /// <summary>The issue with the widest headline.</summary>
    private static void PostNewspaper()
    {
        IEnumerable<int> articles =
            Enumerable.Range(0, 60).Where(article => article is <= ArticleId.LastSpot or >= ArticleId.TenStudents);
        Publish(articles.MaxBy(Publish));
        ModeForm = WindowId.Newspaper;

        static int Publish(int article)
        {
            (ModeForm, NewsTitle, EventCall[EventFlag.LastSchoolEvent]) = (WindowId.None, "", ZyugyoMax - 1);
            AddEvent(EventKind.Newspaper, article, FullSchool.Students[0]);
            DoEvent();
            return new Font().StringWidth(NewsTitle);
        }
    }

    private static void SitCareerExam()
    {
        ScrollList.Fill(HumanMax, person => People.IsStudent(person) && People.YearOf(person) > 0);
        for (int i = 0; i < ListMax; i++)
            HumanGokakuDream[List[i]] = (sbyte)(i % 3 == 1 ? -1 : 1);
        CareerExamWindow.Open();
    }
}
