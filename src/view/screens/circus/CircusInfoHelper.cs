/*
 * Fills tab 1 of the circus help with the ticket generation time and the ticket limit; other tabs
 * yield false.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class CircusInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Circus;

    public override bool SetText(InfoTextSlot slot)
    {
        string most = Circus.MaxTicketAmount.ToNumberString();
        return slot.Tab == 1 && Fill(slot, Circus.TicketGenerationTime.ToNumberString(), most, most);
    }
}
