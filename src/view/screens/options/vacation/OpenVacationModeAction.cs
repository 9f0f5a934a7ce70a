namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the dialog that begins or ends a holiday.</summary>
public sealed class OpenVacationModeAction(VacationModeScreenMode mode) : AUIAction
{
    protected override void DoExecute() =>
        screenManager.OpenDialog(ScreenType.VacationMode, new VacationModeScreenProperties { Mode = mode }, PopupType.Automatic);
}
