using static form.GameForm;

namespace form;

/// <summary>What walls and fences share. A piece is a drawable object on one edge of one cell. Nobody edits pieces: after a
/// change of the map those of the block around the cell are made anew.</summary>
internal static class EdgePieces
{
    /// <summary>Shift from the usual place on the edge, source rectangle, depth offset.</summary>
    public readonly record struct Piece(int ShiftX, int ShiftY, int CX, int CY, int WX, int WY, int SY);

    // By side, clockwise from the upper right: the neighbour, and the piece's place from the corner of the cell's tile.
    private static readonly (int X, int Y)[] SideNeighbours = [(0, -1), (1, 0), (0, 1), (-1, 0)];
    private static readonly (int X, int Y)[] SidePlaces     = [(29, -19), (28, -4), (-1, -4), (-2, -19)];

    private static readonly int[] SideOrder = [3, 0, 1, 2];

    /// <summary>The edges between a cell and its neighbours along x run along y.</summary>
    public static bool IsAlongY(int side) => side is 1 or 3;

    public static bool IsOpen(int x, int y) => MapIndex[x][y] == Ground.Free || Cells.TypeAt(x, y)
        is FacilityId.Woods or FacilityId.SmallTree or FacilityId.CherryTree or FacilityId.CuriousTree or FacilityId.FlowerBed;

    /// <summary>Whether nothing is built beyond the edge, and the edge isn't the steep one of a ramp.</summary>
    public static bool HasOpenEdge(int x, int y, int side)
    {
        bool isSteep = Cells.SlopeCode(x, y) is var slope && (IsAlongY(side) ? slope is 2 or 4 : slope is 1 or 3);
        return !isSteep && IsOpen(x + SideNeighbours[side].X, y + SideNeighbours[side].Y);
    }

    public static int RebuildPieces(int aroundX, int aroundY, int kind, Func<int, int, int[]> sidesOf,
        Func<int, int, int, Piece> picture)
    {
        if (!Cells.IsPlayable(aroundX, aroundY))
            return 0;

        RemovePieces(aroundX, aroundY, kind);
        int made = 0;
        for (int x = aroundX - 1; x <= aroundX + 1; x++)
        {
            for (int y = aroundY - 1; y <= aroundY + 1; y++)
            {
                if (Cells.SlopeCode(x, y) > Cells.LastRamp)
                    continue;
                int[] sides = sidesOf(x, y);
                foreach (int side in SideOrder)
                {
                    if (sides[side] == 1 && AddPiece(x, y, side, kind, picture(x, y, side)))
                        made = 1;
                }
            }
        }

        return made;
    }

    private static void RemovePieces(int aroundX, int aroundY, int kind)
    {
        for (int i = 0; i < ObjecEnabled.Length; i++)
        {
            if (ObjecEnabled[i] >= 1 && ObjecSyurui[i] == kind
                && Math.Abs(ObjecTX[i] - aroundX) <= 1 && Math.Abs(ObjecTY[i] - aroundY) <= 1)
                ObjecEnabled[i] = 0;
        }
    }

    /// <summary>A full campus goes without the piece.</summary>
    private static bool AddPiece(int x, int y, int side, int kind, Piece piece)
    {
        int slot = Objects.FirstFree();
        if (slot < 0)
            return false;

        ObjecEnabled[slot] = 1;
        ObjecVisible[slot] = 1;
        ObjecKentiku[slot] = 0;
        ObjecSyurui[slot] = (sbyte)kind;
        ObjecBill[slot] = (short)BillIndex;
        ObjecTX[slot] = (short)x;
        ObjecTY[slot] = (short)y;
        ObjecX[slot] = (short)(Cells.PixelX(x, y) + SidePlaces[side].X + piece.ShiftX);
        ObjecY[slot] = (short)(Cells.PixelY(x, y) + SidePlaces[side].Y + piece.ShiftY);
        ObjecCX[slot] = (short)piece.CX;
        ObjecCY[slot] = (short)piece.CY;
        ObjecWX[slot] = (short)piece.WX;
        ObjecWY[slot] = (short)piece.WY;
        ObjecSY[slot] = (short)piece.SY;
        ObjecMax = Math.Max(ObjecMax, slot + 1);
        ObjecRefresh = 1;
        return true;
    }
}
