using System.Linq;
using form;
using Xunit;
using static form.FacilityId;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class VisitTests : Visitors
{
    /// <summary>The second stay shows that the marks of the first are gone.</summary>
    [Theory]
    [InlineData(Shop, 20, 60)]
    [InlineData(VendingMachine, 20, 60)]
    [InlineData(Cafeteria, 5, 90)]
    [InlineData(Fountain, 94, 51)]
    [InlineData(TeaRoom, 119, 119)]
    [InlineData(Gym, 119, 119)]
    [InlineData(Pool, 119, 80)]
    [InlineData(SportsGround, 119, 74)]
    [InlineData(BroadcastRoom, 119, 62)]
    [InlineData(BronzeStatue, 109, 70)]
    [InlineData(Toilet, 99, 50)]
    public void FeeAndEffectComeOnceInEachStay(int facilityId, int feeTick, int effectTick)
    {
        int facility = Place(facilityId, 10, 10), student = Student();
        HumanTanka[student] = 70;
        List<int> fees = [], effects = [];
        short[] traits = ZyuminSeikakuNow[HumanZyumin[student]];
        for (int stay = 0; stay < 2; stay++)
        {
            Stay(student, facility, tick =>
            {
                if (Shikin != 0)
                    fees.Add(tick);
                if (traits.Any(points => points != 10))
                    effects.Add(tick);
                Shikin = 0;
                Array.Fill(traits, (short)10);
            });
        }

        Assert.Equal([feeTick, feeTick], fees);
        Assert.Equal([effectTick, effectTick], effects);
        Assert.Equal(140, SyusiList[Ledger.Building][0][0]);
    }

    /// <summary>Each row gives the ticks at which the pose changes, and to what.</summary>
    [Theory]
    [InlineData(Fountain, false, 1, "0:9 15:19 40:9")]
    [InlineData(Incinerator, false, 1, "0:18 20:19 40:9")]
    [InlineData(BroadcastRoom, false, 1, "0:32 12:33 20:32 30:33 40:32 50:33 60:32 70:33 80:32 90:33 100:32")]
    [InlineData(TennisCourt, true, 2, "0:0 15:12 40:0")]
    [InlineData(SportsGround, false, 2, "0:3 5:28 10:3 15:29 20:3 25:28")]
    [InlineData(Pool, false, 1, "0:44 60:45")]
    [InlineData(StaffRoom, true, 3, "0:18")]
    [InlineData(FirstYearRoom, true, 1, "0:3 50:23 70:3 90:22 110:3")]
    public void PosesFollowTheTicksOfTheStay(int facilityId, bool isTeacher, int place, string beginning)
    {
        int facility = Place(facilityId, 10, 10), person = Enter(isTeacher ? Teacher() : Student(), facility, place);
        List<string> changes = [];
        for (int last = -1; HumanTime[person] < KentikuActionMax[BillKentiku[facility]]; HumanTime[person]++)
        {
            HumanAction(person);
            if (HumanAnime[person] != last)
                changes.Add($"{HumanTime[person]}:{last = HumanAnime[person]}");
        }

        Assert.StartsWith(beginning, string.Join(' ', changes));
    }

    [Theory]
    [InlineData(Fountain, 20, Phrase.Phew, 29)]
    [InlineData(Fountain, 20, Phrase.None, 30)]
    [InlineData(SportsGround, 30, Phrase.HeaveHo, 21)]
    [InlineData(Library, 40, Phrase.ISeeJokingly, 49, 0)]
    [InlineData(Library, 40, Phrase.None, 83)]
    [InlineData(Pool, 40, Phrase.Speechless, 73)]
    [InlineData(PrincipalsRoom, 60, Phrase.TrulySplendid, 35)]
    [InlineData(Theatre, 30, Phrase.Moved, 5)]
    [InlineData(PigHut, 23, Phrase.None, 0)]
    [InlineData(PigHut, 23, Phrase.Hello, 80)]
    public void RemarksFollowTheDice(int facilityId, int tick, int phrase, params int[] draws)
    {
        int student = Enter(Student(), Place(facilityId, 10, 10));
        ActAt(student, tick, draws);
        Assert.Equal(phrase, Balloon(student, BalloonLine.Phrase)?.Index ?? Phrase.None);
    }

    /// <summary>The library lowers sport by 4 (draw 0) and raises attitude by 5 (draw 1).</summary>
    [Theory]
    [InlineData(Trait.Sport, 3, 10, 0, 6)]
    [InlineData(Trait.Sport, 1, 3, 9, 1)]
    [InlineData(Trait.Attitude, 1, 10, 0, 19)]
    [InlineData(Trait.Attitude, 2, 10, 0, 16)]
    [InlineData(Trait.Attitude, 5, 10, 9, 18)]
    [InlineData(Trait.Attitude, 1, 33, 0, 35)]
    public void AVisitChangesOneTrait(int trait, sbyte level, short before, sbyte aura, int after)
    {
        int student = Enter(Student(), Place(Library, 10, 10)), resident = HumanZyumin[student];
        (ZyuminSeikakuLevel[resident][trait], ZyuminSeikakuNow[resident][trait], HumanFireNow[student]) = (level, before, aura);

        ActAt(student, 80, trait == Trait.Sport ? 0 : 1);
        Assert.Equal(after, ZyuminSeikakuNow[resident][trait]);
        Assert.Equal((trait, after - before), Balloon(student, BalloonLine.Trait));
        Assert.Equal(aura > 0 && after > before ? aura - 3 : aura, HumanFireNow[student]);
    }

    [Fact]
    public void AnInspiredReaderOnlyGains()
    {
        int student = Enter(Student(), Place(Library, 10, 10));
        ActAt(student, 40, 80);
        ActAt(student, 80, 0);
        Assert.Equal((Trait.Attitude, 5), Balloon(student, BalloonLine.Trait));
    }

    /// <summary>A vending machine yields up to 3 points of sport. The draws: the yield, whether it is the most after all,
    /// whether anything is found, and the balloon.</summary>
    [Theory]
    [InlineData(0, 0, 1, 0, 1, 99, 0)]
    [InlineData(0, 0, 3, 0, 0, 99, 0)]
    [InlineData(50, 0, 53, 3, 79, 0)]
    [InlineData(50, 0, 50, 3, 80)]
    [InlineData(500, 0, 500, 3, 15)]
    [InlineData(500, 4, 505, 0, 1, 0)]
    [InlineData(995, 4, 999, 3, 0)]
    public void TeachersFindResearchPoints(int before, sbyte aura, int after, params int[] draws)
    {
        int teacher = Enter(Teacher(), Place(VendingMachine, 10, 10));
        (KenkyuPoint[ResearchKind.Sport], HumanFireNow[teacher]) = (before, aura);
        ActAt(teacher, 60, draws);
        Assert.Equal([0, 0, after, 0], KenkyuPoint);
        Assert.Equal(after > before, Balloon(teacher, BalloonLine.Research) is not null);
    }

    /// <summary>A fountain's chance is 5, of which four fifths count.</summary>
    [Theory]
    [InlineData(17, 0, 0, 0)]
    [InlineData(18, 0, 99, 6)]
    [InlineData(30, 1, 3, 6)]
    [InlineData(30, 1, 4, 0)]
    public void AurasComeNearTheEndAndTheFirstForCertain(int week, int unlocked, int draw, int aura)
    {
        int student = Enter(Student(), Place(Fountain, 10, 10));
        (TimeDay, EventCall[EventFlag.AuraUnlocked]) = (week, unlocked);
        ActAt(student, 85, draw);
        Assert.Equal(aura, HumanFireNow[student]);
    }

    [Fact]
    public void StaysLeaveNoGarbage()
    {
        Array.Fill(KentikuEnabled, ResearchState.Buildable);
        Array.Fill(DreamEnabled, CareerState.Known);
        (Rnd, EventCall[EventFlag.DaysSinceCareerChange]) = (new JRandom(1), 9);
        int[] people = [Student(), Teacher()];
        int[] facilityIds = [Library, Pool, GoldStatue, PigHut, FacilityId.Farm];
        int[] facilities = [.. facilityIds.Select((id, i) => Place(id, 4 + 3 * i, 9))];

        long garbage = 0;
        for (int round = 0; round < 2; round++)
        {
            garbage = -GC.GetAllocatedBytesForCurrentThread();
            foreach (int facility in facilities)
            {
                foreach (int person in people)
                    Stay(person, facility);
                BillPlantMost[facility] = int.MaxValue;
            }

            garbage += GC.GetAllocatedBytesForCurrentThread();
        }

        Assert.Equal(0, garbage);
    }
}
