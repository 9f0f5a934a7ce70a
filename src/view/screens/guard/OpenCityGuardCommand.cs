namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the city guard. An expedition that is over comes home first.</summary>
public sealed class OpenCityGuardCommand : AUIAction
{
    [Opens(NavigationSection.CityGuards)]
    static ACommand FromMenu() => new OpenCityGuardCommand();

    protected override void DoExecute()
    {
        if (!OpenTavernCommand.TryHandleRunningExpedition(GameModel, Open)) Open();
    }

    static void Open() => new OpenScreenAction<NullScreenProperties>(ScreenType.CityGuard, NullScreenProperties.Properties).Execute();
}
