using static KestroGames.Varnquist.Models.MerchantItemType;

namespace KestroGames.PracticeWorld;

/// <summary>The merchant in the manager's hatch. He comes once a day, when the player does, and leaves after eight hours or one sale.</summary>
sealed class Merchant : Part
{
    public const int OfferCount = 3;

    const int Stay = 8 * Balance.Hour, SpeedPrice = 10, GoldPrice = 10, PlatinumPrice = 25;

    static readonly Dictionary<MerchantItemType, (int Days, int Price)> skips = new() { [Jump24Hours] = (1, 5), [Jump3Days] = (3, 12), [Jump7Days] = (7, 25) };

    /// <param name="Price">In mushrooms.</param>
    public sealed record Ware(MerchantItemType Type, int Price);

    /// <summary>They stay when he has left, for a dialog that is still open.</summary>
    public Ware[] Offers { get; set; } = [];

    public long LeavesAt { get; set; }
    public long ReturnsAt { get; set; }

    public bool IsThere => Me.Realm.Now < LeavesAt;

    public override void Review()
    {
        if (Me.Manager.IsOpen && !IsThere && ReturnsAt <= Me.Realm.Now) Arrive();
    }

    /// <param name="first">Is his first offer, unless the manager owns it.</param>
    public void Arrive(MerchantItemType first = None)
    {
        var wares = Enum.GetValues<MerchantItemType>().Select(type => new Ware(type, PriceOf(type))).Where(ware => ware.Price > 0);
        Offers = [.. wares.Shuffled(Me.Realm.Random).OrderBy(ware => ware.Type != first).Take(OfferCount)];
        LeavesAt = Me.Realm.Now + Stay;
        ReturnsAt = Me.Realm.Midnight;
    }

    public void Sell(MerchantItemType type)
    {
        LeavesAt = 0;
        if (skips.TryGetValue(type, out var skip)) Me.Manager.SkipTime(skip.Days * Balance.Day);
        else if (type.IsSpeedUpgrade()) BusinessOf(type).IsFast = true;
        else BusinessOf(type).MoneyUpgrade = BusinessOf(type).MoneyUpgrade == 0 ? Business.Gold : Business.Platinum;
    }

    /// <summary>0 for what is not to be had.</summary>
    int PriceOf(MerchantItemType type) => type == None ? 0
        : skips.TryGetValue(type, out var skip) ? skip.Price
        : type.IsSpeedUpgrade() ? BusinessOf(type).IsFast ? 0 : SpeedPrice
        : BusinessOf(type).MoneyUpgrade switch { 0 => GoldPrice, Business.Gold => PlatinumPrice, _ => 0 };

    Business BusinessOf(MerchantItemType type) => Me.Manager.Businesses[type.BuildingIndex()];
}

partial class Hero
{
    public Merchant Merchant => Part<Merchant>();
}
