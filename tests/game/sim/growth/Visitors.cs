using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.growth;

/// <summary>An empty campus on which people are put straight into facilities. The dice fall high, so that nothing rare happens.
/// </summary>
public abstract class Visitors : Campus
{
    protected Visitors()
    {
        (TimeDay, SchoolStar, GameSeason, ZyugyoZikkoIndex, Shikin) = (14, 1, 1, -1, 0);
        Array.Clear(KenkyuPoint);
        Rnd = Dice.Highest;
    }

    /// <summary>A new student, all of whose traits stand at level 3 and 10 points.</summary>
    protected static int Student() => Add(PersonKind.Student);

    protected static int Teacher() => Add(PersonKind.Teacher);

    protected static int Enter(int person, int facilitySlot, int place = 1)
    {
        (HumanMode[person], HumanTime[person]) = (PersonMode.Inside, 0);
        (HumanBill[person], HumanBillMax[person]) = ((short)facilitySlot, (short)place);
        HumanX[person] = (short)Cells.Centre(BillPointX[facilitySlot]);
        HumanY[person] = (short)Cells.Centre(BillPointY[facilitySlot]);
        return person;
    }

    /// <summary>A whole stay; <paramref name="afterTick"/> is told the tick that has just run.</summary>
    protected static void Stay(int person, int facilitySlot, Action<int>? afterTick = null)
    {
        for (Enter(person, facilitySlot); HumanTime[person] < KentikuActionMax[BillKentiku[facilitySlot]]; HumanTime[person]++)
        {
            HumanAction(person);
            afterTick?.Invoke(HumanTime[person]);
        }
    }

    protected static void ActAt(int person, int tick, params int[] draws)
    {
        var dice = Dice.Of(draws);
        (Rnd, HumanTime[person]) = (dice, tick);
        HumanAction(person);
        Assert.Equal(draws.Length, dice.Asked.Count);
    }

    /// <summary>What the balloon of this line shows, null when there is none.</summary>
    protected static (int Index, int Number)? Balloon(int person, int line)
    {
        int figure = HumanObjec[person];
        return Objects.IsSilent(figure, line) ? null : (ObjecFukidasiIndex[figure][line], ObjecFukidasiPlus[figure][line]);
    }

    private static int Add(sbyte kind)
    {
        int resident = 0;
        while (ZyuminEnabled[resident] != ResidentState.Candidate)
            resident++;
        Array.Fill(ZyuminSeikakuLevel[resident], (sbyte)3);
        Array.Fill(ZyuminSeikakuNow[resident], (short)10);
        int person = AddHuman(ZyuminPoint[resident], PersonKind.Student, -1, -1);
        HumanSyurui[person] = kind;
        return person;
    }
}
