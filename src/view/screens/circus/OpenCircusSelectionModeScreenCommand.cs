namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lets the player choose between the easy and the hard way.</summary>
public sealed class OpenCircusSelectionModeScreenCommand(CircusScreenState state) : AUIAction
{
    protected override void DoExecute()
    {
        _ = state; // shell
        Features.Return(NavigationSection.Circus);
    }
}
