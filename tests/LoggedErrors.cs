using System.Linq;
using System.Reflection;
using Xunit.Sdk;

[assembly: Tests.LoggedErrors.Guard]

namespace Tests;

/// <summary>The game survives most of its faults and only logs them. So every test fails during which an error was logged that it
/// did not announce with <see cref="Expect"/>.</summary>
internal static class LoggedErrors
{
    private static readonly List<string> Logged = [];
    private static readonly List<string> Expected = [];

    /// <summary>The running test provokes errors whose text holds these words; without words, any error.</summary>
    public static void Expect(string words = "") => Expected.Add(words);

    /// <summary>What was logged since the test began.</summary>
    public static string[] SoFar
    {
        get
        {
            lock (Logged)
                return [.. Logged];
        }
    }

    public static void Listen()
    {
        Log.SetListener(new Listener());
        global::Engine.EngineLog.Written += (text, kind) =>
        {
            if (kind == "Error")
                Note(text);
        };
    }

    private static void Note(string text)
    {
        lock (Logged)
            Logged.Add(text);
    }

    internal sealed class Listener : LogListener
    {
        public void OnRecvLog(string? log) => Note(log ?? "");

        public void OnRecvLog(string? log, Exception? cause) => Note($"{log}\n{cause}");
    }

    /// <summary>Judges after each test; what its constructor logged counts too.</summary>
    [AttributeUsage(AttributeTargets.Assembly)]
    internal sealed class GuardAttribute : BeforeAfterTestAttribute
    {
        public override void After(MethodInfo methodUnderTest)
        {
            string[] unexpected;
            lock (Logged)
            {
                unexpected = [.. Logged.Where(text => !Expected.Any(text.Contains)).Distinct()];
                Logged.Clear();
            }

            Expected.Clear();
            if (unexpected.Length > 0)
                throw new XunitException($"Errors were logged:\n{string.Join("\n", unexpected.Take(3))}");
        }
    }
}
