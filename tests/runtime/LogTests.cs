/*
 * Checks the text Log builds for a failure and which calls reach the listener, with the test class
 * itself as that listener. Config.PRINT and the listener are shared by the whole process, so the
 * constructor sets both for each test and Dispose puts the saved flag and a LoggedErrors.Listener
 * back.
 */
using System.IO;
using Xunit;

namespace Tests.runtime;

public sealed class LogTests : LogListener, IDisposable
{
    private readonly List<string?> lines_ = [];
    private readonly bool print_ = Config.PRINT;

    public LogTests()
    {
        Config.PRINT = false;
        Log.SetListener(this);
    }

    public void Dispose()
    {
        Log.SetListener(new LoggedErrors.Listener());
        Config.PRINT = print_;
    }

    void LogListener.OnRecvLog(string? log) => lines_.Add(log);

    [Fact]
    public void LinesNameTheFailureShortly()
    {
        // The type name loses its Exception ending, so a plain Exception leaves nothing before the
        // colon.
        Assert.Equal("EOF:x", Log.Info("x", new EOFException("")));
        Assert.Equal("IllegalFile", Log.Info(null, new IllegalFileException()));
        Assert.Equal(":x", Log.Info("x", new Exception()));
        Assert.Equal("", Log.Info((string?)null));
        Assert.Empty(lines_);
    }

    [Fact]
    public void ErrorsReachTheListenerInASilentBuild()
    {
        var failure = new IOException("disk");
        Log.Error("save", failure);
        Log.Error(failure);
        Assert.Equal(["IO:save", failure.ToString()], lines_);
    }

    [Fact]
    public void ARefusedPermissionTellsThePlayerWhatToAllow()
    {
        var cause = new UnauthorizedAccessException("M");
        var refused = new NotPermitException(NotPermitException.PermissionType.Storage, cause.Message, cause);
        // The player's text ends with the cause's message, while ToString gives the cause's full
        // text for the log.
        Assert.EndsWith("<br>M", refused.DisplayMessage);
        Assert.StartsWith(Language.LT("権限：ストレージを許可して起動し直してください。<br>※ゲームの保存に必要となります。"), refused.DisplayMessage);
        Assert.Equal(cause.ToString(), refused.ToString());
    }
}
