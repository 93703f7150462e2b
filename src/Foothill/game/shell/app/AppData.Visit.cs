using form;

namespace main;

/// <content>A visit to another player's school lives in memory only. What outlives schools is set aside until the player is back at
/// the title, so that nothing a visited school says can reach a save.</content>
public partial class AppData
{
    /// <summary>The records across all schools and the game's record as the visitor left them; null outside a visit.</summary>
    private (byte[] Records, Property? Game)? own_;

    /// <summary>Whether the school on the campus is another player's. It is never saved.</summary>
    internal bool IsVisiting => own_ is not null;

    /// <summary>For the moment before the other school's first tick. From one school the player may go on to the next.</summary>
    internal void BeginVisit()
    {
        own_ ??= (WriteRecords(), save_);
        save_ = new Property(own_.Value.Game ?? MakeGameRecord());
    }

    /// <summary>Brings the player's own records back, if there was a visit. The tables have to be built anew after it.</summary>
    internal void EndVisit()
    {
        if (own_ is not { } own)
            return;
        own_ = null;
        save_ = own.Game;
        GameForm.Deserialize_sys(new ByteArrayInputStream(own.Records));
    }

    private static byte[] WriteRecords()
    {
        var stream = new ByteArrayOutputStream();
        GameForm.Serialize_sys(stream);
        return stream.ToByteArray();
    }
}
