/*
 * Sends a free hero to work for 1 to 10 hours, and keeps the hours as the action's index, from
 * which the pay follows.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkStart : Command
{
    const int LongestShift = 10;

    public override void Run(Call call)
    {
        int hours = call.Int(0, 1, LongestShift);
        call.Refuse(!call.Me.Character.IsFree);
        call.Me.Character.Start(ActionStatus.Working, hours, hours * Balance.Hour);
    }
}
