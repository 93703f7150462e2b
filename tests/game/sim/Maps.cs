using System.IO;
using System.Linq;
using Xunit;

namespace Tests.game.sim;

public static class Maps
{
    /// <summary>The numbers of the maps that are drawn in <c>data/maps</c>.</summary>
    public static TheoryData<int> Drawn =>
    [
        .. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Data/maps")).Select(Path.GetFileNameWithoutExtension)
            .Where(name => name != "blank").Select(name => int.Parse(name!)).Order(),
    ];
}
