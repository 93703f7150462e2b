/*
 * Turns the drawing state of a Graphics into a shader variant in two steps. Init copies the state
 * into the builder's fields, and GetNameId condenses them into an int of NAMEBIT flags. From there
 * the static methods work on the bits alone: GetName spells them out, GetState picks blending,
 * depth, stencil and discarding, and GetRenderQueue picks the place in the drawing order. ToShader
 * joins the three results. ShaderManager keeps shaders by name, so bits that lead to different
 * states must also lead to different names.
 */
using Engine;

namespace moriv.vanta.graphics;

/// <summary>Condenses the state of a context at one draw into a set of feature bits, and turns the bits into the variant's name
/// and its shader. Equal bits always give the same variant.</summary>
public partial class ShaderBuilder
{
    /// <summary>
    /// Each flag is its own power of two, so flags combine by OR. A new one needs a free bit and a
    /// part in GetName, or two variants would share a name.
    /// </summary>
    private const int NAMEBIT_GUI = 1;
    private const int NAMEBIT_SETCLIP = 2;
    private const int NAMEBIT_USECLIP = 4;
    private const int NAMEBIT_MASKMODE = 8;
    private const int NAMEBIT_TEXTURE = 16;
    private const int NAMEBIT_BLEND = 32;
    private const int NAMEBIT_ADD = 64;
    private const int NAMEBIT_SUB = 128;
    private const int NAMEBIT_OPAQUE = 256;
    private const int NAMEBIT_TRANSPARENT = 512;
    private const int NAMEBIT_ALPHATEST = 1024;
    private const int NAMEBIT_OPATRANS1 = 2048;
    private const int NAMEBIT_OPATRANS2 = 4096;
    private const int NAMEBIT_INDEX0 = 8192;
    private const int NAMEBIT_INDEX1 = 16384;
    private const int NAMEBIT_INDEX2 = 32768;
    private const int NAMEBIT_UNTICOLOR = 65536;
    private const int NAMEBIT_CLEAR_COLOR = 131072;
    private const int NAMEBIT_CLEAR_DEPTH = 262144;
    private const int NAMEBIT_CLEAR_STENCIL = 524288;
    private const int NAMEBIT_CLEAR = NAMEBIT_CLEAR_COLOR | NAMEBIT_CLEAR_DEPTH | NAMEBIT_CLEAR_STENCIL;

    /// <summary>Parts of a drawing variant's name, in the order in which they are put together.</summary>
    private static readonly (int Bit, string Part)[] NameParts =
    [
        (NAMEBIT_BLEND,       "Blend"),
        (NAMEBIT_ADD,         "-Add"),
        (NAMEBIT_SUB,         "-Sub"),
        (NAMEBIT_INDEX0,      "0"),
        (NAMEBIT_INDEX1,      "1"),
        (NAMEBIT_INDEX2,      "2"),
        (NAMEBIT_OPAQUE,      "-Opaque"),
        (NAMEBIT_TRANSPARENT, "-Trans"),
        (NAMEBIT_ALPHATEST,   "-Alpha"),
        (NAMEBIT_OPATRANS1,   "OT1"),
        (NAMEBIT_OPATRANS2,   "OT2"),
    ];

    /// <summary>
    /// Names by bits, shared by all builders and filled by GetName on first request. It has no
    /// lock, so callers must stay on one thread.
    /// </summary>
    private static readonly Dictionary<int, string> nameCache_ = [];

    /// <summary>The primitive is a clip figure; <see cref="maskMode"/> makes it a hole.</summary>
    public bool setClip, maskMode;

    /// <summary>The primitive is limited by the stencil.</summary>
    public bool useClip;
    public bool useTexture;
    public bool useBlendColor;
    /// <summary>
    /// The ratios are the shares of source and destination, 255 being a whole one. After Init the
    /// operator can differ from the context's.
    /// </summary>
    public int renderOperator, renderSrcAlpha, renderDstAlpha;

    /// <summary>Drawn on the immediate path.</summary>
    public bool isGUI;

    /// <summary>An alpha type of <see cref="Image"/>, -1 without a picture.</summary>
    public int alphaType;

    /// <summary>1 for the opaque and 2 for the translucent part of a picture drawn in two parts, else -1.</summary>
    public int opaTransOrder;

    /// <summary>The texel alone gives the colour.</summary>
    public bool untiColor;
    public bool clearDepth, clearColor, clearStencil;

    public void Init(Graphics g, Image? img = null, float alpha = 1, bool clipRegion = false, int opaTransOrder = -1,
        bool clearDepth = false, bool clearColor = false, bool clearStencil = false) =>
        Init(g, img, default, alpha, clipRegion, opaTransOrder, clearDepth, clearColor, clearStencil);

    /// <summary>Captures the state of a draw.</summary>
    public void Init(Graphics g, Image? img, ReadOnlySpan<Color> colors, float alpha = 1, bool clipRegion = false,
        int opaTransOrder = -1, bool clearDepth = false, bool clearColor = false, bool clearStencil = false)
    {
        useTexture = img is not null;
        renderSrcAlpha = g.renderSrcRatio_;
        renderDstAlpha = g.renderDstRatio_;
        // Adding the whole source to none of the destination is plain replacement. Ratios 255 and
        // 0 therefore become OP_REPL, which spares the draw the transparent kind that GetAlphaKind
        // gives to other operators.
        bool addsWhole = g.renderOperator_ == Graphics.OP_ADD && renderSrcAlpha >= 255 && renderDstAlpha == 0;
        renderOperator = addsWhole ? Graphics.OP_REPL : g.renderOperator_;
        isGUI = g.IsRenderGUIMode();
        useClip = g.clipEnable_;

        // A region clip counts as a figure too, but leaves maskMode false and so marks the stencil
        // with ones.
        setClip = clipRegion || g.setFigureClip_;
        maskMode = g.setFigureClip_ && g.isFigureClipMask_;
        useBlendColor = !setClip && g.blendMode_ == Graphics.BLEND_COLOR;
        // The tint may be left out only where it would change next to nothing. This reads setClip,
        // renderOperator and renderSrcAlpha, which must be set by now.
        untiColor = !setClip && img is not null && renderOperator == Graphics.OP_REPL && alpha >= 0.99f && renderSrcAlpha > 254
            && g.blendMode_ == Graphics.BLEND_NONE && AreWhite(colors);

        this.clearDepth = clearDepth;
        this.clearColor = clearColor;
        this.clearStencil = clearStencil;
        this.opaTransOrder = opaTransOrder;
        // Must follow the assignments of renderOperator and opaTransOrder, because GetAlphaKind
        // reads both fields.
        alphaType = GetAlphaKind(img, alpha);
    }

    public int GetNameId()
    {
        int clear = (clearColor ? NAMEBIT_CLEAR_COLOR : 0) | (clearDepth ? NAMEBIT_CLEAR_DEPTH : 0)
            | (clearStencil ? NAMEBIT_CLEAR_STENCIL : 0);
        // A clear ignores the rest of the state, so clears with and without a picture share one
        // variant.
        if (clear != 0)
            return clear;
        int bits = (isGUI ? NAMEBIT_GUI : 0) | (useTexture ? NAMEBIT_TEXTURE : 0);
        // A clip figure writes no colour; tint, operator and alpha kind would only multiply equal
        // variants.
        if (setClip)
            return bits | NAMEBIT_SETCLIP | (maskMode ? NAMEBIT_MASKMODE : 0);
        bits |= (useClip ? NAMEBIT_USECLIP : 0) | (useBlendColor ? NAMEBIT_BLEND : 0) | (untiColor ? NAMEBIT_UNTICOLOR : 0)
            | GetOperatorBits();
        // Alpha kind and picture part are dropped here, so immediate variants never carry those
        // bits.
        if (isGUI)
            return bits;
        return bits | alphaType switch
        {
            Image.ALPHATYPE_TRANSPARENT => NAMEBIT_TRANSPARENT,
            Image.ALPHATYPE_ALPHATEST => NAMEBIT_ALPHATEST,
            _ => 0,
        } | opaTransOrder switch { 1 => NAMEBIT_OPATRANS1, 2 => NAMEBIT_OPATRANS2, _ => 0 };
    }

    public string GetName() => GetName(GetNameId());

    /// <summary>
    /// Builds the name once per set of bits. For example 16980, which is 16384 + 512 + 64 + 16 + 4,
    /// gives "Moriv/ClippedTexture-Add1-Trans", and 393216 gives "Moriv/Clear/ColorDepth".
    /// </summary>
    public static string GetName(int nameBits)
    {
        if (nameCache_.TryGetValue(nameBits, out string? name))
            return name;
        name = "Moriv/";
        if ((nameBits & NAMEBIT_CLEAR) != 0)
        {
            name += "Clear/";
            name += (nameBits & NAMEBIT_CLEAR_COLOR) != 0 ? "Color" : "";
            name += (nameBits & NAMEBIT_CLEAR_DEPTH) != 0 ? "Depth" : "";
            name += (nameBits & NAMEBIT_CLEAR_STENCIL) != 0 ? "Stencil" : "";
        }
        else
        {
            name += (nameBits & NAMEBIT_GUI) != 0 ? "GUI/" : "";
            name += (nameBits & NAMEBIT_SETCLIP) == 0 ? "" : (nameBits & NAMEBIT_MASKMODE) != 0 ? "Mask/" : "Clip/";
            name += (nameBits & NAMEBIT_UNTICOLOR) != 0 ? "Unc/" : "";
            name += (nameBits & NAMEBIT_USECLIP) != 0 ? "Clipped" : "";
            name += (nameBits & NAMEBIT_TEXTURE) != 0 ? "Texture" : "Shape";
            foreach ((int bit, string part) in NameParts)
                name += (nameBits & bit) != 0 ? part : "";
        }

        nameCache_.Add(nameBits, name);
        return name;
    }

    /// <summary>The shader of the captured state, built anew.</summary>
    public Shader ToShader()
    {
        int bits = GetNameId();
        if (Config.PRINT)
            Log.Info("ｼｪｰﾀﾞｰのﾗﾝﾀｲﾑ生成:" + GetName(bits));
        return new Shader(GetName(bits), GetState(bits), GetRenderQueue(bits));
    }

    /// <summary>Equal to a shader, or a text, of this variant's name.</summary>
    public override bool Equals(object? obj) => obj switch
    {
        Shader shader => shader.Name == GetName(),
        string name => name == GetName(),
        _ => ReferenceEquals(this, obj),
    };

    /// <summary>
    /// Agrees with the hash of an equal name text. It follows the mutable fields, so a builder must
    /// not change while it is a key in a hashed collection.
    /// </summary>
    public override int GetHashCode() => GetName().GetHashCode();

    /// <summary>What the variant does with pixels, depth and stencil.</summary>
    private static State GetState(int bits)
    {
        bool texture = (bits & NAMEBIT_TEXTURE) != 0;
        if ((bits & NAMEBIT_CLEAR) != 0)
        {
            // The card clears by itself; this state only describes what it does.
            return new State(Blend.Off, (bits & NAMEBIT_CLEAR_DEPTH) != 0 ? Depth.TestAndWrite : Depth.Off,
                (bits & NAMEBIT_CLEAR_STENCIL) != 0 ? Stencil.WriteZero : Stencil.Off,
                colourMask: (bits & NAMEBIT_CLEAR_COLOR) != 0);
        }
        // What is drawn at once lies nearest to the viewer, so a depth test would let it pass everywhere.
        bool gui = (bits & NAMEBIT_GUI) != 0;
        if ((bits & NAMEBIT_SETCLIP) != 0)
        {
            // Only the stencil is written: one inside a figure, zero for a hole. With a texture,
            // invisible texels are discarded and so leave the stencil as it was.
            return new State(Blend.Off, gui ? Depth.Off : Depth.Test,
                (bits & NAMEBIT_MASKMODE) != 0 ? Stencil.WriteZero : Stencil.WriteOne,
                texture ? Discard.Invisible : Discard.None, colourMask: false, untinted: true);
        }

        // Transparent draws test depth without writing it, so they do not hide what is drawn later
        // behind them. The part bits are asked before NAMEBIT_ALPHATEST because part 1 at full
        // alpha carries both, and would otherwise keep its translucent texels.
        return new State(GetBlend(bits),
            gui ? Depth.Off : (bits & NAMEBIT_TRANSPARENT) != 0 ? Depth.Test : Depth.TestAndWrite,
            (bits & NAMEBIT_USECLIP) != 0 ? Stencil.Inside : Stencil.Off,
            (bits & NAMEBIT_OPATRANS1) != 0 ? Discard.Translucent
                : (bits & NAMEBIT_OPATRANS2) != 0 ? Discard.Solid
                : (bits & NAMEBIT_ALPHATEST) != 0 ? Discard.Invisible : Discard.None,
            untinted: (bits & NAMEBIT_UNTICOLOR) != 0);
    }

    private static Blend GetBlend(int bits)
    {
        if ((bits & (NAMEBIT_ADD | NAMEBIT_SUB)) == 0)
            return (bits & NAMEBIT_OPAQUE) != 0 ? Blend.Off : Blend.Alpha;
        // Holds for both operators, so it must come before the choice between adding and
        // subtracting.
        if ((bits & NAMEBIT_INDEX2) != 0)
            return Blend.Knockout;
        // Without NAMEBIT_INDEX1 only NAMEBIT_INDEX0 is left, the mix whose ratios add up to 255;
        // added, that is ordinary alpha blending.
        bool whole = (bits & NAMEBIT_INDEX1) != 0;
        return (bits & NAMEBIT_ADD) != 0 ? whole ? Blend.Add : Blend.Alpha : whole ? Blend.SubtractAll : Blend.Subtract;
    }

    private static int GetRenderQueue(int bits)
    {
        // Offscreen draws in ascending queue, so solid pictures fill the depth buffer before
        // translucent ones are tested against it.
        const int Solid = 2000, CutOut = 2450, Translucent = 3000;
        if ((bits & NAMEBIT_CLEAR) != 0)
            return Solid;
        if ((bits & NAMEBIT_SETCLIP) != 0)
            return Translucent;
        // One queue for all immediate drawing, even with NAMEBIT_INDEX2, so the queue cannot
        // rearrange it.
        if ((bits & NAMEBIT_GUI) != 0)
            return Solid;
        int queue = (bits & NAMEBIT_TRANSPARENT) != 0 ? Translucent : (bits & NAMEBIT_ALPHATEST) != 0 ? CutOut : Solid;
        // The pass that darkens what lies below comes before the pass that adds to it.
        return (bits & NAMEBIT_INDEX2) != 0 ? queue - 1 : queue;
    }

    private int GetOperatorBits()
    {
        // The mix is tested first, so subtracting with ratios 0 and 255 gives NAMEBIT_INDEX0, not
        // NAMEBIT_INDEX2. When adding, 128 and 127 give NAMEBIT_INDEX0, 255 and 255
        // NAMEBIT_INDEX1, and 255 and 128 NAMEBIT_INDEX2.
        bool mixes = renderSrcAlpha + renderDstAlpha == 255;
        return renderOperator switch
        {
            Graphics.OP_SUB => NAMEBIT_SUB
                | (mixes ? NAMEBIT_INDEX0 : renderSrcAlpha < 1 ? NAMEBIT_INDEX2 : NAMEBIT_INDEX1),
            Graphics.OP_ADD => NAMEBIT_ADD
                | (mixes ? NAMEBIT_INDEX0 : renderDstAlpha == 255 ? NAMEBIT_INDEX1 : NAMEBIT_INDEX2),
            _ => alphaType == Image.ALPHATYPE_OPAQUE ? NAMEBIT_OPAQUE : 0,
        };
    }

    private int GetAlphaKind(Image? img, float alpha)
    {
        // Any operator but replacement needs what lies below, whatever the picture holds.
        if (renderOperator != Graphics.OP_REPL)
            return Image.ALPHATYPE_TRANSPARENT;
        // The part of a two-part picture overrules the picture's own type; without picture and
        // part the kind is -1, which sets no alpha bit.
        int kind = opaTransOrder switch
        {
            2 => Image.ALPHATYPE_TRANSPARENT,
            1 => Image.ALPHATYPE_ALPHATEST,
            _ => img?.GetAlphaType() ?? -1,
        };
        if (alpha < 0.01f && kind == Image.ALPHATYPE_OPAQUE)
            return Image.ALPHATYPE_ALPHATEST;
        // Fading makes every kind transparent: an opaque picture at alpha 0.5 blends, at 1 it
        // stays opaque. Only an opaque one below 0.01 has already left as alpha-tested.
        return alpha <= 0.99f ? Image.ALPHATYPE_TRANSPARENT : kind;
    }

    /// <summary>
    /// True for an empty span, so a draw without vertex colours counts as white. The alpha of the
    /// colours is not looked at.
    /// </summary>
    private static bool AreWhite(ReadOnlySpan<Color> colors)
    {
        foreach (Color color in colors)
        {
            if (color.r < 1 || color.g < 1 || color.b < 1)
                return false;
        }

        return true;
    }
}
