namespace ServiceSimulator.Scripts;

/// <summary>Scripts that take note of a request and have nothing to offer: no adverts, no newer list of applications, no
/// library of language packs. What they were sent can be looked up in <see cref="Service.RequestsFor"/>.</summary>
public sealed class Common(Players players)
{
    private readonly HashSet<(string File, string Hash)> templates_ = [];

    public Script[] Scripts =>
    [
        new("appli.php",        _ => Reply.Ok()),
        new("langpack.php",     LanguagePack),
        new("notification.php", Notification),
        new("banner.php",       _ => Reply.Bare("OK"),    IsScrambled: false),
        new("icon.php",         _ => Reply.Bare("EMPTY"), IsScrambled: false),
        new("collect",          _ => Reply.Bare(""),      IsScrambled: false),
    ];

    /// <summary>A template is asked for until it has come.</summary>
    private Reply LanguagePack(Request request)
    {
        if (request["mode"] == "check")
            return Reply.Ok(templates_.Contains((request["file"], request["hash"])) ? "0" : "1");
        if (request["mode"] == "set")
            templates_.Add((request["file"], request["hash"]));
        return Reply.Ok();
    }

    private Reply Notification(Request request) => request["mode"] == "send" && players.ByFriendId(request["to_friendid"]) is null
        ? throw new Refusal(Refusal.WrongValue, request.Say("見つかりませんでした", "Nobody was found."))
        : Reply.Ok();
}
