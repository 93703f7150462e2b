using data;
using form;
using online;

namespace main;

/// <summary>The game as the framework runs it: starts everything up, runs the forms in every frame, and turns whatever fails in
/// a frame into a message, an entry in the error log and an orderly end.</summary>
public partial class Main : IApplication
{
    private const int ViewWidth = 240, ViewHeight = 280;
    private const int FrameRate = 20, UnlimitedRate = 120, FastRate = 400, SlowRate = 2;

    public Main()
    {
        SetReadyAd(false);
        Init(this);
    }

    public static Main GetInstance() => (Main)GetCurrentApp();

    public override FormManagerBase GetFormManager() => FormManager.GetInstance();

    protected override void OnCreate()
    {
        base.OnCreate();
        AppPlugin.Init(Language.Get(), Config.PRINT);
        SetViewport(ViewWidth, ViewHeight);
        Starter.CreateGlobalScript();
        Globals.Instance.MStarter.StartRoutine(StreamingData.GetInstance().LoadBanWordData());
        Globals.Instance.MStarter.StartRoutine(LarkinForZuzezo.GetInstance().FirstTimeCopyStorage());
        system.tapjoy.MyTapjoy.ConnectEarly();

        var data = AppData.GetInstance();
        Canvas.GetInstance().SetBackground(Graphics.GetColorOfRGB(0, 0, 0));
        FormManager.GetInstance().ChangeCurrentForm(data.frmBoot_, false);
        LoadTexts();
    }

    protected override void OnUpdate()
    {
        var canvas = Canvas.GetInstance();
        var forms = FormManager.GetInstance();
        try
        {
            ReadyAdverts();
            forms.SetTargetFps(FrameRate);
            forms.Execute();
            UpdateJingle();

            // These reach the machine only: the forms ask for their own rate again in the next frame.
            if (Config.FPS_UNLIMITED)
                forms.SetTargetFps(UnlimitedRate);
            if (Config.DEBUG && Config.DEBUG_FAST && canvas.CheckKeyState(Canvas.KEY_4))
                forms.SetTargetFps(FastRate);
            if (Config.DEBUG && Config.DEBUG_SLOW && canvas.CheckKeyState(Canvas.KEY_ASTERISK))
                forms.SetTargetFps(SlowRate);
            Engine.Host.FrameRate = forms.GetTargetFps();
        }
        catch (NotPermitException error)
        {
            EndWithoutPermission(error);
        }
        catch (Exception error)
        {
            EndAfter(error);
        }
    }

    /// <summary>Drawing never ends the game.</summary>
    protected override void OnDraw()
    {
        try
        {
            FormManager.GetInstance().OnDraw();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    protected override void OnStop()
    {
        if (GetFormManager().GetDownForm() is GameForm game && game.IsAlive())
            game.KeepSchool();
    }

    protected override void OnSuspend() => analytics.AnalyticsTracker.DispatchPageView();

    protected override void OnResume()
    {
    }

    protected override void OnDestroy() => AppPlugin.Finish();

    /// <summary>The advert unit follows the language, which is known from the first frame on.</summary>
    private static void ReadyAdverts()
    {
        if (GetReadyAd())
            return;
        Config.AD_UNIT_ID = MyFormBase.IsJapanese_LanguageCode ? MyConfig.AD_UNIT_ID_JA : MyConfig.AD_UNIT_ID_EN;
        SetReadyAd(true);
    }

    /// <summary>Puts the packaged captions and texts in place of the built-in ones, where there are any.</summary>
    private static void LoadTexts()
    {
        JarInflater? jar = null;
        try
        {
            jar = new JarInflater(RecordStore.ReadRecord(AppData.RS_RESOURCE, AppData.RSRES_XLS));
            if (StringUtil.LoadStringArray(jar, "softkey.txt") is { } captions)
                Language.SetSoftLabelTable(Array.ConvertAll(captions, SplitRow));
            if (StringUtil.LoadStringArray(jar, "text.txt") is { } texts)
                Language.SetTextTable(Array.ConvertAll(texts, static row => SplitRow(StringUtil.Replace(row, "\\n", "\n"))));
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        finally
        {
            jar?.Close();
        }
    }

    private static string[] SplitRow(string row) => StringUtil.Split(row, "\t", false, false, false);
}
