/*
 * Shows a finished game window with fixed sample content on top of the spring campus. Draw darkens
 * the campus, has Frame build the empty window, and then lays the title, tabs, rows of bars,
 * badges and buttons over it at fixed screen positions. Frame draws into a part of the screen, so
 * it relies on Part sharing its pixels with the canvas it was taken from. It has to run first,
 * since its fills would cover the content.
 */
namespace DataBuilder.Pictures.Screens;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>An open window over the campus: a pupil's home, personality and marks, with tabs, bars, badges and buttons.</summary>
public static class WindowScreen
{
    [Screen("window")]
    internal static Canvas Draw(SheetBook sheets)
    {
        var screen = GameScreen.Spring(sheets);
        // The half-transparent brown covers the whole view before the window is drawn, so that
        // only the campus is dimmed.
        screen.Draw(new Canvas(240, 280).Fill(Wood1.WithAlpha(110)), 0, 0);
        var (main, icons) = (sheets["com", 88], sheets["other", 0]);

        Frame(screen.Part(9, 62, 222, 176), main, sheets["other", 6]);
        Write(screen, "PUPIL 1-8", 92, 70, Navy);
        screen.Draw(main.Part(20, 0, 4, 8), 24, 70).Draw(main.Part(16, 0, 4, 8), 212, 70);
        for (var tab = 0; tab < 3; tab++)
        {
            // The first tab takes the row at 30, the others the row at 10. A tab is a piece of 41
            // and an end of 5, so a step of 48 leaves a gap of 2.
            screen.Draw(main.Part(0, tab == 0 ? 30 : 10, 41, 20), 16 + 48 * tab, 86)
                .Draw(main.Part(68, tab == 0 ? 30 : 10, 5, 20), 57 + 48 * tab, 86);
        }

        screen.Draw(sheets["home", 3], 22, 112);
        screen.Draw(Figures.Standing(35, 1), 58, 140);
        for (var kind = 0; kind < 4; kind++)
        {
            var y = 110 + 16 * kind;
            // The empty bar is 44 wide and closed by one more column at 212. The filled bar goes
            // over it last and grows with the row: 12, 20, 28 and 36.
            screen.Draw(icons.Part(16 * kind, 0, 16, 16), 120, y).Draw(main.Part(73, 84, 16, 10), 138, y + 3)
                .Draw(main.Part(140 + 8 * (kind + 1), 123, 8, 10), 154, y + 3)
                .Draw(main.Part(0, 115, 44, 5), 168, y + 6).Draw(main.Part(0, 115, 1, 5), 212, y + 6)
                .Draw(main.Part(0, 120, 12 + 8 * kind, 5), 168, y + 6);
        }

        for (var subject = 0; subject < 5; subject++)
            screen.Draw(icons.Part(23 * subject, 32, 23, 13), 20 + 26 * subject, 182);
        screen.Draw(main.Part(131, 107, 52, 8), 20, 204).Draw(main.Part(131, 115, 34, 8), 20, 204);
        for (var badge = 0; badge < 3; badge++)
            screen.Draw(main.Part(43, 157 + 11 * badge, 29, 11), 80 + 32 * badge, 202).Draw(main.Part(213 + 9 * badge, 113, 9, 9),
                176 + 11 * badge, 203);
        screen.Draw(main.Part(73, 157, 19, 10), 156, 184).Draw(main.Part(73, 179, 21, 11), 178, 184);
        screen.Fill(100, 218, 106, 13, Blue3).Draw(main.Part(66, 0, 16, 10), 202, 220);
        Write(screen, "CAREER TALK", 112, 221, Soot);
        foreach (var (x, y) in new[] { (36, 30), (126, 10) })
            screen.Draw(main.Part(0, y, 73, 20), x, 241);
        return screen;
    }

    /// <summary>The window's edges from the outside in, its title bar and the content panel with its corners.</summary>
    private static void Frame(Canvas window, Canvas main, Canvas bars)
    {
        var (width, height) = (window.Width, window.Height);
        Colour[] edges = [Wood0, Stone0, Wood4, Wood5, Cream];
        // Each fill is one pixel smaller on every side and leaves a ring of the one before. The
        // last colour fills the whole inside.
        for (var edge = 0; edge < edges.Length; edge++)
            window.Fill(edge, edge, width - 2 * edge, height - 2 * edge, edges[edge]);
        window.Draw(bars.Part(0, 45, width - 8, 19), 4, 4);
        // Positions are relative to the panel from here on. The corner pieces come after fill and
        // frame, because they replace their corners.
        var panel = window.Part(8, 46, width - 16, height - 52);
        panel.Fill(Paper).Frame(1, 1, panel.Width - 2, panel.Height - 2, Blush);
        panel.Draw(main.Part(8, 0, 4, 4), 0, 0).Draw(main.Part(12, 0, 4, 4), panel.Width - 4, 0)
            .Draw(main.Part(12, 4, 4, 4), panel.Width - 4, panel.Height - 4).Draw(main.Part(8, 4, 4, 4), 0, panel.Height - 4);
    }

    private static void Write(Canvas screen, string text, int x, int y, Colour colour) =>
        screen.Draw(Lettering.Bold(text, colour), x, y);
}
