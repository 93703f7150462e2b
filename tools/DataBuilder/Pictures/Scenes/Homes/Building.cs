namespace DataBuilder.Pictures.Scenes.Homes;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>How the families' homes are built. They are seen from the front and a little from the right: what lies further back
/// moves two pixels to the right for each one up. Every door is in the middle at the foot, where the person who lives there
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
            .Shape(Navy.WithAlpha(44), 16, Foot, 70, 43, 88, 44, 88, 47, 74, Foot + 3, 22, Foot + 2);
    }

    /// <summary>The front of a block, its shaded right side, and the shadow of what lies on it.</summary>
    public static Canvas Walls(this Canvas home, int left, int top, int right, int foot, int depth, Surface wall)
    {
        var side = Surface.Of((x, y) => wall[x, y + (x - right) / 2].With(Violet0, 26));
        return home.Group(block => block.Shape(wall, left, top, right, top, right, foot, left, foot)
            .Shape(side, right, top, right + depth, top - depth / 2, right + depth, foot - depth / 2, right, foot)
            .Shade(left, top, right - left, 3).Shade(left, foot - 1, right - left, 1), Wood1);
    }

    /// <summary>A roof whose ridge runs from left to right, with its gable over the side wall.</summary>
    public static Canvas GableRoof(this Canvas home, int left, int eaves, int right, int depth, int rise, Colour tile,
        Colour gable)
    {
        var (ridge, back) = (eaves - rise, eaves - depth / 2);
        var peak = right + depth / 2;
        return home.Shape(gable.With(Violet0, 30), right, eaves + 2, right, eaves, peak, ridge + 1, right + depth, back,
            right + depth, back + 2)
            .Group(roof => roof.Shape(tile.With(Hair0, 35), peak, ridge, peak + 2, ridge, right + depth + 3, back,
                right + depth + 1, back + 1)
                .Shape(Tiles(tile, eaves), left - 3, eaves, left - 3 + depth / 2, ridge, peak + 1, ridge, right + 1, eaves)
                .Fill(left - 3 + depth / 2, ridge - 1, right - left + 5, 2, tile.With(White, 35)), tile.With(Soot, 65));
    }

    /// <summary>A roof that slopes to all sides.</summary>
    public static Canvas HipRoof(this Canvas home, int left, int eaves, int right, int depth, int rise, Colour tile) =>
        home.Group(roof =>
    {
        var (ridge, from, to) = (eaves - rise, left + rise + 1, right - rise + depth / 2);
        var tiles = Tiles(tile, eaves);
        roof.Shape(Surface.Of((x, y) => tiles[x, y + (x - right) / 2].With(Hair0, 32)), right + 2, eaves, to, ridge, to + 3,
            ridge, right + depth + 4, eaves - depth / 2 - 1)
            .Shape(tiles, left - 4, eaves, from, ridge, to + 1, ridge, right + 3, eaves)
            .Line(to, ridge, right + 2, eaves - 1, tile.With(White, 35))
            .Fill(from, ridge - 1, to - from + 2, 1, tile.With(White, 35));
    }, tile.With(Soot, 65));

    /// <summary>A flat roof seen from above.</summary>
    public static Canvas FlatRoof(this Canvas home, int left, int top, int right, int depth, Colour colour) =>
        home.Group(roof => roof
        .Shape(colour.With(Hair0, 30), left - 1, top, left - 1, top - 2, right + depth + 1, top - 2 - depth / 2,
            right + depth + 1, top - depth / 2, right + 1, top)
        .Shape(colour.With(White, 35), left - 1, top - 2, left + depth - 1, top - 2 - depth / 2, right + depth + 1,
            top - 2 - depth / 2, right + 1, top - 2)
        .Fill(left - 1, top - 2, right - left + 2, 2, colour), Stone0);

    /// <summary>A window of sliding panes, with curtains if they are given a colour.</summary>
    public static Canvas Window(this Canvas home, int x, int y, int width, int height, Colour frame, Colour curtains = default)
    {
        home.Shade(x, y + height, width + 1, 1).Fill(x, y, width, height, frame);
        var glass = home.Part(x + 1, y + 1, width - 2, height - 2)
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
        home.Stamp(x, y, "f=stone0 b=water1", "....ff ..ffbf ffbbbf fbbbbf fbbbff fbff.. ff....");

    public static Canvas Railing(this Canvas home, int x, int y, int width, int height, Colour colour)
    {
        for (var bar = x; bar < x + width; bar += 3)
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
