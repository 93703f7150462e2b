namespace form;

/// <summary>The aura: a store of inspiration that makes a student work faster and learn more until it is spent.</summary>
public partial class GameForm
{
    public static void CallHumanFireOn(int t, int TNow) => CallHumanFireOn(t, TNow, 0);

    /// <summary>Lights an aura of this strength. Only students get one, and none before auras are unlocked.</summary>
    public static void CallHumanFireOn(int t, int TNow, int TOption)
    {
        if (EventCall[EventFlag.AuraUnlocked] < 1 || HumanSyurui[t] != PersonKind.Student)
            return;

        HumanFireNow[t] = (sbyte)TNow;
        SchoolFireMax++;
        if (ModeForm != WindowId.None)
        {
            SoundPlay(1, Effect.Aura);
        }
        else
        {
            ObjecSound[HumanObjec[t]] = Effect.Aura;
            People.Say(t, Phrase.Aha);
        }

        if (Once.Take(ref HelpTalk[HelpTalkId.FirstAura]))
            AddEvent(EventKind.Tutorial, HelpTalkId.FirstAura, t);
        if (People.IsFollowed(t))
            AddTargetBox(LT("オーラが発生しました!!"));
    }

    /// <summary>Spends so much of the person's aura, if it has one.</summary>
    public static void CallHumanFireUse(int t, int TPara)
    {
        if (!People.HasAura(t))
            return;

        HumanFireNow[t] = (sbyte)Math.Max(HumanFireNow[t] - TPara, 0);
        if (People.HasAura(t))
            return;
        SchoolFireMax--;
        if (People.IsFollowed(t))
            AddTargetBox(LT("オーラを使い切りました"));
    }
}
