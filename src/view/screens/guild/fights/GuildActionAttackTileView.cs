/*
 * Fills the tile by the state of the guild's attack: an offer to order one, a declared raid or
 * attack to join, or an idle notice with the reason. Show first sets the title and picture of an
 * ordinary attack, and the raid then replaces them. The catapult's counter and button are set in
 * every state and lead to a dialog of their own.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The guild's attack or raid, and its catapult.</summary>
public sealed class GuildActionAttackTileView : GuildActionTileView
{
    [Bound] KestroButton secondaryButton = null!;
    [Bound] KestroText mushroomAmountLabel = null!;

    public void OnMushroomCatapultClicked() => GuildViewHelper.Dialog(ScreenType.GuildCatapult).Execute();

    protected override void Show(Guild guild)
    {
        mushroomAmountLabel.Text = $"{guild.CatapultMushrooms}/{Guild.CatapultMushroomsMax}";
        // Closed once the catapult holds its full number of mushrooms.
        secondaryButton.Interactable = guild.CatapultMushrooms < Guild.CatapultMushroomsMax;
        titleText.TextID = "attack";
        backgroundImage.Sprite = GuildHubSprites.Loaded.GuildFight;
        // The one AttackTime serves the raid, the attack and the cooldown.
        string time = guild.FightTime(guild.AttackTime);
        switch (GuildAttackLocaHelper.GetGuildAttackState(guild, Model))
        {
            // Nothing is declared in this state, so the tile offers to order an attack and leads
            // to the dialog for it.
            case GuildAttackState.OwnGuild:
                ShowOffer(Lines(Words("guild_action_no_attack"), Words("order_attack_question").Bold()), "order",
                    () => GuildViewHelper.Dialog(ScreenType.GuildOrderAttack));
                break;
            case GuildAttackState.OwnIsOnRaid:
                titleText.TextID = "raid";
                ShowMonster(guild.NextRaidMonsterIndex);
                MonsterBackgroundSprites.LoadRaidBackground(backgroundImage, guild.NextRaidMonsterIndex, Model, isFight: false);
                ShowDeclared(guild, Lines(GuildLocaHelper.GetNextRaidNameWithProgress(guild).Bold(), time));
                break;
            // The target's name goes in as a link.
            case GuildAttackState.OwnIsAttacking: ShowDeclared(guild, Words("guild_action_attack", time, LinkTo(guild.AttackTargetName))); break;
            case GuildAttackState.MembershipTooShort: ShowIdle(Words("guild_action_membership_too_short"), "join"); break;
            case GuildAttackState.OwnCoolingDown: ShowIdle(Words("guild_action_attack_cooldown", time.Bold()), "join"); break;
            default: ShowIdle(Words("guild_action_no_attack")); break;
        }
    }

    /// <summary>
    /// Raid and attack share this: the info, a line naming who declared it, and whether the player
    /// has joined. Without an own member he counts as not joined. The join command is passed as a
    /// factory, so none is created here.
    /// </summary>
    void ShowDeclared(Guild guild, string info) => ShowMuster(Lines(info, Words("declared_by", GuildLocaHelper.GetAttackDeclarerName(guild))),
        guild.OwnMember is { JoinsAttack: true }, () => new GuildJoinAttackCommand());
}
