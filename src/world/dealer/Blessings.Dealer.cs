namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>The store takes the last purchase back, and with it what is left of its mushrooms.</summary>
    [Word]
    void Refund(Hero me, long number)
    {
        me.Purse.Mushrooms = Math.Max(0, me.Purse.Mushrooms - me.Custom.Refundable);
        me.Custom.Refundable = 0;
        me.Custom.Tell("payment_refunded");
    }

    /// <summary>To a moment after midnight at which the black market's new wares are overdue.</summary>
    [Word] void Market(Hero me, long number) => realm.Skip(realm.Midnight + 2 * Balance.Minute - realm.Now);
}
