using System.Linq;
using System.Runtime.InteropServices;
using Engine;
using form;
using main;
using Tests.game.view.input;
using Xunit;
using static form.GameForm;

namespace Tests.game.view;

/// <summary>The campus on the screen of the running game, and what its drawing sets off.</summary>
public class CampusScreenTests : CampusStage
{
    private const uint Sky = 0xFF6ADDF6;

    [Fact]
    public void TheGroundFillsEveryWindowAtEveryZoom()
    {
        // Window panes have the colour of the sky.
        Array.ForEach(MapIndex, column => Array.Clear(column));
        Array.ForEach(MapData, column => Array.Fill(column, Ground.Plain));
        (ObjecMax, MapDrawFlag) = (0, 0);
        LookAt(MapMaxX / 2, MapMaxY / 2);
        foreach ((int width, int height, int zoom) in
            new[] { (720, 986, 66), (1280, 720, 200), (1280, 720, 75), (333, 301, 137) })
        {
            Host.SetSize(width, height);
            Frames(2);
            Game.SetScale(zoom);
            Frames(1);
            int holes = PixelsWithoutGround(width, height);
            Assert.True(holes == 0, $"{holes} pixels without ground in {width} x {height} at {zoom} %");
        }
    }

    /// <summary>Elsewhere the screen has the picture's own colours only.</summary>
    [Theory]
    [InlineData(720, 986, 60, true)]
    [InlineData(720, 986, 67, false)]
    [InlineData(1280, 720, 75, true)]
    [InlineData(1920, 1080, 75, false)]
    public void PixelsOfTheCampusAreMixedAtZoomsThatAreNotWhole(int width, int height, int zoom, bool isMixed)
    {
        Host.SetSize(width, height);
        Frames(2);
        Game.SetScale(zoom);
        Frames(1);
        HashSet<int> drawn = Colours(((Target)Game.offGameScreen_!.Image!.GetImage()!).ReadPixels());
        HashSet<int> seen = Colours(Gpu.CurrentTarget.ReadPixels(0, height / 3, width, height / 3));
        Assert.Equal(isMixed, !seen.IsSubsetOf(drawn));

        static HashSet<int> Colours(byte[] rgba) => [.. MemoryMarshal.Cast<byte, int>(rgba)];
    }

    /// <summary>No slope leads down to it.</summary>
    [Fact]
    public void LoweredLandLeavesNoHole()
    {
        Array.ForEach(MapIndex, column => Array.Clear(column));
        Array.ForEach(MapData, column => Array.Fill(column, Ground.Plain));
        Array.ForEach(MapTakasa, column => Array.Fill(column, (sbyte)(2 * Cells.LevelSize)));
        ObjecMax = 0;
        LookAt(MapMaxX / 2, MapMaxY / 2);
        for (int level = 1; level >= 0; level--)
        {
            SimTakasa(MapMaxX / 2, MapMaxY / 2, 1, 0);
            MapDrawFlag = 0;
            Frames(1);
            Assert.Equal((level, 0), (Cells.HeightLevel(MapMaxX / 2, MapMaxY / 2), PixelsWithoutGround(Host.Width, Host.Height)));
        }
    }

    private static int PixelsWithoutGround(int width, int height)
    {
        byte[] rgba = Gpu.CurrentTarget.ReadPixels(0, 0, width, height);
        return Enumerable.Range(0, width * height).Count(i =>
            (uint)(255 << 24 | rgba[4 * i] << 16 | rgba[4 * i + 1] << 8 | rgba[4 * i + 2]) is Sky or 0xFF000000
            && i / width > height / 5);
    }

    [Fact]
    public void ADemolishedFacilityLeavesNoHoleInAnyFrame()
    {
        int room = KaishaPList[FacilityId.FirstYearRoom][0];
        LookAt(BillPointX[room], BillPointY[room]);
        TakeTool(FacilityId.Demolish);
        BuildMode.Select();
        BombTime = 0;
        Frames(1);
        Assert.NotEqual(Sky, Pixel(360, 420 - 90));
    }

    /// <summary>Whichever of a frame's two ticks started them.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(1, 1)]
    public void NoticesChimeAndTraitsRiseAtEitherSpeed(int speed, int headStart)
    {
        Data.save_!.ints[AppData.SAVEI_GAME_SPEED] = speed;
        int student = AddStudent(), figure = HumanObjec[student], resident = HumanZyumin[student];
        PanelMode = 1;
        (ObjecX[figure], ObjecY[figure]) = ((short)PointerX, (short)PointerY);
        ZyuminSeikakuLevel[resident][2] = 1;
        ZyuminSeikakuNow[resident][2] = 35;
        ObjecFukidasiIndex[figure][BalloonLine.Trait] = 2;
        ObjecFukidasiTime[figure][BalloonLine.Trait] = (short)(21 + headStart);
        Array.Clear(MessageTime);
        AddMessage(0, 0, "", 1, 64 + headStart);

        Frames(1);
        Assert.Equal((1, 2), (MessageNoSound[0], ObjecFukidasiIndex[figure][BalloonLine.Trait]));
        Frames(5);
        Assert.Equal((0, 12), (MessageNoSound[0], ObjecFukidasiIndex[figure][BalloonLine.Trait]));
    }

    [Fact]
    public void TheCalendarNamesGraduationFromTheThirdYearOn()
    {
        Assert.Equal([Phrase.SummerBreak], Events(8));
        Assert.Equal([Phrase.Exam], Events(3));
        ReportDay = 2 * 48;
        Assert.Equal([Phrase.Exam, Phrase.Graduation], Events(3).Order());

        static short[] Events(int month)
        {
            short[] phrases = new short[8];
            return phrases[..ReportBox.EventsOf(month, phrases)];
        }
    }
}
