using static Playtest.Hands;

namespace Playtest;

/// <summary>Spends the spare research points on special lessons, the best gain for a point first.</summary>
internal static class Lessons
{
    private const int FirstRank = 3, LessonButton = 4;

    /// <summary>A lesson does little for a score that is nearer than this to its limit.</summary>
    private const int RoomToGrow = 10;

    /// <summary>The least gain of a class, in tenths of a mark for each point, that is worth a lesson.</summary>
    private const int FairGain = 4;

    private const int Available = 2, SpecialLesson = 0;

    public static void Hold()
    {
        if (SchoolStar < FirstRank || !Today.IsTerm || Standing.Teachers == 0)
            return;
        (int room, int lesson, int gain) = Enumerable.Range(0, BillMax)
            .Where(slot => Facilities.IsFinished(slot) && Facilities.IsClassroom(slot))
            .SelectMany(room => Enumerable.Range(0, ZyugyoMax).Where(IsAffordable)
                .Select(lesson => (Room: room, Lesson: lesson, Gain: 10 * Gain(room, lesson) / ZyugyoKenkyuPoint[lesson])))
            .OrderByDescending(offer => offer.Gain).FirstOrDefault();
        if (gain < FairGain || !Menus.Open(Menus.Classes, WindowId.Classroom))
            return;
        Steer(Right, () => TClassList[StatusX] == room);
        Steer(Up, static () => StatusY == LessonButton);
        Press(Select);
        if (ModeForm == WindowId.SpecialLesson)
            ChooseOnPage(lesson);
    }

    private static bool IsAffordable(int lesson) =>
        ZyugyoEnabled[lesson] == Available && ZyugyoSyurui[lesson] == SpecialLesson && ZyugyoRank[lesson] <= SchoolStar
        && ZyugyoKenkyuPoint[lesson] <= Purse.SparePoints(ZyugyoKenkyuIndex[lesson]);

    private static int Gain(int room, int lesson) =>
        BillHuman[room].Where(student => student >= 0 && People.IsOnCampus(student))
            .SelectMany(student => ZyuminKamokuNow[HumanZyumin[student]].Index())
            .Sum(score => ZyugyoKamokuUp[lesson][score.Index]
                / (ZyugyoKamokuMax[lesson][score.Index] - score.Item >= RoomToGrow ? 1 : 4));
}
