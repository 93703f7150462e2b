namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using static DataBuilder.Kit.Palette;

/// <summary>The title's landscape: the foothill with the school at its foot, a path for pupils who walk by, a meadow.
/// </summary>
public static class Background
{
    public const int Size = 240;

    /// <summary>Where the hill's crest begins, over the whole width. The logo rises from behind it.</summary>
    public const int HillTop = 78;

    /// <summary>The settled logo reaches down to row 112; the tower begins right below it.</summary>
    private const int _schoolFoot = 181;

    /// <summary>The country goes on this far at each side of the picture. Places count from the picture's left edge.</summary>
    private const int _side = Size;

    /// <summary>Tufts and flowers on each part of the meadow.</summary>
    private const int _tufts = 70;

    /// <summary>Some whole rounds of tulip colours.</summary>
    private const int _tulipRound = 60;

    private const int _meadow = 179;
    private const int _pathTop = 186;
    private const int _pathBottom = 200;

    [Sheet("title", 0)]
    internal static void Draw(Canvas sheet) => sheet.Draw(Country().Part(_side, 0, Size, Size), 0, 0);

    /// <summary>What a wide window shows left and right of the picture.</summary>
    [Sheet("title", 3)]
    internal static void Sides(Canvas sheet)
    {
        var country = Country();
        sheet.Draw(country.Part(0, 0, _side, Size), 0, 0).Draw(country.Part(_side + Size, 0, _side, Size), _side, 0);
    }

    /// <summary>Everything below the sky. Nothing rises above <see cref="HillTop"/>, because the logo is drawn behind a copy
    /// that begins there.</summary>
    public static Canvas Landscape() => Land().Part(_side, 0, Size, Size);

    private static Canvas Country()
    {
        var country = new Canvas(_side + Size + _side, Size);
        Sky.Draw(country, 92);
        Cloud(22, 38, (0, 0, 9), (12, -3, 12), (27, 0, 9), (-12, 0, 6));
        Cloud(198, 30, (0, 0, 8), (13, -4, 12), (28, 0, 10), (-11, 0, 5));
        Cloud(56, 12, (0, 0, 5), (8, -1, 7), (16, 0, 4));
        Cloud(178, 8, (0, 0, 4), (7, -1, 6), (14, 0, 4));
        Cloud(-58, 20, (0, 0, 7), (11, -2, 10), (23, 0, 7));
        Cloud(-150, 46, (0, 0, 9), (13, -4, 12), (28, 0, 9), (-12, 0, 6));
        Cloud(282, 48, (0, 0, 6), (9, -2, 9), (20, 0, 6));
        Cloud(362, 24, (0, 0, 9), (12, -3, 11), (26, 0, 8), (-11, 0, 5));
        return country.Draw(Land(), 0, 0);

        void Cloud(int x, int y, params (int X, int Y, int Radius)[] balls) => Sky.Cloud(country, _side + x, y, balls);
    }

    private static Canvas Land()
    {
        var land = new Canvas(_side + Size + _side, Size);
        Hill(land);
        land.Fill(0, _meadow, land.Width, 3, Leaf2).Fill(0, _meadow + 3, land.Width, Size - _meadow - 3, Leaf3);
        land.Draw(SchoolFront.Draw(), _side + 25, _schoolFoot - SchoolFront.Foot);
        Path(land);
        Meadow(land);
        foreach (var (x, y) in new[]
                 {
                     (-24, 140), (204, 140), (-112, 139), (-205, 141), (286, 140), (392, 139),
                     (4, 147), (176, 147), (-78, 146), (-166, 148), (252, 148), (342, 146), (430, 148),
                 })
            land.Draw(CherryTree(), _side + x, y);
        return land;
    }

    /// <summary>The row of the hill's edge, between 78 and 88.</summary>
    private static int Crest(int x) => (int)Math.Round(83 - 4.5 * Math.Sin((x - 30) / 38.0));

    private static void Hill(Canvas sheet)
    {
        for (var x = -_side; x < Size + _side; x++)
        {
            var crest = Crest(x);
            for (var y = crest; y < _meadow; y++)
            {
                // Fields lie round the hill in waves.
                var wave = y - 78 - 6 * Math.Sin(x / 27.0) - 4 * Math.Sin(x / 11.0 + 2);
                var isLight = y >= crest + 8 && (int)(wave + 300) / 13 % 2 == 0;
                sheet[_side + x, y] = y == crest ? Leaf4 : y < crest + 3 || isLight ? Leaf3 : Leaf2;
            }
        }

        var number = 0;
        foreach (var (x, y) in new[]
                 {
                     (8, 112), (24, 110), (41, 114), (200, 111), (217, 109), (233, 113),
                     (-14, 110), (-62, 108), (-80, 113), (-128, 116), (-186, 110), (-203, 113),
                     (256, 110), (301, 115), (318, 111), (377, 108), (421, 112), (439, 115),
                 })
            Shrub(sheet, _side + x, y, number++ % 3 == 1 ? Leaves.Cherry : Leaves.Spring, number);
    }

    private static void Shrub(Canvas sheet, int x, int y, Leaves leaves, int seed)
    {
        var shrub = new Canvas(40, 34);
        Foliage.Crown(shrub, leaves, seed, [new(20, 15, 10, 8), new(15, 18, 7, 6), new(25, 18, 7, 6)], stepX: 5, stepY: 3);
        sheet.Draw(shrub, x - 20, y - 24);
    }

    private static void Path(Canvas sheet)
    {
        for (var x = -_side; x < Size + _side; x++)
        {
            var top = _pathTop + Scatter.At(x / 4, 1, 3, 2);
            var bottom = _pathBottom - Scatter.At(x / 4, 2, 3, 2);
            for (var y = top; y <= bottom; y++)
            {
                var isDark = y < top + 2 || y > bottom - 2 || Scatter.At(x / 3, y, 6, 31) == 0;
                sheet[_side + x, y] = isDark ? Soil2 : Soil3;
            }
        }
    }

    private static void Meadow(Canvas sheet)
    {
        for (var number = 0; number < 3 * _tufts; number++)
        {
            // The picture first, then its sides.
            var part = number < _tufts ? _side : number < 2 * _tufts ? 0 : _side + Size;
            var x = part + Scatter.At(number, 5, 9, Size);
            var y = _pathBottom + 4 + Scatter.At(number, 6, 9, 34);
            switch (Scatter.At(number, 7, 9, 6))
            {
                case < 3:
                    sheet.Draw(Pattern.Draw("g.g\n.g.", "g=leaf2"), x, y);
                    break;
                case 3:
                    sheet.Fill(x, y, 2, 1, Leaf4);
                    break;
                case var kind:
                    sheet.Draw(Pattern.Draw(".f.\nfyf\n.f.", kind == 4 ? "f=white y=gold2" : "f=pink1 y=gold2"), x, y);
                    break;
            }
        }

        for (var row = 0; row < 2; row++)
        {
            for (var number = -24; number < 50; number++)
            {
                var x = number * 10 - 6 + row * 5 + Scatter.At(number, row, 77, 3);
                var y = 223 + row * 8 + Scatter.At(number, row, 78, 3);
                sheet.Draw(FlowerBed.Tulip(number + row * 2 + _tulipRound), _side + x, y);
            }
        }
    }

    private static Canvas CherryTree()
    {
        var tree = new Canvas(60, 48);
        Trees.CherryAlone(tree);
        return tree;
    }
}
