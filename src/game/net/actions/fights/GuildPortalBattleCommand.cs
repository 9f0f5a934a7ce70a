/*
 * Starts the guild's portal battle through AFightCommand.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildPortalBattleCommand(ACommand<GameModel>? followCommand) : AFightCommand(followCommand)
{
    /// <summary>
    /// Messages are kept back only when a follow command exists; without one the list is empty, and
    /// so is ReleasedByRefusal.
    /// </summary>
    protected override IReadOnlyList<string> HeldBack => followCommand == null ? [] : ["ownplayersave", "achievement"];
    protected override IReadOnlyList<string> ReleasedByRefusal => HeldBack;

    protected override ARequest CreateRequest() => new GroupPortalBattleRequest();
}
