using System.Threading;

namespace moriv.vanta.system;

/// <content>Requests that have to reach the service some day. They wait in the record and go out in their order.</content>
public abstract partial class MorivBase
{
    private const int NoLimit = -1;

    /// <summary>Both limits are a signed byte in the record.</summary>
    private const int HighestLimit = 100;

    private const long DayMillis = 86_400_000;

    private readonly List<ConnectTask> connectTaskList_ = [];

    /// <summary>Guards the list. Never held across a request: that may wait for the main thread, which takes this lock too.
    /// </summary>
    private readonly object ExecuteConnectTask_Lock = new();

    /// <summary>One run at a time, so that nothing is sent twice.</summary>
    private bool isSendingTasks_;

    /// <summary>Sends a request when there is a connection: two tries, within a day.</summary>
    public static void ConnectAsync(string cgi, byte[]? send) => ConnectAsync(cgi, send, 2, 1);

    /// <param name="count">Tries at most; -1 for no limit.</param>
    /// <param name="day">Days after which a failure is the last; -1 for no limit.</param>
    public static void ConnectAsync(string cgi, byte[]? send, int count, int day)
    {
        MorivBase client = GetInstance();
        var task = new ConnectTask
        {
            url_ = client.MakeUrl(cgi, send),
            send_ = (byte[]?)send?.Clone(),
            time_ = ClockTime.GetTime(),
            countMax_ = Math.Min(count, HighestLimit),
            dayMax_ = Math.Min(day, HighestLimit),
        };
        lock (client.ExecuteConnectTask_Lock)
            client.connectTaskList_.Add(task);
    }

    public int GetAsyncConnectNum()
    {
        lock (ExecuteConnectTask_Lock)
            return connectTaskList_.Count;
    }

    /// <summary>Sends what waits; what fails goes on waiting.</summary>
    public static void ExecuteAsyncConnects()
    {
        try
        {
            GetInstance().ExecuteConnectTask();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }
    }

    /// <summary>Sends the waiting requests up to the first that fails. That one goes to the end, unless it has used up its tries
    /// or its time, or the service is closed for maintenance.</summary>
    protected void ExecuteConnectTask()
    {
        if (!login_ || Interlocked.Exchange(ref isSendingTasks_, true))
            return;
        try
        {
            while (FirstTask() is { } task && Send(task))
            {
            }
        }
        finally
        {
            Volatile.Write(ref isSendingTasks_, false);
        }
    }

    private ConnectTask? FirstTask()
    {
        lock (ExecuteConnectTask_Lock)
            return connectTaskList_ is [var first, ..] ? first : null;
    }

    /// <summary>A task stays in the list while it is on its way, so that a save meanwhile does not lose it.</summary>
    private bool Send(ConnectTask task)
    {
        task.count_++;
        bool waitsAgain = false;
        try
        {
            HttpConnect(task.url_ + (task.url_.Contains("&userid=", StringComparison.Ordinal) ? "" : "&userid=" + userId_),
                task.send_, true);
            return true;
        }
        catch (Exception error)
        {
            Log.Info(error);
            waitsAgain = GetLastError() != ErrorCode.ERROR_MAINTENANCE && task.MayTryAgain();
            return false;
        }
        finally
        {
            lock (ExecuteConnectTask_Lock)
            {
                if (connectTaskList_.Remove(task) && waitsAgain)
                    connectTaskList_.Add(task);
            }
        }
    }

    private void WriteTasks(OutputStream stream)
    {
        lock (ExecuteConnectTask_Lock)
        {
            StreamUtil.WriteInt(stream, connectTaskList_.Count);
            foreach (ConnectTask task in connectTaskList_)
                task.Write(stream);
        }
    }

    private void ReadTasks(InputStream stream)
    {
        lock (ExecuteConnectTask_Lock)
        {
            connectTaskList_.Clear();
            for (int left = StreamUtil.ReadInt(stream); left > 0; left--)
                connectTaskList_.Add(ConnectTask.Read(stream));
        }
    }

    private sealed class ConnectTask
    {
        public string url_ = "";
        public byte[]? send_;
        public long time_;
        public int count_;
        public int dayMax_;
        public int countMax_;

        public bool MayTryAgain()
        {
            long days = (ClockTime.GetTime() - time_) / DayMillis;
            return (dayMax_ == NoLimit || days < dayMax_) && (countMax_ == NoLimit || count_ < countMax_);
        }

        public static ConnectTask Read(InputStream stream) => new()
        {
            url_ = StreamUtil.ReadString(stream) ?? "",
            send_ = StreamUtil.ReadBoolean(stream) ? StreamUtil.Read(stream, true) : null,
            time_ = StreamUtil.ReadLong(stream),
            count_ = StreamUtil.ReadByte(stream),
            dayMax_ = StreamUtil.ReadByte(stream),
            countMax_ = StreamUtil.ReadByte(stream),
        };

        public void Write(OutputStream stream)
        {
            StreamUtil.WriteString(stream, url_);
            StreamUtil.WriteBoolean(stream, send_ is not null);
            if (send_ is not null)
                StreamUtil.Write(stream, send_, true);
            StreamUtil.WriteLong(stream, time_);
            StreamUtil.WriteByte(stream, (sbyte)count_);
            StreamUtil.WriteByte(stream, (sbyte)dayMax_);
            StreamUtil.WriteByte(stream, (sbyte)countMax_);
        }
    }
}
