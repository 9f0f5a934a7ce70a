namespace KestroGames.Varnquist.Models;

/// <summary>A ranking, fetched in windows and kept as far as it was fetched.</summary>
/// <typeparam name="TRequest">The request that fetches a window.</typeparam>
public abstract class ARanking<T, TRequest>(GameModel root) : AModel<GameModel>(root), IRanking<T>
    where T : class, IRankItem where TRequest : AHallOfFameRequest, new()
{
    const int Reach = 15;
    const int FreshSeconds = 15;
    const int MaxRequestsInFlight = 5;
    const int LongestList = 1_000_000;

    readonly List<Window> windows = [];
    readonly SortedDictionary<long, T> ranks = [];
    readonly Dictionary<string, T> ranksByName = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> attackedThisSession = [];

    /// <summary>The length of the whole ranking, as far as a list can show it.</summary>
    public virtual long MaxRank
    {
        get;
        set => field = Math.Clamp(value, 0, LongestList);
    }

    /// <summary>What was fetched, in the order of the ranks.</summary>
    protected IEnumerable<T> Known => ranks.Values;

    public virtual void AddRank(T? entry)
    {
        if (entry == null) return;
        ranks[entry.Rank] = entry;
        ranksByName[entry.Name] = entry;
        MaxRank = Math.Max(MaxRank, entry.Rank);
    }

    /// <summary>Has every entry asked for again when it is next wanted.</summary>
    public void Expire()
    {
        foreach (var entry in ranks.Values) entry.TimeStamp = 0;
    }

    /// <summary>Remembers whom the own player attacked since the login.</summary>
    public virtual void Attack(string name) => attackedThisSession.Add(name);

    /// <summary>The same, once the entry is known. The fight has moved both, and those between them: the ranks are asked for anew.</summary>
    public void MarkAttacked(string name)
    {
        if (TryGetRank(name, _ => Attack(name), out _)) Attack(name);
        ranks.Clear();
        ranksByName.Clear();
    }

    public virtual bool HasAttacked(string name) => attackedThisSession.Contains(name);
    public T? GetRank(long rank) => ranks.GetValueOrDefault(rank);
    public T? GetRank(string name) => ranksByName.GetValueOrDefault(name);

    /// <summary>True with a fresh entry. Else asks for the window around it and calls back; an old entry may be handed out meanwhile.</summary>
    public virtual bool TryGetRank(long rank, Action<T?>? callback, out T? entry)
    {
        entry = GetRank(rank);
        if (IsFresh(entry)) return true;
        SendRankRequest(rank, "", callback == null ? null : () => callback(GetRank(rank)), onlySelf: false);
        return false;
    }

    public virtual bool TryGetRank(string name, Action<T?>? callback, out T? entry)
    {
        entry = GetRank(name);
        if (name == "") return false;
        if (IsFresh(entry)) return true;
        SendNameRequest(name, callback, onlySelf: false);
        return false;
    }

    /// <summary>Asks for one entry in any case, and for none around it.</summary>
    public bool UpdatePlayerRank(string name, Action<T?>? callback, out T? entry)
    {
        entry = null;
        if (name != "") SendNameRequest(name, callback, onlySelf: true);
        return false;
    }

    /// <summary>Looks for what a player typed: a rank or a name.</summary>
    public T? SearchForEntry(string searchString, Action<T?>? callback)
    {
        T? entry;
        if (int.TryParse(searchString, NumberStyles.Integer, CultureInfo.InvariantCulture, out int rank) && rank >= 1) TryGetRank(rank, callback, out entry);
        else TryGetRank(searchString, callback, out entry);
        return entry;
    }

    /// <summary>Asks for a window, unless one that covers it is under way: then the callback waits for that one.</summary>
    public void SendRankRequest(long rank, string name, Action? callback, bool onlySelf)
    {
        if (windows.Find(open => open.Covers(rank, name)) is { } underWay)
        {
            if (callback != null) underWay.Waiting[rank] = callback;
            return;
        }
        if (ARequest.RequestCount > MaxRequestsInFlight) return;

        var (higher, lower) = onlySelf ? (0, 0) : (GetHigherRanks(rank, name), GetLowerRanks(rank, name));
        var window = new Window(rank - higher, rank + lower, name);
        if (callback != null) window.Waiting[rank] = callback;
        windows.Add(window);
        var request = new TRequest { Rank = Math.Max(0, (int)rank), Name = name, HigherRanks = higher, LowerRanks = lower };
        request.Ended = _ =>
        {
            windows.Remove(window);
            if (request.IsIgnored) return;
            foreach (var waiting in window.Waiting.Values.ToArray()) waiting();
        };
        request.Execute();
    }

    public int GetHigherRanks(long rank, string name) => IsNearTop(rank, name) ? (int)rank - 1 : Reach;
    public int GetLowerRanks(long rank, string name) => IsNearTop(rank, name) ? 2 * Reach + 1 - (int)rank : Reach;

    static bool IsNearTop(long rank, string name) => rank <= Reach && name == "";

    /// <summary>Entries carry the server's time, so that its clock also judges them.</summary>
    bool IsFresh(T? entry) => (long)Root.Server.EstimatedServerTime < entry?.TimeStamp + FreshSeconds;

    void SendNameRequest(string name, Action<T?>? callback, bool onlySelf) =>
        SendRankRequest(0, name, callback == null ? null : () => callback(GetRank(name)), onlySelf);

    public override void ResetModel()
    {
        windows.Clear();
        ranks.Clear();
        ranksByName.Clear();
        attackedThisSession.Clear();
        MaxRank = 0;
    }

    /// <summary>Ranks under way, or those around a name. The newest callback of each rank waits for them.</summary>
    sealed class Window(long first, long last, string name)
    {
        public Dictionary<long, Action> Waiting { get; } = [];

        public bool Covers(long rank, string askedName) => first <= rank && rank <= last && name.Equals(askedName, StringComparison.OrdinalIgnoreCase);
    }
}
