namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lets the player choose between the easy and the hard way.</summary>
public sealed class OpenCircusSelectionModeScreenCommand(CircusScreenState currentState) : AUIAction
{
    protected override void DoExecute() =>
        new OpenScreenAction<CircusSelectionModeScreenProperties>(ScreenType.CircusSelectionMode, new(currentState)).Execute();
}
