namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes through the event portal, if anything is behind it.</summary>
public sealed class OpenPortalCommand : AUIAction
{
    protected override void DoExecute()
    {
        var portal = NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events);
        if (portal.EventOverrideSection != NavigationSection.None && portal.UnlockConditions.AreAllTrue())
            NavigationViewHelper.OpenFeature(portal.EventOverrideSection);
    }
}
