/*
 * Brings a played client to the scenes of the dealer's shop, its bills, the voucher and the
 * tavern's film. The State attributes give the screen and the variant that a method stands for.
 * The methods build on each other: First, Rich, During and Winter end with the shop open, Package
 * picks an offer after First, and Till and Refused go on from Package. Events and resources are
 * blessed before the visit.
 */
namespace KestroGames.Varnquist.Stage;

static class DealerStates
{
    [State("InAppPurchase", "first visit")]
    [State("MushroomDealer", "first visit")]
    static PlayedClient First(PlayedClient client) => client.Enter().Visit(NavigationSection.Dealer);

    /// <summary>
    /// The offers in the last argument are looked up only after the chain before it has run, so the
    /// scroll goes to a row of the shop as it stands after the deal.
    /// </summary>
    [State("InAppPurchase", "black market")]
    static void Market(PlayedClient client) =>
        Rich(client).Pick<BlackMarketOfferItem>().Press("okButton").CloseDialogs().ScrollTo(DealerPlay.Offers<BlackMarketOfferItem>()[0]);

    [State("InAppPurchase", "golden frame")]
    static void Frame(PlayedClient client) => Rich(client).ScrollTo(DealerPlay.Offers<FrameOfferItem>()[0]);

    [State("InAppPurchase", "mushroom sale")]
    static void Sale(PlayedClient client) =>
        During(client, "sub", (long)SpecialSubEvent.MushroomSale).ScrollTo(DealerPlay.Offers<BasicOfferItem>()[0]);

    [State("InAppPurchase", "winter sale")]
    static PlayedClient Winter(PlayedClient client)
    {
        // Two events must run at once here, and During blesses just one.
        client.Enter().Bless("sub", (long)SpecialSubEvent.MushroomSale);
        client.Bless("special", (long)SpecialEvent.WinterSale);
        return client.Visit(NavigationSection.Dealer);
    }

    [State("InAppPurchase", "summer siege")]
    static void Siege(PlayedClient client) => During(client, "special", (long)SpecialEvent.SummerWorldboss);

    [State("InAppPurchase", "till")]
    static void Till(PlayedClient client) => Package(client).GoToTill();

    [State("InAppPurchase", "refused")]
    static void Refused(PlayedClient client) => Package(client).GoToTill().Press("failButton");

    [State("InAppPurchase", "offer wall")]
    static void Wall(PlayedClient client) => First(client).Press("offerwallButton").Press("doneButton");

    /// <summary>
    /// Place 5 is the sixth active offer; a shop with fewer makes Pick throw.
    /// </summary>
    [State("InAppPurchaseDialog", "package")]
    static PlayedClient Package(PlayedClient client) => First(client).Pick<BasicOfferItem>(5);

    [State("InAppPurchaseDialog", "warnings")]
    static void Warnings(PlayedClient client)
    {
        client.Enter().Bless("gold", 100_000);
        // The mount comes before the loop, which blesses epics until the model calls the inventory
        // full.
        client.Do(new PlayerMountBuyRequest(1));
        while (!PlayedClient.Model.Players.Own.OwnInventory.InventoryFull) client.Bless("epic");
        client.Visit(NavigationSection.Dealer).Pick<SpecialOfferItem>(1);
    }

    [State("InAppPurchaseDialog", "four things")]
    static void Four(PlayedClient client) => Winter(client).Pick<SpecialOfferItem>();

    [State("InAppPurchaseDialog", "black market")]
    static void MarketBill(PlayedClient client) => Rich(client).Pick<BlackMarketOfferItem>();

    [State("InAppPurchaseDialog", "golden frame")]
    static void FrameBill(PlayedClient client) => Rich(client).Pick<FrameOfferItem>();

    [State("Voucher", "empty")]
    static void Voucher(PlayedClient client) => First(client).Press("voucherButton");

    [State("Tavern", "commercial")]
    static void Film(PlayedClient client)
    {
        PlayedClient.Model.TV.HasUserPermission = true;
        client.Enter().WithFilms().Visit(NavigationSection.Adventure);
        new OpenTVAction().Execute();
        // A fixed time picks the frame of the film, counted from the action above.
        client.Host.Run(seconds: 3.4);
        client.IsMoment = true;
    }

    static PlayedClient Rich(PlayedClient client)
    {
        client.Enter(level: 30);
        foreach (string resource in new[] { "mushrooms", "wood", "stone", "metal", "souls" }) client.Bless(resource, 5000);
        return client.Visit(NavigationSection.Dealer);
    }

    /// <summary>
    /// The word is the kind of event, "sub" or "special", and the number its enum value.
    /// </summary>
    static PlayedClient During(PlayedClient client, string word, long number)
    {
        client.Enter().Bless(word, number);
        return client.Visit(NavigationSection.Dealer);
    }
}
