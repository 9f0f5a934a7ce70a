namespace KestroGames.Varnquist.View.Components;

/// <summary>A way of signing in among the account's settings, with a mark for adding or removing it.</summary>
public sealed class SSOSettingsIcon : Component
{
    [Bound] Image ssoIcon = null!;
    [Bound] Image interactionIcon = null!;
    [Bound] KestroButton button = null!;
    [Bound] ToolTip tooltip = null!;

    public Image InteractionIcon => interactionIcon;
    public KestroButton Button => button;
    public SsoAuthenticationMethods Method { get; set; }

    /// <param name="tooltipText">Ready to be shown; empty for none.</param>
    public void Setup(Sprite icon, SsoAuthenticationMethods method, string tooltipText)
    {
        ssoIcon.Sprite = icon;
        Method = method;
        tooltip.Enabled = tooltipText != "";
        tooltip.GetText = () => tooltipText;
    }
}
