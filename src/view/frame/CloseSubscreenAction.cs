/*
 * Closes the current screen's subscreen of one type; without a screen, nothing happens.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class CloseSubscreenAction(ScreenType screenType) : AUIAction
{
    protected override void DoExecute() => screenManager.CurrentScreen?.CloseSubscreen(screenType);
}
