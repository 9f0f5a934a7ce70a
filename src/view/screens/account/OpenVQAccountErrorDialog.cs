namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells why a call to the account service failed.</summary>
public sealed class OpenVQAccountErrorDialog(int errorCode, Action? onOkClicked) : AUIAction
{
    protected override void DoExecute()
    {
        VQAccountLocaHelper.MapErrorCode(errorCode, out string? title, out string? text);
        ADialogScreen<DialogScreenProperties>.Open(title, text, PopupType.Automatic, onOkClicked,
            contentTextValues: errorCode.ToString(CultureInfo.InvariantCulture));
    }
}
