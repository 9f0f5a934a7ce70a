namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells the testers of a beta world what they are asked to try.</summary>
public sealed class OpenBetaScenarioDialog : AUIAction
{
    protected override void DoExecute() => new OpenDialogAction(new()
    {
        Title = GameModel.Config.beta_scenario_title,
        Message = VQRichTextHelper.CorrectFullRichText(GameModel.Config.beta_scenario, null),
    }, PopupType.Automatic, hideChat: false).Execute();
}
