using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using form;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>Lays out every article and talk in English, with a long name for the school.</summary>
public partial class EnglishTalkTests : WindowStage
{
    private const string LongName = "Wembley Meadows";
    private const int HeadlineWidth = 136;

    private readonly SortedSet<string> faults_ = [];
    private readonly HashSet<string> words_ = [.. Words(LongName), .. Rows("*").SelectMany(row => Words(row[1]))];
    private readonly List<string> shown_ = [];

    [Fact]
    public void EveryTextIsTranslatedKeepsItsWordsWholeAndEndsASentenceOnEachPage()
    {
        School(English, students: 2);
        SchoolName = LongName + "\b";
        int student = HumanIndex, teacher = Array.IndexOf(HumanSyurui, PersonKind.Teacher);
        EventCall[EventFlag.LastSchoolEvent] = ZyugyoPointIndex[54];
        EventCall[EventFlag.FirstTransferStudent] = student;

        ShowNumberedTalks(student, teacher);
        ShowCalendar(student);
        ShowExams();
        ShowFacilities();
        Show(CallEndPointUp);

        // A row whose words never appeared has not been tested.
        string all = string.Join(' ', shown_.SelectMany(Words));
        faults_.UnionWith(
            from row in Rows("events")
            where !Place().Split(row[1]).All(piece => all.Contains(string.Join(' ', Words(piece))))
            select $"never shown: {row[1]}");
        Assert.True(faults_.Count == 0, string.Join('\n', faults_));
    }

    private void ShowNumberedTalks(int student, int teacher)
    {
        for (int number = 0; number < 60; number++)
        {
            if (number is <= ArticleId.LastSpot or >= ArticleId.TenStudents)
                Show(EventKind.Newspaper, number, number is ArticleId.RichGraduate or ArticleId.VeryRichGraduate ? 9 : student);
            Show(EventKind.Tutorial, number, student);
            Show(EventKind.Subsidy, number);
            Show(EventKind.DeputyHeadTalk, number, 1);
        }

        ObjecGenkai = 1;
        Show(EventKind.DeputyHeadTalk, DeputyHeadTalkId.TransferRefused);

        HumanBill[student] = HumanHome[student];
        foreach ((Dice dice, int careerId) in new[]
            { (Dice.Lowest, CareerId.Nurse), (Dice.Highest, CareerId.Nurse), (Dice.Lowest, CareerId.FirstRateUniversity) })
        {
            (Rnd, HumanDream[student]) = (dice, (sbyte)DreamPointIndex[careerId]);
            foreach (int talk in new[] { 0, 1, 2, 5 })
                Show(EventKind.PersonTalk, talk, student);
        }

        HumanBill[student] = -1;
        Show(EventKind.PersonTalk, PersonTalkId.NewCareer, student);
        foreach (int talk in new[] { 3, 4, 7 })
            Show(EventKind.PersonTalk, talk, teacher);
        for (int residentId = 150; residentId <= 157; residentId++)
            Show(EventKind.PersonTalk, PersonTalkId.Application, ZyuminPointIndex[residentId]);
        for (int offer = 0; offer < OfferMax; offer++)
            Show(EventKind.Invitation, offer, student);
    }

    private void ShowCalendar(int student)
    {
        for (int step = 0; step < 3; step++)
        {
            Show(EventKind.TermEnd, step);
            Show(EventKind.StrayDog, 0, step);
            Show(EventKind.SizeUp);
        }

        Show(EventKind.TransferStudent);
        Show(EventKind.GameEnd);

        foreach ((int week, int term) in new[] { (13, Term.First), (200, Term.Second) })
        {
            (TimeDay, GakuenSeason) = (week, term);
            Show(EventKind.EntranceCeremony);
            Show(EventKind.SchoolEvent);
            Show(EventKind.Graduation);
        }

        foreach ((sbyte status, sbyte costume) in new (sbyte, sbyte)[] { (20, 0), (20, 1), (0, 0) })
        {
            Array.Fill(HumanStatus, status);
            Array.Fill(HumanKigae, costume);
            ZyugyoZikkoIndex = EventCall[EventFlag.LastSchoolEvent];
            Show(EventKind.SchoolEvent, 1);
        }

        Array.Fill(HumanClass, (sbyte)21);
        Show(EventKind.CareerExam);
        Show(EventKind.Graduation);
        SchoolHumanMax = [0, 0];
        Show(EventKind.EntranceCeremony);
        Show(EventKind.SchoolEvent);
        HumanIndex = student;
    }

    private void ShowExams()
    {
        foreach ((short score, int term) in new (short, int)[] { (0, 0), (50, 0), (50, 1), (90, 2), (30, 2) })
        {
            GakuenSeason = term;
            foreach (short[] scores in ZyuminKamokuNow)
                Array.Fill(scores, score);
            Show(EventKind.ExamResult);
            Show(CallSikenNext);
        }
    }

    private void ShowFacilities()
    {
        KentikuFire[KentikuPointIndex[FacilityId.Pool]][0] = 50;
        for (KentikuIndex = 0; KentikuIndex < KentikuMax; KentikuIndex++)
            Show(() => CallKentikuSetumei(0));
        BillIndex = GakuenBillTeacher;
        BillSenmon[BillIndex][0] = 1;
        Show(() => CallKentikuSetumei(1));
    }

    private void Show(int kind, int first = 0, int second = 0) => Show(() =>
    {
        Array.Clear(EventMode);
        AddEvent(kind, first, second);
        DoEvent();
    });

    private void Show(Action speak)
    {
        (ModeForm, KaiwaMax, KaiwaName, NewsTitle, EventCaption) = (WindowId.None, 0, "", "", "");
        Array.Clear(MessageTime);
        speak();

        string[] lines = KaiwaLine[..KaiwaMax];
        string[] beside = [KaiwaName, NewsTitle, MyFormBase.LT(EventCaption), .. MessageText.Where((_, i) => MessageTime[i] > 0)];
        shown_.AddRange([.. lines, .. beside]);
        faults_.UnionWith(lines.Concat(beside).Where(text => !text.All(char.IsAscii)).Select(text => $"untranslated: {text}"));
        faults_.UnionWith(lines.Where(IsBroken).Select(line => $"broken word: {line}"));
        if (new Font().StringWidth(NewsTitle) > HeadlineWidth)
            faults_.Add($"too wide: {NewsTitle}");

        int pageLength = ModeForm switch { WindowId.Caption => 6, WindowId.Conversation => 4, _ => 3 };
        foreach (string[] page in lines.Chunk(pageLength))
        {
            string text = string.Join('|', page).TrimEnd('|');
            if (text == "" || (page[^1] != "" && lines[^1] != page[^1] && !".!?\"".Contains(text[^1])))
                faults_.Add($"overfull or empty page: {text} in \"{lines[0]}\"");
        }
    }

    private bool IsBroken(string line) =>
        line is [' ' or '!' or '?' or ',' or ':', ..] or ['.'] || !words_.IsSupersetOf(Words(line));

    private static IEnumerable<string> Words(string text) => Word().Matches(text).Select(word => word.Value);

    private static IEnumerable<string[]> Rows(string file, [CallerFilePath] string here = "") =>
        Directory.GetFiles(Path.Combine(Path.GetDirectoryName(here)!, "../../../../data/text"), file + ".tsv")
            .SelectMany(File.ReadLines).Select(line => line.Split('\t'));

    [GeneratedRegex("[A-Za-z']+")]
    private static partial Regex Word();

    [GeneratedRegex("<[0-9]>")]
    private static partial Regex Place();
}
