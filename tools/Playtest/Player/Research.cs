using static Playtest.Hands;

namespace Playtest;

/// <summary>Researches what <see cref="Growth"/> wants to build, the cheapest first.</summary>
internal static class Research
{
    /// <summary>The slot of the type to research next, if any.</summary>
    public static int? Next => Enumerable.Range(0, KentikuMax)
        .Where(slot => KentikuEnabled[slot] == ResearchState.Researchable && !(KenkyuNow > 0 && KenkyuIndex == slot)
            && Growth.Wants(KentikuPoint[slot]))
        .OrderBy(slot => KentikuHiyou[slot]).Cast<int?>().FirstOrDefault();

    public static void Start()
    {
        if (KenkyuNow > 0 || Next is not { } typeSlot
            || Enumerable.Range(0, ResearchKind.FoundOnCampus).Any(kind => Purse.SparePoints(kind) < 0)
            || !Menus.Open(Menus.Research, WindowId.Research))
            return;
        ChooseEntry(typeSlot);
        if (ModeForm == WindowId.ResearchConfirm)
            Answers.Reply(yes: true);
    }
}
