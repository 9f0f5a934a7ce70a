namespace KestroGames.Varnquist.Models;

/// <summary>Every guild that was looked at, the own one included.</summary>
public sealed class Guilds(GameModel root) : AModel<GameModel>(root)
{
    public List<JoinableGuild> JoinableGuilds { get; } = [];
    public List<BasicGuild> FightableGuilds { get; } = [];
    public double JoinableGuildsLastUpdate { get; set; }
    public double FightableGuildsLastUpdate { get; set; }

    public long OwnGuildID => Root.Players.Own.GuildID;
    public bool HasOwnGuild => OwnGuildID != 0;

    /// <summary>Null without a guild, and until its data have come.</summary>
    public Guild? Own => TryGetGuild(OwnGuildID, null, out var guild) ? guild : null;

    /// <summary>True with a guild at hand. Else asks the server and calls back; an old copy may be handed out meanwhile.</summary>
    public bool TryGetGuild(long id, Action<Guild>? callback, out Guild? guild, ServerDomainProvider? provider = null)
    {
        guild = null;
        return false; // shell
    }

    public bool TryGetGuild(string name, Action<Guild>? callback, out Guild? guild, ServerDomainProvider? provider = null)
    {
        guild = null;
        return false; // shell
    }

    public Guild? GetGuild(WorldIdentity identity) => default; // shell
    public Guild? GetGuild(string name) => GetGuild(new WorldIdentity(name, ""));
    public bool CheckIfGuildIsCached(WorldIdentity identity) => GetGuild(identity) != null;
    public bool CheckIfGuildIsCached(string name) => GetGuild(name) != null;
    public bool CheckIfGuildIsUpToDate(Guild? guild) => default; // shell
    public void AddGuild(Guild guild, WorldIdentity identity) { } // shell
    public void RemoveGuild(long id) => RemoveGuild(new WorldIdentity(id, ""));
    public void RemoveGuild(WorldIdentity identity) { } // shell

    public override void ResetModel() { } // shell
}
