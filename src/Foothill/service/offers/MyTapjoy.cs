using Engine.Scenes;
using system.tapjoy.ui;

namespace system.tapjoy;

/// <summary>The game's account with the offer service: videos, and no offer wall.</summary>
public class MyTapjoy : Tapjoy
{
    public const string? OFFEREALL_NAME = null;
    public const string MOVIEAD_NAME = "PlayAd";

    private const string MainObject = "Main";

    private bool isInScene_;

    public MyTapjoy() : this(OFFEREALL_NAME)
    {
    }

    /// <summary>For an account that has an offer wall too.</summary>
    public MyTapjoy(string? offerwallName) : base(SDK_KEY, offerwallName, MOVIEAD_NAME, true)
    {
    }

    private static string SDK_KEY => Settings.Current.Adverts.OfferKey;

    /// <summary>Registers the wrapper at the first call. Where there is a service, it connects from the next frame on.</summary>
    public static new MyTapjoy GetInstance()
    {
        var wrapper = (MyTapjoy)(instance_ ?? new MyTapjoy());
        if (!wrapper.isInScene_ && IOfferSdk.Find() is not null)
        {
            wrapper.isInScene_ = true;
            (Scene.Find(MainObject) ?? new SceneObject(MainObject) { SurvivesSceneChange = true }).Add(wrapper);
        }

        return wrapper;
    }

    /// <summary>Called when the game starts, so that the connection stands before the first advert is due.</summary>
    public static void ConnectEarly()
    {
        if (IOfferSdk.Find() is not null)
            GetInstance();
    }
}
