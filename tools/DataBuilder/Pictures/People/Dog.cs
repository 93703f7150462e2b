namespace DataBuilder.Pictures.People;

using DataBuilder.Kit;

/// <summary>The stray dog that runs across the campus.</summary>
public static class Dog
{
    private const int _width = 15;
    private const int _height = 17;

    private const string _body = """
        .......g.......
        .......gg.ggg..
        .......hhhhhgg.
        .......hHhhhhg.
        .g.....hehhhe..
        .hg....hehwwe..
        .hh....hwweew..
        ..hhhhhhwwwww..
        ..hHHhhhhwrr...
        ..hHhhhhhwr....
        ..ghhhhhhww....
        """;

    private static readonly string[] _legs =
    [
        """
        ..hh.g..hh.g...
        ..hh.g..hh.g...
        """,
        """
        .hhg..hhh.gg...
        .hh...hh...gg..
        """,
        """
        ..ghh...ghh....
        ..g.hh..g.hh...
        """,
    ];

    [Sheet("animal", 0)]
    internal static void Draw(Canvas sheet)
    {
        for (var step = 0; step < _legs.Length; step++)
        {
            var dog = new Canvas(_width, _height).Draw(Paint(_body), 0, 3).Draw(Paint(_legs[step]), 0, 14)
                .Outlined(Palette.Wood0);
            sheet.Draw(dog, step * _width, _height).Draw(dog.Mirrored(), step * _width, 2 * _height);
        }
    }

    private static Canvas Paint(string rows) => Pattern.Draw(rows, "h=soil2 H=soil3 g=soil1 w=white e=wood0 r=red1");
}
