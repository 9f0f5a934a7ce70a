namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the tavern, or to the journey that the character is on.</summary>
/// <param name="forceOpenTavern">The tavern itself, whatever the character is doing.</param>
public sealed class OpenTavernCommand(TavernScreenProperties properties, bool forceOpenTavern) : AUIAction
{
    public OpenTavernCommand(bool forceOpenTavern) : this(TavernScreenProperties.NoPopups, forceOpenTavern) { }

    /// <summary>The tavern has greeted since the login.</summary>
    public static bool HasBeenExecutedThisSession { get; set; }

    [Opens(NavigationSection.Adventure)]
    static ACommand FromMenu() => new OpenTavernCommand(forceOpenTavern: false);

    protected override void DoExecute()
    {
        var status = GameModel.GameStateMachine.ActionStatus;
        if (!forceOpenTavern && status == ActionStatus.Questing) new OpenAdventureCommand().Execute();
        else if (!forceOpenTavern && status == ActionStatus.Expeditions && GameModel.Expeditions.State != ExpeditionState.None)
            new EnterExpeditionsAction().Execute();
        else if (!TryHandleRunningExpedition(GameModel, OpenTavern)) OpenTavern();
    }

    void OpenTavern() => new OpenScreenAction<TavernScreenProperties>(ScreenType.Tavern, properties).Execute();

    /// <summary>Brings an expedition home whose last wait is over. False when there is none.</summary>
    /// <param name="onFinishedResponse">Goes on whatever became of the request.</param>
    public static bool TryHandleRunningExpedition(GameModel gameModel, Action? onFinishedResponse)
    {
        if (gameModel.Expeditions is not { State: ExpeditionState.Waiting, ActionHasEnded: true, IsLastCrossroad: true }) return false;
        new ExpeditionProceedRequest(0).SendThenOpen(_ => onFinishedResponse?.Invoke(), goal: onFinishedResponse?.Method);
        return true;
    }

    static void Forget() => HasBeenExecutedThisSession = false;
}
