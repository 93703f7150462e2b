using static form.GameForm;

namespace form;

/// <summary>Students who have met on the campus. The people step opens a gathering and brings them to it; here they talk in
/// rounds, the livelier the longer, and part.</summary>
internal static class Gatherings
{
    private const int RoundTicks = 55;

    /// <summary>Values of MeetNextKigae.</summary>
    private const int NoHandOver = 0, HandOverDue = 1, HandedOver = 2;

    public static void Step()
    {
        Span<int> bound = stackalloc int[MeetEnabled.Length];
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] >= 1 && HumanGoMeet[person] >= 0)
                bound[HumanGoMeet[person]]++;
        }

        DebugCode = 71;
        for (int meeting = 0; meeting < MeetEnabled.Length; meeting++)
        {
            if (MeetEnabled[meeting] >= 1 && !GoesOn(meeting, isCancelled: bound[meeting] < MeetHumanMax[meeting]))
                Close(meeting);
        }
    }

    /// <param name="isCancelled">Somebody has dropped out.</param>
    private static bool GoesOn(int meeting, bool isCancelled)
    {
        DebugCode = 72;
        if (MeetFirstTime[meeting] >= 1)
            MeetFirstTime[meeting]++;
        if (MeetTime[meeting] < 1)
            return !isCancelled;

        DebugCode = 720;
        return ++MeetTime[meeting] % RoundTicks == 0 ? NextRound(meeting, isCancelled) : !isCancelled;
    }

    /// <summary>While a school event is being prepared, a pair of whom only one wears its costume stays a round longer to pass it
    /// on.</summary>
    private static bool NextRound(int meeting, bool isCancelled)
    {
        DebugCode = 721;
        ReadOnlySpan<int> present = ListPresent(meeting);
        int round = MeetTime[meeting] / RoundTicks;
        bool wantsMore = WantsMore(present, round) && !isCancelled;
        if (MeetNextKigae[meeting] != NoHandOver)
            return false;
        if (!wantsMore)
        {
            if (ZyugyoZikkoIndex < 0 || present is not [int first, int second] || WearsCostume(first) == WearsCostume(second))
                return false;
            MeetNextKigae[meeting] = HandOverDue;
        }

        DebugCode = 725;
        if (present.Length != 2)
        {
            if (present.Length > 0)
                Print("内部ｴﾗｰ 集合判定の人数がおかしいです");
        }
        else if (MeetNextKigae[meeting] == HandOverDue)
        {
            HandOverCostume(meeting, present[0], present[1]);
        }
        else
        {
            int speaker = Rndm(2);
            SmallTalk.Hold(present[speaker], present[1 - speaker], round, IsMixed(meeting, present));
        }

        return true;
    }

    private static ReadOnlySpan<int> ListPresent(int meeting)
    {
        TListMax = 0;
        foreach (short person in MeetHumanMaxList[meeting].AsSpan(0, MeetHumanMax[meeting]))
        {
            if (HumanEnabled[person] >= 1 && HumanMode[person] == PersonMode.Gathering)
                TList[TListMax++] = person;
        }

        return TList.AsSpan(0, TListMax);
    }

    /// <summary>The chair of a school event is too busy for even one round.</summary>
    private static bool WantsMore(ReadOnlySpan<int> present, int round)
    {
        int liveliness = 0;
        bool hasChair = false;
        foreach (int person in present)
        {
            liveliness += 2 * People.LevelOf(person, Trait.Talent) + People.LevelOf(person, Trait.Sociability);
            hasChair |= People.IsEventChair(person);
        }

        return round switch
        {
            1 => !hasChair,
            2 => true,
            3 => liveliness >= 13 && (liveliness > 20 || Rndm(10) >= 5),
            4 => liveliness >= 18 && (liveliness >= 24 || Rndm(10) >= 6),
            5 => liveliness >= 25 && Rndm(10) >= 8,
            _ => false,
        };
    }

    private static bool IsMixed(int meeting, ReadOnlySpan<int> pair)
    {
        int hostSex = SexOf(MeetHumanMaxList[meeting][0]);
        return SexOf(pair[0]) != hostSex || SexOf(pair[1]) != hostSex;
    }

    private static int SexOf(int person) => ZyuminSeibetu[HumanZyumin[person]];

    private static bool WearsCostume(int person) => HumanKigae[person] >= 1;

    private static void HandOverCostume(int meeting, int first, int second)
    {
        (int giver, int taker) = WearsCostume(first) ? (first, second) : (second, first);
        MeetNextKigae[meeting] = HandedOver;
        People.Say(taker, Phrase.Eureka);
        HumanKigae[taker] = HumanKigae[giver];
    }

    private static void Close(int meeting)
    {
        DebugCode = 73;
        MeetIndex = meeting;
        for (int place = 0; place < MeetHumanMax[meeting]; place++)
        {
            if (MeetHumanMaxList[meeting][place] is var person && HumanEnabled[person] >= 1)
                Release(person, place);
        }

        MeetTime[meeting] = 0;
        MeetEnabled[meeting] = 0;
        MeetNextKigae[meeting] = NoHandOver;
    }

    /// <summary>They walk off one after the other, the host first. The chair soon looks for the next one to dress up.</summary>
    private static void Release(int person, int place)
    {
        if (HumanMode[person] == PersonMode.Gathering)
        {
            if (place == 0 && GakuenMode == DayPeriod.GoingHome)
                People.Say(person, Phrase.LetsGoHome);
            HumanStop[person] = (short)(9 * (place + 1));
        }

        HumanMode[person] = PersonMode.Idle;
        HumanMeetHost[person] = 0;
        HumanMeetWait[person] = (short)(People.IsEventChair(person) ? 15 : 300);
        HumanTime[person] = 0;
        HumanGoMeet[person] = -1;
    }
}
