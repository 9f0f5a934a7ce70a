namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leads to where the expedition under way stands.</summary>
public sealed class EnterExpeditionsAction : AUIAction
{
    protected override void DoExecute() => new OpenTavernCommand(forceOpenTavern: true).Execute();
}
