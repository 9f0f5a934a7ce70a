namespace KestroGames.Tests;

/// <summary>Base of the tests of the model: the clock stands, and the server has just told the time.</summary>
public abstract class WithModel : Fresh
{
    protected const long Now = 1_000_000_000;

    protected static GameModel Model => GameModelManager.CurrentGameModel;

    protected WithModel()
    {
        Clock.StopAt(new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc));
        Model.Server.LastTimeStamp = Now;
    }
}
