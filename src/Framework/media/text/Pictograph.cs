namespace moriv.vanta.ui;

/// <summary>An animation that texts show inline through a tag naming its key.</summary>
public class Pictograph
{
    private readonly string key_;

    public Pictograph(string key, Seb seb, int frame = -1, int wait = 1, int x = 0, int y = 0, int margin = 0)
    {
        key_ = key;
        Seb = seb;
        Frame = frame;
        Wait = Math.Max(wait, 1);
        X = x;
        Y = y;
        Margin = margin;
        Transform = new Matrix();
    }

    public string Key => key_;

    public Seb Seb { get; set; }

    /// <summary>The frame to show, -1 to animate.</summary>
    public int Frame { get; set; }

    /// <summary>Draws for each frame of the animation.</summary>
    public int Wait { get; set; }

    public int X { get; set; }

    public int Y { get; set; }

    /// <summary>Extra width after the picture.</summary>
    public int Margin { get; set; }

    public Matrix Transform { get; set; }
}
