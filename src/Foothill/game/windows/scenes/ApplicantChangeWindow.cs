using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Plays the change <c>NinkiHenka</c> in the chart of applicants, and applies it when the player goes on to the window
/// <c>HenkaBackForm</c>.</summary>
internal sealed class ApplicantChangeWindow : GameWindow
{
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
        Popularity.ApplyChange();
        ModeForm = HenkaBackForm;
    }

    public override void Animate(SubForm host)
    {
        if (FormTime == 1)
        {
            Popularity.TrimChange();
            SoundPlay(1, Popularity.PendingSum < 0 ? Effect.Disappointed : Effect.Gain);
        }

        if (FormTime > ApplicantChart.Settled)
            FormUnload = 1;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("入学希望者の変化"));
        SubForm.DrawNinki(g, 1);
        Cursor.AddAnywhere();
    }
}
