/*
 * Starts a shift of 1 to 10 hours for a free character; 3 lasts three times Balance.Hour.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkStart : Command
{
    const int LongestShift = 10;

    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Character.IsFree || call.Int(0) is < 1 or > LongestShift);
        call.Me.Character.Start(ActionStatus.Working, call.Int(0), call.Long(0) * Balance.Hour);
    }
}
