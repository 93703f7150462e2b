namespace Engine;

/// <summary>How a drawn colour C (alpha A) meets the colour D that is there.</summary>
public enum Blend
{
    /// <summary>C replaces D.</summary>
    Off,

    /// <summary>C·A + D·(1-A).</summary>
    Alpha,

    /// <summary>C·A + D, alpha likewise.</summary>
    Add,

    /// <summary>D·(1-A): only darkens.</summary>
    Knockout,

    /// <summary>D - C·A, alpha as in <see cref="Alpha"/> but subtracted.</summary>
    Subtract,

    /// <summary>D - C·A, alpha likewise.</summary>
    SubtractAll,
}

/// <summary>Depth test (nearer or equal passes) and writing.</summary>
public enum Depth
{
    Off,
    Test,
    TestAndWrite,
}

/// <summary>Use of the stencil buffer for clipping by figures.</summary>
public enum Stencil
{
    Off,

    /// <summary>Draws only where the stencil is not 0.</summary>
    Inside,

    /// <summary>Writes 1 wherever something is drawn.</summary>
    WriteOne,

    /// <summary>Writes 0 wherever something is drawn.</summary>
    WriteZero,
}

/// <summary>Which pixels are dropped, by their final alpha.</summary>
public enum Discard
{
    None,

    /// <summary>Alpha below 0.01.</summary>
    Invisible,

    /// <summary>Alpha up to 0.99: only solid pixels stay.</summary>
    Translucent,

    /// <summary>Alpha above 0.99: only translucent pixels stay.</summary>
    Solid,
}

/// <summary>Everything about a draw but its texture, matrix and vertices. Two words, so that comparing is cheap.</summary>
public readonly record struct State
{
    private readonly uint bits_;
    private readonly uint tint_;

    /// <summary>Plain drawing with alpha blending.</summary>
    public static readonly State Plain = new(Blend.Alpha);

    /// <param name="untinted">The vertices' colours are ignored.</param>
    /// <param name="colourMask">False draws into depth and stencil only.</param>
    public State(Blend blend, Depth depth = Depth.Off, Stencil stencil = Stencil.Off, Discard discard = Discard.None,
        bool colourMask = true, bool untinted = false)
    {
        bits_ = (uint)blend | (uint)depth << 4 | (uint)stencil << 6 | (uint)discard << 8
            | (colourMask ? 0u : 1u << 10) | (untinted ? 1u << 11 : 0);
    }

    private State(uint bits, uint tint)
    {
        bits_ = bits;
        tint_ = tint;
    }

    /// <summary>The same state, with the texture mixed towards a colour before it is multiplied by the vertices' colours.</summary>
    /// <param name="rgb">The colour, 0xRRGGBB.</param>
    /// <param name="amount">0 (texture) to 255 (colour).</param>
    public State Tinted(int rgb, int amount) => new(bits_ | 1u << 12, (uint)rgb & 0xFFFFFF | (uint)amount << 24);

    /// <summary>The same state without regard to the stencil.</summary>
    public State WithoutStencil() => new(bits_ & ~(3u << 6), tint_);

    public Blend Blend => (Blend)(bits_ & 15);
    public Depth Depth => (Depth)(bits_ >> 4 & 3);
    public Stencil Stencil => (Stencil)(bits_ >> 6 & 3);
    public Discard Discard => (Discard)(bits_ >> 8 & 3);
    public bool ColourMask => (bits_ >> 10 & 1) == 0;
    public bool Untinted => (bits_ >> 11 & 1) != 0;
    public bool HasTint => (bits_ >> 12 & 1) != 0;
    public uint Tint => tint_;

    /// <summary>What the shader depends on: discard, untinted, tint.</summary>
    internal int ShaderBits => (int)(bits_ >> 8 & 3 | bits_ >> 9 & 12);
}
