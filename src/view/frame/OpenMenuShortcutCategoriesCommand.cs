namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes through the features of a group of the menu, one with each press.</summary>
/// <param name="category">Counted as the menu shows the groups; the event comes first.</param>
public sealed class OpenMenuShortcutCategoriesCommand(int category) : AUIAction
{
    public int Category => category;

    protected override void DoExecute()
    {
        if (PanelManager.Instance?.NavigationPanel is not { } menu || menu.NavigationDefault.MenuCategories.ElementAtOrDefault(category) is not { } group)
            return;
        var sections = group.SubButtonNavigationSections;
        int current = sections.IndexOf(menu.CurrentNavSection);
        if (current < 0)
        {
            NavigationViewHelper.OpenFeature(ANavigationPanel.GetFirstUnlocked(group));
            return;
        }
        for (int step = 1; step <= sections.Count; step++)
        {
            var section = sections[(current - step + sections.Count) % sections.Count];
            if (NavigationDataConfigurator.GetNavigationButtonData(section).ButtonState.HasFlag(NavigationButtonState.Locked)) continue;
            NavigationViewHelper.OpenFeature(section);
            return;
        }
    }
}
