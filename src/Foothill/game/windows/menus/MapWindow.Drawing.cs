using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>The picture of the map. Unlike other windows it fills the view, and draws from its corner.</content>
internal sealed partial class MapWindow
{
    /// <summary>The campus's top bar stays in sight above the map, and the legend lies below it.</summary>
    private const int Top = 22, LegendHeight = 40;

    /// <summary>The picture is shown so many pixels higher than it was drawn.</summary>
    private const int Lift = 3;

    /// <summary>Row by row. The long names share a column, so that they have room in other languages too.</summary>
    private static readonly (string Label, (int, int, int) Colour)[] Legend =
    [
        ("通路", (191, 191, 191)), ("森林", (36, 219, 0)), ("施設", (255, 255, 0)),
        ("池", (108, 175, 255)), ("校門", (240, 98, 20)), ("教室", (255, 0, 255)),
    ];

    /// <summary>The host keeps the target, and disposes of it when it leaves.</summary>
    public override void Animate(SubForm host) => host.miniMap ??= Offscreen.CreateOffscreen(Render, null, Layout, 0);

    public override void Draw(SubForm host, Graphics g)
    {
        int width = View.GetGameWidth(), height = View.GetGameHeight();
        g.PushOrigin(0, 0, false);
        AddTouchArea(g, width, height);
        if (host.miniMap is { IsEmpty: false } picture)
            g.DrawImage(picture.Image, 0, Top, 0, Top + Lift, width, height - Top - Lift);

        string title = LT(MapFieldName[MapFieldIndex]) + (Jp ? " " : ": ") + LT(SchoolName);
        g.Centre(title, width / 2, OriginY - 23, Graphics.GetColorOfRGB(0, 60, 129), width - 24);
        g.Centre(title, width / 2, OriginY - 24, Graphics.GetColorOfRGB(240, 240, 240), width - 24);
        DrawViewFrame(g, host.touchBuildDrag_);
        DrawLegend(g, width, height - LegendHeight);
        g.PopOrigin();
    }

    /// <summary>A drag goes on wherever the pointer wanders.</summary>
    private static void AddTouchArea(Graphics g, int width, int height)
    {
        if (View.CheckFirstTouch(GameView.ID_CAMERA, 0))
        {
            GameView.AddTouch(g, GameView.ID_CAMERA, -1000, -1000, width + 2000, height + 2000, 0,
                TouchOption.Drag(1, 1, TouchOption.FLAG_TOP_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
        }
        else
        {
            GameView.AddTouch(g, GameView.ID_CAMERA, 0, 0, width, height, 0, TouchOption.Drag(1, 1));
        }
    }

    private static void DrawViewFrame(Graphics g, bool isHeld)
    {
        (int x, int y, int width, int height) = ViewFrame;
        int pointerX = OriginX + PointerX / Scale, pointerY = OriginY + PointerY / Scale;
        g.SetColor(isHeld ? Graphics.GetColorOfRGB(255, 124, 113) : Graphics.GetColorOfRGB(113, 124, 255));
        g.DrawRect(x, y, width, height);
        g.FillRect(pointerX, pointerY - 2, 1, 5);
        g.FillRect(pointerX - 2, pointerY, 5, 1);
    }

    private static void DrawLegend(Graphics g, int width, int top)
    {
        ReadOnlySpan<int> columns = [30, 80, 138, 211];
        int left = (width - 240) / 2;
        g.Fill((112, 80, 52), 0, top - 1, width, 1);
        g.Fill((252, 240, 180), 0, top, width, LegendHeight);
        g.Fill((207, 158, 78), 1, top + 1, width - 2, LegendHeight - 3);
        g.FillRound((112, 80, 52), left + 26, top + 2, 189, LegendHeight - 5, 2);
        g.FillRound((252, 240, 180), left + 27, top + 3, 187, LegendHeight - 7);
        for (int i = 0; i < Legend.Length; i++)
        {
            int x = left + columns[i % 3], y = top + 7 + 16 * (i / 3);
            g.FillRound((0, 0, 0), x, y, 9, 9);
            g.Fill(Legend[i].Colour, x + 1, y + 1, 7, 7);
            g.Left(LT(Legend[i].Label), x + 12, y - 2, WindowColours.Label, columns[i % 3 + 1] - columns[i % 3] - 12);
        }

        int stride = WalkAnime[KeyAnimeT / 12 % 4];
        DrawHuman(g, left + 9, top + 3, 0, SeifukuKigae[0][0], Pose.StandEast + stride);
        DrawHuman(g, left + 216, top + 3, 35, SeifukuKigae[1][0], Pose.StandSouth + stride);
    }

    private static void Layout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
        (width, height, format, filterMode) =
            (View.GetGameWidth(), View.GetGameHeight(), Image.Format.ARGB32, Image.Filter.Point);

    private static bool Render(Graphics g, Offscreen target)
    {
        if (ModeForm != WindowId.Map)
            return false;

        DrawSky(g, View.GetGameWidth(), View.GetGameHeight());
        for (int y = 0; y < MapMaxY; y++)
        {
            for (int x = 0; x < MapMaxX; x++)
            {
                if (Cells.IsPlayable(x, y))
                {
                    g.DrawImage(imgFuki, OriginX + 4 * (x - y) - 4, OriginY + 2 * (x + y - Cells.HeightLevel(x, y)),
                        TileSource(x, y), 0, 11, 12);
                }
            }
        }

        return true;
    }

    private static void DrawSky(Graphics g, int width, int height)
    {
        g.Fill((0, 60, 129), 0, Top, width, height - 60);
        g.FillRound(Woodwork.Line, 2, 25, width - 4, height - 66, 2);
        g.FillRound(Woodwork.Light, 3, 26, width - 6, height - 68);
        g.FillRound(Woodwork.Wood, 4, 27, width - 7, height - 69);
        g.Fill((83, 54, 13), 7, 29, width - 14, height - 76);
        g.Fill((32, 150, 214), 8, 30, width - 16, height - 78);
        int bands = (height - 82) / 2;
        for (int i = 0; i < bands; i++)
            g.Fill((48 + i * 149 / bands, 162 + i * 69 / bands, 224 + i * 26 / bands), 10, 32 + 2 * i, width - 20, 2);

        InterfaceSheet.SmallCloud.Draw(g, 8, OriginY - 8);
        InterfaceSheet.LargeCloud.Draw(g, width - 72, OriginY - 4);
        InterfaceSheet.LargeCloud.Draw(g, 14, height - 84);
        InterfaceSheet.SmallCloud.Draw(g, width - 76, height - 78);
    }

    /// <summary>Where the cell's tile lies on the sheet of balloons.</summary>
    private static int TileSource(int x, int y) => MapIndex[x][y] switch
    {
        Ground.Walkable => 192,
        Ground.Water => 181,
        Ground.Facility => Facilities.ModeOf(MapData[x][y]) switch
        {
            FacilityMode.Plant => 170,
            FacilityMode.Classroom => 203,
            FacilityMode.Gate => 214,
            _ => 225,
        },
        _ => 159,
    };
}
