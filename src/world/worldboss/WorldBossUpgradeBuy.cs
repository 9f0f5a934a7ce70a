/*
 * Sells one offer of the catapult, either for mushrooms or for coins and catalysts, at a price
 * reduced according to the seconds the catapult has left. The offer is read before anything is
 * paid, and fitted before the stock is renewed.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Buys one of the offers, the cheaper the less is left of the catapult.</summary>
sealed class WorldBossUpgradeBuy : Command
{
    /// <summary>
    /// The two values that argument 1 may take to choose the way of paying; they are not amounts.
    /// </summary>
    const int BasePrice = 1, MushroomPrice = 2;

    static readonly WbUpgradeCostReductionConfig discounts =
        new() { Data = [.. WorldBossTables.UpgradePrices.Select(row => new WbUpgradeCostReductionData { Minutes = row.Minutes, CostFactor = row.Share })] };

    public override void Run(Call call)
    {
        int place = call.Index(0, WorldBoss.UpgradesInStore);
        int price = call.Int(1, BasePrice, MushroomPrice);
        var siege = call.Me.Siege;
        var catapult = siege.Catapult;
        call.Refuse(!siege.IsOpen || catapult == null || catapult.IsSoldOut);
        var offer = catapult.Offers[place];
        long secondsLeft = catapult.SecondsLeft(call.Now);
        if (price == MushroomPrice) call.Pay(mushrooms: discounts.Reduce(offer.Mushrooms, secondsLeft).Amount);
        else
        {
            long catalysts = discounts.Reduce(offer.Catalysts, secondsLeft).Amount;
            // Checked before the coins are paid, so that a lack of catalysts costs nothing.
            call.Refuse(siege.Catalysts < catalysts);
            call.Pay(coins: discounts.Reduce(offer.Gold(call.Me.Character.Level), secondsLeft).Amount);
            siege.Catalysts -= catalysts;
        }
        catapult.Fit(offer);
        catapult.Restock(call.Random);
    }
}
