using static form.GameForm;

namespace form;

/// <summary>A facility type as windows show it. Buildings have a sheet of their own with add-ons; plants and the farm are one
/// piece of a shared sheet; paths, lawn and pond are ground tiles. Each routine draws only the kinds that it names.</summary>
internal static class FacilityPicture
{
    public const int OnSeasonSheet = -12, OnSmallThingsSheet = -13;
    public const int SmallThingsSheet = 13;
    private const int TileWidth = 60, TileHeight = 29;

    public static bool IsBuilding(int typeSlot) => KentikuGraph[typeSlot] >= 0;

    public static bool IsPlant(int typeSlot) => KentikuGraph[typeSlot] is OnSeasonSheet or OnSmallThingsSheet;

    /// <summary>A building whose footprint is centred on <paramref name="centreX"/> and ends at
    /// <paramref name="baseY"/>.</summary>
    public static void Draw(Graphics g, int typeSlot, int centreX, int baseY, float scale = 1)
    {
        // A footprint of two cells lies half a cell to one side of its anchor.
        int shift = KentikuKatati[typeSlot] switch { Footprint.AlongX => 15, Footprint.AlongY => -15, _ => 0 };
        DrawAt(g, typeSlot, centreX + (int)(scale * (shift + KentikuZX[typeSlot] - KentikuHX[typeSlot] / 2)),
            baseY + (int)(scale * (KentikuZY[typeSlot] - KentikuHY[typeSlot])), scale);
    }

    /// <summary>The same within a rectangle: a building that is far wider is made smaller, and what still juts out is cut.
    /// No clip is set afterwards.</summary>
    public static void Draw(Graphics g, int typeSlot, int centreX, int baseY, (int X, int Y, int Width, int Height) clip)
    {
        const int Spare = 4;
        int width = KentikuHX[typeSlot], room = clip.Width + Spare;
        float scale = width <= room ? 1 : width * 2 / 3 <= room ? 2f / 3 : 0.5f;
        g.SetClip(clip.X, clip.Y, clip.Width, clip.Height);
        Draw(g, typeSlot, centreX, baseY, scale);
        g.ClearClip();
    }

    /// <summary>A building with its add-ons, from the top-left corner of its picture.</summary>
    public static void DrawAt(Graphics g, int typeSlot, float left, float top, float scale = 1)
    {
        if (!IsBuilding(typeSlot))
            return;

        Image sheet = imgBill[KentikuGraph[typeSlot]];
        DrawPiece(0, 0, 0, 0, KentikuHX[typeSlot], KentikuHY[typeSlot]);
        for (int i = 0; i < KenPlusMax; i++)
        {
            if (KenPlusPoint[i] == KentikuPoint[typeSlot])
                DrawPiece(KenPlusX[i], KenPlusY[i], KenPlusCX[i], KenPlusCY[i], KenPlusWX[i], KenPlusWY[i]);
        }

        void DrawPiece(int x, int y, int sourceX, int sourceY, int width, int height) =>
            g.DrawScaledImage(sheet, left + scale * x, top + scale * y, scale * width, scale * height, sourceX, sourceY, width,
                height);
    }

    /// <summary>Sky and grass for facilities to stand on, 64 pixels high and at most 196 wide.</summary>
    public static void DrawGround(Graphics g, int x, int y, int width)
    {
        Piece ground = InterfaceSheet.SkyOverGrass;
        Piece edge = ground with { SourceX = ground.SourceX + ground.Width - 1, Width = 1 };
        ground.Cut(width - 1).Draw(g, x, y);
        edge.Draw(g, x + width - 1, y);
    }

    /// <summary>A plant or the farm, standing on <paramref name="baseY"/>.</summary>
    public static void DrawPlant(Graphics g, int typeSlot, int left, int baseY)
    {
        if (!IsPlant(typeSlot))
            return;

        Image sheet = KentikuGraph[typeSlot] == OnSeasonSheet ? imgSeason : imgBill[SmallThingsSheet];
        short[] source = KentikuShort[typeSlot];
        int height = KentikuHY[typeSlot];
        if (KentikuGraph[typeSlot] == OnSeasonSheet)
            GroundLayer.Bare.Draw(g, left, baseY - Projection.TileHeight);
        g.DrawImage(sheet, left, baseY - height, source[0], source[1], KentikuHX[typeSlot], height);
    }

    /// <summary>The ground tile of a path, the lawn, the pond, the demolition tool or the land works, which show a slope. False for
    /// a type that has none.</summary>
    public static bool DrawTile(Graphics g, int typeSlot, int left, int top)
    {
        const int LandWork = -4, RisingRight = 1;
        if (KentikuGraph[typeSlot] == LandWork)
        {
            GroundLayer.Slope(RisingRight).Draw(g, left, top);
            return true;
        }

        (Image? sheet, int x, int y) = KentikuGraph[typeSlot] switch
        {
            -1 or -8 => (imgRoad[0], 0, 29),
            -2 or -17 => (imgRoad[0], 60, 116),
            -3 => (imgRoad[1], 60, 0),
            -5 => (imgRoad[0], 0, 116),
            -6 => (imgRoad[3], 0, 0),
            -7 => (imgRoad[4], 0, 0),
            -9 => (imgGrass, 60, 0),
            -15 => (imgRoad[0], 60, 29),
            _ => (null, 0, 0),
        };
        if (sheet is null)
            return false;

        g.DrawImage(sheet, left, top, x, y, TileWidth, TileHeight);
        return true;
    }
}
