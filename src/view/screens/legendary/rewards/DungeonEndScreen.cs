/*
 * Leads the player through the pending rewards at the end of a run, one at a time. OnChestClicked
 * reveals the first unhandled reward, OnTakeClicked sends it to a free backpack slot, and
 * GoOnIfTaken compares the model with lastShownItem to refresh the buttons or move on to the next.
 * When no reward is left, the same path leads out of the screen. lastShownItem outlives closing,
 * so a player who returns from the backpack finds the item still on display.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The treasury behind the last boss: the legendary items are revealed and pocketed one after the other.</summary>
public sealed class DungeonEndScreen : AVQScreen<NullScreenProperties>
{
    const float StatsFxDuration = 1.25f, StatsDelay = 0.3f, VoiceDelay = 2.5f;
    const int VictoryVoices = 4;

    [Bound] Image backgroundImage = null!;
    [Bound] Image foregroundImage = null!;
    [Bound] Image dungeonTypeOverlayImage = null!;
    [Bound] List<Image> confetti = [];
    [Bound] DungeonMapStats restartStats = null!;
    [Bound] LegendaryChest chest = null!;
    [Bound] SceneObject openButton = null!;
    [Bound] KestroButton takeButton = null!;
    [Bound] SceneObject buttonInactiveTooltip = null!;
    [Bound] DotBackpackButton backpackButton = null!;

    /// <summary>Stays on display while the player makes room for it.</summary>
    PendingItemReward? lastShownItem;

    public override ScreenType Type => ScreenType.DungeonEnd;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;
    public override string AmbientSound => "tavern";

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(DotWinSprites)), ChestEffects.LootRumbleId, .. DungeonMapStats.Content, .. RewardPictures,
        .. HasOverlay ? [OverlayId] : Array.Empty<ContentIdentifier>(),
    ];

    Dungeons Dungeons => GameModel.Dungeons;
    OwnInventory Inventory => GameModel.Players.Own.OwnInventory;
    PendingItemReward? CurrentItem => Dungeons.PendingItemRewards.Find(reward => !reward.Handled);
    /// <summary>
    /// Two equal rewards share one picture, so Distinct keeps it from being listed twice.
    /// </summary>
    ContentIdentifier[] RewardPictures => [.. Dungeons.PendingItemRewards.Select(reward => LegendaryChest.GetLegendaryRewardID(reward.Item)).Distinct()];
    IADungeonType OverlayTheme => Dungeons.DungeonType.ToVictoryScreenOverlayDungeonType();
    bool HasOverlay => OverlayTheme != IADungeonType.None;

    ContentIdentifier OverlayId => new(typeof(Sprite),
        $"dot/{DotTools.GetName(OverlayTheme)}_win_overlay{ContentIdentifierHelper.Suffix}", "win_overlay" + ContentIdentifierHelper.Suffix);

    /// <summary>Every answer brings the rewards anew, so they are compared by what they are.</summary>
    bool ShownItemWaits => lastShownItem is { } shown && CurrentItem is { } current
        && shown.SlotIndex == current.SlotIndex && shown.Item.Identifier.Equals(current.Item.Identifier);

    // ---- opening and closing

    public override void RegisterEvents()
    {
        Follow(Dungeons, DotTools.LeaveIfOver);
        Follow(Dungeons, GoOnIfTaken);
    }

    public override void UnregisterEvents() => GameModel.PostponedResponses.RemovePostponedMessageType("achievement", handlePostponedMessages: true);

    public override void OnOpenScreen()
    {
        StopRoutines();
        new PollRequest().Execute();
        FloatingTextManager.HideAll();
        SoundPlayer.StopAmbient();
        SetSprites(ContentManager.GetContent<DotWinSprites>() ?? new());
        chest.Close();
        // An item revealed earlier and not yet taken is shown at once, without its animation. This
        // must follow Close, which empties the chest, and come before ShowButtons, which reads
        // whether it is open.
        if (ShownItemWaits) chest.Show(GameModel, CurrentItem!.Item);
        ShowButtons();

        int rooms = Dungeons.RoomsTotal;
        restartStats.Init(rooms);
        restartStats.SetStatsInstant(Dungeons, rooms);
        // The final numbers are set in any case. They count up with effects only until the first
        // item is collected, so later visits do not replay them.
        if (Dungeons.AnyItemsCollected) return;
        Run(restartStats.CountEndFx(StatsFxDuration));
        Run(restartStats.SetStatsAnimated(Dungeons, StatsFxDuration + StatsDelay, StatsDelay, rooms, rooms, startFromZero: true));
    }

    public override void OnCloseScreen()
    {
        StopRoutines();
        chest.Close();
        ContentManager.UnloadContent(RewardPictures);
    }

    /// <summary>
    /// Without this, the next login could take the item of the previous session for one already
    /// revealed.
    /// </summary>
    public override void OnPlayerLogout() => lastShownItem = null;

    void SetSprites(DotWinSprites sprites)
    {
        backgroundImage.Sprite = sprites.Background;
        foregroundImage.Sprite = sprites.Foreground;
        foreach (var (index, image) in confetti.Index()) image.Sprite = int.IsEvenInteger(index) ? sprites.Confetti1 : sprites.Confetti2;
        chest.SetSprites(sprites);
        // The overlay sprite is looked up only if the dungeon type has one, in step with
        // PreloadList, which requests it under the same condition.
        dungeonTypeOverlayImage.Object.Active = HasOverlay;
        if (HasOverlay) dungeonTypeOverlayImage.Sprite = ContentManager.GetContent<Sprite>(OverlayId);
    }

    void ShowButtons()
    {
        openButton.Active = !chest.IsOpen;
        takeButton.Object.Active = backpackButton.Object.Active = chest.IsOpen;
        // Without a free slot the take button stays visible but disabled, and the tooltip gives
        // the reason beside the way to the backpack.
        takeButton.Interactable = Inventory.FreeStorageSlots > 0;
        buttonInactiveTooltip.Active = Inventory.FreeStorageSlots == 0;
        backpackButton.Show(Inventory);
    }

    // ---- the rewards

    protected override void OnReturn()
    {
        if (chest.IsOpen) OnTakeClicked();
        else OnChestClicked();
    }

    /// <summary>Reveals the next reward, or leads on when there is none.</summary>
    public void OnChestClicked()
    {
        // Remembered before the reveal, because ShownItemWaits and GoOnIfTaken measure against it.
        // Null means that all rewards are handled, and the player goes to the mode selection or,
        // if that cannot open, to town.
        lastShownItem = CurrentItem;
        if (lastShownItem == null)
        {
            if (!new OpenDotModeSelectCommand(openedFromEndScreen: true).TryExecute()) new OpenTownCommand().Execute();
            return;
        }
        VQAnalytics.NewDesignEvent(GameModel.Settings.EventAnimations ? "settings:dotanim:on" : "settings:dotanim:off", Dungeons.CompleteRuns);
        chest.Reveal(GameModel, lastShownItem.Item);
        ShowButtons();
        // The voice belongs to the first reveal; once an item has been collected it stays silent.
        if (!Dungeons.AnyItemsCollected) Run(Congratulate());
    }

    public void OnTakeClicked()
    {
        // ShownItemWaits also proves that CurrentItem is not null, which the lines below rely on.
        // If the model has moved on or the backpack is full, nothing is sent.
        if (!ShownItemWaits || !Inventory.TryGetFreeBackpackSlot(out var area, out int slot)) return;
        // The answer itself is ignored, as GoOnIfTaken reads the outcome from the model.
        Send(takeButton, new MoveItemAction(DragDropArea.DOTMultiRewardScreen, CurrentItem!.SlotIndex, CurrentItem.Item, area, slot), _ => GoOnIfTaken());
    }

    /// <summary>The model decides, so that a take whose answer was lost leads on as well, and a refused one does not.</summary>
    void GoOnIfTaken()
    {
        // Runs on news of the dungeons as well as on the answer, so it must do nothing while no
        // item is on display.
        if (!chest.IsOpen || lastShownItem == null) return;
        // A late answer may tell of the run as it was before its end, when there was nothing to take yet.
        if (Dungeons.Status is not (DungeonStatus.None or DungeonStatus.DungeonCompleted)) return;
        // With rewards A and B, taking A makes B the current item, which no longer matches the
        // shown one, so B is revealed. After B there is no current item, and the same call leaves
        // the screen. If A was refused it still matches, and only the buttons are refreshed.
        if (ShownItemWaits) ShowButtons();
        else OnChestClicked();
    }

    static IEnumerable<Wait> Congratulate()
    {
        yield return Wait.Seconds(VoiceDelay);
        new PlayVoiceAction("dot/victory", "victory", index: Rand.Shared.Range(0, VictoryVoices)).Execute();
    }
}
