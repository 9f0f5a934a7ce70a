namespace KestroGames.Varnquist.View.Screens;

/// <summary>Parts with a character. Whatever cannot be undone has to be typed first.</summary>
public abstract class RemoveCharacterScreen : AVQScreen<RemoveCharacterScreenProperties>
{
    /// <summary>What the dialog asks for, beside its text.</summary>
    [Flags]
    protected enum Views
    {
        None = 0,
        /// <summary>Whether the world shall forget the character, too.</summary>
        Checkbox = 1,
        MailAndPassword = 2,
        Phrase = 4,
        /// <summary>There is nothing left to decide.</summary>
        Result = 8,
    }

    const string CharacterDeleteCheck = "DELETE CHARACTER FOREVER";
    protected const string Paragraph = "<br><br>";

    [Bound] LocaText titleText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] CharacterSelectButton card = null!;
    [Bound] SceneObject mailUI = null!;
    [Bound] KestroInputField mailInput = null!;
    [Bound] KestroInputField passwordInput = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] KestroToggle removeFromServerCheckbox = null!;
    [Bound] SceneObject safetyCheck = null!;
    [Bound] KestroInputField safetyCheckInput = null!;
    [Bound] LocaText errorMessage = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] KestroButton cancelButton = null!;

    Action? onOk;
    Views views;
    string currentGameWorld = "";
    bool isInitialView;

    protected PlayerData Character => Properties.SelectedCharacter;
    protected string Mail => mailInput.Text.Trim();
    protected string Password => passwordInput.Text.Trim();

    /// <summary>The phrase still stands there.</summary>
    protected bool IsConfirmed => views.HasFlag(Views.Phrase) && safetyCheckInput.Text == CharacterDeleteCheck;

    /// <summary>The ID of the link to a new password.</summary>
    protected abstract string RecoveryLink { get; }

    public override ContentIdentifier[] PreloadList => CharacterSelectButton.Assets;

    // ---- opening and closing

    /// <summary>Also the way back to the beginning.</summary>
    public override void OnOpenScreen()
    {
        // What was given up may still be under way: it locks only the opening that asked for it.
        okButton.Subject = Opening;
        CharacterWorld.Visit(Character);
        currentGameWorld = AccountTexts.World(Character.Server);
        card.Init(0, Character, _ => { }, _ => { }, isConnectView: false);
        card.Get<CanvasGroup>()!.Interactable = false;
        forgottenPasswordText.Text = AccountTexts.Link(RecoveryLink, "password_recovery_title");
        mailInput.SetSilently("");
        passwordInput.SetSilently("");
        ShowInitialScreen();
        isInitialView = true;
    }

    // ---- views

    protected abstract void ShowInitialScreen();

    protected virtual void ShowMailScreen() =>
        Show("remove_character_permanent_title", About("remove_character_permanent_text"), OnOwnerNamed, Views.MailAndPassword);

    protected void ShowConfirmDeleteScreen() =>
        Show("remove_character_permanent_title", About("remove_character_permanent_text"), OnDeletionConfirmed, Views.Phrase);

    /// <summary>Mail and password have been filled in.</summary>
    protected abstract void OnOwnerNamed();

    protected abstract void OnDeletionConfirmed();

    protected void Show(string titleTextID, string info, Action? ok, Views shown)
    {
        onOk = ok;
        views = shown;
        isInitialView = false;
        titleText.TextID = titleTextID;
        infoText.Text = info;
        removeFromServerCheckbox.Object.Active = shown.HasFlag(Views.Checkbox);
        removeFromServerCheckbox.Set(false, notify: false);
        mailUI.Active = shown.HasFlag(Views.MailAndPassword);
        safetyCheck.Active = shown.HasFlag(Views.Phrase);
        safetyCheckInput.SetSilently("");
        cancelButton.Object.Active = !shown.HasFlag(Views.Result);
        ShowError(shown.HasFlag(Views.Phrase) ? "character_delete_permanent" : "");
        if (shown.HasFlag(Views.Phrase)) safetyCheckInput.Focus();
        else if (shown.HasFlag(Views.MailAndPassword)) mailInput.Focus();
        CheckButton();
    }

    /// <summary>A text that names the character and his world.</summary>
    protected string About(string textID) => LocaProvider.Localize(textID, RichText.Escape(Character.Name).MakeYellow(), currentGameWorld);

    protected void ShowError(string textID)
    {
        errorMessage.TextID = textID;
        errorMessage.Object.Active = textID != "";
    }

    /// <summary>Back to mail and password, of which something was wrong.</summary>
    protected void AskAgain(string errorTextID, bool forMail)
    {
        ShowMailScreen();
        if (forMail) mailInput.SetSilently("");
        passwordInput.SetSilently("");
        ShowError(errorTextID);
        CheckButton();
    }

    protected void CheckButton() => okButton.Interactable = onOk != null
        && (!views.HasFlag(Views.MailAndPassword) || (MailValidator.IsValidMail(Mail) && Password != ""))
        && (!views.HasFlag(Views.Phrase) || IsConfirmed);

    // ---- what the player does

    public void OnOkClicked()
    {
        if (okButton.Interactable) Send(okButton, onOk!);
    }

    public void OnCancelClicked()
    {
        if (isInitialView)
        {
            OnCloseClicked();
            return;
        }
        Opening++; // What was confirmed before no longer counts.
        OnOpenScreen();
    }

    public void OnRemoveFromServerChanged(bool on)
    {
        if (on) ShowMailScreen();
    }

    public void OnInputChanged(string text)
    {
        if (views.HasFlag(Views.MailAndPassword)) ShowError("");
        CheckButton();
    }

    public void OnMailSelected(string text) => SetMailColor(FormInput.Ink);
    public void OnMailEnded(string text) => SetMailColor(MailValidator.IsValidMail(Mail) ? FormInput.Right : FormInput.Wrong);

    void SetMailColor(Color color) => mailInput.TextComponent.Color = color;

    public void OnHideChanged(bool isHidden) => passwordInput.ContentType = isHidden ? ContentType.Password : ContentType.Standard;

    // ---- afterwards

    /// <summary>Whoever has turned to another character by now stays there.</summary>
    protected void OnRemoveSuccess()
    {
        CloseDialog();
        if (screenManager is { CurrentScreenType: ScreenType.PlayerSelect, CurrentDialog: null }) new OpenPlayerSelectAction(userTriggered: true).Execute();
    }

    protected void RemoveCharacterPrefs() => new DeleteCharacterFromPlayersPrefsCommand { PlayerName = Character.Name, Server = Character.Server }.Execute();
}
