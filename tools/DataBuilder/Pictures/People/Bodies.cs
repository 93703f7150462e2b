/*
 * Composes the body sheets by laying clothes over poses. For each of the Places the sheet method
 * asks the public Draw for a body facing right and mirrors it where needed; the jumps come from
 * Jump, in two pieces. Apart from the two bodies with classes of their own, Dress stacks pose,
 * chest and hips as letters, and colours are applied only afterwards with the Key of the outfit.
 * The tables of poses, parts and outfits are read from text once, when the class is first used.
 */
using System.Linq;
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People;

/// <summary>The sheets of bodies: every outfit in every pose. The game lays a head over them.</summary>
public static class Bodies
{
    private const int Width = 16;
    /// <summary>
    /// These belong together: JumpCellY + TallCell = 29 = JumpHeight, so the body cut out of a jump
    /// ends exactly at its last row.
    /// </summary>
    private const int JumpWidth = 24, JumpHeight = 29, JumpCellY = 8, TallCell = 21;
    /// <summary>
    /// Both are tested before Outfits is asked, because a number without an entry there throws.
    /// </summary>
    private const int QuiltBody = 5, DuckBody = 45;
    private const string Common = "o=wood0 s=fair k=nut0 K=soil0 w=white W=snow1 p=gold2 P=red2";
    /// <summary>
    /// Letters that hip parts must not cover, and from which Jump makes its separate layer of arms.
    /// </summary>
    private const string Arms = "UuVvs";
    /// <summary>
    /// The only letters of a pose that a chest part may replace, so clothes cannot spill over skin
    /// or background.
    /// </summary>
    private const string Chest = "Bbd";

    /// <summary>The places of a sheet: pose, place, whether mirrored. From row 64 on, places are 21 rows high, and grown-ups
    /// have none.</summary>
    private static readonly (string Pose, int X, int Y, bool Mirrored)[] Places =
    [
        ("back-stand", 0, 0, false), ("back-step1", 16, 0, false), ("back-step2", 32, 0, false),
        ("front-low", 48, 0, false), ("front-low", 64, 0, true),
        ("front-stand", 0, 16, false), ("front-step1", 16, 16, false), ("front-step2", 32, 16, false),
        ("front-hold", 48, 16, false), ("front-hold", 64, 16, true),
        ("front-stand", 0, 32, true), ("front-step1", 16, 32, true), ("front-step2", 32, 32, true),
        ("back-low", 48, 32, true), ("back-crouch", 64, 32, false),
        ("back-stand", 0, 48, true), ("back-step1", 16, 48, true), ("back-step2", 32, 48, true),
        ("back-lean", 48, 48, true), ("back-reach", 64, 48, false),
        ("back-desk1", 0, 85, true), ("back-desk2", 16, 85, true), ("back-write1", 32, 85, true), ("back-write2", 48, 85, true),
    ];

    private static readonly Dictionary<string, Pose> Poses = Pose.ReadAll(BodyPoses.Text);
    private static readonly Dictionary<string, Part> ChestParts = Part.ReadAll(Clothes.Chest);
    private static readonly Dictionary<string, Part> HipParts = Part.ReadAll(Clothes.Hips);

    /// <summary>
    /// Numbers must be unique, since ToDictionary throws on a duplicate. Empty lines are not
    /// dropped, so Outfit.Read would receive them as well.
    /// </summary>
    private static readonly Dictionary<int, Outfit> Outfits = OutfitTable.Rows
        .Split('\n', StringSplitOptions.TrimEntries).Select(Outfit.Read).ToDictionary(outfit => outfit.Number);

    [Sheet("body", 0, 1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28)]
    [Sheet("body", 29, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 49, 50, 51, 52, 53, 54, 55, 56)]
    [Sheet("body", 60, 61)]
    internal static void Draw(Canvas sheet, int number)
    {
        foreach ((string pose, int x, int y, bool mirrored) in Places.Where(place => place.Y < 64 || !IsGrownUp(number)))
        {
            // The height follows from the place: 16 in the upper four rows, 21 from row 64 on.
            Canvas body = Draw(number, pose, y < 64 ? 16 : TallCell);
            sheet.Draw(mirrored ? body.Mirrored() : body, x, y);
        }

        for (int picture = 0; picture < 2 && !IsGrownUp(number); picture++)
        {
            (Canvas body, Canvas arms) = Jump(number, $"front-jump{picture + 1}");
            // Bodies take x 0 and 16, their mirror images 32 and 48. They fill rows 64 to 84,
            // directly above the desk poses at 85.
            sheet.Draw(body, picture * Width, 64).Draw(body.Mirrored(), (2 + picture) * Width, 64);
            sheet.Draw(arms, 64 + picture * JumpWidth, 64).Draw(arms.Mirrored(), 64 + picture * JumpWidth, 64 + TallCell);
        }
    }

    /// <summary>
    /// The &amp;&amp; binds tighter than the ||: the quilt counts as grown up, the duck does not,
    /// and only other numbers are looked up.
    /// </summary>
    public static bool IsGrownUp(int number) => number == QuiltBody || number != DuckBody && Outfits[number].IsGrownUp;

    /// <summary>A body facing right. Pictures are 16 rows high, or 21 for sitting at a desk.</summary>
    public static Canvas Draw(int number, string pose, int height)
    {
        bool behind = pose.StartsWith("back", StringComparison.Ordinal);
        return number switch
        {
            QuiltBody => TableQuilt.Draw(pose, behind),
            DuckBody => Duck.Draw(pose, behind, height),
            _ => Dress(Outfits[number], pose, Width, height).Paint(Key(number)),
        };
    }

    /// <summary>The two pieces of a jump: the body below the head, and the arms, which the game lays over the head.</summary>
    private static (Canvas Body, Canvas Arms) Jump(int number, string pose)
    {
        (Letters letters, Dictionary<char, Colour> key) = number == DuckBody ? (Duck.Jump(pose), Duck.Key)
            : (Dress(Outfits[number], pose, JumpWidth, JumpHeight), Key(number));
        Canvas whole = letters.Paint(key);
        Canvas reach = letters.Only(Arms.Contains).Paint(key);
        // The painted arm letters serve only as a mask; the colours come from the whole figure.
        // This layer holds rows 0 to 20 of the jump and the body rows 8 to 28, so they overlap in
        // 8 to 20.
        Canvas arms = Blank(JumpWidth, TallCell).Each((x, y, _) => reach[x, y].IsNone ? Colour.None : whole[x, y]);
        return (whole.Part((JumpWidth - Width) / 2, JumpCellY, Width, TallCell), arms);
    }

    private static Dictionary<char, Colour> Key(int number) => Pattern.Key($"{Common} {Outfits[number].Key}");

    private static Letters Dress(Outfit outfit, string name, int width, int height)
    {
        Pose pose = outfit.IsGrownUp ? Poses[name].Tall : Poses[name];
        bool behind = name.StartsWith("back", StringComparison.Ordinal);
        var letters = new Letters(width, height);
        // The pose must come first, because the parts decide by the letters already lying there
        // where they may go.
        letters.Lay(pose.Rows, 0, pose.Top);
        foreach (Part part in outfit.Chest.Select(part => ChestParts[part]))
            letters.Lay(part.View(behind), pose.Lean, pose.Shoulders + part.Top, below => Chest.Contains(below));
        // Hips lie over the chest but under the arms, and a pose whose Hips is 0 shows none.
        // HipPart looks for a version made for the pose first: "front-jump1" asks for the part's
        // name with "-jump1", for front and back alike. The lookup runs before the test, so the
        // name must exist even where nothing is laid.
        foreach (Part part in outfit.Hips.Select(part => HipPart(part, name)).Where(_ => pose.Hips > 0))
            letters.Lay(part.View(behind), pose.Lean, pose.Hips + part.Top, below => !Arms.Contains(below));
        return letters;
    }

    /// <summary>Skirts fly in a jump: a part that is named after a pose takes the place of the plain one.</summary>
    private static Part HipPart(string name, string pose) =>
        HipParts.GetValueOrDefault($"{name}-{pose[(pose.IndexOf('-') + 1)..]}") ?? HipParts[name];
}
