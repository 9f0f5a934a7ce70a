/*
 * Leads the player to the screen that fits the expedition's state, or to the tavern when no
 * expedition is under way. DoExecute first ends a rest that is over, then makes sure the encounter
 * config is loaded, and only then opens a screen. The waiting steps, a load or a request, call
 * Execute again when they succeed, so the decision is made anew from the state of that moment.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leads to where the expedition under way stands. A rest that is over is ended first.</summary>
public sealed class EnterExpeditionsAction : AUIAction
{
    [LeadsBack(6)]
    static ACommand? BackToMonster(VQSourceScreenInfo source) =>
        source.SourceScreenType == ScreenType.ExpeditionsMonster ? new EnterExpeditionsAction() : null;

    protected override void DoExecute()
    {
        if (GameModel.GameStateMachine.ActionStatus != ActionStatus.Expeditions) OpenTavern();
        else if (GameModel.Expeditions.ActionHasEnded) EndRest();
        else if (ContentManager.HasContent(EncounterConfig.ContentIdentifier)) TryOpenExpeditionsScreen();
        else ContentManager.LoadContent(EncounterConfig.ContentIdentifier, OnEncountersLoaded);
    }

    static void OpenTavern() => new OpenTavernCommand(forceOpenTavern: true).Execute();

    void OnEncountersLoaded()
    {
        // Checked again because Execute would start the same load once more if the content were
        // still missing.
        if (ContentManager.HasContent(EncounterConfig.ContentIdentifier)) Execute();
    }

    /// <summary>Never twice at once: the second request would choose the next crossroad's left way. After a failure the player asks again.</summary>
    void EndRest()
    {
        if (GameModel.Expeditions.IsLastCrossroad) OpenTavern();
        else if (ARequest.IsNewsMissing) new PollRequest().SendThenOpen(OnRestEnded);
        else new ExpeditionProceedRequest(0).SendThenOpen(OnRestEnded);
    }

    void OnRestEnded(Response? response)
    {
        // A failed or missing answer opens nothing and leaves the player where he is.
        if (response is { Success: true }) Execute();
    }

    void TryOpenExpeditionsScreen()
    {
        // A state without a case here opens no screen.
        switch (GameModel.Expeditions.State)
        {
            case ExpeditionState.Crossroad: new OpenExpeditionsCrossroadAction(CrossroadContext.None).Execute(); break;
            case ExpeditionState.Fight: Open(ScreenType.ExpeditionsMonster); break;
            case ExpeditionState.Halftime: Open(ScreenType.ExpeditionsRewardSelect); break;
            case ExpeditionState.Waiting: Open(ScreenType.ExpeditionsWait); break;
        }

        static void Open(ScreenType type) => new OpenScreenAction<NullScreenProperties>(type, NullScreenProperties.Properties).Execute();
    }
}
