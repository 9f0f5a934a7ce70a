namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the arena. The world may offer new opponents first.</summary>
public sealed class OpenArenaCommand : AUIAction
{
    [Opens(NavigationSection.Arena)]
    static ACommand FromMenu() => new OpenArenaCommand();

    protected override void DoExecute() => new PlayerArenaEnemyRequest().SendThenOpen(OnAnswer);

    static void OnAnswer(Response? response)
    {
        if (response is { Success: true }) new OpenScreenAction<NullScreenProperties>(ScreenType.Arena, NullScreenProperties.Properties).Execute();
    }
}
