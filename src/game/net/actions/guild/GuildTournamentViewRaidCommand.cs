/*
 * Asks for the view of a tournament raid in one area, then hands the response to the follow
 * command.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildTournamentViewRaidCommand(int areaID, ACommand<GameModel>? followCommand) : AGameAction(followCommand)
{
    protected override void DoExecute() => Send(new GroupTournamentViewRaidRequest(areaID) { ResponseAction = ExecuteFollowCommand });
}
