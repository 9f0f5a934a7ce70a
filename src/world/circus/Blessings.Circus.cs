namespace KestroGames.PracticeWorld;

partial class Blessings
{
    const int StrongestDirector = 1000;

    [Word] void CircusTickets(Hero me, long number) => me.Give(new Reward(RewardType.CircusTickets, number - me.Tent.Tickets));
    [Word] void GoldTickets(Hero me, long number) => me.Give(new Reward(RewardType.CircusGoldenTickets, number - me.Tent.GoldenTickets));

    /// <summary>The step of the round.</summary>
    [Word] void Artist(Hero me, long rank) => me.Tent.Artists.Rank = (int)Math.Clamp(rank, 1, Troupe.Artists);

    /// <summary>From -4 to 4, for artists and director.</summary>
    [Word] void CircusLoot(Hero me, long level) => me.Tent.Artists.Loot = me.Tent.Director.Loot = (int)Math.Clamp(level, -Track.MostLoot, Track.MostLoot);

    /// <summary>His strength, in percent of the usual.</summary>
    [Word] void Director(Hero me, long percent) => me.Tent.DirectorPercent = (int)Math.Clamp(percent, 1, StrongestDirector);
}
