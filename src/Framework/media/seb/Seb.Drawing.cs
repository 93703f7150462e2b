/*
 * Paints a frame by fetching each layer's sprite record and turning it into one picture, rectangle
 * or line call. DrawFrame picks the layers, Draw places the record and sets its blend mode, and
 * DrawContent issues the call. Draw then pops what it pushed in reverse order, so the next layer
 * starts from the same matrix and blend mode.
 */
namespace moriv.vanta.ui;

public partial class Seb
{
    private const int AllLayers = -1;
    private const int BlendAlpha = 1, BlendAdd = 2, BlendSubtract = 3;

    /// <summary>Draws the current frame: one layer, or all from the first up for -1.</summary>
    public void Draw(Graphics g, float x, float y, Image[] img, int lineNo) => DrawFrame(g, x, y, img, currentFrame_, lineNo);

    public void DrawFrame(Graphics g, float x, float y, Image[] img, int frame, int lineNo)
    {
        if (lineNo != AllLayers)
        {
            Draw(g, x, y, img, GetSpriteLocal(frame, lineNo));
            return;
        }

        // Records come from buffers that the thread shares, so each is drawn before the next is
        // fetched. Higher layers cover lower ones.
        for (int layer = 0; layer < GetLayersNum(); layer++)
            Draw(g, x, y, img, GetSpriteLocal(frame, layer));
    }

    /// <summary>Draws one sprite record; null draws nothing.</summary>
    public void Draw(Graphics g, float x, float y, Image[] img, int[]? sp)
    {
        if (sp is null)
            return;
        float placeX = sp[SP_TRANS_X] + offsetX_, placeY = sp[SP_TRANS_Y] + offsetY_;
        bool local = g.CheckLocalMatrix();
        // With a local matrix the place goes into the matrix and x and y stay as passed; otherwise
        // it is added to them. Doing both would shift the sprite twice.
        if (local)
        {
            g.PushMatrix(Matrix.TranslateTemporary(placeX, placeY));
        }
        else
        {
            x += placeX;
            y += placeY;
        }

        bool blended = PushBlend(g, sp);
        DrawContent(g, x, y, img, sp);
        if (blended)
            g.PopRenderMode();
        if (local)
            g.PopMatrix();
    }

    /// <summary>Sets the record's blend mode, weakened by a translucent mode that is already set. Returns whether there is
    /// something to pop.</summary>
    internal static bool PushBlend(Graphics g, int[] sp)
    {
        // The unsigned shift keeps alpha within 0 to 255. Under a replace mode with source ratio
        // 128, an alpha of 128 becomes 128 * 128 / 255 = 64, and BlendAlpha then pushes 64 and
        // 191.
        int alpha = sp[SP_COLOR] >>> 24;
        if (g.GetRenderModeOperator() == Graphics.OP_REPL && g.GetRenderModeSrcRatio() != 255)
            alpha = Math.Min(alpha * g.GetRenderModeSrcRatio() / 255, 255);
        switch (sp[SP_BLEND])
        {
            case BlendAlpha:
                g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
                return true;
            case BlendAdd:
                g.PushRenderMode(Graphics.OP_ADD, alpha, 255);
                return true;
            case BlendSubtract:
                g.PushRenderMode(Graphics.OP_SUB, alpha, 255);
                return true;
            default:
                // The mode already set stays in force, and the caller must not pop.
                return false;
        }
    }

    private static void DrawContent(Graphics g, float x, float y, Image[] img, int[] sp)
    {
        int texture = sp[SP_TEX_ID], width = sp[SP_W], height = sp[SP_H];
        if (texture >= 0)
        {
            // Bit 0 mirrors along u, bit 1 along v; both flags give 3.
            int flip = sp[SP_REVERS_U] | sp[SP_REVERS_V] << 1;
            if (flip != 0)
                g.SetFlipMode(flip);
            g.DrawImage(img[texture], x, y, sp[SP_U], sp[SP_V], width, height);
            // Keeps the mirroring from carrying over to later pictures.
            if (flip != 0)
                g.SetFlipMode(Graphics.FLIP_NONE);
            return;
        }

        // Empty records and depth marks end here, in step with IsDrawn.
        if (texture is not (TEXID_FRECT or TEXID_RECT or TEXID_LINE))
            return;

        // The top byte is left out because PushBlend reads it as alpha: 0x80FF4000 gives red 255,
        // green 64, blue 0.
        int color = sp[SP_COLOR];
        g.SetColor(color >> 16 & 0xFF, color >> 8 & 0xFF, color & 0xFF);
        if (texture == TEXID_FRECT)
            g.FillRect(x, y, width, height);
        else if (texture == TEXID_RECT)
            g.DrawRect(x, y, width, height);
        else
            g.DrawLine(x, y, x + width, y + height, 1);
    }
}
