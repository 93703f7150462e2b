using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Tells the player who could not come to school, and why.</summary>
internal static class Attendance
{
    private const int Red = 1;

    /// <summary>The first month without a classroom brings a talk, the second an article; then only the ticker says so.</summary>
    public static void CallStudents()
    {
        if (Lots.Count(HumanMax, LacksClassroom) > 0)
        {
            int months = ++EventYearCall[YearFlag.ClassroomShortage];
            if (months == 1)
                AddEvent(EventKind.PersonTalk, PersonTalkId.NoClassroom, Lots.Draw(HumanMax, LacksClassroom));
            else if (months == 2)
                AddEvent(EventKind.Newspaper, ArticleId.ClassroomShortage, 0);
            AddMessage(Red, 0, LT("教室が不足しています"));
        }

        int cutOff = Lots.Draw(HumanMax, static person => IsMissingStudent(person) && HasClassroom(person));
        if (cutOff < 0)
            return;
        AddEvent(EventKind.PersonTalk, PersonTalkId.ClassroomCutOff, cutOff);
        AddMessage(Red, 0, LT("<0>に通えない生徒がいます", JClass(HumanClass[cutOff])));
    }

    /// <summary>A lack of seats hides a lack of roads.</summary>
    public static void CallTeachers()
    {
        if (Lots.Count(HumanMax, LacksStaffRoom) > 0)
        {
            if (Once.AYear(YearFlag.StaffRoomShortage))
                AddEvent(EventKind.PersonTalk, PersonTalkId.NoStaffRoom, Lots.Draw(HumanMax, LacksStaffRoom));
            AddMessage(Red, 0, LT("職員室が不足しています"));
        }
        else if (Lots.Draw(HumanMax, IsMissingTeacher) is >= 0 and var cutOff)
        {
            AddEvent(EventKind.PersonTalk, PersonTalkId.StaffRoomCutOff, cutOff);
            AddMessage(Red, 0, LT("<0>に行けない教員がいます", KentikuName[BillKentiku[HumanHome[cutOff]]]));
        }
    }

    /// <summary>Somebody from a classroom that had no lesson this month complains.</summary>
    public static void ReportUntaughtClass()
    {
        const int Seats = People.SeatsOfClass;
        int place = Lots.Draw(BillMax * Seats, static place => IsUntaught(place / Seats, place % Seats));
        if (place >= 0)
            AddEvent(EventKind.PersonTalk, PersonTalkId.NoLesson, BillHuman[place / Seats][place % Seats]);
    }

    private static bool IsUntaught(int room, int seat) =>
        Facilities.IsFinished(room) && Facilities.IsClassroom(room) && BillDayTeacher[room] <= LessonState.TeacherComing
        && seat < BillInMax[room] && BillHuman[room][seat] >= 0;

    /// <summary>Still at home, and not on a trip.</summary>
    private static bool IsMissingStudent(int person) =>
        People.IsStudent(person) && HumanStatus[person] == PersonStatus.AtHome
        && HumanSisterDay[person] == 0 && HumanData[person][PersonData.WeeksAway] == 0;

    private static bool IsMissingTeacher(int person) => People.IsTeacher(person) && HumanStatus[person] == PersonStatus.AtHome;

    private static bool LacksClassroom(int person) => IsMissingStudent(person) && !HasClassroom(person);

    private static bool LacksStaffRoom(int person) => IsMissingTeacher(person) && HumanHome[person] == -1;

    private static bool HasClassroom(int student)
    {
        for (int room = 0; room < BillMax; room++)
        {
            if (BillEnabled[room] >= 1 && BillClass[room] == HumanClass[student])
                return true;
        }

        return false;
    }
}
