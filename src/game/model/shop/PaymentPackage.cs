namespace KestroGames.Varnquist.Models;

/// <summary>A product of the device's store, sold as so many mushrooms.</summary>
/// <param name="CheckoutID">What the game server calls it.</param>
public sealed record PaymentPackage(decimal Price, int Mushrooms, int MushroomsWithBonus, string ProductSKU, string CheckoutID, StoreProduct BillingProduct)
{
    /// <summary>Which of the six names and pictures a package has, from 0.</summary>
    public static int SizeOf(int mushrooms) => mushrooms switch { <= 35 => 0, <= 50 => 1, <= 130 => 2, <= 550 => 3, <= 1350 => 4, _ => 5 };
}
