namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Seconds of adventure left today.</summary>
    [Word] void Thirst(Hero me, long seconds) => me.Tavern.Thirst = (int)Math.Clamp(seconds, 0, Tavern.FullThirst);

    /// <summary>Beers drunk today.</summary>
    [Word] void Beers(Hero me, long number) => me.Tavern.Beers = (int)Math.Clamp(number, 0, me.Tavern.BeersADay);
}
