namespace KestroGames.PracticeWorld;

/// <summary>The day's opponent of the hero's pets, and which elements have been at him.</summary>
sealed class PetDuels : Part
{
    /// <summary>Percent on the hits of an element against the one that it gets the better of.</summary>
    const int Advantage = 25;

    /// <summary>Each gets the better of the next, and the last of the first.</summary>
    static readonly PetType[] Circle = [PetType.Water, PetType.Fire, PetType.Earth, PetType.Light, PetType.Shadow];

    /// <summary>None until the hero has pets.</summary>
    public PetTeam? Opponent { get; set; }

    public bool[] HasAttacked { get; set; } = new bool[Breed.Elements];
    public long NextFight { get; set; }

    public PetTeam Own(PetType element) => new(Me.ID, element, Me.Pets.LevelsOf(element));

    /// <summary>A stranger with pets about as good as the hero's middling element, so that some duels can be won and some cannot.</summary>
    public PetTeam FindRival()
    {
        const double Weakest = 0.85, Spread = 0.2;
        var random = Me.Realm.Random;
        int stranger = Me.Realm.Population(Me.World).Near(Math.Max(Me.Character.Level, StrangePets.SureLevel), 1, random)[0];
        int[] middling = Breed.AllElements.Select(Me.Pets.LevelsOf).OrderBy(levels => levels.Sum()).ElementAt(Breed.Elements / 2);
        double share = Weakest + Spread * random.NextDouble();
        int[] levels = [.. middling.Select(level => Math.Min(Me.Pets.LevelLimit, (int)Math.Round(level * share)))];
        if (levels.Sum() == 0) levels[0] = 1;
        return new PetTeam(stranger, (PetType)random.Next(Breed.Elements), levels);
    }

    /// <summary>Fights it out between the hero's team and a stranger's, and moves the hero's honour.</summary>
    public Battle Fight(PetTeam attackers, PetTeam defenders)
    {
        var chain = new Chain([.. Fighters(attackers, defenders).Select(pet => pet.OnHeroSide())], [.. Fighters(defenders, attackers)], Me.Realm.Random);
        var kennel = Me.Pets;
        bool isAttack = attackers.Owner == Me.ID;
        var stranger = Me.Realm.Population(Me.World).Find((isAttack ? defenders : attackers).Owner)!;
        bool won = chain.LeftWon == isAttack;
        int oldRank = kennel.Rank;
        long honor = Arena.Stake(kennel.Honor, stranger.Pets.Honor, won);
        kennel.Honor += honor;
        var own = new Battle.Party(Me.ID, Me.Character.Name);
        var other = new Battle.Party(stranger.ID, stranger.Name);
        var spoils = new Spoils(won) { Honor = honor, OldRank = oldRank, NewRank = kennel.Rank };
        return new Battle(isAttack ? FightType.PetsAttack : FightType.PetsDefend, chain, spoils) { Groups = isAttack ? (own, other) : (other, own) };
    }

    public override void NewDay()
    {
        Array.Clear(HasAttacked);
        Opponent = null;
    }

    public override void Renew() => Opponent = null;

    public override void Review()
    {
        if (Me.Pets.IsOpen) Opponent ??= FindRival();
    }

    /// <summary>The weakest first.</summary>
    IEnumerable<Fighter> Fighters(PetTeam team, PetTeam against)
    {
        int bonus = Circle[(Array.IndexOf(Circle, team.Element) + 1) % Circle.Length] == against.Element ? Advantage : 0;
        return from breed in Breed.Of(team.Element)
               let level = team.Levels[breed.Place]
               where level > 0
               orderby level
               select (team.Owner == Me.ID ? Me.Pets.Fighter(breed) : breed.Fighter(level)) with { DamageBonus = bonus };
    }
}

partial class Hero
{
    public PetDuels PetDuels => Part<PetDuels>();
}
