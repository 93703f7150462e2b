using static form.GameForm;

namespace form;

/// <summary>Once a day the school is weighed up: places, candidates, proposals, at most one article, and on a day without one
/// the size rank. The rules only queue events.</summary>
internal static class DailyNews
{
    /// <summary>In 240ths of the day.</summary>
    private const int NewsTime = 115;

    /// <summary>The weeks in which the first year gets one more place, and the flag of the first in TenkoList. The flags are not
    /// saved, so only the very week counts.</summary>
    private static readonly int[] PlaceWeeks = [15, 25, 39, 52, 96];

    private const int FirstPlaceFlag = 3;

    private static readonly Candidate[] Candidates =
    [
        new(150, Rank: 0, [SpotId.Ghost]),
        new(151, Rank: 4, [SpotId.Shopping]),
        new(152, Rank: 3, [SpotId.Youth]),
        new(153, Rank: 0, [SpotId.Study]),
        new(154, Rank: 4, [SpotId.Home]),
        new(155, Rank: 4, [SpotId.Art], Woods: 20),
        new(156, Rank: 4, [SpotId.Sports, SpotId.Date, SpotId.Friends, SpotId.Ghost], After: 155),
        new(157, Rank: 5, [SpotId.Art, SpotId.Home, SpotId.Shopping, SpotId.Youth], After: 156),
    ];

    private static readonly Proposal[] Proposals =
    [
        new(5, Levels: 10, Score: 180, Rank: 0, 0, []),
        new(6, Levels: 15, Score: 220, Rank: 0, 1, [FacilityId.SportsGround, FacilityId.TennisCourt, FacilityId.BasketballCourt]),
        new(7, Levels: 30, Score: 130, Rank: 4, 2, [FacilityId.ComputerRoom]),
        new(8, Levels: 20, Score: 250, Rank: 0, 2, [FacilityId.ArtRoom]),
        new(9, Levels: 35, Score: 450, Rank: 5, 5, [FacilityId.Library]),
    ];

    public static void Step()
    {
        if (!Today.HasReached(NewsTime) || !Once.ADay(DayFlag.Newspaper))
            return;

        EventCall[EventFlag.NewsDays]++;
        GrantPlace();
        OfferCandidates();
        LetATeacherAsk();
        ProposeTasks();
        HintAtSpots();
        if (!Publish() && HasOutgrownRank())
            AddEvent(EventKind.SizeUp, 0, 0);
    }

    private static void GrantPlace()
    {
        int grant = Array.IndexOf(PlaceWeeks, TimeDay);
        if (grant >= 0 && Once.Take(ref TenkoList[FirstPlaceFlag + grant]))
            SchoolSeitoMax[0]++;
    }

    /// <summary>They read of the spots in the paper, so they wait until it has reported them all.</summary>
    private static void OfferCandidates()
    {
        if (Lots.Count(SenmonMax, static spot => Standing.HasSpot(spot) && NewsTalk[ArticleId.FirstSpot + spot] == 0) > 0)
            return;
        foreach (Candidate candidate in Candidates)
        {
            if (candidate.IsAttracted)
                AddEvent(EventKind.PersonTalk, PersonTalkId.Application, ZyuminPointIndex[candidate.ResidentId]);
        }
    }

    /// <summary>When no teacher has been trained for long, though there are points to do it with.</summary>
    private static void LetATeacherAsk()
    {
        if (EventCall[EventFlag.DaysSinceTeacherLevelUp] < 40
            || KenkyuPoint[0] < 30 || KenkyuPoint[1] < 30 || KenkyuPoint[2] < 30)
            return;
        int teacher = Lots.Draw(HumanMax, static person => People.IsTeacher(person) && People.LevelOf(person, 0) <= 3);
        if (teacher >= 0)
            AddEvent(EventKind.PersonTalk, PersonTalkId.LevelUpWish, teacher);
    }

    private static void ProposeTasks()
    {
        foreach (Proposal proposal in Proposals)
        {
            if (proposal.IsDue)
                AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.SubjectKit, KadaiPointIndex[proposal.TaskId]);
        }
    }

    /// <summary>The book tells of two spots, and is of no use to a player who knows both.</summary>
    private static void HintAtSpots()
    {
        if (SchoolStar >= 3 && Today.Week == Today.ThirdWeek && Once.AGame(EventFlag.SpotBookHint)
            && (SenmonEnabled[SenmonPointIndex[SpotId.Study]] == 0 || SenmonEnabled[SenmonPointIndex[SpotId.Art]] == 0))
            AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.SpotBook, 0);
    }

    /// <summary>Prints the lowest article that is due and has not been printed; the others wait for another day.</summary>
    private static bool Publish()
    {
        for (int article = 0; article < NewsTalk.Length; article++)
        {
            if (NewsTalk[article] != 0 || !Newsworthy.IsDue(article))
                continue;
            NewsTalk[article] = 1;
            if (article == ArticleId.NewPlant)
                EventCall[EventFlag.FirstSeed] = 2;
            AddEvent(EventKind.Newspaper, article, Newsworthy.SubjectOf(article));
            return true;
        }

        return false;
    }

    private static bool HasOutgrownRank() => SchoolStar switch
    {
        1 => Standing.Students >= 5,
        2 => Standing.Students >= 14 && Today.Year >= 2 && Standing.Spots >= 1,
        3 => Standing.Students >= 18 && Today.Year >= 4 && Standing.Spots >= 3 && Standing.ExamScore >= 280,
        4 => Standing.Students >= 20 && Today.Year >= 6 && Standing.Spots >= 6 && Standing.ExamScore >= 400,
        _ => false,
    };

    /// <summary>A special teacher, and what the school must have before it is heard from.</summary>
    /// <param name="After">The id of a resident who must have turned up before; 0 none.</param>
    private sealed record Candidate(int ResidentId, int Rank, int[] Spots, int Woods = 0, int After = 0)
    {
        public bool IsAttracted =>
            StateOf(ResidentId) == ResidentState.Unknown && SchoolStar >= Rank && Array.TrueForAll(Spots, Standing.HasSpot)
            && KaishaPListMax[FacilityId.Woods] >= Woods && (After == 0 || StateOf(After) >= ResidentState.Candidate);

        private static sbyte StateOf(int residentId) => ZyuminEnabled[ZyuminPointIndex[residentId]];
    }

    /// <summary>A further task, and what the school must have before it is proposed.</summary>
    /// <param name="Each">How many of each of the facilities.</param>
    private sealed record Proposal(int TaskId, int Levels, int Score, int Rank, int Each, int[] FacilityIds)
    {
        public bool IsDue =>
            Standing.IsOpen(KadaiPointIndex[TaskId]) && Standing.TaskLevels >= Levels && Standing.ExamScore >= Score
            && SchoolStar >= Rank && HasFacilities();

        private bool HasFacilities()
        {
            foreach (int facilityId in FacilityIds)
            {
                if (KaishaPListMax[facilityId] < Each)
                    return false;
            }

            return true;
        }
    }
}
