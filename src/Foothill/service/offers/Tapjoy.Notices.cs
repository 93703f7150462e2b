namespace system.tapjoy.ui;

/// <content>What the wrapper does with each notice of the service.</content>
public partial class Tapjoy
{
    /// <summary>The service's own offer wall, which no form of the game waits for.</summary>
    private const string BuiltInOfferwall = "offerwall_unit";

    /// <summary>Amounts that are in the balance already, while the service has yet to confirm that it gave them up.</summary>
    private readonly Queue<int> spending_ = [];

    // The connection.

    protected virtual void HandleOnConnectSuccess()
    {
        Print("[Tapjoy] HandleOnConnectSuccess");
        Init();
    }

    protected virtual void HandleOnConnectFailure() => Print("[Tapjoy] HandleOnConnectFailure");

    // Content.

    protected virtual void HandlePlacementRequestSuccess(IPlacement placement)
    {
        if (!placement.HasContent)
        {
            Print("[Tapjoy] No content available for " + placement.Name);
            offerState_ = OfferState.Failed;
            return;
        }

        Print("[Tapjoy] Content available for " + placement.Name);
        if (IsOwn(placement) && !IsTooLate(placement))
            offerState_ = OfferState.Disp;
        else if (!IsOwn(placement) && placement.Name == BuiltInOfferwall)
            placement.Show();
    }

    protected virtual void HandlePlacementRequestFailure(IPlacement placement, string error)
    {
        Print("[Tapjoy] HandlePlacementRequestFailure");
        Print($"[Tapjoy] Request for {placement.Name} has failed because: {error}");
        offerState_ = OfferState.Failed;
    }

    protected virtual void HandlePlacementContentReady(IPlacement placement)
    {
        Print("[Tapjoy] HandlePlacementContentReady");
        if (!placement.HasContent)
            Print("[Tapjoy] no content");
        else if (!IsTooLate(placement))
            placement.Show();
    }

    protected virtual void HandlePlacementContentShow(IPlacement placement)
    {
        Print("[Tapjoy] HandlePlacementContentShow");
        IsShowing = true;
    }

    protected virtual void HandlePlacementContentDismiss(IPlacement placement)
    {
        Print("[Tapjoy] HandlePlacementContentDismiss");
        (offerState_, IsShowing) = (OfferState.None, false);
        if (!movieOnly_)
            CallBalance();
    }

    protected virtual void HandleOnPurchaseRequest(IPlacement placement, IActionRequest request, string productId)
    {
        Print("[Tapjoy] HandleOnPurchaseRequest");
        request.Complete();
    }

    protected virtual void HandleOnRewardRequest(IPlacement placement, IActionRequest request, string itemId, int quantity)
    {
        Print("[Tapjoy] HandleOnRewardRequest");
        request.Complete();
    }

    protected virtual void HandleVideoStart() => Print("[Tapjoy] HandleVideoStarted");

    protected virtual void HandleVideoError(string status)
    {
        Print("[Tapjoy] HandleVideoError, status: " + status);
        IsShowing = false;
    }

    protected virtual void HandleVideoComplete() => Print("[Tapjoy] HandleVideoComplete");

    // The currency.

    protected virtual void HandleAwardCurrencyResponse(string currencyName, int balance) =>
        Print($"[Tapjoy] HandleAwardCurrencySucceeded: currencyName: {currencyName}, balance: {balance}");

    protected virtual void HandleAwardCurrencyResponseFailure(string error) =>
        Print("[Tapjoy] HandleAwardCurrencyResponseFailure: " + error);

    /// <summary>Moves what the service holds into the game's own balance.</summary>
    protected virtual void HandleGetCurrencyBalanceResponse(string currencyName, int balance)
    {
        Print($"[Tapjoy] HandleGetCurrencyBalanceResponse: currencyName: {currencyName}, balance: {balance}");
        if (balance < 0)
            return;
        AddBalance(balance);
        spending_.Enqueue(balance);
        sdk_!.Spend(balance);
    }

    protected virtual void HandleGetCurrencyBalanceResponseFailure(string error) =>
        Print("[Tapjoy] HandleGetCurrencyBalanceResponseFailure: " + error);

    protected virtual void HandleSpendCurrencyResponse(string currencyName, int balance)
    {
        Print($"[Tapjoy] HandleSpendCurrencyResponse: currencyName: {currencyName}, balance: {balance}");
        spending_.TryDequeue(out _);
    }

    /// <summary>The service still holds the amount and will tell of it again, so it must not stay in the balance.</summary>
    protected virtual void HandleSpendCurrencyResponseFailure(string error)
    {
        Print("[Tapjoy] HandleSpendCurrencyResponseFailure: " + error);
        if (spending_.TryDequeue(out int amount))
            SubBalance(amount);
    }

    protected virtual void HandleEarnedCurrency(string currencyName, int amount)
    {
        Print($"[Tapjoy] HandleEarnedCurrency: currencyName: {currencyName}, amount: {amount}");
        sdk_!.ShowEarnings();
    }

    private bool IsOwn(IPlacement placement) => placement.Name == offerwallName_ || placement.Name == movieName_;

    /// <summary>The player has been told that the request failed, and is playing on.</summary>
    private bool IsTooLate(IPlacement placement) => IsOwn(placement) && offerState_ == OfferState.Failed;

    private void Subscribe(IOfferSdk sdk)
    {
        sdk.RequestSucceeded += HandlePlacementRequestSuccess;
        sdk.RequestFailed += HandlePlacementRequestFailure;
        sdk.ContentReady += HandlePlacementContentReady;
        sdk.ContentShown += HandlePlacementContentShow;
        sdk.ContentDismissed += HandlePlacementContentDismiss;
        sdk.PurchaseRequested += HandleOnPurchaseRequest;
        sdk.RewardRequested += HandleOnRewardRequest;
        sdk.Awarded += HandleAwardCurrencyResponse;
        sdk.AwardFailed += HandleAwardCurrencyResponseFailure;
        sdk.BalanceTold += HandleGetCurrencyBalanceResponse;
        sdk.BalanceFailed += HandleGetCurrencyBalanceResponseFailure;
        sdk.Spent += HandleSpendCurrencyResponse;
        sdk.SpendFailed += HandleSpendCurrencyResponseFailure;
        sdk.Earned += HandleEarnedCurrency;
        sdk.VideoStarted += HandleVideoStart;
        sdk.VideoFailed += HandleVideoError;
        sdk.VideoCompleted += HandleVideoComplete;
    }

    private void Unsubscribe(IOfferSdk sdk)
    {
        sdk.RequestSucceeded -= HandlePlacementRequestSuccess;
        sdk.RequestFailed -= HandlePlacementRequestFailure;
        sdk.ContentReady -= HandlePlacementContentReady;
        sdk.ContentShown -= HandlePlacementContentShow;
        sdk.ContentDismissed -= HandlePlacementContentDismiss;
        sdk.PurchaseRequested -= HandleOnPurchaseRequest;
        sdk.RewardRequested -= HandleOnRewardRequest;
        sdk.Awarded -= HandleAwardCurrencyResponse;
        sdk.AwardFailed -= HandleAwardCurrencyResponseFailure;
        sdk.BalanceTold -= HandleGetCurrencyBalanceResponse;
        sdk.BalanceFailed -= HandleGetCurrencyBalanceResponseFailure;
        sdk.Spent -= HandleSpendCurrencyResponse;
        sdk.SpendFailed -= HandleSpendCurrencyResponseFailure;
        sdk.Earned -= HandleEarnedCurrency;
        sdk.VideoStarted -= HandleVideoStart;
        sdk.VideoFailed -= HandleVideoError;
        sdk.VideoCompleted -= HandleVideoComplete;
    }
}
