/*
 * Fills info slot 2 with MageHelper.PaladinBonusDamagePercentage and answers false for the other
 * slots.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class MageInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Mage;

    protected override bool SetInfoText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, Number(MageHelper.PaladinBonusDamagePercentage));
}
