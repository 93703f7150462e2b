using System.Numerics;

namespace moriv.vanta.ui;

/// <summary>A speech balloon over a person or a facility: a frame around one line of text, with a tail that points down at the
/// anchor. Drawn into a picture it is only noted there, and drawn when the picture itself comes to the screen, so that its
/// text stays sharp.</summary>
public partial class Balloon
{
    public const int COLOR_BLUE   = unchecked((int)0xFF0C45FB);
    public const int COLOR_RED    = unchecked((int)0xFFFF3838);
    public const int COLOR_BLACK  = unchecked((int)0xFF1E1E1E);
    public const int COLOR_SHADOW = unchecked((int)0xFFACACAC);

    /// <summary>Draws into the spaces beside the text; <paramref name="y"/> is the top of the text line.</summary>
    public delegate void BalloonRender(Graphics g, float y, RectangleF left, RectangleF right);

    /// <summary>Multiplies <see cref="Scale"/>: the enlargement of the picture in which the balloon was noted.</summary>
    public float scale2_ = 1;

    private string text_ = "";
    private bool isTail_;
    private int leftSpace_, rightSpace_, topSpace_, bottomSpace_;
    private bool isClip_;
    private int shadowColor_;
    private bool isShadow_;
    private Seb? leftSpaceSeb_, rightSpaceSeb_;
    private int leftSpaceSebFrame_, rightSpaceSebFrame_;
    private BalloonRender? render_;
    private readonly List<Rectangle> maskList_ = [];
    private readonly RectangleF clip_ = new(), leftSpaceRect_ = new(), rightSpaceRect_ = new(), unit_ = new();

    public Balloon(string text = "", int color = COLOR_BLUE) => Init(text, color);

    public Balloon(Balloon balloon) => Init(balloon);

    /// <summary>The text, translated when it is set.</summary>
    public string Text
    {
        get => text_;
        set => text_ = Language.LT(value, "");
    }

    public int TextColor { get; set; }

    public float Scale { get; set; }

    /// <summary>The pieces of the frame; without it only the text shows.</summary>
    public Seb? Seb { get; set; }

    public int FontSize { get; set; }

    public void Init(string text, int color = COLOR_BLUE)
    {
        scale2_ = 1;
        Text = text;
        isTail_ = true;
        leftSpace_ = rightSpace_ = topSpace_ = bottomSpace_ = 0;
        isClip_ = false;
        shadowColor_ = COLOR_SHADOW;
        isShadow_ = true;
        leftSpaceSeb_ = rightSpaceSeb_ = null;
        render_ = null;
        maskList_.Clear();
        TextColor = color;
        Scale = 1;
        Seb = IApplication.GetCurrentApp().GetResource()!.seb![(int)IApplication.Seb.Balloon];
        FontSize = 9;
    }

    public void Init(Balloon from)
    {
        Text = from.Text;
        TextColor = from.TextColor;
        (shadowColor_, isShadow_) = (from.shadowColor_, from.isShadow_);
        (Scale, scale2_) = (from.Scale, from.scale2_);
        isTail_ = from.isTail_;
        (leftSpaceSeb_, leftSpaceSebFrame_) = (from.leftSpaceSeb_, from.leftSpaceSebFrame_);
        (rightSpaceSeb_, rightSpaceSebFrame_) = (from.rightSpaceSeb_, from.rightSpaceSebFrame_);
        (leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (from.leftSpace_, from.rightSpace_, from.topSpace_, from.bottomSpace_);
        render_ = from.render_;
        isClip_ = from.isClip_;
        Seb = from.Seb;
        FontSize = from.FontSize;
        clip_.Set(from.clip_);
        maskList_.Clear();
        maskList_.AddRange(from.maskList_);
    }

    /// <summary>A rectangle that the balloon must not cover.</summary>
    public void AddMask(int x, int y, int width, int height) => maskList_.Add(new Rectangle(x, y, x + width, y + height));

    public void SetClip(float x, float y, float width, float height)
    {
        clip_.Set(x, y, x + width, y + height);
        isClip_ = true;
    }

    /// <summary>Reserves room around the text, which a callback may fill.</summary>
    public void SetSpace(int left, int right, int top = 0, int bottom = 0, BalloonRender? render = null)
    {
        (leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (left, right, top, bottom);
        leftSpaceSeb_ = rightSpaceSeb_ = null;
        render_ = render;
    }

    /// <summary>Puts sprites beside the text.</summary>
    public void SetSpace(Seb? leftSeb, int leftFrame, Seb? rightSeb, int rightFrame, int top = 0, int bottom = 0,
        BalloonRender? render = null)
    {
        SetSpace(SpriteSpace(leftSeb, leftFrame), SpriteSpace(rightSeb, rightFrame), top, bottom, render);
        (leftSpaceSeb_, leftSpaceSebFrame_) = (leftSeb, leftFrame);
        (rightSpaceSeb_, rightSpaceSebFrame_) = (rightSeb, rightFrame);
    }

    private static int SpriteSpace(Seb? seb, int frame) => seb is null ? 0 : seb.GetBoundingRect(frame)[2] + 1;

    public void SetTail(bool show) => isTail_ = show;

    public void SetShadow(bool show, int color = COLOR_SHADOW) => (isShadow_, shadowColor_) = (show, color);

    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, Matrix4x4.Identity);

    /// <summary>Draws with the tail at (x, y). The matrix leads from the coordinates of clip and masks to those of x and y.
    /// </summary>
    public void Draw(Graphics g, float x, float y, Matrix4x4 matrix)
    {
        if (g.isGUI_)
            DrawNow(g, x, y, matrix);
        else if (g.render_ is { } picture)
            NoteIn(picture, g, x, y);
    }

    private void NoteIn(Image picture, Graphics g, float x, float y)
    {
        Balloon copy = g.offscreen_?.CopyBalloon(this) ?? new Balloon(this);
        RectangleF unit = g.GetTransRectGUI(0, 0, 60, 20, unit_);
        copy.Scale *= Math.Min(unit.Width / 60, unit.Height / 20);
        if (g.IsClipEnable())
        {
            int[] clip = g.GetClip();
            copy.SetClip(clip[0], clip[1], clip[2], clip[3]);
        }
        else if (g.GetImageClip() is { } clip)
            copy.SetClip((int)clip[0], (int)clip[1], (int)clip[2], (int)clip[3]);
        picture.balloonRenderTasks_.Add(new Image.BalloonRenderTask { Balloon = copy, X = x, Y = y, Offscreen = g.offscreen_ });
    }
}
