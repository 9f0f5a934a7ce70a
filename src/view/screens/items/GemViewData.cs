/*
 * Describes a gem as a reward to whatever shows rewards: name, description, icon and amount. Which
 * gem is meant is decided in TrueIndex, and the text keys, the inline symbol and the sprite go by
 * it, so they agree with one another. It is worked out at each read from the character of the
 * current game model, so nothing here needs refreshing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A gem as reward.</summary>
public sealed class GemViewData : IResourceViewData
{
    const int LegendaryGem = 36;
    const float IconScale = 0.9f;

    /// <summary>The size in the tens, the kind in the units.</summary>
    public int GemIndex { get; init; }
    /// <summary>The kind follows the own character's main attribute.</summary>
    public bool MainAttributeGem { get; init; }
    public RewardType RewardType { get; init; }
    public RewardBoni ApplicableBonuses => RewardBoni.None;
    public SpecialSubEvent SubEventToHighlight => SpecialSubEvent.None;

    /// <summary>
    /// The index is padded to three digits, so 12 gives item_type_15_pic_012.
    /// </summary>
    public string NameTextID => TrueIndex == LegendaryGem ? "legendary_gem" : $"item_type_15_pic_{TrueIndex:000}";
    public string DescriptionTextID => TrueIndex == LegendaryGem ? "exp_legendarygem" : "gem_description";
    public string TextIcon => $"<sprite=\"symbol_gem{TrueIndex}\" index=0>";

    /// <summary>
    /// Adds the kind to the units, so GemIndex must end in 0 when MainAttributeGem is set: 20
    /// becomes 21 for dexterity, 22 for intelligence and stays 20 otherwise.
    /// </summary>
    int TrueIndex => MainAttributeGem ? GemIndex + (GameModelManager.CurrentGameModel.Players.Own.Character.MainAttribute switch
    {
        AttributeType.Dexterity => 1,
        AttributeType.Intelligence => 2,
        _ => 0,
    }) : GemIndex;

    public string GetLocalizedName(long amount) => LocaProvider.Localize(NameTextID, LocaSettings.FirstPart);
    public string GetLocalizedDescription(long amount) => LocaProvider.Localize(DescriptionTextID);

    public void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        SpriteProvider.SetGemSprite(image, TrueIndex);
        image.Rect.LocalScale = new(new Vector2(IconScale * scaleFactor), 0);
    }

    public string GetRewardAmountText(long amount, bool shorten) => shorten ? ResourceLocaHelper.LocalizeAndShorten(amount) : amount.ToNumberString();

    public string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) =>
        ResourceLocaHelper.LocalizeResourceAmount(TextIcon, amount, showZero, useSpacingTag);
}
