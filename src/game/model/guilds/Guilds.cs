/*
 * Keeps guilds in a list, each under a WorldIdentity, and asks the server when one is absent or
 * too old. The public TryGetGuild overloads build the identity and pass it to the private one,
 * which answers from the list or joins a request that is already running. The guild has to be in
 * the list under the same identity before the callbacks run, since they take it from there and not
 * from the response.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Every guild that was looked at, the own one included.</summary>
public sealed class Guilds(GameModel root) : AModel<GameModel>(root)
{
    readonly List<(WorldIdentity Identity, Guild Guild)> guilds = [];
    readonly Dictionary<WorldIdentity, ARequest> runningGuildRequests = [];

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
        return id >= 1 && TryGetGuild(new WorldIdentity(id, Root.Server.GetOtherWorld(provider)), callback, out guild, provider);
    }

    public bool TryGetGuild(string name, Action<Guild>? callback, out Guild? guild, ServerDomainProvider? provider = null)
    {
        guild = null;
        return !string.IsNullOrEmpty(name) && TryGetGuild(new WorldIdentity(name, Root.Server.GetOtherWorld(provider)), callback, out guild, provider);
    }

    /// <summary>
    /// Find gives a default tuple when nothing matches, so the guild is then null.
    /// </summary>
    public Guild? GetGuild(WorldIdentity identity) => guilds.Find(known => known.Identity.Equals(identity)).Guild;
    public Guild? GetGuild(string name) => GetGuild(new WorldIdentity(name, ""));
    public bool CheckIfGuildIsCached(WorldIdentity identity) => GetGuild(identity) != null;
    public bool CheckIfGuildIsCached(string name) => GetGuild(name) != null;
    /// <summary>
    /// Without a guild the right side is null, and the comparison gives false.
    /// </summary>
    public bool CheckIfGuildIsUpToDate(Guild? guild) => Root.Server.EstimatedServerTime <= guild?.TimeStamp + Guild.RequestRateSeconds;
    /// <summary>
    /// Does not look for an older entry. GetGuild takes the first match, so an old copy must be
    /// removed before a newer one is added.
    /// </summary>
    public void AddGuild(Guild guild, WorldIdentity identity) => guilds.Add((identity, guild));
    public void RemoveGuild(long id) => RemoveGuild(new WorldIdentity(id, ""));

    public void RemoveGuild(WorldIdentity identity)
    {
        if (guilds.FindIndex(known => known.Identity.Equals(identity)) is >= 0 and var place) guilds.RemoveAt(place);
    }

    bool TryGetGuild(WorldIdentity identity, Action<Guild>? callback, out Guild? guild, ServerDomainProvider? provider)
    {
        guild = GetGuild(identity);
        // The own guild is good at any age. For another one that is too old, the old copy stays in
        // the out parameter while the result is false.
        if (guild is { IsOwnGuild: true } || CheckIfGuildIsUpToDate(guild)) return true;
        bool isUnderWay = runningGuildRequests.TryGetValue(identity, out var request);
        request ??= runningGuildRequests[identity] = LookUp(identity, provider);
        // Added before Execute, and also to a request that already runs, so that no answer is
        // missed. After a failed or ignored request the callback is not called.
        request.Ended += response =>
        {
            if (!request.IsIgnored && response is { Success: true } && GetGuild(identity) is { } found) callback?.Invoke(found);
        };
        if (!isUnderWay) request.Execute();
        return false;
    }

    /// <summary>Whoever asks for the same before its end waits for it, too.</summary>
    ARequest LookUp(WorldIdentity identity, ServerDomainProvider? provider)
    {
        ARequest request = identity.World == "" ? new GroupLookAtRequest(identity.ToString()) : new GroupLookAtGlobalHofRequest(identity.ToString());
        if (identity.World != "" && provider != null) request.ServerDomainProvider = provider;
        // As the first handler it runs before the callbacks, so a callback that asks again can
        // start a new request. The comparison keeps a newer request that took the same identity
        // after a reset.
        request.Ended = _ =>
        {
            if (runningGuildRequests.GetValueOrDefault(identity) == request) runningGuildRequests.Remove(identity);
        };
        return request;
    }

    public override void ResetModel()
    {
        // Running requests are only forgotten here, not stopped; the next lookup starts a new one.
        runningGuildRequests.Clear();
        guilds.Clear();
        JoinableGuilds.Clear();
        FightableGuilds.Clear();
        JoinableGuildsLastUpdate = FightableGuildsLastUpdate = 0;
    }
}
