/*
 * Draws the school once, at its small size, into a canvas of its own. Draw calls the steps from
 * back to front, and several depend on it: the tower hides the middle of the roof, the spire
 * covers the tower's top row, and the outline comes last so that it follows the finished
 * silhouette. All parts take their places from the shared constants, with the patterns set in by
 * fixed offsets. Each step paints straight onto the canvas it is given.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The school from the front: two wings with tiled roofs and a clock and bell tower between them.</summary>
public static class SchoolFront
{
    public const int Width = 176;

    /// <summary>The row on which the building stands; it is as high as this.</summary>
    public const int Foot = 62;

    /// <summary>
    /// Works out to Middle 88 and a tower over columns 74 to 101, with walls over 5 to 170. The
    /// patterns have fixed sizes, so a change here means checking their offsets too.
    /// </summary>
    private const int Middle = Width / 2, TowerWidth = 28, TowerX = Middle - TowerWidth / 2;
    private const int WallX = 5, WallWidth = Width - 2 * WallX, Eaves = 32, TowerEaves = 13;
    /// <summary>
    /// A window frame is 9 wide, which leaves 2 columns of wall between neighbours.
    /// </summary>
    private const int WindowStep = 11;

    /// <summary>Each window, floor by floor: . plain, c curtains, o open, f flowers, b a boy, g a girl.</summary>
    private static readonly string[] Windows = ["c.b.oc" + "c.og.c", "..f.f." + ".f.fc."];

    /// <summary>
    /// A dot leaves the pixel as it is, so what lies beneath a pattern shows through: the panes
    /// behind curtains, the dark room around a child.
    /// </summary>
    private static readonly Canvas
        WindowFrame = Pattern.Draw("""
            ooooooooo
            obbbwbbbo
            oLLawLaao
            oLaawaaao
            owwwwwwwo
            oaaLwaaLo
            oaLawaLao
            ooooooooo
            """, "o=wood2 b=water1 a=water2 L=water3 w=white"),
        Curtains = Pattern.Draw("yyy.yyy\nyy...yy\ny.....y\nd.....d\ny.....y\ny.....y", "y=butter d=straw"),
        Flowers = Pattern.Draw(".r.gpg.y.\ngglrglpgg\nsssssssss\n.SSSSSSS.",
            "r=red1 p=pink1 y=gold2 g=leaf1 l=leaf2 s=soil1 S=soil0"),
        Boy = Pattern.Draw(".hhhh.s\nhhhhhhs\nhesseh.\n.ssss.b\nbbwwbbb", "h=hair3 s=skin2 e=wood0 b=blue1 w=white"),
        Girl = Pattern.Draw(".hhhh.\nhhhhhh\nhesseh\nhssssh\nwwrrww", "h=gold1 s=skin2 e=wood0 r=red1 w=white"),
        Dormer = Pattern.Draw("""
            .......RR.......
            .....RRrrdd.....
            ...RRrrDDrrdd...
            .RRrrDDssDDrrdd.
            RrrDDsoooosDDrdd
            DDDccoLLaaoccDDD
            ..cccoLaaaoccsd.
            ..cccoaaaLoccsd.
            ..cccooooooccsd.
            ..DDDDDDDDDDDD..
            """, "R=red3 r=red2 d=red1 D=red0 c=cream s=wood5 o=wood2 a=water2 L=water3"),
        Belfry = Pattern.Draw("""
            ....ssssss....
            ..ssnnnnnnss..
            .snnnnggnnnns.
            .snnnYyygnnns.
            snnnYwyyygnnns
            snnnYwyyygnnns
            snnnYyyyygnnns
            snnnYyyyygnnns
            snnYYyyyyggnns
            snbggggggggbns
            sbbbbbyybbbbbs
            sbbbbbbbbbbbbs
            """, "s=wood3 n=navy b=blue1 y=gold2 Y=gold3 g=gold1 w=white"),
        Clock = Pattern.Draw("""
            ....oooo....
            ..oossssoo..
            .oswwwkwwwo.
            .oswwwkwwwo.
            oswwwwkwwwwo
            oswwwwkwwwwo
            oswkkkrwwwwo
            oswwwwwwwwwo
            .owwwwwwwwo.
            .owwwwwwwwo.
            ..oowwwwoo..
            ....oooo....
            """, "o=wood2 s=stone3 w=white k=soot r=red1"),
        Porch = Pattern.Draw("""
            ....RRRRRRRRRRRRRRRR....
            ..RRrrrdrrrdrrrdrrrddd..
            RRrrrdrrrdrrrdrrrdrrrddd
            DDDDDDDDDDDDDDDDDDDDDDDD
            .sssssooooooooooooosssss
            ..wtssobbbboobbbbosswt..
            ..wtcsoLLaaooLLaaoscwt..
            ..wtccoLaaaooLaaaoccwt..
            ..wtccoaaaaooaaaaoccwt..
            ..wtccoaaLayyaaLaoccwt..
            ..wtccooooooooooooccwt..
            ..wtccoeeeeooeeeeoccwt..
            ..wtccoeeeeooeeeeoccwt..
            .wwttWWWWWWWWWWWWWWwwtt.
            .SSSSSSSSSSSSSSSSSSSSSS.
            WWWWWWWWWWWWWWWWWWWWWWWW
            """, "R=red3 r=red2 d=red1 D=red0 s=wood5 c=paper w=white t=stone2 o=wood1 e=wood3 b=water1 a=water2 L=water3 "
            + "y=gold2 W=stone3 S=stone2");

    public static Canvas Draw()
    {
        // The walls end on row 61; the two rows more leave space for the outline below them. At
        // the top the golden ball starts on row 1, which leaves row 0 for the same purpose.
        Canvas picture = Blank(Width, Foot + 2);
        Wings(picture);
        Roof(picture);
        // Mirrored places: a dormer is 16 wide, so 31 columns stay free outside each of them.
        picture.Draw(Dormer, 31, Eaves - 12).Draw(Dormer, Width - 47, Eaves - 12);
        Tower(picture);
        Spire(picture);
        Ivy(picture);
        return picture.Outlined(Wood1);
    }

    private static void Wings(Canvas picture)
    {
        // Later fills cover earlier ones: the light and dark edges and the shadow run the full
        // height, and the cornice, the band between the floors and the stone base then cross them.
        picture.Fill(WallX, Eaves, WallWidth, Foot - Eaves, Cream).Fill(WallX, Eaves, 2, Foot - Eaves, Paper)
            .Fill(WallX + WallWidth - 2, Eaves, 2, Foot - Eaves, Soil3)
            // The tower's shadow falls on the right wing.
            .Fill(TowerX + TowerWidth, Eaves, 4, Foot - Eaves, Soil3)
            .Fill(WallX, Eaves, WallWidth, 2, Soil2).Fill(WallX, Eaves + 2, WallWidth, 1, Soil3)
            .Fill(WallX, Eaves + 14, WallWidth, 1, Wood5)
            .Fill(WallX, Foot - 3, WallWidth, 3, Stone2).Fill(WallX, Foot - 3, WallWidth, 1, Stone3);
        for (int joint = WallX + 5; joint < WallX + WallWidth; joint += 7)
            picture.Fill(joint, Foot - 2, 1, 2, Stone1);
        for (int floor = 0; floor < Windows.Length; floor++)
        {
            // The first six letters belong to the left wing and the rest to the right, so each
            // floor needs twelve. The left windows start at columns 8 to 63, the right ones at 104
            // to 159, and the tower stands clear between them.
            for (int number = 0; number < Windows[floor].Length; number++)
            {
                int x = number < 6 ? WallX + 3 + number * WindowStep : TowerX + TowerWidth + 2 + (number - 6) * WindowStep;
                // The frames start on rows 36 and 49, on either side of the band on row 46.
                Window(picture, x, Eaves + 4 + floor * 13, Windows[floor][number]);
            }
        }
    }

    private static void Window(Canvas picture, int x, int y, char seen)
    {
        picture.Draw(WindowFrame, x, y).Fill(x, y + 8, 9, 1, Soil3);
        // Darkens the room before anyone is drawn in it: all seven columns of glass for a child,
        // only the left three for an open window. The frame around the glass stays.
        if (seen is 'o' or 'b' or 'g')
            picture.Fill(x + 1, y + 1, seen == 'o' ? 3 : 7, 6, Navy);
        // Draw paints in place, so the canvas it returns is dropped. A letter without a case
        // leaves the plain window.
        _ = seen switch
        {
            'c' => picture.Draw(Curtains, x + 1, y + 1),
            'f' => picture.Draw(Flowers, x, y + 6),
            'b' => picture.Draw(Boy, x + 1, y + 2),
            'g' => picture.Draw(Girl, x + 2, y + 2),
            _ => picture,
        };
    }

    /// <summary>Rows of tiles three pixels high, of which a few have weathered; hipped ends, a light ridge.</summary>
    private static void Roof(Canvas picture)
    {
        // Fills rows 19 to 30; row 31, just above the walls, is left for the dark line under the
        // tiles.
        const int Height = 12, Top = Eaves - Height - 1;
        for (int row = 0; row < Height; row++)
        {
            // The ends slope one column a row: 13 columns in at the ridge, 2 at the lowest row.
            int indent = 2 + Height - 1 - row;
            for (int x = indent; x < Width - indent; x++)
            {
                // Every second course is shifted by two columns, half a tile, so that the joints
                // do not line up.
                int along = x + row / 3 % 2 * 2;
                // Two places lie in shade: the last three columns at the right end, and a strip
                // beside the tower that grows by a column with each course, from 4 to 7. The part
                // behind the tower is painted over later.
                bool isShaded = x >= Width - indent - 3 || (x >= Middle && x < TowerX + TowerWidth + 4 + row / 3);
                // The bottom row of a course is dark but for one column in four, and the row above
                // has a dark joint in the fourth column. Weathering depends on along / 4, so the
                // three columns of a tile change together.
                Colour tile = row % 3 == 2 && along % 4 != 1 || along % 4 == 3 && row % 3 == 1 ? Red1
                    : row % 3 == 0 && along % 4 < 3 && Scatter.At(along / 4, row, 3, 3) == 0 ? Red3 : Red2;
                // The ridge and the left edge are tested first and so stay light even where the
                // shade would fall.
                picture[x, Top + row] = row == 0 || x < indent + 2 ? Red3 : isShaded ? Step(tile, -1) : tile;
            }
        }

        picture.Fill(1, Eaves - 1, Width - 2, 1, Red0);
    }

    private static void Tower(Canvas picture)
    {
        const int Height = Foot - TowerEaves, Right = TowerX + TowerWidth - 1;
        picture.Fill(TowerX, TowerEaves, TowerWidth, Height, Paper).Fill(Right - 3, TowerEaves, 3, Height, Cream);
        // Runs from row 16 to row 60; row 16 gives a long stone, row 20 a short one.
        for (int y = TowerEaves + 3; y < Foot; y += 4)
        {
            // Corner stones, long and short in turn.
            int length = y / 4 % 2 == 0 ? 4 : 2;
            picture.Fill(TowerX, y, length, 2, Soil3).Fill(Right - length, y, length, 2, Wood5);
        }

        // The side lines come after the corner stones, because the left stones begin in the line's
        // own column. Below the eaves follow the belfry on rows 16 to 27, the ledge on 28 and 29,
        // the clock on 32 to 43 and the porch on 46 to 61, its lowest step level with the base of
        // the walls.
        picture.Fill(TowerX, TowerEaves, 1, Height, Wood3).Fill(Right, TowerEaves, 1, Height, Wood2)
            .Fill(TowerX, TowerEaves + 1, TowerWidth, 1, Soil2).Draw(Belfry, Middle - 7, TowerEaves + 3)
            .Fill(TowerX - 1, TowerEaves + 15, TowerWidth + 2, 1, Honey)
            .Fill(TowerX - 1, TowerEaves + 16, TowerWidth + 2, 1, Wood3)
            .Draw(Clock, Middle - 6, TowerEaves + 19).Draw(Porch, Middle - 12, Foot - 16);
    }

    /// <summary>A pointed roof with swung eaves, its left half in the light, and a golden ball.</summary>
    private static void Spire(Canvas picture)
    {
        // Half the width of each row from the tip down. The jump from 13 to 16 makes the eaves
        // swing out, and the number of entries also sets how high the spire begins: nine put its
        // tip on row 4.
        int[] halves = [1, 2, 3, 5, 7, 9, 11, 13, 16];
        int top = TowerEaves - halves.Length;
        picture.Fill(Middle - 1, top - 3, 2, 3, Gold2).Fill(Middle, top - 2, 1, 2, Gold1);
        for (int row = 0; row < halves.Length; row++)
        {
            for (int across = -halves[row]; across < halves[row]; across++)
            {
                // The 40 keeps the remainder from going negative on the left half: -7 gives 33 % 4
                // = 1, whereas -7 % 4 would be -3 and the joint would be lost.
                Colour tile = row % 3 == 1 && (across + 40) % 4 != 1 ? Red1 : Red2;
                // The two outer columns on the left catch the light, the tiles keep their colour
                // to just past the middle, and the rest is a step darker.
                picture[Middle + across, top + row] = across < 2 - halves[row] ? Red3 : across < 2 ? tile : Step(tile, -1);
            }
        }

        // Replaces the tower's top row and stands out three columns on either side of it.
        picture.Fill(Middle - 17, TowerEaves, 34, 1, Red0);
    }

    /// <summary>It climbs the left corner and thins out on its way.</summary>
    private static void Ivy(Canvas picture)
    {
        // Leaves climb from the base to row 37, overlapping by a row. From the twelfth on, the
        // bound for the sideways scatter falls from 4 to 2, which narrows the plant towards the
        // corner.
        Canvas leaf = Pattern.Draw("Ll\nlg", "L=leaf3 l=leaf2 g=leaf1");
        for (int up = 1; up < 25; up++)
            picture.Draw(leaf, WallX + Scatter.At(up, 1, 5, up < 12 ? 4 : 2), Foot - 1 - up);
    }
}
