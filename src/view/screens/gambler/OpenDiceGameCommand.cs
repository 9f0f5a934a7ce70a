namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the gambler's dice, or to his cups as long as he has none.</summary>
public sealed class OpenDiceGameCommand : AUIAction
{
    protected override void DoExecute()
    {
        var game = Restrictions.HasDiceGame(GameModel) ? ScreenType.DiceGame : ScreenType.ShellGamer;
        new OpenScreenAction<NullScreenProperties>(game, NullScreenProperties.Properties).Execute();
    }
}
