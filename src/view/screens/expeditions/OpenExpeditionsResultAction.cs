/*
 * Opens the result screen without hiding the chat and hands on whether a level-up is to follow.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows what an expedition brought.</summary>
public sealed class OpenExpeditionsResultAction(bool showLevelUpAfterwards) : AUIAction
{
    protected override void DoExecute() =>
        new OpenScreenAction<ExpeditionsResultProperties>(ScreenType.ExpeditionsResult, new(showLevelUpAfterwards), hideChat: false).Execute();
}
