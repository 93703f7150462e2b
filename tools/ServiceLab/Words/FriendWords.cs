/*
 * Opens the screens about friends, and fills the simulator with people to meet there. Words made
 * by Screen go straight to one type of FriendForm with a made-up friend, while "friends" and
 * "suggestion" let MyFriend decide what is shown. Open makes the form inside Lab.Work and then
 * shows it. "company" changes the simulator directly, so it ends by having the game fetch its list
 * again.
 */
using form;
using ServiceSimulator;
using surface;
using system;
using system.form;
using static system.form.FriendForm;

namespace ServiceLab.Words;

/// <summary>The way to the friends as a player takes it, and each of their screens by itself, about somebody made up.</summary>
internal static class FriendWords
{
    public static readonly Word[] All =
    [
        new("friends",        "the nickname, then the list",                    () => Open(() => Data.GetCurrentForm())),
        new("company",        "gives the player two friends and two requests",  () => Lab.Work(AddCompany)),
        new("bonus",          "the offer that is due, if any",                  () => Data.UpdatePlayTime()),
        new("suggestion",     "the card of a suggested player",                 () => Open(Suggest)),
        Screen("name",            "the first nickname",         TYPE_INPUT_NAME),
        Screen("rename",          "another nickname",           TYPE_RENAME),
        Screen("list",            "the friends",                TYPE_FRIEND_LIST),
        Screen("search",          "the search for an id",       TYPE_SEARCH),
        Screen("apply",           "whether to send a request",  TYPE_APPLY),
        Screen("applied",         "a request was sent",         TYPE_APPLY_CONFIRM),
        Screen("approve",         "somebody's request",         TYPE_APPROVE),
        Screen("approved",        "a request was approved",     TYPE_APPROVE2),
        Screen("refuse",          "whether to refuse it",       TYPE_REFUSE),
        Screen("delete",          "whether to part",            TYPE_REFUSE2),
        new("error",          "a message in two parts", () => Lab.Show(MakeErrorMsgForm(MorivText.LT("通信に失敗しました"), "404"))),
        Screen("about",           "what friends are",           TYPE_ABOUT_FRIEND),
        Screen("play-bonus",      "the offer for play time",    TYPE_PLAY_BONUS1),
        Screen("play-receipt",    "its receipt",                TYPE_PLAY_BONUS2),
        Screen("friend-bonus",    "the offer for new friends",  TYPE_NEW_FRIEND_BONUS1),
        Screen("friend-receipt",  "its receipt",                TYPE_NEW_FRIEND_BONUS2),
    ];

    private static MyFriend Data => MyFriend.GetInstance();

    /// <summary>
    /// The word is made once with the table, but its form anew at each use, because the inner
    /// function runs only then. All of these screens get the same friend and the same value.
    /// </summary>
    private static Word Screen(string name, string meaning, int type) => new(name, meaning, () => Open(() =>
        new FriendForm(type) { friend_ = new Friend("1", "Hanako", Friend.STATE_APPLY, 754, 0), value1_ = 12 }));

    /// <summary>
    /// The function is called inside the work and not before it, since finding the form or a
    /// suggested player can need the network.
    /// </summary>
    private static void Open(Func<FormBase> make) => Lab.Work(() => Lab.Show(make()));

    /// <summary>Only in the lab's own simulator. The player gets a nickname too, and one stranger is left to find.</summary>
    private static void AddCompany()
    {
        // The players are added to the simulator's own objects, which are out of reach when the
        // server runs elsewhere.
        if (Lab.Simulator is not { } simulator)
            return;
        // A nickname that the player already has is kept; "Taro" is only for a player without one.
        if (!Data.CheckRegistFriend())
            Data.SetFriendName("Taro");
        // The player is registered before the lookup by user id, so the simulator has somebody to
        // tie the others to.
        Data.CgiRegistFriend(Data.GetFriendName(), -1);
        Player me = simulator.Players.ByUserId(Lab.Client.GetUserId())!;
        (string Name, int Minutes, bool IsFriend)[] company =
            [("さくら", 754, true), ("Maximiliane", 6125, true), ("<0><br>けん", 31, false), ("Ann", 2, false)];
        foreach ((string name, int minutes, bool isFriend) in company)
        {
            Player other = simulator.Players.Add(name, minutes);
            // A wish from one side is a request, and wishes from both sides make a friendship. The
            // first two in the list get both and become friends; the last two wish alone and stay
            // as requests.
            simulator.Friends.Wish(other, me);
            if (isFriend)
                simulator.Friends.Wish(me, other);
        }

        // There is no wish in either direction here, so this player is neither a friend nor a
        // request and can still be searched for or suggested.
        simulator.Players.Add("Noah", 98);
        Data.RefreshFriendList();
    }

    /// <summary>
    /// The form is made only when a player was found, since the card draws that player and leads to
    /// the request for the same one.
    /// </summary>
    private static FormBase Suggest() =>
        Data.UpdateRandomFriend() ? new CardForm() : SubForm.MakeDialog(MorivText.LT("見つかりませんでした"));

    /// <summary>Holds the card as a title screen would: choosing it leads to the request.</summary>
    private sealed class CardForm() : MyFormBase(FORMID_FRIEND)
    {
        public override bool Init()
        {
            base.Init();
            SetSoftLabel(main.AppData.SOFT_NONE, main.AppData.SOFT_MODORU);
            return true;
        }

        public override bool Update()
        {
            if (Cursor.Select())
                Push(Data.GetCurrentForm(Data.GetRandomFriend()));
            // Without Back this is true and Pop is not called. With Back, the result is that of
            // Pop.
            return !Cursor.Back() || Pop();
        }

        public override void Draw(Graphics g)
        {
            // The pattern fits only an array of exactly four numbers. For null or another length
            // there is no touch area, so nothing can be tapped where no card was drawn.
            if (DrawRandomFriend(g, view_.GetGameWidth() / 2, 110) is [var x, var y, var width, var height])
                GameView.AddTouch(g, GameView.ID_DLGCMD, x, y, width, height);
        }

        public override bool Finish() => true;
    }
}
