/*
 * Holds the own player and caches others under a WorldIdentity. The public look-ups answer for the
 * own player directly and send the rest to the private TryGetPlayer, which returns a cached copy
 * or joins or starts a request. LookUp creates that request and attaches its clean-up, after which
 * each asker adds a handler of its own. When the request ends, the clean-up therefore runs before
 * the callbacks read the cache.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The own player, and a cache of the players looked at.</summary>
public sealed class Players(GameModel root) : AModel<GameModel>(root)
{
    const int FreshSeconds = 5;

    readonly List<(WorldIdentity Identity, Player Player)> otherPlayers = [];
    /// <summary>
    /// Found by hash, so a question by name does not join one by id for the same player; both are
    /// then sent.
    /// </summary>
    readonly Dictionary<WorldIdentity, ARequest> runningPlayerRequests = [];
    OwnPlayer? ownPlayer;

    /// <summary>
    /// Created on first use and kept through ResetModel, which resets this same object, so
    /// references to it stay valid.
    /// </summary>
    public OwnPlayer Own => ownPlayer ??= OwnPlayer.CreateDefault(Root);

    /// <summary>The player stored last by a look-up.</summary>
    public WorldIdentity? CurrentWorldIdentity { get; set; }

    public Player? CurrentPlayer => CurrentWorldIdentity == null ? null : GetPlayer(CurrentWorldIdentity);

    /// <summary>
    /// Without a match, Find returns a default tuple whose Player is null, so a miss needs no check
    /// of its own.
    /// </summary>
    public Player? GetPlayer(WorldIdentity identity) => otherPlayers.Find(p => p.Identity.Equals(identity)).Player;
    public Player? GetPlayer(long id) => GetPlayer(new WorldIdentity(id, ""));
    public void AddPlayer(WorldIdentity identity, Player player) => UpdatePlayer(identity, player);

    public void UpdatePlayer(WorldIdentity identity, Player player)
    {
        // The old entry has to go, because GetPlayer returns the first match and would otherwise
        // keep finding it before the new one at the end.
        int known = otherPlayers.FindIndex(p => p.Identity.Equals(identity));
        if (known >= 0) otherPlayers.RemoveAt(known);
        otherPlayers.Add((identity, player));
    }

    public bool HasPlayer(long id) => id == Own.ID || GetPlayer(id) != null;

    public void ClearPlayerRequest(long id)
    {
        var identity = new WorldIdentity(id, "");
        // Reaches only questions asked by id for the current world, as the identity has no name to
        // match. The request is forgotten, not cancelled, and the next question sends a new one.
        // Removing while walking the keys is allowed by the current .NET Dictionary.
        foreach (var running in runningPlayerRequests.Keys.Where(identity.Equals)) runningPlayerRequests.Remove(running);
    }

    /// <summary>True with a player at hand. Else asks the server and calls back; an old copy may be handed out meanwhile.</summary>
    public bool TryGetPlayer(long id, Action<Player?>? callback, out Player? player, bool dontShowErrors = false, bool invokeWithNullOnError = false,
        bool useUpToDatePlayerData = true, ServerDomainProvider? provider = null)
    {
        string world = Root.Server.GetOtherWorld(provider);
        player = Own;
        // A true result leaves the callback uncalled; the caller goes on with the player handed
        // out. The own player counts only without another world, since the same id there can be
        // somebody else.
        return (id == Own.ID && world == "") || TryGetPlayer(new WorldIdentity(id, world), callback, out player,
            dontShowErrors, invokeWithNullOnError, alwaysSend: false, useUpToDatePlayerData, provider);
    }

    /// <param name="alwaysSend">Asks even while the same question is under way.</param>
    public bool TryGetPlayer(string name, Action<Player?>? callback, out Player? player, bool invokeWithNullOnError = false, bool alwaysSend = false,
        ServerDomainProvider? provider = null)
    {
        string world = Root.Server.GetOtherWorld(provider);
        player = Own;
        return (name == Own.Name && world == "") || TryGetPlayer(new WorldIdentity(name, world), callback, out player,
            dontShowErrors: false, invokeWithNullOnError, alwaysSend, useUpToDatePlayerData: true, provider);
    }

    /// <summary>Calls back at once where the player is at hand, else with the answer.</summary>
    public void GetPlayerFromMemoryOrRequest(string playerName, Action<Player?>? callback, bool invokeWithNullOnError = false, bool alwaysSend = false,
        ServerDomainProvider? provider = null)
    {
        Player? player = null;
        // An empty name calls back with null at once and sends nothing, whatever
        // invokeWithNullOnError says.
        if (playerName == "" || TryGetPlayer(playerName, callback, out player, invokeWithNullOnError, alwaysSend, provider)) callback?.Invoke(player);
    }

    bool TryGetPlayer(WorldIdentity identity, Action<Player?>? callback, out Player? player,
        bool dontShowErrors, bool invokeWithNullOnError, bool alwaysSend, bool useUpToDatePlayerData, ServerDomainProvider? provider)
    {
        player = GetPlayer(identity);
        // A copy stamped 100 is good up to server time 105. With useUpToDatePlayerData off, a copy
        // of any age is enough.
        if (player != null && (!useUpToDatePlayerData || Root.Server.EstimatedServerTime <= player.TimeStamp + FreshSeconds)) return true;
        ARequest? request = null;
        bool isUnderWay = !alwaysSend && runningPlayerRequests.TryGetValue(identity, out request);
        // With alwaysSend the new request takes the place of a running one in the dictionary; the
        // older one still answers those who wait for it.
        request ??= runningPlayerRequests[identity] = LookUp(identity, provider);
        // Added with += so that the clean-up and the handlers of earlier askers stay, and before
        // Execute so that no answer is missed.
        request.Ended += response =>
        {
            // An ignored request calls nobody back, not even with null.
            if (request.IsIgnored) return;
            if (response is { Success: true })
            {
                // The world knows a name in any letter case.
                var found = GetPlayer(identity) ?? (identity.Name.Equals(CurrentPlayer?.Name, StringComparison.OrdinalIgnoreCase) ? CurrentPlayer : null);
                // This can still be null after a success, if the answer left nobody under this
                // identity, so callbacks must be ready for it.
                callback?.Invoke(found);
                return;
            }
            if (response != null && (invokeWithNullOnError || dontShowErrors)) response.ErrorHandled = true;
            if (invokeWithNullOnError) callback?.Invoke(null);
        };
        // A joined request has been executed by its first asker and must not be sent twice.
        if (!isUnderWay) request.Execute();
        return false;
    }

    /// <summary>Whoever asks for the same before its end waits for it, too.</summary>
    ARequest LookUp(WorldIdentity identity, ServerDomainProvider? provider)
    {
        ARequest request = identity.World == "" ? new PlayerLookAtRequest(identity.ToString()) : new PlayerLookAtGlobalHofRequest(identity.ToString());
        if (identity.World != "" && provider != null) request.ServerDomainProvider = provider;
        // A plain assignment, so it has to come before any handler is added; later it would wipe
        // them out.
        request.Ended = _ =>
        {
            // Compares first, because a newer request may have taken this place and must stay
            // registered.
            if (runningPlayerRequests.GetValueOrDefault(identity) == request) runningPlayerRequests.Remove(identity);
            // An answer that broke off before the name has brought nobody.
            if (!request.IsIgnored && GetPlayer(identity) is { Name: "" }) otherPlayers.RemoveAll(known => known.Identity.Equals(identity));
        };
        return request;
    }

    public override void ResetModel()
    {
        otherPlayers.Clear();
        CurrentWorldIdentity = null;
        Own.ResetModel();
        runningPlayerRequests.Clear();
    }
}
