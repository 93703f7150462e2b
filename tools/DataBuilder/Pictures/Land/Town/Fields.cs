/*
 * Paints one cell of farmland or garden for each public method, straight onto the layer it was
 * given. Each lays its ground first and then stands plants, animals or bales on it. Most grounds
 * go through Plot, which adds a low dyke around them; Wheat and Pasture fill the whole cell
 * instead. The season picks colours, and sometimes shapes, within each method.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land.Town;

/// <summary>Fields and gardens through the year.</summary>
public sealed class Fields(Layer lot, Season season)
{
    /// <summary>Flooded in spring, green, ripe, and stubble in the snow.</summary>
    public void Paddy()
    {
        (Colour ground, Canvas rice) = season switch
        {
            Season.Spring => (Lake1.WithAlpha(110).Over(Stone2), Prop.Of("H.L\nGHG\n.g.")),
            Season.Summer => (Turf, Prop.Of("L.L.L\nHLHLH\n.HGH.\n.GgG.")),
            Season.Autumn => (Gold0, Prop.Of(".ZY.Z\nYYyYY\nyYyYy\n.yfy.")),
            _ => (Frost0, Prop.Of("e.e")),
        };
        Plot(ground);
        // Plants stand 3 units apart along A. The lines are 7 apart in spring, so that water shows
        // between the seedlings, and 5 later.
        Rows(rice, 6, 3, season == Season.Spring ? 7 : 5);
    }

    public void Vegetables()
    {
        // Beds run along A and repeat every 8 units of b: five of bed, three of furrow.
        Plot(Surface.Of((_, b) => season == Season.Winter ? b % 8 < 5 ? White : Snow0 : b % 8 < 5 ? Loam1 : Soil1));
        // Plant lines begin at b = 8 and step by 8, so each falls on the first unit of a bed.
        // Change this step together with the stripes of the ground.
        Rows(Prop.Of(".HLH.\nHLLHG\nGHHGg\n.ggg.", season switch
        {
            Season.Summer => "L=red2",
            Season.Autumn => "L=honey H=wood4 G=wood3 g=wood1",
            Season.Winter => "L=white H=white",
            _ => "",
        }), 7, 6, 8);
    }

    public void Tea()
    {
        Plot(season == Season.Winter ? Frost0 : Soil1);
        var top = Surface.Of((a, b) => season == Season.Winter ? White : Scatter.At(a, b, 2, 4) == 0 ? Leaf4 : Leaf3);
        // Adding the row to the scattered number makes lower rows likelier to be dark, so the
        // shade thickens raggedly towards the foot.
        var side = Surface.Of((across, down) => Scatter.At(across / 2, down, 3, 3) + down > 2 ? Leaf1 : Leaf2);
        for (int row = 0; row < 3; row++)
        {
            // Hedges start at b = 3, 12 and 21 and are 5 deep, which leaves paths of 4 between
            // them.
            int b = 3 + 9 * row;
            // The floor at height 4 is shorter and narrower than the box of height 3 below it,
            // which rounds off the top.
            lot.Solid(Leaf0, grid => grid.Box(2, b, 26, 5, 0, 3, season == Season.Winter ? Frost0 : Leaf2, side, Leaf1)
                .Floor(3, b, 24, 3, top, 4));
        }
    }

    /// <summary>Rape in spring, then wheat. It fills its cell, so that fields run on.</summary>
    public void Wheat()
    {
        // No ears stand in winter: stripes of snow and stubble fill the cell and the method ends
        // here.
        if (season == Season.Winter)
        {
            lot.Grid.Cells(1, 1, Surface.Of((a, b) => b % 6 < 4 ? White : Scatter.At(a / 2, b, 1, 3) == 0 ? Soil2 : Frost0));
            return;
        }

        string key = season switch
        {
            Season.Spring => "f=leaf0",
            Season.Summer => "Y=honey y=straw f=wood2",
            _ => "Y=straw y=wood3 f=wood2",
        };
        // A picture of a single letter is read back as a colour, so the ground matches the f at
        // the foot of the ears in each season.
        lot.Grid.Cells(1, 1, Prop.Of("f", key)[0, 0]);
        Canvas ear = Prop.Of("Z.\nYY\nYy\nyy\nyf\ny.", key);
        for (int b = 3; b < Grid.CellUnits; b += 5)
        {
            // The scattered lift of the ears keeps their tops from forming a straight edge.
            for (int a = 1; a < Grid.CellUnits; a++)
                lot.Stand(ear, a, b, Scatter.At(a, b, 1, 3) - 1);
        }
    }

    public void Hay()
    {
        // Where b is a multiple of 4, dashes of four units with gaps of one mark the mown lines.
        Plot(Surface.Of((a, b) => season == Season.Winter ? Frost1 : b % 4 == 0 && a % 5 > 0 ? Straw : Hay2));
        Canvas bale = Prop.Of("""
            .....zzzzzz..
            ...zz11111Yz.
            ..z11111YYYyz
            .zzzzz1YYYyyz
            zjZZjjzYYyyyz
            zZyyyjzYyyyfz
            zZyjyjzyyyffz
            zjyjjyzyyffz.
            zjjyyjzyfzz..
            .zzzzzzzz....
            """, season == Season.Winter ? "1=white" : "1=gold3");
        // Drawn from back to front: a + b is 23, 36 and 43, so a nearer bale covers a farther one.
        lot.Stand(bale, 12, 11).Stand(bale, 11, 25).Stand(bale, 25, 18);
    }

    public void Pasture()
    {
        Canvas cow = Prop.Of("""
            .tt.t..........
            tkWWkttttttt...
            .tWWWWkkWWWWtt.
            tWkWWWkkkWWkktt
            tPPWtWWkWWWkkt.
            .tttwWWWWWWwwt.
            ...twwwwwPPwwt.
            ...twttttttwt..
            ...tkt....tkt..
            """);
        // A post two columns wide, half light and half dark, every ten columns, with rails in rows
        // 1 and 3; the rest stays clear.
        Canvas rail = Blank(30, 6)
            .Each((x, y, _) => x % 10 < 2 ? x % 2 == 0 ? White : Stone1 : y is 1 or 3 ? White : Colour.None);
        lot.Grid.Cells(1, 1, Surface.Of((a, b) =>
            season == Season.Winter ? Frost0 : Scatter.At(a, b, 1, 14) == 0 ? Leaf3 : Grass0));
        // The order matters: far fences, then the cows, then the near fences across them.
        lot.AlongA(rail, 0, 0).AlongB(rail, 0, 30).Stand(cow, 18, 11).Stand(cow.Mirrored(), 14, 24).AlongA(rail, 0, 29)
            .AlongB(rail, 29, 30);
    }

    public void Fountain()
    {
        bool isSnowy = season == Season.Winter;
        Plot(isSnowy ? Frost1 : Dune);
        lot.Stand(Prop.Of("""
            ..........U.U..........
            ........UU.W.UU........
            .......U..UWU..U.......
            .......V...W...V.......
            ......V..tttttt.V......
            ......V.tWWVVwwtV......
            .....ttttttWwtttttt....
            ...ttWWWWWtWwtWWwwwtt..
            ..tWWvUvvvtWwtvvUvvwwt.
            .tWvvVUVvvtWStvVUVvvwt.
            .tWWvvVvvUUttUUvVvvwwt.
            .twWWWvvvvvUUvvvvwwwSt.
            .twwwWWWWWWWWWwwwwSSSt.
            ..ttwwwwwwwwwSSSSSStt..
            ....tttttttttttttt.....
            """, isSnowy ? "v=water3 V=white" : ""), 20, 20);
        // Shrubs fill three corners; the far one, behind the fountain, stays empty.
        foreach ((int a, int b) in new[] { (5, 27), (27, 5), (27, 27) })
            lot.Stand(WildPlants.Shrub(9, 2, season), a, b);
    }

    /// <summary>Ground within a low dyke.</summary>
    private void Plot(Surface ground) => lot.Grid.Cells(1, 1, Surface.Of((a, b) => Tiles.Distance(Joins.None, a, b) switch
    {
        < 2 => season == Season.Winter ? White : Scatter.At(a, b, 1, 3) == 0 ? Grass0 : Grass2,
        < 4 when Math.Min(a, b) < 4 => season == Season.Winter ? Snow0 : Soil1,
        _ => ground[a, b],
    }));

    /// <summary>
    /// Sets plants in a lattice that begins at a = first and b = first + 1. The bound of CellUnits
    /// - 2 ends it just before the two units of dyke that Plot paints on the near sides.
    /// </summary>
    private void Rows(Canvas plant, int first, int stepA, int stepB)
    {
        for (int b = first + 1; b < Grid.CellUnits - 2; b += stepB)
        {
            for (int a = first; a < Grid.CellUnits - 2; a += stepA)
                lot.Stand(plant, a, b);
        }
    }
}
