namespace KestroGames.Varnquist.Models;

/// <summary>Reads the reports of guild fights.</summary>
public sealed class GuildFightBlameMessageParser
{
    public List<GuildFightBlameMessage> BlameMessageParsing(Message message) => []; // shell
    public static bool IsGuildPortalOrPetFight(FightType type) => type is FightType.GuildPortal or FightType.GuildPet;
}
