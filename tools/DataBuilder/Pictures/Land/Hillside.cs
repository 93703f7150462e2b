namespace DataBuilder.Pictures.Land;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The look of a slope of free land: a lit lip along the top, tufts that hang over it, soil and stones at the foot. The
/// corners of hills and valleys are rounded within their cell.</summary>
public sealed class Hillside(SlopedCell cell, bool isSnowy)
{
    /// <summary>Heights from 0 to 1: of the lip, and up to which the soil is bare.</summary>
    private const double _lip = 0.93, _soil = 0.27;

    /// <summary>Columns after which every ragged line repeats, so that it runs on in the next cell.</summary>
    private const int _period = 30;

    /// <summary>How far grass hangs down, by column.</summary>
    private const string _fringe = "132014201320024102310142013102";

    private static readonly Colour[] _grass = [Leaf3, Grass1, Grass0, Leaf2, Turf, Leaf1, Leaf0];
    private static readonly Colour[] _snow = [Snow1, Frost0, Frost0, Snow0, Frost2, Frost3, Frost3];

    private readonly Colour[] _tones = isSnowy ? _snow : _grass;

    public void Draw(Canvas picture, int cellY)
    {
        cell.Fill(picture, cellY, ColourAt);
        var stone = Pattern.Draw(".ll..\nllss.\nlsssd\n.ddd.", $"l={(isSnowy ? "white" : "stone3")} s=stone2 d=stone0");
        var pebble = Pattern.Draw("ls.\nssd", "l=stone3 s=stone2 d=stone0");
        foreach (var (x, rock) in new[] { (8, pebble), (17, stone), (22, pebble), (39, stone), (50, pebble) })
        {
            for (var y = 0; y < Grid.CellHeight; y++)
            {
                if (Shape(x, y) is { Height: > 0.1 and < 0.2, Turn: >= 0 } && !picture[x - 2, cellY + y + 2].IsNone
                    && !picture[x + 2, cellY + y + 2].IsNone)
                {
                    picture.Draw(rock, x - 2, cellY + y - 1);
                    break;
                }
            }
        }
    }

    private Colour ColourAt(int x, int y)
    {
        var (height, turn) = Shape(x, y);
        var hang = _fringe[x % _period] - '0';
        if (height >= 1 || height <= 0)
            return _tones[0];
        if (turn < 0)
            return Behind(x, y, height, hang);
        if (Shape(x, y - hang / 2 - 1).Height >= _lip)
            return isSnowy ? White : turn < 0.6 ? Leaf4 : Grass3;
        if (Shape(x, y - hang - 2).Height >= _lip)
            return isSnowy ? Frost1 : turn < 0.6 ? Leaf3 : Grass1;

        // The side turns from the light in ragged steps.
        var shade = (int)Math.Clamp(turn * 2.6 + (Scatter.At(x % _period, (y + 30 + hang) / 3, 5, 5) - 2) * 0.12, 0, 2);
        var aboveSoil = Shape(x, y - _fringe[(x + 11) % _period] + '0').Height - (isSnowy ? _soil / 1.5 : _soil);
        if (aboveSoil < 0)
            return Soil(x, y, height, shade, isUnderGrass: aboveSoil > -0.06);
        if (Shape(x, y - hang - 4).Height >= _lip)
            return _tones[3 + shade];
        return _tones[2 + shade + Blade(x, y)];
    }

    /// <summary>A slope that falls away from the viewer lies in the shadow of its crest.</summary>
    private Colour Behind(int x, int y, double height, int hang)
    {
        if (Shape(x, y + 1 + hang / 3).Height >= 1)
            return isSnowy ? White : Leaf4;
        if (Shape(x, y + 3 + hang / 3).Height >= 1)
            return _tones[5];
        var step = (height + (hang - 2) * 0.04) switch { > 0.62 => 3, > 0.3 => 2, > 0.06 => 1, _ => 0 };
        return _tones[step + (step > 0 ? Math.Max(0, Blade(x, y)) : 0)];
    }

    private Colour Soil(int x, int y, double height, int shade, bool isUnderGrass)
    {
        // The grass of the plain stands before the foot.
        if (height < 0.025 + 0.018 * (_fringe[(x + 19) % _period] - '0'))
            return isSnowy ? Frost0 : Grass0;
        if (isSnowy)
            return Scatter.At(x / 5, 0, 8, 3) == 0 ? _tones[2 + shade] : isUnderGrass ? Soil0 : Soil1;
        var soil = shade == 0 ? Soil2 : Soil1;
        return isUnderGrass || Scatter.At(x / 2, y, 8, 9) == 0 ? Step(soil, -1) : soil;
    }

    /// <summary>1 on the dark blades of a tuft, -1 on the light above them; under snow, the same on streaks of drift.</summary>
    private int Blade(int x, int y)
    {
        if (isSnowy)
            return Scatter.At((x + 3 * y + 90) / 5, y, 12, 16) switch { 0 => 1, 1 or 2 => -1, _ => 0 };
        var column = x / 6;
        var row = Math.DivRem(y + 30 + column * 3, 6, out var down);
        if (Scatter.At(column, row, 12, 5) > 2)
            return 0;
        return (x % 6 - Scatter.At(column, row, 13, 2), down) switch
        {
            (0 or 4, 2) or (2, 1 or 2) or (1 or 2 or 3, 3) => 1,
            (1 or 3, 1 or 2) => -1,
            _ => 0,
        };
    }

    /// <summary>The height of the rounded slope at a pixel, and where it looks: 0 to the lower left, 1 to the lower right, below
    /// 0 away.</summary>
    private (double Height, double Turn) Shape(int x, int y)
    {
        var (a, b, _) = cell.Place(x + 0.5, y + 0.5);
        var (height, fallA, fallB) = (Height(a, b), Height(a, b) - Height(a + 0.01, b), Height(a, b) - Height(a, b + 0.01));
        return (height, fallA + fallB <= 0 ? -1 : Math.Clamp(0.5 + (fallA - fallB) / (2 * (fallA + fallB)), 0, 1));
    }

    private double Height(double a, double b)
    {
        (bool IsUp, int A, int B)[] corners = [(cell.Top, 0, 0), (cell.Right, 1, 0), (cell.Bottom, 1, 1), (cell.Left, 0, 1)];
        var raised = Array.FindAll(corners, corner => corner.IsUp);
        if (raised.Length == 2)
            return 1.04 - 1.04 * (raised[0].A == raised[1].A ? Away(a, raised[0].A) : Away(b, raised[0].B));

        var odd = Array.Find(corners, corner => corner.IsUp == (raised.Length == 1));
        var distance = Math.Pow(Math.Pow(Math.Max(0, Away(a, odd.A)), 2.4) + Math.Pow(Math.Max(0, Away(b, odd.B)), 2.4), 1 / 2.4);
        return 1.04 * (odd.IsUp ? 1 - distance : distance);

        static double Away(double place, int side) => side == 0 ? place : 1 - place;
    }
}
