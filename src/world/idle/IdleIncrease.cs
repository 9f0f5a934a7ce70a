/*
 * Checks the order against the manager's state, lets Business work out levels and price, then
 * takes the money and reports the levels bought.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Buys levels of a building: so many, or as many as the money reaches for.</summary>
sealed class IdleIncrease : Command
{
    public override void Run(Call call)
    {
        int index = call.Index(0, Manager.Buildings);
        int amount = call.Int(1);
        var manager = call.Me.Manager;
        call.Refuse(!manager.IsOpen || manager.IsCompleted || amount is not (1 or 10 or 25 or 100 or ArenaManager.MaxMultiplier));
        var business = manager.Businesses[index];
        int levels = amount == ArenaManager.MaxMultiplier ? business.LevelsFor(manager.Money) : amount;
        double price = business.Price(levels);
        // Price is 0 when the maximum reaches for no level, or when levels lead past the last:
        // 4995 + 10 exceeds 5000.
        call.Refuse(price == 0 || price > manager.Money);

        manager.Money -= price;
        // The first level starts the clock; from 0, Collect would pay for cycles before the
        // purchase.
        if (business.Level == 0) business.CycleStart = call.Now;
        business.Level += levels;
        call.Me.Report(TaskType.ArenaManagerBuild, levels);
        if (index == 0) call.Me.Report(TaskType.ArenaManagerBuildSeats, levels);
    }
}
