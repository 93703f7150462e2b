using Engine;
using Engine.Scenes;

namespace online;

/// <summary>A developer's console, paged with the keyboard, and short names for the log.</summary>
public class XJDebug : Behaviour
{
    private XJConsole m_console = new(null);

    public XJConsole Console => m_console;

    public static void Log(string message) => Debug.Log(message);

    public static void LogError(string message) => Debug.LogError(message);

    public static void LogWarning(string message) => Debug.LogWarning(message);

    protected override void OnCreated() => m_console = new XJConsole(Owner.Find("Console"));

    protected override void OnUpdate()
    {
        if (Input.IsKeyPressed('`'))
            m_console.Visible = !m_console.Visible;
        if (Input.IsKeyPressed(KeyCodes.PageUp))
            m_console.PageUp();
        else if (Input.IsKeyPressed(KeyCodes.PageDown))
            m_console.PageDown();
        else if (Input.IsKeyHeld(KeyCodes.Up))
            m_console.LineUp();
        else if (Input.IsKeyHeld(KeyCodes.Down))
            m_console.LineDown();
    }
}

/// <summary>Log entries and the place up to which they are looked at.</summary>
public class XJConsole
{
    private const int Page = 25;

    /// <summary>The view follows the newest entry.</summary>
    private const int Newest = -1;

    private readonly List<LogEntry> m_logs = [];

    /// <summary>The entry at which the view ends.</summary>
    private int m_lastEntry = Newest;

    /// <param name="owner">What the console belongs to; it does not need it.</param>
    public XJConsole(SceneObject? owner)
    {
    }

    /// <summary>The console is never drawn.</summary>
    public bool Visible
    {
        get => false;
        set { }
    }

    internal int LastEntry => m_lastEntry;

    public void AddLog(string message) => AddLog(message, "Log");

    public void AddWarning(string message) => AddLog(message, "Warning");

    public void AddError(string message) => AddLog(message, "Error");

    public void AddLog(string message, string type) => m_logs.Add(new LogEntry(message, Scene.FrameStart, type));

    public void PageUp() => Back(Page);

    public void PageDown() => Forward(Page);

    public void LineUp() => Back(1);

    public void LineDown() => Forward(1);

    public static int CountLine(string text) => text.AsSpan().Count('\n') + 1;

    private void Back(int entries)
    {
        int last = m_lastEntry == Newest ? m_logs.Count - 1 : m_lastEntry;
        m_lastEntry = Math.Max(0, last - entries);
    }

    private void Forward(int entries)
    {
        if (m_lastEntry == Newest)
            return;
        m_lastEntry += entries;
        if (m_lastEntry > m_logs.Count - 1)
            m_lastEntry = Newest;
    }

    /// <param name="m_time">Seconds since the start.</param>
    public sealed record LogEntry(string m_msg, float m_time, string m_type);
}
