namespace form;

/// <summary>The queue of events that wait to be shown, and the dice of the simulation.</summary>
public partial class GameForm
{
    /// <summary>Queues an event with its two arguments in the lowest free slot; a full queue drops it. The event step counts
    /// the queue, so the clock goes on until it has run once.</summary>
    public static void AddEvent(int T_Mode, int T_Temp, int T_Temp2)
    {
        int slot = Array.IndexOf(EventMode, (short)0);
        if (slot < 0)
            return;
        EventMode[slot] = (short)T_Mode;
        EventTemp[slot] = T_Temp;
        EventTemp2[slot] = T_Temp2;
    }

    /// <summary>A random number from 0 to <paramref name="n"/> - 1; one draw of the shared source.</summary>
    public static int Rndm(int n) => Rnd.NextInt(n);
}
