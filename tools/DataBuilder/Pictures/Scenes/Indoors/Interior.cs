using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>What the rooms share: floors, windows with a view, daylight, clocks and plants.</summary>
public static class Interior
{
    public const int Width = Scenery.Width, Height = Scenery.Height;

    /// <summary>The row towards which the joints of floors run.</summary>
    private const double VanishingRow = -14;

    public static readonly Colour Sunlight = Butter.WithAlpha(95);

    /// <summary>Lays a floor from a row down. <paramref name="tile"/> gives the colour of a place, counted in tiles of the given
    /// width to the right and towards the viewer.</summary>
    public static void Floor(Canvas room, int top, double tileWidth, double rows, Func<int, int, Colour> tile,
        Colour joint = default)
    {
        double Nearness(int y) => (y + 0.5 - VanishingRow) / (top - VanishingRow);
        int Row(int y) => (int)Math.Floor(rows * (1 - 1 / Nearness(y)) / (1 - 1 / Nearness(Height)));
        int Column(int x, int y) => (int)Math.Floor((x + 0.5 - Width / 2) / Nearness(y) / tileWidth + 100);
        room.Each((x, y, old) => y < top ? old
            : !joint.IsNone && (Row(y) != Row(y + 1) || Column(x, y) != Column(x + 1, y)) ? joint
            : tile(Column(x, y), Row(y)));
        room.Shade(0, top, Width, 2);
    }

    /// <summary>Boards that run from left to right, each of its own length and tone.</summary>
    public static void Boards(Canvas room, int top, int bottom, Colour wood, Colour joint)
    {
        for (int y = top, depth = 3, row = 0; y < bottom; y += depth, depth += ++row % 2)
        {
            for (int x = -Scatter.At(row, 0, 3, 30); x < Width;)
            {
                int length = 26 + 4 * row + Scatter.At(x, row, 4, 22);
                Colour tone = wood.With(joint, 11 * Scatter.At(x, row, 5, 3));
                int height = Math.Min(depth, bottom - y);
                room.Fill(x, y, length, height, tone.With(joint, 60)).Fill(x + 1, y, length - 1, height - 1, tone)
                    .Fill(x + 5 + Scatter.At(x, row, 6, 14), y + depth / 2 - 1, 7, 1, tone.With(joint, 22));
                x += length;
            }
        }

        room.Shade(0, top, Width, 2);
    }

    /// <summary>Upright panels between a rail and a skirting board.</summary>
    public static void Wainscot(Canvas room, int top, int foot, Colour wood)
    {
        room.Fill(0, top, Width, foot - top, wood);
        for (int x = 3; x < Width; x += 7)
            room.Fill(x, top, 1, foot - top, wood.With(Wood1, 22));
        room.Fill(0, top, Width, 1, wood.With(Butter, 60)).Fill(0, top + 1, Width, 1, wood.With(Wood1, 45))
            .Fill(0, foot - 3, Width, 1, wood.With(Butter, 30)).Fill(0, foot - 2, Width, 2, wood.With(Wood1, 55));
    }

    /// <summary>What the windows look out on, pale with distance. It is as large as the room, so that it runs on from one pane to
    /// the next.</summary>
    public static Canvas View(int horizon, params (int X, Leaves Leaves)[] trees)
    {
        Canvas view = Blank(Width, Height);
        Scenery.DaySky(view, horizon);
        Scenery.Cloud(view, 14, horizon - 17, 22);
        Scenery.Cloud(view, 124, horizon - 16, 24);
        Scenery.Ridge(view, Scenery.FarHill, horizon - 6, horizon - 11, horizon - 5, horizon - 9, horizon - 12, horizon - 6);
        Scenery.Wood(view, 0, Width, horizon, Leaf2);
        view.Fill(0, horizon, Width, Height - horizon, Leaf3);
        foreach ((int x, Leaves leaves) in trees)
            Scenery.Tree(view, x, horizon + 9, 11, leaves, x);
        return view.Tint(White, 16);
    }

    /// <summary>A window of several panes over a sill.</summary>
    public static void Window(Canvas room, Canvas view, int x, int y, int width, int height, int panes, Colour frame)
    {
        room.Fill(x - 2, y - 2, width + 4, height + 4, frame.With(Wood0, 60)).Fill(x - 1, y - 1, width + 2, height + 2, frame)
            .Draw(view.Part(x, y, width, height), x, y).Shade(x, y, width, 1).Fill(x, y + height / 4, width, 1, frame);
        for (int pane = 1; pane < panes; pane++)
            room.Fill(x + pane * width / panes, y, 1, height, frame).Shade(x + pane * width / panes + 1, y, 1, height);
        room.Fill(x - 3, y + height + 1, width + 6, 1, frame.With(White, 40))
            .Fill(x - 3, y + height + 2, width + 6, 1, frame.With(Wood0, 60)).Shade(x - 2, y + height + 3, width + 5, 1);
    }

    /// <summary>The light of a window on the floor, in two panes' rows.</summary>
    public static void Daylight(Canvas room, int x, int y, int width, int depth)
    {
        for (int row = 0; row < depth; row++)
        {
            if (row != depth * 2 / 3)
                room.Tint(x + row, y + row, width, 1, Butter, 46);
        }
    }

    public static void Clock(Canvas room, int x, int y) => room.Shadow(x + 1, y + 1, 11, 11).Stamp(x, y,
        "o=wood1 w=white W=stone3 k=soot r=red1 g=stone1", """
        ...ooooo...
        ..oWWgWWo..
        .oWwwkwwwo.
        oWwwwkwwwwo
        oWwwwkwwwwo
        ogwwwrkkwgo
        oWwwwwwwwwo
        oWwwwwwwwwo
        .owwwwwwwo.
        ..owwgwwo..
        ...ooooo...
        """);

    /// <summary>A bay tree in a glazed pot, by the middle of its foot.</summary>
    public static void Plant(Canvas room, int x, int foot)
    {
        room.Shadow(x - 6, foot - 2, 14, 4).Fill(x, foot - 14, 1, 8, Soil0);
        Foliage.Crown(room, Leaves.Spring, 8, [new(x, foot - 19, 7, 7)], 4, 3);
        room.Thing(x - 4, foot - 7, "P=blue3 p=blue2 q=blue1", "PPPPpppqq qqqqqqqqq .PPpppqq. .PPpPpqq. .Pppppqq. ..pppqq..");
    }

    /// <summary>A string of small flags between two points.</summary>
    public static void Bunting(Canvas room, int x0, int x1, int y, int sag, params Colour[] flags) =>
        Strokes.Hang(x0, y, x1, y, sag, (column, row) => room.Fill(column, row, 1, 1, Stone1)
            .Fill(column, row + 1, 1, (column % 6) switch { 0 => 0, 3 => 5, 2 or 4 => 3, _ => 1 },
                flags[column / 6 % flags.Length]));

    /// <summary>A sheet of paper pinned up, with lines of writing.</summary>
    public static void Notice(Canvas room, int x, int y, int width, int height, Colour paper)
    {
        room.Shade(x + 1, y + 1, width, height).Fill(x, y, width, height, paper).Fill(x + width / 2, y, 1, 1, Red1);
        for (int row = 2; row < height - 1; row += 2)
            room.Fill(x + 1, y + row, width - 2 - Scatter.At(x, row, 1, 3), 1, paper.With(Navy, 40));
    }

    /// <summary>The folds of a hanging cloth, by the column.</summary>
    public static Colour Fold(Colour cloth, int x) => (x % 7) switch
    {
        0 => cloth.With(Violet0, 45),
        1 or 6 => cloth.With(Violet0, 20),
        3 => cloth.With(Honey, 28),
        _ => cloth,
    };
}
