namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Brings back the member list of the guild on screen, with its chosen member, after a comparison has stood in its place.</summary>
public sealed class ReopenOtherGuildMemberListAction : AUIAction
{
    protected override void DoExecute() { } // shell
}
