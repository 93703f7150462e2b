namespace Playtest;

/// <summary>A desktop of one language, on which links open nothing.</summary>
internal sealed class QuietMachine(bool english) : IMachine
{
    public int ScreenWidth => Engine.Host.Width;

    public int ScreenHeight => Engine.Host.Height;

    public bool Fullscreen { get; set; }

    public (string Language, string Country) Locale => english ? ("en", "US") : ("ja", "JP");

    public (int Percent, bool Charging)? Battery => null;

    public string PicturesFolder => Engine.Device.DataFolder;

    public bool OpenLink(string address) => true;
}
