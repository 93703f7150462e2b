using form;
using Tests.game.sim.campus;
using static form.GameForm;

namespace Tests.game.sim.people;

/// <summary>One road along y = 10 from the gate at its western end, with a classroom and the staff room on its northern side.
/// No clock runs: the tests set the period of the day.</summary>
public abstract class SmallSchool : Campus
{
    protected SmallSchool()
    {
        Rnd = new JRandom(1);
        (TimeDay, SchoolStar, ZyugyoZikkoIndex) = (21, 1, -1);
        Pave(0, 3, 24, 10);
        GakuenBillKoumon = Gate = Build(FacilityId.GateAlongY, 2, 10);
        Classroom = Build(FacilityId.FirstYearRoom, 6, 9);
        StaffRoom = Build(FacilityId.StaffRoom, 9, 9);
    }

    protected int Gate { get; }

    protected int Classroom { get; }

    protected int StaffRoom { get; }

    /// <summary>Places a finished facility that is owed no visits.</summary>
    protected static int Build(int facilityId, int x, int y)
    {
        int slot = Place(facilityId, x, y);
        BillKouzi[slot] = 0;
        CheckSchool();
        return slot;
    }

    /// <summary>A student at home. One whom the class has no seat for still calls the classroom its own.</summary>
    protected int Student(int sex = 0)
    {
        int student = Add(PersonKind.Student, sex, Classroom, 1);
        Array.Fill(ZyuminSeikakuLevel[HumanZyumin[student]], (sbyte)1);
        return student;
    }

    protected int Teacher() => Add(PersonKind.Teacher, 0, StaffRoom, 0);

    /// <summary>Puts the person on the middle of a cell, at school.</summary>
    protected static int At(int person, int x, int y)
    {
        (HumanX[person], HumanY[person]) = ((short)Cells.Centre(x), (short)Cells.Centre(y));
        HumanStatus[person] = PersonStatus.AtSchool;
        return person;
    }

    /// <summary>Sets the person going as if it had decided so.</summary>
    protected static void Send(int person, int facilitySlot)
    {
        var step = new PersonStep(person) { Destination = facilitySlot };
        RouteStart.SetOut(ref step);
    }

    protected static void Period(int period) => GakuenMode = GakuenTeacherMode = period;

    protected static void StepUntil(Func<bool> condition, int mostTicks = 2000)
    {
        for (int tick = 0; !condition(); tick++)
        {
            Xunit.Assert.True(tick < mostTicks, "it never came about");
            HumanMove();
            for (int slot = 0; slot < BillMax; slot++)
                BillKaburi[slot] = (sbyte)Math.Max(BillKaburi[slot] - 1, 0);
        }
    }

    protected static int Said(int person) => ObjecFukidasiIndex[HumanObjec[person]][BalloonLine.Phrase];

    private static int Add(int kind, int sex, int home, int classCode)
    {
        int resident = 0;
        while (ZyuminEnabled[resident] != ResidentState.Candidate || ZyuminSyurui[resident] != kind)
            resident++;
        ZyuminSeibetu[resident] = (sbyte)sex;
        return AddHuman(ZyuminPoint[resident], kind, home, classCode);
    }
}
