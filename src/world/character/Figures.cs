/*
 * Turns a character's attributes, items, potions and bonuses into the figures that are shown and
 * fought with. The constructor does the main work: Raise makes each total, and life follows from
 * the total constitution. Armor, damage and the Fighter are worked out from the same inputs when
 * they are read. The two Write methods copy the results into a hero's save or a companion's
 * record. Hero.Figures collects the inputs anew at each read, so totals and life in an instance do
 * not follow later changes to the hero.
 */
namespace KestroGames.PracticeWorld;

/// <summary>
/// What attributes, class, equipment, potions and bonuses come to, by the client's formulas. Sheets and fights of heroes, companions and strangers
/// are all written from here, so they agree.
/// </summary>
sealed class Figures
{
    readonly Class own;
    readonly int level;
    readonly Item?[] slots;
    readonly Item[] worn;
    readonly IReadOnlyList<ActivePotion> potions;
    readonly Bonuses bonuses;

    /// <param name="basis">The attributes before equipment and potions.</param>
    /// <param name="slots">What is worn, by slot.</param>
    public Figures(Class own, int level, long[] basis, Item?[] slots, IReadOnlyList<ActivePotion> potions, Bonuses bonuses, bool isCompanion = false)
    {
        this.own = own;
        this.level = level;
        this.slots = slots;
        this.potions = potions;
        this.bonuses = bonuses;
        // Only the filled slots, for sums over the equipment. The slots themselves are kept as
        // well, because the place tells the first weapon from the second.
        worn = [.. slots.OfType<Item>()];
        Basis = basis;
        // Raise reads the worn items, potions and bonuses, so this must stay below their
        // assignments; life in turn needs the finished constitution. The index in the basis is
        // taken as the AttributeType, so the order of the attributes must match that enum.
        Total = [.. basis.Select((points, index) => Raise(points, (AttributeType)index, isCompanion))];
        int lifeRunes = CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureHealthBonus);
        Life = Stats.HitPoints(level, own, Total[(int)AttributeType.Constitution], bonuses.Life, PotionPower(AttributeType.Life), lifeRunes, isCompanion);
    }

    public long[] Basis { get; }
    public long[] Total { get; }
    public long Life { get; }
    /// <summary>
    /// Pieces from Armor to Belt in the enum's order carry their armor value in MinDamage; weapons
    /// and other items outside that range are left out.
    /// </summary>
    public long Armor => worn.Where(item => item.Type is >= ItemType.Armor and <= ItemType.Belt).Sum(item => (long)item.MinDamage);
    public (int Min, int Max) Damage => Range(Weapon, isSecond: false);

    /// <summary>Without id, name and looks.</summary>
    public Fighter Fighter => new()
    {
        Level = level,
        Class = own,
        Attribute = Total,
        Life = Life,
        Armor = Armor,
        Damage = Damage,
        SecondDamage = own.HasTwoWeapons() ? Range(Second, isSecond: true) : default,
        ElementalDamage = Elements.DamageOf(Weapon),
        SecondElementalDamage = Elements.DamageOf(Second),
        Resistance = Elements.ResistanceOf(worn),
        Weapon = Weapon,
        Second = Second,
        CriticalBonus = Bags.Enchantment(slots, EnchantmentType.WeaponIncreasedCritDamage) + (int)CalculatedStats.GetGladiatorBonus(bonuses.Gladiator),
        DamageBonus = bonuses.Damage,
        Initiative = Bags.Enchantment(slots, EnchantmentType.GlovesHigherInitiative),
    };

    /// <summary>
    /// Null when the slot is empty, which Range answers with unarmed damage.
    /// </summary>
    Item? Weapon => slots[Inventory.WeaponIndex];
    Item? Second => slots[Inventory.SecondWeaponIndex];
    long?[] SentBasis => [.. Basis.Select(points => (long?)points)];
    /// <summary>
    /// The save takes basis and bonus apart, and the two must add up to the total: a basis of 100
    /// and a total of 205 are sent as 100 and 105.
    /// </summary>
    long?[] SentBonus => [.. Total.Zip(Basis, (total, basis) => (long?)(total - basis))];

    public void Write(playersaveDataType save)
    {
        save.attribut = SentBasis;
        save.attributbonus = SentBonus;
        save.armor = Armor;
        save.life = Life;
        (save.damagemin, save.damagemax) = Damage;
        save.lifebonussingle = (byte)bonuses.Life;
        save.damagebonusgroup = (byte)bonuses.Damage;

        // The three potion arrays belong together by place: kind, end and power of one potion
        // stand at the same index.
        save.potiontyp = EachPotion(potion => potion.Kind);
        save.potiontime = EachPotion(potion => potion.Until);
        save.potionpower = EachPotion(potion => PotionKinds.Power(potion.Kind));

        save.item_goldforquestbonus = Runes(RuneAttributeType.AdventureGoldBonus);
        save.item_chancetofindepic = Runes(RuneAttributeType.FindEpicChance);
        save.item_qualityofitems = Runes(RuneAttributeType.BetterItemQuality);
        save.item_expforquestbonus = Runes(RuneAttributeType.AdventureXpBonus);
        save.item_lifebonus = Runes(RuneAttributeType.AdventureHealthBonus);
        save.item_damagereductionfire = Runes(RuneAttributeType.ResistanceFire);
        save.item_damagereductionice = Runes(RuneAttributeType.ResistanceIce);
        save.item_damagereductionlightning = Runes(RuneAttributeType.ResistanceThunder);
        save.item_damagereductionall = Runes(RuneAttributeType.ResistanceAll);
        // Fire, ice and lightning damage is kept apart for each weapon, unlike the runes above,
        // which are summed over everything worn.
        var first = Elements.DamageOf(Weapon);
        var second = Elements.DamageOf(Second);
        save.item_damagebonusfire = first.Fire;
        save.item_damagebonusice = first.Ice;
        save.item_damagebonuslightning = first.Lightning;
        save.item_damagebonusfire2 = second.Fire;
        save.item_damagebonusice2 = second.Ice;
        save.item_damagebonuslightning2 = second.Lightning;

        int Runes(RuneAttributeType type) => CalculatedStats.GetRuneBonus(worn, type);

        // Gives exactly PotionKinds.Active entries, with null for a place that has no potion. Were
        // there three places and one potion, the result would be its value and two nulls.
        long?[] EachPotion(Func<ActivePotion, long> value) =>
            [.. Enumerable.Range(0, PotionKinds.Active).Select(place => place < potions.Count ? value(potions[place]) : (long?)null)];
    }

    /// <summary>
    /// A companion's record gets level, class, attributes, armor and damage from here; life,
    /// potions and runes are not written to it.
    /// </summary>
    public void Write(companionDataType companion)
    {
        companion.level = level;
        companion._class = (long)own.ForceRealClass();
        companion.attribut = SentBasis;
        companion.attributbonus = SentBonus;
        companion.armor = Armor;
        (companion.damagemin, companion.damagemax) = Damage;
    }

    /// <summary>Equipment and class add points; a potion raises their sum, and the pets raise that.</summary>
    long Raise(long points, AttributeType type, bool isCompanion)
    {
        var values = ClassValues.Get(own)!;
        // Equipment counts here with its gems. The class bonus is reckoned from a second sum, in
        // which the class's values decide whether gems count.
        points += Equipment(withGems: true) + CalculatedStats.CalculateClassBonus(values, Equipment(values.ClassBonusConsidersGems));
        // Whole-number division drops fractions at both steps, so their order matters. With 100
        // points, 50 from equipment and class, a potion of 25 percent and a bonus of 10 percent:
        // 150 becomes 187, then 187 + 18 = 205.
        points += PotionPower(type) * points / 100;
        return points + bonuses.Attribute[(int)type] * points / 100;

        int Equipment(bool withGems) => CalculatedStats.CalculateEquipmentBonus(worn, own, type, isCompanion, withGems);
    }

    /// <summary>
    /// The power of the first potion that raises this type, or 0 without one; a second potion for
    /// the same type adds nothing. The constructor asks it for life too, which is no attribute.
    /// </summary>
    int PotionPower(AttributeType type) =>
        potions.FirstOrDefault(potion => PotionKinds.Raises(potion.Kind) == type) is { } active ? PotionKinds.Power(active.Kind) : 0;

    (int Min, int Max) Range(Item? weapon, bool isSecond)
    {
        // No weapon, or one whose MaxDamage is 0, falls through to the unarmed damage for this
        // class, hand and level.
        if (weapon is { MaxDamage: > 0 }) return (weapon.MinDamage, weapon.MaxDamage);
        CalculatedStats.GetUnarmedDamage(own, isSecond, level, out int min, out int max);
        return (min, max);
    }
}

partial class Hero
{
    public Figures Figures
    {
        get
        {
            var bonuses = Bonuses;
            // A new array, so the hero's stored attributes stay as they were. The extra points go
            // into the basis and are therefore raised by potions and percentages like bought ones.
            long[] basis = [.. Character.Attribute.Select(points => points + bonuses.AttributePoints)];
            return new Figures(Character.Class, Character.Level, basis, Bags.Worn, Character.Potions, bonuses);
        }
    }

    /// <summary>
    /// The figures know nothing of who fights, so a copy of the fighter gets the hero's identity
    /// and looks here.
    /// </summary>
    public Fighter Fighter => Figures.Fighter with { ID = ID, Name = Character.Name, Race = Character.Race, Gender = Character.Gender, Face = Character.Face };
}
