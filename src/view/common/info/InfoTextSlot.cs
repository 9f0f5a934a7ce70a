namespace KestroGames.Varnquist.View.Components;

/// <summary>A text of the help that waits to be filled, and all that can say with what.</summary>
public sealed record InfoTextSlot(InfoTabContentID ID, InfoTabContent Content, GameModel GameModel, InfoScreenProperties Properties,
    KestroText Text, ToolTip? ToolTip = null)
{
    public int Tab => ID.Tab;
    public int Element => ID.Element;
}
