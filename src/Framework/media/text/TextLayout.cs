namespace moriv.vanta.ui;

/// <summary>A text with tags, laid out in an optional box: broken into lines, shrunk until it fits, and shown at once or
/// letter by letter. Changes of box, font or anchor take effect with the next <see cref="SetText"/>.</summary>
/// <remarks>Texts are Japanese source texts; the layout translates them.</remarks>
public partial class TextLayout
{
    private const float Unbounded = -1;
    private const int NoBorder = -1;

    /// <summary>Widths added up in different ways differ by less; a text that just fits its box must not break for it.</summary>
    private const float Tolerance = 0.01f;

    private const int TopLeft = Graphics.ANCHOR_TOP | Graphics.ANCHOR_LEFT;

    /// <summary>The typewriter counts in thousandths of a character and works in steps of 50 ms.</summary>
    private const int CharacterUnits = 1000, TypewriterStep = 50;

    private TextBlock[] textBlocks_ = [];
    private Font font_ = new();
    private int color_ = Graphics.BLACK;
    private string text_ = "";

    /// <summary>What is laid out: translated, with line feeds.</summary>
    private string source_ = "";

    /// <summary>Characters that the typewriter counts.</summary>
    private int length_;
    private float width_ = Unbounded, height_ = Unbounded;
    private int pos_;
    private int speed_ = CharacterUnits;

    /// <summary>When the typewriter started; 0 before that.</summary>
    private long beginTime_;
    private int lineSpace_ = Graphics.GetLineSpace();
    private int anchor_ = TopLeft;
    private float textWidth_;
    private bool format_;
    private int frame_, draw_;
    private readonly bool autoScale_;
    private int textCheckSize_;
    private bool multiLine_ = true;
    private bool localizeFontEnable_;

    /// <summary>The base font has been freed of the language pack's scale, which multiline texts have no room for.</summary>
    private bool adjustFontSize_;
    private bool overArea_;

    /// <summary>Shrinks texts to their box in every language but Japanese, whose texts were written for it.</summary>
    public TextLayout() : this(!Language.Japanese)
    {
    }

    public TextLayout(bool autoScale, bool localizeFontEnable = true)
    {
        autoScale_ = autoScale;
        localizeFontEnable_ = localizeFontEnable;
    }

    /// <summary>Lays the text out and starts the typewriter over.</summary>
    public void SetText(string? text)
    {
        text_ = text ?? "";
        source_ = text_.Length == 0 ? "" : Language.TranslateText(text_, true).Replace("<br>", "\n");
        pos_ = 0;
        beginTime_ = 0;
        if (!adjustFontSize_ && multiLine_)
        {
            font_.SetSize(font_.GetHeight() * 100 / Font.RequestedScale * 100 / Font.RequestedScale, false);
            adjustFontSize_ = true;
        }

        var baseFont = new Font();
        baseFont.Copy(font_);
        Layout();
        if (autoScale_)
            ShrinkToFit();
        length_ = 0;
        foreach (TextBlock block in textBlocks_)
            length_ += block.Characters;
        font_ = baseFont;
    }

    public string GetText() => text_;

    /// <summary>The box; -1 leaves a side open.</summary>
    public void SetSize(float w, float h)
    {
        width_ = w;
        height_ = h;
    }

    public void SetLineSpace(int lineSpace) => lineSpace_ = lineSpace;

    public void SetAnchor(int anchor) => anchor_ = anchor;

    public int GetAnchor() => anchor_;

    public void SetColor(int color) => color_ = color;

    public int GetColor() => color_;

    /// <summary>Lets a Japanese comma or full stop hang past the end of a full line.</summary>
    public void SetTextFormat(bool enable) => format_ = enable;

    public void SetLocalizeFontEnable(bool enable) => localizeFontEnable_ = enable;

    /// <summary>Texts are equally wide at every scale, so that one layout serves them all.</summary>
    public void SetGraphicsScale(float scaleRatio)
    {
    }

    public void SetFontSize(int size)
    {
        font_.SetSize(size);
        adjustFontSize_ = false;
    }

    public void SetFont(Font font)
    {
        font_ = new Font();
        font_.Copy(font);
        adjustFontSize_ = false;
    }

    public Font GetFont() => font_;

    /// <summary>1000 types 20 characters a second; texts in other languages have more of them and run faster.</summary>
    public void SetSpeed(int speed) => speed_ = Language.Japanese ? speed : speed * 3 / 2;

    public int GetSpeed() => speed_;

    /// <summary>Lets the typewriter and blinking texts go on.</summary>
    public void Frame()
    {
        if (beginTime_ == 0)
            beginTime_ = JSystem.CurrentTimeMillis() - TypewriterStep;
        pos_ = PositionNow();
        foreach (TextBlock block in textBlocks_)
            block.Blink();
        if (frame_ < int.MaxValue)
            frame_++;
    }

    /// <summary>Shows the whole text at once.</summary>
    public void Flush()
    {
        pos_ = length_ * CharacterUnits;
        beginTime_ = JSystem.CurrentTimeMillis() - (long)pos_ * CharacterUnits / Math.Max(speed_, 1) / 20;
    }

    public void Reset()
    {
        pos_ = 0;
        beginTime_ = 0;
    }

    public bool IsEnd() => pos_ == -1 || pos_ >= length_ * CharacterUnits;

    /// <summary>Height of the laid-out text, rounded up.</summary>
    public int GetHeight() => BottomOf(int.MaxValue);

    /// <summary>Height of what the typewriter has reached by now.</summary>
    public int GetNextHeight() => BottomOf((beginTime_ == 0 ? pos_ : PositionNow()) / CharacterUnits);

    public int GetTextWidth() => (int)(textWidth_ + 0.9f);

    /// <summary>Width of the widest line.</summary>
    public float GetTextWidthF() => textWidth_;

    public int GetRenderingWidth() => (int)width_;

    public int GetRenderingHeight() => (int)height_;

    public float GetRenderingWidthF() => width_;

    public float GetRenderingHeightF() => height_;

    /// <summary>Font height after shrinking, -1 without text.</summary>
    public int GetRenderingFontSize() => textBlocks_.Length > 0 ? textBlocks_[0].font_.GetHeight() : -1;

    public int GetLineHeight() => textBlocks_.Length > 0 ? textBlocks_[0].font_.GetHeight() : font_.GetHeight();

    public int GetLineSpace() => lineSpace_;

    public int GetLineStep() => GetLineHeight() + lineSpace_;

    /// <summary>For developers: marks texts that had to shrink below this size, or at all for -1.</summary>
    public void SetTextCheckSize(int size = -1)
    {
        if (Config.DEBUG)
            textCheckSize_ = size;
    }

    public void Dispose()
    {
        foreach (TextBlock block in textBlocks_)
            block.Dispose();
        font_.Dispose();
        text_ = "";
    }

    private int PositionNow()
    {
        long position = (JSystem.CurrentTimeMillis() - beginTime_) * speed_ / TypewriterStep;
        return (int)Math.Clamp(position, 0, (long)length_ * CharacterUnits);
    }

    private int BottomOf(int characters)
    {
        float bottom = 0;
        foreach (TextBlock block in textBlocks_)
        {
            if (characters <= 0)
                break;
            characters -= block.Characters;
            if (block.text_.Length > 0)
                bottom = Math.Max(bottom, block.Bottom);
        }

        return (int)(bottom + 0.9f);
    }

    /// <summary>Makes the font a pixel smaller until the text fits, or is one pixel high. A multiline box then grows to the
    /// text.</summary>
    private void ShrinkToFit()
    {
        if (height_ <= 0)
            return;
        // Counted apart from the font's height, which the language pack's scale may keep from falling.
        for (int size = font_.GetHeight() * 100 / font_.GetFontScale() - 1; size >= 1 && !Fits(); size--)
        {
            font_.SetSize(size, false);
            Layout();
        }

        if (multiLine_)
            height_ = Math.Max(height_, GetHeight());
    }

    private bool Fits() => multiLine_ ? height_ + 1 >= GetHeight() : width_ <= 0 || !Exceeds(textWidth_);

    /// <summary>Makes the blocks with the base font as it is, or shrunk for the language.</summary>
    private void Layout()
    {
        foreach (TextBlock block in textBlocks_)
            block.Dispose();
        textBlocks_ = [];
        textWidth_ = 0;
        overArea_ = false;
        if (source_.Length == 0)
            return;

        Font before = font_;
        if (localizeFontEnable_ && font_.IsNeedLocalizeScale())
        {
            font_ = new Font();
            font_.Copy(before);
            font_.SetSize(font_.GetLocalizeScale());
        }

        var composer = new TextComposer(this, source_);
        textBlocks_ = composer.Compose();
        textWidth_ = composer.TextWidth;
        font_ = before;
        overArea_ = width_ != Unbounded && Array.Exists(textBlocks_, IsOverArea);
    }

    /// <summary>Whether a line of this width leaves the box.</summary>
    private bool Exceeds(float width) => width_ != Unbounded && width > width_ + Tolerance;

    private bool IsOverArea(TextBlock block) =>
        Exceeds(block.x_ + block.width_) || (height_ != Unbounded && block.Bottom > height_);
}
