namespace KestroGames.PracticeWorld;

/// <summary>What all worlds share: the stored state, the clock and chance.</summary>
sealed class Realm
{
    readonly Random random;
    readonly Dictionary<(string World, int ID), Hero> heroes = [];
    readonly Dictionary<string, Population> populations = [];

    /// <summary>Time never goes back here: the program's clock may have been moved before it ended.</summary>
    /// <param name="seed">Makes chance repeat itself.</param>
    public Realm(Store store, int? seed)
    {
        random = seed is { } number ? new Random(number) : Random.Shared;
        HasCalendar = seed == null;
        Ledger = new Ledger(store, () => Now);
        if (Ledger.LastCommit > Now) Clock.Advance(TimeSpan.FromSeconds(Ledger.LastCommit - Now));
    }

    public Ledger Ledger { get; }

    /// <summary>Whether weekends are special.</summary>
    public bool HasCalendar { get; }

    public Random Random => random;
    public OtherServices OtherServices { get; } = new();
    public Blessings Blessings { get; set; } = null!;

    /// <summary>Seconds since 1970.</summary>
    public long Now => (long)(Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    public long Today => Now / Balance.Day;

    public Population Population(string world)
    {
        if (!populations.TryGetValue(world, out var population) || population.Day != Today)
            populations[world] = population = new Population(this, world, Today);
        return population;
    }

    public Roster Roster(string world) => Ledger.Part<Roster>(world);

    public Hero Hero(string world, int id)
    {
        if (!heroes.TryGetValue((world, id), out var hero)) heroes[(world, id)] = hero = new Hero(this, world, id);
        return hero;
    }

    /// <summary>Its name is free again; what it was and had stays stored, for nobody.</summary>
    public void Delete(Hero hero) => Roster(hero.World).IDs.Remove(hero.Character.Name.ToLowerInvariant());

    /// <summary>Null when no player's character has that name there.</summary>
    public Hero? Find(string world, string name) => Roster(world).IDs.TryGetValue(name.ToLowerInvariant(), out var id) ? Hero(world, id) : null;

    /// <summary>Null when no player's character has that number there.</summary>
    public Hero? Find(string world, int id) => Roster(world).IDs.ContainsValue(id) ? Hero(world, id) : null;
}
