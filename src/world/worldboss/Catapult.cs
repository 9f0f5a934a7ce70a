namespace KestroGames.PracticeWorld;

/// <summary>A rented catapult. It wears out only while the character is on the tower.</summary>
sealed class Catapult
{
    /// <summary>Seconds that were left when it last came to rest.</summary>
    public long Durability { get; set; } = WorldBoss.MaxCatapultDurationInSeconds;
    /// <summary>When it falls apart; 0 while it rests.</summary>
    public long End { get; set; }
    public List<CatapultUpgrade> Slots { get; set; } = [];
    /// <summary>Each is the next step of its kind. The last ones stay on show when all is sold.</summary>
    public CatapultUpgrade[] Offers { get; set; } = [];

    public bool IsSoldOut => Slots.Count(slot => slot.IsFinished) == WorldBoss.UpgradeSlotsPerCatapult;

    public static Catapult Rent(Siege siege)
    {
        var catapult = new Catapult();
        catapult.Restock(siege.Me.Realm.Random);
        if (siege.Shift != null) catapult.Start(siege.Me.Realm.Now);
        return catapult;
    }

    public long SecondsLeft(long now) => End == 0 ? Durability : End - now;

    public void Start(long now) => End = now + Durability;

    public void Rest(long moment) => (Durability, End) = (End - moment, 0);

    public void Fit(CatapultUpgrade upgrade)
    {
        int slot = Slots.FindIndex(upgrade.IsLike);
        if (slot < 0) Slots.Add(upgrade);
        else Slots[slot] = upgrade;
    }

    /// <summary>While a slot is free, at least one offer is of a new kind. The last kinds are offered several times.</summary>
    public void Restock(Random random)
    {
        if (IsSoldOut) return;
        CatapultUpgrade[] next = [.. Slots.Where(slot => !slot.IsFinished).Select(slot => slot with { Step = slot.Step + 1 })];
        CatapultUpgrade[] others = [.. CatapultUpgrade.Kinds.Where(HasRoomFor)];
        random.Shuffle(next);
        random.Shuffle(others);
        var stock = others.Length == 0 ? next : [.. next.Take(WorldBoss.UpgradesInStore - 1), .. others.DistinctBy(kind => kind.Effect)];
        Offers = [.. Enumerable.Range(0, WorldBoss.UpgradesInStore).Select(place => stock[place % stock.Length])];
    }

    /// <summary>With several winches no time would be left between two shots.</summary>
    public bool HasRoomFor(CatapultUpgrade kind) => Slots.Count < WorldBoss.UpgradeSlotsPerCatapult
        && !Slots.Exists(slot => slot.IsLike(kind) || (slot.Effect == kind.Effect && kind.Effect == WbUpgradeEffectType.AttackSpeed));
}
