/*
 * Stores the server's underworld figures in the client's models: two hourly rates go to the
 * production model, while the price lists and the souls per killed hero go to the underworld
 * model. Each handler reads the entry named by type, overwrites the former value and marks the
 * model it changed as dirty.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class UnderworldResponseHandler
{
    public static void SoulsPerHourNextLevel(GameModel model, Response response, string type)
    {
        model.Production.SoulsPerHourNextLevel = response.Number(type);
        response.AddDirtyModel(model.Production);
    }

    public static void GoldPerHourNextLevel(GameModel model, Response response, string type)
    {
        model.Production.GoldPerHourNextLevel = response.Number(type);
        response.AddDirtyModel(model.Production);
    }

    public static void UnderworldPrice(GameModel model, Response response, string type)
    {
        // The list is replaced as a whole, and a field missing from a record counts as 0.
        model.Underworld.BuildingPrices = [.. response.Records<underworldpriceDataType>(type)
            .Select(price => new UnderworldPrice(price.time ?? 0, price.gold ?? 0, price.souls ?? 0))];
        response.AddDirtyModel(model.Underworld);
    }

    public static void UnderworldUpgradePrice(GameModel model, Response response, string type)
    {
        model.Underworld.UnitUpgradePrices = [.. response.Records<underworldupgradepriceDataType>(type)
            .Select(price => new UnderworldUpgradePrice(price.nextlevel ?? 0, price.gold ?? 0, price.souls ?? 0))];
        response.AddDirtyModel(model.Underworld);
    }

    public static void UnderworldMaxSouls(GameModel model, Response response, string type)
    {
        model.Underworld.SoulsPerKilledHero = response.Number(type);
        response.AddDirtyModel(model.Underworld);
    }
}
