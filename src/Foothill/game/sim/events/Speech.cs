using System.Text;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The ways in which the school speaks to the player. Each piece of a text is translated by itself with
/// <see cref="Text"/> and the pieces are joined afterwards, since no table knows the whole.</summary>
internal static class Speech
{
    /// <summary>Lines of a page under an event picture.</summary>
    public const int NarrationLines = 3;

    private const int LettersInLine = 14, TalkLines = 4, TenThousand = 10000;

    /// <summary>A text in the player's language with its places "&lt;0&gt;", "&lt;1&gt;" ... filled. The values may be names that
    /// the player typed: they are not searched for further places, and cannot end a line or a page.</summary>
    public static string Text(string japanese, params ReadOnlySpan<object> values)
    {
        string pattern = LT(japanese);
        var text = new StringBuilder();
        for (int i = 0; i < pattern.Length; i++)
        {
            if (pattern.AsSpan(i) is ['<', var digit, '>', ..] && (uint)(digit - '0') < values.Length)
            {
                AppendPlain(text, LT($"{values[digit - '0']}"));
                i += 2;
            }
            else
            {
                text.Append(pattern[i]);
            }
        }

        return text.ToString();
    }

    public static void ByDeputyHead(string text, int followUp = TalkFollowUp.None)
    {
        AddKaiwa(text, WindowId.None);
        if (followUp != TalkFollowUp.None)
            KaiwaNextAction = followUp;
    }

    /// <summary>A student or teacher of the school speaks.</summary>
    public static void ByPerson(int person, string text) => By(People.NameOf(person), HumanFace[person], HumanBody(person), text);

    /// <summary>A resident speaks, who need not be at the school.</summary>
    public static void ByResident(int resident, string text) =>
        By(NameOfResident(resident), ZyuminFace[resident], ZyuminBody[resident], text);

    public static void By(string name, int face, int body, string text, int returnWindow = WindowId.None) =>
        AddKaiwa(text, returnWindow, 1, LettersInLine, TalkLines, name, face, body);

    /// <summary>Opens a window that tells the text under an <see cref="EventPicture"/>; without one the last stays.</summary>
    public static void Narrate(string text, int? picture = null, int window = WindowId.Event)
    {
        LayOutNarration(text);
        if (picture is not null)
            EventGChange(PictureKind.Event, picture.Value);
        ModeForm = window;
    }

    /// <summary>Only breaks the text into <c>KaiwaLine</c>, for a window that is open already.</summary>
    public static void LayOutNarration(string text) => AddKaiwa(text, WindowId.None, 0, LettersInLine, NarrationLines);

    /// <summary>A line for the ticker.</summary>
    public static void Announce(string japanese, params ReadOnlySpan<object> values) => AddMessage(0, 0, Text(japanese, values));

    public static void AnnounceHigherLimit(int typeSlot) => Announce("<0> の最大数UP", KentikuName[typeSlot]);

    public static string NameOfResident(int resident) => Seibetu(resident, ZyuminName[resident]);

    /// <summary>Money in ten thousands, as somebody says it. The thousands in which other languages count are for tables.
    /// </summary>
    public static string Sum(long tenThousands) =>
        Japanese ? YEN("万円", tenThousands, 1) : YEN("円", tenThousands * TenThousand, 1);

    private static void AppendPlain(StringBuilder text, string value)
    {
        foreach (char letter in value)
        {
            if (!char.IsControl(letter))
                text.Append(letter switch { '|' => '｜', '/' => '／', _ => letter });
        }
    }
}
