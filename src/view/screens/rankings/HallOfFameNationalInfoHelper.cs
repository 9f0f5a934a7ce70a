/*
 * Fills the info texts of the national hall of fame by tab and element.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class HallOfFameNationalInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.HallOfFameNational;

    public override bool SetText(InfoTextSlot slot) => (slot.Tab, slot.Element) switch
    {
        (1, 1) => Fill(slot, ArenaInfoHelper.MostHonour.ToString(CultureInfo.InvariantCulture)),
        (2, 0) => !Restrictions.HasHolyGrail(slot.GameModel) && FillLocked(slot),
        _ => false,
    };
}
