/*
 * Turns strangers and heroes alike into ranking lines. Columns leaves out the rank so that
 * Page.Reply can put a list position in front, while ToString uses the stored Rank.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A line of the hall of fame.</summary>
sealed record Contender(int Rank, string Name, string Guild, int Level, long Honor, Class Class, string Flag)
{
    /// <summary>
    /// Repeats are weights: FlagOf draws evenly over the entries, so "de" comes up 2 times in 14.
    /// </summary>
    static readonly string[] european = ["de", "de", "gb", "fr", "pl", "cz", "es", "it", "nl", "hu", "se", "at", "pt", ""];
    static readonly string[] american = ["us", "us", "us", "ca", "br", "mx", "cl", "pe", ""];
    /// <summary>
    /// Must stay below the two lists it spreads, because static fields are initialised in textual
    /// order and those would still be null.
    /// </summary>
    static readonly string[] anywhere = [.. european, .. american, "jp", "kr", "au", "in", "tr"];

    /// <summary>All but the rank.</summary>
    public FormattableString Columns => $"{Name},{Guild},{Level},{Honor},{(int)Class},{Flag}";

    public static Contender Of(int rank, Stranger stranger, string world) =>
        new(rank, stranger.Name, stranger.GuildName, stranger.Level, stranger.Honor, stranger.Class, FlagOf(stranger, world));

    /// <summary>
    /// A hero's flag comes from his settings, whereas a stranger's is drawn by FlagOf.
    /// </summary>
    public static Contender Of(int rank, Hero hero) =>
        new(rank, hero.Character.Name, GuildOf(hero), hero.Character.Level, hero.Character.Honor, hero.Character.Class, hero.Settings.Flag);

    public static string GuildOf(Hero hero) => hero.Membership.Guild?.Name ?? "";

    /// <summary>One of the world's region; a few show none.</summary>
    static string FlagOf(Stranger stranger, string world)
    {
        string[] flags = GameConfig.RegionOf(world) switch
        {
            Config.WORLDS_EU => european,
            Config.WORLDS_AM => american,
            _ => anywhere,
        };
        return flags[stranger.Dice(nameof(Flag)).Next(flags.Length)];
    }

    public override string ToString() => FormattableString.Invariant($"{Rank},{FormattableString.Invariant(Columns)}");
}
