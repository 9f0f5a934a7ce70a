namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the journey to a quest; one that is over ends at once, with its fight.</summary>
public sealed class OpenAdventureCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.GameStateMachine.ActionHasEnded) EndJourney(SkipFlag.None, userTriggered: true).Execute();
        else new OpenScreenAction<NullScreenProperties>(ScreenType.Adventure, NullScreenProperties.Properties).Execute();
        new SaveActionStateInPrefs().Execute();
    }

    /// <summary>A journey that cannot end leads back into the tavern, unless he has left it, and the world is asked where the character really is.</summary>
    public static TavernFinishAdventureCommand EndJourney(SkipFlag skipFlag, bool userTriggered)
    {
        var turnIn = new OpenTavernCommand(forceOpenTavern: true).IfStillHere();
        return new(skipFlag, new ExecuteActionAction(() =>
        {
            turnIn.Execute();
            new PollRequest().Execute();
        }), OpenFight(userTriggered));
    }

    public static OpenFightScreenCommand OpenFight(bool userTriggered) =>
        new(FightType.Quest, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = userTriggered };
}
