/*
 * Turns the arena manager and his merchant into the one record that the client reads as "idle".
 * List builds it from the hero's current state, and Save fills the arrays per building through
 * Each.
 */
namespace KestroGames.PracticeWorld;

sealed class ManagerSheets : Sheets
{
    /// <summary>
    /// Null until the hero's level opens the manager.
    /// </summary>
    protected override IEnumerable<Sheet> List => [new("idle", me => me.Manager.IsOpen ? Wire.Record(Save(me.Manager, me.Merchant)) : null)];

    static idlesaveDataType Save(Manager manager, Merchant merchant)
    {
        // Money per cycle includes the rune factor here, since Business leaves it out. An unbuilt
        // building's timer ends at 0; the third one (index 2) runs 4 * 3 * 3 = 36 seconds, or 18
        // when fast.
        return new()
        {
            playerid = manager.Me.ID,
            prestigecount = manager.Sacrifices,
            level = Each<long>(business => business.Level),
            moneypercycle = Each(business => business.MoneyPerCycle * manager.RuneFactor),
            timerstart = Each<double>(business => business.CycleStart),
            timerend = Each<double>(business => business.Level == 0 ? 0 : business.CycleStart + business.Cycle),
            upgradefactorspeed = Each<long>(business => business.IsFast ? 1 : 0),
            upgradefactormoney = Each<long>(business => business.MoneyUpgrade),
            travelingmercantnextappear = merchant.ReturnsAt,
            travelingmercantoffervaliduntil = merchant.LeavesAt,
            travelingmercantitem = [.. merchant.Offers.Select(offer => (long?)offer.Type)],
            travelingmercantitemprice = [.. merchant.Offers.Select(offer => (long?)offer.Price)],
            money = manager.Money,
            moneytotalgained = manager.MoneyEver,
            moneygainedthissession = manager.MoneyOfRun,
            runesgainedwhenupgradingnow = manager.RunesForSacrifice,
            runestotal = manager.Runes,
            pricenext1 = Each(business => business.Price(1)),
            pricenext10 = Each(business => business.Price(10)),
            pricenext25 = Each(business => business.Price(25)),
            pricenext100 = Each(business => business.Price(100)),
        };

        // Keeps the order of Businesses, so a position in the arrays is the index that
        // IdleIncrease takes.
        T?[] Each<T>(Func<Business, T> read) where T : struct => [.. manager.Businesses.Select(business => (T?)read(business))];
    }
}
