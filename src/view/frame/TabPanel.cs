namespace KestroGames.Varnquist.View.Panels;

/// <summary>Only keeps whether tabs may show.</summary>
public sealed class TabPanel : APanel
{
    public bool Visible { get; set; }

    public override void OnNavigationEnabled(bool enabled, bool allowed) => Visible = enabled;
}
