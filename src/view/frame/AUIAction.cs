namespace KestroGames.Varnquist.View.UIActions;

/// <summary>A command of the player that opens or changes something on the screen.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected static ScreenManager screenManager => ScreenManager.Instance!;
}
