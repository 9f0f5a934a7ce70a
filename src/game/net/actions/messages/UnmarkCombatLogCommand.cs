namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Lets a fight of the log go that was kept.</summary>
public sealed class UnmarkCombatLogCommand(long combatLogID) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerCombatLogMarkRequest(CombatLogFlag.Unmark, combatLogID));
}
