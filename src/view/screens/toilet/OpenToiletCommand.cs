/*
 * Opens the toilet screen, at once if it is unlocked, otherwise after a request that turns the
 * key. OnKeyTurned then announces the unlocking if one is pending, or goes straight in.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the toilet, which is unlocked with its key the first time.</summary>
public sealed class OpenToiletCommand : AUIAction
{
    [Opens(NavigationSection.Toilet)]
    static ACommand FromMenu() => new OpenToiletCommand();

    protected override void DoExecute()
    {
        if (screenManager.IsOpen(ScreenType.Toilet) || !Rulesets.ToiletUnlock.AreAllTrue()) return;
        // The response is marked as handled here, and OnKeyTurned ends quietly on a missing or
        // failed one.
        if (GameModel.Tavern.IsToiletUnlocked) Open();
        else new PlayerToiletOpenWithKeyRequest { ResponseAction = response => response.ErrorHandled = true }.SendThenOpen(OnKeyTurned);
    }

    void OnKeyTurned(Response? response)
    {
        if (response is not { Success: true }) return;
        if (GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Toilet) is { } toilet)
            new OpenFeatureUnlockedCommand(toilet.Type, toilet.ID, PopupType.Automatic).Execute();
        else Open();
    }

    static void Open() => new OpenScreenAction<NullScreenProperties>(ScreenType.Toilet, NullScreenProperties.Properties).Execute();
}
