namespace KestroGames.Varnquist.Models;

/// <summary>What the blacksmith can do with an item, and how often today.</summary>
public sealed class Blacksmith(GameModel root) : AModel<GameModel>(root)
{
    public const int SwitchRunesMushroomPrice = 20;
    public const int ChangeLookMushroomPrice = 10;
    public const int RemoveGemMushroomPrice = 10;
    public const int AddGemSocketMushroomPrice = 25;
    public const int MaxDailyDismantle = 5;
    public const int MaxDailyDismantleEvent = 15;
    public const int MaxUpgradeLevel = 20;

    /// <summary>Points left for dismantling today.</summary>
    public long SmithSpendCountToday { get; set; }

    public long SmithDateLastSpend { get; set; }

    public bool CanPerformAction(Item? item, ItemEvaluationContext action) => default; // shell
    public int DismantlePointsNeeded(Item item) => 1; // shell
    public bool HasEnoughDismantlePointsForItem(Item item) => SmithSpendCountToday >= DismantlePointsNeeded(item);
    public static bool CanChangeLook(GameModel gameModel, Item item) => default; // shell
    public bool CanUpgrade(Item item) => default; // shell
    public bool CanUpgradeEquipped() => default; // shell
    public static int GetMaxDailyDismantle(GameModel gameModel) => gameModel.Tavern.IsBlacksmithEvent ? MaxDailyDismantleEvent : MaxDailyDismantle;

    /// <summary>The items that can swap their runes with the chosen one, in search order.</summary>
    public static Dictionary<ItemPosition, Item> FindRuneItems(GameModel gameModel, Item item) => []; // shell

    public static bool HasOtherRuneItems(GameModel gameModel, Item item) => FindRuneItems(gameModel, item).Count > 0;

    public override void ResetModel() => SmithSpendCountToday = SmithDateLastSpend = 0;
}
