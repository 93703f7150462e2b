using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>What stands round the sports grounds, as flat pictures.</summary>
public static class Nets
{
    /// <summary>A dark net between posts, through which the land behind is seen.</summary>
    public static Canvas Net(int length, int height)
    {
        Canvas net = Blank(length, height).Each((x, y, _) => Leaf0.WithAlpha(x % 3 == 1 || y % 3 == 1 ? 130 : 45))
            .Fill(0, 0, length, 1, Leaf0).Fill(0, height - 4, length, 4, Leaf1).Fill(0, height - 4, length, 1, Leaf2);
        foreach (int x in new[] { 0, length / 2 - 1, length - 2 })
            net.Fill(x, 0, 1, height, Stone3).Fill(x + 1, 0, 1, height, Stone0);
        return net;
    }

    /// <summary>Low boards in the given colours, each with a white flash.</summary>
    public static Canvas Boards(int length, params Colour[] colours) => Blank(length, 7).Each((x, y, _) =>
    {
        Colour colour = colours[x / 12 % colours.Length];
        return y is 0 or 6 || x % 12 == 0 ? Palette.Outline(colour) : y == 3 && x % 12 is > 2 and < 10 ? White : colour;
    });

    /// <summary>A white rail, and pennants on a string between poles.</summary>
    public static Canvas Bunting(int length)
    {
        Colour[] colours = [Red2, Gold2, Blue2, White, Pink1];
        Canvas fence = Blank(length, RoomWalls.Height).Fill(0, 13, length, 1, White).Fill(0, 14, length, 1, Stone1);
        for (int x = 0; x < length; x++)
        {
            int sag = 1 + (int)Math.Round(3 * Math.Sin(Math.PI * (x % 30) / 30));
            fence.Fill(x, sag, 1, 1, Stone0).Fill(x, sag + 1, 1, "02420"[x % 5] - '0', colours[x / 5 % colours.Length]);
            if (x % 10 == 5)
                fence.Fill(x, 15, 1, 3, White);
        }

        foreach (int x in new[] { 0, length / 2 - 1, length - 2 })
            fence.Fill(x, 0, 1, RoomWalls.Height, White).Fill(x + 1, 0, 1, RoomWalls.Height, Stone1);
        return fence;
    }

    /// <summary>A dark board on two legs with a score.</summary>
    public static Canvas Scoreboard() => Prop.Of("""
        hhhhhhhhhhhhhhhhh
        hWWWWWWWWWWWWWWWh
        hkkkkkkkkkkkkkkkh
        hkkYYYkkkkkkYkkkh
        hkkkkYkkkkkYYkkkh
        hkkYYYkkWkkkYkkkh
        hkkYkkkkkkkkYkkkh
        hkkYYYkkkkkYYYkkh
        hkkkkkkkkkkkkkkkh
        hhhhhhhhhhhhhhhhh
        """ + string.Concat(System.Linq.Enumerable.Repeat("\n..St.........St..", 7)));

    /// <summary>A bench that runs along A or along B.</summary>
    public static Layer Bench(this Layer layer, int a, int b, int lengthA, int lengthB)
    {
        Canvas leg = Blank(2, 3).Fill(Stone0);
        return layer.Stand(leg, a + 1, b + lengthB - 1).Stand(leg, a + lengthA - 1, b + 1)
            .Stand(leg, a + lengthA - 1, b + lengthB - 1)
            .Solid(Navy, grid => grid.Box(a, b, lengthA, lengthB, 3, 4, Blue3, Blue2, Blue1));
    }
}
