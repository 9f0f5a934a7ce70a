/*
 * Brings the arena manager to stages from empty to sacrificed. InOffice opens it, then Invest and
 * Upgrade earn and spend through requests, and blessings or clicks add the rest.
 */
using static KestroGames.Varnquist.Models.MerchantItemType;

namespace KestroGames.Varnquist.Stage;

/// <summary>The arena manager, from the first bench to the last rune.</summary>
static class ManagerStates
{
    [State("IdleGame", "nothing yet")]
    static void Empty(PlayedClient client) => client.InOffice();

    [State("IdleGame", "in business")]
    static void InBusiness(PlayedClient client)
    {
        client.InOffice().Invest(exponent: 9, buildings: 8).Upgrade(SpeedUpgrade1, MoneyUpgrade12, MoneyUpgrade13, MoneyUpgrade13);
        client.Bless("runes", 2);
        client.Bless("time", 100);
    }

    [State("IdleGame", "the longest numbers, all sped up")]
    static void Fullest(PlayedClient client)
    {
        client.InOffice().Invest(exponent: 154).Upgrade([.. Enum.GetValues<MerchantItemType>().Where(type => type.IsSpeedUpgrade())]);
        client.Bless("runes", 120);
        // Sacrifice clicks this button twice; a single click leaves the question open.
        client.CloseDialogs().Click("prestigeButton");
    }

    [State("IdleGame", "completed")]
    static void Completed(PlayedClient client)
    {
        client.InOffice().Bless("runes", 150);
        client.CloseDialogs().Invest(exponent: 170).Upgrade(MoneyUpgrade12, SpeedUpgrade4).Sacrifice();
        client.Host.Run(seconds: 6);
    }

    [State("Merchant", "an offer chosen")]
    static void Offers(PlayedClient client)
    {
        // Upgrade has already bought this item once. Blessing it again puts it back on offer, this
        // time unbought, for the click on the offer.
        client.InOffice().Upgrade(MoneyUpgrade16).Bless("idlemerchant", (int)MoneyUpgrade16);
        client.Click("merchantOpenImage");
        client.Await(ScreenType.Merchant).Click("offer1");
    }
}
