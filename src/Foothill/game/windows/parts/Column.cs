namespace form;

/// <summary>A column of a list by its heading, which begins or ends at <paramref name="X"/>.</summary>
internal readonly record struct Column(string Heading, int X, bool IsRight)
{
    private const int Gap = 2;

    public static Column From(int left, string heading) => new(heading, left, false);

    public static Column UpTo(int right, string heading) => new(heading, right, true);

    /// <summary>Draws the headings of a list from left to right. Those that are too long for their neighbours are set smaller.
    /// </summary>
    public static void DrawHeadings(Graphics g, params ReadOnlySpan<Column> columns)
    {
        for (int i = 0; i < columns.Length; i++)
        {
            Column column = columns[i];
            // It can only run into the one towards which it is written.
            int beside = column.IsRight ? i - 1 : i + 1;
            int room = beside < 0 || beside == columns.Length ? Pen.ToBorder : column.RoomBeside(g, columns[beside]);
            if (column.IsRight)
                g.Right(column.Heading, column.X, Card.HeadingY, WindowColours.Blue, room);
            else
                g.Left(column.Heading, column.X, Card.HeadingY, WindowColours.Blue, room);
        }
    }

    /// <summary>Two headings that are written towards each other share what lies between them.</summary>
    private int RoomBeside(Graphics g, Column other)
    {
        int between = Math.Abs(other.X - X) - Gap;
        if (other.IsRight == IsRight)
            return between;
        int width = g.StringWidth(Heading);
        return between * width / Math.Max(width + g.StringWidth(other.Heading), 1);
    }
}
