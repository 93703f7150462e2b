using form;
using main;
using online;

namespace surface;

/// <content>Drawing the keypad in its three modes, with clock, battery and version.</content>
public partial class GamePad
{
    /// <summary>Heights in pad units of the bands above and below the view; with less room they are cut, not
    /// shrunk.</summary>
    private const int TopBand = 50, BottomBand = 90;

    /// <summary>Where the line with the makers' mark and the version ends. A lower band would cut through its letters.</summary>
    private const int FootLineBottom = 60;

    private const int BatteryDuration = 5000;

    private const int LeftKeyX = 5, RightKeyX = 243, ButtonWidth = 73;

    // Keys of the developer that stand for keys of the phone.
    private const int DebugKey = Canvas.KEY_0, SkipKey = Canvas.KEY_4, DialogKey = Canvas.KEY_6, SlowKey = Canvas.KEY_ASTERISK;

    /// <summary>Captions with which the left soft key leads to the makers' site.</summary>
    private static readonly string[] WEB_NAMES = ["ｻｲﾄ", "site", "web"];

    private readonly Font fontBefore_ = new();

    private JCalendar? drawWatch_calendar;

    /// <summary>The minute that the calendar shows.</summary>
    private long drawWatch_rangeMin, drawWatch_rangeMax;

    /// <summary>When the battery was asked, and how it was.</summary>
    private long batteryTime_;
    private int batteryPicture_;

    private string? version_;

    public override void Draw(Graphics g)
    {
        g.GetFont(fontBefore_);
        Font.PushLocalizeSetting(false);
        g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
        g.Scale(100);
        g.SetFont(font_);
        try
        {
            var view = GameView.GetInstance();
            // The view draws whole game pixels; what it leaves of the last one belongs to the band.
            int viewBottom = view.GetY() + (int)(view.GetGameHeight() * view.GetScaleRatio() / 100);
            int below = GetY() + GetHeight() - viewBottom;
            DrawBands(g, view.GetY() - GetY(), below);

            float scale = GetScaleRatio();
            g.Scale(scale);
            int width = (int)(GetWidth() * 100 / scale), height = (int)(GetHeight() * 100 / scale);
            if (mode_ == MODE_OVERLAP)
            {
                DrawOverlap(g, width, height);
                return;
            }

            int band = (int)(below * 100 / scale);
            g.SetOrigin((width - Width) / 2, height - band);
            if (mode_ == MODE_FULL)
                DrawFull(g, band);
            else
                DrawPlain(g, band, width);
            if (band >= FootLineBottom)
                DrawVersion(g);
        }
        finally
        {
            g.Scale(100);
            g.ClearRenderRect();
            Font.PopLocalizeSetting();
            g.SetFont(fontBefore_);
        }
    }

    /// <summary>Draws the time, its right edge at <paramref name="x"/>.</summary>
    public void DrawWatch(Graphics g, int x, int y)
    {
        JCalendar calendar = drawWatch_calendar ??= JCalendar.GetInstance();
        long now = JSystem.CurrentTimeMillis();
        if (now < drawWatch_rangeMin || now >= drawWatch_rangeMax)
        {
            // The calendar knows no summer time, but the player's own clock does.
            TimeSpan summerTime = DateTimeOffset.FromUnixTimeMilliseconds(now).ToLocalTime().Offset - TimeZoneInfo.Local.BaseUtcOffset;
            calendar.SetTime(new JDate(now + (long)summerTime.TotalMilliseconds));
            drawWatch_rangeMin = now - calendar.Get(JCalendar.SECOND) * 1000 - calendar.Get(JCalendar.MILLISECOND);
            drawWatch_rangeMax = drawWatch_rangeMin + 60000;
        }

        int hour = calendar.Get(JCalendar.HOUR_OF_DAY), minute = calendar.Get(JCalendar.MINUTE);
        if (hour >= 10)
            DrawImage(g, x - 70, y, TEX_0 + hour / 10);
        DrawImage(g, x - 61, y, TEX_0 + hour % 10);
        DrawImage(g, x - 52, y, TEX_COLON);
        DrawImage(g, x - 47, y, TEX_0 + minute / 10);
        DrawImage(g, x - 38, y, TEX_0 + minute % 10);
    }

    /// <summary>Draws the battery. Asking for its charge takes the machine a while, so a reading lasts some seconds.</summary>
    public void DrawBattery(Graphics g, int x, int y)
    {
        long now = JSystem.CurrentTimeMillis();
        if (now - batteryTime_ is < 0 or >= BatteryDuration)
        {
            batteryTime_ = now;
            batteryPicture_ = app_.IsBatteryCharging() ? TEX_BATTERY_CHARGE : TEX_BATTERY0 + app_.GetBattery() * 13 / 100;
        }

        DrawImage(g, x, y, batteryPicture_);
    }

    public void DrawVersion(Graphics g)
    {
        if (!versionVisible_ || (Config.DEBUG && FormManager.GetInstance().IsCapturing()))
            return;
        version_ ??= "ver " + AppData.APPLI_VERSION.ToString().Insert(1, ".");
        g.SetColor(Graphics.WHITE);
        g.DrawString(version_, 277, 45, Graphics.ANCHOR_CENTER);
    }

    /// <summary>Fills the room that the view leaves above and below itself.</summary>
    private void DrawBands(Graphics g, int above, int below)
    {
        int width = GetWidth();
        float unit = GetScaleRatio() / 100;
        if (above >= 1)
        {
            float height = Math.Max(above, TopBand * unit);
            DrawScaledImage(g, 0, above - height, width, height, TEX_BG_HIDE2_TOP);
        }

        if (mode_ == MODE_OVERLAP || below < 1)
            return;
        DrawScaledImage(g, 0, GetHeight() - below - 1, width, Math.Max(below, BottomBand * unit) + 1, TEX_BG_HIDE2_BOTTOM);
        if (mode_ != MODE_FULL)
            return;

        // Its keys are part of the picture, so it keeps its width in a window that is wider.
        float padWidth = Width * unit;
        DrawScaledImage(g, (int)((width - padWidth) / 2), GetHeight() - below - 0.5f, padWidth, below, TEX_BG_SHOW);
    }

    private void DrawOverlap(Graphics g, int width, int height)
    {
        int left = 3, right = width - 76, y = height - 39;
        DrawImage(g, 0, height - 46, TEX_SOFT1_FRAME);
        DrawImage(g, width - 85, height - 46, TEX_SOFT2_FRAME);
        // Above the key of their site the makers' mark has a place; without the key the corner is its own.
        (int markX, int markY) = GameDefines.isOpenSite ? (13, height - 59) : (left, height - 14);
        DrawSoftKeys(g, left, right, y, markX, markY);
        if (ShowsDeveloperKeys())
            AddTouch(g, right, height - 69, ID_SKIP, SkipKey);
        if (FormManager.GetInstance().GetTopForm() is SubForm form && form.IsMenu())
        {
            DrawWatch(g, width + 2, height - 58);
            DrawBattery(g, width - 26, height - 59);
        }
    }

    private void DrawPlain(Graphics g, int band, int width)
    {
        int y = Config.DEBUG ? 4 : 7;
        // The bar's picture is stretched over a wide window, and the keys stay on the drawings that they cover.
        int Stretched(int x) => (x + ButtonWidth / 2) * width / Width - ButtonWidth / 2 - (width - Width) / 2;
        DrawSoftKeys(g, Stretched(LeftKeyX), Stretched(RightKeyX), y, 15, band >= FootLineBottom ? 48 : null);
        DrawMiddleKeys(g, y);
        if (hide_)
        {
            // A tap at the lower edge brings everything back.
            AddTouchComponent(ID_HIDE, 0, g.GetOriginY() + band - 30, GetWidth(), 35, 0, null);
            return;
        }

        if (!Config.DEBUG)
        {
            if (HasRoomForPad())
                AddTouch(g, 122, band - 28, ID_PAD_ON);
        }
        else if (!hideDebugButton_ && ShowsDeveloperKeys())
        {
            DrawDeveloperRow(g, band - 21);
        }
    }

    private void DrawFull(Graphics g, int band)
    {
        AddTouch(g, 104, 0, ID_UP, Canvas.KEY_UP);
        AddTouch(g, 106, 107, ID_DOWN, Canvas.KEY_DOWN);
        AddTouch(g, 79, 27, ID_LEFT, Canvas.KEY_LEFT);
        AddTouch(g, 186, 25, ID_RIGHT, Canvas.KEY_RIGHT);
        AddTouch(g, 121, 41, ID_SELECT, Canvas.KEY_SELECT);
        if (!hideDebugButton_ && ShowsDeveloperKeys())
        {
            AddTouch(g, 5, 80, ID_DEBUG, DebugKey);
            AddTouch(g, 243, 110, ID_SKIP, SkipKey);
            if (!Config.PTW)
            {
                AddTouch(g, 243, 90, ID_DIALOG, DialogKey);
                AddTouch(g, 243, 64, ID_HITTEST);
            }
        }

        DrawSoftKeys(g, LeftKeyX, RightKeyX, 7, 15, 48);
        DrawMiddleKeys(g, 7);
        DrawWatch(g, Width, 143);
        DrawBattery(g, 292, 142);
        if (Config.DEBUG || HasRoomForPad())
            AddTouch(g, 5, band - 28, ID_PAD_OFF);
    }

    /// <summary>The left and the right soft key. With the caption of the makers' site the left one shows their logo, and only
    /// while there is a site to go to.</summary>
    private void DrawSoftKeys(Graphics g, int left, int right, int y, int markX, int? markY)
    {
        bool web = Array.Exists(WEB_NAMES, IsLeftCaption);
        if (!web)
            AddTouch(g, left, y, ID_SOFT1, Canvas.KEY_SOFT1, !string.IsNullOrEmpty(canvas_.GetSoftLabelL()));
        else if (GameDefines.isOpenSite)
            AddTouch(g, left, y, ID_WEB, Canvas.KEY_SOFT1);
        AddTouch(g, right, y, ID_SOFT2, Canvas.KEY_SOFT2, !string.IsNullOrEmpty(canvas_.GetSoftLabelR()));
        if (web && markY is { } top)
            DrawImage(g, markX, top, Language.Japanese ? TEX_COPYLIGHT : TEX_COPYLIGHT_EN);
    }

    private static bool IsLeftCaption(string name) =>
        string.Equals(Canvas.GetInstance().GetSoftLabelL(), name, StringComparison.OrdinalIgnoreCase);

    private void DrawMiddleKeys(Graphics g, int y)
    {
        string? third = canvas_.GetSoftLabel(2), fourth = canvas_.GetSoftLabel(3);
        if (third is not null && fourth is not null)
        {
            AddTouch(g, GetCellX(1), y, ID_SOFT3, Canvas.KEY_SOFT3, third.Length > 0);
            AddTouch(g, GetCellX(2), y, ID_SOFT4, Canvas.KEY_SOFT4, fourth.Length > 0);
        }
        else if ((third ?? fourth) is { } caption)
        {
            int key = third is not null ? Canvas.KEY_SOFT3 : Canvas.KEY_SOFT4;
            AddTouch(g, Width / 2 - ButtonWidth / 2, y, ID_SOFTM, key, caption.Length > 0);
        }
    }

    private int GetCellX(int cell) => (int)GetDivisionArea(5, Width - 5, 0, cell, 4)[2] - ButtonWidth / 2;

    private static bool ShowsDeveloperKeys() => Config.DEBUG && !FormManager.GetInstance().IsCapturing();

    private void DrawDeveloperRow(Graphics g, int y)
    {
        AddSmallKey(0, ID_OPTION, 0);
        AddSmallKey(4, ID_SKIP, SkipKey);
        if (optionPage_ == 0)
        {
            AddSmallKey(1, ID_HITTEST, 0);
            AddSmallKey(2, ID_LAYOUT, 0);
            AddSmallKey(3, ID_DEBUG, DebugKey);
            AddSmallKey(5, ID_SLOW, SlowKey);
            AddSmallKey(6, ID_HIDE, 0);
        }
        else
        {
            AddSmallKey(1, ID_CAPTCHA, 0);
            AddSmallKey(2, ID_PAUSE, 0);
            AddSmallKey(6, ID_PAD_ON, 0);
        }

        void AddSmallKey(int cell, int id, int value)
        {
            float[] area = GetDivisionArea(3, Width - 3, 0, cell, 7);
            float x = cell switch
            {
                0 => area[0],
                3 => area[1] - SmallKeyWidth,
                _ => area[2] - SmallKeyWidth / 2f,
            };
            AddTouch(g, (int)x, y, id, value);
        }
    }
}
