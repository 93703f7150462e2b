using System.Linq;

namespace main;

/// <summary>Which of a slot's two saves was made last. The other one leads back in time, and playing on from it soon replaces the
/// automatic save. Every save has a number, so the records themselves tell it, also when they were copied here.</summary>
internal static class SlotHistory
{
    private const int Slots = 2;

    /// <summary>In the order of the records: the saves by hand, then the automatic ones. 0 where none is known.</summary>
    private static readonly int[] Numbers = new int[2 * Slots];

    private static Property System => AppData.GetInstance().sysSave_;

    public static int NextNumber => Numbers.Max() + 1;

    public static void Note(int record, Property? save) =>
        Numbers[record - AppData.RSSYS_SAVE1] = save?.ints[AppData.SAVEI_NUMBER] ?? 0;

    public static bool HasAutosave(int slot) => System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot] != -1;

    /// <summary>Whether the automatic save is the slot's last one. The game saves every week, so a save by hand can only be later in
    /// that week or in the next. Any other belongs to a school, or to years, that the player has left, or was copied here. Saves of one
    /// number are the same.</summary>
    public static bool IsAutosaveLast(int slot)
    {
        int auto = System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot], byHand = System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot];
        if (auto == -1 || byHand == -1)
            return auto != -1;
        int weeksLater = WeekOf(byHand) - WeekOf(auto);
        if (weeksLater is not (0 or 1)
            || System.strs[AppData.SYSSAVES_AUTO1_NAME + slot] != System.strs[AppData.SYSSAVES_SAVE1_NAME + slot])
            return true;
        (int autoNumber, int number) = (Numbers[Slots + slot], Numbers[slot]);
        return autoNumber > number || (autoNumber + number == 0 && weeksLater == 0);
    }

    /// <summary>Whether a save by hand was the last one, so that the automatic save is its copy.</summary>
    public static bool AreSame(int slot) => Numbers[slot] != 0 && Numbers[slot] == Numbers[Slots + slot]
        && System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot] == System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot];

    private static int WeekOf(int date) => date / 10000 * 48 + date / 100 % 100 * 4 + date % 100;
}
