namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Keeps a fight of the log, or lets it go.</summary>
/// <param name="followAction">Whatever the server says.</param>
public sealed class MarkCombatLogCommand(long combatLogID, bool isSelected, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() =>
        Send(new PlayerCombatLogMarkRequest(isSelected ? CombatLogFlag.Mark : CombatLogFlag.Unmark, combatLogID) { Ended = _ => ExecuteFollowAction() });
}
