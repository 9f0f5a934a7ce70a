/*
 * Maps an error code to a title and a text and shows them in a dialog, running the given action on
 * OK.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells why a call to the account service failed.</summary>
public sealed class OpenVQAccountErrorDialog(int errorCode, Action? onOkClicked) : AUIAction
{
    protected override void DoExecute()
    {
        // The code itself also fills the text, formatted independently of the device's language.
        VQAccountLocaHelper.MapErrorCode(errorCode, out string? title, out string? text);
        new OpenDialogAction(new()
        {
            TitelTextID = title,
            ContentTextID = text,
            ContentTextValues = [errorCode.ToString(CultureInfo.InvariantCulture)],
            OKAction = onOkClicked,
        }, PopupType.Automatic).Execute();
    }
}
