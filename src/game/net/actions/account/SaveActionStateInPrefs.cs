/*
 * Writes the present time, the end of the current action and its kind to the own character's
 * stored profile. GetAction works out the last two from the model, so this has to run before the
 * model is reset, as LogoutCommand does.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Notes what the character is doing and until when, so that the character selection can show it.</summary>
public sealed class SaveActionStateInPrefs : AGameAction
{
    protected override void DoExecute()
    {
        var own = GameModel.Players.Own;
        // Without a character, or without a profile for it in this world, nothing is written.
        if (own.ID == 0 || !PlayerPrefHandling.ExistsInPrefs(own.Name, GameModel.Server.CurrentServerDomain)) return;
        int now = UnixTimestamp.UtcSeconds;
        var (action, secondsLeft) = GetAction();
        PlayerPrefHandling.SetCurrentPlayerLastLoginTimeStamp(GameModel, now, savePrefs: false);
        // Keeps an end time, not a duration: at 1000 with 90.7 seconds left it is 1090. No action
        // gives 0.
        PlayerPrefHandling.SetCurrentPlayerActionTimeStamp(GameModel, action == PlayerAction.None ? 0 : now + (int)secondsLeft, savePrefs: false);
        PlayerPrefHandling.SetCurrentPlayerActionType(GameModel, action, savePrefs: true);
    }

    (PlayerAction Action, double SecondsLeft) GetAction()
    {
        var state = GameModel.GameStateMachine;
        var expeditions = GameModel.Expeditions;
        // An expedition without a waiting time falls through to None.
        return state.ActionStatus switch
        {
            ActionStatus.Questing => (PlayerAction.Adventure, state.ActionSecondsLeft),
            ActionStatus.Working => (PlayerAction.Cityguard, state.ActionSecondsLeft),
            ActionStatus.Expeditions when expeditions.ShowWaitTime =>
                (expeditions.IsLastCrossroad ? PlayerAction.ExpeditionEndWait : PlayerAction.ExpeditionHalfTimeWait, expeditions.ActionSecondsLeft),
            _ => (PlayerAction.None, 0),
        };
    }
}
