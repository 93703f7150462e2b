using form;
using Xunit;

namespace Tests.game.windows;

public sealed class ApplicantChartTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(300, 24)]
    [InlineData(500, 30)]
    [InlineData(999, 38)]
    public void ABarGrowsEverMoreSlowly(int count, int width) => Assert.Equal(width, ApplicantChart.BarWidth(count));
}
