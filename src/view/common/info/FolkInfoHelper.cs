/*
 * Fills the title of the first tab on the eight folk pages with the name of the companion's folk,
 * taken from the shown player or, if there is none, the own one.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Names the folk in the tab of its page.</summary>
public sealed class FolkInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Folk1;

    /// <summary>
    /// Relies on the eight values lying next to each other in the enum; one put between them would
    /// be served too.
    /// </summary>
    public override bool Serves(InfoType type) => type is >= InfoType.Folk1 and <= InfoType.Folk8;

    public override bool SetText(InfoTextSlot slot)
    {
        // All other texts stay as the page has them.
        if (slot is not { Tab: 0, Element: InfoTabContentID.Title }) return false;
        var folk = PlayerHelper.GetCompanionFolk(slot.Properties.CompanionType, slot.Properties.Player ?? slot.GameModel.Players.Own);
        return Fill(slot, LocaProvider.Localize(CharacterLocaHelper.GetFolkNameSingularTextID(folk)));
    }
}
