using static form.GameForm;

namespace form;

/// <summary>A student's turn in a special lesson: it learns, says something about it, and its gains begin to rise.</summary>
internal static class LessonTurn
{
    public static void Take(Walker walker, int lesson)
    {
        int student = walker.Person;
        bool hadAura = People.HasAura(student);
        int best = SpecialLesson.Teach(student, lesson);
        // Drawn in every turn, and before the aura's lot: the same seed gives the same school.
        int mood = Rndm(100);
        SpecialLesson.StirAura(student, best);

        (int phrase, int effect) = hadAura ? (Phrase.AuraOn, Effect.Aura)
            : People.HasAura(student) ? (Phrase.Aha, Effect.Aura)
            : React(best, mood);
        SoundPlay(1, effect);
        walker.Say(phrase, Walker.ForGood);
        // Neighbours' balloons would cover each other.
        HumanSceneFukiY[walker.Slot] = walker.Slot % 2 == 0 ? -15 : 0;
        Array.Fill(HumanSceneUpTime[walker.Slot], 1);
    }

    private static (int Phrase, int Effect) React(int best, int mood) => best switch
    {
        >= 7 => (mood < 50 ? Phrase.Useful : Phrase.Wow, Effect.Gain),
        >= 5 => (mood < 50 ? Phrase.Easy : Phrase.Moved, Effect.Gain),
        >= 3 => (mood < 50 ? Phrase.HeaveHo : Phrase.Wonderful, Effect.Gain),
        >= 1 => (mood < 50 ? Phrase.ISee : Phrase.Nodding, Effect.Gain),
        _ => (mood < 33 ? Phrase.WhatABother : mood < 66 ? Phrase.Boring : Phrase.Difficult, Effect.Disappointed),
    };
}
