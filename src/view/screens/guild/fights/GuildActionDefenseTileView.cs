/*
 * Maps the guild's defence state to one of the base tile's looks. The state comes from
 * GuildAttackLocaHelper. A defence under way goes through ShowMuster, which offers joining or
 * marks it as done, while the other cases end in ShowIdle.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Whether somebody attacks the guild.</summary>
public sealed class GuildActionDefenseTileView : GuildActionTileView
{
    protected override void Show(Guild guild)
    {
        string time = guild.FightTime(guild.DefenseTime);
        switch (GuildAttackLocaHelper.GetGuildDefenseState(guild, Model))
        {
            case GuildDefenseState.OwnIsDefending:
                ShowMuster(Words("guild_action_defense_defend_against", time, LinkTo(guild.DefenseTargetName)),
                    guild.OwnMember is { JoinsDefense: true }, () => new GuildJoinDefenseCommand());
                break;
            // The caption "join" keeps the button visible but greyed; the two idle cases below
            // pass no caption and so show no button.
            case GuildDefenseState.MembershipTooShort: ShowIdle(Words("guild_action_membership_too_short"), "join"); break;
            case GuildDefenseState.OwnCoolingDown: ShowIdle(Lines(Words("guild_action_defense_guild_protected"), Words("protection", time.Bold()))); break;
            default: ShowIdle(Words("guild_action_defense_no_attack")); break;
        }
    }
}
