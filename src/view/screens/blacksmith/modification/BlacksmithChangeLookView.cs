namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives an epic or legendary item the look of another one, which the player picks from a second slot.</summary>
public sealed class BlacksmithChangeLookView : ABlacksmithFeature
{
    [Bound] KestroButton secondSlot = null!;
    [Bound] SceneObject chooseLabel = null!;
    [Bound] Image iconImage = null!;
    [Bound] ItemView marks = null!;

    /// <summary>The look that was picked, and for which item.</summary>
    (Item Item, ItemIdentifier Look)? picked;

    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithChangeLook;

    public override void Hide()
    {
        base.Hide();
        picked = null;
    }

    /// <summary>The server sends the changed item only when it is moved, be it onto its own place.</summary>
    public override void Submit(ItemInfos item, int button)
    {
        if (picked is not var (_, look)) return;
        Finish(item, new ItemChancePictureRequest(item.Area, item.Index, look.RawPicIndex),
            new PlayerItemMoveRequest(item.Area, item.Index, item.Area, item.Index, item: null).Execute);
    }

    protected override void ShowState(Item? item)
    {
        if (picked?.Item.Equals(item) == false) picked = null;
        secondSlot.Interactable = item != null;
        chooseLabel.Active = item != null && picked == null;
        if (chooseLabel.Active) ParentScreen.ShowHint("smith_look_selection_choose");
        iconImage.Object.Active = picked != null;
        if (picked is var (_, look)) ItemSprites.LoadItem(iconImage, look);
        marks.SetItem(picked?.Item);
        SubmitButton.OfferForMushrooms("change", Blacksmith.ChangeLookMushroomPrice, isReady: picked != null);
    }

    void OnSecondSlotClicked()
    {
        if (ParentScreen.SelectedItem?.Item is not { } item) return;
        new OpenDialogAction<BlackSmithActionDialogScreenProperties>(ScreenType.BlacksmithLookDialog, new(item, OnNewLookSelected)).Execute();

        void OnNewLookSelected(ItemIdentifier look)
        {
            if (!Running) return;
            picked = (item, look);
            UpdateSelectedItemSlot();
        }
    }
}
