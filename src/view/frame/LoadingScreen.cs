namespace KestroGames.Varnquist.View.Panels;

/// <summary>Covers the screen while one loads, or while a caller says that something takes long.</summary>
public sealed class LoadingScreen : SingletonBehaviour<LoadingScreen>
{
    const float SecondsBeforeShowingMushroom = 0.5f;
    const float SecondsBeforeShowingDownloadbar = 2;
    const float SecondsBeforeShowingRequestInfo = 3;
    const float AnimationSpeed = 2.5f;
    const float FadeInSpeed = 1.5f;

    /// <summary>The text that explains a lost road.</summary>
    public const string ConnectionLost = "ui_connection_lost";

    [Bound] SceneObject cover = null!;
    [Bound] SceneObject background = null!;
    [Bound] Image mushroomImage = null!;
    [Bound] SceneObject progressContainer = null!;
    [Bound] KestroText requestInfoText = null!;
    [Bound] LocaText infoText = null!;
    [Bound] SceneObject downloadContainer = null!;
    [Bound] Image downloadBarFill = null!;

    CancellationTokenSource patience = new();
    float timer;
    ScreenType screen;
    bool forceShow, hasText;

    /// <summary>Shows the overlay until it is taken back, the screen changes, or the player closes it. Not even a quick second click gets through.</summary>
    public bool ForceShow
    {
        get => forceShow;
        set
        {
            forceShow = cover.Active = value;
            timer = 0;
            screen = CurrentScreen;
        }
    }

    /// <summary>Cancelled when the player next closes the cover: he no longer wants what he was waiting for.</summary>
    public static CancellationToken Patience => Instance?.patience.Token ?? CancellationToken.None;

    /// <summary>Shows the overlay for one wait.</summary>
    /// <returns>Takes it back, unless the player has closed it: by now it may be there for something else.</returns>
    public static Action Cover()
    {
        var patience = Patience;
        EventBus.Instance.OnIsLoading(true, "");
        return () =>
        {
            if (!patience.IsCancellationRequested) EventBus.Instance.OnIsLoading(false, "");
        };
    }

    static ScreenType CurrentScreen => ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;

    protected override void OnStart()
    {
        Hide();
        EventBus.Instance.OnIsLoadingEvent += OnIsLoading;
    }

    protected override void OnDestroyed() => EventBus.Instance.OnIsLoadingEvent -= OnIsLoading;

    protected override void OnUpdate()
    {
        if (forceShow && screen != CurrentScreen) LetGo();
        if (!forceShow && ScreenManager.Instance is not { IsLoading: true })
        {
            if (timer > 0 || background.Active) Hide();
            return;
        }
        timer += Time.Delta;
        if (timer < SecondsBeforeShowingMushroom) return;
        if (!background.Active)
        {
            background.Active = true;
            mushroomImage.SetAlpha(0);
        }
        Animate();
        ShowProgress();
    }

    void OnIsLoading(bool isLoading, string additionalText)
    {
        ForceShow = isLoading;
        hasText = !string.IsNullOrEmpty(additionalText);
        if (hasText) infoText.TextID = additionalText;
    }

    public void OnCloseClicked()
    {
        LetGo();
        Hide();
        var spent = patience;
        patience = new();
        spent.Cancel();
    }

    /// <summary>The caller's wish ends, and with it the text that he gave.</summary>
    void LetGo() => forceShow = cover.Active = hasText = false;

    void Animate()
    {
        float turn = Time.RealWave * AnimationSpeed;
        mushroomImage.Rect.LocalAngles = new(0, 0, MathF.Sin(turn) * 45);
        mushroomImage.Rect.LocalScale = new(MathF.Cos(turn) + 2, MathF.Cos(turn) + 2, 1);
        mushroomImage.SetAlpha(MathF.Min(1, mushroomImage.Color.A + FadeInSpeed * Time.SmoothDelta));
    }

    void ShowProgress()
    {
        bool roadLost = !hasText && ContentManager.IsRoadLost;
        if (roadLost && infoText.TextID != ConnectionLost) infoText.TextID = ConnectionLost;
        bool explained = hasText || roadLost;
        bool downloading = !explained && timer > SecondsBeforeShowingDownloadbar && AssetBundleManager.IsDownloading;
        infoText.Object.Active = explained;
        downloadContainer.Active = downloading;
        if (downloading) downloadBarFill.FillAmount = AssetBundleManager.DownloadProgress;
        bool waiting = !explained && WaitsForServer;
        requestInfoText.Object.Active = waiting;
        if (waiting) requestInfoText.Markup = $"Waiting for server response... (requests: {ARequest.RequestCount})";
        progressContainer.Active = explained || downloading || waiting;
    }

    /// <summary>Only developers are told.</summary>
    bool WaitsForServer =>
#if DEBUG
        timer > SecondsBeforeShowingRequestInfo && ARequest.RequestCount > 0;
#else
        false;
#endif

    void Hide()
    {
        background.Active = progressContainer.Active = false;
        timer = 0;
    }
}
