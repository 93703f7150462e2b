/*
 * Measures frames drawn through Graphics, directly to the window for S1 and S2 and by way of an
 * Offscreen picture for campus. Run opens a new silent host for each name, gets from PrepareScene
 * or PrepareCampus a delegate that draws the frame of a given number, and hands it to Meter, which
 * prints one line. Sheets and scenes are built before that delegate is returned, so their cost
 * stays out of the timing. The offscreen pictures are disposed before the host closes.
 */
using System.IO;
using Engine;
using moriv.vanta.graphics;
using moriv.vanta.ui;
using Image = moriv.vanta.ui.Image;

namespace Bench.Drawing;

/// <summary>The same two scenes through the game's drawing context, and a campus in an offscreen picture.</summary>
internal static class GraphicsDrawing
{
    /// <summary>
    /// A picture path is the second word, so it is used only together with a scene name and the
    /// file holds that one scene. A name that is none of the three ends in the ArgumentException of
    /// Scene.Make.
    /// </summary>
    [Measurement("graphics", "[S1|S2|campus [PICTURE.png]]: drawing through the game's context; columns as for engine")]
    private static void Run(string[] words)
    {
        foreach (string name in words.Length > 0 ? [words[0]] : new[] { "S1", "S2", "campus" })
        {
            Host.Clock = new HandClock();
            Host.Open(new HostOptions("bench")
            {
                Width = Scene.Zoom * Scene.Width,
                Height = Scene.Zoom * Scene.Height,
                Offscreen = true,
                Silent = true,
            });
            Graphics.DepthBits = Offscreen.DepthBits = 24;
            Action<int> draw = name == "campus" ? PrepareCampus() : PrepareScene(name);
            // Frames 0 to 99 are drawn first, so the picture shows frame 99; Meter then starts
            // again from frame 0.
            for (int frame = 0; words.Length > 1 && frame < 100; frame++)
                draw(frame);
            if (words.Length > 1)
                File.WriteAllBytes(words[1], Host.Screenshot());
            new Meter("graphics", name).Run(draw);
            Offscreen.DisposeAll();
            Host.Close();
        }
    }

    private static Action<int> PrepareScene(string name)
    {
        var scene = Scene.Make(name);
        var sheets = new Image[Scene.Sheets];
        for (int i = 0; i < sheets.Length; i++)
            sheets[i] = Sheet(i);
        var g = new Graphics();
        return frame =>
        {
            Gpu.Clear(unchecked((int)0xFF285A3C));
            g.ResetRender();
            // Scenes are laid out in game pixels while the window is Zoom times as large, 720 by
            // 840. With Zoom 3 this passes 300, a scale in hundredths.
            g.Scale(100 * Scene.Zoom);
            foreach (ref readonly Piece p in scene.Pieces.AsSpan())
            {
                // X and Y are the middle, so half the size comes off after the wrap. A tile 60
                // wide with X 230 has its middle at 245 % 240 = 5 in frame 15 and its left edge at
                // -25.
                g.DrawImage(sheets[p.Sheet], (p.X + frame) % Scene.Width - p.Width / 2, p.Y - p.Height / 2, p.SourceX, p.SourceY,
                    p.Width, p.Height);
            }

            foreach (ref readonly Fill f in scene.Fills.AsSpan())
            {
                g.SetColor(f.Argb);
                g.FillRect((f.X + frame) % Scene.Width - f.Width / 2, f.Y - f.Height / 2, f.Width, f.Height);
            }

            g.SetColor(Graphics.WHITE);
            g.PushFont(10);
            foreach (ref readonly Line l in scene.Lines.AsSpan())
            {
                // LineWidth is in window pixels, hence the division by Zoom: 216 / 2 / 3 takes off
                // 36 game pixels.
                int left = (l.X + frame) % Scene.Width - Scene.LineWidth / 2 / Scene.Zoom;
                g.DrawString(l.Text, left, l.Y - Scene.LineHeight / 2 / Scene.Zoom);
            }
        };
    }

    /// <summary>A whole frame of the host: 900 kept tiles that scroll, 200 figures before them, and the picture on the
    /// window.</summary>
    private static Action<int> PrepareCampus()
    {
        const int Size = 512, Columns = 30, Rows = 30, Figures = 200;
        Image tiles = Sheet(0), figures = Sheet(1);
        int now = 0;
        Host.FrameRate = 1000;
        var campus = Offscreen.CreateOffscreen(
            (g, target) =>
            {
                target.Clear(60, 60, 120, 255);
                // The remainder keeps the sign of the dividend, so the offsets run from 0 to -511
                // across and from 0 to -255 down; when now is 600 both are -88.
                target.SetStaticsTransform(-now % Size, -now % (Size / 2), 0, 1, 1);
                g.GetMeshManager()!.SetDepth(0, false);
                for (int i = 0; i < Figures; i++)
                    g.DrawImage(figures, (i * 97 + now) % Size, i * Size / Figures, i % 16 * 16, 118, 16, 29);
                return true;
            },
            (g, _) =>
            {
                g.GetMeshManager()!.SetDepth(1, true);
                for (int i = 0; i < Columns * Rows; i++)
                {
                    // Odd rows shift by half a tile and rows are 15 apart for tiles 29 high, so
                    // the diamonds interlock. Tile 31 is column 1 of row 1 and lands at 90, 15.
                    int x = i % Columns * 60 + i / Columns % 2 * 30, y = i / Columns * 15;
                    g.DrawImage(tiles, x, y, i % 4 * 60, i / 4 % 8 * 29, 60, 29);
                }

                return true;
            },
            (out int width, out int height, out Image.Format format, out Image.Filter filter) =>
                (width, height, format, filter) = (Size, Size, Image.Format.ARGB32, Image.Filter.Point), 0);
        var screen = new Graphics();
        Host.Add(new Window(() =>
        {
            screen.ResetRender();
            screen.DrawImage(campus.Image, 0, 0);
        }));
        return frame =>
        {
            // Has to be set before Host.Frame, because the drawing callback reads this captured
            // variable for the scroll and the figures.
            now = frame;
            Host.Frame();
        };
    }

    private static Image Sheet(int number)
    {
        const int Size = Scene.SheetSize;
        var sheet = Image.CreateImage(Size, Size, Image.Format.ARGB32);
        Texture texture = sheet.GetTexture2D()!;
        byte[] rows = Scene.SheetPixels(number);
        // SheetPixels gives rows from the top and the texture is filled from the bottom, so row 0
        // goes to row 255, at byte 261120.
        for (int y = 0; y < Size; y++)
            Array.Copy(rows, y * Size * 4, texture.Pixels!, (Size - 1 - y) * Size * 4, Size * 4);
        texture.Apply();
        return sheet;
    }

    private sealed class Window(Action draw) : Component
    {
        protected override void HostGui(GuiEvent kind)
        {
            // Drawing on other events as well would add draws to the measured frame.
            if (kind == GuiEvent.Repaint)
                draw();
        }
    }
}
