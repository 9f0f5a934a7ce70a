namespace KestroGames.PracticeWorld;

/// <summary>What all worlds share: the stored state, the clock and chance.</summary>
sealed class Realm(Store store, Random random)
{
    readonly Dictionary<(string World, int ID), Hero> heroes = [];

    public Ledger Ledger { get; } = new(store);
    public Random Random => random;

    /// <summary>Seconds since 1970.</summary>
    public long Now => (long)(Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    public Roster Roster(string world) => Ledger.Part<Roster>(world);

    public Hero Hero(string world, int id)
    {
        if (!heroes.TryGetValue((world, id), out var hero)) heroes[(world, id)] = hero = new Hero(this, world, id);
        return hero;
    }

    /// <summary>Null when no player's character has that name there.</summary>
    public Hero? Find(string world, string name) => Roster(world).IDs.TryGetValue(name.ToLowerInvariant(), out var id) ? Hero(world, id) : null;
}
