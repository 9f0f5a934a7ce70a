/*
 * Fills two columns from the two players in the properties, one call of Show for each side, where
 * the index picks the same side from every bound list. Closing in portrait leads back to the sheet
 * of the right-hand player; in landscape no further command follows.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The own hero and another side by side, where there is no room for two sheets.</summary>
public sealed class CharacterCompareScreen : AVQScreen<CharacterCompareScreenProperties>
{
    /// <summary>Like the other lists: left, then right.</summary>
    [Bound] List<PortraitComponent> portrait = null!;
    [Bound] List<KestroText> heroName = null!;
    [Bound] List<KestroText> levelText = null!;
    [Bound] List<Image> classImage = null!;
    [Bound] List<StatsView> statsView = null!;

    public override ScreenType Type => ScreenType.CharacterCompare;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];

    public override ACommand? AfterCloseClickedAction => ScreenManager.IsLandscape ? null
        : new ShowPlayerCommand(Properties.PlayerRight.Name, ScreenPosition.Left, CharacterScreenMode.Other, sourceScreenInfo: Properties.SourceScreenInfo,
            serverDomainProvider: new CustomServerDomainProvider(Properties.PlayerRight.World));

    public override void OnLocalize()
    {
        Show(0, Properties.PlayerLeft);
        Show(1, Properties.PlayerRight);
    }

    void Show(int side, Player player)
    {
        portrait[side].SetPlayer(player, Type);
        heroName[side].Text = RichText.Escape(player.Name);
        // A level below 1 leaves the text empty instead of showing a number.
        levelText[side].Text = player.Level < 1 ? "" : LocaProvider.Localize("level", player.Level.ToNumberString());
        classImage[side].Object.Active = player.Class != Class.None;
        // Without loaded sprites the image gets null; for a player of no class it has been
        // switched off above.
        classImage[side].Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(player.Class, large: false);
        statsView[side].SetStats(player);
    }
}
