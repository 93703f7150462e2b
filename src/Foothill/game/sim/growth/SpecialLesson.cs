using static form.GameForm;

namespace form;

/// <summary>Which special lessons there are, what one costs, and what it does to a student: to its scores, and then to its aura.
/// </summary>
internal static class SpecialLesson
{
    /// <summary>A score nearer than this to the limit of the lesson hardly grows.</summary>
    private const int RoomToGrow = 10;

    /// <summary>Whether a class can choose the lesson: the school has to be large enough.</summary>
    public static bool IsOffered(int lesson) => ZyugyoEnabled[lesson] == LessonTable.Available
        && ZyugyoSyurui[lesson] == LessonTable.SpecialLesson && ZyugyoRank[lesson] <= SchoolStar;

    public static bool IsAffordable(int lesson) => ZyugyoKenkyuPoint[lesson] <= KenkyuPoint[ZyugyoKenkyuIndex[lesson]];

    /// <summary>Takes the lesson's price in research points.</summary>
    public static void Pay(int lesson)
    {
        KenkyuPoint[ZyugyoKenkyuIndex[lesson]] -= ZyugyoKenkyuPoint[lesson];
        EventCall[EventFlag.DaysSinceSpecialLesson] = 0;
    }

    /// <summary>Raises the scores, keeps the gains in HumanPlusPara for the scene, and answers the greatest of them.</summary>
    public static int Teach(int student, int lesson)
    {
        short[] scores = ZyuminKamokuNow[HumanZyumin[student]];
        int best = 0;
        for (int subject = 0; subject < scores.Length; subject++)
        {
            int usual = ZyugyoKamokuUp[lesson][subject], limit = ZyugyoKamokuMax[lesson][subject], score = scores[subject];
            if (usual == 0)
                continue;

            int gain = usual < 0 ? 0 : RollGain(usual, limit == 0 || limit - score >= RoomToGrow, HumanFireNow[student]);
            gain = Math.Clamp(score + gain, 1, People.BestScore) - score;
            best = Math.Max(best, gain);
            scores[subject] += (short)gain;
            HumanPlusPara[student][subject] = gain;
        }

        return best;
    }

    /// <summary>An aura is spent whole on the lesson; where there was none, a good lesson now and then kindles one.</summary>
    public static void StirAura(int student, int bestGain)
    {
        if (People.HasAura(student))
            CallHumanFireUse(student, HumanFireNow[student]);
        else if (bestGain >= 4 && EventCall[EventFlag.AuraUnlocked] >= 1 && Rndm(18) == 0)
            CallHumanFireOn(student, 6);
    }

    private static int RollGain(int usual, bool hasRoom, int aura)
    {
        if (aura < 1)
            return hasRoom ? usual + Rndm(2) - 1 + (Rndm(8) == 0 ? 2 : 0) : Rndm(usual / 2 + 1);
        return (hasRoom ? usual * 17 / 10 - 2 : 1) + Rndm(2) + aura / 2 + (Rndm(6) == 0 ? 3 : 0);
    }
}
