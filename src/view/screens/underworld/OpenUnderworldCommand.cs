/*
 * Opens the underworld's screen if the player has access to it, and hands two flags on in its
 * properties for the lure dialog and the time machine; the menu's entry sets neither.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the underworld, perhaps with one of its dialogs.</summary>
public sealed class OpenUnderworldCommand(bool openLureDialog, bool openTimeMachine) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Restrictions.HasUnderworld(GameModel);

    [Opens(NavigationSection.Underworld)]
    static ACommand FromMenu() => new OpenUnderworldCommand(openLureDialog: false, openTimeMachine: false);

    protected override void DoExecute() =>
        new OpenScreenAction<BuildingScreenProperties>(ScreenType.Underworld, new(openLureDialog, openTimeMachine)).Execute();
}
