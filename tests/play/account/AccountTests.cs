/*
 * Takes an account of the practice world through signing up, adding characters, logging in,
 * renaming, ordering and running out of its token. SignIn comes first in each test, because the
 * account requests use the user ID and the credentials it leaves in SsoManager. AddCharacter then
 * makes a hero on the world that is currently selected, and LogIn plays him. Call turns a request
 * with two callbacks into a step that waits, while actions without callbacks are followed by
 * waiting for a screen or a state. Faults are set through the control of the practice world just
 * before the step they are meant for.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>An account from its making to the automatic login, with the service of the practice world.</summary>
public class AccountTests : WithClient
{
    const string Name = "Barnaby", Mail = "barnaby@example.com", Password = "Abcdefg1";

    /// <summary>
    /// Only starts the client; no hero enters, so that a test can begin with the account.
    /// </summary>
    public AccountTests() => client = new();

    static VQAccount Account => SsoManager.CurrentVQAccount;

    /// <summary>
    /// Runs the host until one of the two callbacks has come. A failure is kept as text together
    /// with the last error code, so the assertion shows why the service refused.
    /// </summary>
    void Call(Action<Action, Action> call)
    {
        string end = "";
        call(() => end = "success", () => end = $"failure {SsoManager.LastErrorCode}");
        client.Host.Until(() => end != "", what: "the account service");
        Assert.Equal("success", end);
    }

    void SignIn()
    {
        // Set before the sign-up, because the login follows at once and no step here confirms a
        // letter.
        client.World.Control.ConfirmsLetters = true;
        Call((yes, no) => VQAccountRequest.SignUpWithMail(Name, Mail, Mail, Password, Password, "en", yes, no));
        Call((yes, no) => new VQAccountLoginAction(Name, Password, stayLoggedIn: true, yes, (_, _, _) => no()).Execute());
    }

    /// <summary>
    /// The ID is not taken from the answer to the creation but from the list, which is therefore
    /// fetched again. Names must differ within the account, since Single throws on a second match.
    /// </summary>
    string AddCharacter(string name)
    {
        client.Do(new VQAccountCreateCharacterRequest(Account.UserID, name, Gender.Female, Race.Elf, Class.Bard, new FaceData(), "", "en"));
        Call(VQAccountRequest.CharacterList);
        return Account.Characters.characters.Single(c => c.name == name).id;
    }

    /// <summary>
    /// Returns before the login is done; callers wait for the state or the screen they expect.
    /// </summary>
    void LogIn(string id) => new VQAccountCharacterLoginAction(Account.UserID, id).Execute();

    [Fact]
    public void A_character_of_the_account_plays_and_is_kept_by_the_account()
    {
        SignIn();
        string id = AddCharacter("Lady Lint");
        LogIn(id);
        client.Host.Until(() => Model.IsLoggedIntoCharacter(), what: "the login");
        Assert.Equal((id, "Lady Lint"), (ACharacterPlayerPrefHandling.CurrentCharacterData!.VQAccountCharacterID, Model.Players.Own.Name));
        // A hero of the account must not turn up among those kept only on the device.
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());

        new VQAccountLogoutAction(null, null).Execute();
        client.Host.Until(() => !Account.IsLoggedIn && !Model.IsLoggedIntoCharacter(), what: "signing out");
        Assert.False(PlayerPrefHandling.HasStoredPlayers());
    }

    [Fact]
    public void The_next_character_begins_on_a_world_that_takes_it()
    {
        SignIn();
        AddCharacter("Lady Lint");
        // The hero was made on this world, so it is taken, and registering must move on to another
        // one.
        string taken = Model.Server.CurrentServerDomain;
        new RegisterNewPlayerCommand("").Execute();
        Await(ScreenType.RegisterSelectClassScreen);
        Assert.NotEqual(taken, Model.Server.CurrentServerDomain);
    }

    /// <summary>By the account service, or by the world itself.</summary>
    [Theory]
    [InlineData(null, "error_multiple_characters_title")]
    [InlineData("fusion in progress", "merge_in_progress_title")]
    public void A_refused_character_is_explained(string? refusal, string title)
    {
        SignIn();
        AddCharacter("Lady Lint");
        // Set after the first hero is made, so that it is left for the second. Without a refusal
        // text nothing is set: the second hero then meets the service's own refusal, as the
        // account already has one on this world.
        if (refusal != null) client.World.Control.Fail("VQAccountCharCreate", FaultKind.Refused, text: refusal);
        var hero = new Character { Name = "Sir Late", Class = Class.Scout, Race = Race.Elf, Gender = Gender.Female };
        new VQAccountCharacterCreateAction(Account.UserID, hero, "en", null, null).Execute();
        Await(ScreenType.Dialog);
        Assert.Contains(LocaProvider.Localize(title), Main.Root.GetAllBelow<KestroText>().Select(text => text.Text));
    }

    /// <summary>The account hears of it, and what the device keeps for the character stays.</summary>
    [Fact]
    public void A_character_of_the_account_that_gets_another_name_stays_the_same()
    {
        SignIn();
        string id = AddCharacter("Lady Lint");
        LogIn(id);
        Await(ScreenType.Town);
        // Kept on the device for this hero; if the new name made him a stranger, the 25 would be
        // lost.
        PlayerPrefHandling.SetCurrentPlayerIdleMultiplier(Model, 25, savePrefs: true);
        // The next login then asks for another name, which is why the test goes back to the
        // selection and logs in again.
        client.World.Control.Bless("namesake");
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        LogIn(id);
        Await(ScreenType.ChangeName);
        // The field already holds the old name and has the focus, so typing adds to it: "Lady
        // Lint" becomes "Lady Linten".
        client.Host.Type("en");
        client.Host.Press(Key.Return);
        client.Host.Press(Key.Return);
        Await(ScreenType.Town);
        Assert.Equal(("Lady Linten", 25),
            (Assert.Single(PlayerPrefHandling.VQAccount.GetCharacters()).Name, PlayerPrefHandling.GetCurrentPlayerIdleMultiplier(Model)));
        // The device and the account keep the name separately, so both are checked.
        Assert.Equal("Lady Linten", Assert.Single(Account.Characters.characters).name);
    }

    [Theory]
    [InlineData(FaultKind.Refused, false)]
    [InlineData(FaultKind.Unsent, true)]
    public void An_automatic_login_that_fails_leads_to_the_selection_and_only_a_refused_one_is_not_tried_again(FaultKind fault, bool isTriedAgain)
    {
        SignIn();
        string id = AddCharacter("Lady Lint");
        Account.SaveCharacterAutoLogin(id);
        client.World.Control.Fail("VQAccountCharLogin", fault, text: "server full");
        new AutoLoginAction(PlayerPrefHandling.VQAccount.GetCharacters()[0]).Execute();
        Await(ScreenType.PlayerSelect);
        // A refusal clears the stored automatic login, while a command that was not even sent
        // leaves it for the next start.
        Assert.Equal(isTriedAgain, Account.Characters.AutoLoginCharacter != null);
        Assert.False(Model.IsLoggedIntoCharacter());
    }

    /// <summary>The token has run out while the player was away.</summary>
    [Fact]
    public void A_sign_in_that_has_run_out_is_renewed_once_and_then_given_up()
    {
        SignIn();
        // Only the secret is stale; the refresh token is still good, so the check succeeds and
        // leaves a new secret behind.
        Account.OnAuthSucceeded("stale", Account.Credentials.Refresh, SsoAuthenticationMethods.Mail);
        Call((yes, no) => new VQAccountCheckStatusAction(fullAccountCheck: false, yes, no).Execute());
        Assert.NotEqual("stale", Account.Credentials.Secret);

        // Now the refresh token is stale as well, so renewing fails and the player is told in a
        // dialog.
        Account.OnAuthSucceeded("stale", "stale as well", SsoAuthenticationMethods.Mail);
        new VQAccountCheckStatusAction(fullAccountCheck: false, null, null).Execute();
        Await(ScreenType.Dialog);
        // One condition for three traces that must be gone: the login, the automatic login and the
        // stored credentials.
        Assert.False(Account.IsLoggedIn || Account.UsesAutoLogin() || Secrets.Has("credentials"));
    }

    [Fact]
    public void A_refused_order_falls_back_to_the_last_one_that_was_accepted()
    {
        SignIn();
        // One hero for each world, because the account may not have two on the same one.
        foreach (var (world, name) in new[] { (1, "Hero of One"), (2, "Hero of Two") })
        {
            Model.Server.SetCurrentServerDomain($"w{world}.varnquist.invalid");
            AddCharacter(name);
        }
        Account.Surveys.OpenSurveys.Clear();
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        // Sorted as shown. The array keeps this first order, so cards[0] stays the same card
        // wherever it is dragged.
        var cards = Main.Root.GetAllBelow<CharacterSelectButton>().OrderBy(card => card.Rect.SiblingIndex).ToArray();
        MoveToTheEnd(cards[0]);
        // From here on requests to the world fail. The first move was accepted and left the order
        // 1, 0; the second would make it 0, 1 but must fall back to 1, 0.
        Web.Route(World.HostEnding, _ => WebAnswer.Failed("offline"));
        MoveToTheEnd(cards[1]);
        Assert.True(cards[1].Rect.SiblingIndex < cards[0].Rect.SiblingIndex);

        void MoveToTheEnd(CharacterSelectButton card)
        {
            // Cards can be dragged between the two presses: the first turns managing on, the
            // second turns it off.
            client.Click("manageButton");
            client.Host.Drag(card.Object, new(190, 0), frames: 12);
            client.Host.Run(seconds: 1);
            client.Click("manageButton");
        }
    }

    /// <summary>The service keeps stars; the device keeps which sections are folded, whatever is looked at in between.</summary>
    [Fact]
    public void The_account_looks_as_the_player_left_it()
    {
        SignIn();
        for (int world = 1; world <= 3; world++)
        {
            Model.Server.SetCurrentServerDomain($"w{world}.varnquist.invalid");
            // The word is picked by the number of the world: world 2 takes index 1, which is
            // "Two".
            AddCharacter($"Hero of {"One Two Three".Split(' ')[world - 1]}");
        }
        Account.Surveys.OpenSurveys.Clear();
        // Not seen any more, though the account still counts him.
        PlayerPrefHandling.VQAccount.GetCharacters().Single(hero => hero.Name == "Hero of Three").CharacterDeleteAt = UnixTimestamp.UtcSeconds - 1;
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        client.Host.Click("manageButton");
        // A click on the status while managing gives the star, which moves the hero to the
        // favorites.
        client.Host.Click(Card("Hero of Two").Object.Find("characterStatus")!);
        client.Host.Run(seconds: 0.5);
        client.Host.Click("manageButton");
        client.Host.Run(seconds: 0.5);
        client.Host.Click(Section("others").Object.Find("arrowButton")!);
        // Going to the local heroes and back shows the sections anew, and the folded one must
        // still be folded.
        client.Host.Click("localButton");
        client.Host.Click("accountButton");
        client.Host.Run(seconds: 0.5);
        Assert.Equal((true, false), (Section("favorites").Expanded, Section("others").Expanded));

        // Fetched again, so that the star is read from the service and not from what the client
        // remembered.
        Call(VQAccountRequest.CharacterList);
        Assert.Equal("Hero of Two", Assert.Single(Account.Characters.characters, character => character.is_favorite == 1).name);
    }

    static AccordionTab Section(string name) => Main.Root.Find(name)!.Get<CharacterSection>()!.Tab;
    static CharacterSelectButton Card(string name) => Main.Root.GetAllBelow<CharacterSelectButton>().Single(card => card.PlayerData.Name == name);
}
