/*
 * Joins a guild by name, sending the player's guild language along; AEnterGuildAction handles the
 * answer.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildJoinCommand(string guildName, ACommand<GameModel>? followCommand) : AEnterGuildAction(followCommand)
{
    /// <summary>
    /// An empty name never reaches the server.
    /// </summary>
    public override bool CanExecute => base.CanExecute && guildName != "";

    protected override ARequest CreateRequest() => new GroupJoinRequest(guildName, GameModel.Players.Own.GuildLanguage);
}
