namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the traveling dungeon's next enemy: beside the current screen, or upright in its place.</summary>
public sealed class OpenTravelingDungeonScreenCommand(TravelingDungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute()
    {
        var properties = new PreTravelingDungeonScreenProperties(screenMode);
        if (ScreenManager.IsPortrait) new OpenScreenAction<PreTravelingDungeonScreenProperties>(ScreenType.TravelingDungeon, properties).Execute();
        else new OpenSubscreenAction<PreTravelingDungeonScreenProperties>(ScreenType.TravelingDungeon, properties, ScreenPosition.Right).Execute();
    }
}
