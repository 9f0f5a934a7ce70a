namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the goblins, the trolls or the keeper, and what their training costs.</summary>
public sealed class OpenUnderworldUnitDialogCommand(UnderworldUnitType unitType)
    : OpenDialogAction<UnderworldUnitDialogScreenProperties>(ScreenType.UnderworldUnitDialog, new(unitType));
