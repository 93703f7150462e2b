using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Plays the scene that <see cref="StartScene"/> has set, by its <see cref="SceneScript"/>. It can't be skipped:
/// <c>FormUnload</c> is 1 once it is over, and only then does select close it.</summary>
internal sealed class SceneWindow : GameWindow
{
    public override bool HandlesBack => true;

    private static string Title =>
        ZyugyoIndex >= 0 ? ZyugyoName[ZyugyoIndex] : LT(GyouziIndex < 0 && KadaiIndex >= 0 ? "課題に挑戦" : "イベント");

    public override void Update(SubForm host)
    {
        if (!Stage.IsDismissed())
            return;
        ModeForm = WindowId.None;
        SceneScript.Current.Close();
    }

    public override void Animate(SubForm host)
    {
        SceneScript script = SceneScript.Current;
        if (SceneTimeNow > 0)
            SceneTimeNow++;
        if (++SceneTime == 1)
            script.SetUp(host);
        if (SceneStringTime > 0)
            SceneStringTime--;

        for (int i = 0; i < HumanSceneMax; i++)
            new Walker(i).Play(script);

        if (script.IsOver)
        {
            FormUnload = 1;
            script.Finish(host);
        }

        script.FollowClock();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        SceneScript script = SceneScript.Current;
        Stage.DrawFrame(g, Title);
        ScenePicture.Draw(g, script);
        script.DrawFooter(host, g);
        Stage.DrawPrompt(g, FormUnload > 0);
    }
}
