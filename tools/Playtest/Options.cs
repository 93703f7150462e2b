namespace Playtest;

/// <summary>The words after the command.</summary>
/// <param name="Until">The week in which to stop; without one, after the clear points.</param>
internal sealed record Options(
    int Map = 0, int Seed = 1, int? Until = null, int Inputs = 20_000, bool English = false, string? UserData = null,
    string? Pictures = null, string? Texts = null, string? Game = null)
{
    public const int Maps = 5;

    /// <summary>Null when a word is not understood.</summary>
    public static Options? Parse(ReadOnlySpan<string> words) => words switch
    {
        [] => new Options(),
        ["--english", .. var rest] => With(rest, all => all with { English = true }),
        ["--user-data", var folder, .. var rest] => With(rest, all => all with { UserData = folder }),
        ["--pictures", var folder, .. var rest] => With(rest, all => all with { Pictures = folder }),
        ["--texts", var file, .. var rest] => With(rest, all => all with { Texts = file }),
        ["--game", var folder, .. var rest] => With(rest, all => all with { Game = folder }),
        [var name, var word, .. var rest] when int.TryParse(word, out int number) && number >= 0 => name switch
        {
            "--map" when number < Maps => With(rest, all => all with { Map = number }),
            "--seed" => With(rest, all => all with { Seed = number }),
            "--until" => With(rest, all => all with { Until = number }),
            "--inputs" => With(rest, all => all with { Inputs = number }),
            _ => null,
        },
        _ => null,
    };

    private static Options? With(ReadOnlySpan<string> rest, Func<Options, Options> change) =>
        Parse(rest) is { } options ? change(options) : null;
}
