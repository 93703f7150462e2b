using form;
using main;
using Xunit;

namespace Tests.game.view;

/// <summary>Pictures that change with the season and with events.</summary>
public class PictureSetTests : IDisposable
{
    private readonly AppData before_ = GameForm.apdat_;

    public PictureSetTests()
    {
        GameForm.apdat_ = new AppData { resMap_ = Set(14), resSeason_ = Set(4), resEvent_ = Set(3), resHome_ = Set(2) };
        GameForm.IndexImgGrass = GameForm.IndexImgRoad1 = GameForm.IndexImgRoad2 = GameForm.IndexImgRoad3 = -1;
        GameForm.IndexImgSeason = GameForm.SeasonGraph = -1;
        Array.Fill(GameForm.IndexImgEvent, -1);
    }

    [Theory]
    [InlineData(1, 3, 11)]
    [InlineData(2, 0, 6)]
    [InlineData(5, 1, 6)]
    [InlineData(10, 2, 6)]
    [InlineData(11, 3, 11)]
    public void TheGroundFollowsTheMonth(int month, int season, int roads)
    {
        GameForm.TimeDay = 48 + month * 4 + 3;
        GameForm.MapDrawFlag = 1;
        GameForm.SeadonChange();

        ResourceManager map = GameForm.apdat_.resMap_!;
        Assert.Same(GameForm.apdat_.resSeason_!.img[season], GameForm.imgSeason);
        Assert.Same(map.img[season + 1], GameForm.imgGrass);
        Assert.Equal([map.img[roads], map.img[roads + 1], map.img[roads + 2]], GameForm.imgRoad[1..4]);
        Assert.Equal(0, GameForm.MapDrawFlag);
    }

    [Fact]
    public void AnEventPictureStartsAfreshButLoadsOnce()
    {
        LoggedErrors.Expect("IndexOutOfRange");
        GameForm.EventGChange(4, 2);
        Assert.Same(GameForm.apdat_.resEvent_!.img[2], GameForm.imgEvent[0]);

        Image other = GameForm.imgEvent[0] = new Image();
        GameForm.EventTime = 99;
        GameForm.EventGChange(4, 2);
        Assert.Same(other, GameForm.imgEvent[0]);
        Assert.Equal((0, -6), (GameForm.EventTime, GameForm.EventGraphAnime[3]));

        // A picture that is missing leaves the old one.
        GameForm.EventGChange(4, 50);
        Assert.Same(other, GameForm.imgEvent[0]);

        // And is asked for again the next time.
        GameForm.apdat_.resEvent_ = Set(51);
        GameForm.EventGChange(4, 50);
        Assert.Same(GameForm.apdat_.resEvent_.img[50], GameForm.imgEvent[0]);
    }

    public void Dispose() => GameForm.apdat_ = before_;

    private static ResourceManager Set(int images)
    {
        var set = new ResourceManager { img = new Image[images] };
        for (int i = 0; i < images; i++)
            set.img[i] = new Image();
        return set;
    }
}
