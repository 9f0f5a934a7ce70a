/*
 * Brings the client into the weapon and magic shops, and into the menus, tool tips and dragging
 * that go with wares. A state enters at a chosen level, receives its blessings and then visits the
 * shop. States that need something in the backpack start from Customer, whose purchases fill
 * backpack places 1 to 3.
 */
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.Stage;

/// <summary>The shops, and with them the backpack and the menus of items.</summary>
static class ShopStates
{
    [State("Shop", "weapons")]
    static void Weapons(PlayedClient client) => client.Enter().Visit(NavigationSection.WeaponShop);

    [State("Shop", "magic")]
    static void Magic(PlayedClient client) => client.Enter(level: 20).Visit(NavigationSection.MagicShop);

    [State("Shop", "events")]
    static void Events(PlayedClient client)
    {
        // Both events go into one number as combined flags.
        client.Enter(level: 60).Bless("sub", (long)(SpecialSubEvent.EpicShop | SpecialSubEvent.Hourglass));
        client.Visit(NavigationSection.MagicShop).Click("newGoodsButton");
    }

    [State("Shop", "selling at night")]
    static void SellingAtNight(PlayedClient client)
    {
        // The wares are bought first, then time passes hour by hour until the server model reports
        // night.
        Customer(client, level: 30);
        while (PlayedClient.Model.Server.GetDaytime(eventOverride: true) != Daytime.Night) client.Wait(3600);
        // Dialogs that came up during the wait would cover the slots. Without the release the item
        // stays in the hand above the shop.
        client.CloseDialogs().Drag(SlotAt(DragDropArea.Backpack, 1), SlotAt(DragDropArea.WeaponShop, 0), release: false);
    }

    [State("Shop", "selling to Quibbet")]
    static void SellingToQuibbet(PlayedClient client) =>
        Customer(client, level: 30).Visit(NavigationSection.MagicShop)
            .Drag(SlotAt(DragDropArea.Backpack, 1), SlotAt(DragDropArea.MagicShop, 0), release: false);

    [State("Shop", "tool tip")]
    static void Pointing(PlayedClient client) => Customer(client, level: 30).Host.Hover(SlotAt(DragDropArea.WeaponShop, 2).Object);

    [State("Shop", "menu of a ware")]
    static void WareMenu(PlayedClient client) => Customer(client, level: 30).Click(SlotAt(DragDropArea.WeaponShop, 2).Object);

    [State("Shop", "menu of an own item")]
    static void OwnMenu(PlayedClient client) => Customer(client, level: 110).Click(SlotAt(DragDropArea.Backpack, 1).Object);

    [State("RemovePotionDialog", "usual")]
    static void RemovePotion(PlayedClient client)
    {
        client.Enter(level: 20).Visit(NavigationSection.MagicShop);
        // Runs out in 200,000 seconds, a little over 2 days and 7 hours. The potion exists only
        // for this dialog; the hero is never given it.
        var potion = new Potion(type: 11, time: (long)PlayedClient.Model.Server.EstimatedServerTime + 200_000, power: 25);
        new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new(potion)).Execute();
        client.Await(ScreenType.RemovePotionDialog);
    }

    /// <summary>At Brannock's, with three of his wares in the open backpack.</summary>
    static PlayedClient Customer(PlayedClient client, int level)
    {
        // The money has to be there before the drags, as each of them is a purchase. Settling
        // after each one finishes it before the next begins.
        client.Enter(level: level).Bless("gold", 987_654_300);
        client.Bless("mushrooms", 100);
        client.Visit(NavigationSection.WeaponShop).OpenBackpack();
        for (int place = 1; place <= 3; place++) client.Drag(SlotAt(DragDropArea.WeaponShop, place), SlotAt(DragDropArea.Backpack, place)).Settle();
        return client;
    }
}
