namespace KestroGames.Varnquist.View.Components;

/// <summary>Ties the account to a user of the streaming service, who agrees in the browser; or unties it.</summary>
public sealed class StreamingLink : Component
{
    [Bound] KestroText streamingText = null!;
    [Bound] KestroButton streamingButton = null!;

    bool wasJustRequested;

    /// <summary>The player has read that the link stands.</summary>
    public Action? Confirmed { get; set; }

    static bool IsLinked => SsoManager.CurrentVQAccount.TwitchID != -1;

    public void Show()
    {
        if (Destroyed) return;
        string user = RichText.Escape(SsoManager.CurrentVQAccount.TwitchUsername).Bold();
        streamingButton.Text!.TextID = IsLinked ? "twitch_connected_button_text" : "twitch_not_connected_button_text";
        streamingText.Text = IsLinked
            ? $"{LocaProvider.Localize("character_connect_to_twitch", user)}<br>{LocaProvider.Localize("twitch_connected_text")}"
            : LocaProvider.Localize("twitch_not_connected_text");
        if (!IsLinked || !wasJustRequested) return;
        wasJustRequested = false;
        DialogScreen.Open("twitch_connection_successful_popup_title", "twitch_connection_successful_popup_text", PopupType.Automatic, Confirmed);
    }

    public void OnStreamingClicked()
    {
        if (!IsLinked) VQAccountRequest.TwitchConnect(() => wasJustRequested = true, OnFailed);
        else
            DialogScreen.Open("twitch_disconnect_popup_title", "twitch_disconnect_popup_text", PopupType.Automatic,
                () => VQAccountRequest.TwitchDisconnect(Show, OnFailed), forceShowCancelButton: true);
    }

    static void OnFailed() => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute();
}
