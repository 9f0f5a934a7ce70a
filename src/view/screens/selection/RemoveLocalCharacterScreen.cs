namespace KestroGames.Varnquist.View.Screens;

/// <summary>Takes a character off this device, and out of his world if the player insists.</summary>
public sealed class RemoveLocalCharacterScreen : RemoveCharacterScreen, IAsksForPassword
{
    /// <summary>A world that keeps asking for another login count must not keep the player waiting for ever.</summary>
    const int MostAttempts = 3;

    /// <summary>Whose last deletion had no answer, and what his world calls him. He may be gone.</summary>
    static (string World, string Name, string NameThere) doubtful;

    int attempts;

    public override ScreenType Type => ScreenType.RemoveLocalCharacterDialog;
    protected override string RecoveryLink => "passwordrecovery";

    /// <summary>What the world calls him that was proved there. Another one may have the name by which this device knows him.</summary>
    string NameThere => GameModel.IsLoggedIntoCharacter() ? GameModel.Players.Own.Name : Character.Name;

    /// <summary>Also the way back from the last question.</summary>
    public override void OnOpenScreen()
    {
        LeaveGame();
        base.OnOpenScreen();
    }

    public override void OnCloseScreen() => LeaveGame();

    public void OnForgotPasswordClicked() => new ForgotPasswordCommand(Character, showForgotDirectly: true).Execute();

    /// <summary>The password was proved by a login, which must not outlive the question.</summary>
    void LeaveGame()
    {
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("removeCharacter:end") { CloseScreens = false }.Execute();
    }

    /// <summary>A guest lives on this device only, so that nothing would be left of him.</summary>
    protected override void ShowInitialScreen()
    {
        const string title = "account_remove_confirmation_title";
        attempts = 0;
        string text = About("account_remove_confirmation_text");
        if (Character.Unsaved)
            Show(title, text + Paragraph + LocaProvider.Localize("character_unvalidated_delete_permanent").MakeRed(), OnDeletionConfirmed, Views.Phrase);
        else Show(title, text, OnRemoveCharacterLocal, Character.SSO == "" ? Views.Checkbox : Views.None);
    }

    void OnRemoveCharacterLocal()
    {
        RemoveCharacterPrefs();
        Show("account_remove_confirmation_title",
            About("character_removed_local") + Paragraph + LocaProvider.Localize("character_reimport"), OnCloseClicked, Views.Result);
    }

    protected override void OnOwnerNamed() =>
        new ImportCharacterAction(GameModel.Server.CurrentServerDomain, Character.Name, Password, sso: null, OnPasswordRefused,
            isCharacterConnect: true, ShowConfirmDeleteScreen).Execute();

    void OnPasswordRefused(Response response)
    {
        response.ErrorHandled = response.ErrorMessage == ErrorLocaHelper.WRONG_PASSWORD;
        if (!response.ErrorHandled) return;
        if ((doubtful.World, doubtful.Name) == (Character.Server, Character.Name)) LookForCharacter(doubtful.NameThere);
        else AskAgain("error_wrong_pass_title", forMail: false);
    }

    protected override void OnDeletionConfirmed()
    {
        attempts++;
        string name = NameThere;
        var isWanted = OpeningRequests.WatchWish();
        new DeleteCharacterAction(Mail, Password, Character, OnDeleted, response => OnRemoveFailure(response, name, isWanted())) { Name = name }.Execute();
    }

    void OnDeleted()
    {
        RemoveCharacterPrefs();
        OnRemoveSuccess();
    }

    /// <param name="name">What the world calls him.</param>
    /// <param name="isWanted">The player still waits. Nothing is deleted once he has thought better of it.</param>
    void OnRemoveFailure(Response response, string name, bool isWanted)
    {
        if (response.ErrorMessage == ErrorHandling.ERROR_SERVER_NOT_AVAILABLE) doubtful = (Character.Server, Character.Name, name);
        if (!Visible || (!isWanted && IsOutdated(response)))
        {
            response.ErrorHandled = true;
            return;
        }
        string error = response.ErrorMessage;
        bool isOutdated = IsOutdated(response) && attempts < MostAttempts;
        response.ErrorHandled = isOutdated || error == ErrorLocaHelper.WRONG_PASSWORD || (!Character.Unsaved && error == "mail is wrong");
        if (isOutdated) OnDeletionConfirmed();
        else if (error == ErrorLocaHelper.WRONG_PASSWORD) LookForCharacter(name);
        else if (response.ErrorHandled) AskAgain("account_rearrange_error_old_mail_is_not_correct_title", forMail: true);
    }

    static bool IsOutdated(Response response) => response.ErrorMessage.Replace('_', ' ') == "login count to low";

    /// <summary>Perhaps the password is right, and he is gone already: only the answer got lost.</summary>
    void LookForCharacter(string name) => new AccountCheckRequest(name)
    {
        Ended = answer =>
        {
            if (!Visible) return;
            if (answer != null) answer.ErrorHandled = true;
            if (answer is { Success: true }) OnDeleted();
            else if (!Character.Unsaved) AskAgain("error_wrong_pass_title", forMail: false);
            else ShowError("error_wrong_pass_title");
        },
    }.Execute();

    static void Forget() => doubtful = default;
}
