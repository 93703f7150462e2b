namespace moriv.vanta.system;

/// <summary>The form in which the player chooses a language, and the button that opens it.</summary>
[Pending("the language form")]
public static class LanguageForm
{
    public static void DrawButton(Graphics g, Action changed, int anchor)
    {
    }

    public static bool OnTouchEvent(TouchEvent evt) => true;
}
