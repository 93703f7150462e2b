namespace form;

/// <content>The boot screen: logo, progress bar and what the loader does.</content>
public partial class BootForm
{
    private const int LayoutHeight = 240, LayoutWidth = 240;
    private const int BarLength = 72;

    /// <summary>What the loader does, by state.</summary>
    private static readonly string?[] Captions =
        [null, "ﾃﾞｰﾀ取得中", "ｱﾌﾟﾘ起動中", "ﾊﾞｰｼﾞｮﾝﾁｪｯｸ中", null, null, null, "ﾊﾞｰｼﾞｮﾝﾁｪｯｸ中"];

    /// <summary>The caption with its dots, made anew only when either changes.</summary>
    private (int State, string Dots, string Text) caption_ = (-1, "", "");

    public override void Draw(Graphics g)
    {
        errorFunc_ = 3000;
        base.Draw(g);
        int width = view_.GetGameWidth();
        int height = view_.GetGameHeight();
        g.Fill((34, 185, 255), 0, 0, width, height);
        g.SetOrigin((width - LayoutWidth) / 2, (height - LayoutHeight) / 2);

        errorFunc_ = 3100;
        DrawScene(g, width, height);
        g.DrawImage(GameForm.imgMoriv, 44, 53, 0, 0, 151, 93);
        g.DrawImage(GameForm.imgMoriv, 97, 223, 0, 93, 50, 9);
        errorFunc_ = 3300;
        int x = GameForm.DisplayX / 2 - 44;
        DrawBar(g, x, loadCnt_ * BarLength / loadMax_);
        if (GetCaption() is { } caption)
        {
            g.SetColor(20, 60, 120);
            g.DrawString(caption, x, 113);
            g.SetColor(240, 240, 240);
            g.DrawString(caption, x, 114);
        }

        errorFunc_ = 3400;
    }

    /// <summary>A box that says what is loaded, with a bar for <paramref name="cnt"/> of <paramref name="num"/>. Nothing calls this, as
    /// <see cref="Download"/>.</summary>
    public void LoadBox(Graphics g, string str, int cnt, int num)
    {
        loopCounter_ = Next(loopCounter_);
        if (num > 0)
        {
            int width = cnt * 70 / num;
            g.Fill((0, 102, 102), 58, 130, width, 4);
            g.Fill((0, 212, 142), 58, 129, width, 1);
            g.Fill((0, 233, 154), 58, 130, width, 1);
            g.Fill((0, 249, 170), 58, 131, width, 1);
            g.Fill((20, 255, 204), 58, 132, width, 1);
        }

        g.SetColor(154, 211, 223);
        g.DrawString(str, 58, 110);
        g.SetColor(17, 36, 115);
        g.DrawString(str, 58, 109);
    }

    /// <summary>The meadow behind the logo, mirrored out to both edges of the view; its last row runs on to the foot.</summary>
    private static void DrawScene(Graphics g, int width, int height)
    {
        const int Row = 104, Width = 480, Height = 272;
        int repeats = (width + Width - 1) / (2 * Width);
        for (int i = -repeats; i <= repeats; i++)
        {
            int x = (LayoutWidth - Width) / 2 + Width * i;
            g.SetFlipMode(i % 2 == 0 ? Graphics.FLIP_NONE : Graphics.FLIP_HORIZONTAL);
            g.DrawImage(GameForm.imgMoriv, x, 0, 0, Row, Width, Height);
            g.DrawScaledImage(GameForm.imgMoriv, x, Height, Width, height, 0, Row + Height - 1, Width, 1);
        }

        g.SetFlipMode(Graphics.FLIP_NONE);
    }

    private static void DrawBar(Graphics g, int x, int width)
    {
        g.Fill((64, 40, 50), x, 131, width, 4);
        g.Fill((234, 63, 60), x, 130, width, 1);
        g.Fill((235, 82, 80), x, 131, width, 1);
        g.Fill((235, 110, 107), x, 132, width, 1);
        g.Fill((237, 139, 138), x, 133, width, 1);
    }

    private string? GetCaption()
    {
        int state = state_;
        if (Captions[state] is not { } text)
            return null;
        string dots = Dots(Math.Max(frame_ - 1, 0));
        if (caption_.State != state || caption_.Dots != dots)
            caption_ = (state, dots, LT(text) + dots);
        return caption_.Text;
    }
}
