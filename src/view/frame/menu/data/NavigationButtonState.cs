namespace KestroGames.Varnquist.View.Panels;

/// <summary>What an entry of the menu has to tell. A locked entry may have news all the same.</summary>
[Flags]
public enum NavigationButtonState
{
    None = 0,
    Locked = 1,
    News = 2,
    Upgrade = 4,
    HasTimer = 8,
    EventOpensSoon = 16,
    EventOpen = 32,
    EventEnding = 64,
}
