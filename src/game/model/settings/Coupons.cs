namespace KestroGames.Varnquist.Models;

public sealed class Coupons
{
    /// <summary>Where vouchers are redeemed; without it the shop takes none.</summary>
    public string api = "";
}
