/*
 * Collects finished jobs first, so that the building site and the gem mine are free for new orders
 * in the same visit. Gathering follows, because Affords checks the later orders against what the
 * purse then holds. Next come one building, the gem search and the army. While the next building
 * is too dear, the visit ends before gems and war, which would otherwise spend his savings.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Gathers, always builds what lags furthest behind, digs for gems, and sends his soldiers out when the barracks are full.</summary>
sealed class FortressHabit(DailyPlayer player) : Habit(player)
{
    static readonly BuildingType[] buildings = [.. Enumerable.Range(1, FortressBalance.Buildings).Select(number => (BuildingType)number)];

    Fortress Own => Me.Fortress;

    public override void Visit()
    {
        if (Level < Restrictions.FortressUnlockLevel) return;
        if (Own.Construction is { } done && done.Job.Finish <= Now) Send<FortressBuildFinished>(done.Building);
        if (Own.GemSearch?.Finish <= Now) Send<FortressGemstoneFinished>();
        if (Own.Level > 0) Gather();
        if (Own.Construction == null && !Build()) return;
        if (Own.LevelOf(BuildingType.GemMine) > 0 && Own.GemSearch == null && Affords(Own.SearchPrice)) Send<FortressGemstoneStart>();
        if (Own.LevelOf(BuildingType.Barracks) > 0) MakeWar();
    }

    void Gather()
    {
        for (int pile = 1; pile <= Own.Stockpile.Amounts.Length; pile++) Send<FortressGather>(pile);
        // Takes no more than fits: with room for 500, 450 in the purse and 200 in SecretWood, that
        // is 50. A purse above its room gives 0, not a negative amount.
        long wood = Math.Clamp(Own.WoodRoom - Purse.Wood, 0, Purse.SecretWood);
        long stone = Math.Clamp(Own.StoneRoom - Purse.Stone, 0, Purse.SecretStone);
        if (wood + stone > 0) Send<FortressGatherTreasure>(wood, stone);
    }

    /// <summary>False while he saves for the next building.</summary>
    bool Build()
    {
        // The lowest wood price decides which of the allowed buildings is next. If none is
        // allowed, the loop does not run and the result is true, so the visit goes on.
        foreach (var next in buildings.Where(building => FortressBuildStart.Allows(Own, building)).OrderBy(building => Own.PriceOf(building).Wood).Take(1))
        {
            if (!Affords(Own.PriceOf(next))) return false;
            Send<FortressBuildStart>(next);
        }
        return true;
    }

    void MakeWar()
    {
        var soldiers = Own.Army.Soldiers;
        if (soldiers.Upgrades < Own.LevelOf(BuildingType.Smithy) && Affords(FortressBalance.UpgradePrice(soldiers.Upgrades)))
            Send<FortressUpgrade>(UnitType.Soldier);
        if (Own.Knights < Own.LevelOf(BuildingType.Fortress) && Affords(FortressBalance.KnightsPrice(Own.Knights))) Send<FortressGroupBonusUpgrade>();
        // He trains one soldier a visit while there is room. Only without room, with an empty
        // queue and no fortress fight counted today, does he attack.
        if (Own.RoomFor(UnitType.Soldier) > 0)
        {
            if (Affords(Own.UnitPrice)) Send<FortressBuildUnitStart>(UnitType.Soldier, 1, SkipFlag.None);
        }
        else if (soldiers.Queue == 0 && Me.Achievements.Today.GetValueOrDefault(TaskType.FortressFights) == 0)
        {
            Send<FortressEnemy>();
            Send<FortressAttack>(Math.Min(soldiers.Count, Own.Opponent!.Advice));
        }
    }

    bool Affords(FortressPrice price) => price.Gold <= Purse.Coins && price.Wood <= Purse.Wood && price.Stone <= Purse.Stone;
}
