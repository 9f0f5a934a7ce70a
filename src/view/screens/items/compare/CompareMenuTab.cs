namespace KestroGames.Varnquist.View.Components;

/// <summary>One wearer in the compare menu, and what he has of the kind of one item.</summary>
sealed class CompareMenuTab
{
    readonly Item?[] compareItems = [];
    readonly bool canEquip;

    public CompareMenuTab(GameModel model, CompanionType wearer, Item item)
    {
        CharacterClass = PlayerHelper.GetCompanionClass(wearer, model.Players.Own);
        Area = PlayerHelper.GetDragDropArea(wearer);
        FeatureLocked = wearer == CompanionType.Doll ? !Restrictions.HasDoll(model) : wearer.IsTowerCompanion() && !Restrictions.HasCompanions(model);
        canEquip = item.IsEquippableByClass(CharacterClass);
        if (FeatureLocked || PlayerHelper.GetActiveInventory(model, Area) is not { } inventory) return;
        compareItems = CharacterClass == Class.Assassin && item.Type == ItemType.Weapon
            ? [inventory.GetWeapon(secondaryWeapon: false), inventory.GetWeapon(secondaryWeapon: true)]
            : [inventory.GetEquippedItem(item.Type)];
    }

    public Class CharacterClass { get; }
    public DragDropArea Area { get; }
    public bool FeatureLocked { get; }
    public bool Interactable => canEquip && !FeatureLocked;

    /// <summary>Why the tab cannot be chosen.</summary>
    public string TooltipKey => FeatureLocked ? "floating_error_not_yet_unlocked" : canEquip ? "" : "not_equipable";

    /// <param name="hand">0, or 1 for the second weapon.</param>
    public Item? GetItem(int hand) => compareItems.ElementAtOrDefault(hand) is { Type: not ItemType.None } item ? item : null;
}
