/*
 * Lets the player pick a look and hands it to the callback in the properties. Opening clears the
 * grid and polls the scrapbook; only when that request has ended are the looks found and an entry
 * made for each. A click or an arrow key marks an entry and unlocks the OK button, which passes
 * the look on and closes the dialog.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The looks that the album holds for an epic or legendary item.</summary>
public sealed class BlacksmithLookItemDialog : AVQScreen<BlackSmithActionDialogScreenProperties>
{
    const int FirstLook = 50, FirstLegendaryLook = 100, LastLook = 111, OnlyColor = 1, RowsInView = 4;

    static readonly Class[] baseClasses = [Class.Warrior, Class.Mage, Class.Scout];

    [Bound] KestroButton okButton = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] Grid contentLayoutGroup = null!;
    [Bound] BlacksmithLookItem lookTemplate = null!;
    [Bound] SceneObject noLooksText = null!;

    readonly List<BlacksmithLookItem> lookButtons = [];
    ItemIdentifier newLookIdentifier;

    /// <summary>Where the arrow keys go on from.</summary>
    int currentLook;

    public override ScreenType Type => ScreenType.BlacksmithLookDialog;
    public override NavigationSection NavigationSection => NavigationSection.Blacksmith;

    int Columns => contentLayoutGroup.Columns;

    /// <summary>Legendary armour counts when it was found for any class.</summary>
    public static IEnumerable<ItemIdentifier> FindAvailableLooks(ItemIdentifier origId)
    {
        for (int index = FirstLook; index <= LastLook; index++)
        {
            // For types from Armor to Belt, indices from 100 up count if any of the three base
            // classes has found them. Index 105 found by a mage is thus offered for a scout's
            // armour, but index 60 only if a scout found it. The look yielded carries the item's
            // own class either way.
            bool isShared = origId.Type is >= ItemType.Armor and <= ItemType.Belt && index >= FirstLegendaryLook;
            var finders = isShared ? baseClasses : [origId.Class];
            if (index != origId.Index && finders.Any(finder => Scrapbooks.HasFoundItem(new(origId.Type, index, OnlyColor, finder))))
                yield return new(origId.Type, index, OnlyColor, origId.Class);
        }
    }

    public override void OnOpenScreen()
    {
        ClearLooks();
        new PlayerPollScrapbookRequest { Ended = _ => ShowAvailableLooks() }.Execute();
    }

    public override void HandleKeyInput()
    {
        if (lookButtons.Count == 0 || !InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) Step(-1);
        else if (Input.WentUp(Key.Right)) Step(1);
        else if (Input.WentUp(Key.Up)) Step(-Columns);
        else if (Input.WentUp(Key.Down)) Step(Columns);
    }

    protected override void OnReturn() => OnOkClicked();

    void ClearLooks()
    {
        foreach (var entry in lookButtons) entry.Object.Destroy();
        lookButtons.Clear();
        currentLook = 0;
        okButton.Interactable = noLooksText.Active = false;
    }

    void ShowAvailableLooks()
    {
        // The answer may come after the dialog was closed, and then there is nothing to fill.
        if (!Visible) return;
        // Entries are only ever added below, so a second fill without this would show each look
        // twice.
        ClearLooks();
        var item = Properties.Item;
        var wearer = WearerOf(item);
        foreach (var look in FindAvailableLooks(item.Identifier))
        {
            var entry = Templates.Instantiate(lookTemplate, contentLayoutGroup.Rect);
            entry.Show(look, item, wearer, GameModel);
            entry.Get<KestroButton>()!.Click.AddListener(() => OnLookItemClicked(entry));
            lookButtons.Add(entry);
        }
        noLooksText.Active = lookButtons.Count == 0;
        scrollRect.Vertical = lookButtons.Count > RowsInView * Columns;
        scrollRect.ToTop();
    }

    /// <summary>
    /// Class.None unless the item lies in the area of a companion.
    /// </summary>
    Class WearerOf(Item item) =>
        GameModel.Players.Own.OwnInventory.TryGetItemAreaAndSlot(item, out var place) && place.Area.TryGetCompanionType(out var wearer)
            ? PlayerHelper.GetCompanionClass(wearer, GameModel.Players.Own)
            : Class.None;

    /// <summary>Moves on through the grid, around its ends, and keeps the look in view.</summary>
    void Step(int places)
    {
        int count = lookButtons.Count;
        // The remainder of a negative number is negative in C#, hence the added count. With 18
        // looks in 4 columns, Up from place 1 gives -3, which becomes 15.
        currentLook = ((currentLook + places) % count + count) % count;
        OnLookItemClicked(lookButtons[currentLook]);
        int row = currentLook / Columns, lastRow = (count - 1) / Columns;
        // 1 is the top and 0 the bottom: row 3 of a last row 4 gives 0.25. Scrolling is on only
        // with more than four full rows, so lastRow is at least 4 here and never divides by zero.
        if (scrollRect.Vertical) scrollRect.VerticalNormalizedPosition = 1 - (float)row / lastRow;
    }

    void OnLookItemClicked(BlacksmithLookItem lookItem)
    {
        foreach (var entry in lookButtons) entry.SetSelectedOverlay(entry == lookItem);
        newLookIdentifier = lookItem.Look;
        okButton.Interactable = true;
        SoundPlayer.LoadAndPlay("sounds/start/click");
    }

    void OnOkClicked()
    {
        // The return key gets here without the button, so its state must be checked: no look has
        // been chosen until it is interactable.
        if (!okButton.Interactable) return;
        Properties.OnNewLookSelectedAction(newLookIdentifier);
        OnCloseClicked();
    }
}
