using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Who turns up in the middle of a term: transfer students, and a stray dog.</summary>
internal static class Arrivals
{
    private const int DogComes = 0, DogReachesStudent = 1;

    private const int MonthsOfFee = 3;

    private const int WeeksInHospital = 2;

    /// <summary>What a transfer student pays once it has been accepted.</summary>
    public static int EntranceFee => SchoolGessya() * MonthsOfFee;

    public static void AdmitTransfer(int year)
    {
        int student = HumanIndex = CallNyugakuZyumin(-1, year);
        Print($"転校生追加開始 {student}");
        if (student < 0)
        {
            RefuseTransfer(year);
            return;
        }

        if (Once.AGame(EventFlag.TransferCame))
            EventCall[EventFlag.FirstTransferStudent] = student;
        EventCall[EventFlag.NewestStudent] = student;
        ZyuminIndex = HumanZyumin[student];
        Print($"{ZyuminName[ZyuminIndex]} {HumanClass[student]} に所属成功");

        SoundPlay(1, Effect.Fanfare);
        EventCaption = "転校生";
        EventActionMode = EventAction.ShowTransfer;
        EventObjecMode = 1;
        string news = Speech.Text("<0>に<1>が|転校してきました!!", JClass(HumanClass[student]), People.NameOf(student));
        Speech.Narrate(news, EventPicture.Reception);
    }

    public static void StepStrayDog(int step)
    {
        if (step == DogComes)
        {
            LetDogIn();
        }
        else if (step == DogReachesStudent)
        {
            DelHuman(EventAnimaIndex);
            TargetBoxTime = 0;
            string news = Speech.Text("ノラ犬が<0>の|元に駆け寄ってきました!!", People.NameOf(EventTargetHuman));
            ShowDog(step, EventPicture.Yard, news);
        }
    }

    /// <summary>The student whom the dog has bitten comes back by itself.</summary>
    public static void SendToHospital(int student)
    {
        HumanData[student][PersonData.WeeksAway] = WeeksInHospital;
        BackToHome(student);
    }

    /// <summary>The player hears of it once a year.</summary>
    private static void RefuseTransfer(int year)
    {
        Print($"{year + 1}年への転入処理失敗　住民かクラスに空きがない");
        if (Once.AYear(YearFlag.TransferRefused))
            AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.TransferRefused, year);
    }

    private static void LetDogIn()
    {
        int student = Lots.Draw(HumanMax, People.IsStudent);
        if (student < 0)
            return;

        EventTargetHuman = student;
        EventSuccess = Rndm(2);
        EventAnimaIndex = AddHuman(-1, PersonKind.Visitor, 0, 0);
        SceneStart.PlayMusic(Music.ComicMarch);
        ShowDog(DogComes, EventPicture.Gate, LT("た、大変です!!|近所のノラ犬が校内に|迷い込んで来ました。"));
    }

    private static void ShowDog(int step, int picture, string text)
    {
        (FormX, FormPageNow) = (step, 2);
        EventAnime = EventAnimeMode = EventTime = 0;
        Speech.Narrate(text, picture, WindowId.StrayDog);
    }
}
