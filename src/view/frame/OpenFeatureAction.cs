namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens whatever stands behind a section of the navigation menu.</summary>
public sealed class OpenFeatureAction(NavigationSection section, bool byKey = false) : AUIAction
{
    public NavigationSection Section => section;

    protected override void DoExecute() => Features.Open(section, byKey);
}
