namespace form;

/// <summary>A rectangle of a picture sheet and its place, on the map or in a window. Without a sheet it shows nothing.</summary>
internal readonly record struct Piece(Image? Sheet, int SourceX, int SourceY, int Width, int Height, int X = 0, int Y = 0)
{
    public Piece Moved(int dx, int dy) => this with { X = X + dx, Y = Y + dy };

    /// <summary>So much of the piece, from its top left.</summary>
    public Piece Cut(int width, int? height = null) => this with { Width = width, Height = height ?? Height };

    /// <summary>Whether the picture shows at a pixel, or is clear there.</summary>
    public bool Covers(int x, int y) => Sheet is not null && x >= X && y >= Y && x < X + Width && y < Y + Height
        && Sheet.GetPixel(SourceX + x - X, SourceY + y - Y).a > 0;

    /// <summary>Draws the piece, moved by (dx, dy).</summary>
    public void Draw(Graphics g, int dx, int dy)
    {
        if (Sheet is not null)
            g.DrawImage(Sheet, X + dx, Y + dy, SourceX, SourceY, Width, Height);
    }
}
