/*
 * Presents the monster of the current expedition and starts the fight. OnOpenScreen fills in
 * picture, texts and shadow, while SetInventoryFullOverlay swaps the description for a warning
 * whenever the backpack lacks room, again after each change of the player. Click and return key
 * both end in OnMonsterClicked, which sends the request and opens the fight only if it succeeds.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A monster bars the road. It is fought only with room in the backpack for what it carries.</summary>
public sealed class ExpeditionsMonsterScreen : AExpeditionsScreen<NullScreenProperties>
{
    const float BreathDepth = 0.012f, BreathSpeed = 2;

    /// <summary>Held beyond this screen: the replay lets them in when it tells the result.</summary>
    static readonly string[] spoils = ["ownplayersave", "resources", "achievement", "unlockfeature"];

    [Bound] Image monster = null!;
    [Bound] RectTransform shadow = null!;
    [Bound] LocaText monsterName = null!;
    [Bound] LocaText monsterDescription = null!;
    [Bound] KestroButton monsterButton = null!;
    [Bound] KestroButton fightButton = null!;
    [Bound] SceneObject descriptionBox = null!;
    [Bound] SceneObject inventoryFullOverlay = null!;
    [Bound] LocaText inventoryFullText = null!;
    [Bound] KestroText backpackButtonText = null!;

    public override ScreenType Type => ScreenType.ExpeditionsMonster;
    /// <summary>
    /// Picture and shadow settings are loaded ahead, since OnOpenScreen fetches the sprite at once.
    /// </summary>
    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, MonsterPicture, ExpeditionsMonsterConfig.ContentIdentifier];

    ContentIdentifier MonsterPicture => MonsterSprites.GetIdentifier(Expeditions.MonsterFaceId);
    (int Used, int Size) Backpack => (GameModel.Players.Own.OwnInventory.UsedStorageSlots, GameModel.Players.Own.OwnInventory.StorageSize);
    /// <summary>
    /// An exact fit is enough: with 18 of 20 slots used and 2 needed, 2 &gt;= 2 holds.
    /// </summary>
    bool EnoughInventorySpace => Backpack.Size - Backpack.Used >= Expeditions.InventorySpaceNeeded;

    public override void RegisterEvents()
    {
        Follow(GameModel.Players.Own, OnPlayerModelChanged);
        FollowState(ExpeditionState.Fight, monsterButton);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        int id = Expeditions.MonsterFaceId;
        monsterName.TextID = QuestLocaHelper.MonsterTextID(id);
        monsterDescription.TextID = ExpeditionsLocaHelper.MonsterTextID(id);
        monster.Sprite = ContentManager.GetContent<Sprite>(MonsterPicture);
        (shadow.SizeDelta, shadow.AnchoredPosition) = ExpeditionsViewHelper.GetMonsterShadowSize(id);
        SetInventoryFullOverlay();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // With a full backpack the attempt is put off until OnPlayerModelChanged sees that room
        // has been made.
        if (EnoughInventorySpace) TryOpenFta();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The request is sent through monsterButton, so its lock is copied here to keep both
        // buttons in step.
        fightButton.Locked = monsterButton.Locked;
        monster.Rect.LocalScale = new(1, 1 + BreathDepth * MathF.Sin(Time.Wave * BreathSpeed), 1);
    }

    void OnPlayerModelChanged()
    {
        // Must be read before the overlay is refreshed, or the step from full to free could not be
        // noticed.
        bool wasFull = inventoryFullOverlay.Active;
        SetInventoryFullOverlay();
        if (wasFull && EnoughInventorySpace) TryOpenFta();
    }

    void SetInventoryFullOverlay()
    {
        descriptionBox.Active = EnoughInventorySpace;
        inventoryFullOverlay.Active = !EnoughInventorySpace;
        inventoryFullText.SetValues($"{Expeditions.InventorySpaceNeeded}");
        string fill = $"{Backpack.Used}/{Backpack.Size}";
        // Red marks a backpack filled to the last slot, which is narrower than the warning: at
        // 18/20 with 3 slots needed the overlay shows, yet the text stays plain.
        backpackButtonText.Text = Backpack.Used == Backpack.Size ? fill.MakeRed() : fill;
    }

    protected override void OnReturn() => OnMonsterClicked();

    public void OnMonsterClicked()
    {
        // The return key comes here without passing through a button, so lock and room are checked
        // again.
        if (!IsCurrent || monsterButton.Locked || !EnoughInventorySpace || !MayProceed()) return;
        // Postponed before the request goes out, so that messages arriving with the answer are
        // already held back.
        foreach (string type in spoils) GameModel.PostponedResponses.AddPostponedMessageType(type);
        var replay = new OpenFightScreenCommand(FightType.Expeditions, FightOrigin.None);
        monsterButton.Send(new ExpeditionProceedRequest(0), response =>
        {
            // After a failure or a missing answer no replay will follow to release the messages,
            // so the types are freed here and what has gathered is handled. After a success they
            // stay postponed.
            if (response is { Success: true }) replay.Execute();
            else foreach (string type in spoils) GameModel.PostponedResponses.RemovePostponedMessageType(type, handlePostponedMessages: true);
        });
    }

    public void OnBackpackClicked() =>
        new OpenCharacterCommand { SourceScreenInfo = new() { SourceScreenType = Type } }.Execute();
}
