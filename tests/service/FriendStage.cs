using System.Linq;
using form;
using ServiceSimulator;
using surface;
using system;
using system.form;
using Tests.game.windows;

namespace Tests.service;

/// <summary>Base of tests that play the service's screens in the real game, against the simulator.</summary>
public abstract class FriendStage : WindowStage
{
    private readonly Simulated simulated_;

    protected FriendStage()
    {
        ForgetClient();
        simulated_ = new Simulated();
        // The hand-driven clock runs far faster than real requests do.
        HttpObject.TimeoutMillis = int.MaxValue;
    }

    protected static MorivService Client => MorivService.GetInstance();

    protected static MyFriend Friends => MyFriend.GetInstance();

    protected Service Service => simulated_.Service;

    protected Player Me => Service.Players.ByUserId(Client.GetUserId())!;

    public override void Dispose()
    {
        simulated_.Dispose();
        HttpObject.TimeoutMillis = 60_000;
        base.Dispose();
        ForgetClient();
    }

    /// <summary>Logs in under a nickname, as a player who has read what friends are.</summary>
    protected static void LogIn()
    {
        Client.Init(MorivBase.NETLEVEL_LOW);
        Friends.SetFriendName("Taro");
        Friends.friSave_.ints[FriendData.FRISAVEI_FLAG] = FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        Friends.CgiRegistFriend("Taro", 0);
    }

    protected Player AddPlayer(string name, int minutes = 0, bool asks = true, bool isFriend = false)
    {
        Player other = Service.Players.Add(name, minutes);
        other.Product = Config.PID;
        if (asks)
            Service.Friends.Wish(other, Me);
        if (isFriend)
            Service.Friends.Wish(Me, other);
        return other;
    }

    protected static void Show(FormBase screen)
    {
        FormManager.GetInstance().Push(screen);
        Frames(2);
    }

    /// <summary>Plays until a form is on top and shows a text, which one that waits for the service does not.</summary>
    protected void Await(string form, string text = "") => Await(() => Top!.IsAlive() && Top.ToString()!.StartsWith(form)
        && Texts() is var texts && !texts.Any(IsWaitingNotice) && (text == "" || texts.Any(shown => shown.Contains(text))));

    protected static void TapChoice(int choice) => TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | choice);

    protected static void ForgetClient()
    {
        MorivBase.Forget();
        FriendData.Forget();
        FriendForm.Forget();
        global::moriv.vanta.system.lineup.ui.LineupManager.Forget();
        ClockTime.Destroy();
        MatchForm.upload_ = null;
    }

    private static bool IsWaitingNotice(string text) => text.StartsWith(MorivText.LT("通信中"));
}
