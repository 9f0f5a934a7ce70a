/*
 * Pays the hours of a finished shift times the hourly wage. The hours are read from the action
 * before Stop ends it.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkFinished : Command
{
    public override void Run(Call call)
    {
        var character = call.Me.Character;
        call.Refuse(character.Action != ActionStatus.Working || character.ActionEnd > call.Now);
        var pay = character.ActionIndex * call.Me.WagePerHour;
        call.Me.Purse.Coins += pay;
        character.Stop();
        call.Reply("workreward", Wire.Number(pay));
    }
}
