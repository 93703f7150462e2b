namespace form;

/// <summary>The balloon with a short phrase that floats over a person or a facility.</summary>
public partial class GameForm
{
    /// <summary>Draws the balloon of a phrase with its tail at (tx, ty + 21). With <paramref name="bOld"/> it shows the phrase's
    /// picture instead of writing it.</summary>
    public static void DrawFuki(Graphics g, int tx, int ty, int TFuki, bool bOld)
    {
        if (bOld)
            PhraseBalloon.DrawPicture(g, tx, ty, TFuki, 9, 0);
        else
            PhraseBalloon.DrawText(g, tx, ty, TFuki);
    }
}
