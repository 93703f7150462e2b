namespace DataBuilder.Kit;

/// <summary>A picture of pixels, or a window on one (<see cref="Part"/>). What is drawn outside its edges is cut off,
/// and pictures laid over it are blended by their alpha.</summary>
public sealed class Canvas
{
    private readonly Colour[] pixels_;
    private readonly int start_;
    private readonly int stride_;

    private Canvas(Colour[] pixels, int start, int stride, int width, int height)
    {
        pixels_ = pixels;
        start_ = start;
        stride_ = stride;
        Width = width;
        Height = height;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>A pixel; reading outside gives <see cref="Colour.None"/>, writing there does nothing.</summary>
    public Colour this[int x, int y]
    {
        get => Holds(x, y) ? pixels_[start_ + y * stride_ + x] : Colour.None;
        set
        {
            if (Holds(x, y))
                pixels_[start_ + y * stride_ + x] = value;
        }
    }

    /// <summary>An empty picture. Every file here knows the word, so painters write it alone.</summary>
    public static Canvas Blank(int width, int height) => new(new Colour[width * height], 0, width, width, height);

    /// <summary>A window on this picture: drawing on it draws here, cut at the window's edges.</summary>
    public Canvas Part(int x, int y, int width, int height)
    {
        if (x < 0 || y < 0 || x + width > Width || y + height > Height)
            throw new ArgumentException($"{x},{y},{width},{height} reaches out of a picture of {Width}x{Height}");
        return new Canvas(pixels_, start_ + y * stride_ + x, stride_, width, height);
    }

    public Canvas Copy() => Blank(Width, Height).Draw(this, 0, 0);

    public Canvas Mirrored() => Map((x, y) => this[Width - 1 - x, y]);

    public Canvas Upended() => Map((x, y) => this[x, Height - 1 - y]);

    /// <summary>Every pixel enlarged to a square.</summary>
    public Canvas Enlarged(int scale) =>
        Blank(Width * scale, Height * scale).Each((x, y, _) => this[x / scale, y / scale]);

    /// <summary>Squares of pixels melted into one: soft edges for the few pictures that are drawn scaled.</summary>
    public Canvas Reduced(int scale) =>
        Blank(Width / scale, Height / scale).Each((x, y, _) => Colour.Mean(Part(x * scale, y * scale, scale, scale)));

    /// <summary>A copy with colours exchanged.</summary>
    public Canvas Recoloured(IReadOnlyDictionary<Colour, Colour> exchange) =>
        Map((x, y) => exchange.TryGetValue(this[x, y], out Colour other) ? other : this[x, y]);

    /// <summary>A copy with colours exchanged, written as "leaf2=snow1 leaf3=white".</summary>
    public Canvas Recoloured(string exchange) => Recoloured(Pattern.Exchange(exchange));

    /// <summary>A copy with a line of one pixel round everything that is drawn: in the given colour, or in the darkest
    /// step of what it goes round. The line lies outside the shape, so leave a pixel of room.</summary>
    public Canvas Outlined(Colour colour = default, bool corners = false) => Map((x, y) =>
    {
        if (!this[x, y].IsNone)
            return this[x, y];
        Colour beside = FirstDrawn((x, y + 1), (x + 1, y), (x - 1, y), (x, y - 1));
        if (beside.IsNone && corners)
            beside = FirstDrawn((x + 1, y + 1), (x - 1, y + 1), (x + 1, y - 1), (x - 1, y - 1));
        return beside.IsNone ? beside : colour.IsNone ? Palette.Outline(beside) : colour;
    });

    /// <summary>Lays another picture over this one.</summary>
    public Canvas Draw(Canvas picture, int x, int y)
    {
        for (int row = 0; row < picture.Height; row++)
        {
            for (int column = 0; column < picture.Width; column++)
            {
                Colour colour = picture[column, row];
                if (!colour.IsNone)
                    this[x + column, y + row] = colour.Over(this[x + column, y + row]);
            }
        }

        return this;
    }

    public Canvas Fill(int x, int y, int width, int height, Colour colour)
    {
        for (int row = y; row < y + height; row++)
        {
            for (int column = x; column < x + width; column++)
                this[column, row] = colour;
        }

        return this;
    }

    public Canvas Fill(Colour colour) => Fill(0, 0, Width, Height, colour);

    /// <summary>The four sides of a rectangle.</summary>
    public Canvas Frame(int x, int y, int width, int height, Colour colour) => this
        .Fill(x, y, width, 1, colour).Fill(x, y + height - 1, width, 1, colour)
        .Fill(x, y, 1, height, colour).Fill(x + width - 1, y, 1, height, colour);

    /// <summary>An ellipse over the given box; a width and height of equal parity keep it even.</summary>
    public Canvas Ellipse(double x, double y, double width, double height, Colour colour) => Each((column, row, old) =>
    {
        double across = (column + 0.5 - x - width / 2) / (width / 2);
        double down = (row + 0.5 - y - height / 2) / (height / 2);
        return across * across + down * down <= 1 ? colour : old;
    });

    public Canvas Line(int x0, int y0, int x1, int y1, Colour colour)
    {
        int steps = Math.Max(Math.Abs(x1 - x0), Math.Abs(y1 - y0));
        for (int step = 0; step <= steps; step++)
        {
            double along = steps == 0 ? 0 : (double)step / steps;
            this[(int)Math.Round(x0 + (x1 - x0) * along), (int)Math.Round(y0 + (y1 - y0) * along)] = colour;
        }

        return this;
    }

    /// <summary>Fills the inside of a line through the corners.</summary>
    public Canvas Shape(Surface surface, params (int X, int Y)[] corners) => Each((x, y, old) =>
    {
        bool isInside = false;
        for (int corner = 0; corner < corners.Length; corner++)
        {
            (int X, int Y) from = corners[corner], to = corners[(corner + 1) % corners.Length];
            if (from.Y <= y != to.Y <= y && x + 0.5 < double.Lerp(from.X, to.X, (y + 0.5 - from.Y) / (to.Y - from.Y)))
                isInside = !isInside;
        }

        return isInside ? surface[x, y].Over(old) : old;
    });

    /// <summary>Gives every pixel the colour that the function makes of its place and its present colour.</summary>
    public Canvas Each(Func<int, int, Colour, Colour> colour)
    {
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
                this[x, y] = colour(x, y, this[x, y]);
        }

        return this;
    }

    /// <summary>Whether nothing at all is drawn here.</summary>
    public bool IsEmpty() => Uppermost() is null;

    /// <summary>The uppermost place where something is drawn.</summary>
    public (int X, int Y)? Uppermost()
    {
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                if (!this[x, y].IsNone)
                    return (x, y);
            }
        }

        return null;
    }

    private Canvas Map(Func<int, int, Colour> colour) => Blank(Width, Height).Each((x, y, _) => colour(x, y));

    private Colour FirstDrawn(params ReadOnlySpan<(int X, int Y)> places)
    {
        foreach ((int x, int y) in places)
        {
            if (!this[x, y].IsNone)
                return this[x, y];
        }

        return Colour.None;
    }

    private bool Holds(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;
}
