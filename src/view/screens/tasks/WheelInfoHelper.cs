namespace KestroGames.Varnquist.View.Components;

/// <summary>The second wheel comes later than the first.</summary>
public sealed class WheelInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Wheel;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 2, Element: 0 } && !Restrictions.HasWheel2(slot.GameModel) && FillLocked(slot);
}
