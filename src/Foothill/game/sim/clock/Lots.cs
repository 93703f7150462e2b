using static form.GameForm;

namespace form;

/// <summary>Counts and draws among the slots that fit a rule, without making a list of them.</summary>
internal static class Lots
{
    public static int Count(int slots, Func<int, bool> fits)
    {
        int count = 0;
        for (int slot = 0; slot < slots; slot++)
        {
            if (fits(slot))
                count++;
        }

        return count;
    }

    /// <summary>One of them, by one draw of the dice; -1 and no draw when none fits.</summary>
    public static int Draw(int slots, Func<int, bool> fits)
    {
        int count = Count(slots, fits);
        if (count == 0)
            return -1;
        for (int slot = 0, ahead = Rndm(count); ; slot++)
        {
            if (fits(slot) && ahead-- == 0)
                return slot;
        }
    }
}
