namespace KestroGames.Varnquist.Network.Actions;

/// <summary>What went wrong with a line of the chat stands in the chat.</summary>
static class ChatErrors
{
    const string Red = "<color=#FE0000FF>";

    public static void Show(Response response, string textID)
    {
        ConsoleController.Instance?.AppendLogLine(Red + LocaProvider.Localize(textID) + VQRichTextHelper.ColorClosingTag);
        response.ErrorHandled = true;
    }
}
