using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The lesson or exam that a teacher holds in a classroom, timed by the teacher's stay. Its end frees the class.
/// </summary>
internal static class Teaching
{
    private const int Start = 10, FirstGain = 30, LastGain = 150, LessonEnd = 190;
    private const int FirstMurmur = 75, SecondMurmur = 145, PencilsDown = 210, ExamEnd = 245;

    public static void Step(int teacher, int classroom)
    {
        int tick = HumanTime[teacher];
        DebugCode = 3026;
        if (tick == Start)
            Begin(teacher, classroom);

        DebugCode = 3027;
        if (GakuenMonth[0] == ExamState.None && tick is >= FirstGain and <= LastGain)
            Teach(teacher, classroom);

        DebugCode = 3028;
        if (GakuenMonth[0] == ExamState.Sitting && tick is FirstMurmur or SecondMurmur)
            Murmur(classroom);
        if (GakuenMonth[0] == ExamState.Sitting && tick == PencilsDown)
            People.Say(teacher, Phrase.PencilsDown);

        DebugCode = 3029;
        if (tick >= (GakuenMonth[0] == ExamState.None ? LessonEnd : ExamEnd))
            Dismiss(teacher, classroom);
    }

    /// <summary>A teacher who is sent home ends the lesson, or leaves the class to another when it has not begun.</summary>
    public static void BreakOff(int teacher, int classroom)
    {
        ref short lesson = ref BillDayTeacher[classroom];
        if (lesson == LessonState.Running && HumanMode[teacher] == PersonMode.Inside && People.HasEntered(teacher))
            lesson = LessonState.Over;
        if (lesson == LessonState.TeacherComing && HumanMode[teacher] is PersonMode.Walking or PersonMode.Inside)
            lesson = LessonState.NoTeacher;
    }

    private static void Begin(int teacher, int classroom)
    {
        BillDayTeacher[classroom] = LessonState.Running;
        if (BillInNow[classroom] < 1)
        {
            People.Say(teacher, Phrase.NobodyHere);
        }
        else if (GakuenMonth[0] != ExamState.None)
        {
            People.Say(teacher, Phrase.ExamTime);
            HumanMonthAction[teacher][MonthAction.ExamPapers] = Duties.HasPapers;
        }
        else
        {
            People.Say(teacher, Phrase.LessonTime);
        }
    }

    /// <summary>A student whose last gain still shows gains nothing. The first draw is made for everybody on the campus.
    /// </summary>
    private static void Teach(int teacher, int classroom)
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] == 1 && Objects.IsSilent(HumanObjec[person], BalloonLine.Subject) && Rndm(65) == 1
                && Attends(person, classroom) && Rndm(10) <= 7)
                Learn(person, teacher);
        }
    }

    private static bool Attends(int person, int classroom) =>
        People.IsStudent(person) && HumanMode[person] == PersonMode.Inside && HumanBill[person] == classroom;

    private static void Learn(int student, int teacher)
    {
        short resident = HumanZyumin[student];
        int subject = Rndm(KamokuName.Length);
        int before = CallKamokuNow(resident, subject);
        int skill = CallKamokuNow(HumanZyumin[teacher], subject);
        int gain = Gain(skill, Rndm(2));

        ref short score = ref ZyuminKamokuNow[resident][subject];
        if (skill < score)
            gain = Math.Max(gain / 2, 1);
        gain = Math.Min(gain, People.BestScore - score);
        score += (short)gain;

        if (gain >= 1 && Config.PRINT)
            DebugPrint($"授業中 {LT(KamokuName[subject])} {gain} {ZyuminName[resident]}");
        if (before < CallKamokuNow(resident, subject))
            CallFuki(BalloonLine.Subject, subject, gain, 0, HumanObjec[student]);
    }

    /// <summary>Points learnt at once, by the teacher's own score in the subject.</summary>
    private static int Gain(int skill, int bonus) => skill switch
    {
        >= 90 => 5 + Rndm(3),
        >= 80 => bonus + (Rndm(3) <= 1 ? 9 + Rndm(4) : 5),
        >= 65 => bonus + (Rndm(3) <= 1 ? 7 + Rndm(3) : 3),
        >= 50 => bonus + (Rndm(4) <= 2 ? 5 + Rndm(3) : 4),
        >= 30 => bonus + (Rndm(4) <= 2 ? 3 + Rndm(3) : 3),
        >= 20 => Rndm(6) <= 3 ? 2 : bonus + 1,
        _ => bonus + 1,
    };

    /// <summary>One of the class lets slip how it is doing in one subject.</summary>
    private static void Murmur(int classroom)
    {
        TListMax = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (Attends(person, classroom))
                TList[TListMax++] = person;
        }

        if (TListMax == 0)
            return;

        int student = TList[Rndm(TListMax)];
        int score = CallKamokuNow(HumanZyumin[student], Rndm(KamokuName.Length));
        int luck = Rndm(100);
        People.Say(student, score switch
        {
            >= 85 => luck < 50 ? Phrase.Easy : Phrase.Wow,
            >= 70 => luck < 50 ? Phrase.IKnowThis : Phrase.GoingWell,
            >= 53 => luck < 33 ? Phrase.ThereThere : Phrase.Hmmm,
            >= 38 => luck < 33 ? Phrase.Hmm : luck < 66 ? Phrase.Hmmm : Phrase.HeaveHo,
            _ => luck < 50 ? Phrase.Difficult : Phrase.Gibberish,
        });
    }

    /// <summary>The students get up one after the other. After an exam one of them has a word to say on the way out.</summary>
    private static void Dismiss(int teacher, int classroom)
    {
        Stay.End(teacher);
        BillDayTeacher[classroom] = LessonState.Over;

        TListMax = 0;
        for (int student = 0; student < HumanMax; student++)
        {
            if (!Attends(student, classroom) || HumanStudyLock[student] != 1)
                continue;
            HumanDayAction[student][DayAction.Studies]++;
            HumanMode[student] = PersonMode.Idle;
            HumanTime[student] = HumanStudyLock[student] = 0;
            HumanStop[student] = (short)(30 + 8 * TListMax);
            TList[TListMax++] = student;
        }

        DebugCode = 3030;
        if (GakuenMonth[0] != ExamState.Sitting || TListMax == 0)
            return;
        int speaker = TList[Rndm(TListMax)];
        HumanNextFuki[speaker] = Rndm(100) >= 66 ? Phrase.FinallyOver : Verdict(HumanZyumin[speaker]);
    }

    private static short Verdict(int resident)
    {
        int total = 0;
        for (int subject = 0; subject < KamokuName.Length; subject++)
            total += CallKamokuNow(resident, subject);
        return total switch
        {
            >= 400 => Phrase.Easy,
            >= 200 => Phrase.SoSo,
            >= 100 => Phrase.Flunked,
            _ => Phrase.Sorry,
        };
    }
}
