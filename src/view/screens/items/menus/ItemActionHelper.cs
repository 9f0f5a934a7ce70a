namespace KestroGames.Varnquist.View.Components;

/// <summary>What menus and drop handlers alike do with items at the toilet and the witch's cauldron.</summary>
/// <remarks>These commands name only a place, so each looks first whether the item that the player meant still lies there.</remarks>
public static class ItemActionHelper
{
    public const string CauldronSound = "sounds/misc/drop_cauldron";

    static ScreenType CurrentScreenType => ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;

    public static bool CanThrowIntoCauldron([NotNullWhen(true)] Item? item, GameModel gameModel) =>
        item is { Coins: > 0 } && Restrictions.HasWitch(gameModel) && ItemSlotHelper.IsCurrentWitchItemType(item.Type, item.Coins, gameModel);

    public static bool CanSell(Item item) => item.HasSaleValue;

    public static void ThrowIntoToilet(DragDropArea area, int slot, Item item, Action? onSuccess)
    {
        if (HasMoved(area, slot, item)) return;
        VQAnalyticsHelper.ItemSacrificed(CurrentScreenType);
        new ToiletLoadCommand(area, slot, IfSuccessful(onSuccess)).Execute();
    }

    /// <summary>Asks first where the wash would cost upgrades or a gem.</summary>
    public static void WashItem(DragDropArea area, int slot, Item item, Action? onSuccess)
    {
        VQAnalyticsHelper.ItemWashed(CurrentScreenType);
        string warning = string.Join("\n\n", WashWarnings(item).Select(textID => LocaProvider.Localize(textID)));
        if (warning == "") Wash();
        else new OpenDialogAction(new() { TitelTextID = "toilet_wash_weapon_info_title", Message = warning, OKAction = Wash, ForceShowCancelButton = true })
            .Execute();

        void Wash()
        {
            if (!HasMoved(area, slot, item)) new WashItemCommand(area, slot, IfSuccessful(onSuccess)).Execute();
        }
    }

    public static void ThrowIntoCauldron(DragDropArea area, int slot, Item item, Action<Response>? additionalResponseAction = null)
    {
        if (!HasMoved(area, slot, item)) new WitchSpendItemCommand(area, slot, CauldronSound, errorAction: null, additionalResponseAction).Execute();
    }

    static IEnumerable<string> WashWarnings(Item item)
    {
        if (item is not { Type: ItemType.Weapon, HasSaleValue: true }) yield break;
        if (item.UpgradeLevel > 0) yield return "toilet_wash_weapon_info_text";
        if (item is { IsLegendary: true, HasGem: true }) yield return "wash_legendary_weapon_warning";
    }

    static Action<Response> IfSuccessful(Action? action) => response =>
    {
        if (response.Success) action?.Invoke();
    };

    /// <summary>Also while a move is under way, or its answer lost, which may have put another item there. Tells the player.</summary>
    public static bool HasMoved(DragDropArea area, int slot, Item item)
    {
        if (ARequest.IsRequestInProgress("PlayerItemMove") || ARequest.IsRequestInProgress("PlayerDummySwap") || !PollingSystem.IsUpToDate())
        {
            FloatingError.ShowFloatingError(FloatingError.ErrorDisplayTarget, "floating_error_item_is_moving");
            return true;
        }
        var inventory = GameModelManager.CurrentGameModel.Players.Own.OwnInventory;
        if (!area.IsOwnedByPlayer() || (inventory.TryFindPlayerOwnedItem(new(area, slot), out var found) && found.Equals(item))) return false;
        FloatingError.ShowFloatingError(FloatingError.ErrorDisplayTarget, "floating_error_item_has_moved");
        return true;
    }
}
