/*
 * Holds back the answer to one command, lets the player leave and do something else, and checks
 * that the late answer does nothing to the wrong hero. A test first prepares heroes with
 * AddToDevice or AddToAccount, opens a screen, and calls Delay right before the click that sends
 * the command. GiveUpOn waits for the sending and closes the cover, and LetAnswersCome lets the
 * answer arrive after the player has moved on. In between only AwaitMeanwhile and Play wait, as
 * they do not depend on the open answer. The assertions compare OnDevice and InAccount, and who is
 * logged in.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The player did not wait for an answer: he has closed the cover, and turned to another hero by the time it comes.</summary>
public class GivenUpTests : WithClient
{
    /// <summary>
    /// Long enough for the player to leave a dialog and turn to another hero before the answer
    /// comes.
    /// </summary>
    const int LateMilliseconds = 5000;
    const string Mail = "barnaby@example.com";

    static VQAccount Account => SsoManager.CurrentVQAccount;
    /// <summary>
    /// Sorted by name, so expected lists must be in alphabetical order.
    /// </summary>
    static IEnumerable<string> OnDevice => PlayerPrefHandling.Local.GetCharacters().Select(hero => hero.Name).Order();
    static IEnumerable<string> InAccount => Account.Characters.characters.Select(hero => hero.name);

    /// <summary>
    /// The same name may be on a card that is hidden, so only active ones count and the first is
    /// taken.
    /// </summary>
    static CharacterSelectButton Card(string name) =>
        OnTop.Object.GetAllBelow<CharacterSelectButton>().First(card => card.Object.ActiveInHierarchy && card.PlayerData.Name == name);

    /// <summary>The next answer to that command comes late, whatever it says.</summary>
    void Delay(string command, FaultKind kind = FaultKind.Late, int number = LateMilliseconds, string text = "")
    {
        var control = client.World.Control;
        // What the number means depends on the kind: for a late answer it is the delay in
        // milliseconds, for a login count it is the count.
        control.Fail(command, kind, number, text);
        // A late fault brings its own delay. The other kinds are answered at once, so their answer
        // has to be slowed down by the route below.
        if (kind == FaultKind.Late) return;
        Web.Route(World.HostEnding, request =>
        {
            // The fault is pending before the request is handled and gone afterwards only for the
            // request that used it up. That answer alone is delayed; requests before and after it
            // pass at normal speed.
            bool isDue = control.WillFail(command);
            var answer = client.World.Handle(request);
            if (isDue && !control.WillFail(command)) answer.Delay = TimeSpan.FromMilliseconds(LateMilliseconds);
            return answer;
        });
    }

    /// <summary>The answer is on its way, and the player does not wait for it.</summary>
    void GiveUpOn(string command)
    {
        // The fault is used up when the command reaches the world, so from here on the answer is
        // under way. Pressing Escape earlier could stop the command from being sent at all.
        client.Host.Until(() => !client.World.Control.WillFail(command), what: $"the sending of {command}");
        client.Host.Press(Key.Escape);
        Assert.False(LoadingScreen.Instance!.ForceShow);
    }

    /// <summary>Whatever is late has come by then, and what it led to.</summary>
    void LetAnswersCome()
    {
        // Twice the delay, 10 seconds, so that a request which the late answer sets off has time
        // to finish too.
        client.Host.Run(seconds: 2 * LateMilliseconds / 1000);
        client.Settle();
    }

    /// <summary>While other answers are still under way.</summary>
    void AwaitMeanwhile(ScreenType type)
    {
        // Looks only at what is on top and does not ask for quiet, because the answer that is held
        // back must stay outstanding.
        client.Host.Until(() => OnTop is { Visible: true } top && top.Type == type, what: $"{type}");
        client.Host.Run(seconds: 0.5);
    }

    void OpenSelection()
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
    }

    void Play(string name)
    {
        // A click on a card starts the game only outside managing. The selection must be on top,
        // or the cast throws.
        if (((VQAccountCharacterSelectionScreen)OnTop).IsManaging) client.Host.Click("manageButton");
        client.Host.Click(Card(name).Object);
        client.Host.Until(() => Model.IsLoggedIntoCharacter(), what: "the login");
    }

    /// <summary>Only the last button is left to be pressed.</summary>
    void OpenCreation(string name)
    {
        new OpenRegisterSelectClassAction().Execute();
        Await(ScreenType.RegisterSelectClassScreen);
        Click("continueButton");
        client.Fill("nameInput", name);
        // Callers set their fault after this pause, so a request that the typing sets off cannot
        // use it up.
        client.Host.Run(seconds: 2);
    }

    void AddToAccount(string name, int world)
    {
        // Selects the world on which the hero is made. Heroes of one account need different
        // worlds.
        Model.Server.SetCurrentServerDomain(Config.GetWorldDomain(world));
        client.Do(new VQAccountCreateCharacterRequest(Account.UserID, name, Gender.Female, Race.Elf, Class.Bard, new FaceData(), "", "en"));
        // No callbacks are given; the wait below sees the result in the list itself.
        VQAccountRequest.CharacterList(null, null);
        client.Host.Until(() => InAccount.Contains(name), what: "the account's new hero");
        Account.Surveys.OpenSurveys.Clear();
    }

    /// <param name="then">Before he leaves the game.</param>
    void AddToDevice(string name, bool isGuest, Action? then = null)
    {
        // Creating him only tells the world. Logging in is what makes the device remember him, and
        // logging out leaves him in the selection.
        client.Do(new AccountCreateRequest(name, PlayedClient.Password, Mail, Gender.Female, Race.Elf, Class.Bard, new FaceData(), 0, "", "en"));
        // A guest is stored with the unsaved flag.
        new LoginCommand(name, PlayedClient.Password, Mail, setUnsavedFlag: isGuest).Execute();
        client.Host.Until(() => Model.IsLoggedIntoCharacter(), what: "the login");
        client.CloseDialogs();
        then?.Invoke();
        new LogoutCommand("test").Execute();
        client.Settle();
    }

    /// <summary>
    /// Asks the world whether the name is still free, so it does not depend on what the device
    /// believes.
    /// </summary>
    bool LivesInWorld(string name)
    {
        Response? answer = null;
        new AccountCheckRequest(name) { Ended = response => answer = response }.Execute();
        client.Host.Until(() => answer != null, what: "the answer");
        return !answer!.Success; // the name is taken
    }

    /// <summary>The player looks at the deletion of another one meanwhile. In an account he has proved himself there, but confirmed nothing.</summary>
    /// <param name="miscounted">The world asks for another login count, and the deletion is sent again.</param>
    /// <param name="plays">He plays the other one instead.</param>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, false)]
    [InlineData(true, true, false)]
    [InlineData(true, false, true)]
    public void Only_the_hero_whose_deletion_was_confirmed_goes(bool isGuest, bool miscounted, bool plays)
    {
        string[] both = ["Lady Lint", "Old Turnip"];
        // The command that is held back: for a guest the deletion itself, for a hero of the
        // account the check that precedes it.
        string asked = isGuest ? "AccountDelete" : "login-status";
        client = new PlayedClient();
        if (!isGuest) client.SignIn();
        foreach (var (i, name) in both.Index())
        {
            // The index starts at 0, so the two heroes go to worlds 1 and 2.
            if (isGuest) AddToDevice(name, isGuest);
            else AddToAccount(name, world: i + 1);
        }
        OpenSelection();
        client.Press("manageButton");
        AskToDelete(both[0]);
        // In an account the first click hands in mail and password; the safety text is filled in
        // after that.
        if (!isGuest) client.Press("okButton");
        client.Fill("safetyCheckInput", "DELETE CHARACTER FOREVER");
        // With a wrong login count the late answer is a refusal, and the client repeats the
        // deletion while the player is already busy with the other hero.
        if (miscounted) Delay(asked, FaultKind.LoginCount, number: 12);
        else Delay(asked);
        client.Host.Click("okButton");
        GiveUpOn(asked);
        // The cover is gone, but the deletion dialog is still open and has to be left as well.
        EscapeDialogs();
        if (plays) Play(both[1]);
        else AskToDelete(both[1]);
        LetAnswersCome();
        // The late answer must neither end the game of the other hero nor begin one.
        Assert.Equal(plays, Model.IsLoggedIntoCharacter());
        Assert.Contains(both[1], isGuest ? OnDevice : InAccount);
        // The first guest may be gone or not, but device and world have to agree on it. In the
        // account both must remain, since only the check was sent before the player left.
        if (isGuest) Assert.Equal(both.Where(LivesInWorld), OnDevice);
        else Assert.Equal(both, InAccount);

        void AskToDelete(string name)
        {
            // Calls the handler of the card directly instead of clicking its button.
            Card(name).OnDeleteClicked();
            AwaitMeanwhile(isGuest ? ScreenType.RemoveLocalCharacterDialog : ScreenType.RemoveAccountCharacterDialog);
            if (!isGuest) client.Press("removeFromServerCheckbox").Fill("mailInput", Mail).Fill("passwordInput", PlayedClient.Password);
        }
    }

    /// <summary>He did not ask for anything else meanwhile, or began again.</summary>
    /// <param name="isAccount">The whole account was to go, not only a hero.</param>
    /// <param name="isByService">The account was made by a service of others, where its owner proves himself.</param>
    /// <param name="asked">What is late: the proof, or the check of the account.</param>
    /// <param name="wayOut">The button that he clicks; Escape where there is none.</param>
    [Theory]
    [InlineData(false, false, "login-status")]
    [InlineData(false, false, "login-status", "cancelButton")]
    [InlineData(false, true, "login-status")]
    [InlineData(false, true, "login-status", "cancelButton", true)]
    [InlineData(false, true, "json/sso/googleauth")]
    [InlineData(true, false, "login-status")]
    [InlineData(true, false, "login-status", "cancelButton")]
    [InlineData(true, true, "login-status", "cancelButton", true)]
    [InlineData(true, true, "json/sso/googleauth")]
    public void Nobody_goes_whose_player_thinks_better_of_it(bool isAccount, bool isByService, string asked, string wayOut = "", bool beginsAnew = false)
    {
        client = new PlayedClient();
        if (isByService)
        {
            // Stands in for the browser: the page is requested as a browser would, and its content
            // is dropped.
            Device.OpenAddress = page =>
            {
                Web.Send(new(page), _ => { });
                // Nor does he need a browser: the sign-in asks by itself after a while.
                Main.Post(() => Device.OnNotOpened(page));
            };
            client.Follow("vqaregistration").Choose(SsoAuthenticationMethods.Google).Fill("accountNameInput", "barnaby").Submit();
            // The sheet does not come up in every run of the sign-in, so it is pressed only if it
            // is there.
            if (PracticeSheet.Top != null) client.Press("practice_allow");
            client.Host.Until(() => Account.IsLoggedIn, what: "the account");
            client.Settle().CloseDialogs();
            SsoManager.GetMethod(SsoAuthenticationMethods.Google)!.Reset(); // as a new start of the game does
        }
        else client.SignIn();
        AddToAccount("Lady Lint", world: 1);
        OpenSelection();
        client.Press("manageButton");
        if (isAccount) client.OpenDeletion();
        else Card("Lady Lint").OnDeleteClicked();
        AwaitMeanwhile(isAccount ? ScreenType.VQAccountDelete : ScreenType.RemoveAccountCharacterDialog);
        // Comes before the fault is set, because for an account by mail it clicks okButton itself,
        // and that request could use the fault up.
        Confirm();
        Delay(asked);
        client.Host.Click("okButton");
        // Not GiveUpOn, because the way out may be a button instead of Escape.
        client.Host.Until(() => !client.World.Control.WillFail(asked), what: $"the sending of {asked}");
        if (wayOut == "") client.Host.Press(Key.Escape);
        else client.Host.Click(wayOut);
        // Filled in again but not sent. The old answer must not be taken for the consent to this
        // second attempt.
        if (beginsAnew) Confirm();
        LetAnswersCome();
        Assert.True(Account.IsLoggedIn);
        // The hero stays even where the whole account was to go.
        Assert.Equal(["Lady Lint"], InAccount);

        void Confirm()
        {
            client.Host.Click(isAccount ? "deleteAccountCheckbox" : "removeFromServerCheckbox");
            // Whoever came by a service has no password to enter; his proof is asked for when the
            // deletion is sent.
            if (!isByService)
            {
                Write("mailInput", Mail);
                Write("passwordInput", PlayedClient.Password);
                client.Host.Click("okButton");
            }
            Write("safetyCheckInput", isAccount ? "DELETE VQ ACCOUNT FOREVER" : "DELETE CHARACTER FOREVER");
        }

        void Write(string field, string text)
        {
            client.Host.Click(field);
            // Text left from an earlier attempt is selected, so that typing replaces it.
            Find(field).Get<KestroInputField>()!.SelectAll();
            client.Host.Type(text);
            client.Host.Run(seconds: 0.1);
        }
    }

    [Fact]
    public void Each_hero_is_found_by_the_new_name_that_nobody_heard_of()
    {
        string[] both = ["Lady Lint", "Old Turnip"];
        client = new PlayedClient();
        // Done while the hero is logged in, so that his next login asks for another name.
        foreach (string name in both) AddToDevice(name, isGuest: false, then: () => client.World.Control.Bless("namesake"));
        foreach (string name in both)
        {
            OpenSelection();
            // Compared by the beginning only, because the name shown may have gained an ending.
            client.Host.Click(Card(OnDevice.First(shown => shown.HasPrefix(name))).Object);
            Await(ScreenType.ChangeName);
            client.Fill("nameInput", name + "en");
            Delay("AccountUpdateUsername");
            client.Host.Click("renameButton");
            // The first click alone does not send the name, so the button is clicked again before
            // the wait.
            client.Host.Click("renameButton");
            client.Host.Until(() => !client.World.Control.WillFail("AccountUpdateUsername"), what: "the new name");
            client.Host.Press(Key.Escape);
            // The world has accepted the name by now, though the player has left the dialog.
            LetAnswersCome();
        }
        foreach (string name in both)
        {
            // Both heroes are renamed before either is played, so mixing up the late answers would
            // show here: "Lady Lint" must come back as "Lady Linten", not as the other one.
            OpenSelection();
            Play(OnDevice.First(shown => shown.HasPrefix(name)));
            Assert.Equal(name + "en", Model.Players.Own.Name);
        }
    }

    /// <param name="command">What the player does not wait for: the check of his account, or the joining itself.</param>
    [Theory]
    [InlineData("login-status")]
    [InlineData("VQAccountCharAdd")]
    public void Only_the_hero_who_was_to_join_the_account_joins(string command)
    {
        client = new PlayedClient().SignIn();
        AddToDevice("Lady Lint", isGuest: false);
        AddToDevice("Old Turnip", isGuest: false);
        OpenSelection();
        client.Press("localButton");
        // Opens the dialog for this hero without a click on his card.
        VQAccountCharacterSelectionScreen.OpenConnect(Card("Lady Lint").PlayerData);
        Await(ScreenType.VQAccountCharacterConnect);
        // The first click on addButton hands in the password; the toggle then allows the second,
        // which is made after the fault is set.
        client.Fill("passwordInput", PlayedClient.Password).Press("addButton").Press("confirmationToggle");
        Delay(command);
        client.Host.Click("addButton");
        GiveUpOn(command);
        // Leaves the connecting dialog too, as GiveUpOn closed only the cover.
        client.Host.Press(Key.Escape);
        AwaitMeanwhile(ScreenType.PlayerSelect);
        Play("Old Turnip");
        LetAnswersCome();
        // A late joining had already reached the service, so Lady Lint moves into the account and
        // off the device. A late check means the joining was not sent, and both heroes stay on the
        // device. Old Turnip, who is being played, joins in neither case.
        Assert.Equal(command == "VQAccountCharAdd" ? ["Lady Lint"] : [], InAccount);
        Assert.Equal(command == "VQAccountCharAdd" ? ["Old Turnip"] : ["Lady Lint", "Old Turnip"], OnDevice);
    }

    /// <summary>Whoever is found then would be offered in the midst of the game, and to take him in would end it.</summary>
    [Fact]
    public void A_search_for_heroes_that_was_given_up_finds_nobody()
    {
        client = new PlayedClient();
        AddToDevice("Old Turnip", isGuest: false);
        client.OpenImport().Choose(SsoAuthenticationMethods.GooglePlayGames).Submit();
        // Set before consent is given on the sheet, since the search follows it.
        Delay("account/list");
        client.Host.Click(PracticeSheet.Top!.Find("practice_allow")!);
        GiveUpOn("account/list");
        client.Host.Press(Key.Escape);
        AwaitMeanwhile(ScreenType.PlayerSelect);
        Play("Old Turnip");
        LetAnswersCome();
        // A dialog here would be the offer of the heroes found, in the middle of Old Turnip's
        // game.
        Assert.Equal(ScreenType.None, Dialog);
    }

    /// <summary>The token would sign the next player in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_sign_in_that_was_given_up_opens_no_page_and_keeps_no_token(bool hasBegun)
    {
        int pages = 0;
        string service = "json/sso/" + VQAccountCredentials.MethodName(SsoAuthenticationMethods.Google);
        client = new PlayedClient();
        var method = SsoManager.GetMethod(SsoAuthenticationMethods.Google)!;
        Device.OpenAddress = page =>
        {
            pages++;
            Web.Send(new(page), _ => { });
        };
        client.Follow("vqalogin").Choose(SsoAuthenticationMethods.Google);
        // Either the very first request is late, so that no page may open, or the page is open
        // already and the check for its result is late.
        if (!hasBegun) Delay(service);
        client.Host.Click("submitButtons");
        if (hasBegun)
        {
            // The ID is empty until the sign-in has begun, and it is part of the address that the
            // check asks for.
            client.Host.Until(() => method.ExternalID != "", what: "the page");
            service += "/check/" + method.ExternalID;
            Delay(service);
        }
        GiveUpOn(service);
        client.Choose(SsoAuthenticationMethods.Mail);
        LetAnswersCome();
        // One page if the sign-in had begun before it was given up, otherwise none; the token
        // stays empty in both cases.
        Assert.Equal((hasBegun ? 1 : 0, ""), (pages, method.VQAccountToken));
    }

    [Fact]
    public void No_hero_is_made_of_a_name_that_is_still_being_typed()
    {
        client = new PlayedClient();
        OpenCreation("Ottilie");
        Delay("AccountCheck");
        client.Host.Click("continueButton");
        GiveUpOn("AccountCheck");
        client.Host.Click("nameInput");
        // Moves to the end of the name, so that the typing makes "Ottilie Pl" of it.
        client.Host.Press(Key.End);
        client.Host.Type(" Pl");
        LetAnswersCome();
        // The late answer says something about "Ottilie" only, and must not create a hero under
        // the old or the unfinished name.
        Assert.Empty(OnDevice);
        Assert.Equal((ScreenType.RegisterSelectLookScreen, "Ottilie Pl"), (Screen, Find("nameInput").Get<KestroInputField>()!.Text));
    }

    /// <summary>The player has given up on a new one meanwhile.</summary>
    [Theory]
    [InlineData("AccountCreate", false, "")]
    [InlineData("VQAccountCharCreate", true, "")]
    [InlineData("VQAccountCharCreate", true, "character exists")]
    public void Whoever_plays_an_old_hero_plays_on(string command, bool isSignedIn, string refusal)
    {
        const int Level = 7;
        client = new PlayedClient();
        if (isSignedIn)
        {
            client.SignIn();
            AddToAccount("Old Turnip", world: 2);
            // Back to the first world, because the second is taken by Old Turnip and would refuse
            // a new hero of the same account.
            Model.Server.SetCurrentServerDomain(Config.GetWorldDomain(1));
        }
        else AddToDevice("Old Turnip", isGuest: false);
        OpenCreation("Ottilie");
        if (refusal == "") Delay(command);
        else Delay(command, FaultKind.Refused, text: refusal);
        client.Host.Click("continueButton");
        GiveUpOn(command);
        client.Host.Press(Key.Escape);
        AwaitMeanwhile(ScreenType.PlayerSelect);
        Play("Old Turnip");
        LetAnswersCome();
        // The level is raised in the world only after the late answer. If the client still shows
        // it 20 seconds later, it is still talking for Old Turnip and not for the hero who was
        // given up.
        client.World.Control.Bless("level", Level);
        client.Host.Run(seconds: 20);
        Assert.Equal(("Old Turnip", Level), (Model.Players.Own.Name, Model.Players.Own.Level));
    }
}
