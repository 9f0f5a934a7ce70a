/*
 * Opens the fortress screen without asking for its attack or time machine, provided that the base
 * class and Restrictions allow it; FromMenu creates it for the fortress section.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the fortress.</summary>
public sealed class OpenFortressCommand : AUIAction
{
    public override bool CanExecute => base.CanExecute && Restrictions.CanBuildFortress(GameModel);

    [Opens(NavigationSection.Fortress)]
    static ACommand FromMenu() => new OpenFortressCommand();

    protected override void DoExecute() =>
        new OpenScreenAction<BuildingScreenProperties>(ScreenType.Fortress, new(OpenAttack: false, OpenTimeMachine: false)).Execute();
}
