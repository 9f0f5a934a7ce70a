/*
 * Asks the server for the address of the account's pages behind a loading screen, then opens it or
 * shows an error.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the account's pages in the browser.</summary>
public sealed class OpenVQHomeAction : AGameAction
{
    /// <summary>For developers: another set of pages.</summary>
    public static string? HomeInstance { get; set; }

    [Opens(NavigationSection.VQHome)]
    static ACommand OpenFromMenu() => new OpenVQHomeAction();

    protected override void DoExecute()
    {
        EventBus.Instance.OnIsLoading(true, "");
        // Taken after the loading screen is raised, so it belongs to this wait.
        var patience = LoadingScreen.Patience;
        new GetVQHomeLinkRequest(HomeInstance)
        {
            Ended = _ =>
            {
                // Once the wait was cancelled, a late answer must neither touch the loading screen
                // nor open a page.
                if (patience.IsCancellationRequested) return;
                EventBus.Instance.OnIsLoading(false, "");
                // A null or empty address leads to the dialog.
                if (GameModel.Server.VQHomeURL is { Length: > 0 } address) Device.OpenAddress(address);
                else new OpenDialogAction(new() { TitelTextID = "raid_name_049", ContentTextID = "error_unknown_error_text" }, PopupType.Automatic).Execute();
            },
        }.Execute();
    }

    public static void Forget() => HomeInstance = null;
}
