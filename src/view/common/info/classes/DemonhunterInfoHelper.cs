/*
 * Fills one ability text with four revival figures, in this order: chance, life regained, and how
 * much each of the two decreases.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class DemonhunterInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Demonhunter;

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, Percent(DemonhunterHelper.RevivalChance),
        Percent(DemonhunterHelper.RevivalHPRegainPercentage), Percent(DemonhunterHelper.RevivalChanceDecrease),
        Percent(DemonhunterHelper.RevivalHPRegainDecreasePercentage));
}
