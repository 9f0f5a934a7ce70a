/*
 * Supplies the fixed numbers for the expedition info texts: tab and element together choose the
 * values for Fill, and other pairs return false.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ExpeditionsInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Expeditions;

    public override bool SetText(InfoTextSlot slot) => (slot.Tab, slot.Element) switch
    {
        (0 or 2, 0) or (10, 1) => Fill(slot, "10"),
        (4, 1) => Fill(slot, "10", "3", "5", "5", "10"),
        (7, 0) => Fill(slot, "5", "10"),
        (8, 0) => Fill(slot, "5", "3"),
        _ => false,
    };
}
