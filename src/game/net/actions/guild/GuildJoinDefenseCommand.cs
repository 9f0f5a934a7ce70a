/*
 * Tells the server that the player joins the guild's defense.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildJoinDefenseCommand : AGameAction
{
    protected override void DoExecute() => Send(new GroupReadyDefenseRequest());
}
