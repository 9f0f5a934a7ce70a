namespace KestroGames.Varnquist.Network.Actions;

/// <summary>What went wrong with a line of the chat stands in the chat.</summary>
public static class ChatErrors
{
    /// <summary>Appends a line in a red that can be read on the chat's dark ground.</summary>
    public static void Write(string text) => ConsoleController.Instance?.AppendLogLine(text.Colorize(ColorProvider.FontColors.RedLight));

    /// <summary>For a line that may never have left.</summary>
    public static void TellLost() => Write(LocaProvider.Localize("ui_connection_lost"));

    /// <summary>A refusal that the chat has no words for, such as an ended session, is left to the common error handling.</summary>
    public static void Show(Response response, string textID)
    {
        if (!LocaProvider.HasLoca(textID)) return;
        Write(LocaProvider.Localize(textID));
        response.ErrorHandled = true;
    }
}
