using System.IO;
using main;
using static form.GameForm;

namespace form;

/// <summary>Puts another player's school in the place of the running one, and of the slot's automatic save. It is read and
/// looked at before anything is written, so one that is refused changes nothing.</summary>
internal static class SchoolVisit
{
    /// <summary>For the main thread, between two drawings. The player's settings stay. Answers why a save was refused, null when
    /// the visit has begun.</summary>
    public static Exception? TryEnter(byte[]? save)
    {
        AppData data = AppData.GetInstance();
        bool wasPlaying = MainMode == PlayMode.Playing;
        using var own = new ByteArrayOutputStream();
        Serialize(own);
        try
        {
            ReadForeign(AppData.UnpackGame(save ?? []));
            data.StoreGame(true);
        }
        catch (Exception error)
        {
            Engine.EngineLog.Info($"The visited school could not be loaded: {error.Message}");
            Clear();
            if (wasPlaying)
            {
                Deserialize(new ByteArrayInputStream(own.ToByteArray()));
                ResumeSchool();
            }
            return error;
        }

        (ModeForm, ModeMenu, MainMode) = (WindowId.None, 0, PlayMode.Playing);
        // A talk that was open is gone, and what was to follow it belongs to the other school.
        (KaiwaNextAction, KaiwaNextShikin, KaiwaNextKenkyu) = (TalkFollowUp.None, 0, 0);
        data.TrySaveSystem();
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
            if (kind is EventKind.Tutorial or EventKind.Newspaper or EventKind.VicePrincipalTalk or EventKind.PersonTalk
                or EventKind.Invitation)
                kind = EventKind.None;
        }
        EventMax = EventMode.Length - EventMode.AsSpan().Count(EventKind.None);
        for (int slot = 0; slot < ObjecMax; slot++)
            Objects.ClearBalloons(slot);
        (PointerMode, HumanIndex, BillIndex) = (CursorMode.Free, 0, 0);
    }

    /// <summary>A save holds only the slots that are in use, so it is read into a clean school.</summary>
    private static void Clear()
    {
        Backtitle();
        NewGamePara();
    }
}
