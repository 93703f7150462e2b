namespace moriv.vanta.form;

/// <content>Pictures of the running game for the store.</content>
public partial class FormManagerBase
{
    public delegate void OnCaptureCompleted(string[] files);

    [Pending("the screen capture")]
    public bool IsCapturing() => false;

    [Pending("the screen capture")]
    public void Capture(SurfaceBase view, string[]? captureTables = null, OnCaptureCompleted? method = null,
        bool saveToTmpDirectory = false, bool fullscreen = true) => throw new NotImplementedException();
}
