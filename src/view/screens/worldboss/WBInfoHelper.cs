/*
 * Fills the siege's help texts with the current rules' numbers, chosen by tab and element.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class WBInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.WorldBoss;

    /// <summary>
    /// False means that the slot has no values here; otherwise the result is Fill's.
    /// </summary>
    public override bool SetText(InfoTextSlot slot) => (slot.Tab, slot.Element) switch
    {
        (1, 0) => Fill(slot, WorldBoss.BannerGeneratedAmount.ToNumberString(), WorldBoss.BannerGenerationTimeHours.ToNumberString(),
            WorldBoss.MaxBannerAmount.ToNumberString()),
        (3, 0) => Fill(slot, WorldBoss.CatapultPrice.Amount.ToNumberString(), WorldBoss.MaxCatapultDurationHours.ToNumberString()),
        _ => false,
    };
}
