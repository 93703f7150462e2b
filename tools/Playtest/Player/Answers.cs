using static Playtest.Hands;

namespace Playtest;

/// <summary>How the player deals with windows that open by themselves, and gets back to the campus from any other.</summary>
internal static class Answers
{
    /// <summary>Enough for a day on which a ceremony, an exam and the newspaper come together.</summary>
    private const int MostPresses = 5000;

    /// <summary>A school event may cost this share of the spare money.</summary>
    private const int EventShare = 4;

    /// <summary>Why the person window shows a student (its FormX).</summary>
    private const int Transfer = 1, ChairChoice = 3;

    /// <summary>The page of the exam results up to which the player reads: the first subject's.</summary>
    private const int LastRanking = 2;

    /// <summary>The open window only tells or shows something.</summary>
    private static bool IsTelling => ModeForm switch
    {
        WindowId.Conversation or WindowId.Event or WindowId.Scene or WindowId.ApplicantChange or WindowId.StrayDog
            or WindowId.LevelUp or WindowId.Newspaper or WindowId.ClearPoints or WindowId.TestResults => true,
        WindowId.Caption => ModeCaption < CaptionId.FirstQuestion,
        WindowId.ResearchConfirm => FormPageNow != 0,
        WindowId.Person => FormPageNow == PersonKind.Student && FormX == Transfer,
        _ => false,
    };

    /// <summary>Whoever is at school can be asked to do something.</summary>
    public static bool IsAtHand(int student) => People.IsStudent(student) && HumanStatus[student] > PersonStatus.AtHome;

    /// <summary>Answers and closes everything, until the campus is free.</summary>
    public static void ReturnToCampus() => Repeat(Answer, static () => Session.IsOnCampus && PointerMode == CursorMode.Free);

    /// <summary>Reads to the end of talks and scenes. True when that leads to the given window.</summary>
    public static bool ReadOnTo(int window)
    {
        Repeat(static () => Press(Select), static () => !IsTelling);
        if (IsWindowOpen)
            Session.Frames(ReadingFrames);
        return ModeForm == window;
    }

    private static void Repeat(Action press, Func<bool> isDone)
    {
        for (int i = 0; !isDone(); i++)
        {
            if (i == MostPresses)
                throw new RuleBroken($"there is no way back to the campus from {Session.Top}");
            press();
        }
    }

    private static void Answer()
    {
        if (!IsWindowOpen && (Session.Top is not GameForm game || !game.IsAlive()))
            Session.Frame();
        else if (ModeForm == WindowId.TestResults && StatusX < LastRanking)
            Press(Right);
        else if (IsTelling)
            Press(Select);
        else if (ModeForm == WindowId.Caption)
            Reply(ModeCaption is CaptionId.SkipSchoolEvent or CaptionId.LeavePoints);
        else if (ModeForm == WindowId.SchoolEvent)
            ChooseSchoolEvent();
        else if (ModeForm == WindowId.Person && FormPageNow == PersonKind.Student && FormX == ChairChoice)
            ChooseChair();
        else if (ModeForm == WindowId.TeacherPoints)
            Staff.ShareOutPoints();
        else
            Press(Back);
    }

    /// <summary>Answers the question of the caption window.</summary>
    public static void Reply(bool yes)
    {
        Steer(Right, () => YesNoX == (yes ? CaptionWindow.Yes : CaptionWindow.No));
        Press(Select);
    }

    /// <summary>The one held least often among those that the school can well afford.</summary>
    private static void ChooseSchoolEvent()
    {
        int[] affordable = [.. List.Take(ListMax).Where(entry => ZyugyoHiyou[entry] <= Purse.SpareMoney / EventShare)];
        if (affordable.Length > 0 && Enumerable.Range(0, HumanMax).Any(IsAtHand))
            ChooseOnPage(affordable.MinBy(entry => ZyugyoKaisai[entry]));
        else
            Press(Back);
    }

    private static void ChooseChair()
    {
        int[] students = [.. SeitoList.Take(SeitoListMax).Where(IsAtHand)];
        if (students.Length > 0)
            TurnTo(students.MaxBy(student => People.LevelOf(student, Trait.Sociability)));
        Press(students.Length > 0 ? Select : Back);
    }
}
