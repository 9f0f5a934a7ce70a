/*
 * Fills the base tile for the two skills that all members raise together, choosing gold or
 * experience by Skill. SetData in the base runs first and calls Show last, so Show can narrow the
 * button state that the purse has already set.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The treasure or the instructor, whose levels all members add up.</summary>
public sealed class GuildUpgradeSkillTileView : GuildUpgradeTileView
{
    const int MostLevel = 500;

    protected override long OwnLevel => IsTreasure ? Own.GoldSkill : Own.XPSkill;

    protected override (long Coins, long Mushrooms) Price => IsTreasure
        ? (Own.TreasurySkillPriceCoins, Own.TreasurySkillPriceMushrooms)
        : (Own.InstructorSkillPriceCoins, Own.InstructorSkillPriceMushrooms);

    /// <summary>
    /// A question comes up only once the guild has bought 500 levels: at 499 this is null and a
    /// click buys at once.
    /// </summary>
    protected override DialogScreenProperties? Doubt => Guild.BoughtOf(Skill) < MostLevel ? null : new()
    {
        TitelTextID = "guild_skill_maxed_out_already_title",
        Message = $"{LocaProvider.Localize("guild_skill_maxed_out_already_text")}<br><br>{LocaProvider.Localize("costs")} {CostText}",
        OkTextID = "guild_pet_ignore",
    };

    bool IsTreasure => Skill == GroupSkill.Treasure;

    protected override void Show()
    {
        long total = Guild.TotalOf(Skill);
        string bonus = GuildViewHelper.BonusText(total);
        SetUpgradeValues(("guild_upgrade_own_skill", $"{OwnLevel}"), ("guild_upgrade_group_skill", $"{total}"),
            (IsTreasure ? "gold_bonus" : "guild_upgrade_xp_bonus", bonus.MakeGreen()));
        iconTooltip.GetValues = () => [$"{total}".ApplyTooltipStylePlain4(), bonus.ApplyTooltipStylePlain4()];
        // The &= keeps a refusal for lack of money. A member at level 500, a guild without an own
        // member, or a rank of None or Invited switches the button off as well.
        button.Interactable &= OwnLevel < MostLevel && Guild.OwnMember is { Rank: not (GuildRankType.None or GuildRankType.Invited) };
    }
}
