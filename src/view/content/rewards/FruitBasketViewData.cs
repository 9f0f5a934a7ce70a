namespace KestroGames.Varnquist.View.Components;

/// <summary>A basket holds as many of each fruit as its amount says.</summary>
public sealed class FruitBasketViewData : ResourceIconViewData
{
    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) =>
        amount > 0 || showZero ? ResourceLocaHelper.LocalizeFruitBasket(amount, ", ", useSpacingTag) : "";
}
