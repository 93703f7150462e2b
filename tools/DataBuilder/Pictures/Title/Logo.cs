using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The game's title: the emblem sits on the name in large rounded letters, and a ribbon below carries the name in the
/// other language. It ends with row 88, where the school's spire begins in the lowest view.</summary>
public static class Logo
{
    private const int Width = 240, Height = 118, RibbonY = 74, RibbonHeight = 14;

    [Sheet("title", 2)]
    internal static void Japanese(Canvas sheet) =>
        Draw(sheet, JapaneseLetters(), Lettering.Bold("FOOTHILL SCHOOL", Butter, spacing: 2));

    [Sheet("title", 2, Language = "English")]
    internal static void English(Canvas sheet) =>
        Draw(sheet.Fill(Colour.None), EnglishLetters(), LogoLetters.SmallJapanese);

    private static Canvas EnglishLetters() => Letters(LogoLetters.English(Width, Height),
        Blank(Width, Height).RoundBox(16, 20, 206, 36, 11, Gold2).RoundBox(52, 40, 136, 34, 9, Gold2));

    /// <summary>The dark line would fill the narrow counters of 園: there the plate shows, with a thin shadow under the strokes.
    /// </summary>
    private static Canvas JapaneseLetters()
    {
        Canvas shape = LogoLetters.Japanese(Width, Height);
        Canvas plate = Blank(Width, Height).RoundBox(5, 20, 230, 53, 12, Gold2);
        Canvas bare = Letters(Blank(Width, Height), plate);
        return Letters(shape, plate).Each((x, y, old) => !LogoLetters.IsEnclosed(x, y) || !shape[x, y].IsNone ? old
            : !shape[x, y - 1].IsNone || !shape[x - 1, y].IsNone ? Wood0
            : !shape[x + 1, y].IsNone ? Red0
            : !shape[x, y + 1].IsNone ? Red0.WithAlpha(130).Over(bare[x, y]) : bare[x, y]);
    }

    private static void Draw(Canvas sheet, Canvas letters, Canvas otherName)
    {
        const int BadgeX = (Width - Emblem.Small) / 2;
        Canvas spray = Emblem.Spray();
        Canvas logo = Blank(Width, Height)
            .Draw(spray, BadgeX - spray.Width + 3, 4).Draw(spray.Mirrored(), BadgeX + Emblem.Small - 3, 4)
            .Draw(Emblem.Badge(Emblem.Small), BadgeX, 0).Draw(letters, 0, 0).Draw(Ribbon(otherName), 0, 0);
        sheet.Draw(logo.Enlarged(2), 0, 0);
    }

    /// <summary>Light letters within a dark line, over their shadow, on an orange plate that has a golden rim and a thickness.
    /// </summary>
    private static Canvas Letters(Canvas shape, Canvas plate)
    {
        Canvas outside = Grown(plate.Copy().Each((_, _, old) => old.IsNone ? Gold2 : Colour.None), 2, Gold2);
        Canvas letters = Blank(Width, Height).Draw(plate.Recoloured("gold2=wood2"), 0, 2).Draw(plate, 0, 0)
            .Each((x, y, old) => old != Gold2 ? old : plate[x, y - 1].IsNone ? Gold3
                : outside[x, y].IsNone ? Red2.WithAlpha(y / 4 * 9).Over(Wood4) : old);
        Canvas line = Grown(shape, 1, Wood0);
        letters = letters.Outlined(Wood0).Draw(line.Recoloured("wood0=red0"), 0, 2).Draw(line, 0, 1).Draw(line, 0, 0);
        return letters.Each((x, y, old) => shape[x, y].IsNone ? old
            : shape[x, y + 1].IsNone && !shape[x, y - 2].IsNone && !shape[x, y - 3].IsNone ? Honey : shape[x, y]);
    }

    /// <summary>The shape with a rim of so many pixels.</summary>
    private static Canvas Grown(Canvas shape, int rim, Colour colour)
    {
        Canvas grown = Blank(shape.Width, shape.Height);
        Canvas flat = shape.Copy().Each((_, _, old) => old.IsNone ? old : colour);
        for (int down = -rim; down <= rim; down++)
        {
            for (int across = -rim; across <= rim; across++)
            {
                if (across * across + down * down <= rim * rim + 1)
                    grown.Draw(flat, across, down);
            }
        }

        return grown;
    }

    private static Canvas Ribbon(Canvas words)
    {
        int width = words.Width / 2 * 2 + 22;
        int left = (Width - width) / 2;
        Canvas tail = Blank(20, 12);
        for (int row = 0; row < tail.Height; row++)
        {
            // Notched like a swallow's tail, and dark where the ribbon folds over it.
            int notch = 5 - (int)Math.Abs(row - 5.5);
            tail.Fill(notch, row, 20, 1, row == 0 ? Red2 : Red1).Fill(12, row, 8, 1, Red0);
        }

        Canvas ribbon = Blank(Width, Height)
            .Draw(tail, left - 15, RibbonY + 5).Draw(tail.Mirrored(), left + width - 5, RibbonY + 5).Outlined(Wood0)
            .Fill(left - 1, RibbonY - 1, width + 2, RibbonHeight + 2, Wood0).Fill(left, RibbonY, width, RibbonHeight, Red1)
            .Fill(left, RibbonY, width, 1, Red2).Fill(left, RibbonY + RibbonHeight - 1, width, 1, Red0);
        int x = (Width - words.Width) / 2, y = RibbonY + (RibbonHeight - words.Height + 1) / 2;
        return ribbon.Draw(words.Recoloured("butter=red0"), x, y + 1).Draw(words, x, y);
    }
}
