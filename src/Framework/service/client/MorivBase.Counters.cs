/*
 * Adds up increments by name in two lists, one shared and one per player, until the service has
 * taken them. AccessCounter puts an increment into a list through Count. ConnectAccessCounter,
 * which Connected runs after a request, hands each list to SendCounters, which takes it away whole
 * and puts it back on failure. WriteCounters and ReadCounters move both lists to and from a stream
 * in the same order. The lists are touched only under countersLock_, as counting and sending may
 * run on different threads.
 */
namespace moriv.vanta.system;

/// <content>Named counters, which the service adds up. They are counted here and sent with the next request.</content>
public abstract partial class MorivBase
{
    public const int ACCESSCOUNT_COMMON = 0;
    public const int ACCESSCOUNT_USER = 1;

    /// <summary>The record has a signed byte for their number; a new name beyond that is not counted.</summary>
    private const int MostCounters = sbyte.MaxValue;

    private readonly object countersLock_ = new();
    private List<AccessCount> accessCounter_ = [];
    private List<AccessCount> userCounter_ = [];
    private bool hasDroppedCounter_;

    public void AccessCounter(int type, string name) => AccessCounter(type, name, 1, true);

    public void AccessCounter(int type, string name, long up) => AccessCounter(type, name, up, true);

    /// <param name="type">Counted for everybody, or for this player.</param>
    /// <param name="save">Saves the record; if that fails, the count holds until the program ends.</param>
    public void AccessCounter(int type, string name, long up, bool save)
    {
        lock (countersLock_)
            Count(type == ACCESSCOUNT_USER ? userCounter_ : accessCounter_, name, up);
        if (!save)
            return;
        try
        {
            Save();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }
    }

    /// <summary>Sends the counters, after a login. What cannot be sent stays for the next time.</summary>
    public virtual void ConnectAccessCounter()
    {
        // Counts made before the login wait here; ConnectLogin sets login_ and then calls
        // Connect(null), which comes back to this method.
        if (!login_)
            return;
        SendCounters(ref accessCounter_, "counter.php", MakeQuery("pkg", MorivPlugin.GetPackageName()));
        SendCounters(ref userCounter_, "user_counter.php", "");
    }

    private void SendCounters(ref List<AccessCount> counters, string cgi, string query)
    {
        // The list is swapped for an empty one under the lock, but the request runs outside it, so
        // counting never waits for the network.
        List<AccessCount> sent;
        lock (countersLock_)
        {
            if (counters.Count == 0)
                return;
            (sent, counters) = (counters, []);
        }

        try
        {
            // Goes through HttpConnect, since Connect would call Connected afterwards and so enter
            // this method again. The values stand first in the query, as the batch pattern for
            // counter.php expects.
            HttpConnect(MakeUrl(cgi + MakeQuery("values", string.Join(',', sent)) + query), null, true);
        }
        catch (Exception error)
        {
            if (Config.PRINT)
                Log.Info(error);
            lock (countersLock_)
            {
                // Counts that arrived during the request are merged into the unsent ones: boot+3
                // unsent and boot+1 new give boot+4.
                foreach (AccessCount added in counters)
                    Count(sent, added.name_, added.value_);
                counters = sent;
            }

            // Connected logs this; a failure of the shared counters also leaves the player's for a
            // later request.
            throw;
        }

        Save();
    }

    /// <summary>
    /// The caller must hold countersLock_.
    /// </summary>
    private void Count(List<AccessCount> counters, string name, long up)
    {
        AccessCount? counter = counters.Find(known => known.name_ == name);
        if (counter is null)
        {
            // A 128th entry would be written as -128, and the loop in ReadCounters would then skip
            // entries that are in the stream.
            if (counters.Count == MostCounters)
            {
                if (!hasDroppedCounter_)
                    Engine.EngineLog.Warning($"More than {MostCounters} counters: \"{name}\" and later ones are left out.");
                hasDroppedCounter_ = true;
                return;
            }

            counter = new AccessCount(name);
            counters.Add(counter);
        }

        counter.value_ += up;
    }

    private void ClearCounters()
    {
        lock (countersLock_)
            (accessCounter_, userCounter_) = ([], []);
    }

    private void WriteCounters(OutputStream stream)
    {
        lock (countersLock_)
        {
            foreach (List<AccessCount> counters in new[] { accessCounter_, userCounter_ })
            {
                StreamUtil.WriteByte(stream, (sbyte)counters.Count);
                foreach (AccessCount counter in counters)
                {
                    StreamUtil.WriteString(stream, counter.name_);
                    StreamUtil.WriteLong(stream, counter.value_);
                }
            }
        }
    }

    private void ReadCounters(InputStream stream)
    {
        lock (countersLock_)
        {
            accessCounter_ = Read();
            userCounter_ = Read();
        }

        List<AccessCount> Read()
        {
            var counters = new List<AccessCount>();
            // The name is read before the value, because constructor arguments are evaluated ahead
            // of the initializer; WriteCounters relies on that order.
            for (int left = StreamUtil.ReadByte(stream); left > 0; left--)
                counters.Add(new AccessCount(StreamUtil.ReadString(stream) ?? "") { value_ = StreamUtil.ReadLong(stream) });
            return counters;
        }
    }

    /// <summary>A counter as the service reads it: "boot+3".</summary>
    private sealed class AccessCount(string name)
    {
        public readonly string name_ = name;
        public long value_;

        /// <summary>
        /// A negative value brings its own minus sign, and zero gives "+0".
        /// </summary>
        public override string ToString() => name_ + (value_ >= 0 ? "+" : "") + value_;
    }
}
