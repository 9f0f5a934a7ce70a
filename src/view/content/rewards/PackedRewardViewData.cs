/*
 * Describes rewards that appear only as a line of text. Name, description and amount text are
 * empty and the icon is the default sprite; LocalizeAmount alone unpacks the amount. Subclasses
 * just supply the type, the known sub-kind and the text id.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A reward whose amount holds how many there are and of what: count × 1000 + sub-kind.</summary>
public class PackedRewardViewData(RewardType rewardType, int subKind, string textID) : IResourceViewData
{
    const int SubKinds = 1000;

    public RewardType RewardType => rewardType;
    public string TextIcon => "";
    public RewardBoni ApplicableBonuses => RewardBoni.None;
    public SpecialSubEvent SubEventToHighlight => SpecialSubEvent.None;

    public string GetLocalizedName(long amount) => "";
    public string GetLocalizedDescription(long amount) => "";
    public void SetRewardIcon(long amount, Image image, float scaleFactor) => image.Sprite = SpriteProvider.DefaultSprite;
    public string GetRewardAmountText(long amount, bool shorten) => "";

    /// <summary>
    /// For sub-kind 7, an amount of 3007 gives the text with count 3. 3008 has another sub-kind and
    /// gives an empty string, which callers must expect.
    /// </summary>
    public string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) =>
        amount % SubKinds == subKind ? LocaHelper.Localize(textID, (amount / SubKinds).ToString(CultureInfo.InvariantCulture)) : "";
}
