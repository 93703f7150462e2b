using static form.GameForm;

namespace form;

/// <summary>What one round of a gathering brings: an aura for the speaker, or else research points for the school.</summary>
internal static class SmallTalk
{
    /// <summary>A pair that gets so far catches fire.</summary>
    private const int HeatedRound = 5;

    /// <param name="isMixed">A boy and a girl.</param>
    public static void Hold(int speaker, int listener, int round, bool isMixed)
    {
        if (round == HeatedRound)
        {
            FireUp(speaker, 10, Phrase.NoWay);
            FireUp(listener, 10, Phrase.NoWay);
        }

        bool catchesAura = !People.HasAura(speaker) && HumanFireNow[listener] >= 3 && Rndm(2) == 0;
        bool hasCrush = isMixed && Rndm(6) == 0 && !People.HasAura(speaker);
        if (isMixed && Once.Take(ref NewsTalk[ArticleId.BoyMeetsGirl]))
            AddEvent(EventKind.Newspaper, ArticleId.BoyMeetsGirl, speaker);

        if (catchesAura)
            FireUp(speaker, HumanFireNow[listener] - 2, Phrase.NoWay);
        else if (hasCrush)
            FireUp(speaker, 5, Phrase.Startled);
        else
            HaveIdea(speaker, round);
    }

    /// <summary>The balloon shows even while the game has no auras yet.</summary>
    private static void FireUp(int person, int strength, int phrase)
    {
        if (People.HasAura(person))
            return;
        CallHumanFireOn(person, strength, 0);
        People.Say(person, phrase);
    }

    private static void HaveIdea(int speaker, int round)
    {
        int kind = Rndm(ResearchKind.FoundOnCampus);
        int points = Rndm(People.LevelOf(speaker, Trait.Talent) + 2 * round + 2);
        if (points <= 1)
            points = Rndm(2) == 0 ? 3 : 2;
        if (People.HasAura(speaker))
            points = Inspire(speaker, points);

        KenkyuPoint[kind] += points;
        CallFuki(BalloonLine.Research, kind, points, 0, HumanObjec[speaker]);
    }

    /// <summary>An aura burns down and makes half as much again of the idea, or now and then twice as much.</summary>
    private static int Inspire(int speaker, int points)
    {
        (int cost, int gain, int cap) =
            Rndm(10) <= 2 ? (4, Math.Max(2 * points, 5), 15) : (2, Math.Max(points * 150 / 100, 3), 12);
        CallHumanFireUse(speaker, cost);
        return gain >= cap ? cap + Rndm(3) : gain;
    }
}
