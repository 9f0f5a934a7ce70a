/*
 * Shows the version line and the legal text, and answers the buttons of the help page. Setup must
 * run first, because it stores the model that the version line and most of the handlers read.
 * OptionsScreen calls it on opening and on each change to the help, and calls the two update
 * methods again when the language changes.
 */
using System.Text.RegularExpressions;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The manual, the support, the game's channels, the small print, and which version this is.</summary>
public sealed class HelpSupport : Component
{
    [Bound] LocaText legalText = null!;
    [Bound] InputField versionField = null!;

    GameModel gameModel = null!;

    public void Setup(GameModel model)
    {
        gameModel = model;
        UpdateVersionText();
        UpdateLegalText();
        if (NotificationManager.CanUsePushNotification) NotificationManager.UpdateSupportPushToken();
    }

    public void UpdateVersionText()
    {
        var server = gameModel.Server;
        string[] world = gameModel.IsLoggedIntoCharacter() ? [server.CurrentWorldNameHallOfFame, server.CurrentGSNode] : [];
        // Empty world parts are dropped before joining, so no stray separators appear. Logged in,
        // the line reads version; WORLD; NODE; platform, and otherwise version; platform.
        string[] parts = [AppInfo.FullVersion, .. world.Where(part => part != "").Select(part => part.ToUpperInvariant()), DeviceInfo.GetPlatformName()];
        versionField.SetSilently(string.Join("; ", parts));
    }

    public void UpdateLegalText()
    {
        // Set before Localize, so that the text being fetched already passes through the
        // colouring.
        legalText.PostProcess = text => ColorLinks(text, ColorProvider.FontColors.Default);
        legalText.Localize();
    }

    public void OnManualClicked() => SupportDeskManager.OpenManual(gameModel, SupportFaqType.None);

    public void OnSupportClicked() => SupportDeskManager.OpenSupport(gameModel,
        (code, address) => new OpenDialogAction<QRCodeDialogProperties>(ScreenType.QRCodeDialog, new(code, address)).Execute());

    public void OnCopyVersionClicked() => Copying.ToClipboard(versionField.Text);

    /// <param name="channel">Its place among the buttons.</param>
    public void OnChannelClicked(int channel)
    {
        var config = gameModel.Config;
        // The order must match the buttons, whose number is used directly as the index; 2 opens
        // link_twitter.
        string[] links = [config.link_facebook, config.link_instagram, config.link_twitter, config.link_youtube, config.link_discord, config.link_twitch];
        JavaScriptCalls.OpenURL(links[channel].Replace("%language%", LocaProvider.CurrentLanguage));
    }

    /// <summary>
    /// The lazy match ends at the nearest closing tag, so two links are coloured separately and the
    /// text between them keeps its colour. A link that runs over a newline is not matched.
    /// </summary>
    static string ColorLinks(string text, Color color) => Regex.Replace(text, "<link.*?</link>", link => link.Value.Colorize(color));
}
