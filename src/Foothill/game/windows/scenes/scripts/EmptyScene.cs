using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Stands in for what has no scene: it only says that the thing is over.</summary>
internal sealed class EmptyScene : SceneScript
{
    public override bool IsOver => true;

    public override void SetUp(SubForm host)
    {
        if (GyouziIndex >= 0 || ZyugyoIndex >= 0)
            SceneCaption.Show(host, LT("<0>が終了しました", GyouziIndex >= 0 ? GyouziName[GyouziIndex] : ZyugyoName[ZyugyoIndex]));
    }

    public override void Close()
    {
        EventStringCenter = 0;
        if (ZyugyoIndex >= 0)
            SpecialLessonWindow.Reopen();
    }
}
