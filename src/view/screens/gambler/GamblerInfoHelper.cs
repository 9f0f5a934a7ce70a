namespace KestroGames.Varnquist.View.Components;

/// <summary>The dice come later than the cups.</summary>
public sealed class GamblerInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Gambler;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 2, Element: 0 } && !Restrictions.HasDiceGame(slot.GameModel) && FillLocked(slot);
}
