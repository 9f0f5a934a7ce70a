/*
 * Brings up the celebration screens by causing their events in an entered game, then waits until
 * the screen is open.
 */
namespace KestroGames.Varnquist.Preview;

static class CelebrationStates
{
    [State("LevelUp", "level 12")]
    static void NewLevel(PlayedClient client)
    {
        // Entering one level lower lets the blessing raise the level to 12 during play.
        client.Enter(level: 11);
        client.Bless("level", 12);
        client.Host.Until(() => ScreenManager.Instance!.IsOpen(ScreenType.LevelUp), what: "the celebration");
    }

    [State("Achievement", "medal")]
    static void Medal(PlayedClient client)
    {
        client.Enter().CloseDialogs();
        EventBus.Instance.OnAchievementUnlocked((int)AchievementType.Globetrotter);
        ScreenManager.Instance!.TryOpenNextPopup(overrideScreenPreference: true);
        client.Host.Until(() => ScreenManager.Instance!.IsOpen(ScreenType.Achievement), what: "the celebration");
    }
}
