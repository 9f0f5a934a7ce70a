/*
 * Serves as the common base for rewards and resources that can be described by data alone. The
 * init properties carry type, texts, icon and scale, and the virtual methods turn them into
 * output. Subclasses override only what differs, as GoldViewData does for amounts.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A kind with one icon, one name and plain amounts.</summary>
public class ResourceIconViewData : IResourceViewData
{
    public RewardType RewardType { get; init; }
    public string TextIcon { get; init; } = "";
    public RewardBoni ApplicableBonuses { get; init; }
    public SpecialSubEvent SubEventToHighlight { get; init; }
    public string NameTextID { get; init; } = "";
    public string DescriptionTextID { get; init; } = "";
    /// <summary>
    /// Starts as the default sprite, so a kind without an icon still has something to show.
    /// </summary>
    public Sprite Icon { get; init; } = SpriteProvider.DefaultSprite;
    public float IconScale { get; init; } = 1;

    public virtual string GetLocalizedName(long amount) => TextOf(NameTextID);
    public virtual string GetLocalizedDescription(long amount) => TextOf(DescriptionTextID);

    public virtual void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        image.Sprite = Icon;
        // The kind's own scale is multiplied by the caller's: 0.5 and 2 give 1. Setting it each
        // time also replaces the scale left by a reward shown earlier in the same image.
        image.Rect.LocalScale = new(new Vector2(IconScale * scaleFactor), 0);
    }

    public virtual string GetRewardAmountText(long amount, bool shorten) => shorten ? ResourceLocaHelper.LocalizeAndShorten(amount) : amount.ToNumberString();

    public virtual string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) =>
        ResourceLocaHelper.LocalizeResourceAmount(TextIcon, amount, showZero, useSpacingTag);

    /// <summary>
    /// An empty id means that the kind has no such text, and it is not looked up.
    /// </summary>
    protected static string TextOf(string textID) => textID == "" ? "" : LocaProvider.Localize(textID);
}
