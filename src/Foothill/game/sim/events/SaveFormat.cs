namespace form;

/// <summary>What the stream of a saved school looks like, by the version in the game's record. It says how many rows a table had
/// where the stream doesn't count them; rows that a save lacks keep what they start with. A value that only later versions save
/// goes to the end of the stream, behind a mark of its own here.</summary>
/// <param name="Spots">Rows of the table of popular spots.</param>
internal sealed record SaveFormat(int Spots)
{
    /// <summary>An entry for each version from 1 on. New ones go to the end, and the others never change: players have schools of
    /// every version.</summary>
    private static readonly SaveFormat[] Versions =
    [
        new(Spots: 13),
    ];

    /// <summary>The version that schools are saved as.</summary>
    public static int NewestVersion => Versions.Length;

    public static SaveFormat Newest => Versions[^1];

    /// <summary>The first saves have no version, and the format of version 1.</summary>
    public static SaveFormat Of(int version) => Versions[Math.Max(version, 1) - 1];
}
