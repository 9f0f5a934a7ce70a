namespace KestroGames.Varnquist.Models;

/// <summary>The magic shop, and the witch who lives there with her kettle and her scrolls.</summary>
public sealed class MagicShop(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxEnchantmentsPerItem = 1;

    public Item[] Items { get; set; } = [];
    public long MaxItemLevel { get; set; }

    /// <summary>When the brew in the kettle is done.</summary>
    public long CookingCompletDate { get; set; }

    public long NextXP { get; set; }
    public long XP { get; set; }
    public long ItemCookedCount { get; set; }
    public long Level { get; set; }

    /// <summary>1 while a brew is cooking.</summary>
    public long Status { get; set; }

    /// <summary>What the kettle takes today.</summary>
    public ItemType TodayItemType { get; set; }

    public Scroll?[]? Scrolls { get; set; }
    public long WitchPrice { get; set; }

    /// <summary>How full the kettle is, in percent.</summary>
    public float Completion => NextXP == 0 ? 0 : MathF.Round((float)XP / NextXP * 100_000) / 1000;

    public Scroll[] UnlockedScrolls => [.. (Scrolls ?? []).OfType<Scroll>().Where(s => !s.Locked)];
    public int UnlockedScrollsAmount => UnlockedScrolls.Length;
    public bool HasAllScrolls => Scrolls != null && UnlockedScrollsAmount == Scrolls.Length;
    public bool HasAtLeastOneScroll => UnlockedScrollsAmount > 0;
    public bool HasAnyEpics => Items.Any(i => i.IsEpic || i.Type is ItemType.Key or ItemType.Egg);

    /// <summary>Whether an unlocked scroll fits something that the own character wears.</summary>
    public bool CanUpgradeAnyEquipped() => HasUpgradeableItem(Root.Players.Own.Inventory);

    public bool HasUpgradeableItem(Inventory inventory) =>
        UnlockedScrolls.Any(s => !inventory.IsEmpty(s.ItemType) && !inventory.IsEnchanted(s.ItemType));

    public int GetFirstMatchingScrollIndex(Item item) => Array.FindIndex(Scrolls ?? [], s => s?.ItemType == item.Type);

    public override void ResetModel()
    {
        Items = [];
        Scrolls = null;
        CookingCompletDate = NextXP = XP = ItemCookedCount = Level = Status = 0;
        MaxItemLevel = 0;
        TodayItemType = ItemType.None;
    }
}
