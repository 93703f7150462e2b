/*
 * Moves saves to or from the server on a worker thread, so the form can go on drawing. StartWorker
 * starts Run, which sends or receives by the form's state, stores the outcome in succeed_ and
 * clears th_. Update takes a null th_ as the end and calls EndTransfer. The steps, the buffer and
 * the count of finished steps outlive a failure, so another StartWorker resumes; ForgetTransfer
 * drops them for a fresh start.
 */
using System.IO;
using System.Text;
using main;
using online;

namespace form;

/// <content>The worker that sends, or in the developer's builds receives. A transfer that failed goes on with the first step not
/// yet done.</content>
public partial class SpForm
{
    private const int FirstPause = 100;

    /// <summary>More than all records of a player together.</summary>
    private const int MaxReceived = 16 << 20;

    /// <summary>What is sent.</summary>
    private Command send_ = null!;

    // Shared with the worker. It sets th_ last; until then the main thread reads only the progress.
    private volatile JThread? th_;
    private volatile UploadStep[]? task_;
    private volatile byte[]? recv_;
    private volatile int done_;
    private volatile int taskMax_;
    private volatile bool succeed_;

    /// <summary>
    /// No exception leaves the worker: it is logged and becomes succeed_ = false. The outcome is
    /// set before th_ is cleared, because the main thread reads it as soon as th_ is null.
    /// </summary>
    public void Run()
    {
        try
        {
            JThread.Sleep(FirstPause);
            if (state_ == STATE_SEND)
                Send();
            else
                ReceiveData();
            succeed_ = true;
        }
        catch (Exception error)
        {
            Log.Info("SpForm.Run", error);
            succeed_ = false;
        }
        finally
        {
            th_ = null;
        }
    }

    /// <summary>
    /// Adds its parameter with an ampersand, so the configured address must already contain a
    /// query.
    /// </summary>
    private static string GetUrl() => Config.URL_SP + "&ver=" + AppData.APPLI_VERSION;

    private void StartWorker()
    {
        var worker = new JThread(this);
        // Must come before Start. A worker that finished quickly could otherwise clear th_ first,
        // and this assignment would then make the form wait for ever.
        th_ = worker;
        worker.Start();
    }

    /// <summary>
    /// Call it only while no worker runs, since Run uses all of these fields.
    /// </summary>
    private void ForgetTransfer()
    {
        task_ = null;
        recv_ = null;
        done_ = taskMax_ = 0;
    }

    private int GetPercentage()
    {
        int max = taskMax_;
        // Stays 0 until the worker knows the number of steps; 3 of 8 gives 37.
        return max == 0 ? 0 : done_ * 100 / max;
    }

    private void Send()
    {
        string url = GetUrl();
        Log.Info(url);
        // The steps are built once and kept, so a retry sends the same pieces under the same
        // indexes.
        UploadStep[] steps = task_ ??= MakeSendDataTask();
        taskMax_ = steps.Length;
        // done_ rises only after Post returns. If the step at index 2 throws, the next try begins
        // with that step again.
        for (; done_ < steps.Length; done_++)
            apdat_.Post(url, steps[done_].Name, steps[done_].Index, date_, steps[done_].Data);
    }

    /// <summary>A slot that cannot be read is no reason to send nothing: then everything goes.</summary>
    private UploadStep[] MakeSendDataTask()
    {
        int id = send_.Id, slot = id % FirstAutosave;
        // Id 0 gives "save1" and id 11 gives "auto2"; the number is not added to "all".
        string content = id == AllData ? "all" : (id >= FirstAutosave ? "auto" : "save") + (slot + 1);
        string errors = apdat_.sysSave_.strs[AppData.SYSSAVES_ERROR];
        string info = $"dev={apdat_.platform_}\nver{AppData.APPLI_VERSION}\nerr={errors}\n{content}";

        if (id != AllData)
        {
            try
            {
                byte[] record = RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(slot, id >= FirstAutosave));
                return SupportUpload.MakeSteps(info, SaveBlob.Pack((sbyte)id, record));
            }
            catch (Exception error)
            {
                // The reason goes into the info text, and control falls through to sending all
                // records.
                info += $"\nfailed-read[{error}]";
            }
        }

        return SupportUpload.MakeSteps(info, SaveBlob.OfAllRecords());
    }

    private void ReceiveData()
    {
        string url = GetUrl() + "&load=save.bin";
        // If asking for the size throws, recv_ stays null and the next try asks again.
        byte[] data = recv_ ??= new byte[AskSize(url)];
        // Rounds up, so a remainder gets its own piece. A size of 0 gives no pieces, and
        // InstallReceived then reports that no file was found.
        taskMax_ = (data.Length + SupportUpload.ChunkSize - 1) / SupportUpload.ChunkSize;
        for (; done_ < taskMax_; done_++)
        {
            int position = done_ * SupportUpload.ChunkSize;
            int length = Math.Min(SupportUpload.ChunkSize, data.Length - position);
            byte[] piece = Fetch($"{url}&pos={position}&len={length}");
            // Throws before the copy and before done_ rises, so a short piece is fetched again on
            // a retry.
            if (piece.Length != length)
                throw new IOException($"{piece.Length} bytes came for {length}");
            piece.CopyTo(data, position);
        }
    }

    private static int AskSize(string url)
    {
        string reply = Encoding.UTF8.GetString(Fetch(url + "&size=1"));
        // The limit is checked before the buffer is allocated; text, negative numbers and sizes
        // above 16777216 end the try.
        return int.TryParse(reply, out int size) && size is >= 0 and <= MaxReceived
            ? size
            : throw new IOException("No size of a save: " + reply);
    }

    private static byte[] Fetch(string url)
    {
        byte[] reply = Http.Connect(url, null, false);
        // Turns the server's refusal into an exception, so it takes the same retry path as a
        // failed connection.
        return reply is [(byte)'N', (byte)'G', ..] ? throw new IOException("The server has no save") : reply;
    }
}
