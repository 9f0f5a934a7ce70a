/*
 * Fills one ability text with the cast rate, the chance of each quality and the shortest and
 * longest duration, in that order.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BardInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Bard;

    protected override bool SetAbilityText(InfoTextSlot slot) => slot.Element == 2 && Fill(slot,
        [
            Number(BardHelper.EffectCastRate), .. BardHelper.QualityLevelChances.Select(chance => Number(chance)), Number(BardHelper.GetMinDuration()),
            Number(BardHelper.GetMaxDuration())
        ]);
}
