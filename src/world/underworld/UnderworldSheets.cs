/*
 * Tells the client the price of each building's next level, the price of each guard's next upgrade
 * and the souls that a hero yields. Each sheet writes null while the underworld is closed.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        Of("underworldprice", own => Wire.Records([.. own.Levels.Select((_, index) => Price(own.PriceOf((UnderworldBuildingType)index + 1)))])),
        Of("underworldupgradeprice", own => Wire.Records([.. own.Guards.Select(guard => Upgrade(own.Me, guard))])),
        Of("underworldmaxsouls", own => Wire.Number(own.SoulsOfAHero)),
    ];

    static Sheet Of(string name, Func<Underworld, string> write) => new(name, me => me.Underworld.IsOpen ? write(me.Underworld) : null);

    static underworldpriceDataType Price(UnderworldPrice price) => new() { time = price.Time, gold = price.Gold, souls = price.Souls };

    static underworldupgradepriceDataType Upgrade(Hero me, Guard guard)
    {
        var price = UnderworldBalance.UpgradePrice(me, guard.Upgrades);
        // The level comes from a copy of the guard with one upgrade more, so the guard itself
        // stays as it is.
        return new() { nextlevel = (guard with { Upgrades = guard.Upgrades + 1 }).Level, gold = price.Coins, souls = price.Souls };
    }
}
