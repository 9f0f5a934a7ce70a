namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a screen on top of the current one.</summary>
public sealed class OpenSubscreenPopupAction<T>(ScreenType screenType, T properties, ScreenPosition position = ScreenPosition.Default)
    : AUIAction where T : class, IScreenProperties
{
    public AScreen<T>? OpenScreen() => screenManager.CurrentScreen?.OpenPopup(screenType, properties, position);

    protected override void DoExecute() => OpenScreen();
}
