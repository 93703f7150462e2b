using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The glazed gallery along corridors, one cell side each: a beam, clear panes through which people are seen, a sill
/// and boards. A post stands where the wall ends.</summary>
public static class CorridorWalls
{
    private const int Length = 30;

    [Sheet("bill", 21)]
    internal static void Draw(Canvas sheet)
    {
        // From top to bottom: joined at both ends, free, joined at the right, joined at the left.
        (bool Left, bool Right)[] posts = [(false, false), (true, true), (true, false), (false, true)];
        for (int row = 0; row < posts.Length; row++)
        {
            (bool left, bool right) = posts[row];
            sheet.Part(0, row * 33, 33, 33).DrawWall(Wall(left, right), 2, 32, Slant.Rising);
            sheet.Part(33, row * 33, 33, 33).DrawWall(Wall(left, right, hasNotice: true), 2, 32, Slant.Rising);
        }

        // Walls down to the right have their rows in another order.
        posts = [(false, true), (true, false), (false, false), (true, true)];
        for (int row = 0; row < posts.Length; row++)
            sheet.Part(66, row * 33, 33, 33).DrawWall(Wall(posts[row].Left, posts[row].Right), 1, 18, Slant.Falling);

        sheet.Part(0, 132, 33, 48).DrawWall(Wall(true, true), 2, 46, Slant.SteepRising);
        sheet.Part(66, 132, 33, 48).DrawWall(Wall(true, true), 1, 18, Slant.SteepFalling);
        sheet.Part(0, 180, 32, 19).DrawWall(Wall(true, true), 2, 17, Slant.Level);
        sheet.Part(66, 180, 32, 19).DrawWall(Wall(true, true), 2, 17, Slant.Level);
    }

    private static Canvas Wall(bool leftPost, bool rightPost, bool hasNotice = false)
    {
        Canvas wall = Blank(Length, RoomWalls.Height).Fill(0, 0, Length, 1, Wood1).Fill(0, 1, Length, 1, Wood5)
            .Fill(0, 2, Length, 1, Wood2).Fill(0, 9, Length, 1, Wood1).Fill(0, 10, Length, 1, Wood5)
            .Fill(0, 11, Length, 1, Wood2)
            .Fill(0, 12, Length, 4, Cream).Fill(0, 16, Length, 1, Wood3).Fill(0, 17, Length, 1, Wood2);
        for (int x = 5; x < Length; x += 6)
            wall.Fill(x, 12, 1, 4, Wood5);
        wall.Part(0, 3, Length, 6).Each((x, y, _) => x % 10 == 0 ? Wood2 : x % 10 == 1 ? White
            : (x % 10 + y) is 6 or 7 ? White.WithAlpha(190) : Water3.WithAlpha(140));
        if (hasNotice)
            wall.Draw(Prop.Of("WWrWW\nWWWWW\nWbbbW\nWWWWW\nWbbWW\nWWWWW"), 13, 3);
        if (leftPost)
            Post(wall, 0);
        if (rightPost)
            Post(wall, Length - 2);
        return Trim.Oak.On(wall);
    }

    private static void Post(Canvas wall, int x) =>
        wall.Fill(x, 0, 1, wall.Height, Wood3).Fill(x + 1, 0, 1, wall.Height, Wood1).Fill(x, 0, 2, 1, Wood1);
}
