/*
 * Offers two ways to order an attack. The raid tile is worked out on opening from the guild's
 * progress and the player's level, and leads straight to the declaration dialog. The guild fight
 * first needs a list of targets, which is fetched unless the one at hand is recent enough.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The choice between an attack on another guild and the next raid.</summary>
public sealed class GuildOrderAttackScreen : AGuildScreen<NullScreenProperties>
{
    /// <summary>
    /// In seconds of server time. A list 4 seconds old is opened as it is; one of exactly 5 is
    /// asked for again.
    /// </summary>
    const double FreshSeconds = 5;

    [Bound] KestroButton guildFightButton = null!;
    [Bound] KestroButton raidButton = null!;
    [Bound] Image raidTileIcon = null!;
    [Bound] Image raidIconBackground = null!;
    [Bound] LocaText raidInfoText = null!;

    public override ScreenType Type => ScreenType.GuildOrderAttack;
    public override ACommand? AfterCloseClickedAction => BackToTab(ScreenType.GuildActions);

    public override void OnOpenScreen()
    {
        var guild = OwnGuild;
        bool isTooEarly = GameModel.Players.Own.Level < Restrictions.GuildRaidMinLevel;
        raidButton.Interactable = !guild.AllRaidsCompleted && !isTooEarly;
        MonsterSprites.Load(raidTileIcon, guild.NextRaidMonsterIndex);
        MonsterBackgroundSprites.LoadRaidBackground(raidIconBackground, guild.NextRaidMonsterIndex, GameModel, isFight: false);
        raidTileIcon.ShowInactive(!raidButton.Interactable);
        raidIconBackground.ShowInactive(!raidButton.Interactable);
        // Completion is tested before the level, so a guild that has finished the raids shows that
        // text even to a player below the minimum level.
        raidInfoText.ShowAsItIs(guild.AllRaidsCompleted ? LocaProvider.Localize("guild_raid_all_completed")
            : isTooEarly ? LocaProvider.Localize("guild_raid_level_restriction", $"{Restrictions.GuildRaidMinLevel}")
            : LocaProvider.Localize("guild_raid_info", GuildLocaHelper.NextRaidName(guild), $"{guild.NextRaidLevel}", $"{Guild.RaidMax}"));
    }

    public void OnDeclareRaidClicked() => GuildViewHelper.Dialog(ScreenType.GuildDeclareRaid).Execute();

    public void OnChooseGuildClicked()
    {
        // Wrapped at the click and not in the answer, so that it is bound to the place where the
        // player asked and a late answer need not open a list elsewhere.
        var openList = GuildViewHelper.Dialog(ScreenType.FightableGuilds).IfStillHere();
        if (GameModel.Server.EstimatedServerTime - GameModel.Guilds.FightableGuildsLastUpdate < FreshSeconds) openList.Execute();
        else Send(guildFightButton, new GroupFightableTargetsRequest(), _ => openList.Execute());
    }
}
