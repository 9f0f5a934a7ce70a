namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a film from the web and then goes on. It also goes on when the film cannot be had.</summary>
public sealed class PlayVideoAction(string videoAssetPath, AUIAction? followAction) : AUIAction
{
    /// <summary>The one that waits for its film. A later wish takes its place.</summary>
    static PlayVideoAction? waiting;

    /// <summary>Part of every film's address: a new version of the game does not show the old films.</summary>
    public static string VersionNumber { get; set; } = "";

    AScreen? origin;

    static VideoPlayerUI Overlay => screenManager.VideoPlayerUI!;

    /// <summary>A film can take a while to come. Whoever has gone elsewhere, or logged out, is not called back for it.</summary>
    bool IsStillWished => screenManager.CurrentScreen == origin;

    protected override void DoExecute()
    {
        waiting?.StopWaiting();
        origin = screenManager.CurrentScreen;
        var player = Overlay.Player;
        player.Url = $"{videoAssetPath}?v={Uri.EscapeDataString(VersionNumber)}";
        if (player.IsPrepared)
        {
            OpenScreen();
            return;
        }
        waiting = this;
        player.Prepared += OnPrepared;
        player.Failed += OnFailed;
        player.Prepare();
    }

    void StopWaiting()
    {
        waiting = null;
        Overlay.Player.Prepared -= OnPrepared;
        Overlay.Player.Failed -= OnFailed;
    }

    void OnPrepared()
    {
        StopWaiting();
        if (IsStillWished) OpenScreen();
    }

    void OnFailed(string message)
    {
        StopWaiting();
        Log.Warning($"Video could not be prepared: {message}");
        if (IsStillWished) followAction?.Execute();
    }

    void OpenScreen() => Overlay.Open(new OpenScreenAction<VideoPlayerProperties>(ScreenType.VideoPlayer, new(followAction, videoAssetPath)).Execute);

    static void Forget() => waiting = null;
}
