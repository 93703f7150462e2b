using static form.GameForm;

namespace form;

/// <summary>The research of a new facility type, which KenkyuCost prices and each tick of the school day brings on.</summary>
internal static class Research
{
    /// <summary>In ticks.</summary>
    private const int Duration = 1600;

    /// <summary>The last kind of research points of which the school has too few for the type, if any.</summary>
    public static int? LackingKind(int typeSlot)
    {
        for (int kind = ResearchKind.FoundOnCampus - 1; kind >= 0; kind--)
        {
            if (KenkyuCost(typeSlot, kind) > KenkyuPoint[kind])
                return kind;
        }

        return null;
    }

    public static void Start(int typeSlot)
    {
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
            KenkyuPoint[kind] -= KenkyuCost(typeSlot, kind);
        (KenkyuIndex, KenkyuNow, KenkyuMax) = (typeSlot, 1, Duration);
    }

    /// <summary>Each research that is done makes the next ones dearer, as soon as the player has seen its result.</summary>
    public static void CountAsDone() => SchoolKenMax++;
}
