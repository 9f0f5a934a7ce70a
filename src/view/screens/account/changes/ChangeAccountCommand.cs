namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the dialog for a change of the account.</summary>
public sealed class ChangeAccountCommand(ChangeAccountScreenProperties properties) : AUIAction
{
    protected override void DoExecute() => new OpenDialogAction<ChangeAccountScreenProperties>(ScreenType.ChangeAccount, properties).Execute();
}
