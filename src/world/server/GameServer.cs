using System.Text;

namespace KestroGames.PracticeWorld;

/// <summary>Runs the commands of all worlds.</summary>
sealed class GameServer(Realm realm)
{
    readonly List<Session> sessions = [];

    public Realm Realm => realm;
    public Faults Faults { get; } = new();

    /// <summary>The character that logged in last.</summary>
    public Hero? LastHero => sessions.LastOrDefault()?.Hero;

    public WebAnswer Handle(WebRequest web)
    {
        var request = GameRequest.Read(new Uri(web.Address), id => sessions.Find(session => session.CryptoID == id)?.Key);
        if (request == null) return Text("error:cryptoid not found");
        var session = sessions.Find(session => session.ID == request.Session || session.CryptoID == request.Session);

        var fault = Faults.Take(request.Command);
        if (fault?.Before(session, request.Command) is { } instead) return instead;
        try
        {
            var answer = Text(fault is { Kind: FaultKind.Refused } ? Refuse(request, session, fault.Text) : Run(request, session, web));
            // A login has only now begun the session that it loses sight of.
            return fault?.After(answer, session ?? sessions.LastOrDefault(), web) ?? answer;
        }
        catch
        {
            realm.Ledger.Undo();
            session?.Lose(web);
            throw;
        }
    }

    /// <summary>Begins a character's session and ends its former one.</summary>
    public Session Open(Hero hero)
    {
        sessions.RemoveAll(session => session.Hero == hero);
        var session = new Session(hero);
        sessions.Add(session);
        return session;
    }

    public void End(Hero hero) => sessions.RemoveAll(session => session.Hero == hero);

    /// <summary>The program ends in good order: what its client was sent has arrived.</summary>
    public void Close()
    {
        try
        {
            Confirm();
        }
        catch (StoreFailure failure)
        {
            Log.Warning($"Some notices will be told again: {failure.Message}");
        }
    }

    string Run(GameRequest request, Session? session, WebRequest web)
    {
        if (Command.Find(request.Command) is not { } command) return Refuse(request, session, "unknown command");
        if (command.NeedsSession && session == null) return "error:sessionid invalid";

        var call = new Call(this, request, command.NeedsSession ? session : null, web);
        var hero = call.Session?.Hero;
        try
        {
            Confirm();
            hero?.Settle();
            command.Run(call);
            call.Session?.Hero.Review();
            realm.Ledger.Commit();
        }
        catch (Refusal refusal)
        {
            realm.Ledger.Undo();
            // Time that has passed stays passed.
            hero?.Settle();
            realm.Ledger.Commit();
            return refusal.Document ?? Refuse(request, session, refusal.Message);
        }
        return call.Document ?? call.Preface + Write("", call.Answer());
    }

    /// <summary>Notices that have arrived stay told, whatever becomes of the command.</summary>
    void Confirm()
    {
        if (sessions.Sum(session => session.Confirm()) > 0) realm.Ledger.Commit();
    }

    /// <summary>
    /// A refused client may have written its wish into its model already, and it skips parts of this very answer: both it and the next are complete.
    /// </summary>
    string Refuse(GameRequest request, Session? session, string text)
    {
        if (session?.Hero.World != request.World || Command.Find(request.Command) is { NeedsSession: false }) return Write(text, []);
        session.Doubt();
        string answer = Write(text, Sheets.News(session, taken: new HashSet<string>()));
        session.Doubt();
        return answer;
    }

    string Write(string error, IEnumerable<(string Name, string Value)> messages)
    {
        var answer = new StringBuilder();
        if (error != "") answer.Append("error:").Append(error).Append('&');
        answer.Append(CultureInfo.InvariantCulture, $"timestamp:{realm.Now}");
        foreach (var (name, value) in messages) answer.Append('&').Append(name).Append(value);
        return answer.ToString();
    }

    static WebAnswer Text(string text)
    {
        var answer = WebAnswer.Of(text);
        answer.Headers["kg-node"] = "1";
        return answer;
    }
}
