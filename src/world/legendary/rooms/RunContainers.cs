/*
 * Carries out the opening of a container: first the toll, then a mishap or an extra blessing, and
 * last the content, which Descent.GoOn receives as the next step. The content is a prize, a
 * monster that was only feigning, or null where nothing is left to pick up.
 */
using static KestroGames.Varnquist.DungeonModel.ContainerType;
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateEffect;

namespace KestroGames.PracticeWorld;

/// <summary>Opens chests, boxes, barrels, and what only looks dead.</summary>
sealed class RunContainers(Hero me) : RunRules(me)
{
    /// <summary>In per cent of the life.</summary>
    const int LifeToll = 10;

    const int RisingPercent = 35, BrewBlessingPercent = 60, BarrelBlessingPercent = 15;

    public void Open(ContainerType container)
    {
        // Reported before the toll, so a chest that fells the hero counts as opened too.
        Me.Report(TaskType.InteractiveDungeonOpenChests);
        // Whoever does not survive the toll gets neither blessing nor content, and the descent
        // does not go on from here.
        if (container == ChestHP && !Survives(Gems.Scale(HPChestDamage, LifeToll))) return;
        // The range also takes in whatever ContainerType places after ChestHP. A ChestCurse is
        // caught below before the extra blessing is drawn.
        bool isChest = container is ChestBronze or ChestSilver or ChestGold or >= ChestHP;
        if (container == ChestCurse) Curse(AnyMishap);
        else if (isChest && Dice.Grants(Gems.Amount(ContainerExtraBuff))) Bless(AnyBlessing);
        Descent.GoOn(Content(container));
    }

    /// <summary>
    /// Call it once for an opening, since barrels bless or curse in here. The guard on the plain
    /// barrels does so as well: when it fails, they fall through to the last arm and are rummaged
    /// like boxes.
    /// </summary>
    RunStep? Content(ContainerType container) => container switch
    {
        ChestGold => Prizes.Epics(1),
        ChestSilver or ChestHP or ChestCurse => Chest(equipmentPercent: 35, size: 2),
        ChestBronze => Chest(equipmentPercent: 15, size: 1),
        ChestChallenge => Descent.ChallengeWins switch
        {
            <= 1 => Prizes.Gold(3),
            2 => Prizes.Gold(6),
            3 => Prizes.Equipment(),
            _ => Prizes.Epics(1),
        },
        ChestFull => Prizes.Epics(2),
        Mimic => Alive(container),
        Corpse1 or Corpse2 => Dice.Inflicts(RisingPercent) ? Alive(container) : Rummage(keyPercent: 40),
        BuffBarrel => Brew(),
        Barrel1 or Barrel2 or Barrel3 when TapsBlessing(BarrelBlessingPercent) => null,
        _ => Rummage(keyPercent: 15),
    };

    static RunStep Alive(ContainerType container) => new(DungeonStep.Monster, -DotCast.MonsterOf(container));

    /// <summary>
    /// Keys are drawn only where equipment was not. At face value a silver chest holds equipment in
    /// 35 of 100 cases, keys in 25% of the other 65, about 16, and gold in the remaining 49.
    /// </summary>
    RunStep Chest(int equipmentPercent, int size) =>
        Prizes.HoldsEquipment(equipmentPercent) ? Prizes.Equipment() : Prizes.HoldsKeys(25) ? RunPrizes.Keys(size) : Prizes.Gold(size);

    /// <summary>
    /// The last draw picks a function and then calls it, so only the prize that was drawn is made.
    /// </summary>
    RunStep Rummage(int keyPercent) =>
        Prizes.HoldsEquipment(5) ? Prizes.Equipment()
        : Prizes.HoldsKeys(keyPercent) ? RunPrizes.Keys(1)
        : Dice.Draw<Func<RunStep>>((() => RunPrizes.Food, 12), (Prizes.Trifle, 20), (() => Prizes.Gold(), 38), (() => RunPrizes.Nothing, 30))();

    /// <summary>The brew is a blessing or a mishap, and leaves nothing to pick up.</summary>
    RunStep? Brew()
    {
        if (!TapsBlessing(BrewBlessingPercent)) Curse(AnyMishap);
        return null;
    }

    bool TapsBlessing(int percent)
    {
        // A false answer has changed nothing yet, which leaves the caller free to curse or to
        // rummage instead.
        if (!Dice.Grants(Gems.Scale(BarrelBuffChance, percent))) return false;
        Bless(AnyBlessing, isBig: Dice.Grants(Gems.Amount(BarrelBuffTier2Chance)));
        return true;
    }
}
