/*
 * Builds the circus values sent to the client from the hero's Tent and Troupe. Each entry passes
 * through InTown, which gives null unless the visit kept in Tent is the one now present, so the
 * writers can use Run and Rivals without checking them.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The circus, from its announcement until it has left.</summary>
sealed class CircusSheets : Sheets
{
    /// <summary>
    /// CircusStartBattle also sends this sheet by name, before the result of an artist's fight.
    /// </summary>
    public const string ArtistPrizes = "circustrashreward";

    /// <summary>
    /// The golden ticket list is 0 0 1 0 0 1 0 0 0 1 for ranks 1 to 10. The highest rank is the
    /// number of rivals plus one for the hero.
    /// </summary>
    protected override IEnumerable<Sheet> List =>
    [
        InTown("circusevent", me => State(me.Tent)),
        InTown("circuscurrenttrashenemy", me => Enemy(me.Troupe.Artist, me.Tent.Artists)),
        InTown("circuscurrentbossenemy", me => Enemy(me.Troupe.Director, me.Tent.Director)),
        InTown("circustrashgoldenticketslist",
            _ => Wire.Numbers([.. Enumerable.Range(1, Troupe.Artists).Select(rank => Troupe.HasGoldenTicket(rank) ? 1L : 0)])),
        InTown(ArtistPrizes, me => Wire.Numbers([.. Wire.Pairs(me.Troupe.ArtistPrizes)])),
        InTown("circusbossreward", me => Wire.Numbers([.. Wire.Pairs(me.Troupe.DirectorPrizes)])),
        InTown("circusdailyrankingbrackets", _ => CircusBrackets.Daily.Sizes),
        InTown("circustotalrankingbrackets", _ => CircusBrackets.Total.Sizes),
        InTown("circusrankingmax", me => Wire.Number(me.Tent.Rivals!.IDs.Length + 1)),
        InTown("circusownrankings", me => OwnRanks(me.Tent)),
    ];

    /// <summary>Only the event's times make the client announce the circus to its screens, so they travel with every change.</summary>
    static Sheet InTown(string name, Func<Hero, string> write) => new(name, me => me.Tent.IsInTown ? write(me) : null, With: EventSheets.Status);

    /// <summary>
    /// The numbers carry no names, so their order is the format.
    /// </summary>
    static string State(Tent tent) => Wire.Numbers(tent.HasJoined ? 1 : 0, tent.Artists.Reinforcement, tent.Artists.Loot, tent.Director.Reinforcement,
        tent.Director.Loot, tent.Tickets, tent.GoldenTickets, tent.SilverCoins, tent.GoldenCoins, tent.NextTicket, tent.DayEnd);

    /// <summary>
    /// Between rounds the rank goes out as -1, while the enemy is still the last one fought.
    /// </summary>
    static string Enemy(Fighter enemy, Track track) => Wire.Numbers(enemy.Monster, enemy.Level, (int)enemy.Class, (int)enemy.Element, track.Rank);

    /// <summary>Without a coin there is no rank.</summary>
    static string OwnRanks(Tent tent) =>
        Wire.Numbers(tent.SilverCoins > 0 ? tent.DailyRanking().OwnRank : 0, tent.GoldenCoins > 0 ? tent.TotalRanking().OwnRank : 0);
}
