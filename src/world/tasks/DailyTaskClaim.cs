/*
 * Pays the chests of one task list in order. Opened is the highest chest already paid, so one
 * claim covers all from there up to the chest asked for.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Opens a chest of the tasks, and the closed ones before it.</summary>
sealed class DailyTaskClaim : Command
{
    public override void Run(Call call)
    {
        var type = call.Enum<ChestType>(0);
        int chest = call.Int(1, 1, TaskList.Chests);
        var me = call.Me;
        var tasks = call.Me.Tasks;
        var list = type switch { ChestType.DailyChest => tasks.Daily, ChestType.EventChest when !tasks.ForBeginners => tasks.Event, _ => null };
        call.Refuse(list == null || chest <= list.Opened || list.Points < chest * TaskList.PointsPerChest);

        // With Opened at 1 and chest 3 asked for, chests 2 and 3 are paid. The array fixes the
        // rewards, so that the hero gets just what the reply lists.
        var rewards = Enumerable.Range(list.Opened + 1, chest - list.Opened).SelectMany(each => list.Contents(me, each)).ToArray();
        list.Opened = chest;
        me.Give(rewards);
        if (list is { Tier: DailyTaskTierType.Tutorial, Opened: TaskList.Chests }) tasks.EndIntroduction();
        call.Reply("reward", Wire.Numbers([(long)RewardSource.RewardTrack, .. Wire.Pairs(rewards)]));
    }
}
