/*
 * Times two fixed scenes drawn by direct calls to the engine's Gpu. For each scene Run opens a
 * host, makes the textures and the font face, saves a picture if asked, and lets Meter call Draw
 * with rising frame numbers. Scenes count y from the top and quads from the bottom, so Sheet and
 * Draw both turn the vertical axis over and must be changed together.
 */
using System.IO;
using Engine;

namespace Bench.Drawing;

/// <summary>The two scenes drawn straight through the engine layer.</summary>
internal static class EngineDrawing
{
    [Measurement("engine", "[S1|S2 [PICTURE.png]]: drawing through the engine layer; "
        + "name, scene, ms, ms p95, submit ms, bytes a frame, draw calls")]
    private static void Run(string[] words)
    {
        // Without words both scenes are measured; a picture can be had only by naming the scene
        // first.
        foreach (string name in words.Length > 0 ? [words[0]] : new[] { "S1", "S2" })
        {
            // Each scene gets a host of its own, so textures and face are made after opening it
            // and not carried over to the next.
            Host.Open(new HostOptions("bench")
            {
                Width = Scene.Zoom * Scene.Width,
                Height = Scene.Zoom * Scene.Height,
                Offscreen = true,
                Silent = true,
            });
            var scene = Scene.Make(name);
            var sheets = new Texture[Scene.Sheets];
            for (int i = 0; i < sheets.Length; i++)
                sheets[i] = Sheet(i);
            var face = TextFace.Load(new FontFile(File.ReadAllBytes("/usr/share/fonts/truetype/dejavu/DejaVuSansMono.ttf")));
            if (words.Length > 1)
            {
                // The picture shows frame 99 and is taken before the measurement, so saving it
                // does not count in the times.
                Draw(scene, sheets, face, 99);
                File.WriteAllBytes(words[1], Host.Screenshot());
            }

            new Meter("engine", name).Run(frame => Draw(scene, sheets, face, frame));
            Host.Close();
        }
    }

    private static Texture Sheet(int number)
    {
        const int Size = Scene.SheetSize;
        var sheet = new Texture(Size, Size);
        byte[] rows = Scene.SheetPixels(number);
        // Copies the rows in reverse order, four bytes a pixel: row 0 of the source becomes the
        // last row of the texture.
        for (int y = 0; y < Size; y++)
            Array.Copy(rows, y * Size * 4, sheet.Pixels!, (Size - 1 - y) * Size * 4, Size * 4);
        return sheet;
    }

    private static void Draw(Scene scene, Texture[] sheets, TextFace face, int frame)
    {
        const float Texel = 1f / Scene.SheetSize;
        const int Height = Scene.Zoom * Scene.Height;
        var pictures = new State(Blend.Alpha, untinted: true);
        State plain = State.Plain;
        Gpu.Clear(unchecked((int)0xFF285A3C));
        foreach (ref readonly Piece p in scene.Pieces.AsSpan())
        {
            // Subtracting from the height makes y0 the upper edge and y1, a smaller number, the
            // lower one.
            float x0 = Scene.Left(p.X, p.Width, frame), y0 = Height - Scene.Top(p.Y, p.Height);
            float x1 = x0 + Scene.Zoom * p.Width, y1 = y0 - Scene.Zoom * p.Height;
            // A source row of 0 gives v0 = 1, the top of the turned sheet, and v falls from there.
            float u0 = p.SourceX * Texel, u1 = u0 + p.Width * Texel, v0 = 1 - p.SourceY * Texel, v1 = v0 - p.Height * Texel;
            Span<Vertex> quad = Gpu.Quads(pictures, sheets[p.Sheet], 1);
            // The corners go round from top left by way of top right and bottom right to bottom
            // left; positions and texture coordinates must keep the same order.
            quad[0] = new Vertex(x0, y0, 0, u0, v0, Colour.White);
            quad[1] = new Vertex(x1, y0, 0, u1, v0, Colour.White);
            quad[2] = new Vertex(x1, y1, 0, u1, v1, Colour.White);
            quad[3] = new Vertex(x0, y1, 0, u0, v1, Colour.White);
        }

        // Fills come after the pieces and so lie over them; they have no texture, which leaves the
        // coordinates at 0.
        foreach (ref readonly Fill f in scene.Fills.AsSpan())
        {
            float x0 = Scene.Left(f.X, f.Width, frame), y0 = Height - Scene.Top(f.Y, f.Height);
            float x1 = x0 + Scene.Zoom * f.Width, y1 = y0 - Scene.Zoom * f.Height;
            uint rgba = Colour.FromArgb(f.Argb);
            Span<Vertex> quad = Gpu.Quads(plain, null, 1);
            quad[0] = new Vertex(x0, y0, 0, 0, 0, rgba);
            quad[1] = new Vertex(x1, y0, 0, 0, 0, rgba);
            quad[2] = new Vertex(x1, y1, 0, 0, 0, rgba);
            quad[3] = new Vertex(x0, y1, 0, 0, 0, rgba);
        }

        foreach (ref readonly Line l in scene.Lines.AsSpan())
        {
            // Labels take y from the top, so nothing is turned over here. The area has no size;
            // only its corner, half a line's width and height off the given point, places the
            // text.
            var area = new Area(Scene.Left(l.X, 0, frame) - Scene.LineWidth / 2, Scene.Top(l.Y, 0) - Scene.LineHeight / 2, 0, 0);
            Gpu.Label(area, l.Text, face, 30.9f, TextStyle.Plain, Colour.White);
        }
    }
}
