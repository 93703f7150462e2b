using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Homes;

/// <summary>How the families' homes are built. They are seen from the street and a little from the right, so their side walls
/// are in shade and stand on the same level. Every door is in the middle at the foot, where the person who lives there
/// stands.</summary>
public static class Building
{
    /// <summary>The row on which the houses stand.</summary>
    public const int Foot = 50;

    /// <summary>The sky by the time of day, from its top to the horizon.</summary>
    public static readonly (Colour Top, Colour Low)
        Morning = (Blue3.With(Water2, 35), Butter), Noon = (Title.Sky.Top.With(Water3, 35), Water3),
        Sunset = (Pink1.With(Violet2, 40), Gold2.With(Honey, 60)), Dusk = (Blue1.With(Violet1, 45), Pink2);

    /// <summary>The sky with clouds, hills and trees behind the house, and the ground with its shadow.</summary>
    public static void Plot(Canvas home, Colour ground, (Colour Top, Colour Low) sky, int cloudAt)
    {
        Scenery.Fade(home, 36, sky.Top, sky.Low);
        Scenery.Cloud(home, cloudAt, 12, 22);
        Scenery.Ridge(home, Scenery.FarHill, 27, 33, 30, 25);
        Scenery.Wood(home, 0, home.Width, 43, Scenery.MiddleHill);
        home.Tint(sky.Low, 22)
            .Each((x, y, old) => y < 43 ? old : Scatter.At(x / 2, y, 1, 14) == 0 ? ground.With(Wood1, 14) : ground)
            .Tint(0, 43, home.Width, 14, Soil1, 14).Tint(0, Foot + 3, home.Width, 1, White, 55).Shade(0, Foot + 4, home.Width, 1)
            .Shape(Navy.WithAlpha(70), 14, Foot, 76, 45, 88, 46, 88, Foot + 1, 80, Foot + 3, 20, Foot + 2);
    }

    /// <summary>The front of a block, its shaded right side, and the shadow of what lies on it.</summary>
    public static Canvas Walls(this Canvas home, int left, int top, int right, int foot, int depth, Surface wall)
    {
        var side = Surface.Of((x, y) => wall[right + 2 * (x - right), y].With(Violet0, x == right ? 48 : 36));
        return home.Group(block => block.Shape(wall, left, top, right, top, right, foot, left, foot)
            .Shape(side, right, top, right + depth, top, right + depth, foot, right, foot)
            .Shade(left, top, right - left, 3).Shade(left, foot - 1, right + depth - left, 1), Wood1);
    }

    /// <summary>A roof whose ridge runs from left to right, with its gable over the side wall.</summary>
    public static Canvas GableRoof(this Canvas home, int left, int eaves, int right, int depth, int rise, Colour tile,
        Colour gable)
    {
        int ridge = eaves - rise;
        int peak = right + depth / 2;
        return home.Shape(gable.With(Violet0, 36), right, eaves + 1, right, eaves, peak, ridge + 1, right + depth, eaves,
            right + depth, eaves + 1)
            .Group(roof => roof.Shape(tile.With(Hair0, 35), peak, ridge, peak + 2, ridge, right + depth + 3, eaves,
                right + depth + 1, eaves + 1)
                .Shape(Tiles(tile, eaves), left - 3, eaves, left - 3 + depth / 2, ridge, peak + 1, ridge, right + 1, eaves)
                .Fill(left - 3 + depth / 2, ridge - 1, right - left + 5, 2, tile.With(White, 35)), tile.With(Soot, 65));
    }

    /// <summary>A roof that slopes to all sides.</summary>
    public static Canvas HipRoof(this Canvas home, int left, int eaves, int right, int depth, int rise, Colour tile) =>
        home.Group(roof =>
    {
        int ridge = eaves - rise, from = left + rise + 1, to = right - rise + depth / 2;
        Surface tiles = Tiles(tile, eaves);
        roof.Shape(Surface.Of((x, y) => tiles[x, y].With(Hair0, 32)), right + 2, eaves, to, ridge, to + 3,
            ridge, right + depth + 4, eaves)
            .Shape(tiles, left - 4, eaves, from, ridge, to + 1, ridge, right + 3, eaves)
            .Line(to, ridge, right + 2, eaves - 1, tile.With(White, 35))
            .Fill(from, ridge - 1, to - from + 2, 1, tile.With(White, 35));
    }, tile.With(Soot, 65));

    public static Canvas FlatRoof(this Canvas home, int left, int top, int right, int depth, Colour colour) =>
        home.Group(roof => roof.Fill(left - 1, top - 2, right + depth - left + 2, 2, colour)
            .Fill(left - 1, top - 2, right - left + 1, 1, colour.With(White, 45)).Shade(right, top - 2, depth + 1, 2), Stone0);

    /// <summary>Finishes the picture. Whoever lives here steps out of it, so it has no frame, and its ground pales into the
    /// card.</summary>
    public static void Finish(Canvas home) => home.Each((x, y, old) =>
    {
        int side = Math.Min(x, home.Width - 1 - x), rest = home.Height - 1 - y;
        return side + y < 2 || side + 2 * rest < 5 ? Colour.None
            : rest < 3 && !IsDark(old) ? old.With(Paper, 66 - 22 * rest) : old;
    });

    private static bool IsDark(Colour colour) => colour.Red + colour.Green + colour.Blue < 380;

    /// <summary>A window of sliding panes, with curtains if they are given a colour.</summary>
    public static Canvas Window(this Canvas home, int x, int y, int width, int height, Colour frame, Colour curtains = default)
    {
        home.Shade(x, y + height, width + 1, 1).Fill(x, y, width, height, frame);
        Canvas glass = home.Part(x + 1, y + 1, width - 2, height - 2)
            .Each((column, row, _) => row == 0 ? Water1 : (column + row) % 9 is 3 or 4 ? Water3 : Water2);
        if (!curtains.IsNone)
        {
            glass.Fill(0, 0, 2, height / 2, curtains).Fill(0, 0, 1, height, curtains).Fill(width - 4, 0, 2, height / 2, curtains)
                .Fill(width - 3, 0, 1, height, curtains);
        }

        return width < 8 ? home : home.Fill(x + width / 2, y, 1, height, frame);
    }

    /// <summary>A small window in a side wall.</summary>
    public static Canvas SideWindow(this Canvas home, int x, int y) =>
        home.Stamp(x, y, "f=wood1 b=water1 B=water2 s=stone2", "fffff fBbbf fbbbf fffff fBbbf fbbbf fffff sssss");

    public static Canvas Railing(this Canvas home, int x, int y, int width, int height, Colour colour)
    {
        for (int bar = x; bar < x + width; bar += 3)
            home.Fill(bar, y, 1, height, colour);
        return home.Fill(x, y, width, 1, colour);
    }

    public static Surface Boards(Colour wood) => Surface.Of((x, y) =>
        y % 3 == 0 ? wood.With(Wood0, 28) : wood.With(Honey, 10 * Scatter.At((x + 5 * (y / 3)) / 13, y / 3, 1, 3)));

    public static Surface Blocks(Colour stone) =>
        Surface.Of((x, y) => y % 3 == 0 || (x + y / 3 * 3) % 6 == 0 ? stone.With(Hair0, 20) : stone);

    /// <summary>Japanese tiles: round ribs from the ridge to the eaves.</summary>
    private static Surface Tiles(Colour tile, int eaves) => Surface.Of((x, y) => ((x + y / 3) % 3, (eaves - y) % 3) switch
    {
        (0, _) => tile.With(Hair0, 30),
        (1, not 1) => tile.With(White, 22),
        (_, 1) => tile.With(Hair0, 12),
        _ => tile,
    });
}
