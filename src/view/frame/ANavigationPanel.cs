namespace KestroGames.Varnquist.View.Panels;

/// <summary>The navigation menu.</summary>
public abstract class ANavigationPanel : APanel
{
    /// <summary>The section of the open screen.</summary>
    public virtual NavigationSection CurrentNavSection { get; set; }

    public virtual bool GameNavigationActive { get; set; }

    /// <summary>Seconds until another character of the account has finished; -1 without one.</summary>
    public virtual float OtherAccountActionTimer => -1;

    public override bool OpensWithScene => true;

    public override void OnNavigationEnabled(bool enabled, bool allowed) => GameNavigationActive = enabled && allowed;
}
