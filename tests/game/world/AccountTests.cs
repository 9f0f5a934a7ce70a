namespace KestroGames.Tests;

/// <summary>The account service, by the client's own calls.</summary>
public class AccountTests : WorldClient
{
    const string Mail = "ann@example.com";

    static VQAccount Account => SsoManager.CurrentVQAccount;

    public AccountTests()
    {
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
        int? result = null;
        request(() => result = 0, () => result = SsoManager.LastErrorCode);
        while (result == null) Main.Frame(0.04);
        return result.Value;
    }

    static int SignUp(string name = "Ann", string mail = Mail) =>
        Call((success, failure) => VQAccountRequest.SignUpWithMail(name, mail, mail, Password, Password, "en", success, failure));

    static int SignIn(string password = Password) =>
        Call((success, failure) => VQAccountRequest.LoginWithMail("Ann", password, "en", true, success, failure));

    [Fact]
    public void An_account_holds_characters_of_its_worlds()
    {
        Assert.Equal(0, SignUp());
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS, SignUp(mail: "other@example.com"));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EXISTS, SignUp(name: "Bob"));
        Assert.Equal(0, SignIn());
        Assert.Equal((true, Mail), (Account.IsLoggedIn, Account.Mail));

        ARequest Create(string name) => new VQAccountCreateCharacterRequest(Account.UserID, name, Gender.Male, Race.Orc, Class.Druid, new FaceData(), "", "en");
        Do(Create("Grumble"));
        Assert.Equal("vqa multiple characters", Refusal(Create("Mumble")));
        var character = Assert.Single(Account.Characters.characters);
        Assert.Equal(("Grumble", (int)Class.Druid, 1), (character.name, (int)character.char_class, (int)character.server_id));

        Do(new VQAccountLoginCharacterRequest(Account.UserID, character.id, "device", "", 0));
        Assert.Equal("Grumble", Model.Players.Own.Name);
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.RefreshAccessToken(Account.Credentials.Refresh, SsoAuthenticationMethods.Mail, success, failure)));
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.GetAccountStatus(success, failure)));

        var proof = RequestHelper.HashPassword(Password, 0);
        Assert.Equal(0, Call((success, failure) => VQAccountRequest.DeleteCharacter(character.id, "credentials", proof, Mail, success, failure)));
        Assert.Empty(Account.Characters.characters);
        Assert.Equal("", Refusal(new AccountCheckRequest("Grumble")));
    }

    [Fact]
    public void Wrong_passwords_close_the_account_for_a_while()
    {
        SignUp();
        for (var i = 0; i < 4; i++) Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS, SignIn("wrong"));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, SignIn("wrong"));
        Assert.Equal(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, SignIn());
        Wait(600);
        Assert.Equal(0, SignIn());
    }

    /// <summary>Until the device has shown that it knows the new token, the old one still opens the account.</summary>
    [Fact]
    public void A_lost_answer_costs_no_sign_in()
    {
        SignUp();
        SignIn();
        var first = Account.Credentials.Refresh;
        Assert.Equal((0, 0), (Renew(first), Renew(first)));
        var second = Account.Credentials.Refresh;
        Assert.Equal((0, VQAccountErrorCodes.SSO_TOKEN_INVALID), (Renew(second), Renew(first)));
        Assert.Equal(0, Call(VQAccountRequest.Logout));
        Assert.Equal(VQAccountErrorCodes.SSO_TOKEN_INVALID, Renew(second));

        static int Renew(string token) => Call((success, failure) => VQAccountRequest.RefreshAccessToken(token, SsoAuthenticationMethods.Mail, success, failure));
    }
}
