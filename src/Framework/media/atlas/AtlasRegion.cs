namespace moriv.vanta.ui;

public partial class ImageAtlas
{
    /// <summary>A rectangle of an atlas: a picture's place, a place reserved by a saved layout (a hint), or a space that a
    /// removed picture left.</summary>
    public class AtlasRegion
    {
        public ImageAtlas? Atlas;
        public Image? Image;

        /// <summary>Top left in the atlas; -1 in a hint means that the picture stays outside.</summary>
        public int X, Y;
        public int Width, Height;

        /// <summary>The picture's pixels, only while it is being placed.</summary>
        public Color[]? Pixels;

        /// <summary>The rectangle is occupied: its picture's pixels are in the atlas, or it is a space.</summary>
        public bool Valid;
        public bool Hint;

        public bool IsValid() => Valid;

        public virtual void Dispose()
        {
            if (Image is not null)
                Image.atlasRegion_ = null;
            Pixels = null;
            Atlas = null;
            Image = null;
            Valid = false;
            Hint = false;
        }
    }

    /// <summary>The first free row of a pixel column, the gap below the picture above it included.</summary>
    public class HeightPoint(int x, int y)
    {
        public int X = x, Y = y;

        public void Set(int x, int y)
        {
            X = x;
            Y = y;
        }

        public void Set(int y) => Y = y;
    }
}
