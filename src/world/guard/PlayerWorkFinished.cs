/*
 * Pays out a shift once its end has been reached: the action's index holds the hours chosen at the
 * start, so 3 hours at a wage of 200 earn 600.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkFinished : Command
{
    public override void Run(Call call)
    {
        var character = call.Me.Character;
        call.Refuse(character.Action != ActionStatus.Working || character.ActionEnd > call.Now);
        long pay = character.ActionIndex * call.Me.WagePerHour;
        call.Me.Give(new Reward(RewardType.Gold, pay));
        call.Me.Report(TaskType.EarnGoldCityGuard, pay);
        call.Me.Report(TaskType.CityGuardHours, character.ActionIndex);
        character.Stop();
        call.Reply("workreward", Wire.Number(pay));
    }
}
