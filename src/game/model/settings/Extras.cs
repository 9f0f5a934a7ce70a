/*
 * Groups the coupon and offer wall settings, both created up front.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Extras
{
    public Coupons coupons = new();
    public Offerwall offerwall = new();
}
