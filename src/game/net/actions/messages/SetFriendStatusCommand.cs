/*
 * Changes how the own player stands to another one, given by ID or by name. A name is first
 * resolved to a player through OnFound, while an ID goes straight to Send. After a success the
 * player is looked up again, and only then does friendChangeEvent run.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Makes a player a friend, a stranger or somebody to ignore.</summary>
/// <param name="friendChangeEvent">Once the player's new state is known.</param>
/// <param name="errorEvent">Also after a lost answer.</param>
public sealed class SetFriendStatusCommand(FriendStatus friendStatus, long playerID, string playerName,
    Action? friendChangeEvent, Action? errorEvent) : AGameAction
{
    /// <summary>
    /// The empty name marks a player known by ID.
    /// </summary>
    public SetFriendStatusCommand(FriendStatus friendStatus, long playerID, Action? friendChangeEvent, Action? errorEvent = null)
        : this(friendStatus, playerID, "", friendChangeEvent, errorEvent) { }

    /// <summary>
    /// The ID 0 marks a player known only by name, which makes DoExecute look it up.
    /// </summary>
    public SetFriendStatusCommand(FriendStatus friendStatus, string playerName, Action? friendChangeEvent, Action? errorEvent = null)
        : this(friendStatus, 0, playerName, friendChangeEvent, errorEvent) { }

    protected override void DoExecute()
    {
        var own = GameModel.Players.Own;
        // The own player is turned down before any request, by name in any casing or by ID.
        if (playerName.Equals(own.Name, StringComparison.OrdinalIgnoreCase) || playerID == own.ID) errorEvent?.Invoke();
        else if (playerID != 0) Send(playerID);
        else if (GameModel.Players.TryGetPlayer(playerName, OnFound, out var player, invokeWithNullOnError: true, alwaysSend: true)) OnFound(player);
    }

    void OnFound(Player? player)
    {
        if (player == null) errorEvent?.Invoke();
        else Send(player.ID);
    }

    void Send(long id) => Send(new PlayerFriendSetRequest(id, friendStatus)
    {
        Ended = response =>
        {
            // The success callback waits for the second request to end, whatever its outcome,
            // since the first answer alone is not relied on for the new state.
            if (response is not { Success: true }) errorEvent?.Invoke();
            else new PlayerLookAtRequest(id.ToString(CultureInfo.InvariantCulture)) { Ended = _ => friendChangeEvent?.Invoke() }.Execute();
        },
    });
}
