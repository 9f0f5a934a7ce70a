namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leads to the wheel of fortune. The second wheel is no news after that.</summary>
public sealed class OpenWheelCommand : AUIAction
{
    [Opens(NavigationSection.Wheel)]
    static ACommand Open() => new OpenWheelCommand();

    protected override void DoExecute()
    {
        new OpenScreenAction<NullScreenProperties>(ScreenType.Wheel, NullScreenProperties.Properties).Execute();
        if (!GameModel.Wheel.UnlockedWheel2) return;
        GameModel.Wheel.UnlockedWheel2 = false;
        GameModel.Wheel.Changed();
    }
}
