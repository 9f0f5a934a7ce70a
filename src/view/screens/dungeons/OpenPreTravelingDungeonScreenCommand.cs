/*
 * Checks level, event and login state in turn before opening the traveling dungeon's entrance. The
 * first visit goes through a server request and OnAnswer; later ones go straight to Open.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the traveling dungeon. The server hears of the first visit of each login.</summary>
public sealed class OpenPreTravelingDungeonScreenCommand(TravelingDungeonScreenMode screenMode) : AUIAction
{
    [Opens(NavigationSection.TravelingDungeon)]
    static ACommand FromMenu() => new OpenPreTravelingDungeonScreenCommand(TravelingDungeonScreenMode.Default);

    protected override void DoExecute()
    {
        // The order decides which message is seen: a player below the minimum level hears of the
        // level even when no event is running.
        if (GameModel.Players.Own.Level < TravelingDungeonHelper.MinPlayerLevel)
            IngameEventLocaHelper.ShowLevelTooLowError(TravelingDungeonHelper.MinPlayerLevel);
        else if (!GameModel.TravelingDungeon.IsActive) Refuse();
        else if (GameModel.TravelingDungeon.SendOpenRequestOneTime) Open();
        else new TravelingDungeonOpenRequest().SendThenOpen(OnAnswer);
    }

    /// <summary>Whoever fought as the event ended must not be left in the fight.</summary>
    static void Refuse()
    {
        if (screenManager.CurrentScreenType == ScreenType.Fight) Features.Open(NavigationSection.Town);
        IngameEventLocaHelper.ShowCannotEnterErrorText();
    }

    void OnAnswer(Response? response)
    {
        // A missing or failed answer opens nothing and leaves the flag below unset, so the next
        // try asks the server again.
        if (response is not { Success: true }) return;
        TownViewHelper.HasShownTravelingDungeonOpenReminder = true;
        GameModel.TravelingDungeon.SendOpenRequestOneTime = true;
        Open();
    }

    void Open()
    {
        // At the top progress level the requested mode gives way to Done.
        bool isDone = GameModel.TravelingDungeon.TravelingDungeonProgressLevel == TravelingDungeonHelper.MaxLevel;
        var mode = isDone ? TravelingDungeonScreenMode.Done : screenMode;
        new OpenScreenAction<PreTravelingDungeonScreenProperties>(ScreenType.PreTravelingDungeon, new(mode)).Execute();
    }
}
