namespace KestroGames.PracticeWorld;

/// <summary>The merchant who sells blessings for keys, and his brother, who pays keys to be rid of mishaps.</summary>
sealed class RunMerchants(Hero me) : RunRules(me)
{
    const int OfferCount = 2, BigPercent = 40, SmallPrice = 1, BigPrice = 2, RerollMushrooms = 1;

    bool SellsBlessings => Descent.Step?.Kind == DungeonStep.Special_Merchant;

    /// <summary>The first merchant of a hero who has not yet won gives his wares away.</summary>
    bool IsGenerous => Run.Record.Victories == 0 && Descent.Entered.Kind == DungeonStep.DoorMerchant && Descent.Room == Descent.Sights[0].Room;

    /// <summary>Lays out other wares than those that lay there.</summary>
    public void Stock()
    {
        var kinds = (SellsBlessings ? RunCharm.Blessings : RunCharm.Mishaps).Except(Descent.Offers.Select(offer => offer.Charm.Type));
        Descent.Offers = [.. kinds.Shuffled(Random).Take(OfferCount).Select(Offer)];
    }

    public void Reroll()
    {
        Need(SellsBlessings);
        Me.Purse.Pay(mushrooms: RerollMushrooms);
        Stock();
    }

    /// <summary>One deal ends the visit.</summary>
    /// <param name="keys">The price that the player has seen.</param>
    public void Trade(DungeonStep merchant, DungeonBuffType ware, int keys)
    {
        var offer = Descent.Offers.Find(offer => offer.Charm.Type == ware && offer.Keys == keys);
        Need(Descent.Step?.Kind == merchant && offer != null);
        if (SellsBlessings) SpendKeys(keys);
        else FindKeys(keys);
        Receive(offer!.Charm);
        Descent.GoOn();
    }

    RunOffer Offer(DungeonBuffType type)
    {
        bool isBig = Chance.Grants(BigPercent);
        bool isDear = type is DungeonBuffType.OneHitWonder or DungeonBuffType.Crowbar or DungeonBuffType.Poisoned or DungeonBuffType.BrokenArmor;
        return new(RunCharm.Of(type, isBig, Gems), IsGenerous ? 0 : (isBig ? BigPrice : SmallPrice) + (isDear ? 1 : 0));
    }
}
