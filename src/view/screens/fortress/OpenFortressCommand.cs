namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the fortress.</summary>
public sealed class OpenFortressCommand : AUIAction
{
    protected override void DoExecute() => Features.Return(NavigationSection.Fortress); // shell
}
