namespace KestroGames.PracticeWorld;

/// <summary>A purchase in the store, filed under its tag for all worlds.</summary>
/// <param name="BonusPercent">As it was when the world first heard of it, however late the payment comes.</param>
sealed record Order(string Buyer, int BonusPercent, bool IsCredited = false)
{
    public static Order Of(Hero me, string tag) => me.Realm.Ledger.Fetch<Order>(tag) ?? new(me.Owner, me.Custom.BonusPercent);
}
