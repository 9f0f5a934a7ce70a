namespace KestroGames.Varnquist.View.Components;

/// <summary>One of a character's three potions. On the own sheet it tells its time, and can be poured away.</summary>
public sealed class CharacterPotionInfo : CharacterInfoIcon, IDrop
{
    [Bound] SceneObject minusButton = null!;
    [Bound] SceneObject timerStrip = null!;

    public Potion? Potion { get; private set; }

    public void Show(Potion? potion, bool interactable)
    {
        var model = GameModelManager.CurrentGameModel;
        Potion = potion is { Type: not AttributeType.None } ? potion : null;
        Icon.Object.Active = ToolTip.Enabled = Potion != null;
        minusButton.Active = timerStrip.Active = Button!.Interactable = Potion != null && interactable;
        if (Potion is not { } active) return;
        var item = new ItemIdentifier(ItemType.Potion, active.RawType);
        ItemSprites.LoadItem(Icon, item);
        Explain(LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(item), LocaSettings.FirstPart),
            () => ItemLocaHelper.GetEquippedPotionDescriptionText(model, active, isOwnPlayer: interactable));
        Write(TimeLocaHelper.GetMountOrPotionDurationText(active.Time - model.Server.EstimatedServerTime));
    }

    /// <summary>A potion goes the same way wherever the hero is handed it.</summary>
    void IDrop.OnDrop(PointerEvent e)
    {
        if (DraggedItem.Current is { Item.IsPotion: true }) Object.GetAbove<CharacterPortraitScreen>()?.Drink(e);
    }

    void OnPotionKillClicked() => new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new(Potion!)).Execute();
}
