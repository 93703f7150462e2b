namespace DataBuilder;

/// <summary>Options of the command line that take a value and may stand anywhere.</summary>
public static class Arguments
{
    /// <summary>Takes the named options out of the arguments.</summary>
    public static Dictionary<string, string> Take(ref string[] arguments, params string[] names)
    {
        var values = new Dictionary<string, string>();
        var rest = new List<string>(arguments);
        foreach (string name in names)
        {
            int place = rest.IndexOf(name);
            if (place < 0)
                continue;
            if (place + 1 == rest.Count)
                throw new ArgumentException($"{name} needs a value");
            values[name] = rest[place + 1];
            rest.RemoveRange(place, 2);
        }

        arguments = [.. rest];
        return values;
    }
}
