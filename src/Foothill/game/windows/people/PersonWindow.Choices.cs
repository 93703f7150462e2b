using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>Choosing a student: to chair a school event, or to take a task. On another page the select key leads back to the
/// button, which names the price.</content>
internal sealed partial class PersonWindow
{
    /// <summary>Below this chance, in percent, a task looks hard.</summary>
    private const int FairTaskChance = 21;

    private static int TaskChance => CallHuamnKadaiPer(HumanIndex, KadaiIndex);

    private static int FeelingAboutTask => TaskChance switch
    {
        >= Gauge.GoodChance => Phrase.Easy,
        >= FairTaskChance => Phrase.DoMyBest,
        _ => Phrase.Difficult,
    };

    private static void UpdateChoice(int opener, Action<int> choose)
    {
        if (Cursor.Back())
            ReturnTo(opener);
        else if (!Cursor.Select())
            return;
        else if (FormY == ProfilePage)
            choose(HumanIndex);
        else
            FormY = ProfilePage;
    }

    private static void ElectChair(int student)
    {
        if (HumanSisterDay[student] > 0)
        {
            AddKaiwa(Speech.Text("<0>は現在留学中です。", People.NameOf(student)), WindowId.Person);
            return;
        }

        if (HumanStatus[student] <= PersonStatus.AtHome)
        {
            AddKaiwa(Speech.Text("<0>は現在登校していません。", People.NameOf(student)), WindowId.Person);
            return;
        }

        int schoolEvent = ZyugyoIndex;
        SchoolEventDays.Prepare(schoolEvent, student);
        string promise = ZyugyoKaisai[schoolEvent] == 1
            ? "初の<0>の開催ですね。必ずや行事を成功に導いて見せます。"
            : "かしこまりました。|必ずや<0>を成功に導いて見せます。";
        Speaker.Student(student,
            LT(promise, ZyugyoName[schoolEvent]) + LT("/着替えもこのように完了しましたので、この姿の生徒が何人まで増えるかご期待下さい。"),
            WindowId.None);
    }

    private static void SendChallenger(int student)
    {
        if (Shikin < TaskFee.Of(KadaiIndex))
        {
            AddKaiwa(LT("お金が足りません…"), WindowId.Person);
            return;
        }

        TaskFee.Pay(KadaiIndex);
        HumanIndex = student;
        StartScene(SceneStart.Task, KadaiIndex);
    }

    private static void DrawTaskChance(Graphics g)
    {
        int chance = TaskChance;
        g.Left(LT("予想成功率"), 34, Card.FooterY, WindowColours.Dark, 68);
        Gauge.DrawPercent(g, 106, 203, 61, chance);
        Gauge.DrawChance(g, 194, 200, chance, FairTaskChance);
        Gauge.DrawVerdict(g, 195, 201, chance, FairTaskChance);
    }
}
