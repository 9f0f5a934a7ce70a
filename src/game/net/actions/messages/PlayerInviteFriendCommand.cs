namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Writes to somebody who does not play yet.</summary>
public sealed class PlayerInviteFriendCommand(string mail, string text) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerInviteFriendRequest(mail, text));
}
