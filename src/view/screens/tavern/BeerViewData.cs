/*
 * Words an amount of beer through ResourceLocaHelper, whatever showZero and useSpacingTag say.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BeerViewData : ResourceIconViewData
{
    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) => ResourceLocaHelper.LocalizeBeer(amount);
}
