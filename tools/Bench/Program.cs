/*
 * Finds the static methods of this assembly that carry MeasurementAttribute and runs the one named
 * by the first command line word. A new measurement therefore needs only the attribute on a static
 * method that takes a string array and returns nothing.
 */
using System.IO;
using System.Linq;
using System.Reflection;

namespace Bench;

/// <summary>Names a measurement: a static method that takes the words after its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class MeasurementAttribute(string name, string about) : Attribute
{
    public string Name { get; } = name;
    public string About { get; } = about;
}

/// <summary>Runs one measurement: <c>dotnet run -c Release --project tools/Bench -- NAME</c>.</summary>
internal static class Program
{
    private static int Main(string[] words)
    {
        (MethodInfo Method, MeasurementAttribute Label)[] all = Assembly.GetExecutingAssembly().GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .SelectMany(method => method.GetCustomAttributes<MeasurementAttribute>().Select(label => (method, label)))
            .OrderBy(entry => entry.label.Name, StringComparer.Ordinal)
            .ToArray();
        // Without a match FirstOrDefault gives a default tuple, whose Method is null, so an
        // unknown name leads to the usage text and exit code 2, as no words do.
        MethodInfo? chosen = words.Length == 0 ? null : all.FirstOrDefault(entry => entry.Label.Name == words[0]).Method;
        if (chosen is null)
        {
            Console.Error.WriteLine("usage: Bench NAME");
            foreach ((_, MeasurementAttribute label) in all)
                Console.Error.WriteLine($"  {label.Name,-12} {label.About}");
            return 2;
        }

        Engine.Device.DataFolder = Path.Combine(Path.GetTempPath(), "foothill-bench");
        // The words "graphics S1 a.png" pass on S1 and a.png. A method with another signature
        // throws here.
        chosen.CreateDelegate<Action<string[]>>()(words[1..]);
        return 0;
    }
}
