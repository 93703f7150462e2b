namespace moriv.vanta.ui;

/// <summary>Turns render mode and blend mode into passes. A primitive draws itself once per pass. A mode whose ratios do not add
/// up to 255 needs two: one that dims what is there and one that adds the source. Pictures with solid and half-transparent pixels
/// are drawn twice on the batched path, the solid ones first.</summary>
public partial class Graphics
{
    private const int MaxPasses = 4;

    /// <summary>Shared by all contexts: a primitive is done with its passes before another asks for some.</summary>
    private static readonly RenderPass[] GetRenderPass_Buffer = CreatePasses();
    private static readonly Color[] White = [Color.White];
    private static readonly Color[] ShapeColor = new Color[1];

    /// <summary>The passes for a shape in the current colour.</summary>
    private Span<RenderPass> GetShapePasses()
    {
        ShapeColor[0] = drawColor_;
        return GetRenderPass(null, ShapeColor);
    }

    /// <summary>The passes for a primitive, in drawing order, valid until the next call. The colours are read when each pass
    /// begins.</summary>
    private Span<RenderPass> GetRenderPass(Image? image, ReadOnlyMemory<Color> colors)
    {
        RenderPass[] passes = GetRenderPass_Buffer;
        // The clip is written to the stencil whatever material everything else is drawn with.
        if (renderForceMaterial_ is not null && !setFigureClip_)
        {
            passes[0].Init(this, renderForceMaterial_, colors);
            return passes.AsSpan(0, 1);
        }

        int count = 0, source = renderSrcRatio_, destination = renderDstRatio_;
        if (setFigureClip_ || renderIsReplace_ || renderOperator_ is not (OP_ADD or OP_SUB))
        {
            passes[count++].Init(this, RenderPass.KeepMode, 255, 255, source, 255, colors);
        }
        else if (source + destination == 255)
        {
            passes[count++].Init(this, renderOperator_, source, destination, 255, source, colors);
        }
        else
        {
            if (destination <= 254)
                passes[count++].Init(this, renderOperator_, 0, destination, 255, 255 - destination, colors);
            if (source >= 1 || count == 0)
                passes[count++].Init(this, renderOperator_, source, 255, 255, source, colors);
        }

        if (image is null || IsRenderGUIMode() || image.GetAlphaType() != Image.ALPHATYPE_OPATRANS)
            return passes.AsSpan(0, count);
        for (int i = 0; i < count; i++)
        {
            passes[i].opaqueTransOrder_ = 1;
            passes[count + i].Copy(passes[i]);
            passes[count + i].opaqueTransOrder_ = 2;
        }

        return passes.AsSpan(0, count * 2);
    }

    /// <summary>The material of an opened pass.</summary>
    private Material GetMaterial(RenderPass pass, Image? image, ReadOnlySpan<Color> colors, float alpha) =>
        pass.Material is not null ? mateMan_.GetMaterial(pass.Material, image)
            : mateMan_.GetMaterial(this, image, colors, alpha, false, pass.opaqueTransOrder_, false, false, false);

    private static RenderPass[] CreatePasses()
    {
        var passes = new RenderPass[MaxPasses];
        for (int i = 0; i < MaxPasses; i++)
            passes[i] = new RenderPass();
        return passes;
    }

    /// <summary>One pass: the render mode that holds while it is open, and what it does to the vertex colours.</summary>
    internal sealed class RenderPass
    {
        /// <summary>Leaves the context's render mode as it is.</summary>
        public const int KeepMode = -1;

        /// <summary>Result of the last begun pass; grows to the longest list of colours.</summary>
        private static Color[] resultColors_ = new Color[4];

        private Graphics g_ = null!;
        private ReadOnlyMemory<Color> colors_;
        private int renderOperator_, renderSrcRatio_, renderDstRatio_;
        private int colorRatio_, alphaRatio_;
        private bool pushBlendColor_;

        /// <summary>Draws with this material in place of one made from the context's state.</summary>
        public Material? Material { get; private set; }

        /// <summary>-1 for all pixels, 1 for the solid and 2 for the half-transparent ones of a picture.</summary>
        public int opaqueTransOrder_;

        public void Init(Graphics g, Material material, ReadOnlyMemory<Color> colors)
        {
            Init(g, 0, 255, 0, 255, 255, colors);
            Material = material;
        }

        public void Init(Graphics g, int renderOperator, int renderSrcRatio, int renderDstRatio, int colorRatio, int alphaRatio,
            ReadOnlyMemory<Color> colors)
        {
            g_ = g;
            colors_ = colors;
            renderOperator_ = renderOperator;
            renderSrcRatio_ = renderSrcRatio;
            renderDstRatio_ = renderDstRatio;
            colorRatio_ = colorRatio;
            alphaRatio_ = alphaRatio;
            Material = null;
            opaqueTransOrder_ = -1;
            pushBlendColor_ = false;
        }

        public void Copy(RenderPass from)
        {
            Init(from.g_, from.renderOperator_, from.renderSrcRatio_, from.renderDstRatio_, from.colorRatio_, from.alphaRatio_,
                from.colors_);
            Material = from.Material;
        }

        /// <summary>Opens the pass and gives the vertex colours of a textured primitive, valid until the next pass begins.
        /// </summary>
        public ReadOnlySpan<Color> Begin() => Begin(false);

        /// <summary>The same for an untextured primitive, which takes the blend colour into its vertices.</summary>
        public ReadOnlySpan<Color> BeginShape() => Begin(true);

        public void End()
        {
            if (Material is not null)
                return;
            if (renderOperator_ != KeepMode)
                g_.PopRenderMode();
            if (pushBlendColor_)
                g_.PopBlendMode();
            pushBlendColor_ = false;
        }

        private ReadOnlySpan<Color> Begin(bool shape)
        {
            if (Material is null)
                Open();
            ReadOnlySpan<Color> colors = colors_.Span;
            if (resultColors_.Length < colors.Length)
                resultColors_ = new Color[colors.Length];
            Color blend = g_.blendColor_;
            float colorFactor = colorRatio_ / 255f, alphaFactor = alphaRatio_ / 255f;
            for (int i = 0; i < colors.Length; i++)
            {
                Color c = colors[i];
                if (shape && g_.blendMode_ == BLEND_COLOR)
                {
                    float k = blend.a, rest = 1 - k;
                    c = new Color(blend.r * k + c.r * rest, blend.g * k + c.g * rest, blend.b * k + c.b * rest, c.a);
                }

                c = new Color(c.r * colorFactor, c.g * colorFactor, c.b * colorFactor, c.a * alphaFactor);
                if (g_.blendMode_ == BLEND_LIGHT)
                    c = new Color(blend.r * blend.a * c.r, blend.g * blend.a * c.g, blend.b * blend.a * c.b, c.a);
                resultColors_[i] = c;
            }

            return resultColors_.AsSpan(0, colors.Length);
        }

        private void Open()
        {
            if (renderOperator_ == KeepMode)
                return;
            g_.PushRenderMode(renderOperator_, renderSrcRatio_, renderDstRatio_);
            // The pass that only dims what is there must not be tinted.
            if (renderSrcRatio_ == 0 && renderDstRatio_ <= 254 && g_.blendMode_ == BLEND_COLOR)
            {
                g_.PushBlendMode(BLEND_NONE, 0);
                pushBlendColor_ = true;
            }
        }
    }
}
