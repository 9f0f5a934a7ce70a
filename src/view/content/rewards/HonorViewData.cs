/*
 * Shows honor like other icon resources, but words its amounts through LocalizeHonor, which gets
 * neither showZero nor the spacing tag.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class HonorViewData : ResourceIconViewData
{
    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) => ResourceLocaHelper.LocalizeHonor(amount);
}
