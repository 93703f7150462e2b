/*
 * Gives the application object its life-cycle hooks and its questions about program, screen and
 * tasks. Members marked Pending answer with a fixed value, do nothing, pass the call on to JSystem
 * or JThread, or throw NotImplementedException, so look at the body before calling one. The hooks
 * at the end are for subclasses, which must supply OnUpdate and OnDraw.
 */
using System.Threading;

namespace moriv.vanta.ui;

public abstract partial class IApplication
{
    /// <summary>The Seb animations of the framework's own resource set "voruzeri.dat".</summary>
    public enum Seb
    {
        /// <summary>
        /// The numbers are written out so that a change in the order of the names does not alter
        /// them.
        /// </summary>
        ButtonLanguage = 0,
        ConnectingBg = 1,
        ConnectingAnim = 2,
        Balloon = 3,
    }

    [Pending("life-cycle")] public void Terminate() => throw new NotImplementedException();
    [Pending("life-cycle")] public bool IsTermination() => false;
    /// <summary>
    /// Always null here, so a caller has to be ready for that.
    /// </summary>
    [Pending("life-cycle")] public ResourceManager? GetResource() => null;
    [Pending("life-cycle")] public string GetDataPath() => throw new NotImplementedException();
    /// <summary>
    /// This count and the two times below stay 0; do not divide by them.
    /// </summary>
    [Pending("life-cycle")] public int GetTotalFrames() => 0;
    [Pending("life-cycle")] public long GetRenderTime() => 0;
    [Pending("life-cycle")] public long GetUpdateTime() => 0;
    [Pending("life-cycle")] public string GetSourceURL() => throw new NotImplementedException();
    [Pending("life-cycle")] public static string? GetProperty(string key) => JSystem.GetProperty(key);
    /// <summary>
    /// This and the two answers below are constant, so code that asks them never sees the window
    /// hidden or out of focus.
    /// </summary>
    [Pending("life-cycle")] public bool Visibe() => true;
    [Pending("life-cycle")] public bool Focus() => true;
    [Pending("life-cycle")] public bool HasWindowFocus() => true;
    [Pending("life-cycle")] public bool IsRendering() => false;
    [Pending("life-cycle")] public bool GetRotateCheck() => false;
    /// <summary>
    /// The value is dropped: after SetRotateCheck(true), GetRotateCheck still answers false.
    /// SetReadyAd and GetReadyAd below behave alike, with true as the lasting answer.
    /// </summary>
    [Pending("life-cycle")] public void SetRotateCheck(bool check) { }
    [Pending("life-cycle")] public static void SetReadyAd(bool ready) { }
    [Pending("life-cycle")] public static bool GetReadyAd() => true;

    [Pending("screen")] public void SetViewport(int width, int height) => throw new NotImplementedException();
    /// <summary>
    /// A fixed size that does not follow the window. Each call makes a new array, so a caller may
    /// change its copy.
    /// </summary>
    [Pending("screen")] public int[] GetViewport() => [240, 280];
    [Pending("screen")] public int GetWidth() => throw new NotImplementedException();
    [Pending("screen")] public int GetHeight() => throw new NotImplementedException();
    [Pending("screen")] public int GetWidth2() => throw new NotImplementedException();
    [Pending("screen")] public int GetHeight2() => throw new NotImplementedException();
    [Pending("screen")] public float GetScaleRatio(bool forceAuto) => throw new NotImplementedException();
    [Pending("screen")] public void SetScaleRatio(float scaleRatio) => throw new NotImplementedException();
    /// <summary>
    /// Constant, since the setter below throws instead of storing a ratio.
    /// </summary>
    [Pending("screen")] public float GetResolutionScaleRatio() => 100;
    [Pending("screen")] public void SetResolutionScaleRatio(float scaleRatio) => throw new NotImplementedException();
    [Pending("screen")] public float GetHalfResolutionScaleRatio() => throw new NotImplementedException();
    /// <summary>
    /// With the line below, this describes a full battery that is not charging, whatever the
    /// machine's state.
    /// </summary>
    [Pending("screen")] public int GetBattery() => 100;
    [Pending("screen")] public bool IsBatteryCharging() => false;
    [Pending("screen")] public bool IsTablet() => false;
    [Pending("screen")] public int GetSystemBarHeight() => 0;
    [Pending("screen")] public string GetPackageName() => throw new NotImplementedException();
    [Pending("screen")] public bool IsSide() => false;
    [Pending("screen")] public int GetOrientation() => 0;
    /// <summary>
    /// Ignored, as is ResetOrientation, so GetOrientation stays at 0.
    /// </summary>
    [Pending("screen")] public void SetOrientation(int orientation) { }
    [Pending("screen")] public bool IsAutoOrientation() => false;
    [Pending("screen")] public void ResetOrientation() { }

    [Pending("tasks")] public bool RunOnUpdate(ThreadStart start) => throw new NotImplementedException();
    [Pending("tasks")] public static void Sleep(int ms) => JThread.Sleep(ms);
    [Pending("tasks")] public bool Wait(WaitMethod wait, long interval, long timeout) => throw new NotImplementedException();
    /// <summary>
    /// Agrees with Wait above, which throws before any waiting could begin.
    /// </summary>
    [Pending("tasks")] internal bool IsWaiting() => false;

    /// <summary>
    /// The virtual hooks have empty bodies, so an override loses nothing by not calling the base
    /// method.
    /// </summary>
    protected virtual void OnCreate() { }
    protected virtual void OnStart() { }
    protected virtual void OnRestart() { }
    protected virtual void OnStop() { }
    protected virtual void OnResume() { }
    protected virtual void OnSuspend() { }
    /// <summary>
    /// These two have no default, so a concrete application does not compile without them.
    /// </summary>
    protected abstract void OnUpdate();
    protected abstract void OnDraw();
    protected virtual void OnRender() { }
    protected virtual void OnDestroy() { }
}
