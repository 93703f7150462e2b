using form;
using surface;

namespace system.form;

/// <content>What the drawing of all screens shares: the pictures, the small print, and the card of a suggested player.</content>
public partial class FriendForm
{
    // The animations of "friend.dat".
    public const int RESFRIEND_SEB_TRIAL              = 0;   // ribbon of the card
    public const int RESFRIEND_SEB_STUDENT            = 1;
    public const int RESFRIEND_SEB_OBJ01              = 2;   // friends at a hedge
    public const int RESFRIEND_SEB_EXCLAMATION_MARK00 = 3;
    public const int RESFRIEND_SEB_EFFECT00           = 4;   // burst of stars
    public const int RESFRIEND_SEB_FOUNDATION         = 5;   // framed view
    public const int RESFRIEND_SEB_JUMP_ASSIST00      = 6;
    public const int RESFRIEND_SEB_JUMP_ASSIST01      = 7;
    public const int RESFRIEND_SEB_TALK_ASSIST00D     = 8;
    public const int RESFRIEND_SEB_TALK_ASSIST00R     = 9;
    public const int RESFRIEND_SEB_TALK_ASSIST01D     = 10;
    public const int RESFRIEND_SEB_TALK_ASSIST01R     = 11;
    public const int RESFRIEND_SEB_CLAP_ASSIST00D     = 12;
    public const int RESFRIEND_SEB_CLAP_ASSIST00R     = 13;
    public const int RESFRIEND_SEB_CLAP_ASSIST01D     = 14;
    public const int RESFRIEND_SEB_CLAP_ASSIST01R     = 15;
    public const int RESFRIEND_SEB_TICKET             = 16;
    public const int RESFRIEND_SEB_NUM_TICKET         = 17;  // the frame is the digit
    public const int RESFRIEND_SEB_GET                = 18;

    public static readonly int COLOR_WHITE = Rgb(255, 255, 255), COLOR_BLACK = Rgb(0, 0, 0), COLOR_RED = Rgb(255, 0, 0),
        COLOR_GREEN = Rgb(0, 255, 0), COLOR_BLUE = Rgb(0, 0, 255), COLOR_AQUA = Rgb(0, 128, 255);

    /// <summary>The screens are laid out in a square in the middle of the view.</summary>
    private const int LayoutSize = 240, Middle = LayoutSize / 2;

    private const int LineSpace = 4;

    /// <summary>The frame of a minus sign, in digits that have one.</summary>
    private const int MinusFrame = '-';

    /// <summary>Smaller in languages other than Japanese.</summary>
    private static readonly TextFormat SmallPrint = new("10,,+1");

    private static readonly int[] drawRandomFriend_result = new int[4];
    private static ResourceManager? resFriend_;

    /// <summary>Reads the pictures at the first call. Without them a screen shows what it draws before its first one.</summary>
    public static void LoadResource()
    {
        if (resFriend_ is not null)
            return;
        try
        {
            var pictures = new ResourceManager();
            pictures.SetRecordNameBits(0);
            pictures.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "friend.dat")!, 3);
            resFriend_ = pictures;
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => resFriend_ = null;

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetOrigin((view_.GetGameWidth() - LayoutSize) / 2, (view_.GetGameHeight() - LayoutSize) / 2);
        try
        {
            if (th_ is not null || (wasWorking_ && Active()))
                ConnectForm.DrawConnect(g);
            else if (IsKnownType)
                Screens[type_].Draw(this, g);
        }
        catch (Exception error)
        {
            Log.Error("type_" + type_, error);
            g.ClearClip();
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    /// <summary>Draws the card of the suggested player. Answers its rectangle for a touch area, in an array that the next call
    /// overwrites; null without a suggestion.</summary>
    public static int[]? DrawRandomFriend(Graphics g, int centerX, int top)
    {
        LoadResource();
        if (resFriend_ is null || FriendData.GetInstance()?.GetRandomFriend() is not { } player)
            return null;

        g.SetRenderMode(Graphics.OP_ADD, 200, 55);
        DrawGradation(g, centerX - 74, top + 1, 0, 0, 148, 51, 99, 84, 149, 159, 128, 186);
        g.SetRenderMode();
        DrawRect(g, centerX - 75, top, 148, 51, Rgb(92, 50, 104));
        g.Centre(NameOf(player), centerX, top + 4, COLOR_WHITE, 142);
        g.Centre(Hours("ﾌﾟﾚｲ <0>時間<1>分", player.minute_), centerX, top + 20, COLOR_WHITE, 106);
        g.SetColor(85, 50, 16);
        g.DrawStringBold(MorivText.LT("申請してみる"), centerX, top + 37, Rgb(255, 246, 222), Graphics.ANCHOR_CENTER);
        DrawSprite(g, centerX - 71, top + 50, RESFRIEND_SEB_STUDENT, 2);
        DrawSprite(g, centerX + 54, top + 50, RESFRIEND_SEB_STUDENT, 1);
        DrawSprite(g, centerX - 33, top - 11, RESFRIEND_SEB_TRIAL);
        ((ReadOnlySpan<int>)[centerX - 75, top, 150, 53]).CopyTo(drawRandomFriend_result);
        return drawRandomFriend_result;
    }

    /// <summary>Draws a number in the digits of an animation.</summary>
    public static void DrawNumImage(Graphics g, int seb, long value, int x, int y, int gap = 0, int anchor = Graphics.ANCHOR_LEFT)
    {
        Seb digits = resFriend_!.seb[seb];
        int[] zero = digits.GetSprite(0, 0)!;
        string text = value.ToString();
        int step = zero[Seb.SP_W] + gap, width = step * text.Length - gap, height = zero[Seb.SP_H];
        x -= Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0;
        y -= Check(anchor, Graphics.ANCHOR_MIDDLE) ? height / 2 : Check(anchor, Graphics.ANCHOR_BOTTOM) ? height : 0;
        foreach (char sign in text)
        {
            if (sign != '-' || digits.GetMaxFrame() > MinusFrame)
            {
                DrawSprite(g, x, y, seb, sign == '-' ? MinusFrame : sign - '0');
            }
            else
            {
                g.Left("-", x + 1, y + 1, COLOR_WHITE);
                g.Left("-", x, y, COLOR_BLACK);
            }

            x += step;
        }
    }

    private static int Rgb(int red, int green, int blue) => Graphics.GetColorOfRGB(red, green, blue);

    private static string NameOf(Friend player) => ForeignText.Into("<0>さん", player.name_);

    private static string Hours(string japanese, int minutes) => MorivText.LT(japanese, $"{minutes / 60}\t{minutes % 60}");

    private static void DrawSprite(Graphics g, int x, int y, int seb, int frame = 0) => resFriend_!.DrawSeb(g, x, y, seb, frame);

    /// <summary>A text in small print; smaller still where it would not fit its room.</summary>
    private static void Small(Graphics g, string text, int x, int y, int colour, int anchor, int room = LayoutSize)
    {
        if (g.StringWidth(SmallPrint, text) <= room)
            g.DrawString(SmallPrint, text, x, y, anchor, colour);
        else if (anchor == Graphics.ANCHOR_LEFT)
            g.Left(text, x, y, colour, room);
        else if (anchor == Graphics.ANCHOR_RIGHT)
            g.Right(text, x, y, colour, room);
        else
            g.Centre(text, x, y, colour, room);
    }

    private bool HasCursor(int choice) => select_ == choice && Active();

    private void DrawButton(Graphics g, string caption, int centre, int top, int width, int choice) =>
        ServiceParts.DrawButton(g, caption, centre, top, width, GameView.VALUE_SELECT | choice, HasCursor(choice));

    /// <summary>The inner box of a window.</summary>
    private readonly struct Box(int[] metrics)
    {
        public readonly int Left = metrics[WNDRET_BOX_LEFT], Top = metrics[WNDRET_BOX_TOP];
        public readonly int Right = metrics[WNDRET_BOX_RIGHT], Bottom = metrics[WNDRET_BOX_BOTTOM];
    }
}
