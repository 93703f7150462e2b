using System.Collections.Generic;
using System.Linq;
using DataBuilder.Kit;
using DataBuilder.Pictures;
using DataBuilder.Pictures.Screens;
using static form.GameForm;

namespace SchoolPrint;

/// <summary>The campus of the running game in one picture, drawn with the game's own sheets in their spring dress.</summary>
sealed class MapPicture(SheetBook sheets)
{
    private const int Margin = 30;

    private readonly Canvas season_ = sheets["season", 0];
    private readonly Canvas floors_ = sheets["map", 5];
    private readonly Canvas lawn_ = sheets["map", 1];
    private readonly Canvas pond_ = sheets["map", 6];
    private readonly Canvas slopes_ = sheets["map", 7];
    private readonly Canvas footpath_ = sheets["map", 8];
    private readonly Canvas ramps_ = sheets["map", 9];

    public Canvas Draw()
    {
        var (left, top) = (30 * (MapMaxY - 4) + Margin, Margin);
        var screen = new Canvas(30 * (MapMaxX + MapMaxY - 8) + 2 * Margin, 15 * (MapMaxX + MapMaxY - 8) + 2 * Margin + 15)
            .Fill(Colour.Rgb(106, 221, 246));
        for (var y = 2; y < MapMaxY - 2; y++)
        {
            for (var x = 2; x < MapMaxX - 2; x++)
            {
                if (Ground(x, y) is var (picture, drop))
                    screen.Draw(picture, left + 30 * (x - y), top + 15 * (x + y - 4 - MapTakasa[x][y] / 20) + drop);
            }
        }

        foreach (var (picture, x, y, _) in Standing().OrderBy(standing => standing.Depth))
            screen.Draw(picture, left + x, top - 60 + y);
        return screen;
    }

    /// <summary>A cell's ground and how far it is drawn below the flat cell's place.</summary>
    private (Canvas Picture, int Drop)? Ground(int x, int y)
    {
        int tile = MapData[x][y], slope = MapTakasa[x][y] % 20;
        if (MapIndex[x][y] == 3)
            return null;
        if (MapIndex[x][y] == 2)
            return (Tile(pond_, tile), 0);
        if (MapIndex[x][y] == 0 && slope > 0)
            return (slopes_.Part((slope - 1) % 4 * 60, TakasaCY[slope], 60, TakasaWY[slope]), TakasaZY[slope]);
        if (slope == 0)
            return (Flat(tile, x, y), 0);
        return tile / 20 == 3
            ? (footpath_.Part(TakasaMyCX[slope], TakasaMyCY[slope], 60, TakasaMyWY[slope]), TakasaMyZY[slope])
            : (ramps_.Part(tile / 20 == 2 ? 60 : 0, TakasaMy3CY[slope], 60, TakasaMy3WY[slope]), TakasaMy3ZY[slope]);
    }

    private Canvas Flat(int tile, int x, int y) => (tile / 20) switch
    {
        1 => season_.Part(60, tile == 20 ? 29 : 58, 60, 29),
        2 => floors_.Part(0, 116, 60, 29),
        3 => Tile(footpath_, tile - 60),
        5 or 7 => floors_.Part(tile < 120 ? 0 : 60, x % 2 == 1 ? 29 : y % 2 == 1 ? 58 : 87, 60, 29),
        6 => Tile(lawn_, tile - 120),
        _ => season_.Part(60, 0, 60, 29),
    };

    private static Canvas Tile(Canvas sheet, int tile) => sheet.Part(tile % 4 * 60, tile / 4 * 29, 60, 29);

    /// <summary>Facilities, fences and walls by depth.</summary>
    private IEnumerable<(Canvas Picture, int X, int Y, int Depth)> Standing()
    {
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1)
                continue;
            int x = BillPointX[bill], y = BillPointY[bill];
            var picture = Facility(BillKentiku[bill]);
            yield return (picture, 30 * (x - y) + 30 - picture.Width / 2,
                15 * (x + y - MapTakasa[x][y] / 20) + 29 - picture.Height, 15 * (x + y) + 10);
        }

        Canvas fences = sheets["map", 0], walls = sheets["bill", 21];
        for (var i = 0; i < ObjecMax; i++)
        {
            if (ObjecEnabled[i] == 1 && ObjecSyurui[i] is 3 or 4)
            {
                yield return ((ObjecSyurui[i] == 3 ? walls : fences).Part(ObjecCX[i], ObjecCY[i], ObjecWX[i], ObjecWY[i]),
                    ObjecX[i], ObjecY[i], ObjecY[i] + ObjecSY[i]);
            }
        }
    }

    private Canvas Facility(int type) => KentikuGraph[type] switch
    {
        -12 => season_.Part(KentikuShort[type][0], KentikuShort[type][1], KentikuHX[type], KentikuHY[type]),
        -13 => sheets["bill", 13].Part(KentikuShort[type][0], KentikuShort[type][1], KentikuHX[type], KentikuHY[type]),
        var sheet => Facilities.Assemble(sheets, sheet),
    };
}
