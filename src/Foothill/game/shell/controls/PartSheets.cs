namespace surface;

/// <summary>The pictures of a touch surface and the parts cut out of them. The parts are written for a nominal width; a picture
/// of another resolution stands in for it, and one that is missing draws nothing.</summary>
internal sealed class PartSheets(string[] files, int[] nominalWidths, int[][] parts, float size)
{
    // Columns of a part: its picture, where it is drawn, and the rectangle in the picture.
    public const int T_IMG = 0, T_X = 1, T_Y = 2, T_U = 3, T_V = 4, T_W = 5, T_H = 6;

    private readonly Image?[] images_ = new Image?[files.Length];
    private readonly ButtonPicture?[] buttonPictures_ = new ButtonPicture?[parts.Length];

    public Image? GetImage(int index) => images_[index];

    /// <summary>Decodes the pictures that the archive holds.</summary>
    public void Load(JarInflater jar)
    {
        Array.Clear(images_);
        Array.Clear(buttonPictures_);
        try
        {
            for (int i = 0; i < files.Length; i++)
            {
                if (jar.GetSize(files[i]) != -1)
                    images_[i] = Image.Load(jar.GetData(files[i])!);
            }
        }
        catch (Exception error)
        {
            Log.Error("PartSheets.Load", error);
        }
    }

    public void Draw(Graphics g, float x, float y, int part) =>
        Draw(g, x, y, parts[part][T_W] * size, parts[part][T_H] * size, part);

    /// <summary>Draws a part at a size of its own.</summary>
    public void Draw(Graphics g, float x, float y, float width, float height, int part)
    {
        int[] p = parts[part];
        if (images_[p[T_IMG]] is not { } image)
            return;

        float ratio = GetRatio(image, p[T_IMG]);
        g.DrawScaledImage(image, x + p[T_X] * size, y + p[T_Y] * size, width, height,
            Round(ratio * p[T_U]), Round(ratio * p[T_V]), Round(ratio * p[T_W]), Round(ratio * p[T_H]));
    }

    /// <summary>The part as the picture of a touch effect; null when it is missing.</summary>
    public ButtonPicture? GetButtonPicture(int part)
    {
        int[] p = parts[part];
        if (images_[p[T_IMG]] is not { } image)
            return null;

        float ratio = GetRatio(image, p[T_IMG]);
        return buttonPictures_[part] ??= new ButtonPicture(image, p[T_W] * size, p[T_H] * size,
            Round(ratio * p[T_U]), Round(ratio * p[T_V]), Round(ratio * p[T_W]), Round(ratio * p[T_H]));
    }

    private float GetRatio(Image image, int sheet) => (float)image.GetWidth() / nominalWidths[sheet];

    private static int Round(float value) => (int)(value + 0.5f);
}

/// <summary>What the effect of a touched button shows: a rectangle of a picture and its size in the surface's pixels.</summary>
public sealed record ButtonPicture(
    Image Image, float Width, float Height, int SourceX, int SourceY, int SourceWidth, int SourceHeight);
