using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Plays the change <c>NinkiHenka</c> in the chart of applicants, and applies it when the player goes on to the window
/// <c>HenkaBackForm</c>.</summary>
internal sealed class ApplicantChangeWindow : GameWindow
{
    private const int MostApplicants = 999;

    public override bool HandlesBack => true;

    /// <summary>Comes before the window that is due, if a change waits to be shown.</summary>
    public static void OpenIfChanged()
    {
        if (!Popularity.IsChangePending)
            return;
        FormTime = 0;
        HenkaBackForm = ModeForm;
        ModeForm = WindowId.ApplicantChange;
    }

    public override void Update(SubForm host)
    {
        if (!Stage.IsDismissed())
            return;
        foreach ((int group, int sex) in ApplicantChart.Cells)
        {
            SchoolNinki[group][sex] += (short)NinkiHenka[group][sex];
            NinkiHenka[group][sex] = 0;
        }

        ModeForm = HenkaBackForm;
    }

    public override void Animate(SubForm host)
    {
        if (FormTime == 1)
            SoundPlay(1, TrimChanges() < 0 ? Effect.Disappointed : Effect.Gain);
        if (FormTime > ApplicantChart.Settled)
            FormUnload = 1;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("入学希望者の変化"));
        SubForm.DrawNinki(g, 1);
        Cursor.AddAnywhere();
    }

    /// <summary>Cuts the changes so that no count leaves its range, and answers their sum.</summary>
    private static int TrimChanges()
    {
        int sum = 0;
        foreach ((int group, int sex) in ApplicantChart.Cells)
        {
            int now = SchoolNinki[group][sex];
            sum += NinkiHenka[group][sex] = Math.Clamp(NinkiHenka[group][sex], -now, MostApplicants - now);
        }

        return sum;
    }
}
