namespace KestroGames.Varnquist.View.Components;

/// <summary>Ties the account to a user of the streaming service, who agrees in the browser; or unties it.</summary>
public sealed class StreamingLink : Component
{
    [Bound] KestroText streamingText = null!;
    [Bound] KestroButton streamingButton = null!;

    /// <summary>The account that asked for a link, and has not heard of it yet.</summary>
    int? asking;

    /// <summary>The player has read that the link stands.</summary>
    public Action? Confirmed { get; set; }

    static VQAccount Account => SsoManager.CurrentVQAccount;
    static bool IsLinked => Account.TwitchID != -1;

    public void Show()
    {
        if (Destroyed) return;
        string user = RichText.Escape(Account.TwitchUsername).Bold();
        streamingButton.Text!.TextID = IsLinked ? "twitch_connected_button_text" : "twitch_not_connected_button_text";
        streamingText.Text = IsLinked
            ? $"{LocaProvider.Localize("character_connect_to_twitch", user)}<br>{LocaProvider.Localize("twitch_connected_text")}"
            : LocaProvider.Localize("twitch_not_connected_text");
        if (!IsLinked || asking != Account.Owner) return;
        asking = null;
        DialogScreen.Open("twitch_connection_successful_popup_title", "twitch_connection_successful_popup_text", PopupType.Automatic, Confirmed);
    }

    public void OnStreamingClicked()
    {
        if (!IsLinked) VQAccountRequest.TwitchConnect(() => asking = Account.Owner, OnFailed);
        else
            DialogScreen.Open("twitch_disconnect_popup_title", "twitch_disconnect_popup_text", PopupType.Automatic,
                () => VQAccountRequest.TwitchDisconnect(Show, OnFailed), forceShowCancelButton: true);
    }

    static void OnFailed() => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute();
}
