namespace form;

/// <summary>The step of every person on the campus. People go in slot order, and each sees what the earlier ones did in the
/// same tick.</summary>
public partial class GameForm
{
    /// <summary>Advances everybody by one tick and counts the auras. A person whose step fails is sent home; the others go on.
    /// </summary>
    public static void HumanMove()
    {
        SchoolFireMax = 0;
        DebugCode = 700;
        for (int person = 0; person < HumanMax; person++)
        {
            DebugCode = 710;
            if (HumanEnabled[person] < 1)
                continue;

            try
            {
                PersonStep.Run(person);
            }
            catch (Exception error)
            {
                Log.Error(new InvalidOperationException($"HumanMove {DebugCode} {DebugSubCode}", error));
                BackToHome(person);
            }

            if (People.HasAura(person))
                SchoolFireMax++;
        }
    }

    /// <summary>Searches a way over walkable cells; a facility at either end is left or entered by any of its cells, and a goal
    /// facility is named by its anchor. <paramref name="TMode"/> 0 only asks, and answers 0 when there is a way. 1 also writes
    /// the waypoints of person <paramref name="t"/>, puts it on the start for <paramref name="TJump"/> 1, and answers the steps
    /// of the way. -1 when there is none; the person's waypoints are then untouched.</summary>
    public static int SerchRoad(int t, int X1, int Y1, int X2, int Y2, int TMode, int TJump)
    {
        if (TMode == 0)
            return RoadSearch.Connects(X1, Y1, X2, Y2) ? 0 : -1;

        int length = RoadSearch.Route(t, X1, Y1, X2, Y2);
        if (length >= 0 && TJump == 1)
            (HumanX[t], HumanY[t]) = ((short)Cells.Centre(X1), (short)Cells.Centre(Y1));
        return length;
    }

    /// <summary>Moves the end of the person's path to its own spot inside the facility that has just let it in.</summary>
    public static void HumanInBillPos(int t) => Seats.Take(t);
}
