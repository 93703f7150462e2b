using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

public class BooksAndNoticesTests
{
    [Fact]
    public void MoneyGoesToFundsAndAllRunningTotals()
    {
        foreach (int[] side in SyusiList[4])
            Array.Clear(side);
        Shikin = 100;

        Calcu(-500, 4);
        Calcu(30, 4);

        Assert.Equal(-370, Shikin);
        Assert.Equal([30, 30, 30], SyusiList[4][0]);
        Assert.Equal([500, 500, 500], SyusiList[4][1]);
    }

    [Fact]
    public void FullTickerGivesUpItsLastLine()
    {
        Array.Clear(MessageTime);
        for (int i = 0; i < 10; i++)
            AddMessage(0, 0, $"{i}", 1, 5);
        MessageAnime[9] = 3;

        AddMessage(1, 2, "late");

        Assert.Equal(("0", "late"), (MessageText[0], MessageText[9]));
        Assert.Equal((1, 2, 0, 60, 3), (MessageColor[9], MessageIcon[9], MessageNoSound[9], MessageTime[9], MessageAnime[9]));
        Array.Clear(MessageTime);
    }

    [Fact]
    public void EventsTakeTheLowestFreeSlotAndAFullQueueDropsThem()
    {
        Array.Clear(EventMode);
        for (int i = 1; i <= 33; i++)
            AddEvent(i, i * 10, i * 100);
        Assert.Equal(32, EventMode[31]);

        EventMode[7] = 0;
        AddEvent(99, 1, 2);

        Assert.Equal((99, 1, 2), (EventMode[7], EventTemp[7], EventTemp2[7]));
        Array.Clear(EventMode);
    }

    [Theory]
    [InlineData(13, 7100, 0)]
    [InlineData(13, 7101, 1)]
    [InlineData(14, 7000, 1)]
    public void FirstMorningStaysSilent(int day, int time, int shown)
    {
        (TimeFirstDay, TimeDay, GakuenDayTimeFirst, GakuenDayTimeNow) = (13, day, 7000, time);
        ObjecFukidasiTime[5][2] = 0;

        CallFuki(2, 1, 8, 0, 5);

        Assert.Equal(shown, ObjecFukidasiTime[5][2]);
    }

    [Theory]
    [InlineData(2, 8)]
    [InlineData(3, 0)]
    public void CampusMusicFollowsTheSizeOfTheSchool(int star, int music)
    {
        (SchoolStar, SoundBGM) = ((sbyte)star, 5);

        SoundPlay(0, -1);

        Assert.Equal(music, SoundBGM);
    }
}
