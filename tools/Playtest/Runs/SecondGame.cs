using System.IO;
using Engine;
using Tests.game.sim;

namespace Playtest;

/// <summary>After a whole game the player goes to the title and plays another one, on the next map. Then the program starts anew
/// with the files that the first game left, and the second is played again with the same dice. Both have to end in the same
/// school: whatever else the first game leaves behind in memory would send them apart.</summary>
internal static class SecondGame
{
    public static void Run(Options options) => WholeGame.Run(options, () =>
    {
        Player.Play(options.Until);
        Title.Save();
        Title.GoBack();
        string kept = Path.Combine(Device.DataFolder, "after the first game");
        Session.CopySaves(Device.DataFolder, kept);
        short[][] rolled = [.. ZyuminSeikakuNow.Select(traits => traits.ToArray())];
        FoundNext(options);
        var founded = new GameState();
        byte[] inSameRun = Play(options);

        Session.End();
        Device.DataFolder = kept;
        Session.Start(options.English);
        // The residents' traits are rolled before the title shows, and so before the dice can be loaded.
        rolled.CopyTo(ZyuminSeikakuNow, 0);
        FoundNext(options);
        string suspects = string.Join(", ", founded.Differences());
        if (!Play(options).AsSpan().SequenceEqual(inSameRun))
            Findings.Add($"the second game goes otherwise after a new start; on its first day these differed: {suspects}");
    });

    private static void FoundNext(Options options)
    {
        Album.Forget();
        Title.Found((options.Map + 1) % Options.Maps, options.Seed + 1);
    }

    private static byte[] Play(Options options)
    {
        Player.Play(options.Until);
        var school = new ByteArrayOutputStream();
        Serialize(school);
        Serialize_sys(school);
        return school.ToByteArray();
    }
}
