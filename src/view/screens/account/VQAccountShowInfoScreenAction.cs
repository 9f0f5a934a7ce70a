/*
 * Opens the account info dialog with the given popup type and passes on whether the player is new.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells what an account is good for.</summary>
public sealed class VQAccountShowInfoScreenAction(PopupType type, bool isNewPlayer) : AUIAction
{
    protected override void DoExecute() =>
        new OpenDialogAction<VQAccountInfoScreenProperties>(ScreenType.VQAccountInfo, new() { IsNewPlayer = isNewPlayer }, type).Execute();
}
