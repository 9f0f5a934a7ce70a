/*
 * Puts the evasion chance into one ability text; the other ability texts stay normal.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class AssassinInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Assassin;

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot, Number(AssassinHelper.EvasionChance));
}
