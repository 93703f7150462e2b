/*
 * Draws the strips of the cut flat, as upright bands of turf, water, earth and rock, and hands
 * each to Put, which slants it and places it on the sheet twice, for the left and the right side.
 * Earth and rock come in several looks, chosen by an index that also seeds their scatter.
 */
using DataBuilder.Kit;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>The cut through the land below the near edges of the campus: turf, earth with roots and stones, and rock.</summary>
public static class LandCut
{
    private const int Length = DressingSheet.CutWidth;

    public static void Draw(Canvas sheet, Season season)
    {
        Canvas turf = Turf(season);
        // Soil fills only the upper Level + 2 rows; the rest of the canvas stays blank.
        Canvas bank = Blank(Length, 2 * SlopedCell.Level).Fill(0, 0, Length, SlopedCell.Level + 2, Soil1).Draw(turf, 0, 0);
        Put(sheet, DressingSheet.LevelTurf, turf, Slant.Falling);
        Put(sheet, DressingSheet.OuterTurf, bank, Slant.SteepFalling, rise: SlopedCell.Level);
        Put(sheet, DressingSheet.NearTurf, bank, Slant.Level, rise: 1);
        Put(sheet, DressingSheet.WaterCut, Water(season), Slant.Falling);
        for (int look = 0; look < DressingSheet.CutLooks; look++)
        {
            Put(sheet, DressingSheet.Earth + look, Earth(look), Slant.Falling);
            Put(sheet, DressingSheet.Rock + look, Rock(look), Slant.Falling);
        }
    }

    /// <summary>The right side is the mirror of the left one, in the shade.</summary>
    private static void Put(Canvas sheet, int column, Canvas flat, Slant slant, int rise = 0)
    {
        // The row grows with the strip's height, so strips with the same rise share a top edge: 8
        // rows give Level + 7, 12 rows give Level + 11.
        Canvas piece = Blank(Length, DressingSheet.CutHeight)
            .DrawWall(flat, 0, SlopedCell.Level - rise + flat.Height - 1, slant);
        (int x, int y) = DressingSheet.Cut(column, isRight: false);
        // Soil is lightened a step here and kept on the right, where leaves, stone, frost and
        // water are darkened instead.
        sheet.Draw(piece.Recoloured("soil1=soil2 soil0=soil1 soil2=soil3"), x, y);
        (x, y) = DressingSheet.Cut(column, isRight: true);
        sheet.Draw(piece.Mirrored().Recoloured("leaf2=turf stone2=stone1 stone1=stone0 stone3=stone2 frost1=frost0 water1=lake0"),
            x, y);
    }

    private static Canvas Turf(Season season) => Blank(Length, 8).Each((x, y, _) =>
    {
        bool isSnow = season == Season.Winter;
        // Without snow every third column hangs two rows lower: x = 5 gives 2 + (0 or 1) + 2, so 4
        // or 5. The row at hang itself becomes a line of soil.
        int hang = isSnow ? 4 + (int)(2 * Scatter.Soft(x, 0, 3, 5, Length)) : 2 + Scatter.At(x, 0, 3, 2) + x % 3 / 2 * 2;
        if (y >= hang)
            return y == hang ? Soil0 : Colour.None;
        return isSnow ? y == hang - 1 ? Snow0 : Frost1 : y == 0 ? Grass3 : y == hang - 1 && y > 1 ? Leaf1 : Leaf2;
    });

    private static Canvas Water(Season season) => Blank(Length, 12).Each((x, y, _) =>
        y < (season == Season.Winter ? 3 : 1) ? Water3 : y < 6 + 2 * Scatter.Soft(x, 0, 1, 6, Length) ? Water1 : Water0);

    private static Canvas Earth(int look)
    {
        // A dark seam wavers about row 11, broken in stretches of three columns where the scatter
        // gives 0. The rest is speckled two columns wide.
        Canvas earth = Blank(Length, SlopedCell.Level).Each((x, y, _) =>
            y == 11 + (int)(2 * Scatter.Soft(x, 0, 6, 6, Length)) && Scatter.At(x / 3, look, 2, 4) > 0 ? Soil0
            : Scatter.At(x / 2, y, look, 17) switch { 0 => Soil0, 1 => Soil2, _ => Soil1 });
        string find = look == 0 ? ".lls.\nlsssd\n.ddd." : look == 1 ? "ls\nsd" : "r...\n.r..\n.rr.\nr..r";
        return earth.Draw(Pattern.Draw(find, "l=stone3 s=stone2 d=stone1 r=soil0"), 5 + 8 * look, 6);
    }

    /// <summary>Blocks of uneven length that hang down unevenly.</summary>
    private static Canvas Rock(int look)
    {
        Canvas rock = Blank(Length, 11).Fill(0, 0, Length, 3, Soil0);
        int[] lengths = [9, 6, 8, 7];
        // The step adds the length of the block just drawn before block moves on. Look 1 takes
        // lengths 6, 8, 7, 9 and starts them at 0, 6, 14 and 21.
        for (int block = 0, x = 0; block < lengths.Length; x += lengths[(block++ + look) % lengths.Length])
        {
            int length = lengths[(block + look) % lengths.Length], height = 6 + Scatter.At(block, look, 1, 4);
            // The dark shape goes down first, its lowest row one column shorter at both ends. The
            // lighter face then leaves a dark right and lower edge, and the ledge covers the top.
            rock.Fill(x, 2, length, height - 2, Stone0).Fill(x + 1, height, length - 2, 1, Stone0)
                .Fill(x, 2, length - 1, height - 3, Stone1).Fill(x + 1, 1, length - 3, 2, Stone2);
        }

        return rock;
    }
}
