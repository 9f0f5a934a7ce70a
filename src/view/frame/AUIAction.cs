namespace KestroGames.Core.Commands;

/// <summary>Something a user does that opens or changes screens.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected static ScreenManager screenManager => ScreenManager.Instance!;
}
