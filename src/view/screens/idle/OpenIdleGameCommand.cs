/*
 * Opens the idle game's screen if the base check passes and all rules of ArenaManagerUnlock hold;
 * FromMenu supplies the command for that navigation section.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the arena manager's office.</summary>
public sealed class OpenIdleGameCommand : AUIAction
{
    public override bool CanExecute => base.CanExecute && Rulesets.ArenaManagerUnlock.AreAllTrue();

    [Opens(NavigationSection.IdleGame)]
    static ACommand FromMenu() => new OpenIdleGameCommand();

    protected override void DoExecute() => new OpenScreenAction<NullScreenProperties>(ScreenType.IdleGame, NullScreenProperties.Properties).Execute();
}
