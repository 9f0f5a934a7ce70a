/*
 * Sends a new guild emblem, but only if it differs from the one the guild has.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildChangeCOACommand(COA coa) : AGameAction
{
    public override bool CanExecute => base.CanExecute && GameModel.Guilds.Own?.COA != coa;

    protected override void DoExecute() => Send(new GroupSetEmblemRequest(coa));
}
