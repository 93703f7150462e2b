namespace moriv.vanta.ui;

public partial class ImageAtlas
{
    /// <summary>A rectangle of an atlas: a picture's place, a place reserved by a saved layout, or a space left free.</summary>
    public class AtlasRegion
    {
        public ImageAtlas? Atlas;
        public Image? Image;
        /// <summary>Top left in the atlas; -1 in a reserved place means that the picture stays outside.</summary>
        public int X, Y;
        public int Width, Height;
        /// <summary>The rectangle is occupied: its picture's pixels are in the atlas, or it is a space.</summary>
        public bool Valid;
        public bool Hint;

        public bool IsValid() => Valid;
    }

    [Pending("packing")]
    public Image GetImage() => throw new NotImplementedException();
}
