/*
 * Asks the server to delete one fight from the combat log.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class DeleteCombatLogCommand(long combatLogID) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerCombatLogDeleteRequest(combatLogID));
}
