namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The tavern's expedition offers; where there are none, its quests.</summary>
public sealed class OpenExpeditionsQuestGiverAction : AUIAction
{
    protected override void DoExecute() => new OpenQuestGiverCommand().Execute();
}
