namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the screens that show equipment and backpack.</summary>
public abstract class AInventoryScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    /// <summary>In portrait a sheet fills the screen, and leads back to where it was opened from.</summary>
    public override ACommand? AfterCloseClickedAction =>
        (ScreenManager.IsPortrait && this is ICharacterSheet sheet ? VQSourceScreenInfo.GetAfterCloseAction(sheet.SourceScreenInfo) : null)
            ?? base.AfterCloseClickedAction;
}
