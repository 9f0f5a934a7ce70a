namespace KestroGames.PracticeWorld;

/// <summary>The hero's pets: where their eggs come from, how far they have grown, and what they have explored.</summary>
sealed class Kennel : Part, IGivesBonuses
{
    public const int HabitatRest = Balance.Hour;

    const int FirstHonor = 100, FirstFruits = 3, AdventuresForFruit = 2;
    const int UsualLimit = 100, ExplorersLimit = 200, LevelsForPercent = 100;

    /// <summary>By breed; 0 for one that does not live here.</summary>
    public int[] Levels { get; set; } = new int[Breed.Count];

    /// <summary>Fruits eaten today, by breed.</summary>
    public int[] Eaten { get; set; } = new int[Breed.Count];

    /// <summary>Wild pets beaten, by element.</summary>
    public int[] Habitats { get; set; } = new int[Breed.Elements];

    public long NextHabitatFight { get; set; }
    public long Honor { get; set; } = FirstHonor;
    public int AdventuresWon { get; set; }

    /// <summary>The pet that was named last. Its stats travel with every change.</summary>
    public int Shown { get; set; } = 1;

    public bool IsOpen => Me.Unlocks.Has(UnlockType.PetNest);
    public int Count => Levels.Count(level => level > 0);
    public bool HasExploredAll => Habitats.All(beaten => beaten >= Breed.PerElement);
    public int LevelLimit => HasExploredAll ? ExplorersLimit : UsualLimit;

    public int Rank
    {
        get
        {
            var population = Me.Realm.Population(Me.World);
            return 1 + population.All.Count(stranger => stranger.Pets.Honor > Honor)
                + population.Heroes.Count(hero => hero.Pets.IsOpen && hero.Pets.Honor > Honor);
        }
    }

    /// <summary>Percent on the attribute of an element whose pets have so many levels together.</summary>
    public static int BonusFor(int levels) => levels / LevelsForPercent;

    public static int WildLevel(int beaten) => 5 * Math.Min(beaten + 1, Breed.PerElement) - 4;

    public int LevelOf(Breed breed) => Levels[breed.ID - 1];

    public int[] LevelsOf(PetType element) => [.. Breed.Of(element).Select(LevelOf)];

    public int BonusOf(PetType element) => BonusFor(LevelsOf(element).Sum());

    /// <summary>How many more fruits a pet takes today.</summary>
    public int Appetite(Breed breed)
    {
        int meals = Me.Celebrates(SpecialSubEvent.PetDay) ? Pets.MaxFeedsPerDayEvent : Pets.MaxFeedsPerDay;
        return LevelOf(breed) == 0 ? 0 : Math.Max(0, Math.Min(meals - Eaten[breed.ID - 1], LevelLimit - LevelOf(breed)));
    }

    public bool CanFeed(PetType element) => Me.Purse.Fruits[(int)element] > 0 && Breed.Of(element).Any(breed => Appetite(breed) > 0);

    /// <summary>A pet as it fights for the hero; the gladiator trains it too.</summary>
    public Fighter Fighter(Breed breed) =>
        breed.Fighter(Math.Max(1, LevelOf(breed))) with { CriticalBonus = (int)CalculatedStats.GetGladiatorBonus(Me.Bonuses.Gladiator) };

    /// <summary>The pet that a parameter names, if it lives here; or a refusal.</summary>
    public static Breed Own(Call call, int parameter)
    {
        var breed = new Breed(call.Int(parameter, 1, Breed.Count));
        call.Refuse(call.Me.Pets.LevelOf(breed) == 0, "this pet is not in your collection");
        call.Me.Pets.Shown = breed.ID;
        return breed;
    }

    /// <summary>Lays an egg ready where a result looks for it, unless it was found before.</summary>
    public void FindEgg(Breed breed) => Me.Unlocks.AddFirst(UnlockType.Pet, breed.ID);

    /// <summary>One wild pet flees down the drain when it is beaten, and only a solemn toilet gives it back.</summary>
    public void SearchDrain(int aura)
    {
        var breed = new Breed(PetHaunt.ToiletPet);
        if (aura >= PetHaunt.ToiletAura && Habitats[(int)breed.Element] > breed.Place) FindEgg(breed);
    }

    public void GiveFruit(PetType element, int count) => Me.Give(Fruit(element, count));

    public void AddTo(Bonuses bonuses)
    {
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++) bonuses.Attribute[(int)type] += BonusOf(type.ToPetType());
    }

    public override void NewDay() => Array.Clear(Eaten);

    public override void Open(Unlock unlock)
    {
        if (unlock.Type == UnlockType.PetNest)
        {
            foreach (var element in Breed.AllElements) Me.Unlocks.Add(UnlockType.Pet, Breed.At(element, 0).ID);
            Me.Give(new Reward(RewardType.PetMixedFruits, FirstFruits));
        }
        if (unlock is not { Type: UnlockType.Pet, ID: >= 1 and <= Breed.Count }) return;
        Shown = unlock.ID;
        Levels[Shown - 1] = Math.Max(1, Levels[Shown - 1]);
    }

    public override void Search(Finds finds)
    {
        if (!IsOpen)
        {
            if (Me.Character.Level >= Restrictions.PetsMinLevel) finds.TryAdd(UnlockType.PetNest);
            return;
        }
        var random = Me.Realm.Random;
        AdventuresWon++;
        if (AdventuresWon % AdventuresForFruit == 0) finds.Add(Fruit((PetType)random.Next(Breed.Elements), 1));
        foreach (var haunt in AboutAt(finds.Place).Where(haunt => random.Next(haunt.Odds) == 0)) finds.TryAdd(UnlockType.Pet, haunt.Pet);
    }

    public override ExpeditionMarkerType MarkExpedition(IReadOnlyList<int> places) =>
        IsOpen && places.SelectMany(AboutAt).Any() ? ExpeditionMarkerType.Egg : ExpeditionMarkerType.None;

    public override void Write(playersaveDataType save) => save.dungeonpetnextfreetry = NextHabitatFight;

    /// <summary>Whose eggs can be found at a place just now.</summary>
    IEnumerable<PetHaunt> AboutAt(int place)
    {
        var now = DateTimeOffset.FromUnixTimeSeconds(Me.Realm.Now).UtcDateTime;
        return PetHaunt.All.Where(haunt => haunt.IsAbout(place, now) && !Me.Unlocks.Found.Contains(new Unlock(UnlockType.Pet, haunt.Pet)));
    }

    Reward Fruit(PetType element, int count) => new(RewardType.Fruit1 + (int)element, count * Me.Times(SpecialSubEvent.PetDay));
}

partial class Hero
{
    public Kennel Pets => Part<Kennel>();
}
