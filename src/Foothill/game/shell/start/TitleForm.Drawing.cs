/*
 * Paints one frame of the title from back to front: sky, scenery and logo, then the save slots or
 * the menu, and the corners at the end. Draw runs these steps, and SmartBeginPaint has to come
 * first, since it sets the origin from which the picture, logo and menu are placed; the banner and
 * the corners switch to view coordinates. The form's state and the counters in GameForm decide
 * what appears. The menu's touch areas are registered along with the drawing, from the same layout
 * constants.
 */
using online;
using surface;

namespace form;

/// <content>Drawing the title: the picture stands at the foot of the view, the sky goes on above it.</content>
public partial class TitleForm
{
    /// <summary>
    /// Side of the square title picture in pixels. With the origin that SmartBeginPaint sets, the
    /// top of the view lies at PictureSize minus the view's height: -80 for a view 320 high.
    /// </summary>
    private const int PictureSize = 240;

    /// <summary>The logo is cut where the hill ends.</summary>
    private const int HillBottom = 141;

    /// <summary>Number of the picture that goes on left and right of the title, for windows wider than it.</summary>
    private const int Sides = 3;

    /// <summary>
    /// Both are limits for counters in GameForm: the hill strip is drawn up to and including 50,
    /// the banner only from 16 on.
    /// </summary>
    private const int HillTime = 50, BannerTime = 15;
    private const int LanguageHandRight = 52, LanguageHandY = 16;
    private const int MenuX = 74, MenuY = 158, MenuStep = 27, MenuWidth = 92, MenuHeight = 24;

    private static readonly int Caption = Graphics.GetColorOfRGB(240, 240, 240);
    private static readonly int SelectedCaption = Graphics.GetColorOfRGB(226, 32, 32);

    /// <summary>
    /// The index of a caption is also its row in GameForm.StatusY and the value of its touch area,
    /// so the order matters.
    /// </summary>
    private static readonly string[] MenuCaptions = ["スタート", "ハイスコア"];

    /// <summary>The hand moves to and fro by this.</summary>
    private static int HandStep => GameForm.KeyAnimeT / 5 % 3;

    /// <summary>
    /// Each step sets errorFunc_ first, so after an exception it still names the step that failed.
    /// The exception is only logged: the rest of that frame is left out.
    /// </summary>
    public override void Draw(Graphics g)
    {
        try
        {
            errorFunc_ = 3000;
            GameForm.TitleCMTime++;
            base.Draw(g);
            SmartBeginPaint(g);

            errorFunc_ = 3100;
            DrawPicture(g);
            errorFunc_ = 3200;
            DrawDebugNotice(g);
            errorFunc_ = 3300;
            if (state_ == STATE_SAVESLOT && GameForm.ModeForm == 0)
                DrawSlots(g);
            errorFunc_ = 3400;
            if (state_ == STATE_MENU)
                DrawMenu(g);
            errorFunc_ = 3500;
            if (!formMan_.IsCapturing())
                DrawCorners(g);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        finally
        {
            // DrawPicture sets a clip for the logo; if drawing fails before it is lifted there,
            // this keeps it from cutting later drawing.
            g.ClearClip();
        }
    }

    /// <summary>Fills the view with sky and moves the origin to the picture.</summary>
    public void SmartBeginPaint(Graphics g)
    {
        int width = view_.GetGameWidth();
        int height = view_.GetGameHeight();
        g.SetColor(24, 126, 255);
        g.FillRect(0, 0, width, height);
        g.SetOrigin((width - PictureSize) / 2, height - PictureSize);
    }

    /// <summary>
    /// The order makes the depth: the logo comes between the two DrawSakura passes, and the hill
    /// strip and the people are painted over it.
    /// </summary>
    private void DrawPicture(Graphics g)
    {
        int height = view_.GetGameHeight();
        g.DrawImage(GameForm.imgEvent[0], 0, 0, 0, 0, PictureSize, PictureSize);
        DrawSides(g);
        GameForm.DrawSakura(g, 0);
        // The clip runs from the top of the view down to HillBottom. In a view 320 high it starts
        // at -80 and is 320 - 99 = 221 high, so it ends at 141.
        g.SetClip(0, PictureSize - height, PictureSize, height - (PictureSize - HillBottom));
        DrawLogo(g, PictureSize - height);
        g.ClearClip();
        GameForm.DrawSakura(g, 1);
        // The strip is 63 high from 78 on, so its lower edge is also 141, where the logo is cut.
        if (GameForm.TitleTime <= HillTime)
            g.DrawImage(GameForm.imgEvent[1], 0, 78, 0, 145, PictureSize, 63);

        for (int i = 0; i < GameForm.TitleHumanTime.Length; i++)
        {
            if (GameForm.TitleHumanTime[i] > 0)
                GameForm.DrawHuman(g, GameForm.TitleHumanX[i], GameForm.TitleHumanY[i], GameForm.TitleHumanFace[i],
                    GameForm.TitleHumanBody[i], GameForm.TitleHumanAnime[i]);
        }
    }

    /// <summary>In a high view the logo floats up into the sky; where the view ends within the picture, it shrinks towards its
    /// lower edge, so that its bell still shows.</summary>
    private static void DrawLogo(Graphics g, int viewTop)
    {
        const int Width = 240, Height = 118, Bottom = 125, Gap = 3;
        // Full size needs viewTop to be 4 or less. In a view 177 high viewTop is 63, which gives
        // (125 - 3 - 63) / 118 = 0.5.
        float size = Math.Clamp((Bottom - Gap - viewTop) / (float)Height, 0.2f, 1);
        // TitleStringY counts tenths of a pixel. Only a negative viewTop lifts the logo, by a
        // third of the extra height: 30 pixels for -90.
        int y = GameForm.TitleStringY / 10 + 2 + Math.Min(viewTop, 0) / 3;
        // Scaling the distance from Bottom, not y itself, holds the logo to its lower edge; at
        // size 1 the term is just y. The source is twice as large as the logo at full size.
        g.DrawScaledImage(GameForm.imgEvent[3], (PictureSize - Width * size) / 2, Bottom - (Bottom - y) * size,
            Width * size, Height * size, 0, 0, 2 * Width, 2 * Height);
    }

    /// <summary>Goes on left and right as far as the view does. Every other piece is turned round, so that the edges meet.
    /// </summary>
    private void DrawSides(Graphics g)
    {
        Image sides = resTitle_!.img[Sides];
        // One pair of pieces for each 240 pixels of Margin begun: none for 0, one for 240, two for
        // 241. The left pieces come from the left half of the image, the right ones from the right
        // half.
        for (int i = 1; (i - 1) * PictureSize < Margin; i++)
        {
            g.SetFlipMode(i % 2 == 0 ? Graphics.FLIP_HORIZONTAL : Graphics.FLIP_NONE);
            g.DrawImage(sides, -PictureSize * i, 0, 0, 0, PictureSize, PictureSize);
            g.DrawImage(sides, PictureSize * i, 0, PictureSize, 0, PictureSize, PictureSize);
        }

        g.SetFlipMode(Graphics.FLIP_NONE);
    }

    private static void DrawDebugNotice(Graphics g)
    {
        // Any one of the three switches brings up the notice, as long as DebugTitle is 0.
        bool debugs = GameForm.DebugMode[0] > 0 || GameForm.MorivServer == 1 || GameForm.DebugEmulator == 1;
        if (!debugs || GameForm.DebugTitle != 0)
            return;
        g.SetColor(255, 0, 0);
        g.DrawString(LT("これはデバッグモードです Ver.???"), 8, 2);
        g.DrawString(LT("*キーでこの表示を消します"), 8, 16);
    }

    private void DrawMenu(Graphics g)
    {
        // Once the menu has timed out, or while ModeForm is not 0, the entries give way to one
        // touch area reaching 1000 pixels from the origin each way, so a tap anywhere there counts
        // as a key click.
        if (GameForm.TitleMenuTime >= MenuTime || GameForm.ModeForm != 0)
            GameView.AddTouch(g, GameView.ID_KEYCLICK, -1000, -1000, 2000, 2000, 0);
        else
            DrawMenuEntries(g);
        if (!MyConfig.AMAZON && GameForm.TitleCMTime > BannerTime)
            DrawBanner(g);
    }

    private void DrawMenuEntries(Graphics g)
    {
        // StatusY may lie outside the rows and is clamped for drawing only. menuMax_ must be at
        // least 1, or Math.Clamp throws.
        int selected = Math.Clamp(GameForm.StatusY, 0, menuMax_ - 1);
        for (int i = 0; i < MenuCaptions.Length; i++)
        {
            int y = MenuY + MenuStep * i;
            bool isSelected = i == selected;
            g.DrawImage(GameForm.imgEvent[1], MenuX, y, isSelected ? 0 : MenuWidth, 118, MenuWidth, MenuHeight);
            g.Centre(LT(MenuCaptions[i]), 120, y + 6, isSelected ? SelectedCaption : Caption, MenuWidth - 10);
        }

        // The language row has no entry in this list; DrawCorners draws the hand for it. Otherwise
        // the hand stands at x 161 to 163, and at y 166 or 193 for the two captions.
        if (selected != LanguageRow)
            DrawHand(g, 161 + HandStep, MenuY + 8 + MenuStep * selected);
        for (int i = 0; i < MenuCaptions.Length; i++)
            GameView.AddTouch(g, GameView.ID_TITLEMENU, MenuX, MenuY + MenuStep * i, MenuWidth, MenuHeight, i);
    }

    private static void DrawHand(Graphics g, int x, int y) => g.DrawImage(GameForm.imgMain, x, y, 66, 0, 16, 10);

    private void DrawBanner(Graphics g)
    {
        // No banner, and no touch area for it, while the screen is captured or as long as there is
        // no image.
        if (formMan_.IsCapturing() || apdat_.cmBanner_?.GetImage() is not { } banner)
            return;
        // The banner is centred on the view, not on the picture, so the origin is moved for it and
        // put back afterwards.
        g.PushOrigin(0, 0, false);
        int x = (view_.GetGameWidth() - banner.GetWidth()) / 2;
        g.DrawImage(banner, x, 0);
        GameView.AddTouch(g, GameView.ID_KEYCLICK, x, 0, banner.GetWidth(), banner.GetHeight(), GameView.VALUE_CM1 + 1);
        g.PopOrigin();
    }

    private void DrawCorners(Graphics g)
    {
        // Corner positions count from the view's own edges. The picture's origin is not restored,
        // so anything placed by it has to be drawn earlier.
        g.SetOrigin(0, 0);
        if (!Active() || state_ != STATE_MENU)
            return;
        if (!GameDefines.NoLanguageFrom)
            LanguageForm.DrawButton(g, exitGame_, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP);
        if (GameForm.StatusY == LanguageRow && GameForm.TitleMenuTime < MenuTime)
        {
            // The button stands in the corner, so the hand points at it from the left.
            g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
            // The step is subtracted here because the hand is mirrored: in a view 240 wide it
            // moves between x 188 and 186.
            DrawHand(g, view_.GetGameWidth() - LanguageHandRight - HandStep, LanguageHandY);
            g.SetFlipMode(Graphics.FLIP_NONE);
        }

        if (!Config.DEBUG)
            return;

        g.SetColor(255, 0, 0);
        g.DrawString("Debug Mode", 2, 58);
        g.DrawString($"[{Language.GetLanguageCode() ?? " null "}]", 2, 70);
        g.DrawStringBold("__BUILD_TIMESTAMP__", view_.GetGameWidth() - 2, 58, Graphics.WHITE, Graphics.ANCHOR_RIGHT);
    }
}
