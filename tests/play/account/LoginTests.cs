/*
 * Plays logins from start to finish in a practice world: by password, from the player selection
 * and by a service of others, with faults set on single commands. Every test calls Create, which
 * comes back only once the hero is playing, and then logs him out or opens the selection to bring
 * him in again. Commands return before their answers have come, so Wait, Await and Host.Until run
 * the game until a condition holds. What came of it is read from the state that the game shares,
 * the Model, the heroes kept on the device and the requests under way. A fault has to be set
 * before the step that it should hit.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>From a new name to the game and back, with everything that may go wrong at the gate.</summary>
public class LoginTests : WithClient
{
    /// <summary>
    /// The Ü is outside ASCII, so a refused login goes out once more in the password's other form.
    /// The refusals below that are set two times count on it: with a plain password one of them
    /// would be left over and hit the next login.
    /// </summary>
    const string Password = "Abcdefg1 Ü";

    public LoginTests() => client = new();

    static bool IsPlaying => Model.IsLoggedIntoCharacter();

    /// <summary>
    /// The test is asked again and again while the game runs, so it has to read live state, not a
    /// value taken before.
    /// </summary>
    void Wait(Func<bool> test) => client.Host.Until(test, what: "the login");

    /// <summary>As the last step of the creation does.</summary>
    void Create()
    {
        var hero = new Character { Name = PlayedClient.Name, Class = Class.Scout, Race = Race.Elf, Gender = Gender.Female };
        // The login is handed to the creation as what comes after it, so one Execute leads from
        // the new name into the game.
        new CreateAccountCommand(hero, Password, "ann@example.com", 0, "en", new LoginCommand(hero.Name, Password)).Execute();
        Wait(() => IsPlaying);
    }

    /// <summary>
    /// Sends the login by the name of the creation and does not wait. That lets a test look at the
    /// moments between the sending and the answer.
    /// </summary>
    void Log(string password) => new LoginCommand(PlayedClient.Name, password).Execute();

    [Fact]
    public void A_new_character_plays_and_is_kept_with_its_password()
    {
        Create();
        var kept = Assert.Single(PlayerPrefHandling.Local.GetCharacters());
        Assert.Equal((PlayedClient.Name, Password, (int)Class.Scout), (kept.Name, kept.Password, kept.Class));
        // Both must be one object, not two equal ones: what the game changes in the current hero's
        // data is then changed in the kept list, too.
        Assert.Same(kept, ACharacterPlayerPrefHandling.CurrentCharacterData);

        new LogoutCommand("test").Execute();
        Assert.False(IsPlaying);
        // Uses the password as the device has kept it, so a profile that was stored wrongly fails
        // here.
        Log(kept.Password);
        Wait(() => IsPlaying);
        // Whispers may still be waiting after the second login. A message of another type that is
        // left over fails the test.
        Assert.Empty(Model.PostponedResponses.PostponedMessageTypes.Except(["chatwhisper"]));
    }

    [Fact]
    public void A_wrong_password_is_asked_for_again_until_it_is_right()
    {
        Create();
        new LogoutCommand("test").Execute();
        Log("wrong");
        Await(ScreenType.WrongPasswordDialog);
        Assert.False(CanClick("okButton"));

        client.Host.Type("also wrong");
        client.Host.Click("okButton");
        // The dialog stays open after a refusal, so the error text is the sign that the answer is
        // there. The right password is then typed without emptying the field, so the refused one
        // must not be left standing before it.
        Wait(() => Main.Root.Find("errorMessageText")!.Get<LocaText>()!.TextID != "");
        client.Host.Type(Password);
        client.Host.Run(seconds: 1);
        client.Host.Click("okButton");
        Wait(() => IsPlaying);
        // Neither of the two wrong passwords may have replaced the right one on the device.
        Assert.Equal(Password, PlayerPrefHandling.Local.GetCharacters()[0].Password);
    }

    /// <summary>A second session would end the first.</summary>
    [Fact]
    public void Who_confirms_twice_comes_in_once()
    {
        Create();
        new LogoutCommand("test").Execute();
        new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog,
            new() { PlayerName = PlayedClient.Name, ServerDomain = Model.Server.CurrentServerDomain }).Execute();
        client.Settle();
        client.Host.Type(Password);
        // The late answer keeps the first login under way while Return is pressed again.
        client.World.Control.Fail("AccountLogin", FaultKind.Late, number: 1000);
        client.Host.Press(Key.Return);
        client.Host.Press(Key.Return);
        // Create has logged in before, so this counts the requests under way, not those ever sent.
        // Two would mean that the second Return got through.
        Assert.Equal(1, ARequest.GetRequestCount("AccountLogin"));
        Assert.Throws<InvalidOperationException>(() => client.Host.Click("okButton")); // covered at once
        Wait(() => IsPlaying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_closes_the_cover_over_a_slow_login_stays_where_he_is(bool byKey)
    {
        Create();
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        client.World.Control.Fail("AccountLogin", FaultKind.Late, number: 4000);
        client.Click(Cards()[0].Object);
        if (byKey) client.Host.Press(Key.Escape);
        else client.Host.Click(LoadingScreen.Instance!.Object.GetBelow<KestroButton>()!.Object);
        // Runs on after the cover is closed, so that the late answer has time to come in and do
        // harm if it still counted.
        client.Host.Run(seconds: 6);
        Assert.Equal((false, ScreenType.PlayerSelect, ScreenType.None), (IsPlaying, Screen, Dialog));

        // The login that was given up must not block the next one from the same card.
        client.Host.Click(Cards()[0].Object);
        Wait(() => IsPlaying);
    }

    [Theory]
    [InlineData(FaultKind.Unsent, 1)]
    [InlineData(FaultKind.Lost, 1)]
    [InlineData(FaultKind.Refused, 2)] // a password with such letters is tried in both its forms
    public void A_login_that_fails_leaves_nothing_behind(FaultKind fault, int times)
    {
        bool isLoading = false;
        EventBus.Instance.OnIsLoadingEvent += (start, _) => isLoading = start;
        Create();
        new LogoutCommand("test").Execute();
        // Each attempt uses up one fault. A refusal set only once would hit the first form of the
        // password and let the second in, and the login would not fail at all.
        client.World.Control.Fail("AccountLogin", fault, text: "server full", times: times);
        Log(Password);
        // Loading has to have begun when Execute returns. Without this check the wait below could
        // end at once, on a false that was never true.
        Assert.True(isLoading);
        Wait(() => !isLoading);
        Assert.Equal((false, 0), (IsPlaying, Model.PostponedResponses.PostponedMessageTypes.Count));
        // The faults are used up by now, so the same login gets through if the failed one has left
        // nothing in its way.
        Log(Password);
        Wait(() => IsPlaying);
    }

    [Fact]
    public void A_login_that_has_miscounted_is_sent_again_with_the_right_number()
    {
        Create();
        new LogoutCommand("test").Execute();
        client.World.Control.Fail("AccountLogin", FaultKind.LoginCount, number: 12, times: 2);
        // Sent only once by the test: the login itself has to get over two such answers and try
        // again.
        Log(Password);
        Wait(() => IsPlaying);
    }

    /// <summary>What the game asks for besides, while the town opens, may fail without a trace.</summary>
    [Theory]
    [InlineData(FaultKind.Unsent)]
    [InlineData(FaultKind.Lost)]
    [InlineData(FaultKind.Late)]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Broken)]
    public void Behind_the_gate_nothing_keeps_the_town_away(FaultKind fault)
    {
        bool isLoading = false;
        EventBus.Instance.OnIsLoadingEvent += (start, _) => isLoading = start;
        // Set before Create, because the town opens within it. A command that is sent again meets
        // the same fault, up to nine times.
        foreach (string command in (string[])["PlayerHelpshiftAuthtoken", "PlayerGetHallOfFame", "GroupGetHallOfFame"])
            client.World.Control.Fail(command, fault, number: 3000, text: "server full", times: 9);
        Create();
        // Only when the last answer is in, or given up, can it be seen whether a failure has
        // changed the screen or left the loading on.
        client.Host.Until(() => ARequest.RequestCount == 0, what: "the answers");
        client.CloseDialogs();
        Assert.Equal((ScreenType.Town, false), (Screen, isLoading));
        Assert.Equal(Password, Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Password);
    }

    /// <summary>The device finds a hero in his new world only once he has arrived there: until then the login has to name the old one.</summary>
    [Fact]
    public void A_hero_follows_his_world_into_another_once_he_is_in()
    {
        const string old = "w9.varnquist.invalid";
        Create();
        string world = Model.Server.CurrentServerDomain;
        new LogoutCommand("test").Execute();
        // Puts the kept hero back into the old world, as if the device had not yet heard of the
        // merger.
        PlayerPrefHandling.Local.SetPlayerGameWorld(world, PlayedClient.Name, old, savePrefs: true);
        // One table leads from the domain to the number, the other from the number to the world,
        // so both need the same 9.
        Model.Config.GameWorldIDs[old] = 9;
        Model.Config.GameWorlds[9] = new() { i = 9, d = old, md = world, m = Clock.Utc.AddDays(-1) };
        // The two refusals are used up by the two forms of the password in the first round, so the
        // second round gets in.
        client.World.Control.Fail("AccountLogin", FaultKind.Refused, text: "server full", times: 2);
        // First round: refused, and the device still names the old world. Second round: he is in,
        // and it names the new one.
        foreach (var (isIn, home) in new[] { (false, old), (true, world) })
        {
            new OpenPlayerSelectAction(userTriggered: true).Execute();
            Await(ScreenType.PlayerSelect);
            client.Host.Click(Cards()[0].Object);
            // Waits for the answer and not for IsPlaying, which never becomes true in the first
            // round.
            client.Host.Until(() => ARequest.RequestCount == 0, what: "the answer");
            Assert.Equal((isIn, home), (IsPlaying, Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Server));
            EscapeDialogs();
        }
    }

    /// <summary>Two heroes of one player had the same name until their worlds became one. The world calls the newcomer otherwise.</summary>
    [Fact]
    public void A_hero_who_comes_to_his_namesakes_world_leaves_him_alone()
    {
        const string old = "w9.varnquist.invalid";
        Create();
        var device = PlayerPrefHandling.Local;
        string world = Model.Server.CurrentServerDomain;
        // The world answers with the name as it was created, so the lower-case form lets the test
        // see that the newcomer was renamed.
        string shared = PlayedClient.Name.ToLowerInvariant();
        new LogoutCommand("test").Execute();
        // The profile from the creation would otherwise be a third entry beside the two that are
        // imported next.
        device.DeleteProfile(PlayedClient.Name, world);
        foreach (var (home, id, password) in new[] { (world, 998, "x"), (old, 999, Password) })
            device.ImportFromKestroStorage(new() { Name = shared, Server = home, PlayerID = id, Password = password }, save: true);
        // The name fits both entries, so the world that the hero comes from has to be set before
        // the login.
        Model.Server.SetOldGameWorldInfos(old);
        new LoginCommand(shared, Password).Execute();
        Wait(() => IsPlaying);
        // The newcomer gets the new name and world and keeps his password. His namesake's "x"
        // shows that the other entry was not overwritten.
        Assert.Equal([(shared, world, "x"), (PlayedClient.Name, world, Password)], device.GetCharacters().Select(c => (c.Name, c.Server, c.Password)));
    }

    /// <summary>Somebody else has the name since worlds were merged. The world may have taken the new one although nobody heard of it.</summary>
    [Theory]
    [InlineData(null, false)]
    [InlineData(FaultKind.Refused, false)]
    [InlineData(FaultKind.Unsent, false)]
    [InlineData(FaultKind.Lost, false)]
    [InlineData(FaultKind.Lost, true)]
    public void A_hero_gets_another_name_before_the_town_opens(FaultKind? fault, bool leaves)
    {
        const string newName = "Lady Lint";
        Create();
        client.World.Control.Bless("namesake");
        new LogoutCommand("test").Execute();
        Log(Password);
        Await(ScreenType.ChangeName);
        if (fault is { } kind) client.World.Control.Fail("AccountUpdateUsername", kind, text: "name is not available");
        // The field opens with the old name in it, so it takes one Backspace for each of its
        // letters.
        foreach (char _ in PlayedClient.Name) client.Host.Press(Key.Backspace);
        client.Host.Type(newName);
        client.Host.Click("renameButton");
        client.Host.Click("renameButton");
        if (leaves)
        {
            // Gives up the answer and leaves. Log then uses the old name, which must still let him
            // in when the world has already taken the new one.
            ARequest.AbortRequests(ignoreResult: true);
            new LogoutCommand("the end").Execute();
            Log(Password);
        }
        else if (fault is FaultKind.Refused or FaultKind.Unsent)
        {
            // After these two faults the form waits for another try. After a lost answer the test
            // does nothing more, so the game has to reach the town by itself.
            Wait(() => ARequest.RequestCount == 0);
            Assert.NotEqual("", Main.Root.Find("errorMessageText")!.Get<LocaText>()!.TextID);
            // Adds to what is in the field: "Lady Lint" becomes "Lady Linto", which still passes
            // the check of the prefix below.
            client.Host.Press(Key.End);
            client.Host.Type("o");
            client.Host.Run(seconds: 1);
            client.Host.Click("renameButton");
            client.Host.Click("renameButton");
        }
        Await(ScreenType.Town);
        string name = Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Name;
        Assert.Equal((Model.Players.Own.Name, true), (name, name.HasPrefix(newName)));
    }

    /// <summary>His device must not take the end of the session for a new name. The world has given it to him by then, and lets him in.</summary>
    [Fact]
    public void A_hero_who_leaves_before_his_new_name_is_confirmed_stays_who_he_is()
    {
        Create();
        client.World.Control.Bless("namesake");
        new LogoutCommand("test").Execute();
        Log(Password);
        Await(ScreenType.ChangeName);
        string name = Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Name;
        // Late, so that Escape comes before the answer to the new name.
        client.World.Control.Fail("AccountUpdateUsername", FaultKind.Late, number: 3000);
        client.Host.Type("o");
        client.Host.Click("renameButton");
        client.Host.Click("renameButton");
        client.Host.Press(Key.Escape);
        Await(ScreenType.PlayerSelect);
        Assert.Equal((name, false), (Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Name, IsPlaying));
        Log(Password);
        Await(ScreenType.Town);
    }

    /// <summary>The hero who is playing comes in by a service of others from now on.</summary>
    /// <param name="isKnown">The service has heard of it, too.</param>
    SsoSteamExternal TieToService(bool isKnown = true)
    {
        var steam = SsoManager.GetMethod<SsoSteamExternal>()!;
        // Takes the place of a browser: the page is fetched, and then the service is asked for the
        // login. It has to be set before LazyInit, so that a page opened from there on comes here.
        Device.OpenAddress = page => Web.Send(new(page), _ => VQAccountRequest.CheckExternalLogin(steam, null, null));
        steam.LazyInit();
        Wait(() => steam.IsInitialized);
        // For a service that does not know the hero this is true from the start, and the second
        // wait ends at once. Otherwise only a successful answer ends it.
        bool isTied = !isKnown;
        if (isKnown) SsoManager.CheckCurrentAccount(Model, answer => isTied = answer.Success, null);
        Wait(() => isTied);
        // Marks the hero who is playing, so one has to be logged in. His card then leads to the
        // service instead of the password.
        PlayerPrefHandling.Local.SetCurrentPlayerSSO(Model, "steam", savePrefs: true);
        return steam;
    }

    /// <summary>He may be playing somebody else by the time that the service answers.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_does_not_wait_for_a_service_of_others_hears_no_more_of_it(bool isKnown)
    {
        Create();
        TieToService(isKnown);
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        client.World.Control.Fail("account/login", FaultKind.Late, number: 4000);
        client.Click(Cards()[0].Object);
        client.Host.Click(LoadingScreen.Instance!.Object.GetBelow<KestroButton>()!.Object);
        Log(Password);
        Wait(() => IsPlaying);
        client.CloseDialogs();
        client.Host.Run(seconds: 5);
        // The gold changes after the late answer was due, so the number shown proves a session
        // that still works and not just its last picture.
        client.Bless("gold", 400);
        Assert.Equal((ScreenType.Town, ScreenType.None, "5"), (Screen, Dialog, ShownText("goldText")));
    }

    /// <summary>And if the service does not know the player any more, by his password.</summary>
    [Fact]
    public void A_hero_gets_in_by_a_service_of_others()
    {
        Create();
        var steam = TieToService();

        foreach (bool knowsPlayer in (bool[])[true, false])
        {
            new OpenPlayerSelectAction(userTriggered: true).Execute();
            // The service forgets the player only after the selection is open. His card then
            // brings a dialog first, and its button goes on with the password.
            if (!knowsPlayer) steam.Reset();
            client.Host.Run(seconds: 1);
            client.Host.Click(Cards()[0].Object);
            if (!knowsPlayer)
            {
                Await(ScreenType.Dialog);
                client.Host.Click("okButton");
            }
            Wait(() => IsPlaying);
            var kept = Assert.Single(PlayerPrefHandling.Local.GetCharacters());
            // Coming in by the password must not cut the tie to the service.
            Assert.Equal((Password, "steam"), (kept.Password, kept.SSO));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hero_is_chosen_arranged_and_played(bool byKey)
    {
        Create();
        PlayerPrefHandling.Local.ImportFromKestroStorage(
            new() { Name = "Lady Lint", Server = Model.Server.CurrentServerDomain, PlayerID = 999, Password = "x" }, save: true);
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        Assert.False(IsPlaying);
        Assert.Equal([PlayedClient.Name, "Lady Lint"], Cards().Select(card => card.PlayerData.Name));

        client.Host.Click("manageButton");
        client.Host.Run(seconds: 0.2);
        client.Host.Drag(Cards()[0].Object, new(190, 0), frames: 12);
        client.Host.Run(seconds: 1);
        // While the cards are being arranged, a click on one must not start its hero, as the check
        // of IsPlaying below shows.
        client.Host.Click(Cards()[0].Object);
        if (byKey) client.Host.Press(Key.Escape);
        else client.Host.Click("manageButton");
        client.Host.Run(seconds: 0.2);
        Assert.False(IsPlaying);
        Assert.Equal(["Lady Lint", PlayedClient.Name], PlayerPrefHandling.Local.GetCharacters().Select(c => c.Name));

        // Looks for the card by its name: after the drag, the first one is Lady Lint.
        client.Host.Click(Cards().Single(card => card.PlayerData.Name == PlayedClient.Name).Object);
        Wait(() => IsPlaying);
    }

    /// <summary>
    /// Sorted by the place among the siblings, so that index 0 is the first card after a drag, too.
    /// Call it anew after the selection has changed.
    /// </summary>
    static CharacterSelectButton[] Cards() => [.. Main.Root.GetAllBelow<CharacterSelectButton>().OrderBy(card => card.Rect.SiblingIndex)];
}
