namespace KestroGames.PracticeWorld;

/// <summary>Fights for the tower's next floor, behind the companions.</summary>
sealed class PlayerTowerBattle : DungeonBattle
{
    public override void Run(Call call)
    {
        call.Refuse(call.Int(0) != call.Me.Dungeons.FloorsWon(Dungeon.Tower) + 1);
        FightAfterWait(call, Dungeon.Tower, pays: call.Flag(1));
    }
}
