namespace KestroGames.Varnquist.View.Screens;

public static class CircusHelper
{
    public static void OpenCircus(CircusScreenState state)
    {
        _ = state; // shell
        Features.Return(NavigationSection.Circus);
    }
}
