using System.IO;
using DataBuilder.Pack;
using Xunit;

namespace Tests.data;

public sealed class TextNumbersTests : IDisposable
{
    private readonly string folder_ = Directory.CreateTempSubdirectory("foothill-numbers-").FullName;

    public void Dispose() => Directory.Delete(folder_, true);

    /// <summary>Whatever comes, goes or changes places, and also where two texts have the same words.</summary>
    [Fact]
    public void ATextKeepsItsNumber()
    {
        Assert.Equal([1, 2, 3, 4], Number("春", "夏", "夏", "秋"));
        Assert.Equal([5, 2, 3, 4, 6], Number("冬", "夏", "夏", "秋", "海"));
        Assert.Equal([1, 6], Number("春", "海"));

        int[] Number(params string[] texts)
        {
            var numbers = new TextNumbers(folder_);
            int[] taken = Array.ConvertAll(texts, text => numbers.Take("text", text));
            numbers.Write();
            return taken;
        }
    }
}
