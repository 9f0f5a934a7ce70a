/*
 * Runs the dungeon map: it paints the buttons from the game model, keeps one of them selected and
 * scrolls to it. Opening first resets and repaints; once the screen is open, a new key is shown if
 * there is one, and only otherwise is a dungeon selected. While a key is under way,
 * isCurrentlyAnimating holds back clicks and repainting, and EndKeyUnlock must clear it again. In
 * landscape Select also opens the dungeon beside the map, whereas in portrait that takes a click.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A map with a button for each of its dungeons. In landscape the chosen one is shown beside it.</summary>
public abstract partial class ADungeonsScreen : AVQScreen<DungeonsScreenProperties>
{
    /// <summary>Shares of the way a second.</summary>
    const float ScrollSpeed = 2;

    /// <summary>The dialog has come by itself in this login.</summary>
    static bool showDialogDungeonLocked;

    /// <summary>In the order of the map.</summary>
    [Bound] protected List<DungeonButton> dungeonButtons = null!;
    [Bound] ScrollRectLimitedElasticity scrollRect = null!;
    [Bound] SceneObject fogOverlay = null!;

    /// <summary>
    /// Null between Unselect and the next Select, for instance while a key is shown; the arrow keys
    /// do nothing then.
    /// </summary>
    DungeonButton? selectedButton;

    /// <summary>The last open dungeon was just cleared, upright: the next map says so.</summary>
    public static bool IsShowingDialogDungeonLocked { get; set; }

    public override NavigationSection NavigationSection => NavigationSection.Dungeons;
    public override ACommand AfterCloseClickedAction => new OpenDungeonsOverviewCommand(CardType, isUnlock: false, playSound: false);
    public override ContentIdentifier[] PreloadList => [DungeonSprites.Identifier, MapIdentifier];

    protected abstract DungeonCardType CardType { get; }
    protected abstract HashSet<DungeonType> RecentlyUnlockedDungeons { get; }

    /// <summary>The order number of the dungeon chosen last; -1 for none.</summary>
    protected abstract int LastSelectedButtonIndex { get; set; }

    protected ContentIdentifier MapIdentifier => ContentIdentifierHelper.GetDungeonWorldIdentifier(CardType);

    bool IsShadow => Properties.IsShadow;

    /// <summary>Whoever has just cleared a dungeon hears of that before he is shown a key, until he turns to another dungeon.</summary>
    bool celebratesClearing;

    public override void RegisterEvents() => Follow(GameModel.Dungeons, OnDungeonsChanged);

    public override void OnOpenScreen()
    {
        shownKeys.Clear();
        // Has to be set before OnAfterOpenedScreen, where it makes HandleNewKeyUnlock return at
        // once.
        celebratesClearing = Properties.DungeonScreenMode == DungeonScreenMode.NextDungeon && !ScreenManager.IsPortrait;
        Unselect();
        UpdateDungeons();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        HandleNewKeyUnlock();
        // The key has already sent the map towards its own dungeon; selecting one now would jump
        // away from it.
        if (isCurrentlyAnimating) return;

        var wished = ButtonOf(Properties.DungeonToSelect);
        var mode = Properties.DungeonScreenMode;
        // A wished dungeon must normally be open, but NextDungeon accepts it in any state. If it
        // fails the test or has no button here, the screen chooses for itself.
        if (wished != null && (wished.State == DungeonState.Open || mode == DungeonScreenMode.NextDungeon)) Select(wished, mode, immediateFocus: true);
        else SelectByItself();
    }

    public override void OnRefocusScreen() => HandleNewKeyUnlock();

    public override void OnCloseScreen()
    {
        // Clears the animation flag as well. If it stayed set, the next visit would refuse clicks,
        // updates and further keys.
        EndKeyUnlock();
        scrollRect.StopAutoScroll();
    }

    public override void OnPlayerLogout() => Forget();

    /// <summary>
    /// Both flags are static and outlive the screen, so without this the next account would inherit
    /// them.
    /// </summary>
    static void Forget() => showDialogDungeonLocked = IsShowingDialogDungeonLocked = false;

    // ---- the buttons

    DungeonButton? ButtonOf(DungeonType type) => dungeonButtons.Find(button => button.Type == type);

    void OnDungeonsChanged()
    {
        // Repainting now could open the lock before the key reaches it. The change is not lost:
        // after the opening animation this method is called again with the flag cleared.
        if (isCurrentlyAnimating) return;
        UpdateDungeons();
        HandleNewKeyUnlock();
    }

    /// <summary>A dungeon looks closed until its key has been shown.</summary>
    void UpdateDungeons()
    {
        // Collected once as a set, so that each button below needs only a lookup.
        var locked = RelevantKeys.Select(DungeonOf).ToHashSet();
        foreach (var button in dungeonButtons)
        {
            var type = button.Type;
            // A dungeon whose key is still pending is passed as -1, whatever level the model holds
            // for it.
            int level = locked.Contains(type) ? -1 : DungeonHelper.GetDungeonLevel(GameModel, type, IsShadow);
            button.SetLevel(level, IsShadow, DungeonHelper.GetMaxLevel(type, IsShadow), DungeonHelper.GetCurrentMonster(GameModel, type, IsShadow).Level);
            button.MarkAsNew(RecentlyUnlockedDungeons.Contains(type));
        }
        fogOverlay.Active = GameModel.Tavern.SpecialEvent is SpecialEvent.Halloween or SpecialEvent.LaborDay;
    }

    // ---- choosing

    /// <summary>The dungeon chosen last if it is still open, else the first open one, else the first that waits for its key.</summary>
    void SelectByItself()
    {
        // Order numbers start at 1 and the list at 0, so number 1 gives the first button. With -1
        // the position is -2, which is outside the list and gives null.
        var last = dungeonButtons.ElementAtOrDefault(LastSelectedButtonIndex - 1);
        var open = last?.State == DungeonState.Open ? last : dungeonButtons.Find(button => button.State == DungeonState.Open);
        if (open != null) Select(open, DungeonScreenMode.Default, immediateFocus: true);
        else if (dungeonButtons.Find(button => button.State == DungeonState.Closed) is { } closed) ShowAllLocked(closed);
        else Select(dungeonButtons[0], DungeonScreenMode.Empty, immediateFocus: true);
    }

    void ShowAllLocked(DungeonButton firstClosed)
    {
        Select(firstClosed, DungeonScreenMode.RequireNewKeys, immediateFocus: true);
        // Only portrait gets the dialog. It comes once in a login by itself, and again whenever a
        // clearing has asked for it.
        if (!ScreenManager.IsPortrait || (showDialogDungeonLocked && !IsShowingDialogDungeonLocked)) return;
        // Read before the flag is reset two lines below; a dialog asked for by a clearing is
        // queued as automatic.
        var popupType = IsShowingDialogDungeonLocked ? PopupType.Automatic : PopupType.UserTriggered;
        showDialogDungeonLocked = true;
        IsShowingDialogDungeonLocked = false;
        new OpenDialogAction(new() { TitelTextID = "all_dungeons_are_locked_title", ContentTextID = "all_dungeons_are_locked_text" }, popupType).Execute();
    }

    public void OnDungeonClicked(DungeonType type)
    {
        if (isCurrentlyAnimating || ButtonOf(type) is not { } button) return;
        LastSelectedButtonIndex = type.GetOrderWithinWorld();
        TurnTo(button);
        // In portrait Select returns before it marks the button as seen, so the click does it
        // here.
        MarkAsSeen(button);
        if (ScreenManager.IsPortrait) new OpenDungeonCommand(type, IsShadow, DungeonScreenMode.Default).Execute();
    }

    void TurnTo(DungeonButton button)
    {
        Select(button, DungeonScreenMode.Default, immediateFocus: false);
        if (!celebratesClearing) return;
        // Must be cleared before the call, or HandleNewKeyUnlock would turn back at once and the
        // waiting key would not be shown.
        celebratesClearing = false;
        HandleNewKeyUnlock();
    }

    void Select(DungeonButton button, DungeonScreenMode mode, bool immediateFocus)
    {
        // Takes the highlight off the former button before the reference to it is replaced.
        Unselect();
        selectedButton = button;
        if (immediateFocus) JumpTo(GoalFor(button));
        else scrollRect.SetAutoScrollGoal(GoalFor(button), factor: ScrollSpeed);
        // In portrait choosing only scrolls the map; opening the dungeon is left to
        // OnDungeonClicked.
        if (ScreenManager.IsPortrait) return;

        // In these two modes the button only gives the map a place to scroll to: it is not
        // highlighted, and the dungeon command gets None.
        bool showsDungeon = mode is not (DungeonScreenMode.RequireNewKeys or DungeonScreenMode.Empty);
        button.Selected = showsDungeon;
        MarkAsSeen(button);
        new OpenDungeonCommand(showsDungeon ? button.Type : DungeonType.None, IsShadow, mode).Execute();
    }

    void Unselect()
    {
        if (selectedButton != null) selectedButton.Selected = false;
        selectedButton = null;
    }

    void MarkAsSeen(DungeonButton button)
    {
        // Removed from the set as well as from the button, since the next UpdateDungeons would
        // otherwise mark it as new again.
        RecentlyUnlockedDungeons.Remove(button.Type);
        button.MarkAsNew(false);
    }

    Vector2 GoalFor(DungeonButton button, Vector2 offset = default) =>
        scrollRect.GetContentScrollGoal(button.Rect, offset, ScrollRectExtension.ScrollAlignment.Center);

    void JumpTo(Vector2 goal)
    {
        // Both the automatic scroll and any leftover momentum are stopped first, as either could
        // carry the map away from the position set below.
        scrollRect.StopAutoScroll();
        scrollRect.StopMovement();
        scrollRect.Content.LocalPosition = new(goal, 0);
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this) || selectedButton == null) return;
        int way = Input.WentUp(Key.Up) ? 1 : Input.WentUp(Key.Down) ? -1 : 0;
        // Up moves to higher places in the list and Down to lower ones. Buttons that are not
        // interactable are passed over, and nothing happens if no other is found.
        if (way != 0 && Ring.Next(dungeonButtons.IndexOf(selectedButton), way, dungeonButtons.Count, i => dungeonButtons[i].Interactable) is { } next)
            TurnTo(dungeonButtons[next]);
    }
}
