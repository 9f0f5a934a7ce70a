/*
 * Fills ability slot 2 with ScoutHelper.EvasionChance and answers false for the other slots.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ScoutInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Scout;

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, Number(ScoutHelper.EvasionChance));
}
