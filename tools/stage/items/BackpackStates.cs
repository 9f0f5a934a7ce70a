using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.Stage;

/// <summary>The backpack, the equipment panel and the menus of a hero who has everything.</summary>
public static class BackpackStates
{
    const int FireResistance = 36, LegendaryGem = 36, LifePotion = 16;

    /// <summary>At Quibbet's, with doll, companions and a chest. The first places hold a rune item, a gem and a potion; equipment fills the rest.</summary>
    public static PlayedClient Collector(this PlayedClient client, Class own = Class.Warrior, int chest = 45, int equipment = 30)
    {
        client.Enter(own, level: 110);
        client.Bless("chest", chest);
        client.Bless("companions");
        client.Bless("scrolls", 9);
        client.Bless("feature", (long)UnlockType.Doll);
        client.AcceptUnlocks();
        client.Bless("runeitem", FireResistance);
        client.Bless("gem", LegendaryGem);
        client.Bless("potion", LifePotion);
        for (int i = 0; i < equipment; i++) client.Bless("item");
        return client.Visit(NavigationSection.MagicShop);
    }

    [State("Backpack", "small with yields")]
    static void Small(PlayedClient client)
    {
        PlayedClient.Model.Settings.ShowItemYield = true;
        client.Collector().OpenBackpack();
    }

    [State("Backpack", "full")]
    static void Full(PlayedClient client) => client.Collector().OpenBackpack().Click("expandToggleButton");

    [State("Backpack", "menu of a rune item")]
    static void RuneItem(PlayedClient client) => client.Collector(Class.Assassin).OpenBackpack().Click(SlotAt(DragDropArea.Backpack, 1).Object);

    [State("Backpack", "menu of a potion")]
    static void Potion(PlayedClient client) => client.Collector(equipment: 0).OpenBackpack().Click(SlotAt(DragDropArea.Backpack, 3).Object);

    /// <summary>The equipment panel exists upright only.</summary>
    [State("Backpack", "equipment")]
    static void Equipment(PlayedClient client)
    {
        client.Collector(equipment: 0);
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.BlacksmithUpgradeItem;
        InventoryPanel.Instance?.OpenPanel(DragDropArea.Inventory);
        BackpackPanel.Instance!.OpenBackpack(ScreenType.Blacksmith);
    }
}
