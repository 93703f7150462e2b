/*
 * Plays through the friend screens as a player would, with keys, taps and typed text, against the
 * simulated service. Begin starts the game and logs in; after that a test shows a form or lets the
 * game bring one up, and Await runs until the form of that name, or a text, is there. Screens are
 * checked by name and number, such as FriendForm:2 for the list, so the numbers must keep matching
 * the form types. Because replies arrive while the game runs, a test has to await a screen before
 * it sends the next key.
 */
using System.Linq;
using form;
using main;
using ServiceSimulator;
using surface;
using system;
using system.form;
using system.lineup;
using Tests.platform;
using Xunit;
using static system.form.FriendForm;

namespace Tests.service;

public sealed class FriendScreenTests : FriendStage
{
    private const string List = "FriendForm:2", Title = "TitleForm";

    private void Begin(string language = Japanese)
    {
        StartIn(language);
        LogIn();
    }

    private void OpenList()
    {
        Show(Friends.GetCurrentForm());
        Await(List);
    }

    [Theory]
    [InlineData(Japanese)]
    [InlineData(English)]
    [Trait("Category", "Long")]
    public void EveryScreenShowsAHarmfulNameAndCanBeLeftByKeysAndByMouse(string language)
    {
        Begin(language);
        // Markup, control characters, the separator of the friend list, 900 wide letters and the
        // largest number of minutes, all in one friend, to strain each screen's layout.
        var friend = new Friend("1", "<0><co=z>\t\n&|" + new string('W', 900), Friend.STATE_APPLY, int.MaxValue, 0);
        foreach (int type in Enumerable.Range(0, 16))
        {
            foreach (bool byMouse in (bool[])[false, true])
            {
                // The error screen needs its two texts, so it has its own maker; the other types
                // are built from the number alone.
                Show(type == TYPE_ERROR_MSG ? MakeErrorMsgForm("a", "b") : new FriendForm(type) { friend_ = friend });
                Await($"FriendForm:{type}");
                // The screens with an animation are run to its end before they are left.
                Frames(type == TYPE_APPROVE2 || type >= TYPE_PLAY_BONUS1 ? PLAY_BONUS2_END_FRAME : 0);
                // Looks for kana, kanji and half-width kana, which would betray a text without a
                // translation.
                if (language == English)
                    Assert.DoesNotContain(Texts(), text => text.Any(letter => letter is >= 'ぁ' and <= '鿿' or >= 'ｦ' and <= 'ﾟ'));
                Leave(type, byMouse);
                Await(Title);
            }
        }

        static void Leave(int type, bool byMouse)
        {
            // At an offer the second choice is taken, by Right and Return or by the second tap, so
            // that no bonus is accepted and no further screen follows.
            bool isOffer = type is TYPE_PLAY_BONUS1 or TYPE_NEW_FRIEND_BONUS1;
            if (!byMouse)
                Keys(isOffer ? "Right Return" : type <= TYPE_ERROR_MSG ? "Escape" : "Return");
            else if (isOffer || type is TYPE_APPLY or TYPE_APPLY_CONFIRM or TYPE_REFUSE or TYPE_REFUSE2)
                TapChoice(1);
            else if (type is <= TYPE_SEARCH or TYPE_APPROVE)
                TapBack();
            else
                TapArea(GameView.ID_DLGCMD);
        }
    }

    [Fact]
    public void RequestsAreAnsweredOneByOneUntilNoneIsLeft()
    {
        Begin(English);
        Player[] asking = [AddPlayer("確認"), AddPlayer("Bo"), AddPlayer("Cy")];
        OpenList();
        // The first name is shown and the other two are only counted.
        Assert.Contains("2 other(s)", Texts());
        TapChoice(4);
        Await("FriendForm:6", "確認");

        // Return takes the first choice, which accepts; Right and Return, or the second choice,
        // refuse. The next request comes up by itself each time.
        Keys("Return");
        Await("FriendForm:7");
        Frames(PLAY_BONUS_END_FRAME);
        Keys("Return");
        Await("FriendForm:6", "Bo");

        Keys("Right Return");
        Await("FriendForm:8");
        Keys("Return");
        Await("FriendForm:6", "Cy");
        TapChoice(1);
        Await("FriendForm:8");
        TapChoice(0);
        // With no request left the game goes back to the list, where the accepted player now
        // stands.
        Await(List, "確認");
        Assert.Equal([true, false, false], asking.Select(other => Service.Friends.AreFriends(Me, other)));
        Assert.Empty(Friends.applyList_);
    }

    /// <summary>Keys from the first row, and the screen that they open.</summary>
    [Theory]
    [InlineData(5, 2, "Down=8, Down Down=3, Up Up=6, Up=11")]
    [InlineData(5, 5, "Up Up=8")]
    [InlineData(7, 3, "Right Left=6, Down Down Down=8, Up Up=3, Up Up Right=3, Right Down Down=11, Right Up Up Left=8")]
    public void TheListKeepsARowForRequestsWhileThereIsRoom(int capacity, int friends, string ways)
    {
        Begin();
        Friends.FRIEND_MAX = capacity;
        // Runs one step beyond the number of friends: the last player added is no friend and
        // leaves a request.
        for (int i = 0; i <= friends; i++)
            AddPlayer("P" + i, isFriend: i < friends);
        // "Down Down=3" means: press Down twice and then Return, and FriendForm:3 must open.
        Assert.All(ways.Split(", ").Select(way => way.Split('=')), way =>
        {
            OpenList();
            FormBase list = Top!;
            Keys(way[0] + " Return");
            Assert.Equal("FriendForm:" + way[1], Top!.ToString());
            // Closes the opened screen and then the list, so that the next way starts from a fresh
            // list at its first row.
            Top.Pop();
            list.Pop();
        });
    }

    [Fact]
    public void TheArrowsTurnThePagesOfALongerList()
    {
        Begin();
        Friends.FRIEND_MAX = 7;
        OpenList();
        Keys("Up");
        Tap(217, 35);
        Assert.Contains(Texts(), text => text.EndsWith("2/2"));
        // The second page is shorter, so a row with this number may not be there to tap.
        Assert.Null(View.GetComponent(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 2));
        Screenshot("friend-pages");
    }

    [Fact]
    public void ASearchSaysWhyItLeadsNowhere()
    {
        Begin(English);
        Player other = AddPlayer("A&<1>", asks: false);
        // The player has already asked this friend, so applying again below must end with
        // "already".
        Service.Friends.Wish(Me, other);
        Show(new FriendForm(TYPE_SEARCH));
        TapArea(GameView.ID_DLGSEL, 1000 << 16 | 1);
        // The link that was opened must carry the player's own id in its text.
        Assert.Contains($"ID \"{Me.FriendId}\" to find me.\n\n", Uri.UnescapeDataString(Assert.Single(Links)));

        Search(null, "Please enter a friend's ID.");
        Search("55", "Nobody was found.");
        // The angle brackets of the name come out as full-width ones, so they cannot act as
        // markup.
        Search($"{other.FriendId}", "A&＜1＞");
        Await("SubForm", "already");
        Assert.Contains("A&＜1＞", string.Concat(Texts()));

        Keys("Return");
        // Error texts from the server with broken tags, a huge size and 100,000 letters; each must
        // still give a screen that Return closes and that leads back to FriendForm:4.
        foreach (string harmful in (string[])["<co=zz>x</co></co><0><", "<size=999999>x&<co=", new string('x', 100_000)])
        {
            Await("FriendForm:4");
            Service.Spoil("friend_apply.php", _ => Reply.Refused(new Refusal(1, harmful)));
            Keys("Return");
            // Any other screen will do, since only showing and closing it matters here.
            Await(() => Top!.ToString() != "FriendForm:4");
            Keys("Return");
        }

        void Search(string? id, string answer)
        {
            // Answers the text input while this search runs. With null the input is not opened, so
            // the search starts without an id.
            using var typing = new DialogScript(new TextAnswer(true, id ?? ""));
            if (id is not null)
                TapChoice(0);
            TapChoice(1);
            Await("", answer);
            Keys("Return");
            Frames(2);
        }
    }

    [Fact]
    public void AListThatCannotBeHadClosesWithTheUsualMessage()
    {
        Begin();
        AddPlayer("Bo", isFriend: true);
        // The last reply is well formed except for a state that is no number. Its first entry is
        // valid, yet the list must stay empty: it is taken as a whole or not at all.
        Func<Reply, Reply>[] troubles =
        [
            .. new[] { Trouble.Maintenance, Trouble.NotFound, Trouble.Empty, Trouble.Garbage, Trouble.Silence }
                .Select(trouble => (Func<Reply, Reply>)(reply => reply.Spoilt(trouble))),
            _ => Reply.Ok("1|a|3|0|0,2|b|three"),
        ];
        Assert.All(troubles, trouble =>
        {
            Service.Spoil("friend_get.php", reply =>
            {
                // A silent server gets 1 ms so that the test need not wait; for the other troubles
                // the limit is out of reach, so a slow machine cannot turn them into a timeout.
                HttpObject.TimeoutMillis = trouble(reply) == Reply.Silence ? 1 : int.MaxValue;
                return trouble(reply);
            });
            Show(new FriendForm(TYPE_FRIEND_LIST));
            Await("FriendForm:10", "ﾌﾚﾝﾄﾞは5人まで");
            HttpObject.TimeoutMillis = int.MaxValue;
            Keys("Return");
            Await(Title);
            Assert.Empty(Friends.friendList_);
        });
    }

    [Fact]
    public void BonusesAreOfferedOnceAndPaidInTheOrderOfTheFriends()
    {
        Begin();
        AddPlayer("Al", 70, isFriend: true);
        AddPlayer("Bo", 30, isFriend: true);
        Friends.RefreshFriendList();

        // New friends come first: one accepted offer, then a screen for each friend in the order
        // of the list.
        Offer("FriendForm:14", "Return");
        foreach (string name in (string[])["Al", "Bo"])
        {
            Await("FriendForm:15");
            Assert.StartsWith(name, ((FriendForm)Top!).friend_!.name_);
            Keys("Return Return");
        }

        // Declines the bonus for play time; the update that follows must leave the title alone and
        // not offer it again.
        Offer("FriendForm:12", "Left Return");
        Friends.UpdatePlayTime();
        Await(Title);

        // A new game brings the declined offer back, and accepting it uses the bonus up: 2 is
        // shown and 0 is left.
        Client.NewGame(0);
        Offer("FriendForm:12", "Return");
        Await("FriendForm:13");
        Assert.Equal((2, 0, 0), (((FriendForm)Top!).value1_, Friends.GetPlayBonus(), Friends.newFriendList_.Count));

        // UpdatePlayTime is what brings up an offer, so the title has to be there first; the
        // animation must have ended before the keys count.
        void Offer(string expected, string keys)
        {
            Await(Title);
            Friends.UpdatePlayTime();
            Await(expected);
            Frames(PLAY_BONUS_END_FRAME);
            Keys(keys);
        }
    }

    [Fact]
    public void AFirstStartAsksForTheNicknameAndTheNextOneShowsTheLineup()
    {
        StartIn(Japanese);
        // An empty service record is what makes this a first start.
        Assert.Empty(Data.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE]!);
        Service.Players.Add("Stranger");
        StartService();
        Await("FriendForm:0");
        // Return opens the input, which the script answers with the nickname; Down and Return
        // confirm it.
        using (new DialogScript(new TextAnswer(true, "たろう")))
            Keys("Return Down Return");
        Await("FriendForm:11");
        // Waits until both requests for the list are in, so that the list opened next already
        // knows the other player.
        Await(() => Client.IsStart() && Service.RequestsFor("friend_get.php").Length == 2);
        Keys("Return");
        Await(List);
        Assert.Equal(("たろう", "Stranger\b"), (Me.Name, Friends.GetRandomFriend()!.name_));

        Player first = Me;
        AddPlayer("Bo", 90, isFriend: true);
        // Acts as the end and the restart of the game: the client is dropped and must come back
        // from the saved record as the same player.
        ForgetClient();
        Start();
        StartService();
        Await(() => Top is global::system.form.LineupForm);
        // While the line-up is open the client has not finished starting; closing it lets the
        // start go on.
        Assert.Equal((first, 2, false), (Me, Friends.GetPlayBonus(), Client.IsStart()));
        byte[] record = Data.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE]!, counts = MyLineup.GetInstance().Write();
        Top!.Pop();
        Await(() => Client.IsStart());

        ForgetClient();
        // The record alone, saved while the line-up was open, must bring back the same counts.
        Client.Load(record);
        Assert.Equal(counts, MyLineup.GetInstance().Write());
        Assert.Contains((byte)1, counts[2..]);
    }

    [Fact]
    public void AnOldVersionLeadsToTheStoreAndEndsTheGame()
    {
        StartIn(English);
        // One version above the game's own is enough to ask for the update.
        Service.Accounts.LatestVersion = AppData.APPLI_VERSION + 1;
        StartService();
        Await("SubForm", "The app will be updated.");
        Keys("Return");
        Await(() => global::Engine.Host.IsQuitting);
        Assert.StartsWith(Settings.Current.Services.StoreUrl, Assert.Single(Links));
    }

    private static void StartService()
    {
        Client.Init(MorivBase.NETLEVEL_LOW);
        // Start needs its own thread, because it waits for screens that the test's thread has to
        // run and answer.
        new JThread(Client.Start).Start();
    }
}
