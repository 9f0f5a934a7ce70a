/*
 * Describes a guild made up of strangers, with its honor and leader worked out once from the
 * members and its name from the id alone.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A guild of strangers.</summary>
sealed record StrangeGuild(int ID, IReadOnlyList<Stranger> Members)
{
    /// <summary>
    /// Eight beginnings and five endings make 40 names, so Population.GuildCount must not exceed
    /// 40. Id 10 takes index 1 of both: "Friends of the Quiet Goose".
    /// </summary>
    static readonly string[] First = ["Order", "Friends", "Guardians", "Heirs", "Keepers", "Brewers", "Wardens", "Admirers"];
    static readonly string[] Last = ["the Last Sandwich", "the Quiet Goose", "the Open Door", "the Third Moon", "the Polite Dragon"];

    public string Name => NameOf(ID);
    public long Honor { get; } = Members.Sum(member => member.Honor) / 10;

    /// <summary>The strongest leads.</summary>
    public Stranger Leader { get; } = Members.MaxBy(member => member.Level)!;

    /// <summary>Empty for no guild.</summary>
    public static string NameOf(int id) => id is < 1 or > Population.GuildCount ? "" : $"{First[(id - 1) % First.Length]} of {Last[(id - 1) / First.Length]}";
}
