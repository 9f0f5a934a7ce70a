/*
 * Fills only element 2 of tab 1, with the values 10 and 400.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ToiletInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Toilet;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 1, Element: 2 } && Fill(slot, "10", "400");
}
