/*
 * Checks what Teaching.Step does to a class: gains in a subject, the course of a lesson or exam,
 * and what examinees say. Two tests put people straight into the classroom with InClass, set the
 * teacher's HumanTime to the tick of interest and run a single step with scripted dice. The third
 * lets students and teacher walk in and counts the ticks of a whole lesson.
 */
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

/// <summary>
/// HumanTime of the teacher is the clock of the lesson, so a test reaches a given moment by setting
/// it before the step.
/// </summary>
public class TeachingTests : SmallSchool
{
    /// <summary>The draws are the bonus and then those of the teacher's row.</summary>
    [Theory]
    [InlineData(90, 0, 7, 1, 2)]
    [InlineData(89, 0, 13, 1, 1, 3)]
    [InlineData(80, 0, 5, 0, 2)]
    [InlineData(65, 0, 9, 0, 1, 2)]
    [InlineData(79, 0, 4, 1, 2)]
    [InlineData(50, 0, 7, 0, 2, 2)]
    [InlineData(64, 0, 4, 0, 3)]
    [InlineData(30, 0, 6, 1, 2, 2)]
    [InlineData(49, 0, 3, 0, 3)]
    [InlineData(20, 0, 2, 0, 3)]
    [InlineData(29, 0, 1, 0, 4)]
    [InlineData(19, 0, 2, 1)]
    [InlineData(90, 91, 3, 0, 2)]
    [InlineData(19, 20, 1, 0)]
    [InlineData(100, 98, 2, 0, 0)]
    public void AStudentGainsByWhatTheTeacherKnows(int skill, int score, int gain, params int[] draws)
    {
        // A student who is ahead of the teacher still learns: skill 90 against score 91 gives 3,
        // skill 19 against 20 gives 1.
        const int Subject = 3;
        int student = InClass(Student()), teacher = InClass(Teacher());
        ZyuminKamokuNow[HumanZyumin[teacher]][Subject] = (short)skill;
        ZyuminKamokuNow[HumanZyumin[student]][Subject] = (short)score;
        HumanTime[teacher] = 30;
        // The third draw names the subject, so it has to match the one whose scores were set
        // above. The draws of the row follow it, and one more closes the step.
        Rnd = Dice.Of([1, 7, Subject, .. draws, 1]);

        Teaching.Step(teacher, Classroom);

        Assert.Equal(score + gain, ZyuminKamokuNow[HumanZyumin[student]][Subject]);
        // The balloon must show the same number that was added to the score.
        Assert.Equal(gain, ObjecFukidasiPlus[HumanObjec[student]][BalloonLine.Subject]);
    }

    [Theory]
    [InlineData(ExamState.None, 190, Phrase.LessonTime)]
    [InlineData(ExamState.Sitting, 245, Phrase.ExamTime)]
    public void AClassWaitsForItsTeacherAndLeavesOneByOne(int exam, int length, int opening)
    {
        // At 8400 students come without a draw. The teacher is created later, so that the class
        // has to sit and wait.
        int first = Student(), second = Student();
        (GakuenMonth[0], GakuenDayTimeNow) = (exam, 8400);
        Period(DayPeriod.Commuting);
        StepUntil(() => HumanTime[second] > 200);
        // The two seats lie 600 units apart, one cell, in the same column.
        Assert.Equal((3500, 5120, 3500, 5720), (HumanX[first], HumanY[first], HumanX[second], HumanY[second]));

        int teacher = Teacher(), ticks = 0;
        Period(DayPeriod.Lessons);
        StepUntil(() => BillDayTeacher[Classroom] == LessonState.Running);
        Assert.Equal(opening, Said(teacher));
        // The second half of the condition is never true; it is there to count a tick each time
        // the first student is still locked.
        StepUntil(() => HumanStudyLock[first] == 0 || ++ticks < 0);

        // The first student is free 10 ticks before the full length, after 180 for a lesson and
        // 235 for an exam.
        Assert.Equal((length - 10, LessonState.Over), (ticks, BillDayTeacher[Classroom]));
        // The pauses differ by 8, which sends the students out one after the other. The last
        // number is the count of studies for the day.
        Assert.Equal((30, 38, 1), (HumanStop[first], HumanStop[second], HumanDayAction[second][2]));
        Assert.Equal(exam == ExamState.Sitting, HumanMonthAction[teacher][0] == Duties.HasPapers);
        // The sum stands for at least one of the two having something to say next, which works
        // because Phrase.None is zero.
        Assert.Equal(exam == ExamState.Sitting, HumanNextFuki[first] + HumanNextFuki[second] != Phrase.None);
    }

    /// <summary>
    /// Score and luck both change from row to row, so a phrase belongs to the pair and not to the
    /// score alone.
    /// </summary>
    [Theory]
    [InlineData(85, 49, Phrase.Easy)]
    [InlineData(84, 50, Phrase.GoingWell)]
    [InlineData(53, 32, Phrase.ThereThere)]
    [InlineData(52, 65, Phrase.Hmmm)]
    [InlineData(38, 66, Phrase.HeaveHo)]
    [InlineData(37, 50, Phrase.Gibberish)]
    public void AnExamineeLetsSlipHowItGoes(int score, int luck, int phrase)
    {
        int student = InClass(Student()), teacher = InClass(Teacher());
        ZyuminKamokuNow[HumanZyumin[student]][2] = (short)score;
        (GakuenMonth[0], HumanTime[teacher]) = (ExamState.Sitting, 75);
        // The second draw picks subject 2, the one whose score was set; the third is the luck of
        // the row.
        Rnd = Dice.Of(0, 2, luck);

        Teaching.Step(teacher, Classroom);

        Assert.Equal(phrase, Said(student));
    }

    /// <summary>
    /// Sets the mode and the facility and nothing else: BillInNow and the place in the room stay
    /// untouched, which is enough for a single teaching step.
    /// </summary>
    private int InClass(int person)
    {
        (HumanMode[person], HumanBill[person]) = (PersonMode.Inside, (short)Classroom);
        return person;
    }
}
