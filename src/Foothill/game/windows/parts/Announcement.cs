using static form.GameForm;

namespace form;

/// <summary>Opens the event window on a text under one of the plain pictures.</summary>
internal static class Announcement
{
    public const int GoodNews = 0, BadNews = 1;

    private const int EventPicture = 4, Width = 14, Lines = 3;

    public static void Open(string text, int picture)
    {
        AddKaiwa(text, WindowId.None, 0, Width, Lines);
        EventGChange(EventPicture, picture);
        ModeForm = WindowId.Event;
    }
}
