using System;
using System.IO;
using Engine;
using form;
using java.util;
using main;

namespace Bench.Sim;

/// <summary>The real game in an offscreen window, on the hand-driven clock and with a data folder of its own.</summary>
sealed class RunningGame : IDisposable
{
    /// <summary>Starts it and puts a full school on the screen.</summary>
    public RunningGame()
    {
        Device.DataFolder = Directory.CreateTempSubdirectory("foothill-bench-").FullName;
        Host.Clock = new HandClock();
        Host.Open(new HostOptions("bench") { Width = 720, Height = 986, Offscreen = true, Silent = true });
        Host.Add(new Main());
        do
            Host.Frame();
        while (!IsShowing<TitleForm>());

        GameForm.Rnd = new JRandom(1);
        GameForm.MapFieldIndex = FullSchool.Map;
        AppData.GetInstance().NewGame("");
        GameForm.StartNewSchool();
        FullSchool.Grow();
        FormManager.GetInstance().ChangeCurrentForm(Form, false);
        while (!IsShowing<GameForm>())
            Host.Frame();
    }

    public GameForm Form => AppData.GetInstance().frmGame_;

    public void Dispose()
    {
        Host.Close();
        Directory.Delete(Device.DataFolder, true);
    }

    private static bool IsShowing<T>() => FormManager.GetInstance().GetDownForm() is { } form && form is T && form.IsAlive();
}
