/*
 * Walks through the portal's conditions from the most basic to the most specific: portal and
 * level, right to fight, completion, and only then the living demon. Show first puts the tile into
 * its locked look, and the later branches replace what differs. ShowDemon handles the open portal
 * and ends in an offer or, after today's fight, in a done state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The portal and the demon who waits behind it.</summary>
public sealed class GuildActionPortalTileView : GuildActionTileView
{
    [Bound] SpriteFrameAnimation portalAnimation = null!;
    [Bound] ProgressBar lifeBar = null!;

    protected override void Show(Guild guild)
    {
        var own = Model.Players.Own;
        var sprites = GuildHubSprites.Loaded;
        // SetData does not know these two parts, so they are switched off here; ShowDemon alone
        // turns them on again.
        lifeBar.Object.Active = portalAnimation.Object.Active = false;
        icon.Enabled = true;
        icon.Sprite = sprites.PortalLocked;
        if (!guild.HasPortal || own.Level < Guild.PortalMinLevel) ShowIdle(Words("guild_action_portal_requirement_level"));
        else if (!own.CanGuildAttack) ShowIdle(Words("guild_action_portal_requirement_membership_duration"));
        else if (guild.PortalCompleted)
        {
            icon.Sprite = sprites.PortalFinished;
            ShowDone(Words("guild_action_portal_complete"), "congratulations");
        }
        else ShowDemon(guild);
    }

    void ShowDemon(Guild guild)
    {
        ShowMonster(guild.CurrentPortalMonsterID);
        ShowLife(lifeBar, guild.PortalEnemyLifePercent);
        portalAnimation.Object.Active = true;
        // The frames are loaded once and kept, since Show runs again with each refresh.
        if (!portalAnimation.HasAnimationSprites) portalAnimation.LoadAnimation(ContentManager.GetContent<AnimatedOverlaySprites>()!.BluePortalFrameSprites);
        string info = Words("portal_act_info", $"{guild.PortalAct}", $"{guild.PortalFloor}", $"{Guild.PortalActMax}", NameOf(guild.CurrentPortalMonsterID));
        if (guild.FoughtPortalToday) ShowDone(info, "until_tomorrow");
        else ShowOffer(info, "guild_action_fight", () => new EnterGuildPortalCommand());
    }
}
