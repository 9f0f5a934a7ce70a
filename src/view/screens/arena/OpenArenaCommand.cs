namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the arena.</summary>
public sealed class OpenArenaCommand : AUIAction
{
    protected override void DoExecute() => Features.Return(NavigationSection.Arena); // shell
}
