/*
 * Starts a fight in the travelling dungeon, telling the server whether the free try is used up.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightPlayerTravelingDungeonCommand(ACommand<GameModel>? followCommand, Action<Response>? followAction = null)
    : AFightCommand(followCommand, followAction)
{
    protected override IReadOnlyList<string> HeldBack => ResultAndUnlockMessages;
    /// <summary>
    /// The same list as HeldBack, so a refusal lets go of everything that was kept waiting.
    /// </summary>
    protected override IReadOnlyList<string> ReleasedByRefusal => ResultAndUnlockMessages;

    protected override ARequest CreateRequest() => new TravelingDungeonBattleRequest(!GameModel.TravelingDungeon.HasFreeTry);
}
