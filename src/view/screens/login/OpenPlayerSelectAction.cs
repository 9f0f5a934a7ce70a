namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the character selection. A character that is logged in leaves the game first.</summary>
public sealed class OpenPlayerSelectAction(bool userTriggered) : AUIAction
{
    public bool UserTriggered => userTriggered;

    protected override void DoExecute() { } // shell
}
