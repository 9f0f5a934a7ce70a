/*
 * Presents a portrait frame as a reward by reading the reward's amount as a FrameType, for the
 * name as well as for the picture.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A portrait frame as reward; the amount is its type.</summary>
public sealed class FrameViewData : ASingleRewardViewData
{
    /// <summary>
    /// A number without a FrameType value counts as None.
    /// </summary>
    static FrameType FrameOf(long amount) => Enum.IsDefined((FrameType)amount) ? (FrameType)amount : FrameType.None;

    public override string GetLocalizedName(long amount) => TextOf(IAPLocaHelper.GetFrameNameLocaKey(FrameOf(amount)));

    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        base.SetRewardIcon(amount, image, scaleFactor);
        var identifier = ContentIdentifierHelper.GetFrameSprite(FrameOf(amount));
        // For None the icon stays as the base class has left it.
        if (FrameOf(amount) != FrameType.None) AssetBundleManager.LoadSprite(identifier.AssetBundle, identifier.AssetName, image);
    }
}
