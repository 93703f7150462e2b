using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The caption under a scene (<c>SceneStringMode</c>): a remark, or something about the student <c>HumanIndex</c>.
/// </summary>
internal static class SceneCaption
{
    // These stay until they are replaced.
    public const int Remark = 0, Newcomer = 1, Graduate = 2;

    // These go when their time is up.
    public const int Career = 3, Verdict = 4;

    private const int NoLimit = -1;

    /// <summary>Shows a translated remark of one or two lines.</summary>
    public static void Show(SubForm host, string remark)
    {
        (SceneStringMode, SceneStringTime, SceneStringMemo) = (Remark, NoLimit, remark);
        host.textYValue = remark.Contains('\n') ? -6 : 0;
    }

    public static void Show(int caption, int student, int frames) =>
        (SceneStringMode, SceneStringTime, HumanIndex) = (caption, frames, student);

    public static void Draw(SubForm host, Graphics g)
    {
        switch (SceneStringMode)
        {
            case Remark:
                Stage.DrawCaption(g, SceneStringMemo, 176 + host.textYValue);
                break;
            case Newcomer:
                Stage.DrawCaption(g, $"{JClass(HumanClass[HumanIndex])} {People.NameOf(HumanIndex)}", 176);
                break;
            case Graduate:
                Stage.DrawCaption(g, LT("<0> <1>\n卒業後     <2>",
                    $"{JClass(HumanClass[HumanIndex])}\t{People.NameOf(HumanIndex)}\t{DreamName[HumanDream[HumanIndex]]}"), 170);
                break;
            case Career when SceneStringTime != 0:
                DrawCareer(g, HumanDream[HumanIndex]);
                break;
            case Verdict when SceneStringTime != 0:
                bool passed = HumanGokakuDream[HumanIndex] == CareerOutcome.Passed;
                g.Centre(LT(passed ? "合格でした!!" : "不合格でした…"), 120, 176, passed ? WindowColours.BrightBlue : WindowColours.Red);
                break;
        }
    }

    /// <summary>A career that nobody of the school has reached yet is marked.</summary>
    private static void DrawCareer(Graphics g, int career)
    {
        g.Centre(People.NameOf(HumanIndex), 120, 168, WindowColours.Blue, Stage.TextRoom);
        if (DreamTempOB[career] == 0)
            g.Right(LT("初"), Jp ? 65 : 56, 184, WindowColours.Red);
        (int left, int right) = Jp ? (66, 174) : (60, 196);
        string income = TenThousands("万", DreamNenpo[career]);
        g.Left(DreamName[career], left, 184, WindowColours.Dark, right - left - g.StringWidth(income) - 2);
        g.Right(income, right, 184, WindowColours.Dark);
    }
}
