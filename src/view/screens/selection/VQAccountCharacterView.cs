/*
 * Shows characters as cards dealt into three accordion sections and turns a player's rearrangement
 * into a stored order. ShowCharacters filters and sorts the characters, fills reused cards and
 * puts each in a section; UpdateLayout then rebuilds the accordion, whose height decides the size
 * of the scroll content. While cards are dragged, their sibling indices hold the visible order,
 * and HandleMovedCharacters reads them back. RegisterEvents must be matched by UnregisterEvents,
 * because the drag events are static and would otherwise keep calling this view.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The cards of all characters, in up to three sections. They can be carried to another place while the player arranges them.</summary>
public sealed class VQAccountCharacterView : Component
{
    const double UpdateRate = 0.075;
    const float ContentTopPadding = 14;

    [Bound] KestroScrollRect playerScrollRect = null!;
    [Bound] AccordionMenu accordionMenu = null!;
    [Bound] CharacterSection favorites = null!;
    [Bound] CharacterSection others = null!;
    [Bound] CharacterSection leaving = null!;
    [Bound] CharacterSelectButton cardTemplate = null!;

    /// <summary>
    /// A pool that grows and is not trimmed: cards beyond the current characters stay in it,
    /// inactive. Its order is also the one that PutBack restores.
    /// </summary>
    List<CharacterSelectButton> playerButtons = [];
    double lastUpdate;
    CharacterSelectionScreenMode currentMode;
    /// <summary>
    /// UpdateLayout stores laidOutWidth so that OnLateUpdate can notice a new width. A new
    /// endHeight counts from the next run of OnAccordionMenuChangedSize.
    /// </summary>
    float laidOutWidth, endHeight;
    /// <summary>
    /// The bottom offset before the first SetFoot, kept so that calls do not add up: from 10,
    /// SetFoot(50) gives 60 and a later SetFoot(20) gives 30.
    /// </summary>
    float? foot;

    /// <summary>
    /// This order is both the order of the tabs and the order in which HandleMovedCharacters joins
    /// the sections.
    /// </summary>
    CharacterSection[] Sections => [favorites, others, leaving];
    IEnumerable<CharacterSelectButton> Shown => playerButtons.Where(card => card.Object.Active);

    public void RegisterEvents()
    {
        Draggable.DragStarted += OnDragStart;
        Draggable.Dropped += OnPlayerDropped;
        accordionMenu.OnChangeSize += OnAccordionMenuChangedSize;
    }

    public void UnregisterEvents()
    {
        Draggable.DragStarted -= OnDragStart;
        Draggable.Dropped -= OnPlayerDropped;
        accordionMenu.OnChangeSize -= OnAccordionMenuChangedSize;
    }

    public void ResetCharacterList()
    {
        foreach (var card in playerButtons) card.Object.Active = false;
        foreach (var section in Sections) section.Cards.Clear();
        playerScrollRect.StopMovement();
        playerScrollRect.NormalizedPosition = Vector2.One;
    }

    public void ShowCharacters(CharacterSelectionScreenMode mode, IReadOnlyList<PlayerData> characters,
        Action<CharacterSelectButton> onPlayerClicked, Action<PlayerData> onDeleteClicked, bool isManaging)
    {
        currentMode = mode;
        ResetCharacterList();
        // A character marked for deletion stays while seconds are left: with 30 it is shown, with
        // 0 it is dropped. Unmarked ones pass whatever their seconds say.
        var sorted = characters.OrderBy(c => c.GetAscendingOrderNumber())
            .Where(c => !c.IsCharacterMarkedForDeletion || c.CharacterDeleteSecondsLeft > 0).ToArray();
        for (int i = 0; i < sorted.Length; i++)
        {
            // With 3 pooled cards and 5 characters, cards are created at i = 3 and i = 4; earlier
            // ones are initialised anew.
            if (i == playerButtons.Count) playerButtons.Add(CreateCard());
            var card = playerButtons[i];
            var player = sorted[i];
            card.Object.Active = true;
            card.Init(i, player, onPlayerClicked, onDeleteClicked, isConnectView: mode == CharacterSelectionScreenMode.Connect);
            // Name and server must both match, or a namesake on another server would be selected
            // too.
            card.IsSelected = player.Name == ACharacterPlayerPrefHandling.LastSessionPlayer && player.Server == ACharacterPlayerPrefHandling.LastSessionServer;
            card.CanBeMoved = sorted.Length > 1 && GameModelManager.CurrentGameModel.Config.AllowCharacterReorder;
            // The section is chosen next, and the deletion mark is tested first, so a favorite
            // that is marked goes to leaving.
            card.SetEditModeActive(isManaging);
            (player.IsCharacterMarkedForDeletion ? leaving : player.IsFavorite ? favorites : others).Add(card);
        }
        UpdateLayout();
    }

    /// <summary>
    /// The favor handler is attached here, once in a card's life. Attaching it in ShowCharacters
    /// would add another handler at each reuse.
    /// </summary>
    CharacterSelectButton CreateCard()
    {
        var card = Templates.Instantiate(cardTemplate, others.Grid.Rect);
        card.OnChangeFavor += OnFavorChange;
        return card;
    }

    void UpdateLayout()
    {
        laidOutWidth = accordionMenu.Rect.Size.X;
        leaving.Grid.AllowDrop = false;
        // With 2 favorites and no others, isAlone is false and the empty others section still
        // joins the menu. With no cards at all it is true and no section joins.
        bool isAlone = favorites.Cards.Count + leaving.Cards.Count == 0;
        accordionMenu.RemoveAllTabs();
        foreach (var section in Sections)
        {
            section.Tab.Object.Active = false;
            if (section.Cards.Count > 0 || (section == others && !isAlone))
                section.JoinMenu(accordionMenu, isAlone, remembers: currentMode == CharacterSelectionScreenMode.Account);
        }
        accordionMenu.UpdateSize();
        // Called directly so that the scroll content is sized even if the menu raises no
        // OnChangeSize.
        OnAccordionMenuChangedSize(accordionMenu.Rect.Size.Y);
    }

    /// <summary>The width is known only once the screen is seen, and the window may change it.</summary>
    protected override void OnLateUpdate()
    {
        if (accordionMenu.Rect.Size.X != laidOutWidth) UpdateLayout();
    }

    void OnAccordionMenuChangedSize(float height)
    {
        // A height of 500 and an endHeight of 40 need 500 + 14 + 40 = 554. In a viewport of 600
        // that fits, so scrolling is turned off and the position reset.
        float needed = height + ContentTopPadding + endHeight;
        playerScrollRect.Content.SetSize(1, needed);
        playerScrollRect.Vertical = needed > playerScrollRect.Viewport.Size.Y;
        if (!playerScrollRect.Vertical) playerScrollRect.NormalizedPosition = Vector2.One;
    }

    /// <summary>Leaves room behind the last card, for something that scrolls with them.</summary>
    public void SetEnd(float height) => endHeight = height;

    /// <summary>Leaves room below the list.</summary>
    public void SetFoot(float height) => Rect.OffsetMin = Rect.OffsetMin with { Y = (foot ??= Rect.OffsetMin.Y) + height };

    public void SetEditMode(bool isManaging)
    {
        foreach (var card in playerButtons) card.SetEditModeActive(isManaging);
    }

    /// <summary>About 13 times a second.</summary>
    public void UpdateTimers()
    {
        if (Time.Real - lastUpdate < UpdateRate) return;
        lastUpdate = Time.Real;
        foreach (var card in playerButtons) card.UpdateTimers();
    }

    // ---- arranging

    void OnFavorChange(CharacterSelectButton card)
    {
        // The flag already holds its new value here: a card that is now a favorite comes from
        // others.
        var (from, to) = card.PlayerData.IsFavorite ? (others, favorites) : (favorites, others);
        from.Cards.Remove(card);
        to.Add(card);
        UpdateLayout();
    }

    /// <summary>A card stays within its section.</summary>
    void OnDragStart(Draggable dragged)
    {
        if (dragged.Get<CharacterSelectButton>() is not { } card) return;
        favorites.Grid.AllowDrop = card.PlayerData.IsFavorite;
        others.Grid.AllowDrop = !card.PlayerData.IsFavorite;
    }

    /// <summary>
    /// Runs whether or not the card was placed, so a cancelled drag does not leave a section closed
    /// to drops.
    /// </summary>
    void OnPlayerDropped(Draggable dropped, bool placed) => favorites.Grid.AllowDrop = others.Grid.AllowDrop = true;

    /// <summary>Keeps the order that the player made; the account service may refuse it.</summary>
    public void HandleMovedCharacters(CharacterSelectionScreenMode mode)
    {
        // The Cards lists do not follow a drag, so the order within a section is read from the
        // sibling indices.
        var cards = Sections.SelectMany(section => section.Cards.OrderBy(card => card.Rect.SiblingIndex)).ToList();
        // Arranged ranks the stored players by this list. Stored A, B, C with C, A shown gives C,
        // A, B: B has no place, gets int.MaxValue and goes last. The sort is stable, so several
        // such players keep their order among themselves.
        var shown = cards.ConvertAll(card => card.PlayerData);
        if (mode == CharacterSelectionScreenMode.Account)
            PlayerPrefHandling.VQAccount.UpdateCharacterSorting(Arranged(PlayerPrefHandling.VQAccount), Keep, PutBack);
        else if (mode == CharacterSelectionScreenMode.Local) PlayerPrefHandling.Local.MovePlayers(Arranged(PlayerPrefHandling.Local));
        else Log.Error($"Cannot persist character reordering due to unsupported screen mode {mode}");

        // An order names all: those whose time has come, and who are no longer seen, stand at its end.
        PlayerData[] Arranged(ACharacterPlayerPrefHandling store) =>
            [.. store.GetCharacters().OrderBy(player => shown.IndexOf(player) is >= 0 and var place ? place : int.MaxValue)];

        // The cards' own order is the one to fall back to.
        void Keep() => playerButtons = [.. cards.Union(playerButtons)];

        // Relies on playerButtons still having the old order, which only Keep replaces. Moving
        // each card to the end in that order rebuilds it: c, a, b becomes a, b, c again.
        void PutBack()
        {
            foreach (var section in Sections)
            {
                foreach (var card in section.Cards.OrderBy(playerButtons.IndexOf)) card.Rect.SetAsLast();
                section.Grid.PositionAll(forceUpdate: true);
            }
        }
    }
}
