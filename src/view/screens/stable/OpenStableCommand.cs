/*
 * Opens the stable screen, which takes no properties; the attribute on FromMenu ties the command
 * to the stable's navigation section.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the stables.</summary>
public sealed class OpenStableCommand : AUIAction
{
    [Opens(NavigationSection.Stable)]
    static ACommand FromMenu() => new OpenStableCommand();

    protected override void DoExecute() => new OpenScreenAction<NullScreenProperties>(ScreenType.Stable, NullScreenProperties.Properties).Execute();
}
