/*
 * Plays through the forms for registering, signing in, importing and connecting heroes, changing
 * mails and passwords, and deleting an account. The tests are chains of calls on one client, and a
 * chain's order is the order in which the player acts. Letters and the questions of other services
 * lie over the game as a PracticeSheet, to be answered or closed before the form goes on. The
 * tests with EveryFault get a command and a fault, run the critical step through Suffer and repeat
 * it by hand where it did not get through. Results are read from the current account, the heroes
 * on the device and what the fields show.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.RegistryPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The account's forms against the practice account service.</summary>
public class RegistryTests : WithClient
{
    const string Confirm = "practice_letter_confirm", NewMail = "new@example.com", Phrase = "DELETE VQ ACCOUNT FOREVER";

    public RegistryTests() => client = new();

    /// <summary>
    /// Asks the manager each time, so a check after a sign-in or a deletion sees the account of
    /// that moment.
    /// </summary>
    static VQAccount Account => SsoManager.CurrentVQAccount;
    static string[] DeviceHeroes => [.. PlayerPrefHandling.Local.GetCharacters().Select(hero => hero.Name)];
    /// <summary>
    /// Takes the last line of the letter on top: "Hello\nSecret1" gives "Secret1". The letter must
    /// still be open, and a line break at its end would give an empty password.
    /// </summary>
    static string LetterPassword => PracticeSheet.Top!.Find("contentText")!.Get<RichText>()!.PlainText.Split('\n')[^1];

    static string Typed(string field) => Find(field).Get<KestroInputField>()!.Text;

    [Fact]
    public void A_hero_registers_confirms_resets_the_password_and_is_paid_for_joining()
    {
        client.Enter().FillRegistration().Submit();
        // Closes the letter without confirming the mail, which is why the right password is
        // refused further down.
        client.Host.Press(Key.Escape);
        Assert.True(PracticeSheet.Top == null && IsShown("emailValidationUI"));

        // Types without clicking a field first, so the form has to open with the focus on the
        // account's name.
        client.Press("toLoginButton").Host.Type("t");
        Assert.Equal("t", Typed("accountNameInput"));
        client.FillSignIn(Password).Submit();
        Assert.False(Account.IsLoggedIn);
        // The refused sign-in must have brought another letter, for the first was closed. Its
        // confirmation comes before the password is reset.
        client.Press("okButton").Press(Confirm).Follow("vqapasswordrecovery").Fill("mailInput", Mail).Press("okButton");
        // Has to be read before Return closes the letter.
        string password = LetterPassword;
        client.Host.Press(Key.Return);
        Assert.Null(PracticeSheet.Top);
        client.Press("okButton").FillSignIn(Password).Submit();
        // The old password no longer works. The name stays in the form, and only the password has
        // to be typed again.
        Assert.Equal((ScreenType.None, AccountName, ""), (Dialog, Typed("accountNameInput"), Typed("passwordInput")));

        client.FillSignIn(password).Submit().Await(ScreenType.VQAccountCharacterConnect);
        // Read before the hero is connected, so that the reward can be told from what he had.
        long mushrooms = Model.Ressources.Mushrooms;
        client.Fill("passwordInput", PlayedClient.Password).Press("addButton");
        // The first press only asks for a confirmation, and the button stays dead until the toggle
        // is set.
        Assert.False(CanClick("addButton"));
        client.Press("confirmationToggle").Press("addButton").Press("okButton").Await(ScreenType.Town);
        Assert.Equal(mushrooms + 15, Model.Ressources.Mushrooms);
        Assert.True(ACharacterPlayerPrefHandling.CurrentCharacterData!.ConnectedToVQAccount);
        // Once connected, the hero belongs to the account and is no longer listed among those of
        // the device, though he goes on playing.
        Assert.Empty(DeviceHeroes);
    }

    [Fact]
    public void The_heirloom_is_imported_once_also_by_the_password_of_a_letter()
    {
        client.OpenImport().Fill("characterNameInput", "Nobody").Fill("passwordInput", HeirloomPassword);
        // The name is checked while it is typed, so an unknown one blocks the button before
        // anything is submitted.
        Assert.False(CanClick("plainButton"));
        client.Fill("characterNameInput", Heirloom).Follow("passwordrecovery").Fill("mailInput", "wendelin@example.com").Press("okButton");
        string password = LetterPassword;
        // Submits again without filling in the password. The old one must be refused once the
        // letter is confirmed.
        client.Press(Confirm).Press("okButton").Submit();
        Assert.Equal("Wrong password", TextOf("errorMessage"));
        client.Fill("passwordInput", password).Settle().Submit().Await(ScreenType.PlayerSelect);
        Assert.Equal([Heirloom], DeviceHeroes);
        // The same hero with the right password: now only his being on the device already can stop
        // the import.
        client.OpenImport().Fill("characterNameInput", Heirloom).Fill("passwordInput", password).Submit();
        Assert.Contains("already", TextOf("errorMessage"));
    }

    [Fact]
    public void The_game_services_offer_their_heroes_who_then_play_without_a_password()
    {
        client.OpenImport().Choose(SsoAuthenticationMethods.GooglePlayGames).Submit().Press("cancel").Press("okButton");
        // The permission is given here, but the choice of heroes is cancelled, so nobody may be
        // imported.
        client.Submit().Press("practice_allow").Press("toggle").Press("cancelButton");
        Assert.Equal((ScreenType.None, 0), (Dialog, DeviceHeroes.Length));
        // The service does not ask for its permission again: it holds although the first choice
        // was cancelled.
        client.Submit().Press("toggle").Press("okButton").Await(ScreenType.PlayerSelect);
        Assert.Equal(["Aunt Brunhild", "Cousin Pip"], DeviceHeroes);
        // Both heroes are on the device by now, so the service has nobody left to offer.
        client.OpenImport().Submit();
        Assert.Equal("Nobody found", TextOf("titleText"));

        var aunt = PlayerPrefHandling.Local.GetCharacters()[0];
        // The login is given no world, so the hero's own has to be set before it.
        Model.Server.SetCurrentServerDomain(aunt.Server);
        new LoginCommand(aunt.Name, "", sso: aunt.SSO).Execute();
        client.Await(ScreenType.Town).CloseDialogs();
        new SsoDisconnectAccountAction(aunt.Name, aunt.PlayerID, aunt.SSO, aunt.Server).Execute();
        client.Settle().Press("okButton");
        // Read from the profile taken before the login, so the disconnection has to change that
        // very object.
        Assert.Equal("", aunt.SSO);
    }

    [Fact]
    public void An_account_is_made_and_deleted_by_a_browser_that_never_takes_the_focus()
    {
        // Fetches the page but tells the game nothing when it is done, so the game has to find out
        // by itself that the sign-in was successful.
        Device.OpenAddress = page => Web.Send(new(page), _ => { });
        // No account belongs to the service yet, so the first try ends in a dialog. The second
        // gives a name and makes one.
        client.Follow("vqalogin").Choose(SsoAuthenticationMethods.Google).Submit().Await(ScreenType.Dialog).Press("okButton");
        client.Choose(SsoAuthenticationMethods.Google).Fill("accountNameInput", AccountName).Submit();
        Assert.True(Account.IsLoggedIn && IsShown("ssoSuccessUI"));
        // The account has no password, so the deletion asks only for the checkbox and the phrase.
        client.OpenDeletion().Press("deleteAccountCheckbox").Fill("safetyCheckInput", Phrase).Press("okButton");
        Assert.Equal((false, "Account deleted"), (Account.IsLoggedIn, TextOf("titleText")));
    }

    [Fact]
    public void The_social_network_is_added_only_with_all_its_permissions()
    {
        // Set before the method is made, so that it starts on what it takes for a phone.
        Device.IsPhone = true;
        SsoManager.InitializeNewMethod(new SsoFacebook(), null);
        // Without the permission for the mail the method must not be added, not even in part.
        client.SignIn().OpenChange(ChangeAccountMode.AddSSOAccount, SsoAuthenticationMethods.Facebook).Submit().Press("practice_deny_mail");
        Assert.DoesNotContain(SsoAuthenticationMethods.Facebook, Account.UsedMethods);
        client.Press("okButton").Submit().Press("practice_allow");
        Assert.Contains(SsoAuthenticationMethods.Facebook, Account.UsedMethods);
    }

    [Fact]
    public void A_new_address_waits_for_its_letter_and_the_old_one_proves_a_deletion_meanwhile()
    {
        client.SignIn().OpenChange(ChangeAccountMode.ChangeMailAccount).Fill("mailInput", NewMail).Fill("mailRepeatInput", NewMail)
            .Fill("passwordInput", PlayedClient.Password).Submit().Press("practice_letter_later");
        // Until the letter is confirmed the account keeps its old address, and only the status
        // tells of the new one.
        Assert.Equal((VQAccountMailStatus.NotValidatedNewMail, Mail), (Account.MailStatus, Account.Mail));
        // A wrong password gets past the first page and is found out only after the phrase. The
        // form then goes back with the mail kept, the password emptied and the button dead.
        client.OpenDeletion().Press("deleteAccountCheckbox").Fill("mailInput", Mail).Fill("passwordInput", "nonsense").Press("okButton")
            .Fill("safetyCheckInput", Phrase).Press("okButton");
        Assert.Equal((Mail, "", false), (Typed("mailInput"), Typed("passwordInput"), CanClick("okButton")));
        client.Fill("passwordInput", PlayedClient.Password).Press("okButton").Fill("safetyCheckInput", Phrase).Press("okButton");
        Assert.False(Account.IsLoggedIn);
    }

    [Fact]
    public void A_letter_is_sent_once_whatever_is_typed_meanwhile()
    {
        client.Follow("vqapasswordrecovery").Fill("mailInput", "stranger@example.com");
        // Keeps the answer away long enough to type while the request is under way.
        client.World.Control.Fail("json/reset-password", FaultKind.Late, number: 4000);
        client.Host.Click(Find("okButton"));
        client.Host.Click(Find("mailInput"));
        client.Host.Type("m");
        // A changed text would normally wake the button. Here it must not, or a second letter
        // could be asked for before the first answer.
        Assert.False(CanClick("okButton"));
        client.Host.Until(() => IsShown("errorMessageText"), what: "the refusal");
        // After the refusal the form is free again, and another address can be sent.
        client.Fill("mailInput", Mail);
        Assert.True(CanClick("okButton"));
    }

    [Fact]
    public void A_hero_of_the_device_is_offered_to_the_account_once()
    {
        client.Enter().SignIn();
        // The first click on the hero brings the offer to connect him. The test leaves it
        // unanswered, and the second click must lead straight to the town.
        foreach (var expected in (ScreenType[])[ScreenType.VQAccountCharacterConnect, ScreenType.Town])
        {
            client.Visit(NavigationSection.CharacterSelect).CloseDialogs().Press("localButton");
            client.Click(OnTop.Object.GetAllBelow<CharacterSelectButton>().First().Object);
            client.Settle();
            Assert.Equal(expected, Screen);
        }
    }

    [Theory]
    [InlineData("passwordButton", ScreenType.ChangeAccount)]
    [InlineData("deleteAccountButton", ScreenType.VQAccountDelete)]
    public void The_options_lead_to_the_forms(string button, ScreenType form)
    {
        client.Enter().SignIn().OpenOptions(SettingsTab.Account).Reach(button);
        client.Settle();
        Assert.Equal(form, Dialog);
    }

    [Fact]
    public void The_fifth_wrong_password_locks_the_account_for_a_while()
    {
        client.FillRegistration().Submit().Press(Confirm).Press("toLoginButton");
        // Four wrong passwords are only refused; with the fifth comes the dialog that is checked
        // next.
        for (int tries = 0; tries < 5; tries++) client.FillSignIn("Nonsense1").Submit();
        Assert.Equal(ScreenType.Dialog, Dialog);
        client.Press("okButton").Await(ScreenType.Feedback).CloseDialogs();

        // The right password is tried only after the lock has run out, and must then work without
        // any other step.
        client.Wait(seconds: 600);
        client.FillSignIn(Password).Submit();
        Assert.True(Account.IsLoggedIn);
    }

    [Fact]
    public void The_game_services_without_an_account_offer_the_import_or_one_to_which_a_mail_is_added()
    {
        // Nobody is known to the service yet. The import that is offered is declined here, so that
        // the next try can make an account instead.
        client.Follow("vqalogin").Choose(SsoAuthenticationMethods.GooglePlayGames).Submit().Press("practice_allow").Press("cancelButton");
        client.Choose(SsoAuthenticationMethods.GooglePlayGames).Fill("accountNameInput", AccountName).Submit().CloseDialogs();

        client.OpenOptions(SettingsTab.Account).Reach("mailButton");
        // An account made by a service has no password so far, so one is set together with the
        // mail.
        client.Settle().Fill("mailInput", Mail).Fill("mailRepeatInput", Mail).Fill("passwordInput", Password).Fill("passwordRepeatInput", Password)
            .Submit().Press("practice_letter_later").Press("okButton");
        Assert.Equal(VQAccountMailStatus.NotValidatedMail, Account.MailStatus);
        client.Reach("resendButton");
        client.Settle().Press(Confirm).Press("okButton");
        Assert.Equal(VQAccountMailStatus.ValidatedMail, Account.MailStatus);

        // The service can be taken away now because mail and password are left to sign in with.
        client.OpenChange(ChangeAccountMode.RemoveSSOAccount).Fill("passwordInput", Password).Submit();
        Assert.DoesNotContain(SsoAuthenticationMethods.GooglePlayGames, Account.UsedMethods);
    }

    [Fact]
    public void A_hero_changes_his_own_mail_and_no_password_reaches_the_log()
    {
        using var log = new StringWriter();
        var console = Console.Error;
        // Catches what the game logs. The finally below puts the console back even if a step
        // throws, so that later tests do not write into a closed writer.
        Console.SetError(log);
        Log.On = true;
        try
        {
            // This form takes the old address first and the new one second, unlike the account's
            // form, where both fields get the new one.
            client.Enter().SignIn().OpenChange(ChangeAccountMode.ChangeMailCharacter).Fill("mailInput", Mail).Fill("mailRepeatInput", NewMail)
                .Fill("passwordInput", PlayedClient.Password).Submit();
        }
        finally
        {
            Console.SetError(console);
        }
        Assert.Contains(NewMail, TextOf("contentText"));
        // Proves that the request was logged at all. On an empty log the two checks after it would
        // pass without meaning anything.
        Assert.Contains("AccountMailChange", log.ToString());
        Assert.DoesNotContain(PlayedClient.Password, log.ToString());
        Assert.DoesNotContain(Account.Credentials.Secret, log.ToString());
    }

    [Theory, EveryFault("json/login")]
    public void A_sign_in_that_went_wrong_is_sent_again_as_it_was_typed(string command, FaultKind fault)
    {
        client.FillRegistration().Submit().Press(Confirm).Press("toLoginButton").FillSignIn(Password);
        Suffer(command, fault, () => client.Submit());
        // A late answer still arrives and signs in. After the other faults the form is sent again
        // without filling it in, so it must have kept the name and the password.
        if (fault != FaultKind.Late) client.Submit();
        Assert.True(Account.IsLoggedIn);
    }

    [Theory, EveryFault("json/client/delete")]
    public void A_deletion_that_went_wrong_ends_or_can_be_finished(string command, FaultKind fault)
    {
        client.SignIn().OpenDeletion().Press("deleteAccountCheckbox").Fill("mailInput", Mail).Fill("passwordInput", PlayedClient.Password).Press("okButton")
            .Fill("safetyCheckInput", Phrase);
        Suffer(command, fault, () => client.Press("okButton"));
        // If the form is still open, the deletion did not get through, and the phrase alone must
        // be enough to finish it. Otherwise the account is gone already.
        if (Dialog == ScreenType.VQAccountDelete) client.Fill("safetyCheckInput", Phrase).Press("okButton");
        Assert.False(Account.IsLoggedIn);
    }

    [Theory, EveryFault("AccountCheck", "AccountLogin")]
    public void An_import_that_went_wrong_can_be_tried_again(string command, FaultKind fault)
    {
        client.OpenImport().Fill("passwordInput", HeirloomPassword);
        // The name is typed within Suffer because typing it already sends a check, which the fault
        // may have to hit.
        Suffer(command, fault, () => client.Fill("characterNameInput", Heirloom).Submit());
        if (Screen == ScreenType.CharacterImport) client.Fill("characterNameInput", Heirloom).Submit();
        Assert.Equal([Heirloom], DeviceHeroes);
    }

    [Theory, EveryFault("json/signup")]
    public void A_registration_that_went_wrong_is_sent_again_as_it_was_typed(string command, FaultKind fault)
    {
        client.FillRegistration();
        Suffer(command, fault, () => client.Submit());
        // A letter on top means that the service took the registration. It lies over the dialog,
        // so it has to go before the dialog's button can be pressed.
        if (PracticeSheet.Top != null) client.Press("practice_letter_later");
        if (fault != FaultKind.Late) client.Press("dialogOkButton").Submit();
        // The second sending must end like a first one, even if the account was already made and
        // only the answer was lost.
        Assert.True(IsShown("emailValidationUI"));
    }

    [Fact]
    public void Who_brings_the_last_hero_sees_the_account_and_begins_the_next_one_on_another_world()
    {
        client.Enter().SignIn();
        string world = Model.Server.CurrentServerDomain;
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Await(ScreenType.PlayerSelect).Press("connectCharactersButton");
        // Single also requires that just one hero is on offer here: none or two would throw.
        client.Click(OnTop.Object.GetAllBelow<CharacterSelectButton>().Single(card => card.Object.ActiveInHierarchy).Object);
        client.Await(ScreenType.VQAccountCharacterConnect).Fill("passwordInput", PlayedClient.Password).Press("addButton");
        // The form may ask for the confirmation first. The toggle is set only if the first press
        // was not enough.
        if (!IsShown("successUI")) client.Press("confirmationToggle").Press("addButton");
        client.Press("okButton").Await(ScreenType.PlayerSelect).Press("newCharacterButton").Await(ScreenType.RegisterSelectClassScreen);
        // The last hero already lives on this world, so the creation has to choose another.
        Assert.NotEqual(world, Model.Server.CurrentServerDomain);
    }

    [Theory, EveryFault("AccountLogin", "VQAccountCharAdd")]
    public void A_connection_that_went_wrong_pays_once(string command, FaultKind fault)
    {
        client.Enter().SignIn();
        ACharacterPlayerPrefHandling.CurrentCharacterData!.Unsaved = true;
        long mushrooms = Model.Ressources.Mushrooms;
        // The toggle is set beforehand, so that a single press sends the request and meets the
        // fault.
        client.OpenConnect().Press("confirmationToggle");
        Suffer(command, fault, () => client.Press("addButton"));
        // Pressed again only if the first try did not end well. If the hero was connected and just
        // the answer went missing, this must succeed without a second reward.
        if (!IsShown("successUI")) client.Press("addButton");
        Assert.True(IsShown("successUI"));
        // Fetches the state from the world once more, so that a reward paid twice would show in
        // the exact sum below.
        client.Do(new PollRequest());
        Assert.Equal(mushrooms + 15, Model.Ressources.Mushrooms);
    }

    /// <summary>No world was asked, so nobody has to leave it.</summary>
    [Fact]
    public void A_hero_plays_on_when_a_service_of_others_does_not_prove_him_to_the_account()
    {
        client.Enter().SignIn();
        PlayerPrefHandling.Local.SetCurrentPlayerSSO(Model, "steam", savePrefs: true);
        // The question of the service is cancelled before the world hears of the connection. The
        // form stays usable and shows no error.
        client.OpenConnect().Press("confirmationToggle").Press("addButton").Press("cancelButton");
        Assert.Equal((true, true, ""), (Model.IsLoggedIntoCharacter(), CanClick("addButton"), TextOf("errorMessage")));
    }

    [Fact]
    public void The_selection_knows_who_has_signed_in_over_it()
    {
        client.Enter().Visit(NavigationSection.CharacterSelect).CloseDialogs().Press("accountButton");
        client.FillRegistration();
        // The selection was opened before anybody signed in and lies under the forms, so it has to
        // take up the account's name when they close.
        client.SignIn().CloseDialogs();
        Assert.Contains(Find("accountStatus").GetAllBelow<RichText>(), text => text.PlainText == Account.AccountName);
    }

    [Theory, EveryFault("AccountPasswordChange", "json/client/password-change")]
    public void A_change_that_went_wrong_keeps_what_was_typed(string command, FaultKind fault)
    {
        // The command decides the form: "AccountPasswordChange" belongs to the hero,
        // "json/client/password-change" to the account.
        var mode = command.HasPrefix("json") ? ChangeAccountMode.ChangePasswordAccount : ChangeAccountMode.ChangePasswordCharacter;
        client.Enter().SignIn().OpenChange(mode).Fill("oldPasswordInput", PlayedClient.Password).Fill("passwordInput", Password)
            .Fill("passwordRepeatInput", Password);
        Suffer(command, fault, () => client.Submit());
        client.Settle();
        // Some faults close the form. What was typed must be there when it is opened again.
        if (Dialog != ScreenType.ChangeAccount) client.OpenChange(mode);
        // Only the late answer is a success, and after it the form starts empty.
        Assert.Equal(fault == FaultKind.Late ? "" : Password, Typed("passwordInput"));
        // The device keeps the hero's password and not the account's. So only a hero's change that
        // got through is stored: with "AccountPasswordChange" and Late the new one is expected, in
        // the other cases the old one.
        bool isStored = mode == ChangeAccountMode.ChangePasswordCharacter && fault == FaultKind.Late;
        Assert.Equal(isStored ? Password : PlayedClient.Password, PlayerPrefHandling.Local.GetCharacters()[0].Password);
    }
}
