/*
 * Turns a circus frame that is already open to another state, and opens the circus in that state
 * when there is no such frame. Ranking, or having no current screen, makes it do nothing.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Turns the open circus to its artists or to their director.</summary>
public sealed class SwitchCircusScreenCommand(CircusScreenState state) : AUIAction
{
    [Opens(NavigationSection.CircusTrash)]
    static ACommand FromArtistsTab() => new SwitchCircusScreenCommand(CircusScreenState.Trash);

    [Opens(NavigationSection.CircusBoss)]
    static ACommand FromDirectorTab() => new SwitchCircusScreenCommand(CircusScreenState.Boss);

    protected override void DoExecute()
    {
        if (state == CircusScreenState.Ranking || screenManager.CurrentScreen is not { } screen) return;
        // The frame can be the current screen itself or a sub screen of it, so both are tried
        // before the circus is opened anew.
        var frame = screen as CircusInteractionFrameScreen ?? screen.GetSubScreen<CircusInteractionFrameScreen>(ScreenType.CircusInteractionFrame);
        if (frame != null) frame.SwitchState(state);
        else CircusHelper.OpenCircus(state);
    }
}
