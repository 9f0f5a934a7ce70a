namespace KestroGames.PracticeWorld;

/// <summary>Forces what would take days to happen, and lets answers go wrong. The chat's developer words arrive here too.</summary>
public sealed class Control
{
    readonly Realm realm;
    readonly GameServer games;
    readonly Lock gate;

    internal Control(Realm realm, GameServer games, Lock gate)
    {
        this.realm = realm;
        this.games = games;
        this.gate = gate;
        realm.Blessings = new Blessings(realm);
    }

    /// <summary>Whether new heroes begin with the comics and a guided expedition. Without that they begin with quests.</summary>
    public bool GuidesNewcomers { get => realm.GuidesNewcomers; set => realm.GuidesNewcomers = value; }

    /// <summary>Off: deeds are counted, but no achievement comes of them, with its dialog and its points.</summary>
    public bool GrantsAchievements { get => realm.GrantsAchievements; set => realm.GrantsAchievements = value; }

    /// <summary>Whether strangers write and invite of their own accord, and gifts arrive. At first not in worlds where chance repeats itself.</summary>
    public bool SendsPostUnasked { get => realm.SendsPostUnasked; set => realm.SendsPostUnasked = value; }

    /// <summary>Whether events, weekends and seasons come by the date. At first not in worlds where chance repeats itself.</summary>
    public bool FollowsCalendar { get => realm.HasCalendar; set => realm.HasCalendar = value; }

    /// <summary>On: no letter is shown, and what it would ask holds at once.</summary>
    public bool ConfirmsLetters { get => realm.Post.ConfirmsAtOnce; set => realm.Post.ConfirmsAtOnce = value; }

    /// <summary>Asked at each command how many milliseconds its answer takes, if no fault is ordered for it; null for a fast line.</summary>
    public Func<int>? Slowness { get => games.Faults.Slowness; set => games.Faults.Slowness = value; }

    /// <summary>What players can lose, in all worlds: their characters, what these wear and carry, and the potions that work.</summary>
    public IReadOnlyList<Belonging> Belongings
    {
        get
        {
            lock (gate) return [.. realm.Heroes.SelectMany(Belonging.Of)];
        }
    }

    /// <param name="command">A command's name, a path of the account service, or "*" for the next one of any name.</param>
    /// <param name="number">Milliseconds of a late answer, an HTTP status, or a login count.</param>
    /// <param name="text">The text of a refusal.</param>
    public void Fail(string command, FaultKind kind, int number = 0, string text = "", int times = 1)
    {
        lock (gate) games.Faults.Add(command, new Fault(kind, number, text), times);
    }

    /// <summary>Whether a fault that was ordered for this command still waits for it.</summary>
    public bool WillFail(string command)
    {
        lock (gate) return games.Faults.Has(command);
    }

    /// <summary>Does what "/bless" does in the chat, for the character that logged in last; false for a word that nobody knows.</summary>
    public bool Bless(string word, long number = 0) => games.LastHero != null && With(me => realm.Blessings.Give(me, word, number));

    /// <summary>Looks at or changes the character that logged in last, as a command would.</summary>
    internal T With<T>(Func<Hero, T> act)
    {
        lock (gate)
        {
            if (games.LastHero is not { } hero) throw new InvalidOperationException("Nobody is logged in.");
            var result = act(hero);
            hero.Review();
            realm.Ledger.Commit();
            return result;
        }
    }
}
