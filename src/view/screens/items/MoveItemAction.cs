namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks the server to move an item, and plays the sound that fits. Every move of the client goes through here.</summary>
public sealed class MoveItemAction : AUIAction
{
    const string MoveSound = "sounds/start/moveitem", BlacksmithSound = "sounds/miscrare/blacksmith";
    const int FirstBlacksmithArea = 200, LastBlacksmithArea = 220;

    /// <summary>Used up at once, never stored.</summary>
    static readonly HashSet<ItemType> specialItems = [ItemType.Egg, ItemType.Key, ItemType.Hourglass, ItemType.Doll, ItemType.Heart, ItemType.NewWheel];

    readonly DragDropArea sourceArea, targetArea;
    readonly int sourceSlot, targetSlot;
    readonly Item? sourceItem, targetItem;

    /// <param name="targetSlot">0 is wherever the item belongs in that area.</param>
    /// <param name="targetItem">What lies there now, if that is known.</param>
    public MoveItemAction(DragDropArea sourceArea, int sourceSlot, Item? sourceItem, DragDropArea targetArea, int targetSlot, Item? targetItem = null)
    {
        this.sourceArea = sourceArea;
        this.sourceSlot = sourceSlot;
        this.sourceItem = sourceItem;
        bool isUsedUp = sourceItem != null && specialItems.Contains(sourceItem.Type) && targetArea.IsStorage();
        this.targetArea = isUsedUp ? DragDropArea.Inventory : targetArea;
        this.targetSlot = isUsedUp ? 0 : targetSlot;
        this.targetItem = isUsedUp ? null : targetItem;
    }

    /// <summary>After a successful move, before the model announces its changes.</summary>
    public Action<Response>? AfterMoveAction { get; set; }

    /// <summary>After a refusal or a lost answer.</summary>
    public Action? FailedAction { get; set; }

    /// <summary>None for an egg that is laid into the nest.</summary>
    string? Sound => (sourceItem, targetArea) switch
    {
        ({ Type: ItemType.Gem }, not DragDropArea.Doll) when targetArea.IsEquipment() && targetItem is { HasSocket: true, HasGem: false } =>
            "sounds/misc/socket",
        ({ IsPotion: true }, DragDropArea.Inventory) => "sounds/misc/drink",
        ({ Type: ItemType.Doll }, DragDropArea.Inventory) when sourceArea.IsStorage() || sourceArea == DragDropArea.WeaponShop => MoveSound,
        _ when sourceArea != targetArea && (sourceArea.IsShop() || targetArea.IsShop()) => "sounds/misc/sale",
        (not null, _) when (int)targetArea is >= FirstBlacksmithArea and <= LastBlacksmithArea => BlacksmithSound,
        ({ Type: ItemType.Egg, IsFruit: false }, DragDropArea.Pets) => null,
        _ => MoveSound,
    };

    protected override void DoExecute() => new PlayerItemMoveRequest(sourceArea, sourceSlot, targetArea, targetSlot, sourceItem) { Ended = OnEnded }.Execute();

    void OnEnded(Response? response)
    {
        if (response is not { Success: true })
        {
            FailedAction?.Invoke();
            return;
        }
        if (sourceItem != null) EventBus.Instance.OnItemDropped(sourceItem, targetArea);
        if (Sound is { } sound) SoundPlayer.LoadAndPlay(sound, singleInstance: sound == BlacksmithSound, restartExisting: true);
        AfterMoveAction?.Invoke(response);
    }
}
