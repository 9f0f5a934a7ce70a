namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the underworld, perhaps with one of its dialogs.</summary>
public sealed class OpenUnderworldCommand(bool openLureDialog, bool openTimeMachine) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (openLureDialog, openTimeMachine); // shell
        Features.Return(NavigationSection.Underworld);
    }
}
