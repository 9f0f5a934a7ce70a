namespace KestroGames.Varnquist.View.Panels;

/// <summary>What a tutorial of small steps is about.</summary>
public enum FtaType { None = 0, Expeditions = 1 }

/// <summary>Leads a new player through a feature in small steps.</summary>
public class FtaPanel : APanel
{
    public FtaType FtaType { get; protected set; }

    /// <summary>Goes on to the next step.</summary>
    public virtual void OnContinueInteraction() { }
}
