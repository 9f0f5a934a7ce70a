namespace KestroGames.Varnquist.View.Screens;

/// <param name="FortressScreen">The screen behind the dialog, whose bars the secret depot borrows.</param>
/// <param name="Level">The level that the caller saw; chooses the title and the picture.</param>
public sealed record FortressBuildingInfoScreenProperties(FortressScreen? FortressScreen, BuildingType BuildingType, int Level) : IScreenProperties
{
    public bool IsBuilt => Level > 0;
}
