namespace moriv.vanta.ui;

/// <summary>How drawing is put together with what is already there. The render mode is an operator with two ratios out of 255;
/// the blend mode tints what is drawn. <c>GetRenderPass</c> turns both into the passes in which each primitive is drawn.
/// </summary>
public partial class Graphics
{
    /// <summary>Replace (dimmed by the source ratio), add, subtract.</summary>
    public const int OP_REPL = 0, OP_ADD = 1, OP_SUB = 2;

    /// <summary>No tint; towards a colour; lit by a colour; pictures in grey.</summary>
    public const int BLEND_NONE = 0, BLEND_COLOR = 1, BLEND_LIGHT = 2, BLEND_GRAYSCALE = 3;

    private readonly Stack<(int Operator, int Source, int Destination)> renderModeStack_ = new();
    private readonly Stack<(int Mode, int Color)> blendModeStack_ = new();

    internal int renderOperator_, renderSrcRatio_, renderDstRatio_;

    /// <summary>The render mode draws the source as it is.</summary>
    internal bool renderIsReplace_;
    internal int blendMode_, blendRgba_;

    /// <summary><see cref="blendRgba_"/> as floats.</summary>
    internal Color blendColor_;

    /// <summary>When set, everything is drawn with this material in one pass.</summary>
    internal Material? renderForceMaterial_;

    public void SetRenderMode() => SetRenderMode(OP_REPL, 255, 0);

    /// <summary>Adding leaves the rest of the destination, subtracting all of it.</summary>
    public void SetRenderMode(int op, int srcRatio) => SetRenderMode(op, srcRatio, op == OP_ADD ? 255 - srcRatio : 255);

    public void SetRenderMode(int op, int srcRatio, int dstRatio)
    {
        renderOperator_ = op;
        renderSrcRatio_ = srcRatio;
        // Callers write halves as 128 and 128: one less makes them an ordinary mix.
        renderDstRatio_ = op == OP_ADD && srcRatio + dstRatio == 256 ? dstRatio - 1 : dstRatio;
        renderIsReplace_ = srcRatio >= 255 && (op == OP_REPL || (op == OP_ADD && renderDstRatio_ == 0));
        renderCache_.Reset();
    }

    public int GetRenderModeOperator() => renderOperator_;

    public int GetRenderModeSrcRatio() => renderSrcRatio_;

    public int GetRenderModeDstRatio() => renderDstRatio_;

    public void PushRenderMode() => renderModeStack_.Push((renderOperator_, renderSrcRatio_, renderDstRatio_));

    public void PushRenderMode(int op, int srcRatio, int dstRatio)
    {
        PushRenderMode();
        SetRenderMode(op, srcRatio, dstRatio);
    }

    public void PopRenderMode()
    {
        if (renderModeStack_.TryPop(out (int Operator, int Source, int Destination) mode))
            SetRenderMode(mode.Operator, mode.Source, mode.Destination);
    }

    public bool IsRenderModeEnable() => true;

    public static bool CheckAlphaRectEnable() => true;

    public void SetBlendMode(int mode, int color)
    {
        if (mode is < BLEND_NONE or > BLEND_GRAYSCALE)
            throw new ArgumentException("There is no blend mode " + mode + ".", nameof(mode));
        blendMode_ = mode;
        blendRgba_ = color;
        blendColor_ = ArgbToColor(color);
        renderCache_.Reset();
    }

    public void SetBlendMode(int mode, int r, int g, int b, int a) => SetBlendMode(mode, GetColorOfRGB(r, g, b, a));

    public int GetBlendMode() => blendMode_;

    public int GetBlendColor() => blendRgba_;

    public void PushBlendMode() => blendModeStack_.Push((blendMode_, blendRgba_));

    public void PushBlendMode(int mode, int color)
    {
        PushBlendMode();
        SetBlendMode(mode, color);
    }

    public void PushBlendMode(int mode, int r, int g, int b, int a) => PushBlendMode(mode, GetColorOfRGB(r, g, b, a));

    public void PopBlendMode()
    {
        if (blendModeStack_.TryPop(out (int Mode, int Color) blend))
            SetBlendMode(blend.Mode, blend.Color);
    }

    /// <summary>Draws everything with one material from now on; null ends it.</summary>
    public void SetMaterial(Material? material)
    {
        renderForceMaterial_ = material;
        renderCache_.Reset();
    }
}
