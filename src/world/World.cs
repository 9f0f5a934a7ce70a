namespace KestroGames.PracticeWorld;

/// <summary>
/// The game worlds, the account service, the streaming service and the content server that the program carries inside itself. Everything is kept in one
/// file; an answer leaves only when what it tells has been stored.
/// </summary>
public sealed class World : IDisposable
{
    /// <summary>Hosts with this ending can never lie outside the machine.</summary>
    public const string HostEnding = ".varnquist.invalid";

    readonly Lock gate = new();
    readonly Store store;
    readonly GameServer games;
    readonly AccountService accounts;
    readonly PartnerServer partners;
    readonly PostOffice post;
    bool isClosed;

    /// <param name="file">Where the state is kept; empty for a world that ends with the program.</param>
    /// <param name="seed">Makes chance repeat itself.</param>
    public World(string file = "", int? seed = null)
    {
        store = new Store(file);
        var realm = new Realm(store, seed);
        games = new GameServer(realm);
        accounts = new AccountService(realm, games.Faults);
        partners = new PartnerServer(realm, games.Faults);
        post = realm.Post;
        Control = new Control(realm, games, gate);
    }

    /// <summary>Raised on the thread of the request that wrote it.</summary>
    public event Action<ServiceLetter>? LetterSent;

    /// <summary>What a developer or a test may force.</summary>
    public Control Control { get; }

    /// <summary>What was wrong with the file when it was opened.</summary>
    public DataTrouble Trouble => store.Trouble;

    /// <summary>Answers every request to the worlds and to the account service, one at a time.</summary>
    /// <exception cref="StoreFailure">The disk refuses; the request has changed nothing.</exception>
    public WebAnswer Handle(WebRequest request)
    {
        string host = new Uri(request.Address).Host;
        if (host == BuildSettings.StreamingHost) return StreamingService.Handle(request);
        lock (gate)
        {
            if (isClosed) return WebAnswer.Failed("no connection");
            if (host == Partners.Host) return partners.Handle(request);
            var answer = host == BuildSettings.AccountHost || host == BuildSettings.TestAccountHost ? accounts.Handle(request) : games.Handle(request);
            foreach (var letter in post.Collect()) LetterSent?.Invoke(letter);
            return answer;
        }
    }

    /// <summary>Leaves everything in the file itself, and a copy beside it.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            if (isClosed) return;
            isClosed = true;
            games.Close();
            store.Dispose();
        }
    }
}
