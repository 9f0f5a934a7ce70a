/*
 * Opens the task dialog directly when the town is the current screen, and otherwise opens the town
 * with a request to show the tasks. The static methods offer the same action to navigation and to
 * the town's dialogs.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the notice board of the tasks. It stands in the town, so that is opened first.</summary>
public sealed class OpenDailyTaskAction(PopupType popupType)
    : OpenDialogAction<NullScreenProperties>(ScreenType.DailyTasks, NullScreenProperties.Properties, popupType)
{
    /// <summary>
    /// The last condition keeps the board from being opened on top of itself.
    /// </summary>
    public override bool CanExecute => base.CanExecute && !Rulesets.DailyTaskUnlock.OneIsFalse() && screenManager.CurrentDialogType != ScreenType.DailyTasks;

    [Opens(NavigationSection.DailyTasks)]
    static ACommand Open() => new OpenDailyTaskAction(PopupType.UserTriggered);

    [TownDialog(TownDialogType.DailyTasks)]
    static ACommand OfferWhenAsked(GameModel model) => Open();

    [TownDialog(TownDialogType.DailyLoginBonus)]
    static ACommand OfferLoginBonus(GameModel model) => new OpenDailyTaskAction(PopupType.Automatic);

    protected override void DoExecute()
    {
        if (screenManager.CurrentScreenType == ScreenType.Town) base.DoExecute();
        else new OpenTownCommand(openDailyTasks: true).Execute();
    }
}
