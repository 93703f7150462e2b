/*
 * Composes five sample screens of a campus from text maps and the pictures in a SheetBook. Four of
 * them draw the same sparse map in different seasons through one helper with a fixed window; the
 * fifth draws a built-up map in spring and adds lists of facilities and people. CampusPicture does
 * the drawing, ground first and then whatever stands on it. Its second pass bounds x by the number
 * of rows, so a map needs as many columns as rows.
 */
namespace DataBuilder.Pictures.Screens;

using DataBuilder.Kit;
using DataBuilder.Pictures.Land;

/// <summary>Wide windows on a campus: on the day before the school opens, in all seasons, and some years later.</summary>
public static class Campuses
{
    private static readonly string[] _empty =
    [
        "..f.t..ff.....",
        ".f.c..t..f....",
        "PPPPPPPPPPPPPP",
        "..t.b..ScP....",
        "..GGG..S.Pc...",
        ".cGGG.bSCCCC..",
        "..GGGt.SKKKK..",
        "fWW.c..S1.3m..",
        "fWWW..bS.2....",
        ".WWW.q.S..c...",
        "t....c.SGG....",
        "..t..t.PGG.t..",
        "..ff.....tf...",
        "..............",
    ];

    /// <summary>Free places in the first rows and columns are taken by facilities.</summary>
    private static readonly string[] _grown =
    [
        "ff.ct..f.t.f..",
        "f..........c..",
        "c..........bt.",
        ".CCCCCCCCCCCC.",
        "t..S.....b.C..",
        "...S.......Cc.",
        "cbbSSSSSSSSS..",
        "...SGG.....St.",
        "t..SGGc....S..",
        "...SCCCCCCCSb.",
        ".WWS.......S..",
        "WWWPt......Pf.",
        ".WWP.c.tb.fP..",
        "..fP..f....P..",
    ];

    [Screen("campus")]
    internal static Canvas Spring(SheetBook sheets) => Empty(sheets, Season.Spring);

    [Screen("campus-summer")]
    internal static Canvas Summer(SheetBook sheets) => Empty(sheets, Season.Summer);

    [Screen("campus-autumn")]
    internal static Canvas Autumn(SheetBook sheets) => Empty(sheets, Season.Autumn);

    [Screen("campus-winter")]
    internal static Canvas Winter(SheetBook sheets) => Empty(sheets, Season.Winter);

    /// <summary>
    /// Each facility is a sheet number and its front cell, and that cell is a dot in the map,
    /// because a plant's letter there would be drawn beneath the facility. People end with their
    /// cell too: the first, in cell (2, 3), is centred on 440 + 30 * (2 - 3) = 410.
    /// </summary>
    [Screen("school")]
    internal static Canvas Grown(SheetBook sheets) => new CampusPicture(sheets, Season.Spring, _grown)
    {
        Facilities =
        [
            (1, 2, 2), (1, 4, 2), (4, 6, 2), (37, 8, 2), (35, 10, 2),
            (8, 2, 5), (28, 4, 5), (24, 7, 5), (12, 8, 4), (42, 8, 5), (30, 10, 5), (7, 9, 5),
            (18, 2, 8), (25, 8, 8), (13, 9, 7), (13, 10, 7), (31, 9, 8), (27, 10, 8), (46, 2, 9),
            (38, 5, 11), (40, 7, 11), (34, 9, 10), (2, 10, 10), (26, 10, 11),
        ],
        People =
        [
            (0, 0, "front-step1", false, 2, 3), (35, 1, "front-step2", false, 3, 3), (22, 1, "front-step1", true, 5, 3),
            (3, 2, "front-stand", false, 7, 3), (13, 0, "back-step1", false, 9, 3), (61, 36, "front-stand", true, 11, 3),
            (29, 1, "front-step1", true, 12, 4), (47, 35, "front-jump2", false, 4, 7), (8, 38, "front-jump1", false, 4, 8),
            (33, 39, "front-jump2", true, 5, 7), (1, 38, "front-step1", false, 5, 8), (37, 1, "front-step2", false, 3, 5),
            (15, 0, "back-step2", true, 3, 6), (26, 1, "front-stand", true, 5, 6), (17, 0, "front-stand", false, 6, 6),
            (39, 1, "front-step1", false, 8, 6), (65, 47, "front-stand", true, 10, 6), (56, 33, "front-stand", false, 11, 7),
            (31, 1, "back-step1", false, 11, 8), (20, 0, "front-step2", true, 11, 10), (77, 34, "front-step1", false, 9, 9),
            (63, 46, "front-step2", false, 6, 9), (23, 1, "front-step1", true, 4, 9), (4, 0, "front-step2", false, 12, 11),
        ],
    }.Draw(900, 440, 440, 20);

    /// <summary>
    /// A tile 60 pixels wide is centred on the origin, so 239 puts the left edge of cell (0, 0) at
    /// 239 - 30 + 1 = 210. With -50 the first diagonals lie above the window.
    /// </summary>
    private static Canvas Empty(SheetBook sheets, Season season) => new CampusPicture(sheets, season, _empty)
        .Draw(480, 330, 239, -50);
}
