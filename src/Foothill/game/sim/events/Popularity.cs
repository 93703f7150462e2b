using System.Linq;
using static form.GameForm;

namespace form;

/// <summary>Changes of the number of applicants. They wait in NinkiHenka until their window has shown them. Lists of eight
/// values run through the groups (town, arts, sport, study), each with boys before girls.</summary>
internal static class Popularity
{
    private const int Groups = 4, Sexes = 2;

    private const int MostApplicants = 999;

    public static bool IsChangePending => NinkiHenka.Any(static group => group.Any(static change => change != 0));

    public static int PendingSum => NinkiHenka.Sum(static group => group.Sum());

    /// <summary>A change is dropped where the applicants have already reached its limit; a limit of 0, or none, never is.
    /// Chance moves the others a little, also past their limits.</summary>
    public static void Change(ReadOnlySpan<int> changes, ReadOnlySpan<int> limits = default)
    {
        for (int sex = 0; sex < Sexes; sex++)
        {
            for (int group = 0; group < Groups; group++)
            {
                int place = group * Sexes + sex, change = changes[place], limit = limits.IsEmpty ? 0 : limits[place];
                bool isReached = limit != 0 && (change > 0 ? SchoolNinki[group][sex] >= limit : SchoolNinki[group][sex] <= limit);
                NinkiHenka[group][sex] = isReached ? 0 : Jitter(change);
            }
        }
    }

    /// <summary>Cuts the pending changes so that no count leaves its range.</summary>
    public static void TrimChange()
    {
        for (int group = 0; group < Groups; group++)
        {
            for (int sex = 0; sex < Sexes; sex++)
            {
                int now = SchoolNinki[group][sex];
                NinkiHenka[group][sex] = Math.Clamp(NinkiHenka[group][sex], -now, MostApplicants - now);
            }
        }
    }

    /// <summary>Ends the wait of the pending changes.</summary>
    public static void ApplyChange()
    {
        for (int group = 0; group < Groups; group++)
        {
            for (int sex = 0; sex < Sexes; sex++)
            {
                SchoolNinki[group][sex] += (short)NinkiHenka[group][sex];
                NinkiHenka[group][sex] = 0;
            }
        }
    }

    private static int Jitter(int change) => change switch
    {
        >= 12 => change + Surge(),
        > 0 => change + Rndm(3) - 1,
        0 => 0,
        > -11 => change + 1 - Rndm(3),
        _ => change - Surge(),
    };

    private static int Surge() => Rndm(4) + (Rndm(6) == 0 ? Rndm(5) : 0);
}
