/*
 * Runs as a chain of three lookups: a rank from the server, its holder from the ranking, and that
 * player from the player store. Each step either goes on or ends in the failed action, and only
 * Choose reports success.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Finds the next hero to lure: the server names a rank, the ranking knows who holds it.</summary>
/// <param name="failedFollowAction">Whenever nobody is found.</param>
public sealed class UnderworldFindHeroAction(Action? followAction, Action? failedFollowAction) : AGameAction(followAction, failedFollowAction)
{
    const int AskForSomebody = -4;
    const string FoundRank = "arenarank";

    protected override void DoExecute() => Send(new PlayerGetHallOfFameRequest { Rank = AskForSomebody, Ended = OnEnded });

    void OnEnded(Response? response)
    {
        // A null response counts as no rank. LookUp is called here when the entry is at hand, and
        // is otherwise left with TryGetRank as a callback.
        if (response?.HasMessage(FoundRank) != true) ExecuteFailedFollowAction();
        else if (GameModel.Ranking.Hero.TryGetRank(response.Number(FoundRank), LookUp, out var entry)) LookUp(entry);
    }

    void LookUp(HeroRank? entry)
    {
        if (entry == null) ExecuteFailedFollowAction();
        else if (GameModel.Players.TryGetPlayer(entry.PlayerName, Choose, out var player, invokeWithNullOnError: true, alwaysSend: true)) Choose(player);
    }

    void Choose(Player? player)
    {
        if (player == null || player.ID == GameModel.Players.Own.ID)
        {
            ExecuteFailedFollowAction();
            return;
        }
        // Set before the follow action, which can then read the hero from the model.
        GameModel.Underworld.NextHeroToLure = player;
        ExecuteFollowAction();
    }
}
