namespace KestroGames.Varnquist.View.UIActions;

/// <summary>A command of the player that opens or changes something on the screen.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected static ScreenManager screenManager => ScreenManager.Instance!;
}

/// <summary>One that carries what a screen is opened with.</summary>
public abstract class AUIAction<T>(T properties) : AUIAction
{
    protected T Properties { get; } = properties;
}
