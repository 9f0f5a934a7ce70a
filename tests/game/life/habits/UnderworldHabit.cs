/*
 * Runs the underworld once it is open. A due building is finished first, then resources are
 * gathered, so that both can serve the spending after it. While something is under construction he
 * upgrades guards, otherwise he starts a building, and a lure comes last.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Gathers, builds the cheapest thing, rides the time machine, and lures heroes whom his guards can beat.</summary>
sealed class UnderworldHabit(DailyPlayer player) : Habit(player)
{
    static readonly UnderworldBuildingType[] buildings = [.. Enumerable.Range(1, UnderworldBalance.Buildings).Select(number => (UnderworldBuildingType)number)];

    PracticeWorld.Underworld Own => Me.Underworld;

    public override void Visit()
    {
        if (!Own.IsOpen) return;
        if (Own.Construction is { } done && done.Job.Finish <= Now) Send<UnderworldBuildFinished>(done.Building);
        Send<UnderworldGather>(UnderworldResourceType.Gold);
        Send<UnderworldGather>(UnderworldResourceType.Souls);
        if (Own.Minutes > 0) Send<UnderworldGather>(UnderworldResourceType.AdventureTime);
        if (Own.Construction == null) Build();
        else Drill();
        // An attack needs a guard and a lure left today, and goes to the stranger whose level is
        // nearest to EnemyLevel.
        if (Own.LuredToday < Own.LuresADay && Own.Guards.Any(guard => guard.Count > 0))
            Send<UnderworldAttack>(Me.Realm.Population(Me.World).All.MinBy(stranger => Math.Abs(stranger.Level - Own.EnemyLevel))!.ID);
    }

    void Build()
    {
        // Souls alone decide which building is cheapest. If he cannot pay for that one, he builds
        // nothing and does not turn to the next.
        foreach (var next in buildings.Where(building => UnderworldBuildStart.Allows(Own, building)).OrderBy(building => Own.PriceOf(building).Souls).Take(1))
            if (Own.PriceOf(next) is var price && price.Gold <= Purse.Coins && price.Souls <= Purse.Souls) Send<UnderworldBuildStart>(next);
    }

    void Drill()
    {
        // The guard with the fewest upgrades comes first, which keeps the kinds level with each
        // other.
        var weakest = Own.Guards.Where(guard => guard is { Count: > 0, Upgrades: < UnderworldBalance.TopUpgrade }).MinBy(guard => guard.Upgrades);
        if (weakest == null) return;
        var price = UnderworldBalance.UpgradePrice(Me, weakest.Upgrades);
        if (price.Coins <= Purse.Coins && price.Souls <= Purse.Souls) Send<UnderworldUpgradeUnit>(weakest.Type);
    }
}
