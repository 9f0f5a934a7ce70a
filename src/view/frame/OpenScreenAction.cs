/*
 * Closes PortraitContextMenu before it hands the screen type, arguments, chat choice and position
 * to screenManager, so the order matters if opening fails.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a main screen.</summary>
public sealed class OpenScreenAction<T>(ScreenType screenType, T properties, bool hideChat = true, ScreenPosition position = ScreenPosition.Default)
    : AUIAction where T : class, IScreenProperties
{
    protected override void DoExecute()
    {
        PortraitContextMenu.Close();
        screenManager.OpenScreen(screenType, properties, hideChat, position);
    }
}
