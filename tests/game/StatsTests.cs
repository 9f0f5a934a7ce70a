/*
 * Checks the formulas behind a character's values: hit points, damage, critical hits, runes and
 * attributes. Some are pure functions called with plain numbers. Others read the inventory,
 * potions and doll that a test first puts into the Model's own player. Many cases sit right at a
 * limit, a zero or a cap, where rounding and order of the steps show.
 */
namespace KestroGames.Tests;

public class StatsTests : WithModel
{
    /// <summary>
    /// An item holds types and values in two lists that belong together by index, so both are made
    /// from the same pairs.
    /// </summary>
    static Item Runes(params (RuneAttributeType Type, int Value)[] runes) =>
        new(ItemType.Ring, 1, 0, 0, [.. runes.Select(r => (int)r.Type)], [.. runes.Select(r => r.Value)]);

    /// <summary>
    /// The bonuses multiply and are not added: 5000 times 1.1 is 5500, and that times 1.25 is 6875.
    /// A sum of 35 percent would give 6750.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5000)]
    [InlineData(10, 0, 5500)]
    [InlineData(10, 25, 6875)]
    public void Hit_points_grow_with_portal_and_potion(int portal, int potion, long expected) =>
        Assert.Equal(expected, Stats.HitPoints(9, Class.Warrior, 100, portal, potion, 0, false));

    /// <summary>
    /// The steps lie at half and three quarters of the intelligence, with fractions dropped: half
    /// of 101 counts as 50, so 50 is enough.
    /// </summary>
    [Theory]
    [InlineData(75, 100, 2)]
    [InlineData(74, 100, 1)]
    [InlineData(49, 100, 0)]
    [InlineData(50, 101, 1)]
    public void Bards_sing_longer_with_more_constitution(int constitution, int intelligence, int bonus) =>
        Assert.Equal(bonus, BardHelper.GetDurationBonus(constitution, intelligence));

    [Fact]
    public void Fists_and_luck_grow_with_the_level()
    {
        CalculatedStats.GetUnarmedDamage(Class.Warrior, false, 10, out int min, out int max);
        Assert.Equal((1, 2), (min, max));
        CalculatedStats.GetUnarmedDamage(Class.Warrior, false, 20, out min, out max);
        Assert.Equal((10, 20), (min, max));
        // The level comes first here and second in the line below. Both stop at 50 percent and
        // give 0 for level 0, where a division would fail, but the second drops the fraction of
        // 12.5.
        Assert.Equal([0, 12.5f, 50, 0], new[] { Stats.CriticalHit(10, 0), Stats.CriticalHit(10, 50), Stats.CriticalHit(10, 900), Stats.CriticalHit(0, 5) });
        Assert.Equal([0, 12, 50], new[] { (5L, 0L), (50, 10), (900, 10) }.Select(v => CalculatedStats.GetCriticalHitChance(v.Item1, v.Item2, 50, 0)));
        // An armor of 2000 against level 50 gives 40 percent. The class sets the upper limit, so
        // None ends at 25, and level 0 gives 0 instead of a division by zero.
        Assert.Equal([0, 40, 25],
            new[] { (0L, Class.Warrior), (50, Class.Warrior), (50, Class.None) }.Select(v => CalculatedStats.GetDamageReduction(2000, v.Item1, v.Item2)));
    }

    [Fact]
    public void An_average_hit_comes_from_weapon_attribute_and_guild()
    {
        // The 60 and the 40 together make the 100 used below. The result is 187.55, of which the
        // fraction is dropped.
        var stats = new Stats(Model, StatsType.Player) { Strength = 60, StrengthBonus = 40, DamageMin = 10, DamageMax = 21, GuildPortalBonus = 10 };
        // The average of 11 (100 / 10 + 1) times 10 and 21, and 10 percent more.
        Assert.Equal(187, Stats.Damage(Class.Warrior, stats, 0, 0));
        Assert.Equal(11, CalculatedStats.GetDamageFactor(stats, Class.Warrior));
    }

    [Fact]
    public void Runes_beyond_every_number_count_as_the_most()
    {
        // Four times the largest int is added up here. A sum kept in an int would turn negative
        // and slip under the cap.
        var ring = Runes((RuneAttributeType.ResistanceFire, int.MaxValue), (RuneAttributeType.ResistanceFire, int.MaxValue));
        Assert.Equal(CharacterHelper.GetRuneMaxValues(RuneAttributeType.ResistanceFire),
            CalculatedStats.GetRuneBonus([ring, ring], RuneAttributeType.ResistanceFire));
    }

    [Fact]
    public void Runes_count_up_to_their_most()
    {
        var own = Model.Players.Own.Inventory;
        Assert.Null(CalculatedStats.GetElementalResistanceRuneValues(own));
        // Fire gets 30 and the 50 for all, and the 80 is cut to 75. Ice and thunder have just the
        // 50. The gold adds up to 60 and is cut to 50.
        own.ItemsEquipped = [Runes((RuneAttributeType.ResistanceFire, 30), (RuneAttributeType.AdventureGoldBonus, 30)),
            Runes((RuneAttributeType.ResistanceAll, 50), (RuneAttributeType.AdventureGoldBonus, 30))];
        Assert.True(CalculatedStats.TryGetElementalResistanceRuneValues(own, out var values));
        Assert.Equal("ResistanceFire 75, ResistanceIce 50, ResistanceThunder 50", string.Join(", ", values!.Select(v => $"{v.Key} {v.Value}")));
        Assert.Equal(50, CalculatedStats.GetRuneBonus(own, RuneAttributeType.AdventureGoldBonus));
    }

    [Fact]
    public void An_attribute_is_split_into_its_sources()
    {
        var own = Model.Players.Own;
        own.Character.Class = Class.Warrior;
        own.Stats.Strength = 100;
        own.Stats.StrengthBonus = 50;
        // The second item is an empty slot, and so is the null among the potions below. Both must
        // be passed over.
        own.Inventory.ItemsEquipped = [new(ItemType.Ring, 1, 0, 0, [1, 0, 0], [40, 0, 0]), new(new ItemIdentifier(ItemType.None, 0))];
        own.Potions = [null, new(1, 0, 25)];
        own.Doll = new(Model);
        // The potion's 25 percent are taken from basis and equipment together: a quarter of 140 is
        // 35.
        Assert.Equal((100, 40, 0, 35), (own.Basis(AttributeType.Strength), own.EquipmentBonus(AttributeType.Strength, true),
            own.ClassBonus(AttributeType.Strength), own.PotionBonus(AttributeType.Strength)));
        // The player shows strength plus its stored bonus, 150. The doll wears nothing, so it has
        // the basis of 100 and the potion's quarter of it.
        Assert.Equal((150, 125),
            (CalculatedStats.GetDisplayAttribute(own, AttributeType.Strength), CalculatedStats.GetDisplayAttributeDoll(own.Doll, own, AttributeType.Strength)));
    }
}
