/*
 * Fills one season sheet. The sheet number is cast straight to Season, so the order of that enum
 * decides which picture gets which number. The first eight calls each draw into a part of their
 * own, in two columns 60 wide, while the later ones receive the whole sheet and place their
 * pictures themselves.
 */
using DataBuilder.Kit;

namespace DataBuilder.Pictures.Land;

/// <summary>The four season sheets: the same places, so that the game only exchanges the sheet.</summary>
public static class SeasonSheets
{
    [Sheet("season", 0, 1, 2, 3)]
    internal static void Draw(Canvas sheet, int number)
    {
        var season = (Season)number;
        Trees.Forest(sheet.Part(0, 0, 60, 46), season);
        Trees.Cherry(sheet.Part(0, 46, 60, 48), season);
        Trees.Small(sheet.Part(0, 94, 60, 46), season);
        Trees.Curious(sheet.Part(0, 140, 60, 46), season);
        Ground.Plain(sheet.Part(60, 0, 60, 29), season);
        Ground.Tufts(sheet.Part(60, 29, 60, 29), season);
        Ground.Stones(sheet.Part(60, 58, 60, 29), season);
        FlowerBed.Draw(sheet.Part(60, 87, 60, 31), season);
        Patches.Draw(sheet, season);
        SmallThings.Draw(sheet, season);
        WildPlants.Draw(sheet, season);
        LandCut.Draw(sheet, season);
        Slopes.DrawOverlays(sheet, season);
        Corridors.DrawKerbs(sheet, season);
        Pond.DrawSpits(sheet, season);
        Pond.DrawBeaches(sheet, season);
        Town.Scenery.Draw(sheet, season);
    }
}
