namespace moriv.vanta.ui;

/// <summary>Depth, rectangle and depth lines of one run of layers in a Seb animation's frame.</summary>
public class DepthInfo(Seb seb)
{
    public const int DLINE_X1   = 0;
    public const int DLINE_Y1   = 1;
    public const int DLINE_X2   = 2;
    public const int DLINE_Y2   = 3;
    public const int DLINE_SIZE = 4;

    public readonly Seb seb_ = seb;
    public int depth;
    public int scale = 1;
    public int start, length;

    /// <summary>x, y, width and height, 16 bits each.</summary>
    public long bound;

    /// <summary>One or two lines of four values.</summary>
    public int[]? depthLines;

    public int GetLast() => start + length - 1;

    /// <summary>Builds the lines from a depth mark: up to two vectors that start at one origin.</summary>
    public void CreateDepthLines(int[] sp, int scale)
    {
        bool first = sp[2] != 0 || sp[3] != 0;
        bool second = sp[4] != 0 || sp[5] != 0;
        int size = first && second ? 2 * DLINE_SIZE : DLINE_SIZE;
        if (depthLines?.Length != size)
            depthLines = new int[size];
        if (first)
            SetLine(0, sp, 2);
        if (second)
            SetLine(first ? DLINE_SIZE : 0, sp, 4);
        for (int i = DLINE_Y1; i < size; i += 2)
            depthLines[i] *= scale;
    }

    private void SetLine(int at, int[] sp, int vector)
    {
        depthLines![at + DLINE_X1] = sp[6];
        depthLines[at + DLINE_Y1] = sp[7];
        depthLines[at + DLINE_X2] = sp[6] + sp[vector];
        depthLines[at + DLINE_Y2] = sp[7] + sp[vector + 1];
    }

    public void SetBoundingRect(int x, int y, int width, int height) =>
        bound = (long)(ushort)x << 48 | (long)(ushort)y << 32 | (long)(ushort)width << 16 | (ushort)height;

    /// <summary>The rectangle from a drawing point, mirrored as the animation is.</summary>
    public int[] GetBoundingRect(int x = 0, int y = 0)
    {
        int left = (short)(bound >> 48), top = (short)(bound >> 32), width = (short)(bound >> 16), height = (short)bound;
        if (seb_.IsFlipHorizontal())
            left = Seb.Mirror(left, width);
        if (seb_.IsFlipVertical())
            top = Seb.Mirror(top, height);
        return [left + x, top + y, width, height];
    }
}
