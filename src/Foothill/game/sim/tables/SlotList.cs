namespace form;

/// <summary>The lists of slots that the school keeps in order.</summary>
internal static class SlotList
{
    /// <summary>Puts a slot behind all whose key is not higher than its own, so equals stay in the order in which they came.
    /// </summary>
    public static void Insert(int[] list, ref int count, int slot, Func<int, int> key)
    {
        int place = count++;
        for (; place > 0 && key(slot) < key(list[place - 1]); place--)
            list[place] = list[place - 1];
        list[place] = slot;
    }
}
