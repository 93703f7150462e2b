using static form.GameForm;

namespace form;

/// <summary>What one student learns in a special lesson, and says about it.</summary>
internal static class LessonTurn
{
    /// <summary>A score nearer than this to the limit of the lesson hardly grows.</summary>
    private const int RoomToGrow = 10;

    public static void Take(Walker walker, int lesson)
    {
        int student = walker.Person, best = 0;
        short[] scores = ZyuminKamokuNow[HumanZyumin[student]];
        bool usedAura = false;
        for (int subject = 0; subject < scores.Length; subject++)
        {
            int usual = ZyugyoKamokuUp[lesson][subject], limit = ZyugyoKamokuMax[lesson][subject], score = scores[subject];
            if (usual == 0)
                continue;

            int gain = usual < 0 ? 0 : RollGain(usual, limit == 0 || limit - score >= RoomToGrow, HumanFireNow[student]);
            gain = Math.Clamp(score + gain, 1, People.BestScore) - score;
            usedAura |= usual > 0 && HumanFireNow[student] > 0;
            best = Math.Max(best, gain);
            scores[subject] += (short)gain;
            HumanPlusPara[student][subject] = gain;
            HumanSceneUpTime[walker.Slot][subject] = 1;
        }

        (int phrase, int effect) = React(student, best, usedAura);
        SoundPlay(1, effect);
        walker.Say(phrase, Walker.ForGood);
        // Neighbours' balloons would cover each other.
        HumanSceneFukiY[walker.Slot] = walker.Slot % 2 == 0 ? -15 : 0;
    }

    private static int RollGain(int usual, bool hasRoom, int aura)
    {
        if (aura < 1)
            return hasRoom ? usual + Rndm(2) - 1 + (Rndm(8) == 0 ? 2 : 0) : Rndm(usual / 2 + 1);
        return (hasRoom ? usual * 17 / 10 - 2 : 1) + Rndm(2) + aura / 2 + (Rndm(6) == 0 ? 3 : 0);
    }

    /// <summary>An aura is spent whole; a good lesson now and then kindles one.</summary>
    private static (int Phrase, int Effect) React(int student, int best, bool usedAura)
    {
        int mood = Rndm(100);
        if (usedAura)
        {
            CallHumanFireUse(student, HumanFireNow[student]);
            return (Phrase.AuraOn, Effect.Aura);
        }

        if (best >= 4 && EventCall[EventFlag.AuraUnlocked] >= 1 && Rndm(18) == 0)
        {
            CallHumanFireOn(student, 6);
            return (Phrase.Aha, Effect.Aura);
        }

        return best switch
        {
            >= 7 => (mood < 50 ? Phrase.Useful : Phrase.Wow, Effect.Gain),
            >= 5 => (mood < 50 ? Phrase.Easy : Phrase.Moved, Effect.Gain),
            >= 3 => (mood < 50 ? Phrase.HeaveHo : Phrase.Wonderful, Effect.Gain),
            >= 1 => (mood < 50 ? Phrase.ISee : Phrase.Nodding, Effect.Gain),
            _ => (mood < 33 ? Phrase.WhatABother : mood < 66 ? Phrase.Boring : Phrase.Difficult, Effect.Disappointed),
        };
    }
}
