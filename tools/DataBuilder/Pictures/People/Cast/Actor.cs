using System.Linq;
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People.Cast;

/// <summary>Somebody who is drawn by hand, face by face and pose by pose, looking to the right.</summary>
/// <param name="Key">The colours of the letters, besides those of skin, eyes, mouth and tears.</param>
internal sealed record Actor(string Key)
{
    private const string Common =
        "o=wood0 e=ink0 s=fair S=paper z=tan Z=skin1 c=red3 m=lip r=red2 t=water2 w=white W=snow0 k=nut0";

    /// <summary>One of several pictures that are written side by side, in the line that people have round them. The picture is a
    /// pixel larger than its letters on every side.</summary>
    public Canvas Draw(string pictures, int number = 0)
    {
        Canvas picture = Paint(pictures, number);
        return Blank(picture.Width + 2, picture.Height + 2).Draw(picture, 1, 1).Outlined(Palette.Wood0);
    }

    /// <summary>The same without the line.</summary>
    public Canvas Paint(string pictures, int number = 0)
    {
        IEnumerable<string> rows = pictures.Split('\n', StringSplitOptions.TrimEntries).Select(row => row.Split(' ')[number]);
        return Pattern.Draw(string.Join('\n', rows), $"{Common} {Key}");
    }
}
