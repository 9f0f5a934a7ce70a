/*
 * Shows the tool tips of three made-up items at a time, without pointing at them. Each state
 * builds its items with Make and hands them to Show, which enters the game, lays out one slot for
 * each item and forces its tip open. The items are never in the player's possession.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Tool tips of items, side by side.</summary>
static class ItemStates
{
    const int Level = 57;

    /// <summary>
    /// Serves as attributes and as values, for the gem and the hourglass alike, so it must not be
    /// written to.
    /// </summary>
    static readonly int[] nothing = [0, 0, 0];

    /// <summary>
    /// Attributes and values belong together by place: [1, 4, 0] with [88, 61, 0] gives 88 to
    /// attribute 1, 61 to attribute 4 and leaves the third place empty. An enchantment brings a
    /// strength of 5, none brings 0.
    /// </summary>
    static Item Make(ItemType type, long picture, int min, int max, int[] attributes, int[] values, long coins = 184_250, int socket = 0,
        int power = 0, int upgrades = 0, int quality = 0, int enchantment = 0) =>
        new(type, picture, min, max, coins, 0, attributes, values, socket, power, (byte)enchantment, (short)(enchantment == 0 ? 0 : 5), upgrades, quality);

    [State("ItemToolTip", "weapons")]
    static void Weapons(PlayedClient client) => Show(client,
        Make(ItemType.Weapon, 13, 152, 210, [1, 4, 0], [88, 61, 0]),
        Make(ItemType.Weapon, 52, 188, 260, [1, 4, 5], [102, 97, 84], socket: 30, power: 61, upgrades: 4, quality: 12, enchantment: 11),
        Make(ItemType.Weapon, 1004, 152, 210, [3, 5, 0], [88, 61, 0]));

    [State("ItemToolTip", "armour")]
    static void Armour(PlayedClient client) => Show(client,
        Make(ItemType.Armor, 55, 640, 0, [6, 0, 35], [71, 0, 8], socket: 1, upgrades: 20),
        Make(ItemType.Shield, 5, 25, 0, [1, 5, 0], [41, 37, 0]),
        Make(ItemType.Ring, 12, 0, 0, [5, 0, 31], [64, 0, 12], socket: 15, power: 12));

    [State("ItemToolTip", "the rest")]
    static void Rest(PlayedClient client) => Show(client,
        Make(ItemType.Potion, 11, 0, 0, [1, 11, 0], [25, 168, 0]),
        Make(ItemType.Gem, 36, 0, 0, nothing, nothing, power: 44),
        Make(ItemType.Hourglass, 1, 0, 0, nothing, nothing, coins: 0));

    static void Show(PlayedClient client, params Item[] items)
    {
        client.Enter(level: Level).CloseDialogs();
        bool isNarrow = ScreenManager.IsPortrait;
        for (int i = 0; i < items.Length; i++)
        {
            var slot = Templates.Open("parts/FightItem", ScreenManager.ScreenContainer)!;
            // Upright, the slots stand below each other at heights 700, 100 and -500; otherwise
            // side by side at -760, 0 and 760. A fourth item would need another layout.
            slot.Transform.AnchoredPosition = isNarrow ? new(-480, 700 - 600 * i) : new(-760 + 760 * i, 520);
            slot.Get<RewardItemUI>()!.SetItem(PlayedClient.Model, items[i]);
            var tip = slot.Get<ToolTip>()!;
            tip.DynamicMode = false;
            // The tip hangs by its upper left corner beside the slot when upright, else by the
            // middle of its upper edge below it.
            tip.SetPivotAndOffset(isNarrow ? new(0, 1) : new(0.5f, 1), isNarrow ? new(100, 80) : new(0, -90));
            tip.ForceShow = true;
        }
        client.Host.Run(seconds: 1);
    }
}
