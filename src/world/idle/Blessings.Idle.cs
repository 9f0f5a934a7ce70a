namespace KestroGames.PracticeWorld;

partial class Blessings
{
    const int MostDigits = 170;

    /// <summary>The arena manager earns ten to this power.</summary>
    [Word] void Notes(Hero me, long exponent) => me.Manager.Earn(PowerOfTen(exponent));

    /// <summary>He owns ten to this power.</summary>
    [Word] void Runes(Hero me, long exponent) => me.Manager.Runes = PowerOfTen(exponent);

    /// <summary>The merchant comes, with this type as his first offer.</summary>
    [Word] void IdleMerchant(Hero me, long type) => me.Merchant.Arrive((MerchantItemType)type);

    static double PowerOfTen(long exponent) => Math.Pow(10, Math.Clamp(exponent, 0, MostDigits));
}
