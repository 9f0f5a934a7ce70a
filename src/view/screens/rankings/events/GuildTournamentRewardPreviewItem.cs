/*
 * Shows one bracket of an event's ranking with what it wins, and marks it when asked to. Setup has
 * to come first: it stores isHighlighted before anything else, since TextColor and SetupBracket
 * read it, then fills the bracket and after it the rewards. OnUpdate moves the stars, the icon and
 * the glint of a highlighted row and does nothing for the others.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A bracket with its rewards. The own one glints and sparkles.</summary>
public sealed class GuildTournamentRewardPreviewItem : Component
{
    [Bound] EventBracketItem bracketItem = null!;
    [Bound] Image highlightBg = null!;
    [Bound] List<Image> rewardIcons = [];
    [Bound] List<KestroText> rewardTexts = [];
    [Bound] List<Image> star = [];
    [Bound] SceneObject rays = null!;

    bool isHighlighted;

    public Color RegularTextColor { get; set; } = Color.White;
    public Color HighlightTextColor { get; set; } = Color.White;

    Color TextColor => isHighlighted ? HighlightTextColor : RegularTextColor;

    public void Setup(EventBracket bracket, EventRankingSprites rankingSprites, EventBracketSprites bracketSprites, bool isHighlighted)
    {
        rays.Active = highlightBg.Object.Active = this.isHighlighted = isHighlighted;
        foreach (var one in star) one.Object.Active = isHighlighted;
        SetupBracket(bracket, rankingSprites, bracketSprites);
        SetupRewards(bracket.Rewards);
        // Comes after SetupBracket, so that the highlight copies the sprite the background has
        // once the bracket is set up.
        highlightBg.Sprite = bracketItem.Background.Sprite;
    }

    void SetupBracket(EventBracket bracket, EventRankingSprites rankingSprites, EventBracketSprites bracketSprites)
    {
        bracketItem.Setup(bracket, EventBracketItem.OutsideList, bracketSprites, rankingSprites);
        // Null takes the material off again, so a row set up anew without highlight loses its
        // glint.
        bracketItem.Icon.Material = isHighlighted ? MaterialProvider.Glint : null;
        bracketItem.Background.Material = isHighlighted ? MaterialProvider.GlintAlternativeUVs : null;
        bracketItem.RankTitleText.Color = TextColor;
    }

    /// <summary>What has no picture is told in one text.</summary>
    void SetupRewards(List<Reward> rewards)
    {
        // All slots start hidden, so a row set up again with fewer rewards keeps none of the old
        // ones.
        foreach (var part in rewardIcons.Concat<Component>(rewardTexts)) part.Object.Active = false;
        // Only the first reward decides: an event followed by others goes into one text, while a
        // list that begins with another type, or an empty one, goes to RewardHelper.SetupRewards.
        if (rewards is [{ Type: RewardType.Event or RewardType.FeatureFlag }, ..])
        {
            rewardTexts[0].Object.Active = true;
            RewardHelper.SetConcatenatedLocalizedAmountText(rewardTexts[0], rewards, TextColor);
        }
        else RewardHelper.SetupRewards(rewardIcons, rewardTexts, rewards, TextColor, shortText: true);
    }

    protected override void OnUpdate()
    {
        if (!isHighlighted) return;
        star.AnimateStars(Time.Wave);
        bracketItem.Icon.Rect.LocalScale = Vector3Helper.Wobble(0);
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
        GlintHelper.UpdateGlintAlternativeUVs(MaterialProvider.GlintAlternativeUVs);
    }
}
