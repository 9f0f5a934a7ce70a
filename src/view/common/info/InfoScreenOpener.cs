namespace KestroGames.Varnquist.View.Components;

/// <summary>Sits on a button that leads to a page of the help.</summary>
public sealed class InfoScreenOpener : Component
{
    public InfoType InfoType { get; set; }

    /// <summary>The one tab that is open first; -1 for none.</summary>
    public int ExpandedTab { get; set; }

    public void OpenInfoScreen() => new OpenInfoCommand(InfoType, PopupType.UserTriggered, ExpandedTab).Execute();
}
