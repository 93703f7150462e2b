namespace moriv.vanta.ui;

/// <summary>Finding a place: a space that fits closely, else the highest free place along the skyline.</summary>
public partial class ImageAtlas
{
    /// <summary>Weight of a space's excess pixels, and the score below which it is taken before the skyline is
    /// searched.</summary>
    private const int SpaceScore = 1001, CloseFit = 5000;

    private static readonly ArrayUtil.CompareMethod<HeightPoint> ByHeight = static (a, b) => a.X + 100 * a.Y - (b.X + 100 * b.Y);
    private static readonly ArrayUtil.CompareMethod<HeightPoint> ByColumn = static (a, b) => a.X - b.X;

    /// <summary>The skyline, one point for each pixel column, in the order in which places are tried.</summary>
    private readonly HeightPoint[] heightMap_;

    /// <summary>The regions that touch each cell of 32 x 32 pixels: the ones a new region may collide with.</summary>
    private readonly List<AtlasRegion>[,] bspMap_;
    private readonly List<AtlasRegion> bspList_ = [];
    private readonly Rectangle GetBspRect_Result = new();

    /// <summary>Makes the picture's region and looks for a place; 0 takes the picture's own size.</summary>
    public AtlasRegion Pack(Image image, int width, int height)
    {
        // Found while the picture still has a texture of its own.
        image.GetAlphaType();
        var region = new AtlasRegion
        {
            Atlas = this,
            Image = image,
            Width = width == 0 ? image.width_ : width,
            Height = height == 0 ? image.height_ : height,
        };
        regions_[image] = region;
        image.atlasRegion_ = region;
        Pack(region);
        return region;
    }

    /// <summary>Looks for a place. Without one the region stays invalid and its picture keeps a texture of its own.</summary>
    public void Pack(AtlasRegion region)
    {
        if (hintRegions_.Count > 0
            && hintRegions_.TryGetValue(HintKey(region.Image!.name_, region.Width, region.Height), out AtlasRegion? hint))
        {
            PlaceAtHint(region, hint);
            return;
        }

        region.Valid = false;
        AtlasRegion? space = FindSpace(region, out long score);
        HeightPoint? point = space is not null && score < CloseFit ? null : FindPoint(region);
        if (point is null && space is null)
        {
            Refuse(region);
            return;
        }

        if (point is not null)
        {
            region.X = point.X;
            region.Y = point.Y;
            MovePixels(region);
            RaiseSkyline(region);
        }
        else
        {
            region.X = space!.X;
            region.Y = space.Y;
            MovePixels(region);
            UnregistBSP(space);
            spaces_.Remove(space);
        }

        region.Valid = true;
        RegistBSP(region);
        change_ = true;
    }

    /// <summary>Flattens the skyline at its deepest row: what follows is placed below everything else.</summary>
    public void RaiseHeightMap()
    {
        int deepest = 0;
        foreach (HeightPoint point in heightMap_)
            deepest = Math.Max(deepest, point.Y);
        foreach (HeightPoint point in heightMap_)
            point.Set(deepest);
        ArrayUtil.QuickSort(heightMap_, ByColumn);
    }

    public void RegistBSP(AtlasRegion region)
    {
        Rectangle cells = GetBspRect(region.X, region.Y, region.Width, region.Height);
        for (int row = cells.top; row <= cells.bottom; row++)
        {
            for (int column = cells.left; column <= cells.right; column++)
                bspMap_[row, column].Add(region);
        }
    }

    public void UnregistBSP(AtlasRegion region)
    {
        Rectangle cells = GetBspRect(region.X, region.Y, region.Width, region.Height);
        for (int row = cells.top; row <= cells.bottom; row++)
        {
            for (int column = cells.left; column <= cells.right; column++)
                bspMap_[row, column].Remove(region);
        }
    }

    /// <summary>The cells (both ends included) that a rectangle and its margin touch, in a shared rectangle.</summary>
    public Rectangle GetBspRect(int x, int y, int width, int height)
    {
        GetBspRect_Result.Set(
            Math.Max((x - MARGIN) / BSP_WIDTH, 0),
            Math.Max((y - MARGIN) / BSP_HEIGHT, 0),
            Math.Min((x + width + BSP_WIDTH) / BSP_WIDTH, bspMap_.GetLength(1) - 1),
            Math.Min((y + height + BSP_HEIGHT) / BSP_HEIGHT, bspMap_.GetLength(0) - 1));
        return GetBspRect_Result;
    }

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 > x2 && x2 + w2 > x1 && y2 + h2 > y1 && y1 + h1 > y2;

    /// <summary>A saved layout decides without a look at what lies there.</summary>
    private void PlaceAtHint(AtlasRegion region, AtlasRegion hint)
    {
        region.X = hint.X;
        region.Y = hint.Y;
        region.Hint = true;
        region.Valid = false;
        if (hint.X == -1)
            return;
        MovePixels(region);
        region.Valid = true;
    }

    private AtlasRegion? FindSpace(AtlasRegion region, out long best)
    {
        AtlasRegion? found = null;
        best = long.MaxValue;
        foreach (AtlasRegion space in spaces_)
        {
            int excessWidth = space.Width - region.Width, excessHeight = space.Height - region.Height;
            if (excessWidth < 0 || excessHeight < 0)
                continue;
            long score = (long)excessWidth * excessHeight * SpaceScore;
            if (score >= best)
                continue;
            best = score;
            found = space;
        }

        return found;
    }

    private HeightPoint? FindPoint(AtlasRegion region)
    {
        foreach (HeightPoint point in heightMap_)
        {
            if (point.X + region.Width - 1 < imgAtlas_.width_ && point.Y + region.Height - 1 < imgAtlas_.height_
                && !Collides(point.X, point.Y, region.Width, region.Height))
                return point;
        }

        return null;
    }

    private bool Collides(int x, int y, int width, int height)
    {
        GatherCandidates(GetBspRect(x, y, width, height));
        foreach (AtlasRegion other in bspList_)
        {
            if ((other.Valid || other.Hint) && x <= other.X + other.Width && x + width >= other.X
                && y <= other.Y + other.Height && y + height >= other.Y)
                return true;
        }

        return false;
    }

    private void GatherCandidates(Rectangle cells)
    {
        bspList_.Clear();
        for (int row = cells.top; row <= cells.bottom; row++)
        {
            for (int column = cells.left; column <= cells.right; column++)
            {
                foreach (AtlasRegion region in bspMap_[row, column])
                {
                    if (!bspList_.Contains(region))
                        bspList_.Add(region);
                }
            }
        }
    }

    /// <summary>Copies the picture's pixels to its place; its own texture is no longer needed.</summary>
    private void MovePixels(AtlasRegion region)
    {
        region.Pixels ??= region.Image!.GetNativePixels(0, 0, region.Width, region.Height);
        WriteRegion(region);
        region.Pixels = null;
        region.Image!.Release();
    }

    private void RaiseSkyline(AtlasRegion region)
    {
        foreach (HeightPoint point in heightMap_)
        {
            if (point.X >= region.X && point.X < region.X + region.Width)
                point.Set(region.Y + region.Height + MARGIN);
        }

        ArrayUtil.QuickSort(heightMap_, ByHeight);
    }

    /// <summary>No room. Pixels taken out for a compaction go back into a texture of the picture's own.</summary>
    private void Refuse(AtlasRegion region)
    {
        if (region.Pixels is not null && region.Image!.image_ is null)
            GiveTexture(region.Image, region, region.Pixels);
        region.Pixels = null;
        change_ = true;
    }

    private void ClearPlaces()
    {
        for (int i = 0; i < heightMap_.Length; i++)
            heightMap_[i].Set(i, 0);
        spaces_.Clear();
        foreach (List<AtlasRegion> cell in bspMap_)
            cell.Clear();
    }
}
