/*
 * Tells the server that the player joins the guild's attack.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildJoinAttackCommand : AGameAction
{
    protected override void DoExecute() => Send(new GroupReadyAttackRequest());
}
