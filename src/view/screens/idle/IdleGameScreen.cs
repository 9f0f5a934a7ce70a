/*
 * Runs the arena manager's office. Opening loads pictures and the saved multiplier; RegisterEvents
 * clears leftovers, picks the running or the finished game and follows the ArenaManager. Each
 * change of it redraws the ledger through OnIdleGameChanged, while OnUpdate refreshes every frame
 * what depends on the clock. Purchases by click or key meet in IncreaseItem, which sends a
 * request; the rows show the outcome when the manager changes.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The arena manager's office: a ledger of ten buildings, his money and runes, and the merchant's hatch.</summary>
public sealed partial class IdleGameScreen : AVQScreen<NullScreenProperties>
{
    const int RowsPerColumn = 5;
    const double IncreaseRequestTimeout = 5;

    /// <summary>
    /// The player's choice is saved as a position in this list, so a new order or an insertion
    /// changes what a saved choice means.
    /// </summary>
    static readonly int[] multipliers = [1, 10, 25, 100, ArenaManager.MaxMultiplier];

    [Bound] Image backgroundImage = null!;
    [Bound] RectTransform bgOverlayContainer = null!;
    [Bound] List<IdleGameItem> buttons = [];
    [Bound] MetalPools materialPools = null!;
    [Bound] KestroText moneyText = null!;
    [Bound] IdleGameRuneBar runeBar = null!;
    [Bound] KestroText multiplierButtonText = null!;
    [Bound] Image merchantOpenImage = null!;
    [Bound] Image merchantClosedImage = null!;
    [Bound] Image merchantClosedBackground = null!;

    int currentMultiplier, focussedRow, focussedColumn;
    /// <summary>
    /// Minus infinity means that no purchase is pending, as any time since then exceeds the
    /// timeout.
    /// </summary>
    double increaseSentTime = double.NegativeInfinity;

    public override ScreenType Type => ScreenType.IdleGame;
    public override NavigationSection NavigationSection => NavigationSection.IdleGame;
    public override ScreenTransition Transition => screenManager.PreviousScreenType == ScreenType.Arena ? ScreenTransition.Crossfade : ScreenTransition.None;
    public override string AmbientSound => State.IsFinished ? "halloffame" : "arena";

    /// <summary>
    /// The shop and completion sprites are later read without a null check, so they have to be in
    /// this list.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        .. BgOverlayProvider.WithOverlay(Background), ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites)),
        IdleGameShopSprites.Identifier, IdleGameCompletedSprites.Identifier,
    ];

    public MetalPools MaterialPools => materialPools;

    /// <summary>How many levels a click buys.</summary>
    public int Multiplier => multipliers[currentMultiplier];

    ArenaManager Manager => GameModel.ArenaManager;
    IdleGameState State => new(GameModel);
    /// <summary>
    /// Items are counted down the first column and then the second: row 2 in column 1 is item 7.
    /// </summary>
    int FocussedItem => focussedRow + focussedColumn * RowsPerColumn;

    ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(
        GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0);

    // ---- opening and closing

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, bgOverlayContainer);
        var sprites = IdleGameShopSprites.Loaded;
        merchantOpenImage.Sprite = sprites.Merchant;
        merchantClosedImage.Sprite = sprites.MerchantClosed;
        merchantClosedBackground.Sprite = sprites.MerchantSoldOutBackground;
        MarkMerchantSeen();
        confirmModeEnd = 0;
        // This also draws the ledger, so no separate call is needed on opening.
        UpdateMultiplier(PlayerPrefHandling.GetCurrentPlayerIdleMultiplier(GameModel));
        ShowButtons();
    }

    public override void RegisterEvents()
    {
        // The reset comes first because it hides the completed view, which ToggleCompletedScreen
        // may then open again.
        ResetState();
        // This sacrifice goes out without the two clicks.
        if (State.ShouldTrySacrifice) SendPrestigeRequest();
        ToggleCompletedScreen(State.IsFinished);
        Follow(Manager, OnIdleGameChanged);
        EventBus.Instance.OnAchievementUnlockedEvent += OnAchievementUnlocked;
        // Without this, each opening would add one more handler to the shared bus.
        OnHiding(() => EventBus.Instance.OnAchievementUnlockedEvent -= OnAchievementUnlocked);
    }

    public override void OnCloseScreen()
    {
        backgroundImage.Sprite = null;
        BgOverlayProvider.ClearOverlay(bgOverlayContainer);
        ResetState();
    }

    void MarkMerchantSeen()
    {
        // The marker is compared only for equality, so its sign and size do not matter and the
        // cast may wrap.
        int marker = unchecked((int)Manager.MerchantOfferValidUntil);
        // An offer already seen is not saved again.
        if (!Manager.HasMerchant || marker == Manager.MerchantOfferSeen) return;
        Manager.MerchantOfferSeen = marker;
        PlayerPrefHandling.SetCurrentPlayerMerchantSeen(GameModel, marker, savePrefs: true);
    }

    // ---- what is shown

    void OnIdleGameChanged()
    {
        ToggleCompletedScreen(State.IsFinished);
        ShowLedger();
    }

    void ShowLedger()
    {
        moneyText.Text = ResourceLocaHelper.LocalizeHugeNumber(Manager.Money);
        runeBar.RunesAmount = Manager.RunesTotal;
        // Rows without a timer entry are left untouched, as InitButton would read beyond the
        // arrays.
        foreach (var (index, row) in buttons.Take(Manager.TimerStart.Length).Index()) row.InitButton(this, index);
    }

    /// <summary>What changes with the time alone.</summary>
    void ShowButtons()
    {
        merchantOpenImage.Object.Active = !Manager.IsCompleted && Manager.HasMerchant;
        merchantClosedImage.Object.Active = !merchantOpenImage.Object.Active;
        ShowPrestigeButton();
    }

    /// <summary>
    /// Asking anew each frame lets the confirm label go back by itself when its three seconds are
    /// over.
    /// </summary>
    protected override void OnUpdate()
    {
        ShowButtons();
        HandleInput();
    }

    // ---- buying

    public void OnMultiplierClicked() => StepMultiplier(1);

    /// <summary>
    /// Four steps forward in a ring of five are one step back: position 0 goes to 4, and 3 to 2.
    /// </summary>
    public void OnMultiplierRightClicked() => StepMultiplier(multipliers.Length - 1);

    void StepMultiplier(int steps)
    {
        UpdateMultiplier(currentMultiplier + steps);
        PlayerPrefHandling.SetCurrentPlayerIdleMultiplier(GameModel, currentMultiplier, savePrefs: true);
    }

    void UpdateMultiplier(int index)
    {
        // Takes any number, as the saved one may not fit: -1 becomes 0, 5 wraps to 0 and 7 to 2.
        currentMultiplier = Math.Max(0, index) % multipliers.Length;
        multiplierButtonText.Text =
            Multiplier == ArenaManager.MaxMultiplier ? LocaProvider.Localize("idle_game_max") : "x".MakeWhite() + Multiplier.ToNumberString();
        ShowLedger();
    }

    /// <summary>
    /// The rows use this to enable their buttons, and IncreaseItem asks again because the return
    /// key does not pass through a button.
    /// </summary>
    public bool CanIncrease(int index) => !State.IsFinished && Manager.CanIncrease(index, Multiplier);

    /// <summary>One purchase at a time, unless its answer takes too long.</summary>
    public void IncreaseItem(int index)
    {
        // A second purchase is dropped, not queued, while one is pending; after five seconds
        // without an end the next may go.
        if (!CanIncrease(index) || Time.Real - increaseSentTime < IncreaseRequestTimeout) return;
        increaseSentTime = Time.Real;
        // The request counts buildings from 1, the rows from 0. Its end, whatever the result,
        // opens the way for the next purchase.
        new IdleIncreaseRequest(index + 1, Multiplier) { Ended = _ => increaseSentTime = double.NegativeInfinity }.Execute();
    }

    public void OnMerchantClicked() => new OpenMerchantCommand().Execute();

    // ---- keys

    protected override void OnReturn() => IncreaseItem(FocussedItem);

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        // With two columns, 1 minus the column swaps 0 and 1, so left and right do the same.
        if (Input.WentUp(Key.Left) || Input.WentUp(Key.Right)) Focus(focussedRow, 1 - focussedColumn);
        // Four rows down in a ring of five is one row up, which keeps the number from turning
        // negative: row 0 goes to 4.
        if (Input.WentUp(Key.Up)) Focus(focussedRow + RowsPerColumn - 1, focussedColumn);
        else if (Input.WentUp(Key.Down)) Focus(focussedRow + 1, focussedColumn);
    }

    void Focus(int row, int column)
    {
        // Only the row wraps here; the column must come in as 0 or 1.
        focussedRow = row % RowsPerColumn;
        focussedColumn = column;
        foreach (var (index, button) in buttons.Index()) button.IsFocussed = index == FocussedItem;
    }
}
