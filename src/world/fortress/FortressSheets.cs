/*
 * Lists the fortress figures for the client, each as a name and a function that writes it from the
 * hero's Fortress. Of wraps them so that a hero below the unlock level gets null. Prices come from
 * the same sources that the commands charge by, so a change there shows in both.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        Of("fortressprice", own => Prices([.. own.Levels.Select((_, index) => own.PriceOf((BuildingType)index + 1)), own.SearchPrice])),
        Of("unitprice", own => Prices([.. own.Troops.Select(_ => own.UnitPrice)])),
        Of("upgradeprice", own => Wire.Records([.. own.Troops.Select(Upgrade)])),
        Of("unitlevel", own => Wire.Numbers(own.Army.Levels)),
        Of("fortressgroupprice", own => Wire.Record(Price(FortressBalance.KnightsPrice(own.Knights)))),
        Of("fortresspricereroll", own => Wire.Number(own.OpponentPrice)),
        Of("woodperhournextlevel", own => Wire.Number(FortressBalance.WoodPerHour(own.LevelOf(BuildingType.WoodCuttersHut) + 1))),
        Of("stoneperhournextlevel", own => Wire.Number(FortressBalance.StonePerHour(own.LevelOf(BuildingType.Quarry) + 1))),
    ];

    /// <summary>None of these announces a change in the client; the save that travels with them does.</summary>
    static Sheet Of(string name, Func<Fortress, string> write) =>
        new(name, me => me.Character.Level >= Restrictions.FortressUnlockLevel ? write(me.Fortress) : null, With: "ownplayersave");

    static string Prices(FortressPrice[] prices) => Wire.Records([.. prices.Select(Price)]);

    /// <summary>
    /// A building at its top level has the default price, which goes out as zeros.
    /// </summary>
    static fortresspriceDataType Price(FortressPrice price) => new() { time = price.Time, gold = price.Gold, wood = price.Wood, stone = price.Stone };

    static upgradepriceDataType Upgrade(Troop troop)
    {
        var price = FortressBalance.UpgradePrice(troop.Upgrades);
        // After two upgrades the next level is 25 + 5 * 3 = 40, for 101 wood and 33 stone.
        return new() { nextlevel = FortressBalance.UnitLevel(troop.Upgrades + 1), wood = price.Wood, stone = price.Stone };
    }
}
