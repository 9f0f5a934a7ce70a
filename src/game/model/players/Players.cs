namespace KestroGames.Varnquist.Models;

/// <summary>The own player, and a cache of the players looked at.</summary>
public sealed class Players(GameModel root) : AModel<GameModel>(root)
{
    OwnPlayer? ownPlayer;

    public OwnPlayer Own => ownPlayer ??= OwnPlayer.CreateDefault(Root);

    /// <summary>The player stored last by a look-up.</summary>
    public WorldIdentity? CurrentWorldIdentity { get; set; }

    public Player? CurrentPlayer => CurrentWorldIdentity == null ? null : GetPlayer(CurrentWorldIdentity);

    public Player? GetPlayer(WorldIdentity identity) => default; // shell
    public Player? GetPlayer(long id) => GetPlayer(new WorldIdentity(id, ""));
    public void AddPlayer(WorldIdentity identity, Player player) { } // shell
    public void UpdatePlayer(WorldIdentity identity, Player player) { } // shell
    public bool HasPlayer(long id) => default; // shell
    public void ClearPlayerRequest(long id) { } // shell

    /// <summary>True with a player at hand. Else asks the server and calls back; an old copy may be handed out meanwhile.</summary>
    public bool TryGetPlayer(long id, Action<Player?>? callback, out Player? player, bool dontShowErrors = false, bool invokeWithNullOnError = false,
        bool useUpToDatePlayerData = true, ServerDomainProvider? provider = null)
    {
        player = null;
        return false; // shell
    }

    public bool TryGetPlayer(string name, Action<Player?>? callback, out Player? player, bool invokeWithNullOnError = false, bool alwaysSend = false,
        ServerDomainProvider? provider = null)
    {
        player = null;
        return false; // shell
    }

    public void GetPlayerFromMemoryOrRequest(string playerName, Action<Player?>? callback, bool invokeWithNullOnError = false, bool alwaysSend = false,
        ServerDomainProvider? provider = null) { } // shell

    public override void ResetModel() { } // shell
}
