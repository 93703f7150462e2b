using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Celebrates that the facility type <c>KentikuIndex</c> has risen a level.</summary>
internal sealed class LevelUpWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host)
    {
        if (Stage.IsDismissed())
            ModeForm = WindowId.None;
    }

    public override void Animate(SubForm host)
    {
        if (FormTime > 25)
            FormUnload = 1;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        int level = KentikuLevel[KentikuIndex];
        Card.DrawFrame(g, LT("施設のﾚﾍﾞﾙｱｯﾌﾟ"));
        Card.DrawStillPanel(g);
        Cheering.DrawGround(g);
        FacilityPicture.Draw(g, KentikuIndex, 117, 171);
        Card.DrawHeading(g, LT("<0>が Lv.<1>になりました", $"{KentikuName[KentikuIndex]}\t{level}"));
        Cheering.DrawAroundFacility(g);

        // The two lines are uncovered from the top.
        g.SetClip(0, 164, 240, Math.Min(2 * FormTime, 60));
        g.Centre(LT("研究ﾎﾟｲﾝﾄや人への影響が"), 120, 176, WindowColours.Dark);
        g.Centre(LT(level == Facilities.TopLevel ? "最大にﾊﾟﾜｰｱｯﾌﾟしました!!" : "ﾊﾟﾜｰｱｯﾌﾟしました!!"), 120, 198, WindowColours.Blue);
        g.ClearClip();
        Stage.DrawPrompt(g, FormUnload == 1, 208);
    }
}
