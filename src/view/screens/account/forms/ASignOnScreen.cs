/*
 * Lets the player choose between mail and the sign-on methods and leads the submit button to the
 * right path. Choose stores the method, null for mail, and switches the visible parts; Submit then
 * calls SubmitMail directly, or has BrowserReturn make the method ready before Submit(method) or
 * OnFailure runs. Derived screens say through IsFilledIn when the button may be pressed, and call
 * CheckButtonState whenever that may have changed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the forms that are filled in either by hand or by one of the sign-on methods.</summary>
public abstract class ASignOnScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    [Bound] SSOContainer ssoMethodContainer = null!;
    [Bound] SceneObject mailContainer = null!;
    [Bound] LocaText ssoLoginInfo = null!;
    [Bound] SubmitButtons submitButtons = null!;

    /// <summary>None for mail.</summary>
    protected ASsoMethod? CurrentSSOMethod { get; private set; }

    protected KestroButton SubmitButton => submitButtons.Active;
    protected virtual bool IsCharacterImport => false;

    /// <summary>The form holds what the chosen method needs.</summary>
    protected abstract bool IsFilledIn { get; }

    BrowserReturn Browser => Get<BrowserReturn>()!;

    public override void OnOpenScreen()
    {
        // At later openings the earlier choice stays and OnMethodChanged isn't called, so a
        // derived screen must clear its own fields.
        if (ssoMethodContainer.CurrentSelectedButton != null) return;
        ssoMethodContainer.SetupSsoMethodButtons(Choose, IsCharacterImport);
        ssoMethodContainer.SelectedMethod(SsoAuthenticationMethods.Mail);
    }

    public void OnInputChanged(string text) => CheckButtonState();

    public void OnSubmitClicked()
    {
        Input.Selected = null;
        if (!SubmitButton.Interactable) return;
        Send(SubmitButton, Submit);
    }

    void Submit()
    {
        if (CurrentSSOMethod is not { } method) SubmitMail();
        else Browser.Prepare(method, () => Submit(method), () => OnFailure(method.LocaKey, "connection_error", SsoManager.CancelledTextID(method)));
    }

    protected abstract void SubmitMail();

    /// <param name="method">It is ready.</param>
    protected abstract void Submit(ASsoMethod method);

    /// <inheritdoc cref="VQAccountLoginAction.FailureAction"/>
    protected abstract void OnFailure(string methodKey, string errorTitleKey, string errorTextKey);

    protected virtual void OnMethodChanged() { }

    protected void CheckButtonState() => SubmitButton.Interactable = IsFilledIn;

    void Choose(SsoAuthenticationMethods selected)
    {
        // Called off before the method changes, so that a late answer for the old one can't submit
        // the form under the new one.
        Browser.CallOff();
        var method = CurrentSSOMethod = SsoManager.GetMethod(selected);
        mailContainer.Active = method == null;
        ssoLoginInfo.Object.Active = method != null;
        if (method != null) ssoLoginInfo.SetValues(LocaProvider.Localize(method.LocaKey));
        // Must come before the last two calls: SubmitButton is whichever button is active, and
        // they would otherwise judge the previous method's.
        submitButtons.ShowFor(method);
        OnMethodChanged();
        CheckButtonState();
    }
}
