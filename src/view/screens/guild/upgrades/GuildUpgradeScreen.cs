namespace KestroGames.Varnquist.View.Screens;

/// <summary>Treasure, instructor and pet: what each member can raise with his own money.</summary>
public sealed class GuildUpgradeScreen : AGuildScreen<GuildScreenProperties>
{
    [Bound] List<GuildUpgradeTileView> tiles = [];

    public override ScreenType Type => ScreenType.GuildUpgrades;

    public override void RegisterEvents()
    {
        Follow(GameModel.Guilds.Own, OnOpenScreen);
        Follow(GameModel.Players.Own, OnOpenScreen);
        Follow(GameModel.Ressources, OnOpenScreen);
    }

    public override void OnOpenScreen() => tiles.ForEach(tile => tile.SetData(Properties.Guild));
}
