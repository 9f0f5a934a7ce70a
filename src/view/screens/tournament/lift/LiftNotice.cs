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
        (infoBoxTitle.TextID, infoBoxText.TextID, infoBoxIcon.Sprite) = (titleID, textID, icon);
        (infoBoxButton.Active, Object.Active) = (leadsToFinder, true);
    }

    public void OnShowFindGuildClicked() => new OpenGuildFinderCommand().Execute();
}
