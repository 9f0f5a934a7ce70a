/*
 * Attacks with the given soldiers and, after a success, marks the enemy as attacked in the
 * fortress ranking. It does not run without soldiers.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Sends soldiers against the fortress that was chosen when the command was made.</summary>
public sealed class FightFortressCommand : AFightCommand
{
    readonly int soldierCount;
    readonly long enemyID;

    public FightFortressCommand(int soldierCount, ACommand<GameModel>? followCommand) : base(followCommand)
    {
        this.soldierCount = soldierCount;
        // Read now, because NextEnemyID may differ once the answer is there.
        enemyID = GameModel.Fortresses.Own.NextEnemyID;
    }

    public override bool CanExecute => base.CanExecute && soldierCount > 0;

    protected override IReadOnlyList<string> ReleasedByRefusal => HeldBack;

    protected override ARequest CreateRequest() => new FortressAttackRequest(soldierCount);

    protected override void OnFought()
    {
        // The ranking goes by name, so an enemy missing from the players stays unmarked.
        if (GameModel.Players.TryGetPlayer(enemyID, null, out var enemy) && enemy != null) GameModel.Ranking.Fortress.MarkAttacked(enemy.Name);
    }
}
