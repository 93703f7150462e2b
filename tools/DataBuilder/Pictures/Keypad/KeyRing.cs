using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Keypad;

/// <summary>The round select key and the four arrow keys in a ring about it. A lit key is a picture of its own that covers the
/// same key of the keypad's face.</summary>
public static class KeyRing
{
    private const int CentreX = 160;
    private const int CentreY = 80;
    private const double Inner = 43.5;
    private const double Outer = 78.5;
    private const double SelectRadius = 37.5;

    public enum Key
    {
        Up,
        Right,
        Down,
        Left,
        Select,
    }

    /// <summary>Draws a key on a picture whose upper left corner lies at that place of the keypad.</summary>
    public static void Draw(Canvas picture, int left, int top, Key key, bool isLit)
    {
        (Colour face, Colour light, Colour shade) = isLit ? (Gold2, Gold3, Gold1) : (Cream, White, Wood5);
        double centreX = CentreX - left - 0.5, centreY = CentreY - top - 0.5;
        picture.Each((x, y, old) =>
        {
            double across = x - centreX, down = y - centreY;
            double depth = Depth(key, across, down);
            if (depth < 0)
                return old;
            if (depth < 2)
                return Wood1;
            // Light falls on the upper edge of the key, and its lower edge lies in the shade.
            if (depth < 5)
                return Depth(key, across, down - 4) < 2 ? light : Depth(key, across, down + 4) < 2 ? shade : face;
            return face;
        });
        Sign(picture, (int)(centreX + 0.5), (int)(centreY + 0.5), key);
    }

    /// <summary>How deep within the key a place lies, seen from the centre of the ring; negative outside.</summary>
    private static double Depth(Key key, double across, double down)
    {
        double radius = Math.Sqrt(across * across + down * down);
        if (key == Key.Select)
            return SelectRadius - radius;
        (double ahead, double aside) = key switch
        {
            Key.Up => (-down, across),
            Key.Right => (across, down),
            Key.Down => (down, across),
            _ => (-across, down),
        };
        // The keys are parted along the diagonals.
        double fromDiagonal = (ahead - Math.Abs(aside)) / Math.Sqrt(2) - 2;
        return Math.Min(Math.Min(Outer - radius, radius - Inner), fromDiagonal);
    }

    private static void Sign(Canvas picture, int x, int y, Key key)
    {
        if (key == Key.Select)
        {
            picture.Draw(Emblem.Badge(Emblem.Small), x - Emblem.Small / 2, y - Emblem.Small / 2);
            return;
        }

        for (int row = 0; row < 9; row++)
        {
            int from = -row, width = 2 * row + 1;
            switch (key)
            {
                case Key.Up:
                    picture.Fill(x + from, y - 66 + row, width, 1, Wood1);
                    break;
                case Key.Down:
                    picture.Fill(x + from, y + 66 - row, width, 1, Wood1);
                    break;
                case Key.Left:
                    picture.Fill(x - 66 + row, y + from, 1, width, Wood1);
                    break;
                default:
                    picture.Fill(x + 66 - row, y + from, 1, width, Wood1);
                    break;
            }
        }
    }
}
