namespace KestroGames.Varnquist.View.Screens;

// A new key is shown, flies to its dungeon and opens the lock; then it is the next key's turn.
partial class ADungeonsScreen
{
    const float KeyScrollSpeed = 4, KeySpeed = 15, KeySize = 180;

    /// <summary>Keeps the lock in view above the popup.</summary>
    static readonly Vector2 abovePopup = new(0, 350);

    static readonly Vector3 overMap = new(-500, 0, 0);

    /// <summary>One that the server has not taken back yet waits for the next visit, and does not come again and again.</summary>
    readonly HashSet<Unlock> shownKeys = [];

    bool isCurrentlyAnimating;
    FlyingImage? flyingKey;

    List<Unlock> RelevantKeys => DungeonHelper.GetMapKeys(GameModel, IsShadow, CardType) ?? [];

    static DungeonType DungeonOf(Unlock key) => (DungeonType)(key.ID - 1);

    void HandleNewKeyUnlock()
    {
        if (isCurrentlyAnimating || celebratesClearing || screenManager.CurrentDialog != null) return;
        if (RelevantKeys.Find(key => !shownKeys.Contains(key) && ButtonOf(DungeonOf(key)) != null) is not { } key) return;

        var button = ButtonOf(DungeonOf(key))!;
        isCurrentlyAnimating = true;
        shownKeys.Add(key);
        RecentlyUnlockedDungeons.Add(button.Type);
        Unselect();
        if (!ScreenManager.IsPortrait) new OpenDungeonCommand(DungeonScreenMode.NewKeyDungeon).Execute();
        scrollRect.SetAutoScrollGoal(GoalFor(button, abovePopup), factor: KeyScrollSpeed);

        // Escape closes the popup without a click, and the key flies all the same.
        bool hasFlown = false;
        new OpenElementUnlockScreenCommand(key, _ => Fly(), Fly, onElementUnlocked: null).Execute();

        void Fly()
        {
            if (!hasFlown && isCurrentlyAnimating && screenManager.CurrentScreen == this) LetKeyFly(button);
            hasFlown = true;
        }
    }

    void LetKeyFly(DungeonButton button)
    {
        JumpTo(GoalFor(button, abovePopup));
        flyingKey = FlyingImageManager.Create(button.StateRect.Position, KeySpeed, KeySize, () => OnKeyArrived(button),
            ScreenManager.IsPortrait ? default : overMap,
            (image, _, left) => FlyingImage.ScaleDownOnMoving(image, left, scaleDownAtDistance: 1, maxTrailWidth: 1, minPercentage: 0.2f));
        if (flyingKey != null) ItemSprites.LoadItem(flyingKey.Image, new(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(button.Type, IsShadow)));
    }

    void OnKeyArrived(DungeonButton button)
    {
        flyingKey = null;
        scrollRect.SetAutoScrollGoal(GoalFor(button), factor: ScrollSpeed);
        SoundPlayer.LoadAndPlay("sounds/miscrare/unlock");
        button.StartOpeningAnimation(() =>
        {
            EndKeyUnlock();
            OnDungeonsChanged();
        });
    }

    void EndKeyUnlock()
    {
        if (flyingKey != null) flyingKey.Object.Active = false;
        flyingKey = null;
        isCurrentlyAnimating = false;
    }
}
