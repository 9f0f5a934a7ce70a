/*
 * Builds the table of gems once and looks entries up by position. Each row hands a good and a bad
 * Side to Gem, which flattens them into one GemOfFateData. RunGems sums the two amounts by effect,
 * tests the generation effect, and draws its offers from the table.
 */
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateEffect;
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateGenerationEffect;

namespace KestroGames.PracticeWorld;

/// <summary>The gems of fate, each with an advantage and a disadvantage. One of the two may change the dungeon itself.</summary>
static class RunGemKinds
{
    /// <param name="Amount">Negative where it lowers something, be that good or bad.</param>
    readonly record struct Side(DungeonGemOfFateEffect Effect, int Amount, DungeonGemOfFateGenerationEffect Generation = default)
    {
        /// <summary>
        /// Lets a row name a bare generation effect as a side: DoubleLockedDoors in gem 3 becomes a
        /// Side with amount 0, which adds nothing to a sum.
        /// </summary>
        public static implicit operator Side(DungeonGemOfFateGenerationEffect generation) => new(default, 0, generation);
    }

    /// <summary>
    /// The numbers must run from 1 in order and without gaps, because Of takes gem 3 from index 2.
    /// </summary>
    public static IReadOnlyList<GemOfFateData> All { get; } =
    [
        Gem(1, new(FleeChance, 30), new(KeyChance, -20)),
        Gem(2, new(MonsterDamage, -15), new(ItemChance, -40)),
        Gem(3, new(KeyChance, 40), DoubleLockedDoors),
        Gem(4, new(HealingPower, 50), MoreHpDoors),
        Gem(5, new(MonsterBuffChance, 20), new(MonsterDebuffChance, 15)),
        Gem(6, new(BuffDuration, 3), new(DebuffDuration, 2)),
        Gem(7, new(StartLife, 20), new(MonsterDamage, 10)),
        Gem(8, new(TrapDamage, -75), MoreTraps),
        Gem(9, new(ItemChance, 60), new(HealingPower, -30)),
        Gem(10, new(DebuffDuration, -2), new(DebuffTier2Chance, 40)),
        Gem(11, new(FleeKeyChance, 30), new(FleeDebuffChance, 15)),
        Gem(12, new(HPDoorDamage, -60), MoreHpChests),
        Gem(13, new(HPChestDamage, -60), MoreDebuffChests),
        Gem(14, new(BarrelBuffChance, 60), MoreDebuffDoors),
        Gem(15, new(ContainerExtraBuff, 40), MoreUnknownRooms),
        Gem(16, new(FleeDamage, -40), StrongerMonster),
        Gem(17, new(BarrelBuffTier2Chance, 80), CursedTraps),
        Gem(18, WeakerMonster, new(FleeChance, -30)),
        Gem(19, AjarDoors, new(FleeDamage, 30)),
        Gem(20, EpicDoors, new(StartLife, -10)),
        Gem(21, LessDebuffDoors, new(BuffDuration, -1)),
        Gem(22, LessHpDoors, new(HPChestDamage, 40)),
        Gem(23, LessUnknownRooms, new(HPDoorDamage, 40)),
    ];

    public static GemOfFateData Of(DungeonGemOfFate gem) => All[(int)gem - 1];

    /// <summary>
    /// The result holds a single generation effect, the good side's if it has one; a row with one
    /// on both sides would lose the bad side's.
    /// </summary>
    static GemOfFateData Gem(int number, Side good, Side bad) =>
        new((DungeonGemOfFate)number, good.Effect, good.Amount, bad.Effect, bad.Amount, good.Generation == default ? bad.Generation : good.Generation);
}
