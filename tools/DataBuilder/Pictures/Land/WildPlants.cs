namespace DataBuilder.Pictures.Land;

using System;
using System.Collections.Generic;
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using form;
using static DataBuilder.Kit.Palette;

/// <summary>What grows in drifts and on slopes. Every one of a row has another size and another lean.</summary>
public static class WildPlants
{
    private const int _width = DressingSheet.ThingWidth, _height = DressingSheet.ThingHeight, _middle = _width / 2;

    public static void Draw(Canvas sheet, Season season)
    {
        for (var number = 0; number < DressingSheet.ThingsInRow; number++)
        {
            SmallThings.Put(sheet, DressingSheet.Dandelions, number, Dandelions(number, season));
            SmallThings.Put(sheet, DressingSheet.TallGrass, number, TallGrass(number, season));
            SmallThings.Put(sheet, DressingSheet.Blooms, number, Blooms(number, season));
            SmallThings.Put(sheet, DressingSheet.Ferns, number, Fern(number, season));
            SmallThings.Put(sheet, DressingSheet.Lavender, number, Lavender(number, season));
            SmallThings.Put(sheet, DressingSheet.Boulders, number, Rocks.Boulder(6 + number * 4 / 3, 4 + number, number, season));
            SmallThings.Put(sheet, DressingSheet.Cushions, number, Cushion(number, season));
            SmallThings.Put(sheet, DressingSheet.Shrubs, number, Shrub(10 + number, number, season));
        }
    }

    /// <summary>Some are in flower or in fruit.</summary>
    public static Canvas Shrub(int width, int seed, Season season)
    {
        var height = width * 2 / 3 + 2;
        var shrub = new Canvas(width + 3, height + 3);
        var leaves = season switch
        {
            Season.Winter => new Leaves(Leaf0, Leaf1, Snow0, White, White),
            Season.Autumn when seed % 3 != 2 => seed % 3 == 0 ? Leaves.Scarlet : Leaves.Amber,
            _ => Leaves.Spring,
        };
        // Sprays of leaves from the back to the front; those on the right lie in the shade.
        var spray = Prop.Of("..a.a..\n.aabab.\nabbbbbc\n.bbcbc.\ncbccccc\n.c.cc..", "a=white b=stone2 c=soot");
        for (var row = 0; row + spray.Height <= height + 1; row += 3)
        {
            var inset = row == 0 ? width / 4 : 0;
            for (var x = 1 + inset; x + spray.Width <= width + 2 - inset; x += 3 + Scatter.At(x, row, seed, 2))
            {
                var step = x > width / 2 && row > 0 ? 1 : row < 4 && x < width / 2 ? 3 : 2;
                shrub.Draw(spray.Recoloured(new Dictionary<Colour, Colour>
                {
                    [White] = leaves[step + 1], [Stone2] = leaves[Math.Max(2, step)], [Soot] = leaves[step - 1],
                }), x, 1 + row - (row > 0 ? Scatter.At(x, row, seed + 1, 2) : 0));
            }
        }

        shrub = shrub.Outlined(leaves.Outline);
        var blossom = Prop.Of(season == Season.Spring ? "PW\npp" : season == Season.Summer ? "NU\nBB" : "r");
        for (var one = 0; one < 4 && seed % 3 == 2; one++)
            shrub.Draw(blossom, 3 + one * (width - 4) / 4, 2 + (one * 3 + seed) % (height - 4));
        return shrub;
    }

    /// <summary>Clumps of dandelions, daisies and vetch; asters in autumn.</summary>
    private static Canvas Dandelions(int number, Season season) => season == Season.Winter ? Hummock(number)
        : Clump(number, 4, 3, Prop.Of(".1.\n132\n.2.", (number % 3, season) switch
        {
            (1, _) => "1=white 2=white 3=gold2",
            (0, not Season.Autumn) => "1=gold2 2=gold2 3=gold3",
            (_, Season.Autumn) => "1=pink3 2=violet2 3=gold2",
            _ => "1=pink2 2=pink1 3=white",
        }));

    /// <summary>Heads on stems of different lengths over a fan of leaves, in three sizes.</summary>
    private static Canvas Clump(int seed, int most, int length, Canvas head)
    {
        var count = Math.Max(2, most - seed / 2 % 3);
        var (plant, step) = (new Canvas(_width, _height), Math.Min(head.Width, (_width - head.Width) / most + 1));
        for (var leaf = -count - 1; leaf <= count + 1; leaf++)
        {
            plant.Line(_middle + leaf / 2, _height - 1, _middle + leaf * 5 / 4, _height - 3 - (leaf + seed + 8) % 3,
                leaf % 2 == 0 ? Leaf1 : Turf);
        }

        for (var one = 0; one < count; one++)
        {
            var x = _middle + (2 * one - count + 1) * step / 2;
            var y = _height - 1 - length - (one + seed) % 2 * 3 - Scatter.At(one, seed, 1, 2);
            plant.Line((x + _middle) / 2, _height - 2, x, y, Leaf1).Draw(head, x - head.Width / 2, y - head.Height + 2);
        }

        return plant;
    }

    /// <summary>It leans with the wind, and has plumes in autumn.</summary>
    private static Canvas TallGrass(int number, Season season)
    {
        var (tip, light, middle, dark) = season switch
        {
            Season.Spring => (Leaf4, Grass2, Grass0, Leaf1),
            Season.Summer => (Grass3, Grass1, Leaf2, Leaf1),
            Season.Autumn => (White, Honey, Straw, Wood3),
            _ => (White, Soil3, Soil2, Soil1),
        };
        var tuft = new Canvas(_width, _height);
        for (var blade = 0; blade < 9; blade += season == Season.Winter ? 3 : 1)
        {
            var length = 11 - Math.Abs(blade - 4) - Scatter.At(number, blade, 1, 5);
            for (var up = 0; up < length; up++)
            {
                var x = _middle - 5 + blade + (int)Math.Round(up * up * (blade - 2.5) / 90);
                tuft[x, _height - 1 - up] = up >= length - 2 ? tip : up < 2 ? dark : blade % 2 == 0 ? up > 3 ? light : middle
                    : dark;
            }
        }

        return tuft;
    }

    /// <summary>Low shrubs full of blossom: azaleas, hydrangeas, chrysanthemums.</summary>
    private static Canvas Cushion(int number, Season season)
    {
        var (width, isOther) = (10 + number, number % 3 == 1);
        if (season == Season.Winter)
            return Shrub(width, number, season);
        var blossom = Prop.Of(".11.\n1222\n.23.", season switch
        {
            Season.Spring => isOther ? "1=white 2=white 3=pink2" : "1=pink3 2=pink1 3=pink0",
            Season.Summer => isOther ? "1=pink3 2=violet2 3=violet1" : "1=snow1 2=blue3 3=blue1",
            _ => isOther ? "1=gold3 2=gold2 3=wood3" : "1=red3 2=red2 3=red1",
        });
        var left = _middle - width / 2.0;
        var leaves = Shrub(width, 3 * number, Season.Summer);
        var cushion = new Canvas(_width, leaves.Height).Draw(leaves, (int)left - 1, 0);
        for (var row = 0; row < width / 5; row++)
        {
            var inset = row == 1 ? 0 : 2;
            for (var x = (int)left + inset; x < left + width - 3 - inset; x += 4 + Scatter.At(x, row, number, 3))
                cushion.Draw(blossom, x, row * 3 + Scatter.At(x, row, number + 9, 2));
        }

        return cushion;
    }

    /// <summary>Rape in spring, sunflowers, cosmos in autumn.</summary>
    private static Canvas Blooms(int number, Season season) => season switch
    {
        Season.Spring => Clump(number, 5, 5, Prop.Of(".Z.\nZYY\nYyY\n.Y.")),
        Season.Summer => Clump(number, 3, 8, Prop.Of(".YYY.\nYYeYY\nYedey\nYYeyy\n.yyy.")),
        Season.Autumn => Clump(number, 4, 5,
            Prop.Of(".111.\n11Y12\n.222.", number % 3 == 0 ? "1=pink2 2=pink1" : "1=pink1 2=pink0")),
        _ => Hummock(number),
    };

    private static Canvas Lavender(int number, Season season) => season switch
    {
        Season.Winter => Hummock(number),
        Season.Spring => Clump(number, 4, 5,
            Prop.Of(".12.\n1122\n1223\n.23.", number % 3 == 0 ? "1=white 2=gold3 3=gold2" : "1=pink3 2=pink1 3=pink0")),
        _ => Clump(number, 6, 4, Prop.Of("1.\nMM\nMm\nMm\nmm", "1=pink3")),
    };

    /// <summary>A plant below the snow; one in four looks out.</summary>
    private static Canvas Hummock(int number)
    {
        var width = 6 + number % 3 * 2;
        var hummock = new Canvas(width + 1, 7).Ellipse(1, 4, width, 3, Snow0).Ellipse(0, 3, width, 3, White);
        return number % 4 == 1 ? hummock.Draw(Prop.Of("e..e\n.ee.\n.e.."), 1, 1) : hummock;
    }

    private static Canvas Fern(int number, Season season)
    {
        var fern = Prop.Of(number % 3 == 0 ? """
            ...L.....
            .L.HL..L.
            .HHgH.HH.
            LH.HgHg.H
            .gHgHgHg.
            ..hghgh..
            """ : """
            .....L..L....
            ..L..HL.H.L..
            .LHH.gHHgHH..
            L.gHH.HgHg.HL
            .LHgHgHgHgHHg
            HH.gHHgHgHg..
            g.hhghhhghh..
            """, season switch
        {
            Season.Autumn when number % 2 == 0 => "L=honey H=wood4 g=wood2 h=wood1",
            Season.Winter => "L=white H=white g=snow0 h=leaf1",
            _ => "",
        });
        return number % 2 == 0 ? fern : fern.Mirrored();
    }
}
