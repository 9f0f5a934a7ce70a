namespace KestroGames.PracticeWorld;

/// <summary>A decided battle, and the messages that let the client replay it.</summary>
sealed record Battle(FightType Type, IReadOnlyList<Duel> Duels, Spoils Spoils)
{
    const int RoundVersion = 2;

    readonly IReadOnlyList<Fighter> waiting = [];

    public Battle(FightType type, Duel duel, Spoils spoils) : this(type, [duel], spoils) { }

    public Battle(FightType type, Chain chain, Spoils spoils) : this(type, chain.Duels, spoils) => waiting = chain.Waiting;

    /// <summary>The number of the background, where the kind of fight has several.</summary>
    public int Place { get; init; }

    /// <summary>The floor or stage, where the kind of fight has them.</summary>
    public int Level { get; init; }

    /// <summary>Whom both sides fight for: two guilds, or the owners of pets.</summary>
    public (Party Left, Party Right)? Groups { get; init; }

    /// <summary>A result of another type in place of the spoils, such as a fortress's.</summary>
    public AComplexDataType? Result { get; init; }

    public bool Won => Spoils.Won;

    public IEnumerable<(string Name, string Value)> Messages
    {
        get
        {
            yield return ("fightversion", Wire.Number(RoundVersion));
            for (int number = 1; number <= Duels.Count; number++)
            {
                var duel = Duels[number - 1];
                string ending = Duels.Count == 1 ? "" : Digits(number);
                yield return ("fightheader" + ending, Wire.Record(Header(duel, number)));
                yield return ("fight" + ending, Wire.Raw(string.Join('/', duel.Rounds.Select(Digits))));
                yield return ("winnerid" + Digits(number), Wire.Raw(Digits(duel.Winner.ID)));
            }
            yield return ("fightresult", Wire.Record(Result ?? Reward));
            // Sent also when it is empty: only beside it does the result show a key or an egg that was found.
            yield return ("battlerewarditem", Spoils.Item == null ? Wire.Numbers() : Wire.Items(Spoils.Item));
            if (Groups is var (left, right)) yield return ("fightgroups", Wire.Raw($"{Digits(left.ID)},{Digits(right.ID)},{left.Name},{right.Name}"));
            if (waiting.Count > 0) yield return ("fightadditionalplayers", Wire.Raw(string.Join(',', Listed.Select(Entry))));
        }
    }

    battlerewardDataType Reward => new()
    {
        won = Spoils.Won ? 1 : 0,
        gold = Spoils.Coins,
        exp = Spoils.Experience,
        coins = Spoils.Mushrooms,
        honor = Spoils.Honor,
        grouphonor = Spoils.GuildHonor,
        rankold = Spoils.OldRank,
        ranknew = Spoils.NewRank,
    };

    /// <summary>In some kinds of battle the client takes the first of the list for the last winner, if they look alike.</summary>
    IEnumerable<Fighter> Listed =>
        Type is FightType.Battle or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld ? waiting.Prepend(Duels[^1].Winner) : waiting;

    fightersDataType Header(Duel duel, int number) => new()
    {
        // Only in an attack does the replay show pets on both sides.
        fighttype = (long)(Type == FightType.PetsDefend ? FightType.PetsAttack : Type),
        fightsubtypelevel = Level,
        fightpicindex = Place,
        fightnumber = number,
        header = [duel.Left.Header, duel.Right.Header],
    };

    /// <summary>A person by name, a monster by number, a unit of a fortress with its place in its troop.</summary>
    string Entry(Fighter fighter)
    {
        if (!fighter.IsMonster) return fighter.Name;
        var (number, total) = fighter.Troop;
        return Type.IsFortAttack() ? string.Join('_', Digits(fighter.Monster), Digits(number), Digits(total)) : Digits(fighter.Monster);
    }

    static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>A guild or a player that a side belongs to.</summary>
    public readonly record struct Party(long ID, string Name);
}
