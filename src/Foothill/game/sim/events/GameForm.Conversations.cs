namespace form;

/// <summary>Conversations: a text is laid out in lines and pages, which the conversation window, event windows and the newspaper
/// show. In the text "|" ends a line and "/" a page.</summary>
public partial class GameForm
{
    private const int WidthUnit = 12;
    private const int MostLines = 80;

    /// <summary>The deputy head says something; then window <paramref name="TModori"/> opens.</summary>
    public static void AddKaiwa(string TK, int TModori) => AddKaiwa(TK, TModori, 1, 14, 4, "-2", -2, -2);

    /// <summary>A text that nobody speaks.</summary>
    public static void AddKaiwa(string TK, int TModori, int TWindow, int TWidth, int THeight) =>
        AddKaiwa(TK, TModori, TWindow, TWidth, THeight, "", -1, -1);

    /// <summary>Lays out a text, in the player's language, in lines of <paramref name="TWidth"/> full-width letters and pages of
    /// <paramref name="THeight"/> lines. The conversation window opens when <paramref name="TWindow"/> is 1. What follows the
    /// conversation is for the caller to store. The name "-2" is the deputy head's.</summary>
    public static void AddKaiwa(string TK, int TModori, int TWindow, int TWidth, int THeight, string TName, int TFaceG,
        int TBodyG)
    {
        KeyPress = 0;
        KaiwaNextNews = -1;
        KaiwaName = TName == "-2" ? LT("長谷部ふみ子 教頭") : TName;
        KaiwaFaceG = TFaceG;
        KaiwaBodyG = TBodyG;
        KaiwaLine = new string[MostLines];
        Array.Fill(KaiwaLine, "");
        KaiwaMax = 0;
        BreakLines(LT(TK), TWidth * WidthUnit, THeight);

        KaiwaPage = 0;
        KaiwaMoforiForm = TModori;
        if (TWindow == 1)
            ModeForm = WindowId.Conversation;
    }

    /// <summary>A line ends before the letter that no longer fits; languages with spaces end it at the last one.</summary>
    private static void BreakLines(string text, int width, int height)
    {
        Font font = Canvas.GetInstance().GetGraphicsInstance()?.GetFont() ?? new Font();
        bool keepsWords = !Jp && text.Contains(' ');
        int start = 0, space = 0;
        for (int i = 0; i < text.Length; i++)
        {
            if (keepsWords && text[i] == ' ')
                space = i;

            if (text[i] is '|' or '/')
            {
                AddLine(text[start..i], height);
                if (text[i] == '/')
                    EndPage(height);
                start = i + 1;
            }
            else if (font.StringWidth(Language.Verbatim(text[start..i])) is var used && used < width)
            {
                continue;
            }
            else if (space > start)
            {
                AddLine(text[start..space], height);
                start = space + 1;
            }
            else
            {
                int end = start + LineEnd.AtMost(text.AsSpan(start), (used > width ? i - 1 : i) - start);
                AddLine(text[start..end], height);
                start = end;
            }

            space = 0;
        }

        AddLine(text[start..], height);
    }

    /// <summary>Windows read whole pages, so an empty one always stays behind the text. What is longer is cut off.</summary>
    private static void AddLine(string line, int height)
    {
        if (KaiwaMax < MostLines - height)
            KaiwaLine[KaiwaMax++] = line;
    }

    private static void EndPage(int height) =>
        KaiwaMax = Math.Min((KaiwaMax + height - 1) / height * height, MostLines - height);
}
