/*
 * Runs the witch's three tabs, of which one at most shows its content. ShowTab is the way into a
 * tab: it stores ActiveTab, switches content, scenery and side panels, then calls OnItemsChanged
 * to fill the tab. Changes in the shop, the tavern and the resources are followed as well, so an
 * open tab is filled anew without being switched. Kettle, enchantment and juicer share
 * descriptionText, and whichever is filled last decides what it says.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Aunt Nettle's tree: the kettle that buys items, the enchantments that it teaches her, and the press for fruit.</summary>
public sealed class WitchScreen : AWorkshopScreen<WitchScreenProperties>
{
    [Bound] WitchRoom room = null!;
    [Bound] TabController tabs = null!;
    [Bound] SceneObject enchantmentLock = null!;
    [Bound] SceneObject juicerLock = null!;
    [Bound] SceneObject upgradeIcon = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] WitchKettle kettle = null!;
    [Bound] WitchEnchantment enchantment = null!;
    [Bound] WitchJuicer juicer = null!;

    /// <summary>
    /// None before the first ShowTab and again after closing; no tab is filled while it is None.
    /// </summary>
    public WitchTabs ActiveTab { get; private set; } = WitchTabs.None;

    public override ScreenType Type => ScreenType.Witch;
    public override NavigationSection NavigationSection => NavigationSection.Witch;
    public override string AmbientSound => "witch";
    /// <summary>
    /// WitchRoom.Show returns without changing anything when WitchSprites has no content, so the
    /// sprites are asked for ahead of opening.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(WitchSprites)), .. CharacterPortraitScreen.ContentFor(GameModel)];

    public override void RegisterEvents()
    {
        base.RegisterEvents();
        Follow(GameModel.MagicShop, JudgeItemsAgain);
        // The kettle's event text and picture depend on Tavern.IsWitchEventAvailable, not on the
        // shop alone.
        Follow(GameModel.Tavern, JudgeItemsAgain);
        Follow(GameModel.Ressources, OnItemsChanged);
    }

    /// <summary>
    /// The voice is chosen before any tab is shown, because filling a tab overwrites the TextID
    /// that it goes by.
    /// </summary>
    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // She goes on from what she said at the last visit.
        WitchSoundHelper.PlayVoice(GameModel, descriptionText.TextID);
        room.Show(ActiveTab);
        if (Properties.TabToOpen == WitchTabs.Enchantment) ShowEnchantment(Properties.ItemToEnchant);
        else ShowTab(Properties.TabToOpen);
    }

    public override void OnCloseScreen()
    {
        // Without this, opening the same tab next time would end at ShowTab's first check, with
        // nothing filled and no panel opened.
        ActiveTab = WitchTabs.None;
        ShowContent();
        base.OnCloseScreen();
    }

    /// <param name="item">Staged instead of the first that can be enchanted.</param>
    public void ShowEnchantment(ItemInfos? item)
    {
        // The tab comes first: ShowTab withdraws the current item choice and opens the inventory,
        // and only then are the wearer displayed and the item staged. When the tab is active
        // already, ShowTab does nothing and the item is still staged.
        ShowTab(WitchTabs.Enchantment);
        if (item == null) return;
        if (item.Area.TryGetCompanionType(out var wearer)) InventoryPanel.Instance?.Display(wearer);
        enchantment.Stage(item);
    }

    protected override void OnItemsChanged()
    {
        ShowLock(WitchTabs.Enchantment, enchantmentLock, Rulesets.EnchantmentUnlocked);
        ShowLock(WitchTabs.Juicer, juicerLock, Rulesets.JuicerUnlocked);
        upgradeIcon.Active = GameModel.MagicShop.CanUpgradeAnyEquipped();
        switch (ActiveTab)
        {
            case WitchTabs.Kettle: kettle.Show(GameModel, descriptionText); break;
            case WitchTabs.Enchantment: ShowEnchantable(); break;
            case WitchTabs.Juicer: ShowFruits(); break;
        }
    }

    void ShowTab(WitchTabs tab)
    {
        if (tab == ActiveTab) return;
        // Set before the calls below, since ShowContent and OnItemsChanged both read it.
        ActiveTab = tab;
        ItemChoice.Withdraw();
        ShowContent();
        room.Show(tab);
        // Enchanting needs the inventory and the kettle the backpack; the juicer closes both.
        if (tab == WitchTabs.Enchantment) InventoryPanel.Instance?.OpenPanel(DragDropArea.Inventory);
        else InventoryPanel.Instance?.ClosePanel();
        if (tab == WitchTabs.Kettle) BackpackPanel.Instance?.OpenBackpack(Type);
        else BackpackPanel.Instance?.ClosePanel();
        // Must stand before OnItemsChanged, so that the new tab is filled under its own context.
        ItemSlotHelper.ItemEvaluationContext = tab switch
        {
            WitchTabs.Kettle => ItemEvaluationContext.WitchKettle,
            WitchTabs.Enchantment => ItemEvaluationContext.WitchEnchant,
            WitchTabs.Juicer => ItemEvaluationContext.WitchJuicer,
            _ => ItemEvaluationContext.None,
        };
        OnItemsChanged();
    }

    void ShowContent()
    {
        // The enum's value serves as the tab's index; on closing, None passes -1 and all three
        // contents go inactive.
        tabs.SetTabWithoutNotify((int)ActiveTab);
        kettle.Object.Active = ActiveTab == WitchTabs.Kettle;
        enchantment.Object.Active = ActiveTab == WitchTabs.Enchantment;
        juicer.Object.Active = ActiveTab == WitchTabs.Juicer;
    }

    /// <summary>The text lies below the board of a staged item. With every scroll known, only what is enchanted already cannot be staged.</summary>
    void ShowEnchantable()
    {
        descriptionText.TextID = GameModel.MagicShop.HasAllScrolls ? "witch_everything_enchanted" : "witch_no_available_scrolls";
        enchantment.RefreshEnchantment();
    }

    void ShowFruits()
    {
        descriptionText.TextID = "witch_potion_description";
        juicer.Show(GameModel);
    }

    void ShowLock(WitchTabs tab, SceneObject padlock, Ruleset conditions)
    {
        padlock.Active = !conditions.AreAllTrue();
        tabs.SetTabInteractable((int)tab, !padlock.Active);
        var toolTip = tabs.TabButtons[(int)tab].Get<ToolTip>()!;
        toolTip.Enabled = padlock.Active;
        // The conditions are put into words when the tool tip asks for its text, not when the lock
        // is drawn.
        toolTip.GetText = () => "<align=left>" + ConditionLocaHelper.ConvertCondition(conditions);
    }
}
