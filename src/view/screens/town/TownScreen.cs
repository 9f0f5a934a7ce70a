namespace KestroGames.Varnquist.View.Screens;

/// <summary>The town: where every login leads, and from where every feature is a building away.</summary>
public sealed class TownScreen : AVQScreen<TownScreenProperties>
{
    /// <summary>How much larger everything is in the upright layout.</summary>
    const float PortraitScale = 1.243f;

    static Daytime currentDaytime;

    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] RectTransform map = null!;

    /// <summary>The building whose opening the town celebrates when it is next entered.</summary>
    public static NavigationSection NavigationSectionToUnlockNext { get; set; }

    /// <summary>The pictures of the new time of day are there.</summary>
    public static event Action<Daytime, GameModel>? DaytimeChanged;

    /// <summary>The time of day that the town shows.</summary>
    public static Daytime CurrentDaytime
    {
        get => currentDaytime;
        set
        {
            currentDaytime = value;
            ContentManager.LoadContent<TownSprites>(() => DaytimeChanged?.Invoke(currentDaytime, GameModelManager.CurrentGameModel));
        }
    }

    public override ScreenType Type => ScreenType.Town;
    public override NavigationSection NavigationSection => NavigationSection.Town;
    public override string AmbientSound => CurrentDaytime == Daytime.Night ? "town_night" : "town_day";

    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(TownSprites))];

    protected override void OnWake()
    {
        if (!ScreenManager.IsPortrait) return;
        scrollRect.Content.SizeDelta *= PortraitScale;
        map.LocalScale = new(PortraitScale, PortraitScale, 1);
    }

    public override void RegisterEvents() => DaytimeChanged += OnDaytimeChanged;
    public override void UnregisterEvents() => DaytimeChanged -= OnDaytimeChanged;

    public override void OnOpenScreen() { }
    public override void OnAfterOpenedScreen() => CurrentDaytime = GameModel!.Server.GetDaytime(eventOverride: true);
    public override void OnCloseScreen() { }
    public override void OnRefocusScreen() { }
    public override void HandleKeyInput() { }

    public void SetHighlight(NavigationSection navigationSection, bool highlight) { }
    public void ScrollToCategory(NavigationSection navigationSection) { }

    protected override void OnUpdate()
    {
        if (GameModel is not { } model) return;
        var daytime = model.Server.GetDaytime(eventOverride: true);
        if (daytime != CurrentDaytime) CurrentDaytime = daytime;
        HandleInput();
    }

    void OnDaytimeChanged(Daytime daytime, GameModel gameModel) => PlayAmbientSound();

    public static void Forget() => (currentDaytime, DaytimeChanged) = (Daytime.Day, null);
}
