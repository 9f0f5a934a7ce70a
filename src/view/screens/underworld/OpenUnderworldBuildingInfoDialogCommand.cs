namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the clerk's estimate for a building of the underworld.</summary>
public sealed class OpenUnderworldBuildingInfoDialogCommand(UnderworldBuildingType buildingType, int level)
    : OpenDialogAction<UnderworldBuildingInfoScreenProperties>(ScreenType.UnderworldBuildingInfoDialog, new(buildingType, level));
