namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Proposes a coat of arms in the guild's chat, which shows such a line as a link.</summary>
public sealed class GuildSuggestCOACommand(COA coa) : AGameAction
{
    public const string Mark = "#?";

    protected override void DoExecute() => Send(new GroupChatRequest(Mark + coa));
}
