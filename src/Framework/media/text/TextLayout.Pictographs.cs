namespace moriv.vanta.ui;

/// <summary>The animations that texts show inline, by key.</summary>
public partial class TextLayout
{
    /// <summary>Font height for which pictographs are drawn at their own size.</summary>
    private const float PictographFontSize = 12;

    private static readonly Dictionary<string, Pictograph> pictographList_ = [];
    private static bool pictographVisible_ = true;

    /// <summary>Registers an animation, or changes a registered one.</summary>
    public static Pictograph AddPictograph(string key, Seb seb, int frame = -1, int wait = 1, int x = 0, int y = 0,
        int margin = 0)
    {
        if (!pictographList_.TryGetValue(key, out Pictograph? picture))
        {
            picture = new Pictograph(key, seb, frame, wait, x, y, margin);
            pictographList_.Add(key, picture);
            return picture;
        }

        picture.Seb = seb;
        picture.Frame = frame;
        picture.Wait = Math.Max(wait, 1);
        picture.X = x;
        picture.Y = y;
        picture.Margin = margin;
        picture.Transform = new Matrix();
        return picture;
    }

    public static Pictograph? GetPictograph(string key) => pictographList_.GetValueOrDefault(key);

    public static void RemovePictograph(string key) => pictographList_.Remove(key);

    public static void ClearPictographs() => pictographList_.Clear();

    /// <summary>Hides or shows all of them; every paint starts with them visible.</summary>
    public static void SetPictographVisible(bool visible) => pictographVisible_ = visible;

    public static bool IsPictographVisible() => pictographVisible_;
}
