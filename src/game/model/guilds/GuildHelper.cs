/*
 * Decides from the state of the own guild and the player's entry among its members. Both methods
 * give false without a guild or such an entry, since the patterns then do not match.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the own player may do in the fights of the own guild.</summary>
public static class GuildHelper
{
    public static bool CanCurrentlyDeclareGuildFights(GameModel gameModel) =>
        gameModel.Guilds.Own is { AttackTarget: 0, OwnMember: { } own }
        && (own.Rank == GuildRankType.Leader || (own.Rank == GuildRankType.Officier && gameModel.Players.Own.CanGuildAttack));

    public static bool CanCurrentlyJoinAnyGuildFight(GameModel gameModel)
    {
        var player = gameModel.Players.Own;
        if (gameModel.Guilds.Own is not { OwnMember: { } own } guild) return false;
        // A leader passes without the right to attack, but the portal below still asks for it.
        if (!player.CanGuildAttack && own.Rank != GuildRankType.Leader) return false;
        return ((guild.IsAttacking || guild.IsOnRaid) && !own.JoinsAttack)
            || (guild.IsDefending && !own.JoinsDefense)
            || (guild.IsPortalFightNotJoined && player.CanGuildAttack)
            || (guild.PetID > 0 && guild.CanHaveGuildPet && player.CanFightHydraFree);
    }
}
