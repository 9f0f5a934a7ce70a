namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the foreman's estimate for a building.</summary>
public sealed class OpenFortressBuildingInfoDialog(FortressScreen? fortressScreen, BuildingType buildingType, int level)
    : OpenDialogAction<FortressBuildingInfoScreenProperties>(ScreenType.FortressBuildingInfoDialog, new(fortressScreen, buildingType, level));
