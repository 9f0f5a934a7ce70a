namespace KestroGames.Varnquist.View.Panels;

/// <summary>An entry of the classic menu leads to its features in turn.</summary>
static class ClassicCycle
{
    /// <summary>The next open feature after the current one, or the first; none when all are locked.</summary>
    public static NavigationSection Next(NavigationCategory category, NavigationSection current)
    {
        var sections = category.SubButtonNavigationSections;
        int start = sections.IndexOf(current);
        for (int step = 1; step <= sections.Count; step++)
        {
            var section = sections[(start + step) % sections.Count];
            if (!NavigationDataConfigurator.GetNavigationButtonData(section).ButtonState.HasFlag(NavigationButtonState.Locked)) return section;
        }
        return NavigationSection.None;
    }
}
