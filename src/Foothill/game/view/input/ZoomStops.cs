namespace form;

/// <summary>Where the wheel leaves the zoom. There a map pixel is a whole number of screen pixels, so that none is drawn wider
/// than its neighbour.</summary>
/// <param name="viewScale">The scale of the view in percent, in whole hundreds.</param>
internal readonly struct ZoomStops(float viewScale)
{
    private readonly int ratio_ = Math.Max((int)viewScale / 100, 1);

    /// <summary>The next stop above or below a zoom in percent. The smallest zoom is one too, whole or not.</summary>
    public int Next(int zoom, bool closer, int least, int most)
    {
        int pixels = 1;
        while (At(pixels) <= zoom)
            pixels++;
        if (closer)
            return Math.Min(At(pixels), most);

        while (At(pixels) >= zoom)
            pixels--;
        return Math.Max(At(pixels), least);
    }

    /// <summary>The stop that is least different from a zoom. The ends of the range are stops too.</summary>
    public int Nearest(int zoom, int least, int most)
    {
        int below = Next(zoom + 1, closer: false, least, most), above = Next(zoom - 1, closer: true, least, most);
        return zoom - below <= above - zoom ? below : above;
    }

    /// <summary>Whether a map pixel is a whole number of screen pixels wide at a zoom.</summary>
    public bool IsWhole(int zoom) => At(ToPixels(zoom)) == zoom;

    /// <summary>How many view pixels so many map pixels fill at a zoom. Whole percents are too coarse for most stops, so these
    /// are drawn as they are meant.</summary>
    public (int View, int Map) Proportion(int zoom) => IsWhole(zoom) ? (ToPixels(zoom), ratio_) : (zoom, 100);

    /// <summary>So many map pixels show at a zoom, the last of them perhaps in part.</summary>
    public int ToMap(int viewPixels, int zoom)
    {
        (int view, int map) = Proportion(zoom);
        return (viewPixels * map + view - 1) / view;
    }

    /// <summary>The zoom at which a map pixel is so many screen pixels wide.</summary>
    private int At(int pixels) => (100 * pixels + ratio_ / 2) / ratio_;

    private int ToPixels(int zoom) => (zoom * ratio_ + 50) / 100;
}
