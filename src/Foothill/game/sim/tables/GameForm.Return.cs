namespace form;

/// <summary>The way back from a school to the title.</summary>
public partial class GameForm
{
    /// <summary>Clears the school and starts the title's picture from its beginning.</summary>
    [Pending("all state but that of the title")]
    public static void Backtitle()
    {
        TitleTime = TitleCMTime = TitleMenuTime = 0;
        TitleStringY = 600;
        Array.Clear(TitleSakuraTime);
        Array.Clear(TitleHumanTime);
    }
}
