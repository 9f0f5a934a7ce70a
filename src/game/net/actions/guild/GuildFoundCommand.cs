/*
 * Founds a guild by name; AEnterGuildAction handles the answer and the follow command.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildFoundCommand(string guildName, ACommand<GameModel>? followCommand) : AEnterGuildAction(followCommand)
{
    protected override ARequest CreateRequest() => new GroupFoundRequest(guildName);
}
