/*
 * Hands the properties of one sheet to the four tab components and remembers the tab used last,
 * separately for own sheets and for others. OnOpenParent has to run first: it stores the
 * properties that the other methods read, fills the tabs and selects one. RegisterEvents then ties
 * each source of change to the narrowest refresh: the values, the interactions, or everything when
 * the player changes.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The lower half of a sheet: switches between its four tabs, and keeps them up to date.</summary>
public sealed class CharacterTabs : Component
{
    /// <summary>The album is asked about this many seconds after the last change of the player.</summary>
    const float LibraryDelay = 1.5f;

    /// <summary>Own sheets and those of others each open at the tab that was used on them last.</summary>
    static CharacterTab lastTabOwnCharacter = CharacterTab.Attributes, lastTabOtherCharacter = CharacterTab.Attributes;

    [Bound] CharacterAttributeTab attributeTab = null!;
    [Bound] CharacterDescriptionTab descriptionTab = null!;
    [Bound] CharacterInfoTab infoTab = null!;
    [Bound] CharacterInteractionInfoTab interactionInfoTab = null!;

    CharacterScreenProperties properties = null!;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    TabController TabController => Get<TabController>()!;

    /// <summary>
    /// Returns a reference to the static field, so an assignment is remembered for the next sheet.
    /// Each mode but Own shares the second field.
    /// </summary>
    ref CharacterTab CurrentTab => ref properties.Mode == CharacterScreenMode.Own ? ref lastTabOwnCharacter : ref lastTabOtherCharacter;

    public void OnOpenParent(CharacterScreenProperties sheet)
    {
        // Runs before the properties are replaced, while the former sheet is still the current
        // one.
        descriptionTab.SaveChanges();
        properties = sheet;
        Object.Active = sheet.Player != null;
        if (!Object.Active) return;
        if (sheet.ForceTab != CharacterTab.None) CurrentTab = sheet.ForceTab;
        // A forced tab counts for one opening only. Without this, opening with the same properties
        // again would override the remembered tab.
        sheet.ForceTab = CharacterTab.None;
        Refresh();
        TabController.OnTabChanged = OnTabChanged;
        SetCharacterTab(CurrentTab);
    }

    /// <summary>
    /// The enum keeps 0 for None while the controller counts from 0: Attributes (1) becomes index
    /// 0, Interactions (4) index 3. OnTabChanged adds the 1 again.
    /// </summary>
    public void SetCharacterTab(CharacterTab tab) => TabController.Tab = (int)tab - 1;

    public void Refresh()
    {
        if (properties.Player == null) return;
        RefreshValues();
        descriptionTab.Setup(properties);
        interactionInfoTab.Setup(properties);
    }

    public void Compare() => interactionInfoTab.OnCompareClicked();

    public void OnComparisonEnded() => RefreshInteractions();

    public void OnCompanionChanged()
    {
        // Edits must be saved before Refresh sets the description tab up again.
        descriptionTab.SaveChanges();
        Refresh();
        descriptionTab.ResetScrollPosition();
    }

    public void OnPlayerLogout()
    {
        Forget();
        descriptionTab.ClearDescription();
    }

    internal void RegisterEvents(Subscriptions subscriptions)
    {
        // Needs an open sheet with a player; OnOpenParent leaves the object inactive without one.
        var player = properties.Player!;
        subscriptions.Follow(player, OnPlayerChanged);
        subscriptions.Follow(GameModel.Guilds.Own, RefreshInteractions);
        if (!properties.IsOwnPlayer)
        {
            OpenChangeFriendStatusDialog.FriendChangeEvent += RefreshInteractions;
            subscriptions.OnEnd(() => OpenChangeFriendStatusDialog.FriendChangeEvent -= RefreshInteractions);
            return;
        }
        foreach (var part in (IModel[])[player.Stats, GameModel.Ressources, GameModel.Towers.Own, GameModel.Achievements])
            subscriptions.Follow(part, RefreshValues);
        // Kept in a local so that the handler is removed from the same bus it was added to.
        var bus = EventBus.Instance;
        bus.OnItemDroppedEvent += OnItemDropped;
        subscriptions.OnEnd(() => bus.OnItemDroppedEvent -= OnItemDropped);
    }

    void OnTabChanged(int index)
    {
        CurrentTab = (CharacterTab)(index + 1);
        descriptionTab.ResetScrollPosition();
        if (CurrentTab == CharacterTab.Info) infoTab.PollLibrary();
    }

    void RefreshValues()
    {
        attributeTab.Setup(properties);
        infoTab.Setup(properties);
    }

    void RefreshInteractions()
    {
        if (properties.Player != null) interactionInfoTab.Setup(properties);
    }

    void OnPlayerChanged()
    {
        Refresh();
        if (!Running) return;
        // Drops a wait that is still pending: changes at 0 s and at 1 s lead to a single poll at
        // 2.5 s.
        StopRoutines();
        Run(PollLibraryLater());
    }

    IEnumerable<Wait> PollLibraryLater()
    {
        yield return Wait.RealSeconds(LibraryDelay);
        // The player may have switched to another tab during the wait.
        if (infoTab.Running) infoTab.PollLibrary();
    }

    void OnItemDropped(Item item, DragDropArea area)
    {
        if (item.IsPotion && area == DragDropArea.Inventory) attributeTab.TellIfProlonged(item, otherPlace: Rect);
    }

    static void Forget() => lastTabOwnCharacter = lastTabOtherCharacter = CharacterTab.Attributes;
}
