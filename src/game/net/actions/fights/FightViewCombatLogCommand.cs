/*
 * Looks a fight up in the local combat log and asks the server to show it, then goes on with the
 * follow command.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Shows a stored fight again.</summary>
public sealed class FightViewCombatLogCommand(long id, ACommand<GameModel>? followCommand) : AGameAction(followCommand)
{
    public FightType FightType { get; set; }

    protected override void DoExecute()
    {
        // An ID that the log does not hold sends nothing, and the follow command does not run
        // either.
        if (GameModel.CombatLog.GetCombatLogFromID(id) is { } entry)
            Send(new PlayerCombatLogViewRequest(entry.ID, FightType) { ResponseAction = ExecuteFollowCommand });
    }
}
