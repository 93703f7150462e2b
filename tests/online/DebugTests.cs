/*
 * Checks what the static Debug log writes to its file and tells its listeners, and how XJConsole
 * turns pages. The test class is itself the listener and gathers what it hears in heard_.
 * Debug.Forget at both ends keeps one test's log state from the next, and a file from an earlier
 * run lies ready so that its emptying can be seen.
 */
using System.IO;
using online;
using Tests.platform;
using Xunit;

namespace Tests.online;

public sealed class DebugTests : IDisposable, ILogOutputListener
{
    private readonly GameFolder folder_ = new();
    private readonly List<string> heard_ = [];

    public DebugTests()
    {
        Debug.Forget();
        Directory.CreateDirectory(GameDefines.persistentDataPath);
        File.WriteAllText(Debug.GetWriteLogFilename(), "an earlier run\n");
    }

    public void Dispose()
    {
        Debug.Forget();
        folder_.Dispose();
    }

    /// <summary>
    /// The text may begin with a time in brackets that differs from run to run, so it is cut behind
    /// the first closing bracket. Without one it stays whole.
    /// </summary>
    void ILogOutputListener.OnLog(string text, string stackTrace, string kind) =>
        heard_.Add(kind + text[(text.IndexOf(']') + 1)..]);

    [Fact]
    public void ErrorsGoIntoAFileThatBeginsAnew()
    {
        LoggedErrors.Expect("[Error]");
        Debug.Log("dropped");
        Assert.Equal("an earlier run\n", File.ReadAllText(Debug.GetWriteLogFilename()));
        Debug.RegisterLogOutputListener(this);
        Debug.LogWarning("net", null, 3);
        // The old content is gone, but the warning is not written, although the listener hears it.
        Assert.Empty(File.ReadAllText(Debug.GetWriteLogFilename()));
        Debug.LogFormat("x={0}", 5);
        Debug.EnableLogLevel(Debug.LogLevel.Trace, false);
        Debug.LogTrace("off");
        Debug.LogError("late");
        Assert.Equal(["Warning [Warning]  net null 3", "Log [Log] x=5", "Error [Error]  late"], heard_);
        Assert.Matches(@"^\[\d{13}\] \[Error\]  late\n$", File.ReadAllText(Debug.GetWriteLogFilename()));
    }

    /// <summary>Whoever reports a failure has to get on with handling it.</summary>
    [Fact]
    public void WithoutAFileTheLogGoesOn()
    {
        LoggedErrors.Expect();
        File.Delete(Debug.GetWriteLogFilename());
        // A folder in the file's place makes opening fail. That is reported once, before a and b,
        // which makes three.
        Directory.CreateDirectory(Debug.GetWriteLogFilename());
        Debug.RegisterLogOutputListener(this);
        Debug.LogError("a");
        Debug.LogError("b");
        Assert.Equal(3, heard_.Count);
        Assert.Contains("sm_logFileStream Initialize Failed", heard_[0]);
    }

    /// <summary>
    /// The 30 entries end at 29: a page of 25 up gives 4, the next stops at 0, one down gives 25,
    /// and past the end it is -1.
    /// </summary>
    [Theory]
    [InlineData(30, new[] { 4, 0, 25, -1 })]
    [InlineData(0, new[] { 0, 0, -1, -1 })]
    public void TheConsoleTurnsPages(int entries, int[] expected)
    {
        var console = new XJConsole(null);
        for (int i = 0; i < entries; i++)
            console.AddLog("");
        Action[] steps = [console.PageUp, console.PageUp, console.PageDown, console.PageDown];
        Assert.Equal(expected, Array.ConvertAll(steps, step =>
        {
            step();
            return console.LastEntry;
        }));
    }
}
