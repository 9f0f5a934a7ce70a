/*
 * Fights in a dungeon, as shadow or light, through the flow of AFightCommand, which calls OnFought
 * and OnEnded here to report the result.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightDungeonCommand(DungeonType dungeonType, bool isShadow, int dungeonFloor,
    ACommand<GameModel>? followCommand, Action<Response>? followAction = null)
    : AFightCommand(followCommand, followAction)
{
    protected override IReadOnlyList<string> HeldBack => ResultAndUnlockMessages;
    /// <summary>
    /// Unlike in the base class, a refusal also releases the achievement and the unlocked feature.
    /// </summary>
    protected override IReadOnlyList<string> ReleasedByRefusal => ResultAndUnlockMessages;

    protected override ARequest CreateRequest()
    {
        // Asks for a coin only when no free try is left as the request is built.
        bool useCoin = !GameModel.Dungeons.HasFreeTry;
        return isShadow ? new PlayerShadowBattleRequest(dungeonType, useCoin) : new PlayerDungeonBattleRequest(dungeonType, useCoin);
    }

    protected override void OnFought()
    {
        // Shadow fights, lost fights and other dungeon types do not count.
        if (!isShadow && dungeonType == 0 && GameModel.Battles.CurrentBattle is { Won: true })
            new TrackAttributionCommand("dungeon_first_win").Execute();
    }

    protected override void OnEnded(Response? response)
    {
        if (response is not { Success: true }) return;
        // The floor is reported one lower: 10 becomes 9.
        VQAnalytics.NewProgressionStartEvent(
            isShadow ? "shadow" : "light", dungeonType.ToString(), (dungeonFloor - 1).ToString(CultureInfo.InvariantCulture), GameModel.Players.Own.Level);
    }
}
