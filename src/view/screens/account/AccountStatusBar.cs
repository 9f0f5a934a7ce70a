/*
 * Shows the account name or a login text, with a button that does the opposite of the present
 * state. SetAccountSate fills the display and stores the logout callback, so it has to run before
 * the button is used and again after the state changes.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Whose account is signed in, and the button that signs in or out.</summary>
public sealed class AccountStatusBar : Component
{
    [Bound] KestroText label = null!;
    [Bound] Image icon = null!;
    [Bound] Button button = null!;
    [Bound] ToolTip? buttonTooltip;
    [Bound] LocaText? actionLabel;

    Action? onLogoutSuccess;

    public void SetAccountSate(Action? onLogoutSuccess)
    {
        this.onLogoutSuccess = onLogoutSuccess;
        var account = SsoManager.CurrentVQAccount;
        // The name is escaped because the label reads rich text, where markup in a name would take
        // effect.
        label.Text = account.IsLoggedIn ? RichText.Escape(account.AccountName) : LocaProvider.Localize("vqa_login");
        icon.Sprite = account.IsLoggedIn ? IconProvider.LogoutRed : IconProvider.Login;
        string action = account.IsLoggedIn ? "guest_logout_confirmation_dialog_title" : "nav_login";
        // The tooltip comes first; the label gets the text only without one, and both may be
        // absent.
        if (buttonTooltip != null) buttonTooltip.ToolTipTextID = action;
        else if (actionLabel != null) actionLabel.TextID = action;
    }

    public void OnLoginLogoutButton()
    {
        // The state is read anew on the click, not taken from the display.
        if (SsoManager.CurrentVQAccount.IsLoggedIn) new VQAccountLogoutAction(onLogoutSuccess, null).Execute();
        else OpenLogin(openedFromCharacterSelection: !GameModelManager.CurrentGameModel.IsLoggedIntoCharacter());
    }

    public void SetButtonInteractable(bool isInteractable) => button.Interactable = isInteractable;

    internal static void OpenLogin(bool openedFromCharacterSelection) =>
        new OpenScreenAction<VQAccountLoginScreenProperties>(ScreenType.VQAccountLogin,
            new() { OpenedFromCharacterSelectionScreen = openedFromCharacterSelection }).Execute();
}
