using System.Linq;
using form;

namespace main;

/// <summary>An answer to what the records don't always tell.</summary>
internal enum Verdict
{
    No,
    Perhaps,
    Yes,
}

/// <summary>Which of a slot's two saves was made last. The other one leads back in time, and playing on from it soon replaces the
/// automatic save. Every save has a number, so the records themselves tell it, also when they were copied here.</summary>
internal static class SlotHistory
{
    private const int Slots = 2;

    /// <summary>In the order of the records: the saves by hand, then the automatic ones. 0 where none is known.</summary>
    private static readonly int[] Numbers = new int[2 * Slots];

    /// <summary>When their schools were founded, see <see cref="AppData.UnpackGame"/>; null where no save can be read.</summary>
    private static readonly long?[] Founded = new long?[2 * Slots];

    private static Property System => AppData.GetInstance().sysSave_;

    public static int NextNumber => Numbers.Max() + 1;

    /// <summary>The slot to open: the one that was played last, unless only the other one has a school.</summary>
    public static int LastSlot
    {
        get
        {
            int slot = System.ints[AppData.SYSSAVEI_CURRENT_SAVE];
            return HasSchool(slot) || !HasSchool(1 - slot) ? slot : 1 - slot;
        }
    }

    /// <summary>The slot of the last save, as the saves themselves tell it.</summary>
    public static int NewestSlot => Array.IndexOf(Numbers, Numbers.Max()) % Slots;

    /// <summary>Whether the system record knows of any.</summary>
    public static bool KnowsSchools => HasSchool(0) || HasSchool(1);

    public static void Note(int record, Property? save)
    {
        int place = record - AppData.RSSYS_SAVE1;
        Numbers[place] = save?.ints[AppData.SAVEI_NUMBER] ?? 0;
        Founded[place] = save?.lngs[AppData.SAVEL_FOUNDED];
    }

    /// <summary>Whether a record holds a save that could be read.</summary>
    public static bool HasRead(int record) => Founded[record - AppData.RSSYS_SAVE1] is not null;

    public static bool HasAutosave(int slot) => System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot] != -1;

    /// <summary>Whether the automatic save is the slot's last one. The game saves every week, so a save by hand can only be later in
    /// that week or in the next. Any other belongs to a school, or to years, that the player has left, or was copied here. Saves of one
    /// number are the same; the first versions, which had none, saved by themselves only as a week began.</summary>
    public static bool IsAutosaveLast(int slot)
    {
        int auto = System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot], byHand = System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot];
        if (auto == -1 || byHand == -1)
            return auto != -1;
        int weeksLater = WeekOf(byHand) - WeekOf(auto);
        return weeksLater is not (0 or 1) || AreOfTwoSchools(slot) || Numbers[Slots + slot] > Numbers[slot];
    }

    /// <summary>Whether the save by hand is an older one of the same school, which one that was copied here needn't be.</summary>
    public static bool IsSaveByHandOlder(int slot) => !AreOfTwoSchools(slot) &&
        System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot] <= System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot];

    /// <summary>Whether a save by hand was the last one, so that the automatic save is its copy.</summary>
    public static bool AreSame(int slot) => Numbers[slot] != 0 && Numbers[slot] == Numbers[Slots + slot]
        && System.ints[AppData.SYSSAVEI_AUTO1_DATE + slot] == System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot];

    /// <summary>Whether the slot's save by hand is of another school than the one that is played. Of a damaged one only the name is
    /// known. Of a school from a version that didn't note its founding only the player knows, unless it has gone on from that save.
    /// </summary>
    public static Verdict IsOfAnotherSchool(int slot)
    {
        if (!HasSaveByHand(slot))
            return Verdict.No;
        if (System.strs[AppData.SYSSAVES_SAVE1_NAME + slot] != GameForm.SchoolName)
            return Verdict.Yes;
        long played = AppData.GetInstance().save_!.lngs[AppData.SAVEL_FOUNDED], saved = Founded[slot] ?? played;
        return saved == played ? Verdict.No : played < 0 ? Verdict.Perhaps : Verdict.Yes;
    }

    /// <summary>As far as it can be told: earlier versions' saves know nothing of their foundings.</summary>
    private static bool AreOfTwoSchools(int slot) =>
        System.strs[AppData.SYSSAVES_AUTO1_NAME + slot] != System.strs[AppData.SYSSAVES_SAVE1_NAME + slot]
        || (Founded[slot] is { } byHand && Founded[Slots + slot] is { } auto && byHand != auto && Math.Max(byHand, auto) > 0);

    private static bool HasSchool(int slot) => HasAutosave(slot) || HasSaveByHand(slot);

    private static bool HasSaveByHand(int slot) => System.ints[AppData.SYSSAVEI_SAVE1_DATE + slot] != -1;

    private static int WeekOf(int date) => date / 10000 * 48 + date / 100 % 100 * 4 + date % 100;
}
