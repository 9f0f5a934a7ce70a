/*
 * Builds a dialog whose OK leads to the store page and ends the program. When the update is
 * required, closing is prevented, the cancel button is not forced and onCancelAction is dropped.
 * Otherwise that action serves both cancelling and a close from outside.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks the player to update the program.</summary>
public sealed class OpenClientUpdateDialog : AUIAction
{
    readonly DialogScreenProperties properties;

    /// <param name="isUpdateRequired">Nothing but the store leads on.</param>
    public OpenClientUpdateDialog(string titleTextID, string contentTextID, bool isUpdateRequired, Action? onCancelAction = null) => properties = new()
    {
        TitelTextID = titleTextID,
        ContentTextID = contentTextID,
        OKAction = OnOkClicked,
        PreventClosing = isUpdateRequired,
        ForceShowCancelButton = !isUpdateRequired,
        CancelAction = isUpdateRequired ? null : onCancelAction,
        CloseAction = isUpdateRequired ? null : onCancelAction,
        AlsoCallCloseActionWhen = DialogCloseType.Externally,
    };

    protected override void DoExecute() => new OpenDialogAction(properties, PopupType.Automatic).Execute();

    static void OnOkClicked()
    {
        // Must come before Quit, which ends the program that opens the page.
        Device.OpenAddress(BuildSettings.StorePage);
        Device.Quit();
    }
}
