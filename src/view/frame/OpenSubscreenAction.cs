/*
 * Opens the screen under a parent, which is the current screen unless the caller names another,
 * and returns it; running it as a command drops that result.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a screen inside the current one.</summary>
public sealed class OpenSubscreenAction<T>(ScreenType screenType, T properties, ScreenPosition position = ScreenPosition.Default)
    : AUIAction where T : class, IScreenProperties
{
    public AScreen<T>? OpenScreen() => ExecuteWithSubcreenAsParent(screenManager.CurrentScreen);

    /// <summary>
    /// Without a parent nothing opens and the result is null.
    /// </summary>
    public AScreen<T>? ExecuteWithSubcreenAsParent(AScreen? parent) => parent?.OpenSubscreen(screenType, properties, position);

    protected override void DoExecute() => OpenScreen();
}
