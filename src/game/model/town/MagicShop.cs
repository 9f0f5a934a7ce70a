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
    public float Completion => default; // shell

    public Scroll[] UnlockedScrolls => default!; // shell
    public int UnlockedScrollsAmount => default; // shell
    public bool HasAllScrolls => default; // shell
    public bool HasAtLeastOneScroll => default; // shell
    public bool HasAnyEpics => default; // shell
    public bool CanUpgradeAnyEquipped() => default; // shell
    public bool HasUpgradeableItem(Inventory inventory) => default; // shell
    public int GetFirstMatchingScrollIndex(Item item) => -1; // shell

    public override void ResetModel() { } // shell
}
