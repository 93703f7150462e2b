using Engine.Scenes;

namespace system.tapjoy.ui;

/// <summary>The service that sells video adverts and offers, and pays the player in its currency. It is a component of a scene
/// object of its own, and a desktop build comes without one. Calls are answered by later notices on the main thread.</summary>
public interface IOfferSdk
{
    const string ObjectName = "OfferSdk";

    event Action Connected, ConnectFailed;

    event Action<IPlacement> RequestSucceeded, ContentReady, ContentShown, ContentDismissed;
    event Action<IPlacement, string> RequestFailed;

    /// <summary>With the product's id.</summary>
    event Action<IPlacement, IActionRequest, string> PurchaseRequested;

    /// <summary>With the item's id and how many.</summary>
    event Action<IPlacement, IActionRequest, string, int> RewardRequested;

    /// <summary>With the currency's name and the balance.</summary>
    event Action<string, int> Awarded, BalanceTold, Spent;

    /// <summary>With the currency's name and the amount.</summary>
    event Action<string, int> Earned;

    event Action<string> AwardFailed, BalanceFailed, SpendFailed, VideoFailed;
    event Action VideoStarted, VideoCompleted;

    /// <summary>Null in a build without adverts.</summary>
    static IOfferSdk? Find() => Scene.Find(ObjectName)?.Get<IOfferSdk>();

    bool IsConnected { get; }

    /// <summary>Lets the device receive push notifications; blank when the account has none.</summary>
    string PushKey { get; }

    void Connect(string key);

    IPlacement MakePlacement(string name);

    void AskForBalance();

    /// <summary>Calls are answered in their order.</summary>
    void Spend(int amount);

    /// <summary>Tells the player, in the service's own way, what has been earned.</summary>
    void ShowEarnings();
}

/// <summary>A place in the game for which the service has content.</summary>
public interface IPlacement
{
    string Name { get; }

    bool HasContent { get; }

    void Request();

    void Show();
}

/// <summary>Something that content asks of the game.</summary>
public interface IActionRequest
{
    void Complete();
}
