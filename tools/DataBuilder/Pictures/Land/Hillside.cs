using System.Linq;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>The look of a slope of free land: a round shoulder of turf, and the bank of earth or rock that breaks out below it.
/// The corners of hills and valleys are rounded within their cell.</summary>
public sealed class Hillside(SlopedCell cell, bool isSnowy)
{
    /// <summary>Columns after which the turf repeats, so that it runs on in the next cell. A bank repeats after two cells.
    /// </summary>
    private const int Period = 30, BankPeriod = 60;

    /// <summary>The heights between which the bank still shows behind a hill.</summary>
    private const double RimBrow = 0.92, RimFoot = 0.6;

    /// <summary>Rows by which the stones of that rim stand out, by column; a joint lies at each 0.</summary>
    private const string RimStones = "023444432012221023455554320123332101221023444321012344443221";

    /// <summary>Rows by which the turf hangs down and the grass climbs, by column.</summary>
    private const string Overhang = "134454310233320134565432012210122344432101345543100123321011";

    private const string Undergrowth = "302413100203142530201004132010";

    /// <summary>The middles of a bank's lumps, as column and height of 30, and their sizes.</summary>
    private static readonly (int X, int Y, int Size)[] Lumps =
    [
        (3, 21, 2), (16, 24, 0), (27, 18, 4), (40, 23, 1), (50, 19, 2), (13, 15, 1), (39, 13, 1), (58, 11, 1),
        (7, 7, 3), (20, 6, 0), (31, 4, 1), (47, 6, 3), (57, 2, 0),
    ];

    private static readonly Colour[] Earth = [Soil3, Loam2, Soil2, Loam1, Soil1, Soil0];
    private static readonly Colour[] Rock = [Stone3, Crag3, Crag2, Crag1, Crag0, Stone0];

    private readonly Colour[] turf_ = isSnowy ? [White, Frost1, Snow1, Frost0, Snow0, Frost2, Frost3]
        : [Leaf4, Grass3, Leaf3, Grass1, Grass0, Leaf2, Leaf1];

    /// <summary>What one level of height lays over the ground.</summary>
    public static Colour Light(bool isSnowy) => isSnowy ? White.WithAlpha(120) : Colour.Rgb(250, 244, 150).WithAlpha(100);

    public void Draw(Canvas picture, int cellY) => cell.Fill(picture, cellY, Turf);

    /// <summary>Only the bank, for the black or the white cells of a chessboard.</summary>
    public void DrawBank(Canvas picture, int cellY, bool isRock, int parity) =>
        cell.Fill(picture, cellY, (x, y) => Bank(x, y, (x + parity * Period) % BankPeriod, isRock));

    private Colour Turf(int x, int y)
    {
        (double height, double turn, double front) = Shape(x, y);
        double level = height + (Undergrowth[(x + 7) % Period] - '2') * 0.016;
        if (height >= 1 || level > 0.88)
            return Light(isSnowy).Over(turf_[2]);
        // The back has the tone of the ground below, so that nothing marks its foot: a second edge would make it a ditch.
        if (level < 0.04 || front < 0.6 && level < RimFoot)
            return turf_[2];

        return turf_[level > 0.5 ? IsShaded(x, turn) ? 3 : 1 : level > 0.12 ? 5 : 4];
    }

    private Colour Bank(int x, int y, int column, bool isRock)
    {
        (double height, double turn, double front) = Shape(x, y);
        Colour[] tones = isRock ? Rock : Earth;
        int hang = (Overhang[column] - '0' + (isRock ? 0 : 1)) / (isRock ? 1 : 2);
        bool isShaded = IsShaded(x, turn);
        if (height is >= 1 or <= 0)
            return Colour.None;
        if (front <= 0)
            return Rim(column, height, tones, isRock);

        // The bank swells and shrinks, and narrows to the rim of the back where the hill turns away.
        double wave = Math.Sin(column * 2 * Math.PI / BankPeriod), away = Math.Pow(1 - Math.Min(1, front), 2);
        double brow = double.Lerp(isRock ? 0.88 : 0.8 + 0.02 * wave, 1.02, away);
        double foot = double.Lerp(isRock ? 0.1 : 0.13 - 0.04 * wave, RimFoot - 0.1, away);
        bool IsTurf(int rowsUp) => Shape(x, y - hang - rowsUp).Height > brow;
        if (Shape(x, y + Undergrowth[x % Period] - '0').Height < foot)
            return Colour.None;
        if (IsTurf(-1))
            return Colour.None;
        if (IsTurf(0))
            return turf_[6];
        // There it has a dark line round it.
        if (away > 0.1 && Math.Min(Shape(x - 1, y).Height, Shape(x + 1, y).Height) < foot + 0.03)
            return tones[5];
        return tones[Math.Min(5, (IsTurf(1) ? 5 : IsTurf(3) ? 4 : Lump(column, height, isRock)) + (isShaded ? 1 : 0))];
    }

    /// <summary>Behind the lit crest the top of the bank shows, with a dark line against the ground below. It follows the height,
    /// and so joins the banks of the front to one outline round the hill.</summary>
    private Colour Rim(int column, double height, Colour[] tones, bool isRock)
    {
        int stone = RimStones[column] - '0';
        double rows = (RimBrow - height) * SlopedCell.Level;
        double toOutline = (isRock ? 2.5 + stone : 2.5 + stone / 2) - rows;
        int tuft = Undergrowth[column % Period] > '2' ? 1 : 0;
        if (rows < tuft + 1)
            return rows < -1 ? Colour.None : turf_[rows < tuft ? 0 : 6];
        return toOutline switch
        {
            < -1 => Colour.None,
            < 0 => tones[5],
            _ when isRock && stone == 0 => tones[4],
            _ when RimStones[(column + 1) % BankPeriod] < RimStones[column] => tones[3],
            < 2 => tones[1],
            _ => tones[2],
        };
    }

    private static bool IsShaded(int x, double turn) => turn + (Undergrowth[x % Period] - '2') * 0.04 > 0.55;

    /// <summary>The tone of the bank: blocks with a lit ledge and a dark side. Those of earth are flatter.</summary>
    private static int Lump(int column, double height, bool isRock)
    {
        int Nearest(int right, int up) => Lumps.Index().MinBy(lump =>
        {
            double across = Math.Abs(Math.IEEERemainder(column + right - lump.Item.X, BankPeriod)) * (isRock ? 0.9 : 0.6);
            double down = Math.Abs(height * 30 + up - lump.Item.Y);
            return Math.Max(across, down) + 0.35 * (across + down) - lump.Item.Size;
        }).Index;

        int own = Nearest(0, 0);
        if (Nearest(0, -1) != own || Nearest(1, 0) != own)
            return 4;
        if (Nearest(0, isRock ? 3 : 2) != own || isRock && Nearest(-1, 0) != own)
            return isRock || own % 2 == 0 ? 0 : 1;
        if (Nearest(3, 0) != own || Nearest(0, -3) != own)
            return isRock ? 3 : 2;
        return Scatter.At(column / 2, (int)(height * 30), 3, 12) == 0 ? 3 : isRock && own % 3 == 0 ? 2 : 1;
    }

    /// <summary>The height of the rounded slope at a pixel; where it looks, from 0 to the lower left to 1 to the lower right; and
    /// how far it faces the viewer, which is 0 or less at the back.</summary>
    private (double Height, double Turn, double Front) Shape(int x, int y)
    {
        (double a, double b, _) = cell.Place(x + 0.5, y + 0.5);
        double height = Height(a, b), fallA = height - Height(a + 0.01, b), fallB = height - Height(a, b + 0.01);
        return fallA + fallB <= 0 ? (height, 0, 0) : (height, Math.Clamp(0.5 + (fallA - fallB) / (2 * (fallA + fallB)), 0, 1),
            (fallA + fallB) / double.Hypot(fallA, fallB));
    }

    private double Height(double a, double b)
    {
        (bool IsUp, int A, int B)[] corners = [(cell.Top, 0, 0), (cell.Right, 1, 0), (cell.Bottom, 1, 1), (cell.Left, 0, 1)];
        (bool IsUp, int A, int B)[] raised = Array.FindAll(corners, corner => corner.IsUp);
        if (raised.Length == 2)
            return 1.04 - 1.04 * (raised[0].A == raised[1].A ? Away(a, raised[0].A) : Away(b, raised[0].B));

        (bool IsUp, int A, int B) odd = Array.Find(corners, corner => corner.IsUp == (raised.Length == 1));
        double awayA = Math.Max(0, Away(a, odd.A)), awayB = Math.Max(0, Away(b, odd.B));
        double distance = Math.Pow(Math.Pow(awayA, 2.4) + Math.Pow(awayB, 2.4), 1 / 2.4);
        return 1.04 * (odd.IsUp ? 1 - distance : distance);

        static double Away(double place, int side) => side == 0 ? place : 1 - place;
    }
}
