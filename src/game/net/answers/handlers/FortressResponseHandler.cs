/*
 * Copies the fortress part of a server response into the game model: levels, prices and the hourly
 * wood and stone of the next level. A method reads the message named by its type argument and
 * overwrites the matching model value. None of them reads what another wrote, so they can run in
 * any order.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class FortressResponseHandler
{
    public static void FortressWallLevel(GameModel model, Response response, string type) => model.Fortresses.Own.WallLevel = response.Number(type);

    public static void FortressPriceReroll(GameModel model, Response response, string type) =>
        model.RerollTimes.FortressRerollPrice = response.Number(type);

    public static void FortressGroupPrice(GameModel model, Response response, string type)
    {
        // An absent message, or one parsed into another data type, leaves the earlier price in
        // place.
        if (response.TryGetMessage(type, out var message) && message is fortresspriceDataType price)
            model.Fortresses.Own.HallOfKnightsUpgradePrice = Price(price);
    }

    public static void UpgradePrice(GameModel model, Response response, string type) => model.Fortresses.Own.UpgradePrices =
        [.. response.Records<upgradepriceDataType>(type).Select(price => new UpgradePrice(price.nextlevel ?? 0, price.wood ?? 0, price.stone ?? 0))];

    public static void FortressPrice(GameModel model, Response response, string type) =>
        model.Fortresses.Own.FortressPrices = [.. response.Records<fortresspriceDataType>(type).Select(Price)];

    public static void UnitPrice(GameModel model, Response response, string type) =>
        model.Fortresses.Own.UnitPrices = [.. response.Records<fortresspriceDataType>(type).Select(Price)];

    /// <summary>
    /// Shared by the single group price and both price lists. A field that was not sent becomes 0,
    /// so a 0 in the model can also mean that the server gave no number.
    /// </summary>
    static FortressPrice Price(fortresspriceDataType price) => new(price.time ?? 0, price.gold ?? 0, price.wood ?? 0, price.stone ?? 0);

    public static void UnitLevel(GameModel model, Response response, string type) =>
        model.Fortresses.Own.UnitLevels = response.Numbers(type).ToArray();

    public static void WoodPerHourNextLevel(GameModel model, Response response, string type) =>
        model.Production.WoodPerHourNextLevel = response.Number(type);

    public static void StonePerHourNextLevel(GameModel model, Response response, string type) =>
        model.Production.StonePerHourNextLevel = response.Number(type);
}
