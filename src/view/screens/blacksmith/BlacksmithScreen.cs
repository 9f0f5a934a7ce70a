namespace KestroGames.Varnquist.View.Screens;

/// <summary>Ingrith's forge: three tabs of two services each, which share the anvil, the board that explains them and the buttons.</summary>
public sealed class BlacksmithScreen : AWorkshopScreen<BlacksmithScreenProperties>, IItemHandler
{
    [Bound] public Slot StagingSlot = null!;
    [Bound] public LocaText SectionTitle = null!;
    [Bound] public LocaText SectionDescription = null!;
    /// <summary>Choose between the two services of a tab.</summary>
    [Bound] public TabController SectionButtons = null!;
    /// <summary>The second one is for a service that can be paid in two ways.</summary>
    [Bound] public List<KestroButton> SubmitButtons = null!;

    [Bound] ForgeRoom room = null!;
    [Bound] LocaText selectItemText = null!;
    [Bound] SceneObject selectItemGround = null!;
    [Bound] KestroText metal = null!;
    [Bound] KestroText arcane = null!;
    [Bound] TabController tabController = null!;
    [Bound] List<ABlacksmithTab> tabs = null!;

    ABlacksmithTab? activeTab;

    /// <summary>What lies on the anvil. It stays there when the other service of the tab can use it.</summary>
    public ItemInfos? SelectedItem { get; set; }

    public override ScreenType Type => ScreenType.Blacksmith;
    public override NavigationSection NavigationSection => NavigationSection.Blacksmith;
    public override string AmbientSound => "blacksmith";
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(BlacksmithSprites)), .. CharacterPortraitScreen.ContentFor(GameModel)];

    public override void RegisterEvents()
    {
        base.RegisterEvents();
        Follow(GameModel.Ressources, JudgeItemsAgain);
        Follow(GameModel.Blacksmith, JudgeItemsAgain);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        room.Show();
        Get<ItemSlotAnimationHandler>()!.ChangingSlots = [.. Object.GetAllBelow<Slot>(inactiveToo: true)];
        InventoryPanel.Instance?.OpenPanel(Properties.ItemToStage?.Area ?? DragDropArea.Inventory);
        BackpackPanel.Instance?.OpenBackpack(Type);
        new PlayGreetingVoiceAction("blacksmith", "blacksmith").Execute();
        SubmitButtons[1].Locked = SubmitButtons[0].Locked;
        if (!TrySetTabAndSection(Properties.ItemEvaluationContextToStartIn)) ShowTab(0);
        StageItem(Properties.ItemToStage, StagingSlot);
    }

    public override void OnCloseScreen()
    {
        HideTab();
        base.OnCloseScreen();
    }

    /// <summary>Turns to the service of that context; false if it is none of hers.</summary>
    public bool TrySetTabAndSection(ItemEvaluationContext context)
    {
        int index = tabs.FindIndex(tab => tab.Offers(context));
        if (index >= 0) ShowTab(index, context);
        return index >= 0;
    }

    public void StageItem(ItemInfos? itemInfos, Slot slot) => activeTab?.ActiveFeature?.StageItem(itemInfos, slot);

    /// <param name="textID">Empty for none.</param>
    public void ShowHint(string textID)
    {
        selectItemGround.Active = textID != "";
        selectItemText.TextID = textID;
    }

    /// <summary>Has Ingrith do a job. Both buttons wait until it has ended, in whatever way.</summary>
    public void Submit(ACommand job, Action? succeeded = null)
    {
        SubmitButtons[0].Send(job, response =>
        {
            SubmitButtons[1].Locked = false;
            if (response is not { Success: true } || !Visible) return;
            room.Strike();
            succeeded?.Invoke();
        });
        SubmitButtons[1].Locked = SubmitButtons[0].Locked;
    }

    protected override void OnItemsChanged()
    {
        metal.Text = GameModel.Ressources.Metal.ToNumberString();
        arcane.Text = GameModel.Ressources.Arcane.ToNumberString();
        activeTab?.Refresh();
    }

    void ShowTab(int index) => ShowTab(index, ItemEvaluationContext.None);

    void ShowTab(int index, ItemEvaluationContext context)
    {
        HideTab();
        tabController.SetTabWithoutNotify(index);
        activeTab = tabs[index];
        activeTab.Show(context);
        OnItemsChanged();
    }

    void HideTab()
    {
        var tab = activeTab;
        activeTab = null;
        SelectedItem = null;
        tab?.Hide();
    }

    void OnSectionClicked(int index) => activeTab?.ShowFeature(index);

    /// <summary>A job names only a place, so it is not sent while a move may have put another item there.</summary>
    void OnSubmitClicked(int button)
    {
        if (SelectedItem is { } item && !ItemActionHelper.HasMoved(item.Area, item.Index, item.Item!)) activeTab?.ActiveFeature?.Submit(item, button);
    }
}
