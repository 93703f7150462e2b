using static moriv.vanta.ui.Seb;

namespace ext.util;

/// <content>Scaled frames, strips, bars and gauges from the animations of a resource set.</content>
public partial class Lib
{
    private const int AllLayers = -1;

    private enum GaugeFill { FromLeft, FromRight, FromBottom }

    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scale) =>
        DrawScaleSeb(g, res, x, y, seb, frame, AllLayers, scale, scale);

    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scaleW,
        float scaleH) => DrawScaleSeb(g, res, x, y, seb, frame, AllLayers, scaleW, scaleH);

    /// <summary>The pictures of one layer, or of all where there is no such layer. Shapes are left out.</summary>
    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int layer,
        float scaleW, float scaleH)
    {
        if (frame < 0 || frame >= res.seb[seb].GetMaxFrame())
            return;
        int[]?[] sprites = res.seb[seb].GetSprites(frame);
        foreach (int[]? sprite in layer >= 0 && layer < sprites.Length ? sprites.AsSpan(layer, 1) : sprites)
        {
            if (sprite is null || sprite[SP_TEX_ID] < 0)
                continue;
            int flip = sprite[SP_REVERS_U] + 2 * sprite[SP_REVERS_V];
            if (flip != 0)
                g.SetFlipMode(flip);
            g.DrawScaledImage(res.img[sprite[SP_TEX_ID]], x + sprite[SP_TRANS_X] * scaleW, y + sprite[SP_TRANS_Y] * scaleH,
                sprite[SP_W] * scaleW, sprite[SP_H] * scaleH, sprite[SP_U], sprite[SP_V], sprite[SP_W], sprite[SP_H]);
            if (flip != 0)
                g.SetFlipMode(0);
        }
    }

    /// <summary>Tiles a strip with the animation's first picture; the last tile is cut.</summary>
    public static void DrawRepeat(Graphics g, ResourceManager res, int seb, int x, int y, int w) =>
        Tile(g, res, res.seb[seb].GetSprite(0, 0)!, x, y, w);

    /// <summary>A bar of frames 0 (left end), 1 (repeated) and 2 (right end). The ends are never cut.</summary>
    public static void DrawWide(Graphics g, ResourceManager res, int seb, int x, int y, int width, int anchor = 0)
    {
        // An animation answers all its frames in one buffer, so each is asked for when it is needed.
        Seb bar = res.seb[seb];
        int left = bar.GetSprite(0, 0)![SP_W], right = bar.GetSprite(2, 0)![SP_W];
        int middle = Math.Max(width - left - right, 0);
        x = AnchoredLeft(x, left + middle + right, anchor);
        Tile(g, res, bar.GetSprite(0, 0)!, x, y, left);
        int tiled = Tile(g, res, bar.GetSprite(1, 0)!, x + left, y, middle);
        Tile(g, res, bar.GetSprite(2, 0)!, x + left + tiled, y, right);
    }

    /// <summary>Answers the width that it covered: none with a piece that has no width.</summary>
    private static int Tile(Graphics g, ResourceManager res, int[] sprite, int x, int y, int width)
    {
        if (sprite[SP_W] <= 0)
            return 0;
        for (int done = 0; done < width; done += sprite[SP_W])
            DrawPiece(g, res, sprite, x + done, y, Math.Min(width - done, sprite[SP_W]), sprite[SP_H]);
        return width;
    }

    public static void DrawMater(Graphics g, int sebID, int x, int y, int ratio) =>
        DrawMater(g, apdat_!.resCom_!, sebID, x, y, ratio);

    /// <summary>A gauge filled from the left to so many percent: layer 0 is its frame, layer 1 its bar.</summary>
    public static void DrawMater(Graphics g, ResourceManager res, int sebID, int x, int y, int ratio) =>
        DrawGauge(g, res, sebID, x, y, ratio, GaugeFill.FromLeft);

    public static void DrawMaterReverse(Graphics g, int sebID, int x, int y, int ratio) =>
        DrawMaterReverse(g, apdat_!.resCom_!, sebID, x, y, ratio);

    public static void DrawMaterReverse(Graphics g, ResourceManager res, int sebID, int x, int y, int ratio) =>
        DrawGauge(g, res, sebID, x, y, ratio, GaugeFill.FromRight);

    public static void DrawMaterV(Graphics g, ResourceManager res, int sebID, int x, int y, int ratio) =>
        DrawGauge(g, res, sebID, x, y, ratio, GaugeFill.FromBottom);

    private static void DrawGauge(Graphics g, ResourceManager res, int seb, int x, int y, int ratio, GaugeFill fill)
    {
        int[]?[] layers = res.seb[seb].GetSprites(0);
        if (layers is [{ } frame, ..])
            DrawPiece(g, res, frame, x, y, frame[SP_W], frame[SP_H]);
        if (layers is not [_, { } bar, ..])
            return;

        ratio = Math.Clamp(ratio, 0, 100);
        int width = fill == GaugeFill.FromBottom ? bar[SP_W] : bar[SP_W] * ratio / 100;
        int height = fill == GaugeFill.FromBottom ? bar[SP_H] * ratio / 100 : bar[SP_H];
        DrawPiece(g, res, bar, fill == GaugeFill.FromRight ? x + bar[SP_W] - width : x, y + bar[SP_H] - height, width, height);
    }

    /// <summary>The top left part of a sprite's picture.</summary>
    private static void DrawPiece(Graphics g, ResourceManager res, int[] sprite, int x, int y, int width, int height) =>
        g.DrawImage(res.img[sprite[SP_TEX_ID]], x + sprite[SP_TRANS_X], y + sprite[SP_TRANS_Y], sprite[SP_U], sprite[SP_V],
            width, height);
}
