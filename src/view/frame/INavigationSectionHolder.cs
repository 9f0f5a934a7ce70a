namespace KestroGames.Varnquist.View.Screens;

/// <summary>Something with a place in the navigation menu.</summary>
public interface INavigationSectionHolder
{
    NavigationSection NavigationSection { get; }
}
