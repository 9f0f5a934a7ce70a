namespace KestroGames.PracticeWorld;

/// <summary>Somebody as he enters a fight: the same figures that a character sheet shows.</summary>
sealed record Fighter
{
    /// <summary>In percent: what a creature of an element adds to its hits, and keeps off from others of its kind.</summary>
    const int NativeElement = 25;

    /// <summary>Beyond all numbers of monsters: the client takes a winner with the number of the other side's monster for that monster.</summary>
    const int FirstOwnMonster = 1_000_000;

    /// <summary>Tells both sides of a duel apart, so they must differ in it. A monster's is its negative number, but see <see cref="OnHeroSide"/>.</summary>
    public long ID { get; init; }

    public string Name { get; init; } = "";
    public int Level { get; init; } = 1;
    public Class Class { get; init; }
    public Race Race { get; init; } = Race.Human;
    public Gender Gender { get; init; } = Gender.Male;

    /// <summary>Ten parts; a monster's first is its negative number.</summary>
    public long[] Face { get; init; } = new long[10];

    /// <summary>Strength, dexterity, intelligence, constitution, luck, with everything that raises them.</summary>
    public long[] Attribute { get; init; } = new long[5];

    public long Life { get; init; }

    /// <summary>Life that is lost before the fight begins.</summary>
    public long Wounds { get; init; }

    public long Armor { get; init; }
    public (int Min, int Max) Damage { get; init; } = (1, 2);

    /// <summary>Of the second weapon; nothing for those who have one hand for weapons.</summary>
    public (int Min, int Max) SecondDamage { get; init; }

    public Elements ElementalDamage { get; init; }
    public Elements SecondElementalDamage { get; init; }
    public Elements Resistance { get; init; }

    /// <summary>Of a creature of fire, ice or lightning.</summary>
    public ElementalType Element { get; private init; }

    /// <summary>What the hands are seen to hold.</summary>
    public Item? Weapon { get; init; }

    public Item? Second { get; init; }

    /// <summary>Percent, on top of the double damage of a critical hit.</summary>
    public int CriticalBonus { get; init; }

    /// <summary>Percent on every hit.</summary>
    public int DamageBonus { get; init; }

    /// <summary>Percent of a hit that is kept off beyond what the armour and its limit allow.</summary>
    public int ReductionBonus { get; init; }

    /// <summary>Who has more strikes first; between equals chance decides.</summary>
    public int Initiative { get; init; }

    public bool IsMonster => Face[0] < 0;

    /// <summary>The number of a monster's picture and name.</summary>
    public int Monster => IsMonster ? (int)-Face[0] : 0;

    /// <summary>Which of how many like monsters this one is. It travels in the face.</summary>
    public (long Number, long Total) Troop
    {
        get => (Face[1], Face[2]);
        init => Face = [Face[0], value.Number, value.Total, .. Face[3..]];
    }

    /// <summary>The same monster with an id of its own, so that a pet can meet its like.</summary>
    public Fighter OnHeroSide() => this with { ID = FirstOwnMonster + Monster };

    public long StartingLife => Math.Max(1, Life - Wounds);
    public ClassValues Values => ClassValues.Get(Class)!;
    public long Main => Attribute[(int)Values.MainAttribute];

    /// <summary>Percent, before what a class adds in a fight.</summary>
    public float CriticalChance => Stats.CriticalHit(Level, Attribute[(int)AttributeType.Luck]);

    public fightheaderDataType Header => new()
    {
        id = ID,
        name = Name,
        level = Level,
        lifemax = Life,
        lifestart = StartingLife,
        attribut = [.. Attribute.Select(points => (long?)points)],
        face = [.. Face.Select(part => (long?)part)],
        race = (long)Race,
        gender = (long)Gender,
        _class = (long)Class.ForceRealClass(),
        weapon = Look(Weapon),
        shield = Look(Second),
    };

    /// <summary>The same monster as a creature of fire, ice or lightning; its hits show it.</summary>
    public Fighter OfElement(ElementalType element)
    {
        if (element == ElementalType.None) return this;
        var rune = CharacterHelper.ElementalDamageRunes.First(type => CharacterHelper.GetRuneElement(type) == element);
        var share = Elements.Of(element, NativeElement);
        return this with
        {
            Element = element,
            ElementalDamage = share,
            Resistance = share,
            Weapon = new Item(Weapon?.Type ?? ItemType.Swoosh, Weapon?.RawPicIndex ?? 0, 0, 0, [0, 0, (int)rune], [0, 0, NativeElement]),
        };
    }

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
