/*
 * Reduces the own guild, the guild being viewed and the player's right to fight to one state for
 * attack and one for defence. In both methods the first matching condition wins, so the order of
 * the checks is the priority of the messages. MayFight decides for both whether the player's
 * membership is too short.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Finds the state that the attack and defence controls of a guild show.</summary>
public static class GuildAttackLocaHelper
{
    public static GuildAttackState GetGuildAttackState(Guild currentGuild, GameModel gameModel)
    {
        // A player without a guild gets the same state as an ordinary member looking at another
        // guild.
        if (gameModel.Guilds.Own is not { } own) return GuildAttackState.OtherNormalMember;
        bool attacking = own.IsAttacking;
        bool isMember = own.OwnMember?.Rank == GuildRankType.Member;
        if (!MayFight(own, gameModel))
        {
            // This comes before the pages are told apart, so a running attack or raid shows the
            // short membership on other guilds' pages too.
            if (attacking || own.IsOnRaid) return GuildAttackState.MembershipTooShort;
            attacking = false;
        }
        // Running actions outrank the cooldown, and the cooldown outranks the rank: an ordinary
        // member sees OwnCoolingDown until it ends, then OwnNormalMember.
        if (currentGuild == own)
            return own.IsOnRaid ? GuildAttackState.OwnIsOnRaid
                : attacking ? GuildAttackState.OwnIsAttacking
                : own.AttackIsCoolingDown ? GuildAttackState.OwnCoolingDown
                : isMember ? GuildAttackState.OwnNormalMember
                : GuildAttackState.OwnGuild;
        if (attacking) return own.AttackTarget == currentGuild.ID ? GuildAttackState.OtherIsAttacked : GuildAttackState.OtherIsAttackedByDifferent;
        return !own.CanFightWith(currentGuild) ? GuildAttackState.OtherCanNotFightWith
            : currentGuild.IsDefending ? GuildAttackState.OtherAlreadyUnderAttack
            : own.AttackIsCoolingDown ? GuildAttackState.OtherCoolingDown
            : currentGuild.IsToYoungToBeAttacked ? GuildAttackState.OtherGuildNew
            : isMember ? GuildAttackState.OtherNormalMember
            : GuildAttackState.OtherGuild;
    }

    public static GuildDefenseState GetGuildDefenseState(Guild currentGuild, GameModel gameModel)
    {
        var own = gameModel.Guilds.Own;
        // A short membership matters only while the guild is defending; otherwise the cooldown or
        // the plain state shows.
        if (own != null && currentGuild == own)
            return own.IsDefending ? MayFight(own, gameModel) ? GuildDefenseState.OwnIsDefending : GuildDefenseState.MembershipTooShort
                : own.DefenseIsCoolingDown ? GuildDefenseState.OwnCoolingDown
                : GuildDefenseState.OwnGuild;
        return own != null && own.DefenseTarget == currentGuild.ID ? GuildDefenseState.OtherDefendingAgainst
            : own?.DefenseIsCoolingDown == true ? GuildDefenseState.OtherCoolingDown
            : currentGuild.IsAttacking ? GuildDefenseState.OtherIsAttacking
            : GuildDefenseState.OtherIsNotAttacking;
    }

    /// <summary>New members have to wait; a leader does not.</summary>
    static bool MayFight(Guild own, GameModel gameModel) => gameModel.Players.Own.CanGuildAttack || own.OwnMember?.Rank == GuildRankType.Leader;
}
