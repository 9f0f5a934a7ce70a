namespace KestroGames.Varnquist.View.Components;

/// <summary>A reward that comes alone: its amount says which one it is.</summary>
public abstract class ASingleRewardViewData : ResourceIconViewData
{
    public static long ConvertAmount(long amount) => 1;

    public override string GetRewardAmountText(long amount, bool shorten) => ConvertAmount(amount).ToNumberString();

    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) =>
        base.LocalizeAmount(ConvertAmount(amount), showZero, useSpacingTag);

    /// <summary>Shows the default picture until the right one is there.</summary>
    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        image.Sprite = SpriteProvider.DefaultSprite;
        image.Rect.LocalScale = new(new Vector2(scaleFactor), 0);
    }
}
