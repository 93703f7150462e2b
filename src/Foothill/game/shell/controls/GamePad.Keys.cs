using form;
using main;

namespace surface;

/// <content>The keys: their pictures, captions and touch areas.</content>
public partial class GamePad
{
    public const int ID_SOFT1   = 0;
    public const int ID_SOFT2   = 1;
    public const int ID_SOFT3   = 2;
    public const int ID_SOFT4   = 3;
    public const int ID_SOFTM   = 4;   // soft key 3 or 4, when there is only one of them
    public const int ID_WEB     = 5;   // soft key 1 as the way to the makers' site
    public const int ID_UP      = 6;
    public const int ID_DOWN    = 7;
    public const int ID_LEFT    = 8;
    public const int ID_RIGHT   = 9;
    public const int ID_SELECT  = 10;
    public const int ID_DEBUG   = 11;  // from here on the developer's
    public const int ID_SKIP    = 12;
    public const int ID_DIALOG  = 13;
    public const int ID_HITTEST = 14;
    public const int ID_SLOW    = 15;
    public const int ID_OPTION  = 16;
    public const int ID_LAYOUT  = 17;
    public const int ID_PAUSE   = 18;
    public const int ID_CAPTCHA = 19;
    public const int ID_HIDE    = 20;
    public const int ID_PAD_ON  = 21;
    public const int ID_PAD_OFF = 22;

    public const int TEX_BG_SHOW         = 0;
    public const int TEX_BG_HIDE1        = 1;
    public const int TEX_BG_HIDE2_TOP    = 2;
    public const int TEX_BG_HIDE2_BOTTOM = 3;
    public const int TEX_BUTTON          = 4;   // _L lit, _H disabled
    public const int TEX_BUTTON_L        = 5;
    public const int TEX_BUTTON_H        = 6;
    public const int TEX_SBUTTON         = 7;
    public const int TEX_SBUTTON_L       = 8;
    public const int TEX_SBUTTON_H       = 9;
    public const int TEX_UP_L            = 10;
    public const int TEX_DOWN_L          = 11;
    public const int TEX_LEFT_L          = 12;
    public const int TEX_RIGHT_L         = 13;
    public const int TEX_SELECT_L        = 14;
    public const int TEX_MORIV1          = 15;  // the makers' logo, in two steps
    public const int TEX_MORIV2          = 16;
    public const int TEX_COPYLIGHT       = 17;
    public const int TEX_COPYLIGHT_EN    = 18;
    public const int TEX_PAD_ON          = 19;
    public const int TEX_PAD_OFF         = 20;
    public const int TEX_SOFT1_FRAME     = 21;
    public const int TEX_SOFT2_FRAME     = 22;
    public const int TEX_AM              = 23;
    public const int TEX_PM              = 24;
    public const int TEX_0               = 25;  // to 34 for the 9
    public const int TEX_COLON           = 35;
    public const int TEX_BATTERY0        = 36;  // to 49 for a full one
    public const int TEX_BATTERY_CHARGE  = 50;

    // Columns of COMPONENTS: hit margins, and the pictures of an enabled, a touched and a disabled key.
    private const int C_L = 0, C_R = 1, C_T = 2, C_B = 3, C_TEX = 4, C_TEX_ON = 5, C_TEX_HIDE = 6;

    private const int NoPicture = -1;
    private const int CaptionWidth = 56;

    /// <summary>The developer's row holds more keys side by side.</summary>
    private static readonly int SmallKeyWidth = Config.DEBUG ? 38 : 75;

    private static readonly int[] IMAGE_WIDTH = [512, 512, 128];

    /// <summary>Picture, place, and rectangle in the picture.</summary>
    private static readonly int[][] TEXTURES =
    [
        [0,  0,  0,   0,   0, 320, 160],
        [1,  0,  0,   0,   0, 320,  65],
        [1,  0,  0,   0,  67, 320,  50],
        [1,  0,  0,   0, 118, 320,  90],
        [0,  0,  0,   1, 161,  73,  37],
        [0, -5, -7,  75, 161,  81,  47],
        [0, -1,  1, 237, 161,  73,  34],
        [0,  0,  0,   0, 198, SmallKeyWidth, 20],
        [0, -5, -2, 320, 230, Config.DEBUG ? 41 : 82, 22],
        [0, -1,  0, 237, 196, Config.DEBUG ? 37 : 73, 17],
        [0,  0,  0, 322,   1, 109,  57],
        [0,  0,  0, 322,  59, 109,  57],
        [0,  0,  0, 322, 117,  56, 109],
        [0,  0,  0, 379, 117,  56, 109],
        [0,  0,  0, 157, 161,  78,  78],
        [0,  0,  0, 432,  13,  21,  19],
        [0,  0,  0, 454,  13,  20,  19],
        [0,  0,  0, 432,   0,  52,  12],
        [0,  0,  0, 432,  53,  52,  12],
        [0,  0,  0, 432,  65,  22,  12],
        [0,  0,  0, 453,  65,  22,  12],
        [1, -1,  0, 320,   0,  85,  46],
        [1,  1,  0, 320,  46,  85,  46],
        [2,  0,  0, 106,   1,  10,   5],
        [2,  0,  0, 106,   7,  10,   5],
        [2,  0,  0,   2,   1,   8,  10],
        [2,  0,  0,  12,   1,   8,  10],
        [2,  0,  0,  22,   1,   8,  10],
        [2,  0,  0,  32,   1,   8,  10],
        [2,  0,  0,  42,   1,   8,  10],
        [2,  0,  0,  52,   1,   8,  10],
        [2,  0,  0,  62,   1,   8,  10],
        [2,  0,  0,  72,   1,   8,  10],
        [2,  0,  0,  82,   1,   8,  10],
        [2,  0,  0,  92,   1,   8,  10],
        [2,  0,  0, 102,   1,   3,  10],
        [2,  0,  0,   0,  15,  21,  11],
        [2,  0,  0,  21,  15,  21,  11],
        [2,  0,  0,  42,  15,  21,  11],
        [2,  0,  0,  63,  15,  21,  11],
        [2,  0,  0,  84,  15,  21,  11],
        [2,  0,  0,   0,  27,  21,  11],
        [2,  0,  0,  21,  27,  21,  11],
        [2,  0,  0,  42,  27,  21,  11],
        [2,  0,  0,  63,  27,  21,  11],
        [2,  0,  0,  84,  27,  21,  11],
        [2,  0,  0,   0,  39,  21,  11],
        [2,  0,  0,  21,  39,  21,  11],
        [2,  0,  0,  42,  39,  21,  11],
        [2,  0,  0,  63,  39,  21,  11],
        [2,  0,  0,  84,  39,  21,  11],
    ];

    /// <summary>By key. The arrows and the select key are part of the keypad's picture; only their lit form is drawn.</summary>
    private static readonly int[][] COMPONENTS =
    [
        [ 10,  -7,  10,  10,  4,  5,  6],  // ID_SOFT1
        [ -6,  10,  10,  10,  4,  5,  6],  // ID_SOFT2
        [ 10,  -7,  10,  10,  4,  5,  6],  // ID_SOFT3
        [ -6,  10,  10,  10,  4,  5,  6],  // ID_SOFT4
        [ 10,  10,  10,  10,  4,  5,  6],  // ID_SOFTM
        [ 10,  -7,  10,  10,  4,  5,  6],  // ID_WEB
        [ 25,  29,   0,  -9, 10, 10, -1],  // ID_UP
        [ 27,  27,  -5,  20, 11, 11, -1],  // ID_DOWN
        [ 30,  -8,  27,  27, 12, 12, -1],  // ID_LEFT
        [ -7,  30,  25,  26, 13, 13, -1],  // ID_RIGHT
        [-16, -15, -16, -15, 14, 14, -1],  // ID_SELECT
        [  1,   1,   0,   0,  7,  8,  9],  // ID_DEBUG
        [  1,   1,   0,   0,  7,  8,  9],  // ID_SKIP
        [  1,   1,   0,   0,  7,  8,  9],  // ID_DIALOG
        [  1,   1,   0,   0,  7,  8,  9],  // ID_HITTEST
        [  1,   1,   0,   0,  7,  8,  9],  // ID_SLOW
        [  1,   1,   0,   0,  7,  8,  9],  // ID_OPTION
        [  1,   1,   0,   0,  7,  8,  9],  // ID_LAYOUT
        [  1,   1,   0,   0,  7,  8,  9],  // ID_PAUSE
        [  1,   1,   0,   0,  7,  8,  9],  // ID_CAPTCHA
        [  1,   1,   0,   0,  7,  8,  9],  // ID_HIDE
        [  1,   1,   0,   0,  7,  8,  9],  // ID_PAD_ON
        [  1,   1,   0,   0,  7,  8,  9],  // ID_PAD_OFF
    ];

    private static readonly PartSheets Sheets = new(["keypad01.png", "keypad02.png", "battery.png"], IMAGE_WIDTH, TEXTURES, 1);

    public TouchComponent? AddTouch(Graphics? g, int x, int y, int id) => AddTouch(g, x, y, id, 0, true);

    public TouchComponent? AddTouch(Graphics? g, int x, int y, int id, int value) => AddTouch(g, x, y, id, value, true);

    /// <summary>Draws a key and registers it; a disabled one is only drawn.</summary>
    public TouchComponent? AddTouch(Graphics? g, int x, int y, int id, int value, bool enable)
    {
        if (g is null)
            return enable ? Register(x, y, id, value) : null;

        x += g.GetOriginX();
        y += g.GetOriginY();
        g.PushOrigin(0, 0, false);
        try
        {
            DrawKey(g, x, y, id, enable);
            return enable ? Register(x, y, id, value) : null;
        }
        finally
        {
            g.PopOrigin();
        }
    }

    public void DrawImage(Graphics g, float x, float y, int imgId) => Sheets.Draw(g, x, y, imgId);

    public void DrawScaledImage(Graphics g, float x, float y, float w, float h, int imgId) =>
        Sheets.Draw(g, x, y, w, h, imgId);

    /// <summary>On the oldest devices a touch beside the screen counts as one on its edge.</summary>
    private static void EndArrowsAtTheEdge() => COMPONENTS[ID_LEFT][C_L] = COMPONENTS[ID_RIGHT][C_R] = 0;

    private static bool IsInPicture(int id) => id is >= ID_UP and <= ID_SELECT;

    private void DrawKey(Graphics g, int x, int y, int id, bool enable)
    {
        int[] key = COMPONENTS[id];
        if (!enable)
        {
            if (key[C_TEX_HIDE] != NoPicture && IsShownDisabled(id))
                DrawImage(g, x, y, key[C_TEX_HIDE]);
            return;
        }

        if (!IsInPicture(id))
            DrawImage(g, x, y, key[C_TEX]);
        if (CheckFirstTouch(id))
            DrawImage(g, x, y, key[C_TEX_ON]);
        if (id is ID_PAD_ON or ID_PAD_OFF)
            DrawImage(g, x + 10 + (Config.DEBUG ? 0 : 17), y + 4, id == ID_PAD_ON ? TEX_PAD_ON : TEX_PAD_OFF);
        else if (!IsInPicture(id) && GetCaption(id) is { } caption)
            DrawCaption(g, x, y, id, caption);
    }

    /// <summary>A soft key that the form does not know at all leaves its place empty.</summary>
    private bool IsShownDisabled(int id) => id switch
    {
        ID_SOFT3 => canvas_.GetSoftLabel(2) is not null,
        ID_SOFT4 => canvas_.GetSoftLabel(3) is not null,
        ID_SOFTM => mode_ != MODE_FULL && (canvas_.GetSoftLabel(2) ?? canvas_.GetSoftLabel(3)) is not null,
        _ => true,
    };

    private string? GetCaption(int id) => id switch
    {
        ID_SOFT1 or ID_WEB => canvas_.GetSoftLabelL(),
        ID_SOFT2 => canvas_.GetSoftLabelR(),
        ID_SOFT3 => canvas_.GetSoftLabel(2),
        ID_SOFT4 => canvas_.GetSoftLabel(3),
        ID_SOFTM => canvas_.GetSoftLabel(2) ?? canvas_.GetSoftLabel(3),
        ID_DEBUG => "debug",
        ID_SKIP => "skip",
        ID_DIALOG => "dialog",
        ID_HITTEST => "hittest",
        ID_SLOW => "slow",
        ID_OPTION => $"{optionPage_ + 1} / {optionPageMax_}",
        ID_LAYOUT => "layout",
        ID_PAUSE => FormManager.GetInstance().IsPause() ? "play" : "pause",
        ID_CAPTCHA => "captcha",
        ID_HIDE => "hide",
        _ => null,
    };

    private void DrawCaption(Graphics g, int x, int y, int id, string caption)
    {
        const int LogoTime = 800;
        int picture = COMPONENTS[id][C_TEX];
        int[] part = TEXTURES[picture];
        float centre = x + (part[PartSheets.T_W] + part[PartSheets.T_X]) * 0.5f - 1;
        float middle = y + (part[PartSheets.T_H] + part[PartSheets.T_Y]) * 0.5f - 1;
        if (id == ID_WEB)
        {
            bool isFirstStep = JSystem.CurrentTimeMillis() % LogoTime < LogoTime / 2;
            DrawImage(g, centre - 27, middle - 10, isFirstStep ? TEX_MORIV1 : TEX_MORIV2);
            centre += 12;
        }

        bool isSmall = picture == TEX_SBUTTON;
        if (isSmall)
            g.PushFont(8);
        g.SetColor(Graphics.BLACK);
        g.DrawText(Language.TranslateSoftLabel(caption), centre - CaptionWidth / 2, middle, CaptionWidth,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        if (isSmall)
            g.PopFont();
        if (id is ID_SOFT1 or ID_WEB)
            DrawKeyboardKey(g, "A", x + 10, y + 6);
        else if (id == ID_SOFT2)
            DrawKeyboardKey(g, "S", x + part[PartSheets.T_W] - 11, y + 6);
    }

    /// <summary>Says in the key's outer corner which key of the keyboard it is.</summary>
    private static void DrawKeyboardKey(Graphics g, string name, int centre, int y)
    {
        g.PushFont(8);
        g.SetColor(150, 104, 40);
        g.DrawString(name, centre, y, Graphics.ANCHOR_CENTER);
        g.PopFont();
    }

    private TouchComponent? Register(int x, int y, int id, int value)
    {
        int[] key = COMPONENTS[id];
        int[] part = TEXTURES[key[C_TEX_ON]];
        int left = x + part[PartSheets.T_X] - key[C_L];
        int top = y + part[PartSheets.T_Y] - key[C_T];
        int width = part[PartSheets.T_W] + key[C_L] + key[C_R] - part[PartSheets.T_X];
        int height = part[PartSheets.T_H] + key[C_T] + key[C_B] - part[PartSheets.T_Y];
        if (id == ID_SOFT2 && canvas_.GetSoftLabelR() == AppData.softLabels_[AppData.SOFT_MODORU])
            AdjustBackKey(ref left, ref top, ref width, ref height);

        if (AddTouchComponent(id, left, top, width, height, value, TouchOption.Create(GetFlags(id))) is not { } component)
            return null;
        int[] drawn = TEXTURES[key[C_TEX]];
        component.SetPaint(x, y);
        component.aim = (x, y, drawn[PartSheets.T_W], drawn[PartSheets.T_H]);
        return component;
    }

    /// <summary>Two keys that are held together let the touch through. The view's areas win over the keypad's, except where the
    /// keys lie over the view: there a key comes first, unless something else is being dragged over it.</summary>
    private int GetFlags(int id)
    {
        if (mode_ == MODE_OVERLAP)
            return IsTouch() && !CheckFirstTouch(id) ? 0 : TouchOption.FLAG_TOP_PRIORITY;
        bool isThrough = id is >= ID_UP and <= ID_RIGHT or ID_DIALOG || (id == ID_SKIP && mode_ == MODE_FULL);
        return (isThrough ? TouchOption.FLAG_THROUGH : 0) | TouchOption.FLAG_MIN_PRIORITY;
    }

    /// <summary>Going back is what players do most: beside a window the key is larger.</summary>
    private void AdjustBackKey(ref int left, ref int top, ref int width, ref int height)
    {
        switch (FormManager.GetInstance().GetTopForm()?.GetId())
        {
            case AppData.FORMID_SUB or AppData.FORMID_RANK when mode_ == MODE_OVERLAP:
                top -= 30;
                height += 30;
                break;
            case AppData.FORMID_DEBUG:
                left += 30;
                width -= 30;
                break;
        }
    }
}
