/*
 * Finds out whether the game's channel is streaming and shows a sign that opens it in the browser.
 * GetVQTwitchLiveStatus is the way in: it limits how often is asked and needs an access token,
 * then IsChannelLive sends the request. Its answer goes to HandleLiveSuccess or HandleLiveError,
 * and both write the state to the game model. A refused token leads to a new one and a single
 * repeat, counted by RetryCounter, which the owner sets back.
 */
using System.Text.Json;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Asks the streaming service whether the game's channel is live, and leads there. In landscape a sign shows it; the menu knows it in both.</summary>
public sealed class TwitchLiveStatus : Component
{
    const int CheckSeconds = 60, Unauthorized = 401;

    [Bound] Image backgroundImage = null!;
    [Bound] Image iconImage = null!;
    [Bound] SceneObject streamButton = null!;
    [Bound] SceneObject title = null!;

    /// <summary>
    /// Seconds of the last successful answer. Errors leave it alone, so they do not delay the next
    /// try. At first it is 0, and the first call passes.
    /// </summary>
    int lastCheck;

    /// <summary>After every show and hide.</summary>
    public event Action? OnViewActiveChanged;

    public bool IsViewActive { get; private set; }

    /// <summary>A refused token is renewed once.</summary>
    public int RetryCounter { get; set; }

    static string ChannelPage => BuildSettings.StreamingPage.Replace("%language%", LocaProvider.CurrentLanguage);

    /// <summary>At most once a minute. Without a token it is only asked for: the next time will do.</summary>
    public void GetVQTwitchLiveStatus(GameModel gameModel)
    {
        // After an answer at second 1000, calls are dropped up to 1059 and pass again at 1060.
        if (UnixTimestamp.UtcSeconds < lastCheck + CheckSeconds) return;
        if (gameModel.Settings.StreamingAccessToken is { Length: > 0 } token) IsChannelLive(token);
        else new PlayerTwitchAuthtokenRequest().Execute();
    }

    public void IsChannelLive(string accessToken) =>
        new CustomRequest("IsChannelLive",
            $"{WebConstants.https}{BuildSettings.StreamingHost}/helix/streams?user_login={BuildSettings.StreamingChannel}",
            HandleLiveSuccess, HandleLiveError).Send(headers: new Dictionary<string, string>
            {
                ["Client-ID"] = BuildSettings.StreamingClientID,
                ["Authorization"] = "Bearer " + accessToken,
            });

    public void HandleLiveSuccess(string response)
    {
        lastCheck = UnixTimestamp.UtcSeconds;
        var state = GameModelManager.CurrentGameModel.LiveStreamState;
        state.SetLiveStatus(Read<LiveStreamResponse>(response));
        // The answer may come when this component is gone. The model gets its state all the same,
        // for the menu, but the sign is touched only while it exists.
        if (ScreenManager.IsLandscape && this.IsAlive()) Show(state.IsLive);
    }

    /// <summary>The sign stays as it is: the channel may well be live still.</summary>
    public void HandleLiveError(string error, int statusCode)
    {
        GameModelManager.CurrentGameModel.LiveStreamState.SetLiveStatus(false);
        Log.Warning("Connection Error: " + error);
        // The status is read from the JSON in the error text. Text that is no JSON gives null,
        // which fails the pattern, so no token is renewed.
        if (Read<TwitchApiResponse>(error) is not { status: Unauthorized } || RetryCounter > 0) return;
        new PlayerTwitchAuthtokenRequest
        {
            ResponseAction = answer =>
            {
                if (!answer.Success || !this.IsAlive()) return;
                // Set before asking again, so that a second refusal stops at the check above
                // instead of going round in circles.
                RetryCounter = 1;
                GetVQTwitchLiveStatus(GameModelManager.CurrentGameModel);
            },
        }.Execute();
    }

    void Show(bool isLive)
    {
        // One assignment for all parts, so they cannot differ from IsViewActive. It must precede
        // the event, whose listeners read that property.
        backgroundImage.Object.Active = streamButton.Active = title.Active = IsViewActive = isLive;
        if (isLive) SetSprites();
        OnViewActiveChanged?.Invoke();
    }

    public void SetSprites()
    {
        iconImage.Sprite = IconProvider.TwitchIcon;
        backgroundImage.Sprite = ContentManager.GetContent<SpriteArray>(ContentIdentifierHelper.GetTwitchBackgroundSprites())?.Sprites.FirstOrDefault();
    }

    public void OnStreamClicked() => OpenChannelInBrowser();

    /// <summary>
    /// Static, so that the menu can lead to the channel without any sign on the screen. Without a
    /// screen manager the click is counted under None.
    /// </summary>
    public static void OpenChannelInBrowser()
    {
        VQAnalyticsHelper.OnTwitchButtonClicked(ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None);
        JavaScriptCalls.OpenURL(ChannelPage);
    }

    [Opens(NavigationSection.Twitch)]
    static ACommand OpenFromMenu() => new ExecuteActionAction(OpenChannelInBrowser);

    /// <summary>
    /// Malformed JSON becomes null. Other exceptions pass through to the caller.
    /// </summary>
    static T? Read<T>(string json) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
