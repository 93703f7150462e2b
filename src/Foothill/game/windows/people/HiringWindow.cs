using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The applicants for a seat in the staff room <c>BillIndex</c>, one at a time. <c>List</c> holds their residents;
/// <c>StatusX</c> is the one shown, whom <c>ZyuminIndex</c> follows.</summary>
internal sealed class HiringWindow : GameWindow
{
    private const string CampusIsFull =
        "新しい教員の候補を探したのですが、システムのオブジェクト数が限界なために雇用できませんでした。/あまり使われない施設や森林などを撤去すると再び雇用できるようになります。";

    private static readonly string[] Greetings =
    [
        "ありがとうございます!!|<0>を立派な学校にするよう頑張ります。",
        "どうも、わたしの経験を生かして<0>の生徒を立派に成長させて見せます。",
        "これからよろしくお願いします。/<0>にはどんな生徒さんがいるか、今から楽しみです。",
        "ありがとうございます。精いっぱい働きますので、よろしくお願いします。",
        "わたしが来たからには学力の水準が20%くらいアップすること間違いないかもしれません!!",
        "よろしくお願いします。生徒に愛されるような教師になるよう頑張ります!!",
    ];

    /// <summary>By the resident's id.</summary>
    private static readonly Dictionary<int, string> OwnGreetings = new()
    {
        [154] = "グワァンバリグワグワ、グォロシグワグワシマス!!|(がんばりますので、よろしくお願いします!!)",
        [155] = "はじめまして、私の力で<0>が世界的な名門学院になるといいですね。",
        [156] = "わたしが来たからにはバナナ農園の開発に力を入れて頂きたい。/え、そんなものは無いって…？/…/それは残念ですね。",
        [157] = "やあ、見つけてくれてありがとう。/わたしが就任した暁には生徒達の学力が大幅ｱｯﾌﾟの可能性があるかもしれません。/今後もモリブプラザをよろしくお願いします。",
    };

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    /// <summary>From the staff room's window: the deputy head looks for applicants and reports; the window follows when
    /// there are some.</summary>
    public static void Open()
    {
        Hiring.FindApplicants();
        ObjecIndex = Objects.FirstFree();
        if (ObjecIndex < 0)
        {
            AddKaiwa(LT(CampusIsFull), WindowId.Facility);
        }
        else if (ListMax == 0)
        {
            AddKaiwa(LT("新しい教員の候補を探したのですが、残念ながら見つかりませんでした…"), WindowId.Facility);
        }
        else
        {
            SaveForm(WindowId.Facility);
            StatusX = StatusY = FormTime = FormY = FormPageNow = 0;
            AddKaiwa(LT("新しい教員の候補者を探したところ、<0>名の応募がありました!!", ListMax), WindowId.Hiring);
        }
    }

    public override void Update(SubForm host)
    {
        Cursor.WrapAcross(ref StatusX, ListMax);
        if (Cursor.Back())
            GoBack();
        else if (Cursor.Select())
            Hire(ZyuminIndex);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        int resident = ZyuminIndex = List[StatusX];
        Card.DrawFrame(g, LT(ListMax > 1 ? "教員の新規採用" : "教員採用"), StatusX, ListMax);
        Card.DrawStillPanel(g);
        Card.DrawHeading(g, Speech.NameOfResident(resident));
        Portrait.DrawAtHome(g, resident, ZyuminFace[resident], ZyuminBody[resident]);
        Marks.DrawTeaching(g, resident);
        DrawFacts(g, resident);
        Card.DrawButton(g, LT("採用する"), 88, 197, 64);
    }

    /// <summary>Outside Japanese a job's name takes a line of its own.</summary>
    private static void DrawFacts(Graphics g, int resident)
    {
        const int Left = 112, Right = 212;
        Card.DrawFact(g, LT("給料"), YEN(ZyuminKyuyo[resident]), Left, Right, Jp ? 104 : 97);
        g.Left(LT("前職"), Left, Jp ? 130 : 116, Blue);
        g.Right(ZyuminFrom[resident], Right, 130, Dark, Right - Left);
    }

    private static void Hire(int resident)
    {
        if (Facilities.FreeSeat(BillIndex) < 0)
        {
            AddKaiwa(LT("職員室に空きがありません。|新しい職員を雇うには、今いる人を解雇しましょう。"), WindowId.Hiring);
            return;
        }

        string greeting = OwnGreetings.GetValueOrDefault(ZyuminPoint[resident], Greetings[Rndm(Greetings.Length)]);
        if (AddHuman(ZyuminPoint[resident], ZyuminSyurui[resident], BillIndex, 0) >= 0)
        {
            Speaker.Resident(resident, Speech.Text(greeting, SchoolName), WindowId.None);
            return;
        }

        GoBack();
        AddKaiwa(LT(CampusIsFull), WindowId.Facility);
    }

    private static void GoBack()
    {
        ModeForm = WindowId.Facility;
        LoadForm(WindowId.Facility);
    }
}
