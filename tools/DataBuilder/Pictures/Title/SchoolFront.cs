namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The school from the front: two wings with tiled roofs and a clock and bell tower between them.</summary>
public static class SchoolFront
{
    public const int Width = 176;

    /// <summary>The row on which the building stands; it is as high as this.</summary>
    public const int Foot = 62;

    private const int _middle = Width / 2, _towerWidth = 28, _towerX = _middle - _towerWidth / 2;
    private const int _wallX = 5, _wallWidth = Width - 2 * _wallX, _eaves = 32, _towerEaves = 13;
    private const int _windowStep = 11;

    /// <summary>Each window, floor by floor: . plain, c curtains, o open, f flowers, b a boy, g a girl.</summary>
    private static readonly string[] _windows = ["c.b.oc" + "c.og.c", "..f.f." + ".f.fc."];

    private static readonly Canvas
        _window = Pattern.Draw("""
            ooooooooo
            obbbwbbbo
            oLLawLaao
            oLaawaaao
            owwwwwwwo
            oaaLwaaLo
            oaLawaLao
            ooooooooo
            """, "o=wood2 b=water1 a=water2 L=water3 w=white"),
        _curtains = Pattern.Draw("yyy.yyy\nyy...yy\ny.....y\nd.....d\ny.....y\ny.....y", "y=butter d=straw"),
        _flowers = Pattern.Draw(".r.gpg.y.\ngglrglpgg\nsssssssss\n.SSSSSSS.",
            "r=red1 p=pink1 y=gold2 g=leaf1 l=leaf2 s=soil1 S=soil0"),
        _boy = Pattern.Draw(".hhhh.s\nhhhhhhs\nhesseh.\n.ssss.b\nbbwwbbb", "h=hair3 s=skin2 e=wood0 b=blue1 w=white"),
        _girl = Pattern.Draw(".hhhh.\nhhhhhh\nhesseh\nhssssh\nwwrrww", "h=gold1 s=skin2 e=wood0 r=red1 w=white"),
        _dormer = Pattern.Draw("""
            .......RR.......
            .....RRrrdd.....
            ...RRrrDDrrdd...
            .RRrrDDssDDrrdd.
            RrrDDsoooosDDrdd
            DDDccoLLaaoccDDD
            ..cccoLaaaoccsd.
            ..cccoaaaLoccsd.
            ..cccooooooccsd.
            ..DDDDDDDDDDDD..
            """, "R=red3 r=red2 d=red1 D=red0 c=cream s=wood5 o=wood2 a=water2 L=water3"),
        _belfry = Pattern.Draw("""
            ....ssssss....
            ..ssnnnnnnss..
            .snnnnggnnnns.
            .snnnYyygnnns.
            snnnYwyyygnnns
            snnnYwyyygnnns
            snnnYyyyygnnns
            snnnYyyyygnnns
            snnYYyyyyggnns
            snbggggggggbns
            sbbbbbyybbbbbs
            sbbbbbbbbbbbbs
            """, "s=wood3 n=navy b=blue1 y=gold2 Y=gold3 g=gold1 w=white"),
        _clock = Pattern.Draw("""
            ....oooo....
            ..oossssoo..
            .oswwwkwwwo.
            .oswwwkwwwo.
            oswwwwkwwwwo
            oswwwwkwwwwo
            oswkkkrwwwwo
            oswwwwwwwwwo
            .owwwwwwwwo.
            .owwwwwwwwo.
            ..oowwwwoo..
            ....oooo....
            """, "o=wood2 s=stone3 w=white k=soot r=red1"),
        _porch = Pattern.Draw("""
            ....RRRRRRRRRRRRRRRR....
            ..RRrrrdrrrdrrrdrrrddd..
            RRrrrdrrrdrrrdrrrdrrrddd
            DDDDDDDDDDDDDDDDDDDDDDDD
            .sssssooooooooooooosssss
            ..wtssobbbboobbbbosswt..
            ..wtcsoLLaaooLLaaoscwt..
            ..wtccoLaaaooLaaaoccwt..
            ..wtccoaaaaooaaaaoccwt..
            ..wtccoaaLayyaaLaoccwt..
            ..wtccooooooooooooccwt..
            ..wtccoeeeeooeeeeoccwt..
            ..wtccoeeeeooeeeeoccwt..
            .wwttWWWWWWWWWWWWWWwwtt.
            .SSSSSSSSSSSSSSSSSSSSSS.
            WWWWWWWWWWWWWWWWWWWWWWWW
            """, "R=red3 r=red2 d=red1 D=red0 s=wood5 c=paper w=white t=stone2 o=wood1 e=wood3 b=water1 a=water2 L=water3 "
            + "y=gold2 W=stone3 S=stone2");

    public static Canvas Draw()
    {
        var picture = new Canvas(Width, Foot + 2);
        Wings(picture);
        Roof(picture);
        picture.Draw(_dormer, 31, _eaves - 12).Draw(_dormer, Width - 47, _eaves - 12);
        Tower(picture);
        Spire(picture);
        Ivy(picture);
        return picture.Outlined(Wood1);
    }

    private static void Wings(Canvas picture)
    {
        picture.Fill(_wallX, _eaves, _wallWidth, Foot - _eaves, Cream).Fill(_wallX, _eaves, 2, Foot - _eaves, Paper)
            .Fill(_wallX + _wallWidth - 2, _eaves, 2, Foot - _eaves, Soil3)
            // The tower's shadow falls on the right wing.
            .Fill(_towerX + _towerWidth, _eaves, 4, Foot - _eaves, Soil3)
            .Fill(_wallX, _eaves, _wallWidth, 2, Soil2).Fill(_wallX, _eaves + 2, _wallWidth, 1, Soil3)
            .Fill(_wallX, _eaves + 14, _wallWidth, 1, Wood5)
            .Fill(_wallX, Foot - 3, _wallWidth, 3, Stone2).Fill(_wallX, Foot - 3, _wallWidth, 1, Stone3);
        for (var joint = _wallX + 5; joint < _wallX + _wallWidth; joint += 7)
            picture.Fill(joint, Foot - 2, 1, 2, Stone1);
        for (var floor = 0; floor < _windows.Length; floor++)
        {
            for (var number = 0; number < _windows[floor].Length; number++)
            {
                var x = number < 6 ? _wallX + 3 + number * _windowStep : _towerX + _towerWidth + 2 + (number - 6) * _windowStep;
                Window(picture, x, _eaves + 4 + floor * 13, _windows[floor][number]);
            }
        }
    }

    private static void Window(Canvas picture, int x, int y, char seen)
    {
        picture.Draw(_window, x, y).Fill(x, y + 8, 9, 1, Soil3);
        if (seen is 'o' or 'b' or 'g')
            picture.Fill(x + 1, y + 1, seen == 'o' ? 3 : 7, 6, Navy);
        _ = seen switch
        {
            'c' => picture.Draw(_curtains, x + 1, y + 1),
            'f' => picture.Draw(_flowers, x, y + 6),
            'b' => picture.Draw(_boy, x + 1, y + 2),
            'g' => picture.Draw(_girl, x + 2, y + 2),
            _ => picture,
        };
    }

    /// <summary>Rows of tiles three pixels high, of which a few have weathered; hipped ends, a light ridge.</summary>
    private static void Roof(Canvas picture)
    {
        const int height = 12, top = _eaves - height - 1;
        for (var row = 0; row < height; row++)
        {
            var indent = 2 + height - 1 - row;
            for (var x = indent; x < Width - indent; x++)
            {
                var along = x + row / 3 % 2 * 2;
                var isShaded = x >= Width - indent - 3 || (x >= _middle && x < _towerX + _towerWidth + 4 + row / 3);
                var tile = row % 3 == 2 && along % 4 != 1 || along % 4 == 3 && row % 3 == 1 ? Red1
                    : row % 3 == 0 && along % 4 < 3 && Scatter.At(along / 4, row, 3, 3) == 0 ? Red3 : Red2;
                picture[x, top + row] = row == 0 || x < indent + 2 ? Red3 : isShaded ? Step(tile, -1) : tile;
            }
        }

        picture.Fill(1, _eaves - 1, Width - 2, 1, Red0);
    }

    private static void Tower(Canvas picture)
    {
        const int height = Foot - _towerEaves, right = _towerX + _towerWidth - 1;
        picture.Fill(_towerX, _towerEaves, _towerWidth, height, Paper).Fill(right - 3, _towerEaves, 3, height, Cream);
        for (var y = _towerEaves + 3; y < Foot; y += 4)
        {
            // Corner stones, long and short in turn.
            var length = y / 4 % 2 == 0 ? 4 : 2;
            picture.Fill(_towerX, y, length, 2, Soil3).Fill(right - length, y, length, 2, Wood5);
        }

        picture.Fill(_towerX, _towerEaves, 1, height, Wood3).Fill(right, _towerEaves, 1, height, Wood2)
            .Fill(_towerX, _towerEaves + 1, _towerWidth, 1, Soil2).Draw(_belfry, _middle - 7, _towerEaves + 3)
            .Fill(_towerX - 1, _towerEaves + 15, _towerWidth + 2, 1, Honey)
            .Fill(_towerX - 1, _towerEaves + 16, _towerWidth + 2, 1, Wood3)
            .Draw(_clock, _middle - 6, _towerEaves + 19).Draw(_porch, _middle - 12, Foot - 16);
    }

    /// <summary>A pointed roof with swung eaves, its left half in the light, and a golden ball.</summary>
    private static void Spire(Canvas picture)
    {
        int[] halves = [1, 2, 3, 5, 7, 9, 11, 13, 16];
        var top = _towerEaves - halves.Length;
        picture.Fill(_middle - 1, top - 3, 2, 3, Gold2).Fill(_middle, top - 2, 1, 2, Gold1);
        for (var row = 0; row < halves.Length; row++)
        {
            for (var across = -halves[row]; across < halves[row]; across++)
            {
                var tile = row % 3 == 1 && (across + 40) % 4 != 1 ? Red1 : Red2;
                picture[_middle + across, top + row] = across < 2 - halves[row] ? Red3 : across < 2 ? tile : Step(tile, -1);
            }
        }

        picture.Fill(_middle - 17, _towerEaves, 34, 1, Red0);
    }

    /// <summary>It climbs the left corner and thins out on its way.</summary>
    private static void Ivy(Canvas picture)
    {
        var leaf = Pattern.Draw("Ll\nlg", "L=leaf3 l=leaf2 g=leaf1");
        for (var up = 1; up < 25; up++)
            picture.Draw(leaf, _wallX + Scatter.At(up, 1, 5, up < 12 ? 4 : 2), Foot - 1 - up);
    }
}
