using DataBuilder.Kit;
using DataBuilder.Pictures;
using DataBuilder.Pictures.Land;
using DataBuilder.Tables;
using form;
using static DataBuilder.Kit.Canvas;
using static form.GameForm;
using Image = moriv.vanta.ui.Image;

namespace SchoolPrint;

/// <summary>The campus of the running game in one picture, in any season. The game says which pieces lie where; only the
/// painting is done here, so that no window is needed.</summary>
internal sealed class MapPicture
{
    private const int Margin = 30;

    /// <summary>The sheets for which the game's picture places hold stand-ins.</summary>
    private readonly Dictionary<Image, Canvas> canvases_ = [];

    public MapPicture(SheetBook sheets, Season season)
    {
        imgSeason = StandIn("season", (int)season);
        imgFence = StandIn("map", 0);
        imgGrass = StandIn("map", 1 + (int)season);
        for (int i = 0; i < imgRoad.Length; i++)
            imgRoad[i] = StandIn("map", (season == Season.Winter && i is >= 1 and <= 3 ? 10 : 5) + i);
        foreach (Sheet sheet in sheets.Table("bill").Sheets)
            imgBill[sheet.Number!.Value] = StandIn("bill", sheet.Number.Value);

        Image StandIn(string archive, int number)
        {
            var image = new Image();
            canvases_[image] = sheets[archive, number];
            return image;
        }
    }

    public Canvas Draw()
    {
        // The starting facilities get their pictures in the first tick.
        Construction.Step();
        RefreshObjects();
        ObjectLayer.Sort();

        int cells = MapMaxX + MapMaxY;
        Canvas screen = Blank(Cells.StepAcross * cells + 2 * Margin, Cells.StepDown * (cells + 2) + 3 * Margin)
            .Fill(Colour.Rgb(106, 221, 246));
        GroundLayer.Walk(screen, Paint);
        GroundDressing.Walk(screen, Paint);
        foreach (short slot in ObjectLayer.Order)
        {
            if (ObjecEnabled[slot] == 1 && ObjecVisible[slot] == 1)
                Paint(screen, ObjectLayer.PictureOf(slot));
        }

        return screen;
    }

    private void Paint(Canvas screen, Piece piece)
    {
        if (piece.Sheet is null)
            return;
        screen.Draw(canvases_[piece.Sheet].Part(piece.SourceX, piece.SourceY, piece.Width, piece.Height),
            Margin + piece.X - Cells.PixelX(0, MapMaxY - 1), 2 * Margin + piece.Y);
    }
}
