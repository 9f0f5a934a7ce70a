namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Seconds of adventure left today.</summary>
    [Word] void Thirst(Hero me, long seconds) => me.Tavern.Thirst = (int)Math.Clamp(seconds, 0, Tavern.FullThirst);

    /// <summary>Beers drunk today.</summary>
    [Word] void Beers(Hero me, long number) => me.Tavern.Beers = (int)Math.Clamp(number, 0, Tavern.BeersADay);

    /// <summary>Something for the backpack.</summary>
    [Word] void Item(Hero me, long number) => me.Bags.TryStore(Forge.Any(realm.Random, me.Character.Class, me.Character.Level));
}
