using System.Linq;
using form;
using surface;
using Tests.game.sim;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>The lists, and the windows of a room: staff room with hiring, class, and popular spots.</summary>
public sealed class ListAndFacilityWindowTests : WindowStage
{
    private static int[] Entries => [.. List.Take(ListMax)];

    [Fact]
    public void TheListOfTeachersStillHoldsTeachersAfterALookAtOne()
    {
        School();
        FullSchool.Enrol();
        Open(ListWindow.OpenTeachers);
        int[] teachers = Entries;

        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT | 2);
        Assert.Equal((WindowId.Person, teachers[2]), (ModeForm, HumanIndex));
        TapBack();
        Assert.Equal(teachers, Entries);
        Assert.Equal((WindowId.List, 2), (ModeForm, StatusY));
    }

    [Fact]
    public void AClickOpensTheStudentOfItsRowAfterKeysHaveScrolled()
    {
        School();
        FullSchool.Enrol();
        Open(ListWindow.OpenStudents);
        int[] students = Entries;
        Keys("Up");

        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT | 5);
        Assert.Equal(students[5], HumanIndex);
        Keys("Escape");
        Assert.Equal((4, 1), (FormY, StatusY));
    }

    [Fact]
    public void DemolishedFacilitiesAreNotListedAndTheOthersCanBeGoneTo()
    {
        School();
        int gone = FullSchool.Place(FacilityId.Theatre), kept = FullSchool.Place(FacilityId.Theatre);
        PointerBill = gone;
        SimKentiku(0, 0, 0, 1, 0);
        Open(ListWindow.OpenFacilities);
        int types = ListMax;
        StatusY = Array.IndexOf(Entries, BillKentiku[kept]);

        Keys("Return");
        Assert.Equal([kept], Entries);
        Keys("Escape");
        Assert.Equal((WindowId.List, types), (ModeForm, ListMax));
        Keys("Return Return");
        Assert.Equal((WindowId.None, kept), (ModeForm, BillIndex));
        Assert.Equal((BillPointX[kept] - BillPointY[kept]) * 30 + 30, HosokuGX);
    }

    [Fact]
    public void TheTotalOfUpkeepCountsEveryFacilityOfAType()
    {
        School();
        Array.Clear(KentikuIzihi);
        for (int i = 0; i < 3; i++)
            KentikuIzihi[BillKentiku[FullSchool.Place(FacilityId.Theatre)]] = 1000;
        KentikuIzihi[KentikuPointIndex[FacilityId.StaffRoom]] = 200;

        Open(ListWindow.OpenFacilities);
        Assert.Contains(MyFormBase.YEN(3200), Texts());
    }

    [Fact]
    public void TheExplanationIsOfTheFacilityThatTheWindowShows()
    {
        School();
        int theatre = FullSchool.Place(FacilityId.Theatre), library = KentikuPointIndex[FacilityId.Library];
        (int Window, int TypeSlot)[] cases = [(WindowId.Facility, BillKentiku[theatre]), (WindowId.FacilityDetails, library)];
        Each(cases, one =>
        {
            (BillIndex, KentikuIndex, FormY) = (theatre, library, 0);
            Open(one.Window);
            Keys("A");
            Assert.StartsWith(KentikuName[one.TypeSlot], ReadTalk());
            Assert.Equal((one.Window, one.TypeSlot), (ModeForm, KentikuIndex));
        });
    }

    /// <summary>They have seen the window behind the talk.</summary>
    [Fact]
    public void WhoPointsOrSteersAfterATalkIsHeardAtOnce()
    {
        School();
        BillIndex = FullSchool.StaffRoom;
        Each<Action>([() => TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT), () => Keys("Right Return")], hire =>
        {
            Open(HiringWindow.Open);
            while (ModeForm == WindowId.Conversation)
                Press("Return");
            hire();
            Assert.Equal(WindowId.Conversation, ModeForm);
        });
    }

    [Fact]
    public void HiringNeedsASeatAndGreetsOnlyWhenSomebodyCame()
    {
        School();
        FullSchool.Enrol(teachers: 2);
        Advertise(row: 3);
        ZyuminEnabled[ZyuminIndex] = ResidentState.Left;
        Keys("Return");
        Assert.Contains("雇用できませんでした", ReadTalk());
        Assert.Equal((WindowId.Facility, 3, (short)-1), (ModeForm, StatusY, BillHuman[BillIndex][3]));

        Advertise(row: 4);
        Keys("Right");
        int resident = List[1];
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        Assert.Equal(ZyuminName[resident], KaiwaName);
        Assert.Equal(resident, HumanZyumin[BillHuman[FullSchool.StaffRoom][3]]);
        ReadTalk();

        Advertise(row: 4);
        Keys("Return");
        Assert.StartsWith("職員室に空きがありません", ReadTalk());
        Keys("Escape Down Return Right Right Escape");
        Assert.Equal((WindowId.Facility, 2), (ModeForm, StatusY));
    }

    [Fact]
    public void ASpecialLessonNeedsATeacherASchoolDayAndAStudentWhoIsThere()
    {
        School();
        int[] students = FullSchool.Students;
        (HumanStatus[students[0]], HumanStatus[students[1]]) = (PersonStatus.GoneHome, PersonStatus.Leaving);
        (GakuenSeason, GakuenMode) = (Term.First, DayPeriod.GoingHome);
        Open(CommonClass);
        var classShown = new GameState();
        (Action Change, string Reason)[] refusals =
        [
            (() => SchoolHumanMax[PersonKind.Teacher] = 0,            "教員がいません"),
            (() => GakuenSeason = Term.SpringBreak,                   "お休み"),
            (() => GakuenMode = DayPeriod.Closed,                     "下校"),
            (() => HumanStatus[students[1]] = PersonStatus.AtHome,    "参加できる生徒"),
            (() => Array.Fill(BillHuman[TClassList[0]], (short)-1),   "所属している生徒"),
            (() => StatusY = 3,                                       "この席は空いて"),
        ];
        foreach ((Action change, string reason) in refusals)
        {
            change();
            Keys("Return");
            Assert.Contains(reason, ReadTalk());
            Assert.Equal(WindowId.Classroom, ModeForm);
            classShown.Restore();
        }

        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 1);
        Assert.Equal((WindowId.Person, students[1]), (ModeForm, HumanIndex));
        Keys("Escape Up Up Return");
        Assert.Equal(WindowId.SpecialLesson, ModeForm);
        Assert.NotEmpty(Entries);
        Assert.All(Entries, lesson => Assert.True(ZyugyoSyurui[lesson] == 0 && ZyugyoRank[lesson] <= SchoolStar));
    }

    [Fact]
    public void TheBookOfSpotsSaysWhatCanBeBuiltAndShowsBothAlternativesAgainAndAgain()
    {
        School();
        const int Spot = 0;
        SenmonKentikuP[Spot][3] = FacilityId.Toilet;
        int[] members = [.. SenmonKentikuP[Spot].Select(id => KentikuPointIndex[id])];
        foreach ((string states, bool canBeBuilt) in new[] { ("2312", true), ("3321", true), ("3311", false), ("1333", false) })
        {
            for (int i = 0; i < members.Length; i++)
                KentikuEnabled[members[i]] = (sbyte)(states[i] - '0');
            Assert.Equal(canBeBuilt, SpotDictionaryWindow.CanBeBuilt(Spot));
        }

        SenmonPointList[SenmonPoint[Spot]] = 1;
        Assert.True(SpotDictionaryWindow.CanBeBuilt(Spot));

        Array.Clear(SenmonEnabled);
        SenmonEnabled[Spot] = 1;
        Open(SpotDictionaryWindow.Open);
        foreach ((int time, string shown) in new[] { (16, "または"), (25, KentikuName[members[3]]), (45, KentikuName[members[2]]) })
        {
            FormTime = time;
            Assert.Contains(shown, Texts());
        }
    }

    [Theory]
    [InlineData(0, 0), InlineData(3, 1), InlineData(4, 2), InlineData(8, 2), InlineData(9, 3)]
    [InlineData(-3, 1), InlineData(-4, 2), InlineData(-6, 2), InlineData(-7, 3)]
    public void AFallShowsItsThirdArrowSoonerThanARise(int effect, int arrows) => Assert.Equal(arrows, Icons.ArrowsFor(effect));

    private static void Advertise(int row)
    {
        (BillIndex, FormY) = (FullSchool.StaffRoom, 0);
        Open(WindowId.Facility);
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | row);
        ReadTalk();
        Assert.Equal(WindowId.Hiring, ModeForm);
    }
}
