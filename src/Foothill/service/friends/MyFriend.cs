/*
 * Hands the base class three friend-request texts, Japanese or English, chosen once when the
 * object is built.
 */
namespace system;

/// <summary>The friends of this game.</summary>
public class MyFriend() : FriendData(
    Language.Japanese ? "フレンド申請 ふもとの学園" : "Friend Request (Foothill School)",
    Language.Japanese
        ? "ふもとの学園for Androidをインストールして\nフレンドで\nID：「<0>」\nを探してね。\n\nDLはこっちだよ\n"
        : "Try Foothill School for Android and search for the ID \"<0>\" to find me.<br><br>You can download the app here:<br>",
    Language.Japanese
        ? "ふもとの学園for Androidで\nフレンド申請したよ!\n承認してね。"
        : "I'd like to be friends in Foothill School for Android. Please approve my request!")
{
    /// <summary>
    /// The first call creates the object, so the language must be set before it; the cast throws if
    /// instance_ already holds something other than a MyFriend.
    /// </summary>
    public static new MyFriend GetInstance() => (MyFriend)(instance_ ??= new MyFriend());

    /// <summary>Tickets buy nothing in this game.</summary>
    public override void PlayBonus(int value)
    {
    }
}
