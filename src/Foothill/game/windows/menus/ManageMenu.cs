using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Leads to tasks, research and special lessons, or says why one of them is not to be had.</summary>
internal sealed class ManageMenu() : DropDownMenu(MenuButton.Manage)
{
    private static readonly Row[] All =
    [
        new("課題挑戦", static _ => OpenTasks()),
        new("施設研究", static _ => OpenResearch()),
        new("特別授業", static _ => CommonClass()),
    ];

    protected override ReadOnlySpan<Row> Rows => All;

    private static void OpenTasks()
    {
        StatusY = FormY = FormPageNow = 0;
        ScrollList.Fill(KadaiMax, static course => KadaiEnabled[course] == TaskState.SetUp);
        ModeForm = WindowId.Subjects;
        if (!Once.Take(ref HelpTalk[HelpTalkId.Tasks]))
            return;

        AddKaiwa(LT("この画面では学科ごとに用意された課題に挑戦します。/挑戦に成功すると私達がもらえる毎月の授業料がアップしていきます。/"
            + "教育レベルは学校全体で共有されて学力の向上に役立ちます。"), WindowId.Subjects);
    }

    private static void OpenResearch()
    {
        FormX = FormY = StatusX = StatusY = 0;
        ScrollList.Fill(KentikuMax, static slot => KentikuEnabled[slot] == ResearchState.Researchable);
        if (ListMax == 0)
            AddKaiwa(LT("残念ながら現在新しく研究できる施設はないようです。"), WindowId.None);
        else if (KenkyuNow < 1)
            ModeForm = WindowId.Research;
        else
            AddKaiwa(Speech.Text("現在『<0>』の研究を<1>%まで進めています。", KentikuName[KenkyuIndex], KenkyuNow * 100 / KenkyuMax),
                WindowId.None);
    }
}
