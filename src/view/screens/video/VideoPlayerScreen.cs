namespace KestroGames.Varnquist.View.Screens;

/// <summary>Lies under the video overlay while a film runs: keeps keys and popups away, and leads on when the film is over.</summary>
public sealed class VideoPlayerScreen : AVQScreen<VideoPlayerProperties>
{
    const float StillFadeSeconds = 0.3f;

    /// <summary>By the address of their films.</summary>
    readonly Dictionary<string, Sprite> stills = [];

    bool hasEnded;

    public override ScreenType Type => ScreenType.VideoPlayer;
    public override bool AllowsShowingQueuedPopups => false;

    static VideoPlayerUI Overlay => screenManager.VideoPlayerUI!;

    public override void RegisterEvents()
    {
        Overlay.Player.Ended += OnSkipClicked;
        Overlay.SkipButton.Click.AddListener(OnSkipClicked);
    }

    public override void UnregisterEvents()
    {
        Overlay.Player.Ended -= OnSkipClicked;
        Overlay.SkipButton.Click.RemoveListener(OnSkipClicked);
    }

    public override void OnOpenScreen()
    {
        hasEnded = false;
        InputHandler.BlockKeyInputs = true;
        ShowStill(Properties.VideoAssetPath, Overlay.PreviouslyImage);
    }

    /// <summary>Also when something else has taken the screen's place, such as a logout.</summary>
    public override void OnCloseScreen() => EndFilm();

    void ShowStill(string address, Image image)
    {
        image.Object.Active = stills.TryGetValue(address, out var kept);
        image.Sprite = kept;
        if (kept != null) return;
        string stillAddress = string.Create(CultureInfo.InvariantCulture, $"{Path.ChangeExtension(address, ".jpg")}?date={Clock.Utc:MMdd}");
        new CustomRequestSprite("video image", stillAddress, still =>
        {
            stills[address] = still;
            if (Properties.VideoAssetPath != address) return;
            image.Sprite = still;
            image.RenderAlpha = 0;
            image.Object.Active = true;
            image.FadeTo(1, StillFadeSeconds);
        }, onError: null).Send();
    }

    public void OnSkipClicked()
    {
        if (hasEnded) return;
        EndFilm();
        // Where it leads may have closed during the film.
        if (Properties.FollowAction?.TryExecute() != true) OnCloseClicked();
    }

    void EndFilm()
    {
        hasEnded = true;
        InputHandler.BlockKeyInputs = false;
        Overlay.Player.Pause();
        Overlay.Skip(null);
    }
}
