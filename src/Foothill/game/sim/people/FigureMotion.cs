using static form.GameForm;

namespace form;

/// <summary>Puts a person's figure where the person is. It stands at the mean of the last three places, which hides the uneven
/// pixel steps of a walk.</summary>
internal static class FigureMotion
{
    /// <summary>Pixels beyond which a change of place is a jump, and is not smoothed.</summary>
    private const int LongestGlide = 50;

    private const int UnitsAcross = Cells.Units / Cells.StepAcross, UnitsDown = Cells.Units / Cells.StepDown;

    public static void Follow(int person)
    {
        short figure = HumanObjec[person];
        (ObjecWX[figure], ObjecWY[figure], ObjecSY[figure]) = People.IsVisitor(person)
            ? ((short)17, (short)15, (short)15)
            : ((short)16, (short)29, (short)30);

        int x = ObjecWX[figure] + HumanX[person] / UnitsAcross - HumanY[person] / UnitsAcross + 6;
        int y = TakasaY(person) + HumanX[person] / UnitsDown + HumanY[person] / UnitsDown - ObjecWY[figure] + 1;
        short[] pastX = HumanAverageX[person], pastY = HumanAverageY[person];
        bool jumps = Math.Abs(x - pastX[2]) > LongestGlide || Math.Abs(y - pastY[2]) > LongestGlide;
        short meanX = Smooth(pastX, (short)x, jumps), meanY = Smooth(pastY, (short)y, jumps);

        bool isPinned = HumanZX[person] != 0 || HumanZY[person] != 0;
        (ObjecX[figure], ObjecY[figure]) = isPinned ? (HumanZX[person], HumanZY[person]) : (meanX, meanY);
    }

    private static short Smooth(short[] past, short now, bool jumps)
    {
        (past[0], past[1], past[2]) = jumps ? (now, now, now) : (past[1], past[2], now);
        return (short)((past[0] + past[1] + past[2]) / 3);
    }
}
