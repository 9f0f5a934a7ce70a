/*
 * Turns a refused response into an automatic dialog. ErrorLocaHelper supplies the title and the
 * content, Explain adds values and sometimes a voice, and OfferSupport changes the buttons for
 * locks. The properties must be complete before the action at the end opens the dialog.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells the player what the server refused, and why.</summary>
public static class ErrorDialog
{
    const string CannotAffordBeer = "error_cannot_afford_beer_text";

    public static void ShowErrorDialog(Response response, GameModel model)
    {
        var properties = new DialogScreenProperties { TitelTextID = ErrorLocaHelper.GetErrorTitle(response) };
        // The flag decides what the string is: a text ID that the dialog looks up, or a message
        // shown as it stands.
        string content = ErrorLocaHelper.GetErrorMessage(response, out bool hasLocalizedError);
        if (hasLocalizedError) Explain(properties, content, response, model);
        else properties.Message = content;
        // Independent of the content above, so a lock gets its support button with either kind of
        // text.
        if (ErrorLocaHelper.IsAdminLockError(response) || ErrorLocaHelper.IsPaymentLockError(response)) OfferSupport(properties);
        new OpenDialogAction(properties, PopupType.Automatic, hideChat: false).Execute();
    }

    static void Explain(DialogScreenProperties properties, string textID, Response response, GameModel model)
    {
        properties.ContentTextID = textID;
        string[]? values = ErrorLocaHelper.GetErrorMessageValues(response, model, out bool hasValues);
        // Flagged values may still be null; the dialog then gets an empty list.
        if (hasValues) properties.ContentTextValues = values ?? [];
        // Runs only once the dialog is open, and for this one text.
        if (textID == CannotAffordBeer) properties.AfterOpenAction = new PlayVoiceAction("barkeeper/standard", "cannot_afford_beer", variantCount: 0).Execute;
    }

    /// <summary>Only people can open a locked character again.</summary>
    static void OfferSupport(DialogScreenProperties properties)
    {
        properties.OkTextID = "legal_support";
        properties.CancelTextID = "cancel";
        properties.ForceShowCancelButton = true;
        properties.OKPointerDownAction = LinkHandler.OpenSupport;
    }
}
