/*
 * Lets a fallen hero regain life by waiting or by paying, and then takes him back into the
 * dungeon. Show runs on opening and on updates and derives texts and buttons from Dungeons and a
 * few flags, so the click handlers only set flags and send requests. SendContinue asks for the run
 * to go on; EnterIfAlive, reached from its answer and from the Follow subscription, does the
 * entering once the status allows it. A full refill leads straight into SendContinue.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>After a death: life comes back within a day, or at once for mushrooms, and the run goes on where it stopped.</summary>
public sealed class DungeonContinueScreen : ADotGateScreen<NullScreenProperties>
{
    /// <summary>In percent.</summary>
    const int FullLife = 100, EnterWarningLife = 75;

    /// <summary>
    /// 100 / 24 is about 4.167 percent an hour, which the screen writes as 4.17.
    /// </summary>
    const float HoursToRegenerate = 24, LifeRegainPerHour = FullLife / HoursToRegenerate, PartialRefillDisableTime = 0.5f, VoiceDelay = 0.5f;
    const int VoiceAfterVictory = 10;

    /// <summary>
    /// Counted from 1, as is VoiceAfterVictory; the index handed to the voice action is one lower,
    /// so 3 becomes 2 and 10 becomes 9.
    /// </summary>
    static readonly int[] respawnVoices = [3, 5, 6, 7, 9];

    [Bound] DotModeBanner modeBanner = null!;
    [Bound] DotVideoButton videoButton = null!;
    [Bound] DotEffectManager effectManager = null!;
    [Bound] LocaText timeText = null!;
    [Bound] LifeBottle bottle = null!;
    [Bound] KestroText playerLifeText = null!;
    [Bound] LocaText lifeRegainText = null!;
    [Bound] KestroButton lifePartialButton = null!;
    [Bound] KestroButton lifeFullButton = null!;
    [Bound] KestroButton continueButton = null!;
    [Bound] SceneObject roomContainer = null!;
    [Bound] KestroText roomText = null!;
    [Bound] Image roomIcon = null!;
    [Bound] LocaText cantEnterText = null!;

    /// <summary>
    /// The first two hold buttons back around a refill and are cleared on opening. The third
    /// outlasts reopening and is cleared only when the hero goes back in.
    /// </summary>
    bool partialFillBlocked, fullReviveUsed, hasPlayedRespawnVoice;

    /// <summary>Going on has been asked for, and the hero has not been seen alive since.</summary>
    bool awaitsRespawn;

    public override ScreenType Type => ScreenType.DungeonContinue;
    public override string AmbientSound => "tavern";

    bool CanRetry => Dungeons.OpenDungeonType != IADungeonType.None || Dungeons.CanFinishLastRun;
    bool IsCompleted => Dungeons.Status == DungeonStatus.DungeonCompleted;
    float Life => CanRetry ? Dungeons.DotLifePercent : 0;
    /// <summary>
    /// Cut off, not rounded: a life of 0.749 counts as 74 and still brings the warning that ends at
    /// 75.
    /// </summary>
    int LifePercent => (int)(Life * FullLife);

    // ---- opening

    public override void RegisterEvents()
    {
        base.RegisterEvents();
        Follow(Dungeons, EnterIfAlive);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        partialFillBlocked = fullReviveUsed = awaitsRespawn = false;
        // The flag is set only after opening, so the gate sounds at the first opening after a
        // death and not at later ones.
        if (!hasPlayedRespawnVoice) DotSounds.PlayGate();
        modeBanner.Show(Dungeons.IsUltimate);
        videoButton.Offer(Dungeons.DungeonType, new OpenScreenAction<NullScreenProperties>(Type, Properties));
        effectManager.ShowEffects(GameModel, Dungeons.DungeonType, 0, 0, DotRoomCategory.ContinueScreen);

        // Clears a preview left from an earlier visit, where the pointer may not have left the
        // button.
        bottle.Refill = 0;
        PreviewOnHover(lifePartialButton, DotRules.RefillPartialLife);
        PreviewOnHover(lifeFullButton, FullLife);
        lifeRegainText.SetValues(LifeRegainPerHour.ToString("0.##", LocaProvider.CurrentCultureInfo));
        cantEnterText.SetValues(DotRules.MinEnterLife.ToNumberString());
        continueButton.Text!.TextID = IsCompleted ? "dot_enter" : "dot_continue";
        roomContainer.Active = !IsCompleted;
        roomIcon.Sprite = Dungeons.IsUltimate ? IconProvider.LegendaryDungeonUltimate : IconProvider.LegendaryDungeon;
        roomText.Text = $"{Dungeons.Room + 1}/{Dungeons.RoomsTotal}";
        Show();
    }

    /// <summary>The narrator remarks on each death once, however often the screen is opened.</summary>
    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (hasPlayedRespawnVoice) return;
        hasPlayedRespawnVoice = true;
        int voice = IsCompleted ? VoiceAfterVictory : respawnVoices[Rand.Shared.Range(0, respawnVoices.Length)];
        Run(After(VoiceDelay, new PlayVoiceAction("dot/respawn", "respawn", index: voice - 1).Execute));
    }

    void PreviewOnHover(KestroButton button, float percent)
    {
        // Turns percent into the bottle's share: 100 becomes 1. The bottle clamps life plus
        // refill, so a full preview ends at the brim.
        button.OnEnterAction = () => bottle.Refill = percent / FullLife;
        button.OnExitAction = () => bottle.Refill = 0;
    }

    static IEnumerable<Wait> After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        HandleInput();
        Show();
    }

    void Show()
    {
        timeText.Object.Active = Dungeons.DotSecondsLeft >= 1;
        timeText.SetValues(DotLocaHelper.GetCountdown(Dungeons.DotSecondsLeft));
        bottle.Show(Life, isFilling: CanRetry && LifePercent < FullLife);
        playerLifeText.Text = CanRetry ? LifePercent.ToPercentString(signed: false) : LocaProvider.Localize("dot_enter_locked");
        ShowRefills();
        // This button and the text below exclude each other, and both are hidden while a full
        // refill is being settled. OnReturn relies on this visibility.
        continueButton.Object.Active = !fullReviveUsed && LifePercent >= DotRules.MinEnterLife;
        cantEnterText.Object.Active = !fullReviveUsed && LifePercent < DotRules.MinEnterLife;
    }

    void ShowRefills()
    {
        long mushrooms = GameModel.Ressources.Mushrooms;
        long partialPrice = Dungeons.DotPartialLifeMushroomCost;
        long fullPrice = Dungeons.DotFullLifeMushroomCost;
        bool sells = CanRetry && !fullReviveUsed && !continueButton.Locked;
        // Shows 0 as soon as a full refill is asked for, without waiting for the answer. Otherwise
        // a life of 40 leaves 60 to fill.
        int missing = fullReviveUsed ? 0 : FullLife - LifePercent;
        // Sold only if the whole portion still fits, whereas the full refill takes any gap above
        // 0.
        lifePartialButton.Interactable = sells && !partialFillBlocked && missing >= DotRules.RefillPartialLife && mushrooms >= partialPrice;
        lifePartialButton.Text!.SetValues(DotRules.RefillPartialLife.ToNumberString(), ResourceLocaHelper.ToMushroomCost(partialPrice));
        lifeFullButton.Interactable = sells && missing > 0 && fullPrice >= 1 && mushrooms >= fullPrice;
        lifeFullButton.Text!.SetValues(missing.ToNumberString(), ResourceLocaHelper.ToMushroomCost(fullPrice, showZero: true));
    }

    // ---- refills

    public void OnLifeRefillPartialClicked()
    {
        // Blocks a second purchase from the click on. The release comes half a second after the
        // answer, and is started before the success check so that a refusal frees the button too.
        partialFillBlocked = true;
        var request = new DungeonGetLifeRequest(Dungeons.DungeonType, IADungeonGetLifeType.LifePartial, (int)Dungeons.DotPartialLifeMushroomCost);
        Send(lifePartialButton, request, response =>
        {
            Run(After(PartialRefillDisableTime, () => partialFillBlocked = false));
            if (response is not { Success: true }) return;
            VQAnalytics.NewDesignEvent("dot:life_refill_partial");
            Drink();
        });
    }

    /// <summary>A full hero goes on at once.</summary>
    public void OnLifeRefillFullClicked()
    {
        int price = Dungeons.DotFullLifeMushroomCost;
        // Set ahead of the answer, so that the next Show stops sales and hides the continue
        // button. The answer confirms it or takes it back.
        fullReviveUsed = true;
        Send(lifeFullButton, new DungeonGetLifeRequest(Dungeons.DungeonType, IADungeonGetLifeType.LifeFull, price), response =>
        {
            fullReviveUsed = response is { Success: true };
            if (!fullReviveUsed) return;
            VQAnalytics.NewDesignEvent("dot:life_refill_full", price);
            Drink();
            // Goes past OnContinueClicked and so past its warning about low life.
            SendContinue();
        });
    }

    static void Drink() => SoundPlayer.LoadAndPlay("sounds/misc/drink");

    // ---- going on

    protected override void OnReturn()
    {
        if (continueButton.Object.Active) OnContinueClicked();
    }

    public void OnContinueClicked()
    {
        // At 75 or more the hero goes on directly; at 74 he has to confirm first.
        if (LifePercent >= EnterWarningLife) SendContinue();
        else
            new OpenDialogAction(new()
            {
                TitelTextID = "dot_enter_life_warning_title",
                ContentTextID = "dot_enter_life_warning_text",
                ContentTextValues = [EnterWarningLife.ToNumberString()],
                ForceShowCancelButton = true,
                OKAction = SendContinue,
                CancelAction = new StartDungeonCommand(playGateSound: true).Execute,
            }).Execute();
    }

    void SendContinue()
    {
        // Set before sending, as EnterIfAlive does nothing without it. A refusal leaves it set, so
        // a later change of Dungeons can still bring the hero in.
        awaitsRespawn = true;
        Send(continueButton, new DungeonStartRequest(Dungeons.DungeonType, Dungeons.IsUltimate), _ =>
        {
            // Brings the buttons back in case the hero has to stay.
            fullReviveUsed = false;
            EnterIfAlive();
        });
    }

    /// <summary>A refusal leaves the hero here. Where the answer was lost, the next one tells that he is back.</summary>
    void EnterIfAlive()
    {
        if (!awaitsRespawn || Dungeons.Status is DungeonStatus.Dead or DungeonStatus.DungeonCompleted or DungeonStatus.None) return;
        // Clearing the first flag keeps the answer and the subscription from entering twice;
        // clearing the second lets the narrator speak at the next death.
        awaitsRespawn = hasPlayedRespawnVoice = false;
        DotSounds.PlayGate();
        new EnterDungeonAction(isRespawn: true, openedFromInteraction: false).Execute();
    }

    public void OnMapClicked() => new OpenDotOverview(DotOverviewMode.Default).Execute();

    public void OnToggleStatsClicked() => DotTools.OpenStatistics(Type);
}
