/*
 * Fills the dialog for the own guild's next raid on opening: names, price, monster and background.
 * The icon and the background take the same monster index, so they belong together. The declare
 * button only passes a request to the inherited Declare.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The next raid, its monster and its price.</summary>
public sealed class GuildDeclareRaidScreen : ADeclarationScreen
{
    [Bound] LocaText infoText = null!;
    [Bound] KestroText raidNameText = null!;
    [Bound] Image raidTargetIcon = null!;
    [Bound] Image raidBackground = null!;
    [Bound] KestroButton declareRaidButton = null!;

    public override ScreenType Type => ScreenType.GuildDeclareRaid;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        infoText.SetValues(GuildLocaHelper.NextRaidName(OwnGuild));
        raidNameText.Text = GuildLocaHelper.GetNextRaidNameWithProgress(OwnGuild);
        declareRaidButton.OfferFor("guild_raid_for", PriceCalculations.GuildRaidPrice);
        MonsterSprites.Load(raidTargetIcon, OwnGuild.NextRaidMonsterIndex);
        MonsterBackgroundSprites.LoadRaidBackground(raidBackground, OwnGuild.NextRaidMonsterIndex, GameModel, isFight: false);
    }

    /// <summary>
    /// The request names no raid; the one shown is merely what OwnGuild held when the dialog
    /// opened.
    /// </summary>
    public void OnDeclareClicked() => Declare(new GroupRaidDeclareRequest());
}
