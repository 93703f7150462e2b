using static form.GameForm;

namespace form;

/// <summary>How well a teacher teaches, by its resident: from 1 to <see cref="Top"/>. A level costs research points, raises the
/// salary, and brings points to share out among the subjects.</summary>
internal static class TeacherLevel
{
    public const int Top = 5;

    /// <summary>A level raises the salary by so many percent, rounded down to whole thousands.</summary>
    public const int PayRise = 15;

    private const int PayStep = 1000;

    public static int Of(int resident) => ZyuminSeikakuLevel[resident][0];

    /// <summary>The research points, by kind, for the next level; only below the top level.</summary>
    public static ReadOnlySpan<sbyte> Price(int resident) => SenseiLevelUpKenkyu[Of(resident) - 1];

    /// <summary>The last kind of research points of which the school has too few for the next level, if any.</summary>
    public static int? LackingKind(int resident)
    {
        ReadOnlySpan<sbyte> price = Price(resident);
        for (int kind = price.Length - 1; kind >= 0; kind--)
        {
            if (KenkyuPoint[kind] < price[kind])
                return kind;
        }

        return null;
    }

    /// <summary>Pays for the next level. The points to share out are in SenseiUpMax afterwards.</summary>
    public static void Raise(int resident)
    {
        ReadOnlySpan<sbyte> price = Price(resident);
        for (int kind = 0; kind < price.Length; kind++)
            KenkyuPoint[kind] -= price[kind];
        EventCall[EventFlag.DaysSinceTeacherLevelUp] = 0;

        SenseiUpMax = ZyuminKamokuMax[resident][Of(resident) - 1];
        Array.Clear(SenseiUpPoint);
        ZyuminSeikakuLevel[resident][0]++;
        ZyuminKyuyo[resident] = ZyuminKyuyo[resident] * (100 + PayRise) / 100 / PayStep * PayStep;
    }
}
