/*
 * Fills the first text of the third tab through FillLocked while DollUnlock.OneIsFalse() holds;
 * other slots get false and so their normal text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Not everybody has a doll.</summary>
public sealed class OwnCharacterActionsHelper : AInfoHelper
{
    public override InfoType Type => InfoType.CharacterActions;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 2, Element: 0 } && Rulesets.DollUnlock.OneIsFalse() && FillLocked(slot);
}
