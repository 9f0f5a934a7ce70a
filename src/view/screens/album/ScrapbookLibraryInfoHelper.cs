/*
 * Fills just one slot of the library's help, element 1 of tab 2; other slots get false.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ScrapbookLibraryInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.ScrapbookLibrary;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 2, Element: 1 } && Fill(slot, "5");
}
