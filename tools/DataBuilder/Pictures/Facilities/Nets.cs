namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>See-through nets round the sports grounds, as flat pictures.</summary>
public static class Nets
{
    public static Canvas Low(int cells) => Net(cells, 12);

    public static Canvas High(int cells) => Net(cells, RoomWalls.Height);

    private static Canvas Net(int cells, int height)
    {
        var width = cells * Grid.CellUnits;
        var net = new Canvas(width, height).Each((x, y, _) => x % 5 == 2 || y % 4 == 2 ? White : Colour.None)
            .Fill(0, 0, width, 1, Leaf2).Fill(0, 1, width, 1, Leaf1).Fill(0, height - 1, width, 1, Leaf1);
        for (var x = 0; x < width; x += 15)
            Post(net, x);
        return Post(net, width - 2);
    }

    private static Canvas Post(Canvas net, int x) => net.Fill(x, 0, 1, net.Height, Leaf2).Fill(x + 1, 0, 1, net.Height, Leaf0);
}
