/*
 * Sets the contract of a ranking whose entries are found by rank or by name and which remembers
 * attacked names; lookups can also take a callback.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>
/// T is a reference type, so T? is a nullable reference and callers must check for null.
/// </summary>
public interface IRanking<T> where T : class, IRankItem
{
    long MaxRank { get; set; }
    void AddRank(T? entry);
    void Attack(string name);
    bool HasAttacked(string name);
    T? GetRank(long rank);
    T? SearchForEntry(string searchString, Action<T?>? callback);
    void ResetModel();
    bool TryGetRank(long rank, Action<T?>? callback, out T? entry);
    bool TryGetRank(string name, Action<T?>? callback, out T? entry);
}
