/*
 * Draws one building from the ArenaManager and passes clicks on to the screen. The screen calls
 * InitButton on each change of the game, which redraws the whole row; between changes OnUpdate
 * moves only the cycle bar, the time and the speed overlay. When a cycle has run out, the row asks
 * for a poll until new timer values arrive or its patience ends. It changes no game state itself.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A building's row in the ledger: its level, its cycle and the price of more.</summary>
public sealed class IdleGameItem : Component
{
    const float IconOffsetYInactive = 0, IconOffsetYActive = 18, OverlaySpeed = 0.5f;
    const double LeastPrice = 0.1;
    /// <summary>
    /// These are positions in CycleBarSprite and CycleBarGlowColor, so both lists must keep this
    /// order.
    /// </summary>
    const int PlainBar = 0, GoldenBar = 1, PlatinumBar = 2;

    /// <summary>So many seconds a row asks for the end of its cycle. If none comes, it leaves the asking to the regular poll.</summary>
    const double Patience = 10;

    [Bound] IdleGameIcon picture = null!;
    [Bound] KestroText nameText = null!;
    [Bound] SceneObject focusMark = null!;
    /// <summary>Everything that only a bought building shows.</summary>
    [Bound] SceneObject business = null!;
    [Bound] KestroText levelText = null!;
    [Bound] Slider levelProgress = null!;
    [Bound] Slider cycleProgress = null!;
    [Bound] Image cycleBarImage = null!;
    [Bound] Image cycleBarGlow = null!;
    [Bound] RawImage speedOverlay = null!;
    [Bound] KestroText moneyRateText = null!;
    [Bound] KestroText timeText = null!;
    [Bound] KestroButton increaseButton = null!;
    [Bound] KestroText increaseButtonText = null!;
    [Bound] KestroButton availableForButton = null!;
    [Bound] ToolTip availableForTooltip = null!;
    [Bound] LocaText availableFor = null!;

    IdleGameScreen? parent;
    int index;
    bool showsTimeLeft;
    /// <summary>
    /// Time since the estimated server time reached the end of the cycle; 0 while the cycle runs.
    /// </summary>
    double overdueSeconds;

    /// <summary>These have an entry for the plain, the golden and the platinum bar.</summary>
    public List<Sprite> CycleBarSprite { get; set; } = [];

    public List<Color> CycleBarGlowColor { get; set; } = [];
    public Color MoneyRateTextOverPlatinColor { get; set; } = Color.White;

    public bool IsFocussed { get => focusMark.Active; set => focusMark.Active = value; }

    static GameModel Model => GameModelManager.CurrentGameModel;
    static ArenaManager Manager => Model.ArenaManager;
    /// <summary>
    /// An index beyond the levels counts as level 0, so such a row looks unbought.
    /// </summary>
    bool IsItemActive => Manager.Level.ElementAtOrDefault(index) > 0;

    /// <summary>Makes this the row of a building, and shows how that stands.</summary>
    public void InitButton(IdleGameScreen screen, int building)
    {
        parent = screen;
        index = building;
        nameText.Text = IdleGameIcon.NameOf(index);
        availableForTooltip.ToolTipTextID = IdleGameIcon.TextIDOf(index);
        business.Active = IsItemActive;
        availableForButton.Object.Active = !IsItemActive;
        // Only one of the two buttons is of use at a time, since a bought building shows its
        // business and an unbought one the offer; both follow the same rule.
        increaseButton.Interactable = availableForButton.Interactable = screen.CanIncrease(index);
        UpdatePriceText(screen.Multiplier);
        UpdateEffects(screen.MaterialPools);
        if (IsItemActive) UpdateProgress();
    }

    public void OnIncreaseClicked() => parent?.IncreaseItem(index);

    /// <summary>
    /// No redraw is needed here, as ShowCycle reads the flag in the next frame.
    /// </summary>
    public void OnTimeClicked() => showsTimeLeft = !showsTimeLeft;

    void UpdatePriceText(int multiplier)
    {
        double price = Manager.Price(index, multiplier);
        string notes = ResourceLocaHelper.LocalizeNotes(price);
        availableFor.SetValues(notes);
        // A price of 0.1 or less stands for no purchase. If even a single level has no price of 1
        // or more, the top is reached; if it has one, only the chosen multiplier is too high.
        increaseButtonText.Text = price <= LeastPrice
            ? LocaProvider.Localize(Manager.PriceNext1[index] < 1 ? "maximum_level_reached" : "multiplicator_too_high")
            : multiplier == ArenaManager.MaxMultiplier ? $"{LocaProvider.Localize("idle_game_min").MakeYellow()} {notes}"
            : notes;
    }

    void UpdateEffects(MetalPools pools)
    {
        picture.Show(Manager, index, pools);
        picture.Rect.SetY(IsItemActive ? IconOffsetYActive : IconOffsetYInactive);
        speedOverlay.Object.Active = Manager.SpeedUpgrade[index] > 0;
        SetBarStyle();
    }

    void SetBarStyle()
    {
        // None gives the plain bar, anything else below Platinum the golden one, and Platinum or
        // more the last.
        int style = Manager.MoneyUpgrade[index] switch { MetalPools.None => PlainBar, < MetalPools.Platinum => GoldenBar, _ => PlatinumBar };
        cycleBarImage.Sprite = CycleBarSprite[style];
        cycleBarGlow.Color = CycleBarGlowColor[style];
        moneyRateText.Color = style == PlatinumBar ? MoneyRateTextOverPlatinColor : Color.White;
    }

    void UpdateProgress()
    {
        long level = Manager.Level[index];
        levelText.Text = level.ToString(CultureInfo.InvariantCulture);
        levelProgress.Value = Share(level, ArenaManager.GetMinLevel(level), ArenaManager.GetMaxLevel(level));
        moneyRateText.Text = ResourceLocaHelper.LocalizeNotesIconFirst(Manager.MoneyPerCycle[index]);
        ShowCycle(Model.Server.EstimatedServerTime);
    }

    void ShowCycle(double now)
    {
        long start = Manager.TimerStart[index], end = Manager.TimerEnd[index];
        cycleProgress.Value = Share(now, start, end);
        // Counts to the end from now or from the start, so it shows either the rest or the full
        // length. With start 940, end 1000 and now 990.4 that is 9 or 60 seconds; past the end the
        // rest stays at 0.
        timeText.Text = TimeLocaHelper.LocalizeDurationWithIconLast(Math.Max(0, Math.Floor(end - (showsTimeLeft ? now : start))));
    }

    /// <summary>
    /// Equal bounds count as full, which also avoids a division by zero. With bounds of 25 and 50 a
    /// value of 30 gives 0.2.
    /// </summary>
    static double Share(double value, double from, double to) => from == to ? 1 : Math.Clamp((value - from) / (to - from), 0, 1);

    /// <summary>
    /// A row that is shown again gets its full ten seconds of asking.
    /// </summary>
    protected override void OnDisabled() => overdueSeconds = 0;

    protected override void OnUpdate()
    {
        if (parent == null || !IsItemActive) return;
        double now = Model.Server.EstimatedServerTime;
        ShowCycle(now);
        // A later TimerEnd puts this back to 0, which ends the asking and readies it for the next
        // cycle.
        overdueSeconds = now < Manager.TimerEnd[index] ? 0 : overdueSeconds + Time.Delta;
        if (overdueSeconds is > 0 and < Patience) PollingSystem.Poll(force: false);
        if (!speedOverlay.Object.Active) return;
        var part = speedOverlay.UVRect;
        // Moves the texture by half its width per second. The remainder keeps the sign, so X runs
        // from 0 towards -1 and wraps there instead of growing without end.
        speedOverlay.UVRect = new((part.X - OverlaySpeed * Time.SmoothDelta) % 1, 0, part.Width, part.Height);
    }
}
