namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Hears what quests there are, in the tavern: who is elsewhere goes there first.</summary>
public sealed class OpenQuestGiverCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (!screenManager.IsOpen(ScreenType.Tavern))
        {
            new OpenTavernCommand(TavernScreenProperties.WithQuestGiver, forceOpenTavern: false).Execute();
            return;
        }
        var tavern = GameModel.Tavern;
        bool isOver = !tavern.AdventureTimeLeft && tavern.BeerBought >= tavern.MaxBeerAvailable;
        if (GameModel.GameStateMachine.ActionStatus != ActionStatus.None || isOver || tavern.Quests.Length == 0) return;
        new OpenDialogAction<NullScreenProperties>(ScreenType.QuestGiver, NullScreenProperties.Properties).Execute();
    }
}
