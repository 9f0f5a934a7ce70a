namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes the store ready for the character that has logged in.</summary>
public sealed class SetUpMobilePaymentCommand : AUIAction
{
    protected override void DoExecute() { } // shell
}
