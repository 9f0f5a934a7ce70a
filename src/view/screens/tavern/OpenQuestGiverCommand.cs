namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Hears what quests there are, in the tavern: who is elsewhere goes there first.</summary>
public sealed class OpenQuestGiverCommand : AUIAction
{
    /// <summary>Whether the quest giver is at hand and has something to offer. Who is elsewhere is sent to him.</summary>
    public static bool TryReach(GameModel model)
    {
        if (!screenManager.IsOpen(ScreenType.Tavern))
        {
            new OpenTavernCommand(TavernScreenProperties.WithQuestGiver, forceOpenTavern: false).Execute();
            return false;
        }
        var tavern = model.Tavern;
        return model.GameStateMachine.ActionStatus == ActionStatus.None && (tavern.AdventureTimeLeft || tavern.BeerBought < tavern.MaxBeerAvailable);
    }

    protected override void DoExecute()
    {
        if (!TryReach(GameModel) || GameModel.Tavern.Quests.Length == 0) return;
        new OpenDialogAction<NullScreenProperties>(ScreenType.QuestGiver, NullScreenProperties.Properties).Execute();
    }
}
