namespace moriv.vanta.system;

/// <summary>The strip of the window that a banner advert takes.</summary>
[Pending("the banner")]
public class GameBanner : SurfaceBase
{
    private static GameBanner? instance_;

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    public override void Draw(Graphics g)
    {
    }

    public override bool IsGameSurface() => false;

    public override void OnTouchEvent(TouchEvent evt)
    {
    }

    public override void RotateClear()
    {
    }
}
