using System.Linq;
using form;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>Fills a new school with what the cards and lists show: many people, the longest names, the largest numbers.</summary>
internal static class FullSchool
{
    public static int Teacher => Array.IndexOf(HumanSyurui, PersonKind.Teacher);

    public static int StaffRoom => HumanHome[Teacher];

    public static int[] Students => [.. Enumerable.Range(0, HumanMax).Where(People.IsStudent)];

    /// <summary>Builds a facility, finished, on the first free ground; answers its slot.</summary>
    public static int Place(int facilityId)
    {
        for (int x = 4; x < MapMaxX - 3; x++)
        {
            for (int y = 4; y < MapMaxY - 3; y++)
            {
                if (!Cells.Footprints[Footprint.Square].All(cell => MapIndex[x + cell.X][y + cell.Y] == Ground.Free))
                    continue;
                if (SimKentiku(facilityId, x, y, 0, 1) != 0)
                    throw new InvalidOperationException(MessageText[0]);
                BillGoBack[BillIndex] = 0;
                CheckSchool();
                return BillIndex;
            }
        }

        throw new InvalidOperationException("no free ground");
    }

    /// <summary>Brings the candidates with the longest names; the students get a room of the second and one of the third year.
    /// </summary>
    public static void Enrol(int teachers = 2)
    {
        foreach (int resident in Longest(PersonKind.Teacher, teachers))
            AddHuman(ZyuminPoint[resident], PersonKind.Teacher, StaffRoom, 0);
        foreach (int room in new[] { Place(FacilityId.SecondYearRoom), Place(FacilityId.ThirdYearRoom) })
        {
            foreach (int resident in Longest(PersonKind.Student, 4))
                AddHuman(ZyuminPoint[resident], PersonKind.Student, -1, BillClass[room]);
        }

        CheckSchool();
    }

    /// <summary>The same, and years of success: marks, friends, careers and records.</summary>
    public static void Flourish()
    {
        Enrol();
        SchoolName = MyFormBase.Jp ? "私立ふもとの丘総合国際高等学園\b" : "Wolverhampton WW\b";
        (SchoolStar, SchoolSingakuPer, SchoolSotugyoMax, SchoolZenkaiGokakuPer, TimeDay) = (4, 100, 234, 75, TimeDay + 48 * 12);
        Array.Fill<sbyte>(DreamEnabled, 2, 0, DreamMax);
        Array.Fill<sbyte>(SenmonEnabled, 1, 0, SenmonMax);
        Array.Fill<sbyte>(PlantEnabled, 2, 0, PlantMax);
        Array.Fill<sbyte>(KadaiLevelNow, 4, 0, KadaiMax);
        for (int career = 0; career < DreamMax; career++)
            DreamOB[career] = (short)(career * 7 % 30);

        int[] careers = [.. Enumerable.Range(0, DreamMax).OrderByDescending(career => new Font().StringWidth(DreamName[career]))];
        foreach ((int place, int student) in Students.Index())
            Educate(student, place, careers[place]);
        KeepRecords();
    }

    private static int[] Longest(sbyte kind, int count) =>
    [
        .. Enumerable.Range(0, ZyuminMax)
            .Where(resident => ZyuminEnabled[resident] == ResidentState.Candidate && ZyuminSyurui[resident] == kind)
            .OrderByDescending(resident => new Font().StringWidth(ZyuminName[resident])).Take(count),
    ];

    private static void Educate(int student, int place, int career)
    {
        int resident = HumanZyumin[student];
        HumanStatus[student] = PersonStatus.AtSchool;
        HumanDream[student] = (sbyte)(place == 1 ? 0 : career);
        ZyuminZikkaDream[resident] = (sbyte)(place % 2 == 0 ? Array.IndexOf(DreamNenpo, DreamNenpo.Max()) : career);
        for (int subject = 0; subject < Marks.Subjects; subject++)
        {
            ZyuminKamokuNow[resident][subject] = (short)(100 - place * (5 + subject) % 70);
            ZyuminTestTen[resident][subject] = (sbyte)(place == 3 ? -1 : ZyuminKamokuNow[resident][subject]);
        }

        Array.Fill(ZyuminZenkaiZyuni[resident], (sbyte)(place % 3 == 2 ? 0 : 1 + place * 4 % 11));
        Array.Fill(ZyuminSeikakuLevel[resident], (sbyte)(5 - place % 5));
        foreach (int friend in Students.Where(other => other != student))
            HumanFriend[student][friend] = (sbyte)(1 + (student + friend) * 2 % 13);
        HumanFriendMax[student] = (sbyte)(Students.Length - 1);
    }

    private static void KeepRecords()
    {
        for (int exam = 0; exam < SchoolRank.Length - 2; exam++)
            (SchoolSeiseki[exam], SchoolRank[exam]) = ((short)(488 - 30 * exam), (short)(1 + 16 * exam - exam % 3 * 7));
        for (int subject = 0; subject < Marks.Subjects; subject++)
            (SchoolKamokuTest[subject][0], SchoolKamokuTest[subject][1]) = ((short)(100 - 15 * subject), 70);
        foreach ((int kind, int[][] sides) in SyusiList.Index())
            (sides[0], sides[1]) = ([123456789 >> kind, 1299999, 0], [98765432 >> kind, 129999, 9999]);
    }
}
