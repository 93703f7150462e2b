namespace main;

/// <summary>Which of a slot's two saves was made last. The other one leads back in time, and playing on from it soon replaces the
/// automatic save.</summary>
internal static class SlotHistory
{
    private const int Unknown = 0, ByHand = 1, Automatic = 2;
    private const int BitsASlot = 2, Mask = (1 << BitsASlot) - 1;

    private static Property System => AppData.GetInstance().sysSave_;

    public static void Note(int slot, bool auto) => Set(slot, auto ? Automatic : ByHand);

    /// <summary>The slot's saves come from elsewhere.</summary>
    public static void Forget(int slot) => Set(slot, Unknown);

    public static bool HasAutosave(int slot) => System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot] != -1;

    /// <summary>Whether the automatic save is the slot's last one. Where nothing is known of that, the school's own calendar tells:
    /// the game saves every week, so the save by hand can only be the last one in the automatic save's week or in the next. Any other
    /// belongs to a school, or to years, that the player has left.</summary>
    public static bool IsAutosaveLast(int slot)
    {
        int auto = System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot], byHand = System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot];
        if (auto == -1 || byHand == -1)
            return auto != -1;
        return (System.ints[AppData.SYSSAVEI_LAST_SAVES] >> slot * BitsASlot & Mask) switch
        {
            ByHand => false,
            Automatic => true,
            _ => WeekOf(byHand) - WeekOf(auto) is not (0 or 1)
                || System.strs[AppData.SYSSAVES_AUTO1_NAME + slot] != System.strs[AppData.SYSSAVES_SAVE1_NAME + slot],
        };
    }

    private static int WeekOf(int date) => date / 10000 * 48 + date / 100 % 100 * 4 + date % 100;

    private static void Set(int slot, int last)
    {
        ref int all = ref System.ints[AppData.SYSSAVEI_LAST_SAVES];
        all = all & ~(Mask << slot * BitsASlot) | last << slot * BitsASlot;
    }
}
