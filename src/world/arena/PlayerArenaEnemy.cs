/*
 * Draws new opponents only once the present offer has run out.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerArenaEnemy : Command
{
    public override void Run(Call call)
    {
        if (call.Me.Arena.NewEnemiesAt <= call.Now) call.Me.Arena.FindEnemies();
    }
}
