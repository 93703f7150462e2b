using ServiceSimulator.Scripts;

namespace ServiceSimulator;

/// <summary>All of the maker's servers in one: it knows a script by its file name, whatever host and folder it was asked at.
/// One request is answered at a time. A new group of scripts gets a file in Scripts and a place in the constructor.</summary>
public sealed class Service
{
    private readonly Lock oneAtATime_ = new();
    private readonly Dictionary<string, Script> scripts_;
    private readonly Dictionary<string, Queue<Func<Reply, Reply>>> spoilers_ = [];
    private readonly List<Request> requests_ = [];

    public Service()
    {
        Accounts = new Accounts(Players);
        Friends = new Friends(Players);
        GameData = new GameData(Players);
        Script[] all =
        [
            .. Accounts.Scripts, .. Friends.Scripts, .. GameData.Scripts, .. new Scores(Players).Scripts,
            .. new Backups(Players).Scripts, .. new Common(Players).Scripts, .. Lineup.Scripts,
            new("batch.php", Batch),
            new("trouble", OrderTrouble, IsScrambled: false),
        ];
        scripts_ = all.ToDictionary(script => script.Name);
    }

    /// <summary>Tells the script's name and its reply.</summary>
    public event Action<string, Reply>? Answered;

    public Players Players { get; } = new();
    public Accounts Accounts { get; }
    public Friends Friends { get; }
    public GameData GameData { get; }
    public Lineup Lineup { get; } = new();

    /// <summary>The requests for a script that passed the checks so far.</summary>
    public Request[] RequestsFor(string script)
    {
        lock (oneAtATime_)
            return [.. requests_.Where(request => request.Script == script)];
    }

    /// <summary>Spoils the next reply of a script. The request is carried out all the same, as when a reply is lost.</summary>
    public void Spoil(string script, Trouble trouble) => Spoil(script, reply => reply.Spoilt(trouble));

    /// <summary>Replaces the next reply of a script.</summary>
    public void Spoil(string script, Func<Reply, Reply> change)
    {
        lock (oneAtATime_)
        {
            spoilers_.TryAdd(script, []);
            spoilers_[script].Enqueue(change);
        }
    }

    /// <param name="body">What was posted, with its end mark.</param>
    public Reply Answer(string address, byte[]? body)
    {
        lock (oneAtATime_)
            return Answer(address, body, hasEndMark: true);
    }

    private Reply Answer(string address, byte[]? body, bool hasEndMark)
    {
        string name = Request.ScriptOf(address);
        Reply reply = scripts_.TryGetValue(name, out Script? script) ? Run(script, address, body, hasEndMark) : Reply.NotFound;
        if (spoilers_.TryGetValue(name, out Queue<Func<Reply, Reply>>? changes)
            && changes.TryDequeue(out Func<Reply, Reply>? change))
            reply = change(reply);
        Answered?.Invoke(name, reply);
        return reply;
    }

    private Reply Run(Script script, string address, byte[]? body, bool hasEndMark)
    {
        try
        {
            Request request = script.IsScrambled ? Request.Checked(address, body, hasEndMark) : Request.Plain(address, body);
            requests_.Add(request);
            return script.Answer(request);
        }
        catch (Refusal refusal)
        {
            return Reply.Refused(refusal);
        }
        catch (Exception error) when (error is FormatException or OverflowException or EndOfStreamException)
        {
            return Reply.Refused(new Refusal(Refusal.WrongValue, error.Message));
        }
    }

    private Reply Batch(Request request)
    {
        var body = new Reader(request.Body);
        var replies = new List<byte[]>();
        for (int left = body.Number(); left > 0; left--)
        {
            string address = body.Text();
            byte[]? posted = body.Block();
            if (Request.ScriptOf(address) == request.Script)
                throw new Refusal(Refusal.WrongValue, "A batch within a batch");
            replies.Add(Answer(address, posted, hasEndMark: false).Body);
        }

        return Reply.Parts(replies);
    }

    private Reply OrderTrouble(Request request)
    {
        if (!Enum.TryParse(request["kind"], ignoreCase: true, out Trouble trouble))
            throw new Refusal(Refusal.WrongValue, "No such trouble");
        Spoil(request["script"], trouble);
        return Reply.Ok();
    }
}

/// <param name="Name">The file name, without its folder.</param>
/// <param name="Answer">Throws a <see cref="Refusal"/> for a request that it does not grant.</param>
/// <param name="IsScrambled">Its query comes scrambled and with check values.</param>
public sealed record Script(string Name, Func<Request, Reply> Answer, bool IsScrambled = true);
