using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Who comes and goes between the ceremonies: transfer students in the morning, invitations and returns at noon.
/// </summary>
internal static class Transfers
{
    /// <summary>In 240ths of the day.</summary>
    private const int InvitationTime = 128;

    // Each mark that the school has reached brings one more student.
    private static readonly int[] SpotMarks       = [1, 2, 4, 6];
    private static readonly int[] TaskLevelMarks  = [20, 40];
    private static readonly int[] PopularityMarks = [200, 400, 800, 1000, 1500];

    // And each of these weeks three more.
    private static readonly int[] WeekMarks = [61, 109];

    public static void Step()
    {
        if (Today.HasReached(SchoolDay.SchoolStart) && Once.ADay(DayFlag.Transfer))
        {
            if (IsTransferDue())
                OfferTransfer();
            SeatClassless();
        }

        if (Today.HasReached(InvitationTime) && Once.ADay(DayFlag.Invitation))
        {
            Invite();
            CountDaysAway();
        }
    }

    /// <summary>The first one may come at once. Later ones keep eight to eleven days apart, and stay away around the turn of the
    /// school year.</summary>
    private static bool IsTransferDue()
    {
        int days = ++EventCall[EventFlag.DaysSinceTransfer];
        bool isFirst = EventCall[EventFlag.TransferCame] == 0;
        if (!isFirst && days <= 10 && (days < 8 || Rndm(2) == 1))
            return false;
        return Today.IsTerm && (Today.Month is not (Today.March or Today.April) || isFirst && TimeDay >= 15);
    }

    /// <summary>The lowest school year with a place gets the student.</summary>
    private static void OfferTransfer()
    {
        int wished = LimitByTeachers(CountWishes());
        if (Config.PRINT)
            Print($"転校生ﾁｪｯｸ 希望者{wished}人/{Standing.Students}人");
        if (Standing.Students >= wished)
            return;

        for (int year = 0; year < People.SchoolYears; year++)
        {
            if (Standing.StudentsOf(year) >= Math.Min(SchoolSeitoMax[year], SchoolGakunenMax * People.SeatsOfClass))
                continue;
            EventCall[EventFlag.DaysSinceTransfer] = 0;
            AddEvent(EventKind.TransferStudent, year, 0);
            return;
        }
    }

    /// <summary>How many students the school could have. A campus with little to do on it holds few, whatever its fame.</summary>
    private static int CountWishes()
    {
        int wishes = 2 + SchoolSeitoMax[0]
            + Reached(SpotMarks, Standing.Spots)
            + Reached(TaskLevelMarks, Standing.TaskLevels)
            + Reached(PopularityMarks, Standing.Popularity)
            + 3 * Reached(WeekMarks, TimeDay);
        return Standing.FacilityKinds switch
        {
            <= 5 => Math.Min(wishes, 5),
            <= 10 => Math.Min(wishes, 10),
            _ => wishes,
        };
    }

    private static int Reached(int[] marks, int value)
    {
        int count = 0;
        while (count < marks.Length && value >= marks[count])
            count++;
        return count;
    }

    /// <summary>The newspaper hears of it when a grown school is held back by its staff.</summary>
    private static int LimitByTeachers(int wishes)
    {
        int teachers = Standing.Teachers;
        bool isHeldBack = wishes >= 8 && (teachers == 2 || teachers == 3 && SchoolStar >= 3);
        EventCall[EventFlag.LackOfTeachers] = isHeldBack ? 1 : 0;
        return teachers switch
        {
            0 => 0,
            1 => Math.Min(wishes, 5),
            _ => isHeldBack ? 7 : wishes,
        };
    }

    private static void SeatClassless()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person) && !People.HasClass(person))
                SyozokuHuman(person, HumanClass[person]);
        }
    }

    /// <summary>A poor school is invited more often, since there are rewards to win. Nobody is asked shortly before graduating.
    /// </summary>
    private static void Invite()
    {
        if (++EventCall[EventFlag.DaysSinceInvitation] < (Shikin >= 200000 ? 14 : 10))
            return;
        EventCall[EventFlag.DaysSinceInvitation] = -Rndm(6);

        int offer = Lots.Draw(OfferMax, CanBeOffered);
        int student = Lots.Draw(HumanMax, static person => People.IsStudent(person) && CallSotugyoTime(person) >= 12);
        if (Config.PRINT)
            Print($"{offer} {student}");
        if (offer >= 0 && student >= 0)
            AddEvent(EventKind.Invitation, offer, student);
    }

    private static bool CanBeOffered(int offer) =>
        OfferEnabled[offer] >= 2 && OfferKentikuPoint[offer] is var facilityId
        && (facilityId == 0 || facilityId >= 1 && KaishaPListMax[facilityId] >= OfferKentikuUse[offer]);

    /// <summary>Only the one who went to a contest comes back with its scene and reward; one from hospital just comes back.
    /// </summary>
    private static void CountDaysAway()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (!People.IsStudent(person) || HumanData[person][PersonData.WeeksAway] < 1
                || --HumanData[person][PersonData.WeeksAway] > 0)
                continue;
            if (SisterGoDayNow >= 1 && SisterGoHuman == person)
            {
                SisterGoDayNow = 0;
                AddEvent(EventKind.TripReturn, 0, 0);
            }

            AddMessage(0, 0, LT("<0>が復帰しました", People.NameOf(person)));
        }
    }
}
