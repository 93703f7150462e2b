using static form.GameForm;

namespace form;

/// <summary>Friends at neighbouring desks chat while they wait for the teacher. The one who began runs the chat for both. It is
/// one round long and brings a research point; before an exam it brings none, and good friends keep it up.</summary>
internal static class ClassroomChat
{
    // HumanZatudanMode.
    private const sbyte NotYet = 0, Began = 1, DrawnIn = 2, Over = 3;

    private const int TicksBetweenTries = 25, RoundTicks = 35, PauseAfterwards = 33;

    /// <summary>For each round but the last: the friendship that is sure to go on, and one in how many chats ends all the same.
    /// </summary>
    private static readonly (int Friendship, int OneIn)[] Rounds = [(4, 9), (6, 7), (9, 5)];

    private static bool IsExamTime => GakuenMonth[0] != ExamState.None;

    public static bool IsChatting(int student) => HumanZatudanMode[student] is Began or DrawnIn;

    public static void Step(Visit visit, int lesson)
    {
        int student = visit.Person;
        DebugCode = 301020;
        if (visit.Tick > 0 && visit.Tick % TicksBetweenTries == 0 && HumanZatudanMode[student] == NotYet
            && lesson < LessonState.Running)
            TryToBegin(student, visit.FacilitySlot);

        DebugCode = 301030;
        short partner = HumanZatudanHuman[student];
        if (HumanZatudanMode[student] == Began && lesson != LessonState.Running)
            Talk(student, partner);

        // Once the teacher has come or the partner has stopped, it dies away.
        DebugCode = 301040;
        bool goesOn = lesson != LessonState.Running && HumanEnabled[partner] > 0 && IsChatting(partner);
        if (!goesOn && HumanZatudanMode[student] != NotYet && Rndm(3) == 0)
            FallSilent(student);
    }

    private static void TryToBegin(int student, int classroom)
    {
        short partner = DeskMate(student, classroom);
        if (partner < 0 || HumanEnabled[partner] <= 0 || HumanMode[partner] != PersonMode.Inside
            || HumanBill[partner] != classroom)
            return;
        if (!(HumanFriend[student][partner] switch { 1 => Rndm(5) == 0, >= 2 => Rndm(6) < 4, _ => false }))
            return;

        (HumanZatudanMode[student], HumanZatudanHuman[student]) = (Began, partner);
        (HumanZatudanMode[partner], HumanZatudanHuman[partner]) = (DrawnIn, (short)student);
        HumanZatudanTime[student] = 0;
        if (Config.PRINT)
            Print($"{ZyuminName[HumanZyumin[student]]}から{ZyuminName[HumanZyumin[partner]]} 雑談開始");
    }

    /// <summary>Seats go in pairs, 0 with 1 and 2 with 3; who has none counts as sitting in the first. -1 for an empty seat.
    /// </summary>
    private static short DeskMate(int student, int classroom)
    {
        int seat = Array.IndexOf(BillHuman[classroom], (short)student, 0, BillInMax[classroom]);
        return BillHuman[classroom][Math.Max(seat, 0) ^ 1];
    }

    private static void Talk(int student, int partner)
    {
        short ticks = ++HumanZatudanTime[student];
        if (ticks == 1)
        {
            People.Say(student, Opening(student));
            TurnTo(student, partner);
        }
        else if (ticks == 16)
        {
            TurnTo(partner, student);
        }
        else if (ticks % RoundTicks == 0)
        {
            EndRound(student, partner, ticks / RoundTicks - 1);
        }
    }

    private static int Opening(int student)
    {
        int draw = Rndm(100);
        if (!IsExamTime)
            return draw < 50 ? Phrase.HeyListen : Phrase.OnTvYesterday;
        return People.LevelOf(student, Trait.Attitude) switch
        {
            <= 1 => draw < 50 ? Phrase.SleptAllNight : Phrase.NervousToo,
            >= 4 => draw < 50 ? Phrase.ItWillBeFine : Phrase.StayedUp,
            _ => draw switch { < 33 => Phrase.ItWillBeFine, < 66 => Phrase.NervousToo, _ => Phrase.StayedUp },
        };
    }

    private static void TurnTo(int student, int other) =>
        HumanAnime[student] = Atan2(HumanX[student], HumanY[student], HumanX[other], HumanY[other]) >= 180
            ? Pose.SitWestLookSouth
            : Pose.SitWestLookNorth;

    private static void EndRound(int student, int partner, int round)
    {
        if (!IsExamTime)
            HaveIdea(Rndm(2) == 0 ? student : partner);

        bool isOver = round >= Rounds.Length
            || HumanFriend[student][partner] < Rounds[round].Friendship && Rndm(3) < 2
            || Rndm(Rounds[round].OneIn) == 0
            || !IsExamTime;
        if (!isOver)
            return;
        HumanStop[student] = HumanStop[partner] = PauseAfterwards;
        FallSilent(student);
        FallSilent(partner);
    }

    private static void HaveIdea(int speaker)
    {
        int kind = Rndm(ResearchKind.FoundOnCampus);
        KenkyuPoint[kind]++;
        CallFuki(BalloonLine.Research, kind, 1, 0, HumanObjec[speaker]);
        if (Config.PRINT)
            DebugPrint($"教室雑談 {KenkyuString[kind]} 1");
    }

    private static void FallSilent(int student) => (HumanZatudanMode[student], HumanZatudanTime[student]) = (Over, 0);
}
