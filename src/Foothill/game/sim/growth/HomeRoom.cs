using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>A student in its own classroom: held there for the lesson, or come by itself to study or to idle.</summary>
internal static class HomeRoom
{
    public static void Step(Visit visit)
    {
        DebugCode = 301000;
        HumanDegree[visit.Person] = 180;
        if (HumanStudyLock[visit.Person] == 1)
            AttendLesson(visit);
        else
            SpendFreeTime(visit);
    }

    private static int Writing(Visit visit) => Pose.Write + visit.Tick / 5 % 2;

    private static void AttendLesson(Visit visit)
    {
        DebugCode = 301010;
        short lesson = BillDayTeacher[visit.FacilitySlot];
        if (!ClassroomChat.IsChatting(visit.Person))
        {
            if (lesson == LessonState.Over)
                HumanStudyLock[visit.Person] = 0;
            else
                visit.Show(lesson == LessonState.Running ? Writing(visit) : Pose.Desk);
        }

        ClassroomChat.Step(visit, lesson);
    }

    private static void SpendFreeTime(Visit visit)
    {
        DebugCode = 301050;
        if (visit.Tick == 1)
            DecideToStudy(visit);

        DebugCode = 301060;
        if (HumanZisyuMode[visit.Person] == 1)
        {
            Study(visit);
            return;
        }

        if (visit.Tick == 40)
            visit.Say(Rndm(100) switch { < 20 => Phrase.Bored, < 22 => Phrase.Snoring, _ => Phrase.None });
        visit.Show(Pose.Desk);
    }

    /// <summary>The chair of a school event has no time for it, and soon leaves again.</summary>
    private static void DecideToStudy(Visit visit)
    {
        int student = visit.Person;
        HumanZisyuMode[student] = 0;
        if (People.IsEventChair(student))
        {
            HumanTime[student] = visit.Length - 10;
        }
        else if (Rndm(10) < 5)
        {
            HumanZisyuMode[student] = 1;
            if (People.IsFollowed(student))
                AddTargetBox(LT("お勉強開始 本日<0>回目", HumanDayAction[student][DayAction.Studies] + 1));
        }
    }

    private static void Study(Visit visit)
    {
        visit.Show(visit.Tick >= 12 ? Writing(visit) : Pose.Desk);
        if (visit.Tick == 40 && Rndm(10) < 2)
            visit.Say(Phrase.SelfStudy);
        if (visit.Tick != visit.Length - 40)
            return;

        DebugCode = 302000;
        if (Rndm(10) < 8)
            Learn(visit.Person, visit.Resident, subject: Rndm(KamokuName.Length));
        HumanDayAction[visit.Person][DayAction.Studies]++;
    }

    /// <summary>Middling scores rise fastest. The balloon shows only a gain that the player could find in the scores.</summary>
    private static void Learn(int student, int resident, int subject)
    {
        int shownBefore = CallKamokuNow(resident, subject);
        int score = ZyuminKamokuNow[resident][subject];
        int gain = Rndm(3) + score switch { <= 20 => 1 + Rndm(2), <= 45 => 2 + Rndm(2), _ => 1 };
        if (Rndm(5) == 0)
            gain += 3;
        gain = Math.Min(gain, 100 - score);
        ZyuminKamokuNow[resident][subject] += (short)gain;

        if (People.IsFollowed(student))
            AddTargetBox(Speech.Text("<0> の学力ｱｯﾌﾟ!!", KamokuName[subject]));
        if (Config.PRINT)
            DebugPrint($"自習中 {LT(KamokuName[subject])} {gain} {ZyuminName[resident]}");
        if (CallKamokuNow(resident, subject) > shownBefore)
            CallFuki(BalloonLine.Subject, subject, gain, 0, HumanObjec[student]);
    }
}
