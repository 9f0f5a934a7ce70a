namespace KestroGames.PracticeWorld;

/// <summary>What all worlds share: the stored state, the clock and chance.</summary>
sealed class Realm
{
    const long LongestSkip = 3650L * Balance.Day;

    readonly Random random;
    readonly Dictionary<(string World, int ID), Hero> heroes = [];
    readonly Dictionary<string, Population> populations = [];

    /// <param name="seed">Makes chance repeat itself.</param>
    public Realm(Store store, int? seed)
    {
        random = seed is { } number ? new Random(number) : Random.Shared;
        HasCalendar = SendsPostUnasked = seed == null;
        Ledger = new Ledger(store);
        OtherServices = new(Ledger);
    }

    public Ledger Ledger { get; }

    /// <summary>Whether the <see cref="Calendar"/> counts; worlds in which chance repeats itself have only what is forced.</summary>
    public bool HasCalendar { get; set; }

    /// <inheritdoc cref="Control.GrantsAchievements"/>
    public bool GrantsAchievements { get; set; } = true;

    /// <inheritdoc cref="Control.GuidesNewcomers"/>
    public bool GuidesNewcomers { get; set; } = true;

    /// <inheritdoc cref="Control.SendsPostUnasked"/>
    public bool SendsPostUnasked { get; set; }

    public Random Random => random;
    public OtherServices OtherServices { get; }
    public PostOffice Post { get; } = new();
    public Blessings Blessings { get; set; } = null!;

    /// <summary>Seconds since 1970.</summary>
    public long Now => Ledger.Clock.Now;

    public long Today => Now / Balance.Day;

    /// <summary>When today ends.</summary>
    public long Midnight => (Today + 1) * Balance.Day;

    /// <summary>Moves the clock on, for good.</summary>
    public void Skip(long seconds)
    {
        Ledger.Clock.Skip(Math.Clamp(seconds, 0, LongestSkip));
        Ledger.File("", Ledger.Clock.Mark);
    }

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

    /// <summary>The players' characters of all worlds.</summary>
    public IEnumerable<Hero> Heroes =>
        from world in GameConfig.Names
        from id in Ledger.Find<Roster>(world)?.IDs.Values.ToArray() ?? []
        select Hero(world, id);

    /// <summary>Its name is free again and its account holds it no more; what it was and had stays stored, for nobody.</summary>
    public void Delete(Hero hero)
    {
        hero.Membership.Leave();
        // Accounts of older saves list some who are long deleted, and whose name is somebody else's now.
        if (Find(hero.World, hero.Character.Name) == hero) Roster(hero.World).IDs.Remove(hero.Character.Name.ToLowerInvariant());
        hero.Account?.Characters.RemoveAll(character => character.Is(hero));
    }

    /// <summary>Null when no player's character has that name there.</summary>
    public Hero? Find(string world, string name) => Roster(world).IDs.TryGetValue(name.ToLowerInvariant(), out int id) ? Hero(world, id) : null;

    /// <summary>Null when no player's character has that number there.</summary>
    public Hero? Find(string world, int id) => Roster(world).IDs.ContainsValue(id) ? Hero(world, id) : null;
}
