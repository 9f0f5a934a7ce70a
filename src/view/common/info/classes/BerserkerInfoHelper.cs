/*
 * Fills two info texts, class bonus and damage reduction, and one ability text that takes two
 * figures: the rage chance first, then the highest rage amount. Other elements there get their
 * normal text.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BerserkerInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Berserker;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element switch
    {
        2 => Fill(slot, BerserkerHelper.ClassBonusPercentage.ToPercentString(signed: false)),
        3 => Fill(slot, Percent(BerserkerHelper.DamageReductionPercentage)),
        _ => false,
    };

    protected override bool SetAbilityText(InfoTextSlot slot) =>
        slot.Element == 2 && Fill(slot, Percent(BerserkerHelper.RageChance), Number(BerserkerHelper.MaxRageAmount));
}
