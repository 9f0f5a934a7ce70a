using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Fights the weakest of those on offer, as long as it teaches him something.</summary>
sealed class ArenaHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        if (Me.Arena.NextFight > Now || Me.Arena.FightsToday >= PracticeWorld.Arena.FightsThatTeach) return;
        Send<PlayerArenaEnemy>();
        var enemy = Me.Arena.Enemies.Select(id => Me.Realm.Population(Me.World).Find(id)!).MinBy(stranger => stranger.Level)!;
        Send<PlayerArenaFight>(enemy.Name, SkipFlag.None);
    }
}
