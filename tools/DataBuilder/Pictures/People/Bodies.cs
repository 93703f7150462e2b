namespace DataBuilder.Pictures.People;

using System;
using System.Collections.Generic;
using System.Linq;
using DataBuilder.Kit;

/// <summary>The sheets of bodies: every outfit in every pose. The game lays a head over them.</summary>
public static class Bodies
{
    private const int _width = 16;
    private const int _quilt = 5, _duck = 45;
    private const string _common = "o=wood0 s=skin2 k=soil0 K=soil0 w=white W=snow1";
    private const string _arms = "UuVvs";
    private const string _chest = "Bbd";

    /// <summary>The places of a sheet: pose, place, whether mirrored. From row 64 on, places are 21 rows high, and grown-ups
    /// have none.</summary>
    private static readonly (string Pose, int X, int Y, bool Mirrored)[] _places =
    [
        ("back-stand", 0, 0, false), ("back-step1", 16, 0, false), ("back-step2", 32, 0, false),
        ("front-low", 48, 0, false), ("front-low", 64, 0, true),
        ("front-stand", 0, 16, false), ("front-step1", 16, 16, false), ("front-step2", 32, 16, false),
        ("front-hold", 48, 16, false), ("front-hold", 64, 16, true),
        ("front-stand", 0, 32, true), ("front-step1", 16, 32, true), ("front-step2", 32, 32, true),
        ("back-low", 48, 32, true), ("back-crouch", 64, 32, false),
        ("back-stand", 0, 48, true), ("back-step1", 16, 48, true), ("back-step2", 32, 48, true),
        ("back-lean", 48, 48, true), ("back-reach", 64, 48, false),
        ("front-jump1", 0, 64, false), ("front-jump2", 16, 64, false),
        ("front-jump1", 32, 64, true), ("front-jump2", 48, 64, true),
        ("back-desk1", 0, 85, true), ("back-desk2", 16, 85, true), ("back-write1", 32, 85, true), ("back-write2", 48, 85, true),
    ];

    private static readonly Dictionary<string, Pose> _poses = Pose.ReadAll(BodyPoses.Text);
    private static readonly Dictionary<string, Part> _chestParts = Part.ReadAll(Clothes.Chest);
    private static readonly Dictionary<string, Part> _hipParts = Part.ReadAll(Clothes.Hips);

    private static readonly Dictionary<int, Outfit> _outfits = OutfitTable.Rows
        .Split('\n', StringSplitOptions.TrimEntries).Select(Outfit.Read).ToDictionary(outfit => outfit.Number);

    [Sheet("body", 0, 1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28)]
    [Sheet("body", 29, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 49, 50, 51, 52, 53, 54, 55, 56)]
    [Sheet("body", 60, 61)]
    internal static void Draw(Canvas sheet, int number)
    {
        foreach (var (pose, x, y, mirrored) in _places.Where(place => place.Y < 64 || !IsGrownUp(number)))
        {
            var body = Draw(number, pose, y < 64 ? 16 : 21);
            sheet.Draw(mirrored ? body.Mirrored() : body, x, y);
        }
    }

    public static bool IsGrownUp(int number) => number == _quilt || number != _duck && _outfits[number].IsGrownUp;

    /// <summary>A body facing right. Pictures are 16 rows high, or 21 for jumping and sitting at a desk.</summary>
    public static Canvas Draw(int number, string pose, int height)
    {
        var behind = pose.StartsWith("back", StringComparison.Ordinal);
        return number switch
        {
            _quilt => TableQuilt.Draw(pose, behind),
            _duck => Duck.Draw(pose, behind, height),
            _ => Draw(_outfits[number], _poses[pose], behind, pose.Contains("jump", StringComparison.Ordinal), height),
        };
    }

    private static Canvas Draw(Outfit outfit, Pose pose, bool behind, bool inTheAir, int height)
    {
        var rows = outfit.IsGrownUp ? pose.Tall : pose;
        var letters = new Letters(_width, height).Lay(rows.Rows, 0, rows.Top);
        foreach (var part in outfit.Chest.Select(part => _chestParts[part]))
            letters.Lay(part.View(behind), rows.Lean, rows.Shoulders + part.Top, below => _chest.Contains(below));
        if (rows.Hips > 0)
        {
            foreach (var part in outfit.Hips.Select(part => HipPart(part, inTheAir)))
                letters.Lay(part.View(behind), rows.Lean, rows.Hips + part.Top, below => !_arms.Contains(below));
        }

        return letters.Paint(Pattern.Key($"{_common} {outfit.Key}"));
    }

    /// <summary>Skirts fly in a jump.</summary>
    private static Part HipPart(string name, bool inTheAir) =>
        inTheAir && _hipParts.TryGetValue($"{name}-flying", out var flying) ? flying : _hipParts[name];
}
