namespace KestroGames.Varnquist.View.Screens;

/// <summary>Before each run: the standard way in is free, the ultimate one costs mushrooms.</summary>
public abstract class ADotModeSelectScreen : AVQScreen<DotModeSelectScreenProperties>
{
    const string Question = "button_confirm";

    [Bound] protected Image background = null!;
    [Bound] DotVideoButton videoButton = null!;

    /// <summary>The next press on the ultimate way enters it.</summary>
    bool isAsking;

    public override ScreenType Type => ScreenType.DotModeSelect;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;
    public override ContentIdentifier[] PreloadList => [BackgroundIdentifier, DotModeBanner.Content];

    /// <summary>From the request for a run until it has failed, or the screen is left for the run.</summary>
    protected bool WaitingForEnterClickedResponse { get; private set; }

    protected Dungeons Dungeons => GameModel.Dungeons;

    /// <summary>How long runs can still be begun, as a sentence.</summary>
    protected string Availability => LocaProvider.Localize("dot_available", DotLocaHelper.GetCountdown(Dungeons.DotSecondsLeft));

    static ContentIdentifier BackgroundIdentifier =>
        new(typeof(Sprite), "dot/dotmodeselectbg" + ContentIdentifierHelper.Suffix, "dot_modi_portal" + ContentIdentifierHelper.Suffix);

    public override void RegisterEvents()
    {
        Follow(GameModel.Ressources, OnRessourcesChanged);
        Follow(Dungeons, OnDungeonsChanged);
        Follow(Dungeons, DotTools.LeaveIfOver);
    }

    public override void OnOpenScreen()
    {
        WaitingForEnterClickedResponse = false;
        background.Sprite = ContentManager.GetContent<Sprite>(BackgroundIdentifier);
        videoButton.Offer(Dungeons.DungeonType, new OpenDotModeSelectCommand(openedFromEndScreen: false));
        ShowButtons();
    }

    public void OnStandardModeClicked() => EnterDungeon(ultimate: false);

    public void ToggleStats() => DotTools.OpenStatistics(Type);

    /// <summary>Gives the ways in their usual captions, and shuts those that cannot be taken.</summary>
    protected abstract void ShowButtons();

    protected void SetUltimateEnterButtonValues(KestroButton button)
    {
        bool canPay = GameModel.Ressources.Mushrooms >= DotRules.UltimateEnterPrice;
        string price = DotRules.UltimateEnterPrice.ToNumberString();
        button.Interactable = canPay && !WaitingForEnterClickedResponse;
        SetCaption(button, "dot_enter_paid", canPay ? price : price.MakeRed());
    }

    /// <summary>The first press only asks.</summary>
    protected void ConfirmUltimate(KestroButton button)
    {
        if (isAsking) EnterDungeon(ultimate: true);
        else SetCaption(button, Question, postProcess: text => $"{text} ({ResourceLocaHelper.LocalizeMushrooms(DotRules.UltimateEnterPrice)})");
    }

    protected void SetCaption(KestroButton button, string textID, string value = "", Func<string, string>? postProcess = null)
    {
        var caption = button.Text!;
        caption.PostProcess = postProcess;
        caption.Values = [[value]];
        caption.TextID = textID;
        isAsking = textID == Question;
    }

    /// <summary>News leaves the question for the second press as it is, while the price can be paid.</summary>
    void OnRessourcesChanged()
    {
        if (!isAsking || GameModel.Ressources.Mushrooms < DotRules.UltimateEnterPrice) ShowButtons();
    }

    void EnterDungeon(bool ultimate)
    {
        if (WaitingForEnterClickedResponse) return;
        WaitingForEnterClickedResponse = true;
        ShowButtons();
        new DungeonStartRequest(Dungeons.DungeonType, ultimate) { Ended = OnStartEnded }.Execute();
    }

    void OnStartEnded(Response? response)
    {
        if (!Visible) return;
        WaitingForEnterClickedResponse = false;
        if (response is { Success: true }) OnRunStarted();
        else ShowButtons();
    }

    /// <summary>A run whose answer was lost has begun all the same, and must not be bought again.</summary>
    void OnDungeonsChanged()
    {
        if (!WaitingForEnterClickedResponse && Dungeons.Status == DungeonStatus.Decision) OnRunStarted();
    }

    void OnRunStarted()
    {
        WaitingForEnterClickedResponse = true;
        string when = Properties.OpenedFromEndScreen ? "immediately" : "delayed";
        string mode = Dungeons.IsUltimate ? "ultimate" : "standard";
        VQAnalytics.NewDesignEvent($"dot:{when}:{mode}", Dungeons.CompleteRuns);
        DotSounds.PlayGate();
        new OpenDotOverview(DotOverviewMode.Default).Execute();
    }
}
