namespace KestroGames.Varnquist.Models;

/// <summary>A ranking, fetched in windows and kept as far as it was fetched.</summary>
/// <typeparam name="TRequest">The request that fetches a window.</typeparam>
public abstract class ARanking<T, TRequest>(GameModel root) : AModel<GameModel>(root), IRanking<T>
    where T : class, IRankItem where TRequest : IHallOfFameRequest
{
    /// <summary>The length of the whole ranking.</summary>
    public virtual long MaxRank { get; set; }

    public virtual void AddRank(T? entry) { } // shell

    /// <summary>Remembers whom the own player attacked since the login.</summary>
    public virtual void Attack(string name) { } // shell

    /// <summary>The same, once the entry is known.</summary>
    public void MarkAttacked(string name)
    {
        if (TryGetRank(name, _ => Attack(name), out _)) Attack(name);
    }

    public virtual bool HasAttacked(string name) => default; // shell
    public T? GetRank(long rank) => default; // shell
    public T? GetRank(string name) => default; // shell

    /// <summary>True with a fresh entry. Else asks for the window around it and calls back; an old entry may be handed out meanwhile.</summary>
    public virtual bool TryGetRank(long rank, Action<T?>? callback, out T? entry)
    {
        entry = null;
        return false; // shell
    }

    public virtual bool TryGetRank(string name, Action<T?>? callback, out T? entry)
    {
        entry = null;
        return false; // shell
    }

    public bool UpdatePlayerRank(string name, Action<T?>? callback, out T? entry)
    {
        entry = null;
        return false; // shell
    }

    public T? SearchForEntry(string searchString, Action<T?>? callback) => default; // shell
    public void SendRankRequest(long rank, string name, Action? callback, bool onlySelf) { } // shell
    public int GetHigherRanks(long rank, string name) => 15; // shell
    public int GetLowerRanks(long rank, string name) => 15; // shell

    public override void ResetModel() { } // shell
}
