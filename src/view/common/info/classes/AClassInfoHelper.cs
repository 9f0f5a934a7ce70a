/*
 * Answers for the texts of a class page: InfoScreenHelper.SetText finds the helper and calls
 * SetText, which fills titles and the value tab itself and hands the info and ability tabs to the
 * hooks of the subclass. False from any of them means that the slot gets its normal text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Fills the page of a class: what it is, what it can do, and its figures.</summary>
public abstract class AClassInfoHelper : AInfoHelper
{
    const int InfoTab = 0, AbilityTab = 1, ValueTab = 2;

    public override bool SetText(InfoTextSlot slot)
    {
        // Nobody has a class before the first login.
        if (slot.Properties.AttributeHolder is not { } holder || !ClassValues.TryGet(holder.Class, out var values)) return false;
        // Stands before the switch, so that a title reads as the class name on whatever tab it is.
        if (slot.Element == InfoTabContentID.Title) return Fill(slot, CharacterLocaHelper.LocalizeClassName(holder.Class));
        return slot.Tab switch
        {
            InfoTab => SetInfoText(slot),
            AbilityTab => SetAbilityText(slot),
            ValueTab => SetValueText(slot, values),
            _ => false,
        };
    }

    /// <summary>
    /// A subclass overrides only the tabs that it has figures for; false leaves the text to
    /// SetTextNormally.
    /// </summary>
    protected virtual bool SetInfoText(InfoTextSlot slot) => false;
    protected virtual bool SetAbilityText(InfoTextSlot slot) => false;

    static bool SetValueText(InfoTextSlot slot, ClassValues values) => slot.Element switch
    {
        0 => FillValue(slot, CharacterLocaHelper.LocalizeWeaponClassType(values.WeaponClass)),
        1 => FillValue(slot, GetPercentageFromFactor(values.WeaponDamageFactor)),
        2 => FillValue(slot, CharacterLocaHelper.LocalizeArmorClassType(values.ArmorClass)),
        3 => FillValue(slot, GetPercentageFromFactor(values.DamageReductionFactor)),
        4 => FillValue(slot, Number(values.LifeMultiplier)),
        5 => FillValue(slot, Percent(values.DamageReductionMaxPercentage)),
        _ => false,
    };

    // ---- figures without decimals that say nothing

    protected static string Number(float value) => value.ToNumberStringOptionalDecimals();
    protected static string Percent(float value) => value.ToPercentStringOptionalDecimals(signed: false);
    /// <summary>
    /// Leaves signed at its default, where Percent turns it off.
    /// </summary>
    protected static string MorePercent(float value) => value.ToPercentStringOptionalDecimals();
}
