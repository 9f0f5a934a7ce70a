namespace KestroGames.Varnquist.View.Components;

/// <summary>A text of the help with more to say to whoever points at it.</summary>
public sealed class InfoScreenToolTipText : Component
{
    public KestroText Text => Get<KestroText>()!;
    public ToolTip ToolTip => Get<ToolTip>()!;
}
