/*
 * Breaks off a shift without any pay, and is refused unless the hero is working.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkStop : Command
{
    public override void Run(Call call)
    {
        call.Refuse(call.Me.Character.Action != ActionStatus.Working);
        call.Me.Character.Stop();
    }
}
