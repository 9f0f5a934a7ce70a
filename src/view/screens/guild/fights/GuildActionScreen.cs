/*
 * Hands the same guild to each of the tiles, which then draw themselves through SetData. The own
 * guild and the own player are both followed, because the tiles read both: a changed level or a
 * fight done today alters them as much as guild news does.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Four windows on the guild's fights: attack, defence, portal and hydra.</summary>
public sealed class GuildActionScreen : AGuildScreen<GuildScreenProperties>
{
    [Bound] List<GuildActionTileView> tiles = [];

    public override ScreenType Type => ScreenType.GuildActions;

    public override ContentIdentifier[] PreloadList =>
    [
        .. base.PreloadList,
        ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites)),
    ];

    public override void RegisterEvents()
    {
        Follow(GameModel.Guilds.Own, OnOpenScreen);
        Follow(GameModel.Players.Own, OnOpenScreen);
    }

    public override void OnOpenScreen() => tiles.ForEach(tile => tile.SetData(Properties.Guild));
}
