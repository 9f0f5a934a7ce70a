/*
 * Drives the account requests of the client against the practice world and checks the codes, the
 * account data and the characters that come back. Those requests answer through callbacks, so Call
 * runs frames until one has fired and turns the outcome into a number; SignUp and SignIn are built
 * on it. What a request has learned lands in the static SsoManager.CurrentVQAccount, where the
 * tests read it afterwards. Effects on the game world itself are checked with Do and Refusal,
 * which send ordinary game requests.
 */
namespace KestroGames.Tests;

/// <summary>The account service, by the client's own calls.</summary>
public class AccountTests : WorldClient
{
    const string Mail = "ann@example.com";

    static VQAccount Account => SsoManager.CurrentVQAccount;

    /// <summary>
    /// The base class has set up World by the time this body runs. The letters are switched on
    /// before any sign-up, as no test here opens one by itself. The address ends in .invalid, a
    /// domain reserved so that it resolves nowhere, which keeps a stray request off the network.
    /// </summary>
    public AccountTests()
    {
        World.Control.ConfirmsLetters = true;
        PlayerPrefHandling.Init();
        VQAccountRequest.Init("https://accounts.varnquist.invalid");
    }

    /// <summary>Refusals are also told in the log.</summary>
    public override void Dispose()
    {
        IgnoreComplaints("/json/");
        base.Dispose();
    }

    /// <summary>0 for success, else the code of the refusal.</summary>
    static int Call(Action<Action, Action> request)
    {
        // Null means that neither callback has run yet, which 0 could not say because it stands
        // for success. The loop below ends as soon as one of them has set a number.
        int? result = null;
        // The error code is read inside the callback, at the moment of failure, so that it belongs
        // to this request and not to a later one.
        request(() => result = 0, () => result = SsoManager.LastErrorCode);
        while (result == null) Main.Frame(0.04);
        return result.Value;
    }

    /// <summary>
    /// Mail and password are both handed over twice, as entry and repetition, so a refusal cannot
    /// come from a mismatch. A test changes one argument and leaves the rest as they were.
    /// </summary>
    static int SignUp(string name = "Ann", string mail = Mail) =>
        Call((success, failure) => VQAccountRequest.SignUpWithMail(name, mail, mail, Password, Password, "en", success, failure));

    /// <summary>
    /// The name is fixed to the default of SignUp, so this finds an account only after a sign-up
    /// under that name.
    /// </summary>
    static int SignIn(string password = Password) =>
        Call((success, failure) => VQAccountRequest.LoginWithMail("Ann", password, "en", true, success, failure));

    [Fact]
    public void An_account_holds_characters_of_its_worlds()
    {
        Assert.Equal(0, SignUp());
        // The mail is new here and the name is taken; in the next line it is the other way round.
        // With one thing changed at a time, the code shows which of the two was matched.
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS, SignUp(mail: "other@example.com"));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EXISTS, SignUp(name: "Bob"));
        Assert.Equal(0, SignIn());
        Assert.Equal((true, Mail), (Account.IsLoggedIn, Account.Mail));

        // The name is the one thing that differs between two calls, so the second refusal concerns
        // the number of characters and not the choice of name.
        ARequest Create(string name) => new VQAccountCreateCharacterRequest(Account.UserID, name, Gender.Male, Race.Orc, Class.Druid, new FaceData(), "", "en");
        Do(Create("Grumble"));
        Assert.Equal("vqa multiple characters", Refusal(Create("Mumble")));
        var character = Assert.Single(Account.Characters.characters);
        Assert.Equal(("Grumble", (int)Class.Druid, 1), (character.name, (int)character.char_class, (int)character.server_id));

        Do(new VQAccountLoginCharacterRequest(Account.UserID, character.id, "device", "", 0));
        Assert.Equal("Grumble", Model.Players.Own.Name);
        Assert.Equal(0,
            Call((success, failure) => VQAccountRequest.RefreshAccessToken(Account.Credentials.Refresh, SsoAuthenticationMethods.Mail, success, failure)));
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.GetAccountStatus(success, failure)));

        // The same hash serves as proof for the account service here and for the game's own
        // AccountDeleteRequest in the next test.
        string proof = RequestHelper.HashPassword(Password, 0);
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.DeleteCharacter(character.id, "credentials", proof, Mail, success, failure)));
        Assert.Empty(Account.Characters.characters);
        // An empty refusal means that the name is free again: the character is gone from the world
        // and not just from the account's list.
        Assert.Equal("", Refusal(new AccountCheckRequest("Grumble")));
    }

    /// <summary>Whoever takes the name later is somebody else, who stays when the account ends.</summary>
    [Fact]
    public void A_character_deleted_by_his_own_password_leaves_his_account()
    {
        string proof = RequestHelper.HashPassword(Password, 0);
        SignUp();
        SignIn();
        Enter();
        Do(new VQAccountConnectCharacterRequest(Account.UserID, Config.GetServerID(Model.Server.CurrentServerDomain)));
        // Goes to the world with the character's own password and passes the account service by.
        Do(new AccountDeleteRequest(Name, proof, 0, Mail));
        // Drops the key left by the deleted character's session before the same name is entered
        // anew.
        Model.Server.CryptoKey = [];
        Enter();
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.DeleteAccount("credentials", proof, Mail, success, failure)));
        Assert.Equal("character exists", Refusal(new AccountCheckRequest(Name)));

        // The number before the present one belongs to the first holder of the name. Removing him
        // from the realm must not free a name that the newcomer now holds.
        Change(me => me.Realm.Delete(me.Realm.Hero(me.World, me.ID - 1)));
        Assert.Equal("character exists", Refusal(new AccountCheckRequest(Name)));
    }

    /// <summary>Also when he enters by his own password, of which the account hears nothing.</summary>
    [Fact]
    public void A_character_marked_for_deletion_stays_when_he_is_played_again()
    {
        string proof = RequestHelper.HashPassword(Password, 0);
        SignUp();
        SignIn();
        Enter();
        // A fresh character vanishes at once, as the first test shows. At level 10 he is still
        // there to be played a day after the deletion.
        Change(me => me.Character.Level = 10);
        Do(new VQAccountConnectCharacterRequest(Account.UserID, Config.GetServerID(Model.Server.CurrentServerDomain)));
        string id = Assert.Single(Account.Characters.characters).id;
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.DeleteCharacter(id, "credentials", proof, Mail, success, failure)));
        Wait(86_400);
        LoginAgain();
        // Eight days have now passed since the deletion was asked for and seven since he was
        // played. The new sign-in below then has to list him still.
        Wait(7 * 86_400);
        Assert.Equal(0, SignIn());
        Assert.Single(Account.Characters.characters);
    }

    [Fact]
    public void Wrong_passwords_close_the_account_for_a_while()
    {
        SignUp();
        // Four wrong passwords are answered as such and the fifth closes the account.
        for (int i = 0; i < 4; i++) Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS, SignIn("wrong"));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, SignIn("wrong"));
        // Even the right password is refused now, so it is the account that is closed. After 600
        // seconds the same call succeeds.
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, SignIn());
        Wait(600);
        Assert.Equal(0, SignIn());
    }

    [Fact]
    public void The_streaming_service_knows_the_account_until_it_is_told_to_forget_it()
    {
        SignUp();
        SignIn();
        // Loads the page at once in place of a browser, which plays the user's part in the
        // connection.
        Device.OpenAddress = page => Load(page);
        // A tuple is evaluated from left to right, so the call has ended before the account is
        // read. Connecting leaves -1 as the number; the user name arrives with the status request
        // in the next line.
        Assert.Equal((0, -1), (Call(VQAccountRequest.TwitchConnect), Account.TwitchID));
        Assert.Equal((0, "Ann"), (Call(VQAccountRequest.GetAccountStatus), Account.TwitchUsername));
        Assert.Equal((0, ""), (Call(VQAccountRequest.TwitchDisconnect), Account.TwitchUsername));
        Assert.Equal(VQAccountErrorCodes.TWITCH_USER_NOT_CONNECTED, Call(VQAccountRequest.TwitchDisconnect));
    }

    /// <summary>Until the device has shown that it knows the new token, the old one still opens the account.</summary>
    [Fact]
    public void A_lost_answer_costs_no_sign_in()
    {
        SignUp();
        SignIn();
        string first = Account.Credentials.Refresh;
        // The second renewal with the same token plays a device that missed the first answer.
        Assert.Equal((0, 0), (Renew(first), Renew(first)));
        string second = Account.Credentials.Refresh;
        // Using the second token proves that it has arrived, and from then on the first is
        // refused.
        Assert.Equal((0, VQAccountErrorCodes.SSO_TOKEN_INVALID), (Renew(second), Renew(first)));
        Assert.Equal(0, Call(VQAccountRequest.Logout));
        // No renewal has used the successor of this token yet, so it is the logout that closes it.
        Assert.Equal(VQAccountErrorCodes.SSO_TOKEN_INVALID, Renew(second));

        static int Renew(string token) =>
            Call((success, failure) => VQAccountRequest.RefreshAccessToken(token, SsoAuthenticationMethods.Mail, success, failure));
    }

    /// <summary>From the service's page in the browser to an account, and to a character that needs no password.</summary>
    [Fact]
    public void A_service_of_others_opens_accounts_and_worlds()
    {
        string page = "";
        // Keeps the address without loading it, so that the login can be checked once before the
        // user has agreed and once after.
        Device.OpenAddress = address => page = address;
        var steam = new SsoSteamExternal();
        SsoManager.InitializeNewMethod(steam, null);
        SsoRequest.Init("https://accounts.varnquist.invalid");
        steam.Init(null);
        while (page == "") Main.Frame(0.04);
        Assert.Equal(VQAccountErrorCodes.SSO_TOKEN_INVALID, Call((yes, no) => VQAccountRequest.CheckExternalLogin(steam, yes, no)));
        Assert.Contains("<h1>", Load(page));
        Assert.Equal(0, Call((yes, no) => VQAccountRequest.CheckExternalLogin(steam, yes, no)));

        // Hides the inherited Enter within this test, which is why that one is called below with
        // its class name.
        int Enter() => Call((yes, no) => VQAccountRequest.LoginWithSSO(steam, "en", true, yes, no));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN, Enter());
        Assert.Equal(0, Call((yes, no) => VQAccountRequest.SignUpWithSSO("Ann", steam, "en", yes, no)));
        Assert.Equal((0, true), (Enter(), Account.UsedMethods.SetEquals([SsoAuthenticationMethods.SteamExternal])));
        // Has to come before the removal, which asks for a password that the account gets only
        // here.
        Assert.Equal(0, Call((yes, no) => VQAccountRequest.ConnectMail(Mail, Mail, Password, Password, yes, no)));
        Assert.Equal(0, Call((yes, no) => VQAccountRequest.RemoveSSO(Password, steam, yes, no)));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN, Enter());

        WorldClient.Enter();
        var own = Model.Players.Own;
        int world = Config.GetServerID(Model.Server.CurrentServerDomain);
        // Does for requests with a single callback what Call does for those with two, and hands
        // back the whole answer.
        Response Ask(Action<Action<Response>> ask)
        {
            Response? answer = null;
            ask(response => answer = response);
            while (answer == null) Main.Frame(0.04);
            return answer;
        }
        // Ties the hero to the identity at the service. The first call succeeds with an empty
        // message and the repetition is refused.
        string Tie() => Ask(then => SsoRequest.CheckAccount(steam, Model.Server.SessionID, then, world, own.Name, (int)own.ID)).ErrorMessage;
        Assert.Equal(("", "character_exists"), (Tie(), Tie()));
        Ask(then => SsoRequest.GetAccountList(steam, "", then, isBeta: false));
        Assert.Equal(new SsoAccount((int)own.ID, Name, world, "steam"), Assert.Single(SsoManager.ImportableAccounts));
        var ticket = Ask(then => SsoRequest.Login(steam, "", then, world, own.Name, (int)own.ID, 0));
        // Session and player number come from the service's ticket, so no password is sent. The
        // poll below shows that the world accepts the session.
        Do(new AccountLoginSSOClientRequest(ticket.Text("sessionid"), ticket.Int("playerid"), "device", "", 0, ""));
        Assert.Equal((true, ""), (Model.Server.SessionID != "", Refusal(new PollRequest())));
    }
}
