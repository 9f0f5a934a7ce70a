/*
 * Pays out Advent.Gift once a day; the gift must be handed over before TakenOn becomes today,
 * since that turns it void.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Takes today's gift of the advent calendar.</summary>
sealed class AdventsCalendarClaimReward : Command
{
    public override void Run(Call call)
    {
        var advent = call.Me.Advent;
        call.Refuse(advent.Gift.Type == RewardType.Void);
        call.Me.Give(advent.Gift);
        advent.TakenOn = call.Realm.Today;
        call.Me.Report(TaskType.AdventCalendarNormal);
    }
}
