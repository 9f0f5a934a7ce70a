namespace KestroGames.Varnquist.Stage;

/// <summary>The ways through the arena manager that example states and tests share.</summary>
public static class ManagerPlay
{
    public static PlayedClient InOffice(this PlayedClient client) => client.Enter(level: 112).Visit(NavigationSection.IdleGame);

    /// <summary>Earns ten to a power for each of the first buildings, and spends it on that one.</summary>
    public static PlayedClient Invest(this PlayedClient client, int exponent, int buildings = 10)
    {
        for (int building = 1; building <= buildings; building++)
        {
            client.Bless("notes", exponent);
            client.Do(new IdleIncreaseRequest(building, ArenaManager.MaxMultiplier));
        }
        return client;
    }

    public static PlayedClient Upgrade(this PlayedClient client, params MerchantItemType[] types)
    {
        foreach (var type in types)
        {
            client.Bless("idlemerchant", (int)type);
            long price = PlayedClient.Model.ArenaManager.MerchantItemPrices[0];
            client.Bless("mushrooms", price);
            client.Do(new IdleMerchantBuyRequest(1, type, price));
        }
        return client;
    }

    public static void Sacrifice(this PlayedClient client)
    {
        client.Click("prestigeButton");
        client.Host.Click("prestigeButton");
    }
}
