using main;
using static form.GameForm;

namespace form;

/// <summary>Puts another player's school on the campus, in memory only. It is read and looked at before anything is written, so one
/// that is refused changes nothing.</summary>
internal static class SchoolVisit
{
    /// <summary>For the main thread, between two drawings. The player's own school is saved as at a day's end, and the settings
    /// stay. Answers why a save was refused, null when the visit has begun.</summary>
    public static Exception? TryEnter(byte[]? save)
    {
        var data = AppData.GetInstance();
        byte[]? running = MainMode == PlayMode.Playing ? Write() : null;
        try
        {
            Property school = AppData.UnpackGame(save ?? []);
            ReadForeign(school);
            if (running is not null && !data.IsVisiting)
            {
                Read(running);
                data.SaveGame(true);
                ReadForeign(school);
            }
        }
        catch (Exception error)
        {
            Engine.EngineLog.Info($"The visited school could not be loaded: {error.Message}");
            if (running is null)
            {
                Clear();
            }
            else
            {
                Read(running);
                ResumeSchool();
            }

            return error;
        }

        data.BeginVisit();
        (ModeForm, ModeMenu, MainMode) = (WindowId.None, 0, PlayMode.Playing);
        // A talk that was open is gone, and what was to follow it belongs to the other school.
        (KaiwaNextAction, KaiwaNextShikin, KaiwaNextKenkyu) = (TalkFollowUp.None, 0, 0);
        data.PlayBgm(SoundBGM);
        return null;
    }

    private static void ReadForeign(Property save)
    {
        Clear();
        AppData.ReadSchool(save);
        VisitAudit.Check();

        (SchoolName, ZyuminName[0]) = (ForeignText.Plain(SchoolName), ForeignText.Plain(ZyuminName[0]));
        DropOwnersBusiness();
        ResumeSchool();
    }

    /// <summary>What was being said to the owner, and what the owner was doing, is not for a visitor.</summary>
    private static void DropOwnersBusiness()
    {
        foreach (ref short kind in EventMode.AsSpan())
        {
            if (kind is EventKind.Tutorial or EventKind.Newspaper or EventKind.DeputyHeadTalk or EventKind.PersonTalk
                or EventKind.Invitation)
                kind = EventKind.None;
        }

        EventMax = EventMode.Length - EventMode.AsSpan().Count(EventKind.None);
        for (int slot = 0; slot < ObjecMax; slot++)
            Objects.ClearBalloons(slot);
        (PointerMode, HumanIndex, BillIndex) = (CursorMode.Free, 0, 0);
    }

    private static byte[] Write()
    {
        using var stream = new ByteArrayOutputStream();
        Serialize(stream);
        return stream.ToByteArray();
    }

    private static void Read(byte[] school)
    {
        Clear();
        Deserialize(new ByteArrayInputStream(school));
    }

    /// <summary>A save holds only the slots that are in use, so it is read into a clean school.</summary>
    private static void Clear()
    {
        Backtitle();
        NewGamePara();
    }
}
