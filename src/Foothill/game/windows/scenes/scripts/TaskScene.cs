/*
 * Plays the test of one student and announces an outcome that KadaiSuccessOK already holds. SetUp
 * puts the teacher in slot 0 and the student in slot 1, FollowClock speaks at fixed frames, and a
 * pause of 20 frames follows the end. Close opens the matching window and, on success, raises the
 * course's level.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The student <c>HumanIndex</c> sits the next task of the course <c>KadaiIndex</c>. The outcome was settled when the
/// scene started; the balloons only tell of the chance.</summary>
internal sealed class TaskScene : SceneScript
{
    /// <summary>Frames between the end of the test and the call for its result.</summary>
    private const int Suspense = 20;

    public override bool IsOver => SceneTimeNow >= SceneTimeMax + Suspense;

    /// <summary>
    /// Follows the current level, so after RaiseLevel it would name another task.
    /// </summary>
    private static string TaskName => KadaiName[KadaiIndex][KadaiLevelNow[KadaiIndex]];

    public override void SetUp(SubForm host)
    {
        AddTeacher();
        AddAtDesk(HumanIndex, 0);
    }

    public override void Direct(Walker walker) => StandInClass(walker);

    public override void FollowClock()
    {
        var student = new Walker(1);
        // Every case is a single frame, so each balloon and its draw of chance come once. The aura
        // is used at 101, after frame 71 has looked at it to choose the phrase.
        switch (SceneTimeNow)
        {
            case 21:
                student.Say(Rndm(100) switch { < 40 => Phrase.Hmmm, < 80 => Phrase.Hmm, _ => Phrase.Nervous }, 30);
                break;
            case 71:
                student.Say(HumanFireNow[student.Person] > 0 ? Phrase.AuraOn : Confidence(student.Person), 30);
                SoundPlay(1, Effect.Notice);
                break;
            case 101:
                CallHumanFireUse(student.Person, 100);
                break;
        }
    }

    public override void Finish(SubForm host) => new Walker(1).Say(Phrase.HeartPounding, Walker.ForGood);

    public override void DrawFooter(SubForm host, Graphics g)
    {
        // The footer has three stages: the test until SceneTimeMax, "over" for the next 20 frames,
        // then the call for the result.
        string state = SceneTimeNow < SceneTimeMax ? LT("『<0>』の試験中", TaskName) : LT(IsOver ? "結果の発表です…" : "挑戦終了");
        g.Centre(state, 120, 169, WindowColours.Blue, Stage.TextRoom);
        Stage.DrawProgress(g, 188);
    }

    public override void Close()
    {
        BackToCampusMusic();
        if (KadaiSuccessOK == 1)
        {
            // The text must be built before RaiseLevel: at level 2 it names the task just passed
            // and announces Lv.3. Raised first, it would name the wrong task and a level too many.
            EventWindow.Open(SuccessText(), EventPicture.GoodNews, EventAction.TaskTalk);
            RaiseLevel();
            SoundPlay(1, Effect.Fanfare);
        }
        else
        {
            EventWindow.Open(LT("不合格でした…|『<0>』の試験に|失敗しました", TaskName), EventPicture.BadNews, EventAction.TaskTalk);
            SoundPlay(1, Effect.Failure);
        }
    }

    private static short Confidence(int student)
    {
        // The random part blurs the hint: a chance of 75 can reach 90 and sound sure, or stay in
        // the band from 60.
        int felt = CallHuamnKadaiPer(student, KadaiIndex) + Rndm(20);
        return felt switch
        {
            >= 90 => Rndm(100) < 50 ? Phrase.Easy : Phrase.ItWillBeFine,
            >= 60 => Rndm(100) switch { < 33 => Phrase.IKnowThis, < 66 => Phrase.SoSo, _ => Phrase.GoingWell },
            >= 40 => Phrase.Difficult,
            >= 20 => Rndm(100) < 85 ? Phrase.Gibberish : Phrase.Sobbing,
            _ => Rndm(100) < 85 ? Phrase.Shriek : Phrase.Speechless,
        };
    }

    private static string SuccessText()
    {
        // Place 0 of a course's names is the course itself; the tasks are looked up by level.
        string course = KadaiName[KadaiIndex][0];
        int level = KadaiLevelNow[KadaiIndex];
        return LT("おめでとう!!|『<0>』の試験に|成功しました!!", TaskName) + (level < TaskState.TopLevel
            ? LT("/<0>の教育レベルが|Lv.<1>になりました!!", $"{course}\t{level + 1}")
            : LT("/<0>の教育レベルが|最高になりました!!", course));
    }

    private static void RaiseLevel()
    {
        // Taken before the level rises, as the message needs the difference: if the fee goes from
        // 100 to 110 with 50 students, it reports 500.
        int before = SchoolGessya();
        KadaiLevelNow[KadaiIndex]++;
        AddMessage(0, 0, LT("毎月の合計授業料が <0>ｱｯﾌﾟ!!", YEN((SchoolGessya() - before) * Standing.Students)));
    }
}
