using static form.GameForm;

namespace form;

/// <summary>One tick of one person: the order of its phases, and what they hand on to each other.</summary>
internal struct PersonStep(int person)
{
    /// <summary>Ticks for which somebody loiters before thinking of anything else.</summary>
    private const int ShortestLoitering = 20;

    public readonly int Person = person;

    /// <summary>The facility on whose cell the person stood when the step began, -1 none.</summary>
    public readonly int Underfoot = Cells.FacilityAt(People.CellX(person), People.CellY(person));

    /// <summary>The facility chosen in this step, -1 none.</summary>
    public int Destination = -1;

    /// <summary>The cell to walk to.</summary>
    public (int X, int Y)? Target;

    /// <summary>The person is in the room where it belongs, and need not step out for lack of a goal.</summary>
    public bool IsSettled;

    public static void Run(int person)
    {
        (DebugCode, DebugSubCode) = (720, person);
        CountDown(person);
        bool isGone = HumanBill[person] >= 0 && BillEnabled[HumanBill[person]] == 0;
        if (isGone)
            HumanMode[person] = PersonMode.Idle;

        DebugCode = 721;
        if (HumanStop[person] != 0)
            return;

        DebugCode = 722;
        var step = new PersonStep(person);
        if (MayDecide(person))
        {
            Duties.Decide(ref step);
            RouteStart.SetOut(ref step);
        }

        // The mode is asked anew each time: who arrives somewhere acts there in the same tick.
        DebugCode = 2;
        if (HumanMode[person] == PersonMode.Walking)
            Walking.Step(person, step.Underfoot);
        DebugCode = 3;
        if (HumanMode[person] == PersonMode.Inside)
            Stay.Inside(person);
        DebugCode = 5;
        if (HumanMode[person] == PersonMode.Gathering)
            Stay.AtGathering(person);
        if (HumanMode[person] == PersonMode.Loitering)
            Stay.Loiter(person);
        FigureMotion.Follow(person);
    }

    /// <summary>Idle, or done with loitering.</summary>
    public static bool IsAtLeisure(int person) =>
        HumanMode[person] == PersonMode.Idle
        || HumanMode[person] == PersonMode.Loitering && HumanTime[person] > ShortestLoitering;

    private static void CountDown(int person)
    {
        HumanUndoTime[person] = 0;
        if (HumanStop[person] < 0)
        {
            Print("施設から出る人のカウントがおかしい!!");
            HumanStop[person] = 0;
        }

        if (HumanStop[person] >= 1)
            HumanStop[person]--;
        if (HumanMeetWait[person] >= 1)
            HumanMeetWait[person]--;
    }

    /// <summary>Nobody sets out without a room of its own, from hospital or a trip, or in the breaks.</summary>
    private static bool MayDecide(int person) =>
        IsAtLeisure(person) && HumanHome[person] >= 0 && HumanData[person][PersonData.WeeksAway] == 0
        && HumanSisterDay[person] == 0 && Today.IsTerm;
}
