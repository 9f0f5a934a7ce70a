namespace KestroGames.Varnquist.View.Screens;

public static class ExpeditionsViewHelper
{
    /// <summary>The tutorial's step for a screen, while the tutorial of expeditions runs.</summary>
    public static ACommand? GetOpenExpeditionsFtaCommand(ScreenType screen, GameModel model) => null; // shell
}
