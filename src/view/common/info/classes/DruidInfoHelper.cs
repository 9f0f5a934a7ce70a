/*
 * Fills the druid's info and ability texts with figures from DruidHelper. The tool tips on the
 * bear's critical hits and the eagle's dive are worked out from the attribute holder, and for the
 * critical chance also from the player's level. Each of these tool tips is set before its text is
 * filled, and elements not named here get their normal text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells of the bear and the eagle; how they hit depends on whom the page is about.</summary>
public sealed class DruidInfoHelper : AClassInfoHelper
{
    /// <summary>With a longer one the damage has no room beside it on an upright screen.</summary>
    const int LongestHeader = 25;

    public override InfoType Type => InfoType.Druid;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element switch
    {
        4 => Fill(slot, Number(DruidHelper.DamageBonusMage)),
        5 => Fill(slot, Number(DruidHelper.DamageBonusDemonHunter)),
        _ => false,
    };

    /// <summary>
    /// The attribute holder is there whenever this runs, as SetText of the base class returns early
    /// without one.
    /// </summary>
    protected override bool SetAbilityText(InfoTextSlot slot)
    {
        switch (slot.Element)
        {
            case 2: return Fill(slot, Number(DruidHelper.NormalFormEvasionChance));
            case 3:
                // The level is the player's, even on a page about a companion; without a player on
                // the page it is the own player's.
                ExplainBear(slot, CharacterLocaHelper.GetBearCriticalHitChance(slot.Properties.AttributeHolder!.Stats.TotalLuck,
                    (slot.Properties.Player ?? slot.GameModel.Players.Own).Character.Level, DruidHelper.BearMaxCriticalHitChanceRage,
                    DruidHelper.BearCriticalHitChanceBonus));
                return FillValue(slot, Percent(DruidHelper.BearMaxCriticalHitChanceRage));
            case 4:
                ExplainBear(slot,
                    CharacterLocaHelper.GetBearCriticalDamage(slot.GameModel, slot.Properties.AttributeHolder!, DruidHelper.BearCriticalHitDamageRage));
                return FillValue(slot, MorePercent(DruidHelper.BearCriticalHitDamageRage));
            case 7: return Fill(slot, Number(DruidHelper.DiveAttackChance));
            case 8: return FillPlaceHolder(slot, Percent(DruidHelper.DiveAttackChance));
            case 9:
                ExplainEagle(slot);
                return FillPlaceHolder(slot, MorePercent(DruidHelper.DiveAttackDamage));
            case 10: return FillPlaceHolder(slot, MorePercent(DruidHelper.DiveIncrease));
            case 11: return FillPlaceHolder(slot, Percent(DruidHelper.DiveMaxChance));
            default: return false;
        }
    }

    static void ExplainBear(InfoTextSlot slot, string text) =>
        InfoScreenHelper.SetTooltip(slot, slot.Content.TooltipHeaderTextID, useTextHeader: false, text, useText: true);

    static void ExplainEagle(InfoTextSlot slot)
    {
        string header = LocaProvider.Localize("dive_attack_damage");
        string text = CharacterLocaHelper.GetDruidDamageWithDiveAttack(DruidHelper.DiveAttackDamageFactor);
        string damage = CharacterLocaHelper.GetDruidEagleDiveDamage(slot.Properties.AttributeHolder!.Stats, DruidHelper.DiveAttackDamageFactor);
        // The damage joins the header, except on an upright screen with a header too long: one of
        // 25 characters still takes it, one of 26 sends it to a line of its own in the body. The
        // length is measured before SetTooltip puts another player's name in front.
        if (ScreenManager.IsPortrait && header.Length > LongestHeader) text += "<br>" + damage.ApplyTooltipStylePlain4();
        else header += " " + damage.ApplyTooltipStylePlain4InHeader();
        InfoScreenHelper.SetTooltip(slot, header, useTextHeader: true, text, useText: true);
    }
}
