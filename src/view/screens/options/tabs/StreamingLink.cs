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
        new OpenDialogAction(new()
        {
            TitelTextID = "twitch_connection_successful_popup_title",
            ContentTextID = "twitch_connection_successful_popup_text",
            OKAction = Confirmed,
        }, PopupType.Automatic).Execute();
    }

    public void OnStreamingClicked()
    {
        if (!IsLinked) VQAccountRequest.TwitchConnect(() => asking = Account.Owner, OnFailed);
        else
            new OpenDialogAction(new()
            {
                TitelTextID = "twitch_disconnect_popup_title",
                ContentTextID = "twitch_disconnect_popup_text",
                ForceShowCancelButton = true,
                OKAction = () => VQAccountRequest.TwitchDisconnect(Show, OnFailed),
            }, PopupType.Automatic).Execute();
    }

    static void OnFailed() => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute();
}
