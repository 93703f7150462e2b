/*
 * Writes the atlas's packing state as lines of text and reads it back as reservations. SetHint
 * empties the atlas, parses the text into hint regions and copies the saved skyline over the
 * current one. Pack then looks up each picture by name and size and takes the reserved place
 * without searching.
 */
namespace moriv.vanta.ui;

/// <summary>Saved layouts: a text with the skyline and every named picture's place, which later runs repeat.</summary>
public partial class ImageAtlas
{
    /// <summary>Reserved places by picture name and size.</summary>
    private readonly Dictionary<string, AtlasRegion> hintRegions_ = [];
    private HeightPoint[] hintHeightMap_ = [];

    public string GetHint()
    {
        var lines = new List<string> { heightMap_.Length.ToString() };
        foreach (HeightPoint point in heightMap_)
            lines.Add(point.X + "," + point.Y);
        // The number of pictures is known only after the loop, since unnamed ones are skipped, so
        // its line is inserted here afterwards.
        int countAt = lines.Count;
        foreach (AtlasRegion region in regions_.Values)
        {
            if (region.Image!.name_.Length == 0)
            {
                Log.Info("GetHint : 名前が設定されてないイメージがあります");
                continue;
            }

            string place = region.Valid ? region.X + "," + region.Y : "-1,-1";
            lines.Add(region.Image.name_ + "," + place + "," + region.Width + "," + region.Height);
        }

        lines.Insert(countAt, (lines.Count - countAt).ToString());
        return string.Join('\n', lines);
    }

    /// <summary>Empties the atlas and reserves the places of a saved layout. A damaged text leaves no hints.</summary>
    public void SetHint(string data)
    {
        // Must precede Reset, which would otherwise register the old hints again.
        hintRegions_.Clear();
        Reset();
        try
        {
            ReadHint(data.Split('\n'));
            TakeHintSkyline();
        }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException)
        {
            Log.Info("SetHint", e);
            hintRegions_.Clear();
        }
    }

    private void ReadHint(string[] lines)
    {
        var skyline = new HeightPoint[int.Parse(lines[0])];
        for (int i = 0; i < skyline.Length; i++)
        {
            string[] point = lines[1 + i].Split(',');
            skyline[i] = new HeightPoint(int.Parse(point[0]), int.Parse(point[1]));
        }

        hintHeightMap_ = skyline;

        int first = skyline.Length + 2;
        int count = int.Parse(lines[first - 1]);
        for (int i = 0; i < count; i++)
        {
            string[] values = lines[first + i].Split(',');
            var hint = new AtlasRegion
            {
                Atlas = this,
                X = int.Parse(values[1]),
                Y = int.Parse(values[2]),
                Width = int.Parse(values[3]),
                Height = int.Parse(values[4]),
                Hint = true,
            };
            hintRegions_[HintKey(values[0], hint.Width, hint.Height)] = hint;
            // X of -1 marks a picture that had no place; its hint stays, so Pack leaves it
            // unplaced without searching.
            if (hint.X != -1)
                RegistBSP(hint);
        }
    }

    private void TakeHintSkyline()
    {
        // Copies values, not points: packing changes heightMap_, while Reset needs the saved
        // skyline intact.
        for (int i = 0; i < Math.Min(heightMap_.Length, hintHeightMap_.Length); i++)
            heightMap_[i].Set(hintHeightMap_[i].X, hintHeightMap_[i].Y);
    }

    private static string HintKey(string name, int width, int height) => name + "," + width + "," + height;
}
