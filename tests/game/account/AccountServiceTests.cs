/*
 * Checks the account client against canned answers, from the request form to the account state it
 * leaves behind. The constructor routes the service's host to a handler that logs each request in
 * sent and looks its answer up by path. Do starts a call, runs frames until the answers have come
 * in and returns the callbacks heard as one text. Most tests sign in first and then replace single
 * entries of answers, so the order of these two steps matters.
 */
namespace KestroGames.Tests;

/// <summary>The calls to the account service, answered with the service's literal texts.</summary>
public class AccountServiceTests : Fresh
{
    const string SignedIn = """
        {"success":true,"data":{"token":{"access_token":"acc","refresh_token":"ref"},
         "account":{"uuid":"u1","username":"Ann of Elm","email":"a@b.de"},"sso":["steam","mail"]}}
        """;

    /// <summary>
    /// Cas comes first in the text but has order 1, while Ann has order 0, given as a string, so a
    /// sorted list starts with Ann. Cas also carries two world numbers, 2 and the original 9.
    /// </summary>
    const string Characters = """
        {"success":true,"data":{"servers":[1,7],"characters":[
        {"id":"b","name":"Cas","char_class":2,"level":30,"server_id":2,"server_id_original":9,"order":1,"delete_at":null},
        {"id":"a","name":"Ann","server_id":1,"order":"0","is_favorite":1}]}}
        """;

    /// <summary>
    /// Requests in the order they arrived: sent[0] is the login, and sent[^1] the latest one.
    /// </summary>
    readonly List<WebRequest> sent = [];
    readonly List<string> ends = [];
    /// <summary>
    /// Answers by path. A status of 0 is no HTTP status but makes the handler report a failed
    /// connection.
    /// </summary>
    readonly Dictionary<string, (string Text, int Status)> answers = new()
    {
        ["/json/login"] = (SignedIn, 200),
        ["/json/client/characters"] = (Characters, 200),
        ["/json/signup"] = ("""{"success":true,"data":{"account":{"uuid":"u2","username":"bob"}}}""", 200),
    };

    public AccountServiceTests()
    {
        PlayerPrefHandling.Init();
        GameModelManager.CurrentGameModel.Config = new();
        Clock.StopAt(new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        VQAccountRequest.Init("https://accounts.varnquist.invalid");
        // Answers arrive while frames run, not inside the call, which is why Do has to advance
        // frames.
        Web.RoutesInFrame = true;
        Web.Route("accounts.varnquist.invalid", request =>
        {
            sent.Add(request);
            // A path without an entry gets an empty success, so a mistyped path in a test does not
            // show up as a failure here.
            var (text, status) = answers.GetValueOrDefault(new Uri(request.Address).AbsolutePath, ("""{"success":true,"data":{}}""", 200));
            return status == 0 ? WebAnswer.Failed("no way") : WebAnswer.Of(text, status);
        });
    }

    static VQAccount Account => SsoManager.CurrentVQAccount;

    /// <summary>
    /// Returns for example "success" or "failure 1040", joined with commas in the order heard, and
    /// an empty text if no callback ran. A callback that runs twice therefore breaks the
    /// comparison. The error code is read at the moment of the failure, before a later call can
    /// change it.
    /// </summary>
    string Do(Action<Action, Action> call)
    {
        ends.Clear();
        call(() => ends.Add("success"), () => ends.Add("failure " + SsoManager.LastErrorCode));
        for (int i = 0; i < 6; i++) Main.Frame(0.04);
        return string.Join(", ", ends);
    }

    void SignIn() => Assert.Equal("success", Do((yes, no) => VQAccountRequest.LoginWithMail("ann", "Abcdefg1", "en", true, yes, no)));

    [Fact]
    public void Signing_in_reads_the_account_and_its_characters_and_keeps_the_tokens_secret()
    {
        SignIn();
        Assert.Equal((true, "Ann of Elm", "a@b.de", VQAccountMailStatus.ValidatedMail),
            (Account.IsLoggedIn, Account.AccountName, Account.Mail, Account.MailStatus));
        Assert.Equal([SsoAuthenticationMethods.SteamExternal, SsoAuthenticationMethods.Mail], Account.UsedMethods);
        Assert.Equal(["Ann", "Cas"], PlayerPrefHandling.VQAccount.GetCharacters().Select(c => c.Name));
        // World 9 finds Cas through server_id_original, though server_id is 2. World 7 is in the
        // list of servers but holds no character, so one can be added.
        Assert.Equal(("b", true, false),
            (Account.Characters.GetCharacterOnWorld(9)?.id, Account.Characters.HasCharacterOnGameWorld(7), Account.CanAddCharacterOnWorld(7)));

        var form = sent[0].Form!;
        Assert.Equal("username password language appsflyer_id remember_me", string.Join(' ', form.Keys));
        // The password leaves the client hashed, and the request after the login already carries
        // the new access token.
        Assert.Equal((RequestHelper.HashPassword("Abcdefg1", 0), "Bearer acc"), (form["password"], sent[1].Headers["Authorization"]));

        Preferences.Save();
        Assert.DoesNotContain("acc", Files.ReadText("preferences.json"));
        // With the state in memory dropped, the name and the refresh token "ref" have to come from
        // what was stored.
        SsoManager.Forget();
        Account.SetAutologin(true);
        Assert.Equal((true, "Ann of Elm", true, "ref"), (Account.IsLoggedIn, Account.AccountName, Account.AutoLogin(), Account.Credentials.Refresh));
    }

    /// <summary>
    /// Columns are the body, the HTTP status, the expected error code and whether the sign-in
    /// survives. A code in the body counts with status 400 and 200 alike; without a readable one
    /// the result is -1, and -100 for a lost connection. Of these rows only the 401 ends the
    /// sign-in.
    /// </summary>
    public static TheoryData<string, int, int, bool> Failures => new()
    {
        { """{"success":false,"status":400,"error":{"code":1040}}""", 400, 1040, true },
        { """{"success":false,"status":400,"error":{"code":1040}}""", 200, 1040, true },
        { """{"success":false,"status":401}""", 401, -1, false },
        { """{"success":true}""", 200, -1, true },
        { "<html>", 502, -1, true },
        { "", 200, -1, true },
        { "", 0, -100, true },
    };

    /// <summary>Whatever the service does, the caller hears it once.</summary>
    [Theory]
    [MemberData(nameof(Failures))]
    public void Every_failure_is_reported_once(string text, int status, int code, bool staysSignedIn)
    {
        SignIn();
        // Replaced only after SignIn, which reads the characters too and would otherwise fail
        // itself.
        answers["/json/client/characters"] = (text, status);
        Assert.Equal("failure " + code, Do(VQAccountRequest.CharacterList));
        Assert.Equal((staysSignedIn, staysSignedIn), (Account.IsLoggedIn, VQAccountRequest.AuthHeader.ContainsKey("Authorization")));
        // The stored credentials must share the fate of the sign-in, or a later start would
        // disagree with the running program.
        Assert.Equal(staysSignedIn, Secrets.Has("credentials"));
    }

    /// <summary>Else the characters of an account that is gone would take those of the device with them.</summary>
    [Theory]
    [InlineData(200)]
    [InlineData(401)]
    public void An_answer_that_comes_after_the_sign_out_changes_nothing(int status)
    {
        SignIn();
        answers["/json/client/characters"] = (status == 200 ? Characters : """{"success":false,"status":401}""", status);
        // The four calls run before Do advances a frame, so the character list is still open when
        // the account changes. Its late answer must reach its caller as a failure, even with
        // status 200, and the sign-up still succeeds.
        Assert.Equal("failure -1, success", Do((yes, no) =>
        {
            VQAccountRequest.CharacterList(yes, no);
            Account.OnLogoutReceived();
            VQAccountRequest.SignUpWithMail("bob", "b@c.de", "b@c.de", "x", "x", "en", yes, no);
            Account.OnAuthSucceeded("bobs", "own", SsoAuthenticationMethods.Mail);
        }));
        // A late 200 must not bring Ann and Cas into the new account, and a late 401 must not sign
        // it out.
        Assert.Equal((true, "bobs", 0), (Account.IsLoggedIn, Account.Credentials.Secret, PlayerPrefHandling.VQAccount.GetCharacters().Count));
    }

    [Fact]
    public void A_status_check_may_fail_without_signing_out_and_a_lock_tells_its_end()
    {
        SignIn();
        answers["/json/client/status"] = ("""{"success":false,"status":401}""", 401);
        // Unlike the character list, this request leaves the account signed in after a 401, as the
        // last assertion shows.
        Assert.Equal("failure -1", Do(VQAccountRequest.GetAccountStatus));
        answers["/json/login"] = ("""{"success":false,"error":{"code":1012,"till":1767225700}}""", 423);
        Assert.Equal("failure 1012", Do((yes, no) => VQAccountRequest.LoginWithMail("ann", "x", "en", false, yes, no)));
        // The lock ends at 1767225700, which is 100 seconds after the stopped clock. The key
        // remember_me is missing because the login was called with false; SignIn passes true and
        // sends it.
        Assert.Equal((true, 1767225700, false), (Account.IsLoggedIn, Account.AccountLockedUntil, sent[^1].Form!.ContainsKey("remember_me")));
    }

    /// <summary>
    /// TANE changes the mail status and gives the new address, whereas TACR gives the address only.
    /// Keys SV1 and SV2 each count as a survey, with or without available_till.
    /// </summary>
    [Theory]
    [InlineData("""{"TANE":{"email":"n@b.de"},"SV1":{"id":"s","available_till":5},"SV2":{"id":"t"}}""", VQAccountMailStatus.NotValidatedNewMail, "n@b.de", 2)]
    [InlineData("""{"TACR":{"email":"n@b.de"}}""", VQAccountMailStatus.ValidatedMail, "n@b.de", 0)]
    [InlineData("{}", VQAccountMailStatus.ValidatedMail, "", 0)]
    public void Open_actions_of_the_account_are_understood(string actions, VQAccountMailStatus mail, string newMail, int surveys)
    {
        SignIn();
        // With three dollar signs only the triple braces mark the inserted value, so the single
        // and double braces stay part of the JSON.
        answers["/json/client/status"] = ($$$"""{"success":true,"data":{"account":{"email":"a@b.de"},"actions":{{{actions}}}}}""", 200);
        Assert.Equal("success", Do(VQAccountRequest.GetAccountStatus));
        Assert.Equal((mail, newMail, surveys), (Account.MailStatus, Account.NewMail, Account.Surveys.OpenSurveys.Count));
    }

    [Fact]
    public void The_order_of_the_characters_can_be_changed_as_a_whole_only()
    {
        SignIn();
        // Two characters exist, so a list that names only "a" is refused.
        Assert.StartsWith("failure", Do((yes, no) => VQAccountRequest.SortCharacters(["a"], [], yes, no)));
        // Index 1 is Cas, and Ann is a favorite already. After the reversal both lists must read
        // b, a, which shows that favorites follow the new order too.
        PlayerPrefHandling.VQAccount.GetCharacters()[1].IsFavorite = true;
        Do((yes, no) => PlayerPrefHandling.VQAccount.UpdateCharacterSorting([.. PlayerPrefHandling.VQAccount.GetCharacters().Reverse()], yes, no));
        Assert.Equal("order[0]=b&order[1]=a&favorites[0]=b&favorites[1]=a", string.Join('&', sent[^1].Form!.Select(f => $"{f.Key}={f.Value}")));
    }

    [Fact]
    public void A_deleted_character_goes_at_once_or_later()
    {
        SignIn();
        // This answer returns the character with a deletion time, so "a" stays in the list with
        // 99. The one for "b" returns no character, and "b" is gone at once.
        answers["/json/client/character/a/delete"] = ("""{"success":true,"data":{"character":{"id":"a","name":"Ann","delete_at":99,"order":5}}}""", 200);
        answers["/json/client/character/b/delete"] = ("""{"success":true,"code":1530}""", 200);
        foreach (string id in (string[])["a", "b"])
            Assert.Equal("success", Do((yes, no) => VQAccountRequest.DeleteCharacter(id, "credentials", "x", "", yes, no)));
        Assert.Equal(("a", 99), Assert.Single(Account.Characters.characters.Select(c => (c.id, c.delete_at))));
    }

    /// <summary>As the worlds send them for an account's characters.</summary>
    [Theory]
    [InlineData("", "server not available")]
    [InlineData("Success:", "server not available")]
    [InlineData("""{"success":false,"error":{"code":1510}}""", "vqa multiple characters")]
    [InlineData("""{"success":false,"error":{"code":1501}}""", "server not available")]
    [InlineData("""{"success":true}""", null)]
    public void A_refusal_behind_a_game_command_gets_the_games_words(string text, string? error)
    {
        // Empty text, text that is not JSON and code 1501 all end in the general message, while
        // 1510 has words of its own. A success yields null, so the caller has no error to show.
        VQAccountRequestHelper.HandleRequestErrorResponse("", text, out var response);
        Assert.Equal(error, response?.ErrorMessage);
    }

    [Fact]
    public void Signing_in_through_the_browser_goes_on_when_the_player_is_back()
    {
        string opened = "";
        Device.OpenAddress = address => opened = address;
        answers["/json/sso/steamauth"] = ("""{"success":true,"data":{"id":"x1","redirect":"https://accounts.varnquist.invalid/page"}}""", 200);
        answers["/json/sso/steamauth/check/x1"] = ("""{"success":true,"data":{"id_token":"tok en+"}}""", 200);
        answers["/account/login"] = ("Success:&sessionid:abc&playerid:5", 200);
        var steam = new SsoSteamExternal();
        SsoManager.InitializeNewMethod(steam, null);
        SsoRequest.Init("https://accounts.varnquist.invalid");

        // The first step only opens the page and waits; the method is not initialized until the
        // check below has fetched the token and called Resume.
        Do((yes, _) => steam.Init(yes));
        Assert.Equal(("https://accounts.varnquist.invalid/page", true, false), (opened, steam.AwaitsRefocus, steam.IsInitialized));
        Do((_, no) => VQAccountRequest.CheckExternalLogin(steam, steam.Resume, no));
        Assert.True(steam.IsInitialized);

        Response? answer = null;
        Do((_, _) => SsoRequest.Login(steam, "s", response => answer = response, 3, "Ann Elm", 5, 7));
        Assert.Equal((true, 5), (answer!.Success, answer.Int("playerid")));
        // In the address a space ends up as %2B and a plus as %2b, so "tok en+" becomes
        // tok%2Ben%2b and "Ann Elm" becomes Ann%2BElm.
        Assert.EndsWith("/account/login?method=steam&sessionid=s&token=tok%2Ben%2b&externalid=x1&serverid=3&accountname=Ann%2BElm&playerid=5&oldserverid=7",
            sent[^1].Address);
    }

    [Fact]
    public void Characters_found_elsewhere_are_offered_unless_declined()
    {
        GameModelManager.CurrentGameModel.Config = Config.Parse("""{"servers":[{"i":3,"d":"w3","c":"eu"},{"i":4,"d":"w4","c":"eu"}]}""");
        // The entries "x:4" and "5:" lack a number and are skipped. Of the two for player 12 only
        // 12:4 is written back below.
        SsoManager.IgnoredAccounts.Parse("9:3,x:4,5:,12:8,12:4,");
        SsoAccount.Parse(Response.Parse("Success:&steamssoaccounts.s:12,Hero,3;5,Mage,4;;7,Half;9,Old,3;", ""), "steamssoaccounts");
        // The empty entry and "7,Half" are skipped, and 9 on world 3 is declined. Hero stays on
        // offer because 12 was declined for world 4, not for world 3.
        Assert.Equal([new SsoAccount(12, "Hero", 3, "steam"), new SsoAccount(5, "Mage", 4, "steam")], SsoManager.ImportableAccounts);
        SsoManager.IgnoredAccounts.Persist();
        Assert.Equal("9:3,12:4,", Preferences.GetText("ignoreimport"));
    }
}
