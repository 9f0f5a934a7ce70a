namespace KestroGames.Varnquist.View.Components;

/// <summary>The sign on the doors that says why they stay shut.</summary>
public sealed class LiftNotice : Component
{
    [Bound] LocaText infoBoxTitle = null!;
    [Bound] LocaText infoBoxText = null!;
    [Bound] Image infoBoxIcon = null!;
    [Bound] SceneObject infoBoxButton = null!;

    public void Show(string titleID, string textID, Sprite icon, bool leadsToFinder = false)
    {
        infoBoxTitle.TextID = titleID;
        infoBoxText.TextID = textID;
        infoBoxIcon.Sprite = icon;
        infoBoxButton.Active = leadsToFinder;
        Object.Active = true;
    }

    public void OnShowFindGuildClicked() => new OpenGuildFinderCommand().Execute();
}
