/*
 * Composes a sample of the running game in four seasons. CampusPicture draws the map and its
 * facilities; pupils at desks, walking figures, a balloon and the bars are then laid over it in
 * that order, each covering what came before. Only the campus depends on the season. The desks are
 * placed relative to a map cell, while the walking figures and the bars have fixed pixel places,
 * so moving the map's origin leaves those where they are.
 */
namespace DataBuilder.Pictures.Screens;

using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>The view while a school runs: pupils on the campus under the bars, numbers and icons, a message at the foot.
/// </summary>
public static class GameScreen
{
    /// <summary>
    /// The bars are cut 240 wide and the numbers in them have fixed places, so the width cannot
    /// change alone. The lower bar follows the height.
    /// </summary>
    private const int _width = 240, _height = 280;

    /// <summary>Where the upper corner of the map's first cell lies.</summary>
    private const int _originX = 90, _originY = -66;

    /// <summary>
    /// As many letters in a row as there are rows, since CampusPicture uses the row count for both
    /// directions. The front cells of the facilities set in Draw are dots here.
    /// </summary>
    private static readonly string[] _map =
    [
        "ff.ct..fctf.f.",
        ".PPPPPPPPPPPPP",
        "c..S.t.ct..btf",
        ".f.....b.b.WW.",
        "..c....c.b.WWc",
        "t.SSCCCCCCCCS.",
        "..bS...C..cbSt",
        ".f.S...C..WWS.",
        "ct.SSSSSSSWWS.",
        ".t.SGGGb...tS.",
        "c..SGGGt..c.P.",
        ".f.Sc...t..PPf",
        "..t...fc.f..t.",
        "f..f.....t..f.",
    ];

    /// <summary>
    /// X is the figure's left edge in screen pixels, not a cell. These people are drawn after the
    /// whole campus, so nothing on the map can hide them, and a later entry covers an earlier one.
    /// </summary>
    private static readonly (int Head, int Body, string Pose, int X, int Y, bool Mirrored)[] _people =
    [
        (0, 0, "front-step1", 30, 66, false), (35, 1, "front-stand", 54, 74, false), (28, 1, "front-step1", 96, 118, true),
        (4, 0, "front-step2", 184, 116, true), (1, 0, "back-step1", 122, 172, false), (30, 1, "front-step2", 102, 182, true),
        (2, 0, "front-jump1", 176, 158, false), (24, 1, "front-jump2", 196, 168, true), (14, 0, "front-stand", 26, 206, false),
        (43, 4, "front-stand", 106, 42, false), (75, 5, "front-stand", 40, 118, false),
    ];

    /// <summary>Pupils at their desks look to the blackboard; the chairs stand between them and the viewer.</summary>
    private static readonly (int Head, int Body, int ChairX, int ChairY)[] _class =
        [(26, 1, 66, 9), (0, 0, 36, 24), (1, 0, 90, 21), (35, 1, 60, 38)];

    [Screen("game")]
    internal static Canvas Spring(SheetBook sheets) => Draw(sheets, Season.Spring);

    [Screen("game-summer")]
    internal static Canvas Summer(SheetBook sheets) => Draw(sheets, Season.Summer);

    [Screen("game-autumn")]
    internal static Canvas Autumn(SheetBook sheets) => Draw(sheets, Season.Autumn);

    [Screen("game-winter")]
    internal static Canvas Winter(SheetBook sheets) => Draw(sheets, Season.Winter);

    private static Canvas Draw(SheetBook sheets, Season season)
    {
        var screen = new CampusPicture(sheets, season, _map)
        {
            Facilities =
            [
                (1, 6, 4), (12, 8, 4), (10, 3, 4), (7, 4, 4), (4, 6, 7), (8, 9, 7), (31, 8, 9), (13, 9, 9), (13, 10, 9),
            ],
        }.Draw(_width, _height, _originX, _originY);

        // The corner from which desk places are counted belongs to cell (5, 3), one step behind
        // the front cell (6, 4) of facility 1. It comes to (90, 54); if that facility moves, the 5
        // and 3 must move with it.
        var (roomX, roomY) = (_originX + 30 * (5 - 3) - 60, _originY + 15 * (5 + 3));
        foreach (var (head, body, chairX, chairY) in _class)
        {
            // The chair is drawn after its pupil so that it covers the pupil's back. The first
            // chair lands at (156, 63), its pupil at (153, 44).
            var pupil = Figures.Low(head, body, behind: true).Mirrored();
            screen.Draw(pupil, roomX + chairX - 3, roomY + chairY - 19)
                .Draw(sheets["bill", 1].Part(120, 22, 13, 18), roomX + chairX, roomY + chairY);
        }

        foreach (var (head, body, pose, x, y, mirrored) in _people)
        {
            var figure = Figures.Draw(head, body, pose);
            screen.Draw(mirrored ? figure.Mirrored() : figure, x, y - Figures.Above);
        }

        // Balloon and bars come last, so that no figure or roof shows over them.
        DrawBalloon(sheets["voruzeri", 1], screen, 8, 44, 64);
        DrawBars(sheets, screen);
        return screen;
    }

    /// <summary>A balloon of corners and edges, its tail over the lower edge.</summary>
    private static void DrawBalloon(Canvas parts, Canvas screen, int x, int y, int width)
    {
        // The white fill is two rows lower than the one beneath it, which leaves a line of one
        // pixel above and below. The tail starts on row 15, the lower line, and so breaks it open.
        // The text is not measured: the width given must be enough for it.
        screen.Fill(x + 6, y, width - 12, 16, Stone0).Fill(x + 6, y + 1, width - 12, 14, White)
            .Draw(parts.Part(0, 0, 6, 8), x, y).Draw(parts.Part(14, 0, 6, 8), x + width - 6, y)
            .Draw(parts.Part(0, 8, 6, 8), x, y + 8).Draw(parts.Part(14, 8, 6, 8), x + width - 6, y + 8)
            .Draw(parts.Part(40, 0, 10, 6), x + 20, y + 15).Draw(Lettering.Bold("GOOD DAY", Violet0), x + 6, y + 5);
    }

    private static void DrawBars(SheetBook sheets, Canvas screen)
    {
        var (bars, main, icons) = (sheets["other", 6], sheets["com", 88], sheets["other", 0]);
        screen.Draw(bars.Part(0, 0, 240, 23), 0, 0).Draw(bars.Part(3, 0, 61, 23), 29, 0);
        // Digits stand side by side on the sheet, 10 pixels each, so 4 is cut at x = 171.
        foreach (var (digit, x) in new[] { (1, 6), (4, 33), (2, 60) })
            screen.Draw(main.Part(131 + 10 * digit, 85, 10, 12), x, 6);
        screen.Draw(main.Part(91, 84, 13, 13), 18, 5).Draw(main.Part(104, 85, 13, 12), 44, 6)
            .Draw(main.Part(117, 85, 14, 12), 71, 6);
        var money = Lettering.Bold("128500", Violet0);
        // Subtracting the width keeps the right end at 232, so a longer sum grows to the left.
        screen.Draw(money, 232 - money.Width, 8);

        screen.Fill(116, 24, 123, 15, Wood3).Draw(main.Part(0, 53, 118, 13), 120, 25);
        // Each kind takes 40 pixels: an icon of 16 and room for three digits of 8. A fourth digit
        // would cover the icon.
        foreach (var (kind, points) in new[] { (0, "24"), (1, "36"), (2, "18") })
        {
            screen.Draw(icons.Part(16 * kind, 16, 16, 16), 115 + 40 * kind, 23);
            for (var place = 0; place < points.Length; place++)
            {
                // Numbers end where the next icon begins. For "24" of kind 0, the 2 goes to 155 -
                // 16 = 139 and the 4 to 147, ending at 155. Only the characters 0 to 9 give a
                // valid place on the sheet.
                screen.Draw(main.Part(140 + 8 * (points[place] - '0'), 65, 8, 10),
                    155 + 40 * kind - 8 * (points.Length - place), 27);
            }
        }

        // The picture at the right starts two rows above the bar. The message is drawn last, so
        // one longer than 190 pixels would run over that picture.
        screen.Draw(bars.Part(0, 23, 240, 21), 0, _height - 21).Draw(main.Part(78, 191, 31, 21), 200, _height - 23)
            .Draw(Lettering.Bold("NEW PUPILS HAVE COME", Violet0), 10, _height - 13);
    }
}
