namespace KestroGames.Varnquist.View.Panels;

/// <summary>Lies over the doors and the rooms of the legendary dungeon, which open it and tell it what to show. It sends nothing.</summary>
public sealed partial class DungeonUIPanel : APanel
{
    const float BlackFadeSpeed = 2, BorderFadeSpeed = 1.5f;
    static readonly Color DamageColor = new(1, 0, 0), PoisonColor = new(0, 1, 0);
    static readonly Color BuffColor = new(0.01960784f, 0.4745098f, 0.6235294f), DebuffColor = new(0.7169812f, 0, 0.7169812f);

    [Bound] CursorComponent dungeonCursor = null!;
    [Bound] CanvasGroup fade = null!, damageBorderGroup = null!;
    [Bound] Image damageBorder = null!;
    [Bound] DungeonKeyCounter keyCounter = null!;
    [Bound] DungeonBuffBar buffBar = null!;
    [Bound] DungeonChoiceIcons choiceIcons = null!;
    [Bound] DungeonHintBox hintBox = null!;
    [Bound] SceneObject roomDescriptionGO = null!;
    [Bound] LocaText roomDescription = null!;
    [Bound] ActiveGemsOfFateDisplay gemOfFateDisplay = null!;
    [Bound] KestroButton mapButton = null!;

    /// <summary>For the screens of the dungeon, which exist only in the game's scene.</summary>
    public static DungeonUIPanel Instance => PanelManager.Instance!.Panel<DungeonUIPanel>()!;

    /// <summary>What a screen must have loaded before it opens the panel.</summary>
    public static ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(DotBuffSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(DotGemOfFateSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(DotUISprites)),
        DotData.GetIdentifier(GameModelManager.CurrentGameModel.Dungeons.DungeonType),
    ];

    public CursorComponent Cursor => dungeonCursor;

    /// <summary>That of the screen below.</summary>
    public SwipeComponent? Swiper { get; set; }

    static DotVoiceMapping Voices => DotData.Current.VoiceMapping;

    // ---- opening

    public override void OpenPanel()
    {
        ClosePanel();
        EventBus.Instance.HighlightUsedBuffsEvent += HighlightUsedBuffs;
        Rect.SetAsLast();
        // A dialog that has outlived the change of screens stays on top.
        ScreenManager.Instance?.CurrentDialog?.Rect.SetAsLast();
        var sprites = ContentManager.GetContent<DotUISprites>()!;
        gemOfFateDisplay.SetSprite(sprites.GetGemOfFateDisplay(GameModel.Dungeons.IsUltimate, ScreenManager.IsPortrait));
        gemOfFateDisplay.UpdateGemsOfFate(GameModel.Dungeons.GemsOfFate);
        Object.Active = true;
    }

    public override void ClosePanel()
    {
        EventBus.Instance.HighlightUsedBuffsEvent -= HighlightUsedBuffs;
        buffBar.ResetReceivedBuff();
        Object.Active = false;
    }

    protected override void OnDestroyed() => EventBus.Instance.HighlightUsedBuffsEvent -= HighlightUsedBuffs;

    /// <summary>Comes out of the dark, without a trace of the room before.</summary>
    public void OnRoomEnter(int currentRoom, int totalRooms, bool isDoorScreen, int keys)
    {
        fade.Alpha = 1;
        HideRoomDescription();
        ResetEnemyHealth();
        gemOfFateDisplay.SetRoomCounter(isDoorScreen ? currentRoom + 1 : currentRoom, totalRooms);
        SetKeyValue(keys, fx: false);
    }

    protected override void OnUpdate()
    {
        var dungeons = GameModel.Dungeons;
        if (dungeons.Status != DungeonStatus.Dead) DotSounds.PlayMiscSounds(dungeons, DotData.Current.AmbientMapping);
        fade.Alpha = Math.Max(0, fade.Alpha - BlackFadeSpeed * Time.Delta);
        damageBorderGroup.Alpha = Math.Max(0, damageBorderGroup.Alpha - BorderFadeSpeed * Time.Delta);
        if (Swiper != null) choiceIcons.Follow(Swiper);
        // A swipe to one choice carries the pointer over the other.
        if (Swiper is { Value: not 0 }) dungeonCursor.SetIcon(DotIconType.None);
        if (ScreenManager.IsPortrait) hintBox.Dim(1 - choiceIcons.Presence);
    }

    // ---- choices and keys

    public void SetOptions(DotIconType left, DotIconType right) => choiceIcons.SetOptions(left, right);

    /// <inheritdoc cref="DungeonKeyCounter.Show"/>
    public void SetKeyValue(int keyAmount, bool fx) => keyCounter.Show(keyAmount, fx);

    /// <inheritdoc cref="DungeonKeyCounter.Warn"/>
    public void WarnOfKeys() => keyCounter.Warn();

    // ---- the border

    public void SetDamageBorder(float alpha) => SetBorder(alpha, DamageColor);
    public void SetBuffBorder(DungeonBuffType received) => SetBorder(1, DotTools.IsDebuff(received) ? DebuffColor : BuffColor);

    public void SetPoisonBorder(float alpha, bool highlightBuff)
    {
        SetBorder(alpha, PoisonColor);
        if (highlightBuff) Run(HighlightBuff(DungeonBuffType.Poisoned, GameModel.Dungeons));
    }

    void SetBorder(float alpha, Color borderColor) => (damageBorderGroup.Alpha, damageBorder.Color) = (alpha, borderColor);

    // ---- blessings and mishaps

    public void UpdateBuffs(DungeonBuff[] currentBuffs, DungeonBuff[] currentDebuffs) => buffBar.Show(currentBuffs, currentDebuffs);

    public IEnumerable<Wait> ShowReceivedBuff(DungeonBuffType type, Dungeons dungeons) =>
        type == DungeonBuffType.Potion ? DrinkPotion(dungeons) : buffBar.Receive(type, dungeons);

    public IEnumerable<Wait> HighlightBuff(DungeonBuffType type, Dungeons dungeons) => buffBar.Highlight(type, dungeons);

    public void ShowHealOverTime() => Run(HighlightBuff(DungeonBuffType.HealOverTime, GameModel.Dungeons));

    void HighlightUsedBuffs(DungeonBuffType[] usedBuffs, DungeonBuffType[] usedDebuffs)
    {
        foreach (var type in usedBuffs.Concat(usedDebuffs)) Run(HighlightBuff(type, GameModel.Dungeons));
    }

    /// <summary>The potion takes no slot: it flies into the life bar.</summary>
    IEnumerable<Wait> DrinkPotion(Dungeons dungeons)
    {
        foreach (var wait in buffBar.Fly(DungeonBuffType.Potion, lifeBar.Rect)) yield return wait;
        if (dungeons.HasHealthDiff) ShowHealthChange(dungeons, showBorder: true, immediate: false);
    }

    // ---- gems of fate and the map

    public IEnumerable<Wait> HighlightSelectedGemOfFate()
    {
        SoundPlayer.LoadAndPlay("sounds/dot/misc/gemoffate_receive", singleInstance: true);
        foreach (var wait in gemOfFateDisplay.HighlightSelectedGemOfFate(GameModel.Dungeons.GemsOfFate)) yield return wait;
    }

    public void ShowGemOfFateOverview()
    {
        HideTutorial();
        new OpenDialogAction<DungeonGemOfFateScreenProperties>(
            ScreenType.DungeonGemOfFateScreen, new(GemOfFateScreenState.Overview), PopupType.Automatic, hideChat: false, stopVoice: false).Execute();
    }

    public void OnMapClicked() => new OpenDotOverview(DotOverviewMode.Default).Execute();

    /// <summary>Upright there is no such button: the menu's tab leads to the map.</summary>
    public void SetMapButtonInteractable(bool interactable) => mapButton.Interactable = interactable;

    // ---- the narrator and the hints

    /// <summary>Shows a hint where one is due, and else lets the narrator speak.</summary>
    public void SetText(Dungeons dungeons, bool isDoorRoom, bool isRespawn)
    {
        HideRoomDescription();
        if (isDoorRoom && DotTutorial.TryGetDecisionData(GameModel, out var doorHint, out bool isLeft))
        {
            hintBox.Show(doorHint, isLeft ? DungeonDoor.Left : DungeonDoor.Right);
            DotTutorial.MarkAsSeen(doorHint);
        }
        else if (!isDoorRoom && DotTutorial.TryGetRoomData(GameModel, out var roomHint)) hintBox.Show(roomHint, DungeonDoor.None);
        else
        {
            HideTutorial();
            roomDescriptionGO.Active = isDoorRoom
                ? DotTexts.SetDoorRoomText(roomDescription, Voices, dungeons, isRespawn)
                : DotTexts.SetRoomText(roomDescription, Voices, dungeons);
        }
    }

    public void SetTextAfterDoorTry(Dungeons dungeons, bool isBlocked)
    {
        if (isBlocked) DotTexts.Blocked(roomDescription, Voices);
        else DotTexts.Locked(roomDescription, Voices);
        roomDescriptionGO.Active = true;
    }

    /// <returns>The line that was chosen.</returns>
    public DotVoiceInfo? SetEmptyContainerText(Dungeons dungeons)
    {
        roomDescriptionGO.Active = true;
        return DotTexts.SetEmptyContainerText(roomDescription, Voices);
    }

    public void HideRoomDescription() => roomDescriptionGO.Active = false;

    public void HideTutorial() => hintBox.Hide();
}
