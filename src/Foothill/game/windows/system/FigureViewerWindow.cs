/*
 * Lets the developer try out a face and a body. Update changes the setting in the current row, and
 * Draw shows the figure walking above and standing in all its poses below. Rows gives the captions
 * and counts, Setting the fields behind them; the two must keep the same order.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Shows the developer one face on one body, walking and in every pose. <c>StatusY</c> is the row of settings; left,
/// right and select change it.</summary>
internal sealed class FigureViewerWindow : GameWindow
{
    private const int Faces = 84, Directions = 4, PosesOfAWalk = 3, Columns = 12;

    private static readonly (string Caption, int Count)[] Rows =
        [("顔", Faces), ("体", BodySyurui.Length), ("向き", Directions), ("ﾎﾟｰｽﾞ番号", 2), ("不透明", 2)];

    public static void Open()
    {
        // Only the cursor starts afresh; the settings chosen before remain.
        StatusY = 0;
        ModeForm = WindowId.FigureViewer;
    }

    public override void Update(SubForm host)
    {
        Cursor.Wrap(ref StatusY, Rows.Length);
        int step = Cursor.Select() ? 1 : Cursor.StepAcross, count = Rows[StatusY].Count;
        // Adding count keeps a step to the left from going below zero: direction 0 gives (0 - 1 +
        // 4) % 4 = 3. Without a key, step is 0 and nothing changes.
        Setting(StatusY) = (Setting(StatusY) + step + count) % count;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DebugPanel.DrawGround(g, LT("人物ﾋﾞｭｰｱ"));
        for (int row = 0; row < Rows.Length; row++)
            DebugPanel.DrawRow(g, row, row == StatusY, Rows[row].Caption, Setting(row));

        g.Fill((120, 170, 100), 0, 96, 240, 140);
        g.Fill((120, 170, 100), 168, 30, 48, 48);
        // Each direction has three poses, so direction 2 starts at pose 6. The walk changes every
        // 6 ticks and repeats after 24.
        DrawFigure(g, 184, 40, PosesOfAWalk * DebugHumanDirec + WalkAnime[KeyAnimeT / 6 % 4]);
        // Twelve to a line: pose 13 lands in column 1 of the second line, at 26, 135.
        for (int pose = 0; pose < BodyFaceMax; pose++)
            DrawFigure(g, 7 + 19 * (pose % Columns), 102 + 33 * (pose / Columns), pose);
    }

    /// <summary>
    /// Returns a reference, so that Update can both read and assign the field.
    /// </summary>
    private static ref int Setting(int row)
    {
        switch (row)
        {
            case 0: return ref DebugFaceIndex;
            case 1: return ref DebugBodyIndex;
            case 2: return ref DebugHumanDirec;
            case 3: return ref DebugVisNumber;
            default: return ref DebugHumanAlpha;
        }
    }

    private static void DrawFigure(Graphics g, int x, int y, int pose)
    {
        if (DebugHumanAlpha == 1)
            DrawHuman(g, x, y, DebugFaceIndex, DebugBodyIndex, pose);
        else
            DrawHuman2(g, x, y, DebugFaceIndex, DebugBodyIndex, pose, 0);
    }
}
