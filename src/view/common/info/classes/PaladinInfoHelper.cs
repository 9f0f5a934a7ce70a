/*
 * Supplies the numbers in the paladin's info and ability texts, chosen by the slot's Element; an
 * element without a case answers false. The first stance draws its weapon damage and damage
 * reduction from the shared class values, the other two from constants of their own.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells of the three stances.</summary>
public sealed class PaladinInfoHelper : AClassInfoHelper
{
    /// <summary>
    /// Read once when the type is initialized, so a later replacement of PaladinHelper.ClassValues
    /// would not show here.
    /// </summary>
    static readonly ClassValues values = PaladinHelper.ClassValues;

    public override InfoType Type => InfoType.Paladin;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element switch
    {
        1 => Fill(slot, Number(PaladinHelper.StanceChangeChance)),
        3 => Fill(slot, Number(PaladinHelper.MageBonusDamagePercentage)),
        _ => false,
    };

    /// <summary>
    /// The cases form three blocks, one per stance, starting at 1, 7 and 13: first the description,
    /// then block chance, weapon damage and the cap of damage reduction. The damage changes in the
    /// descriptions are fractions and are multiplied by 100, so 0.25 would be shown as 25.
    /// </summary>
    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element switch
    {
        1 => Fill(slot, Number(PaladinHelper.StanceChangeChance)),
        2 => FillValue(slot, Percent(PaladinHelper.DefaultBlockChance)),
        3 => FillValue(slot, GetPercentageFromFactor(values.WeaponDamageFactor)),
        4 => FillValue(slot, Percent(values.DamageReductionMaxPercentage)),
        7 => Fill(slot, Number(PaladinHelper.Stance2BlockChance), Number(PaladinHelper.Stance2DamageHealConversion),
            Number(PaladinHelper.Stance2DamageFactorReduction * 100), Number(PaladinHelper.StanceChangeChance)),
        8 => FillValue(slot, Percent(PaladinHelper.Stance2BlockChance)),
        9 => FillValue(slot, GetPercentageFromFactor(PaladinHelper.Stance2WeaponDamageFactor)),
        10 => FillValue(slot, Percent(PaladinHelper.Stance2DamageReductionMaxPercentage)),
        13 => Fill(slot, Number(PaladinHelper.Stance3DamageFactorIncrease * 100), Number(PaladinHelper.Stance3DamageReductionMaxPercentage),
            Number(PaladinHelper.StanceChangeChance)),
        14 => FillValue(slot, Percent(PaladinHelper.Stance3BlockChance)),
        15 => FillValue(slot, GetPercentageFromFactor(PaladinHelper.Stance3WeaponDamageFactor)),
        16 => FillValue(slot, Percent(PaladinHelper.Stance3DamageReductionMaxPercentage)),
        _ => false,
    };
}
