/*
 * Cuts a frame's layers into runs, each with a depth and a bounding rectangle, and keeps the
 * result per frame. On the first request for a frame, GetDepthInfo has MakeGroups walk the layers
 * upward: each mark layer closes the open group and opens the next one with a depth of its own.
 * Later requests return the same objects, rescaled in place.
 */
namespace moriv.vanta.ui;

/// <summary>Depth groups: mark layers cut a frame into runs of layers that are sorted among other things on their own.</summary>
public partial class Seb
{
    private DepthInfo[]?[]? depthInfoList_;

    /// <summary>The frame's groups, made once and rescaled when asked for another scale; null for a frame outside.</summary>
    public DepthInfo[]? GetDepthInfo(int frame, int scale, int defaultDepth)
    {
        if (frame < 0 || frame >= GetMaxFrame())
            return null;
        depthInfoList_ ??= new DepthInfo[GetMaxFrame()][];
        // The default depth counts only here, when the groups are made; later calls get the stored
        // groups whatever they pass.
        if (depthInfoList_[frame] is not { } groups)
            return depthInfoList_[frame] = MakeGroups(frame, scale, defaultDepth);
        foreach (DepthInfo group in groups)
        {
            if (group.scale == scale)
                continue;
            // Dividing by the old scale first recovers the unscaled depth: 80 at scale 2 becomes
            // 120 at scale 3.
            group.depth = scale * (group.depth / group.scale);
            group.scale = scale;
        }

        return groups;
    }

    private DepthInfo[] MakeGroups(int frame, int scale, int defaultDepth)
    {
        var groups = new List<DepthInfo>();
        int[]?[] sprites = GetSprites(frame);
        // Layers before the first mark fall into this group.
        var open = new DepthInfo(this) { depth = scale * defaultDepth, scale = scale };
        for (int layer = 0; layer < sprites.Length; layer++)
        {
            int[]? sprite = sprites[layer];
            if (sprite is not null && sprite[SP_TEX_ID] is TEXID_HIDELINE or TEXID_HIDERECT)
            {
                Close(groups, open, sprites);
                open = OpenAt(sprite, scale);
                open.start = layer + 1;
            }
            else if (open.length > 0 || IsDrawn(sprite))
            {
                // Once a group has begun, empty layers count too, so the run stays unbroken: null,
                // picture, null, picture gives start 1 and length 3.
                open.length++;
            }
            else
            {
                open.start = layer + 1;
            }
        }

        Close(groups, open, sprites);
        return groups.ToArray();
    }

    private DepthInfo OpenAt(int[] mark, int scale)
    {
        var group = new DepthInfo(this) { scale = scale };
        if (mark[SP_TEX_ID] == TEXID_HIDERECT)
        {
            // A height of 1 makes the mark's top the depth, any other height is the depth itself:
            // at scale 2, top 40 with height 1 gives 80, height 30 gives 60.
            group.depth = scale * (mark[SP_H] == 1 ? mark[SP_TRANS_Y] : mark[SP_H]);
            return group;
        }

        group.CreateDepthLines(mark, scale);
        int[] lines = group.depthLines!;
        // The smallest entry at an even index becomes the depth.
        group.depth = lines[0];
        for (int i = 2; i < lines.Length; i += 2)
            group.depth = Math.Min(group.depth, lines[i]);
        return group;
    }

    /// <summary>Adds a group that holds layers, with the rectangle around what they draw.</summary>
    private static void Close(List<DepthInfo> groups, DepthInfo group, int[]?[] sprites)
    {
        // Of two marks in a row, the first holds no layers and is dropped here.
        if (group.length == 0)
            return;
        int left = int.MaxValue, top = int.MaxValue, right = int.MinValue, bottom = int.MinValue;
        foreach (int[]? sprite in sprites.AsSpan(group.start, group.length))
        {
            if (!IsDrawn(sprite))
                continue;
            left = Math.Min(left, sprite![SP_TRANS_X]);
            top = Math.Min(top, sprite[SP_TRANS_Y]);
            right = Math.Max(right, sprite[SP_TRANS_X] + sprite[SP_W]);
            bottom = Math.Max(bottom, sprite[SP_TRANS_Y] + sprite[SP_H]);
        }

        // Sizes are one more than the difference: x 10 with width 20 gives 21.
        if (left != int.MaxValue)
            group.SetBoundingRect(left, top, right - left + 1, bottom - top + 1);
        groups.Add(group);
    }

    private static bool IsDrawn(int[]? sprite) =>
        sprite is not null && sprite[SP_TEX_ID] is >= 0 or TEXID_FRECT or TEXID_RECT or TEXID_LINE;
}
