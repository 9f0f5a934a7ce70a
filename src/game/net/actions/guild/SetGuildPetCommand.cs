/*
 * Sets the guild's pet, then runs the follow action after success, refusal or a lost answer alike.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="followAction">Whatever the server says.</param>
public sealed class SetGuildPetCommand(int petID, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new GroupSetPetIdRequest(petID) { Ended = _ => ExecuteFollowAction() });
}
