namespace KestroGames.PracticeWorld;

/// <summary>Somebody as he enters a fight: the same figures that a character sheet shows.</summary>
sealed record Fighter
{
    /// <summary>A monster's id is negative.</summary>
    public long ID { get; init; }

    public string Name { get; init; } = "";
    public int Level { get; init; } = 1;
    public Class Class { get; init; }
    public Race Race { get; init; } = Race.Human;
    public Gender Gender { get; init; } = Gender.Male;

    /// <summary>Ten parts; a monster's first is its negative id.</summary>
    public long[] Face { get; init; } = new long[10];

    /// <summary>Strength, dexterity, intelligence, constitution, luck, with everything that raises them.</summary>
    public long[] Attribute { get; init; } = new long[5];

    public long Life { get; init; }
    public long Armor { get; init; }
    public (int Min, int Max) Damage { get; init; } = (1, 2);

    /// <summary>Of the second weapon; nothing for those who have one hand for weapons.</summary>
    public (int Min, int Max) SecondDamage { get; init; }

    /// <summary>What the hands are seen to hold.</summary>
    public Item? Weapon { get; init; }

    public Item? Second { get; init; }

    /// <summary>Percent, on top of the double damage of a critical hit.</summary>
    public int CriticalBonus { get; init; }

    /// <summary>Percent on every hit.</summary>
    public int DamageBonus { get; init; }

    public ClassValues Values => ClassValues.Get(Class)!;
    public long Main => Attribute[(int)Values.MainAttribute];

    /// <summary>Percent, before what a class adds in a fight.</summary>
    public float CriticalChance => Stats.CriticalHit(Level, Attribute[(int)AttributeType.Luck]);

    public fightheaderDataType Header(long lifeStart) => new()
    {
        id = ID,
        name = Name,
        level = Level,
        lifemax = Life,
        lifestart = lifeStart,
        attribut = [.. Attribute.Select(points => (long?)points)],
        face = [.. Face.Select(part => (long?)part)],
        race = (long)Race,
        gender = (long)Gender,
        _class = (long)Class,
        weapon = Look(Weapon),
        shield = Look(Second),
    };

    static itemDataType? Look(Item? item) => item == null ? null : new itemDataType
    {
        type = (short)item.Type,
        picindex = (short)item.RawPicIndex,
        damagemin = item.MinDamage,
        damagemax = item.MaxDamage,
        attributtyp = [.. item.AttributeTypes.Select(code => (long?)code)],
        attributvalue = [.. item.AttributeValues.Select(value => (long?)value)],
        enchantmenttyp = (byte)item.EnchantmentType,
        enchantmentpower = item.EnchantmentPower,
    };
}
