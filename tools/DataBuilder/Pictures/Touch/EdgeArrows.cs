using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Touch;

/// <summary>What shows that the campus can be dragged: light bands with arrows at the edges of the view, and arrows round the
/// build cursor.</summary>
public static class EdgeArrows
{
    private const int BandDepth = 24;
    private const int BandAlpha = 160;

    [Sheet("comtouch", 0)]
    internal static void Draw(Canvas sheet)
    {
        // The light is strongest at the edge of the view.
        sheet.Part(0, 0, 8, 24).Each((_, y, _) => Light(y));
        sheet.Part(8, 0, 8, 24).Each((_, y, _) => Light(BandDepth - 1 - y));
        sheet.Part(16, 0, 24, 8).Each((x, _, _) => Light(BandDepth - 1 - x));
        sheet.Part(16, 8, 24, 8).Each((x, _, _) => Light(x));

        Canvas up = UpArrow();
        sheet.Draw(up, 0, 24).Draw(up.Upended(), 20, 24);
        Canvas right = Turned(up);
        sheet.Draw(right, 40, 0).Draw(right.Mirrored(), 40, 20);

        Canvas drag = DragArrow();
        sheet.Draw(drag, 0, 40).Draw(drag.Upended(), 26, 40);
    }

    private static Colour Light(int fromEdge)
    {
        int alpha = BandAlpha * (BandDepth - 1 - fromEdge) / (BandDepth - 1);
        return alpha == 0 ? Colour.None : White.WithAlpha(alpha);
    }

    private static Canvas UpArrow()
    {
        Canvas arrow = Blank(20, 14).Fill(7, 10, 6, 3, Wood4).Fill(7, 10, 1, 3, Gold2).Fill(12, 10, 1, 3, Wood3);
        for (int row = 0; row < 9; row++)
            arrow.Fill(9 - row, 1 + row, 2 + 2 * row, 1, row < 6 ? Gold2 : Wood4).Fill(9 - row, 1 + row, 2, 1, Gold3)
                .Fill(10 + row, 1 + row, 1, 1, Wood3);
        return arrow.Outlined(White, corners: true);
    }

    private static Canvas Turned(Canvas up) =>
        Blank(up.Height, up.Width).Each((x, y, _) => up[y, up.Height - 1 - x]);

    /// <summary>Lies on the ground along a side of a cell and points up to the right.</summary>
    private static Canvas DragArrow()
    {
        const int Length = 21, HalfWidth = 8, Head = 11, HalfShaft = 2;
        Canvas arrow = Blank(26, 16);
        new Grid(arrow, -7, 2).Floor(-HalfWidth, 0, 2 * HalfWidth + 1, Length, Surface.Of((a, b) =>
        {
            int fromMiddle = Math.Abs(a - HalfWidth);
            int reach = b < Head ? b * HalfWidth / (Head - 1) : HalfShaft;
            return fromMiddle > reach ? Colour.None : a < HalfWidth ? Blue3 : Blue2;
        }));
        return arrow.Outlined(White, corners: true);
    }
}
