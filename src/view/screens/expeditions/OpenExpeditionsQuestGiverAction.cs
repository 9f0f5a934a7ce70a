namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Hears what expeditions there are, in the tavern: who is elsewhere goes there first.</summary>
public sealed class OpenExpeditionsQuestGiverAction : AUIAction
{
    protected override void DoExecute()
    {
        if (!OpenQuestGiverCommand.TryReach(GameModel) || GameModel.Expeditions.TavernOptions.Length == 0) return;
        ContentManager.LoadContent(EncounterConfig.ContentIdentifier, new OpenDialogAction<NullScreenProperties>(
            ScreenType.ExpeditionsQuestGiver, NullScreenProperties.Properties, hideChat: false).Execute);
    }
}
