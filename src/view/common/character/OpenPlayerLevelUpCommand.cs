namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Celebrates a new level. Screens that show how it was reached open it themselves when they close.</summary>
public sealed class OpenPlayerLevelUpCommand(SpecialScreenProperties properties)
    : OpenDialogAction<SpecialScreenProperties>(ScreenType.LevelUp, properties, PopupType.Automatic)
{
    public bool ForceOpen { get; init; }

    public override bool CanExecute => base.CanExecute && !DebugPanel.HidesPopups(GameModel)
        && (ForceOpen || (!screenManager.IsOpen(ScreenType.Fight) && !screenManager.IsOpen(ScreenType.ExpeditionsResult)));
}
