/*
 * Builds the school on a canvas from walls, windows, roof and a tower given as a letter pattern,
 * all measured from the rows Ridge, Eaves and Foot. Canvas calls draw in place and return the
 * canvas, so later steps cover earlier ones and the tower comes last. The other versions rework a
 * finished drawing: DrawOneFloor cuts rows out, Lit swaps colours, and Snowed recolours by colour
 * and row. They therefore depend on the exact rows and roof colours that Draw uses. OnHorizon is a
 * separate pattern that shares only the colour key.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes;

/// <summary>The school of the title from further away: at half its size from the front or from a corner, and on the
/// horizon.</summary>
public static class DistantSchool
{
    public const int Width = 98;

    /// <summary>The row on which it stands; it is as high as this.</summary>
    public const int Foot = 41;

    /// <summary>
    /// A bay is a window of 7 columns and a gap of 2. TowerWidth must equal the width of the Tower
    /// pattern.
    /// </summary>
    private const int Eaves = 23, Ridge = 15, Bay = 9, TowerWidth = 19;

    /// <summary>
    /// One key serves the tower, the windows, the wing's end and the view on the horizon, so
    /// changing a letter here recolours all of them.
    /// </summary>
    private const string Key = "r=red2 R=red3 d=red1 D=red0 p=paper c=cream s=wood5 f=wood2 n=navy Y=gold3 y=gold2 g=gold1 "
        + "w=white k=soot b=water2 B=water3 t=stone3 o=wood1";

    /// <summary>
    /// Its 37 rows are stamped from row 4, so they end just above Foot. The clock then lies on rows
    /// 24 to 30, within the rows that DrawOneFloor removes.
    /// </summary>
    private const string Tower = """
        .........Y.........
        .........g.........
        ........Rrd........
        ......RRrrddd......
        .....RrdrrdDdd.....
        ...RRrrrrrdddddd...
        ..RrdrrdrrdDddDdd..
        RRrrrrrrrrddddddddd
        DDDDDDDDDDDDDDDDDDD
        .fsssssssssssssssf.
        .sppppfnnnnnfpppcf.
        .spppfnnngnnnfppcf.
        .spppnnnYYynnnppcf.
        .spppnnYYyygnnppcf.
        .spppnnYyyygnnppcf.
        .spppnnYyyygnnppcf.
        .spppnYyyyyggnppcf.
        .spppnnnngnnnnppcf.
        .sppsssssssssssscf.
        .sppppppppppppppcf.
        .sppppppfffpppppcf.
        .spppppfwkwfppppcf.
        .sppppfwwkwwfpppcf.
        .sppppfwwkkwfpppcf.
        .sppppfwwwwwfpppcf.
        .spppppfwwwfppppcf.
        .sppppppfffpppppcf.
        .spppppppppppppccf.
        .spRRRRRRRRRRRrrcf.
        .sDDDDDDDDDDDDDDDf.
        .spfsfffffffffsfcf.
        .spfcfBBbfBBbfsfcf.
        .spfcfBbbfBbbfsfcf.
        .spfcfbbbfbbbfsfcf.
        .spfcfbbyfybbfsfcf.
        .spfcfffffffffsfcf.
        .ttttttttttttttttt.
        """;

    /// <summary>
    /// Four bays on each side give 3 + 36 + 19 + 36 + 4 = 98 columns, which is Width.
    /// </summary>
    public static Canvas Draw() => Draw(4, 4, 0);

    /// <summary>The school with so many windows in a row on each side of the tower. With a <paramref name="depth"/> the end of
    /// the right wing is seen too.</summary>
    public static Canvas Draw(int leftBays, int rightBays, int depth)
    {
        int tower = 3 + leftBays * Bay;
        int right = tower + TowerWidth + rightBays * Bay;
        Canvas school = Blank(right + depth + 4, Foot + 2);
        school.Fill(3, Eaves, right - 3, Foot - Eaves, Cream).Fill(3, Eaves + 8, right - 3, 1, Wood5)
            .Fill(3, Foot - 2, right - 3, 2, Stone2).Fill(3, Eaves, right - 3, 1, Wood5);
        for (int bay = 0; bay < leftBays + rightBays; bay++)
        {
            // Bays are numbered across both wings, and those on the right skip the tower: with
            // four on the left, bay 3 starts at column 32 and bay 4 at 58, just past the tower's
            // 39 to 57.
            int x = 4 + bay * Bay + (bay < leftBays ? 1 : TowerWidth - 1);
            // The inner call draws the upper window and hands the school on for the lower one.
            Window(Window(school, x, Eaves + 2), x, Eaves + 10);
        }

        if (depth > 0)
            WingEnd(school, right, depth);
        // Every third row is a joint between courses, and the upright joints shift by two columns
        // from one course to the next. Snowed recognises these joints by the same mix of Red1 and
        // Red2, so both must change together.
        var tiles = Surface.Of((x, y) => y == Ridge ? Red3 : y == Eaves - 1 ? Red0
            : (y - Ridge) % 3 == 0 || (x + (y - Ridge) / 3 * 2) % 4 == 0 ? Red1.With(Red2, 35) : Red2);
        // Seen from a corner, the ridge runs on to the peak of the gable, at the same right +
        // depth / 2 that WingEnd uses. From the front it stops short, and the eaves jut out by two
        // columns.
        school.Shape(tiles, 1, Eaves, 7, Ridge, depth > 0 ? right + depth / 2 : right - 4, Ridge, right + (depth > 0 ? 0 : 2),
            Eaves);
        school.Shade(tower + TowerWidth - 1, Ridge, 3, Foot - Ridge);
        if (depth > 0)
        {
            // The tower's side wall starts at row 13, right below the eaves in its pattern, and
            // covers the shade just laid there.
            school.Fill(tower + TowerWidth - 1, 13, 3, Foot - 13, Wood5)
                .Shape(Red0, tower + 10, 6, tower + 22, 11, tower + 22, 13, tower + 16, 13);
        }

        return school.Stamp(tower, Foot - 37, Key, Tower).Outlined(Wood1);
    }

    /// <summary>The school as it is founded: without the upper floor and its clock.</summary>
    public static Canvas DrawOneFloor()
    {
        // Rows 24 to 31 drop out, and with them the upper windows and the line below them. New row
        // 24 shows old row 32, so the lower windows move up under the eaves.
        const int Cut = Eaves + 1, Floor = 8;
        Canvas school = Draw(3, 3, 0);
        return Blank(school.Width, school.Height - Floor).Each((x, y, _) => school[x, y < Cut ? y : y + Floor]);
    }

    /// <summary>
    /// Snowed looks for the lowest rows of the roofs at 21 and 11, where Draw puts them; a school
    /// shifted up or down would get its snow edges wrong. Red0 is left alone, so the eaves stay
    /// dark.
    /// </summary>
    public static Canvas DrawInSnow() => Snowed(Draw());

    /// <summary>Snow lies on the roofs, and the lamps are lit.</summary>
    public static Canvas Snowed(Canvas school) => Lit(school).Each((_, y, colour) =>
        colour == Red2 || colour == Red3 ? y is Eaves - 2 or 11 ? Snow0 : White
        : colour == Red1 ? Snow0 : colour == Red1.With(Red2, 35) ? y == Eaves - 2 ? Red1 : Snow1 : colour);

    /// <summary>
    /// Recolours everything in the two water colours, which in this key are the window panes.
    /// </summary>
    public static Canvas Lit(Canvas school) => school.Recoloured("water2=gold2 water3=gold3");

    /// <summary>As small as it can be with its tower, bell and two floors.</summary>
    public static Canvas OnHorizon() => Blank(47, 24).Draw(Pattern.Draw("""
        ......................y......................
        .....................Rrd.....................
        ...................RRrrddd...................
        .................RRrrrrddddd.................
        .................DDDDDDDDDDD.................
        ..................ppnnnnnpc..................
        ..................ppnnynnpc..................
        ....RRRRRRRRRRRRRRppnYygnpcdRRRRRRRRRRRRR....
        ...rrdrrdrrdrrdrrdppnYygnpcddrrdrrdrrdrrdr...
        ..rrrrrrrrrrrrrrrrppYyyygpcdrrrrrrrrrrrrrrr..
        .rdrrdrrdrrdrrdrrdppnngnnpcdrdrrdrrdrrdrrdrr.
        DDDDDDDDDDDDDDDDDDppppppppcDDDDDDDDDDDDDDDDDD
        .ssssssssssssssssspppoooppcsssssssssssssssss.
        .cfBbcfBbcfBbcfBbcppowkwopcsfBbcfBbcfBbcfBbc.
        .cfbbcfbbcfbbcfbbcppowwwopcsfbbcfbbcfbbcfbbc.
        .cfffcfffcfffcfffcpppoooppcsfffcfffcfffcfffc.
        .cccccccccccccccccppppppppcscccccccccccccccc.
        .cfBbcfBbcfBbcfBbcprrrrrrrcsfBbcfBbcfBbcfBbc.
        .cfbbcfbbcfbbcfbbcppfbfbfpcsfbbcfbbcfbbcfbbc.
        .cfffcfffcfffcfffcppfbfbfpcsfffcfffcfffcfffc.
        .tttttttttttttttttttffffftttttttttttttttttttt
        """, Key), 1, 1).Outlined(Wood2);

    private static Canvas Window(Canvas school, int x, int y) =>
        school.Stamp(x, y, Key, "fffffff fBBwBbf fBbwbbf fbbwbbf fffffff");

    /// <summary>The gable end, in shade.</summary>
    private static void WingEnd(Canvas school, int x, int depth)
    {
        // Must match the end of the ridge in Draw, or the roof and gable come apart.
        int peak = x + depth / 2;
        school.Shape(Wood5, x, Foot, x, Eaves, peak, Ridge + 1, x + depth, Eaves, x + depth, Foot)
            .Fill(x, Foot - 2, depth, 2, Stone1).Fill(x, Eaves + 8, depth, 1, Wood3).Fill(x, Eaves, 1, Foot - Eaves - 2, Wood3)
            .Shape(Red0, peak - 1, Ridge, peak + 1, Ridge, x + depth + 2, Eaves, x + depth, Eaves + 1, peak, Ridge + 2)
            .Stamp(peak - 1, Ridge + 5, Key, "ff ff");
        // The same rows as the windows of the front, so the floors line up.
        foreach (int y in new[] { Eaves + 2, Eaves + 10 })
            school.Stamp(peak - 2, y, Key, "ffff fbbf fbbf fbbf ffff");
    }
}
