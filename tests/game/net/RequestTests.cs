/*
 * Follows a command from its parameters to what its answer does to the model. A test puts the
 * coming reply into the inherited answer, starts a request with Execute and calls Run to let it be
 * sent and answered; sent then holds what went out. Callbacks write into heard, so one comparison
 * covers both the order of the steps and the state of the model at each. Further tests cover
 * answers that are late, held back, refused or missing, the escaping of text, and plain downloads
 * through CustomRequest.
 */
namespace KestroGames.Tests;

public class RequestTests : WithServer
{
    /// <summary>
    /// Callbacks add their lines here in the order they run, often with the number of mushrooms
    /// they see at that moment.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>
    /// The requests start from a known session, because its ID goes out in a header that is
    /// compared literally.
    /// </summary>
    public RequestTests() => (Model.Server.SessionID, Model.Server.IsConnected) = ("0123456789abcdef0123456789abcdef", true);

    /// <summary>
    /// Pairs a request with the text of its parameters, joined by slashes. A switch is mostly 1 or
    /// 0, but the circus sends -1 for not hard. Optional parameters are left out at the end, as
    /// with FortressEnemyRequest, or sent empty, as in "Ann//". A slash inside a text becomes $s so
    /// that it does not split the parameter: "Ann/Bob" goes out as Ann$sBob.
    /// </summary>
    public static TheoryData<ARequest, string> Commands => new()
    {
        { new PlayerAdventureStartRequest(2, true), "2/1" },
        { new PollRequest(), "" },
        { new FortressEnemyRequest(true), "1" },
        { new FortressEnemyRequest(false, 12), "0/12" },
        { new FortressSecretDepotCollectRequest(ResourceType.Stone, 500), "0/500" },
        { new PlayerDungeonBattleRequest(DungeonType.None + 1, false), "1/0" },
        { new PlayerGetHallOfFameRequest { Rank = -4 }, "-4//0/0" },
        { new RollDiceRequest([3, 0, 0, 0, 6]), "0/3/0/0/0/6" },
        { new AccountCheckRequest("Ann"), "Ann//" },
        { new AccountPasswordChangeRequest("Ann", "a", 1, "b"), "Ann/a/1/b/" },
        { new GroupSetDescriptionRequest("", "a/b"), "§a$sb" },
        { new PlayerMessageSendRequest("Ann/Bob", "c", "d"), "Ann$sBob/c/d/0" },
        { new PlayerWhisperRequest("Ann/Bob", "c"), "Ann$sBob/c" },
        { new PlayerPetFeedRequest(7, 20, false), "7/20" },
        { new PetsDungeonFightRequest(true, (int)PetType.Water + 1, 10, 81), "1/5/10/81" },
        { new CircusSetMonsterMultiplierModeRequest(hard: false, boss: false), "-1/0" },
        { new GroupTournamentShopBuyRequest(0, GuildTournamentSnackType.ChiliIce, 5, GuildTournamentSnackCurrency.Tickets), "1/4/5/1" },
        { new PlayerFriendSetRequest(7, FriendStatus.Ignore), "7/-1" },
        { new BlessRequest(BlessAction.None, 5), "/5" },
        { new UnlockFeatureRequest(new Unlock(UnlockType.Dungeon, 2)), "30/2" },
        { new PlayerDungeonOpenRequest(true), "1" },
        { new PlayerDungeonOpenRequest(true) { Parameterless = true }, "" },
        { new GroupJoinListRequest { Parameterless = true }, "0" },
        { new PlayerNewWaresRequest(ShopType.Magic, skipByAd: true), "2/2" },
        { new PlayerSmithAddSocketAndGemRequest(true, DragDropArea.Inventory, 2), "1/1/2" },
        { new PlayerSmithAddSocketAndGemRequest(true, DragDropArea.Inventory, 2, DragDropArea.Backpack, 4), "1/1/2/2/4" },
        { new PlayerItemMoveRequest(DragDropArea.Backpack, 3, DragDropArea.Inventory, 1, null), "2/3/1/1/0/0/0/0" },
        { new ShopCheckoutRequest { Platform = PaymentPlatformID.WebGL, ProductID = "p", Locale = "de", Description = "d" }, "1/p/de/d" },
        { new ShopCheckoutRequest { Platform = PaymentPlatformID.Android, ProductID = "p", FreeOrPayedWithInGameCurrency = true }, "2/p/" },
    };

    [Theory]
    [MemberData(nameof(Commands))]
    public void Parameters_travel_in_their_order(ARequest request, string parameters) => Assert.Equal(parameters, request.ToString());

    [Fact]
    public void An_encrypted_command_is_what_the_server_expects()
    {
        new PlayerAdventureStartRequest(2, false).Execute();
        Run();
        var request = Assert.Single(sent);
        // With no crypto ID set, the default one stands in front of the encrypted text. The digits
        // after rnd=0. are not compared, which is why the address is checked from both ends. The
        // encrypted part is compared literally, so the same command has to give the same text on
        // every run.
        Assert.StartsWith("https://w1.varnquist.invalid/req.php?req=0-00000000000000"
            + "Rns4LUAFboXhfYivbQsKZRFXR7mkswHTAlBNTPQ3a-_KSk-At28H0dBkDgA5254O07m_n8aneLilwijq8efSzQ==&rnd=0.", request.Address);
        Assert.EndsWith("&c=0", request.Address);
        Assert.Equal(("0123456789abcdef0123456789abcdef", "0"), (request.Headers["KG-Session"], request.Headers["KG-Player"]));
    }

    /// <summary>
    /// The crypto ID and key belong to the model's own server. A request with its own
    /// ServerDomainProvider goes to another host, which has to get the default ID instead.
    /// </summary>
    [Fact]
    public void Another_world_is_asked_without_the_key_of_this_one()
    {
        Model.Server.CryptoIDString = "a1b2c3d4e5f60718";
        Model.Server.CryptoKey = new byte[16];
        new GetServerVersionRequest().Execute();
        // Both requests are started before one Run, so sent[0] and sent[1] also rely on their
        // being sent in the order of Execute.
        new PlayerLookAtGlobalHofRequest("Ann") { ServerDomainProvider = new CustomServerDomainProvider("w2.varnquist.invalid") }.Execute();
        Run();
        Assert.StartsWith("https://w1.varnquist.invalid/req.php?req=a1b2c3d4e5f60718", sent[0].Address);
        Assert.StartsWith("https://w2.varnquist.invalid/req.php?req=0-00000000000000", sent[1].Address);
    }

    /// <summary>
    /// With no_enc set, the command goes to cmd.php with its name readable and the crypto ID as
    /// sid. The version query sends the default ID although another is set, and its empty params
    /// stays in the address.
    /// </summary>
    [Fact]
    public void A_plain_command_names_its_session_by_the_crypto_id()
    {
        Model.Config.no_enc = true;
        Model.Server.CryptoIDString = "a1b2c3d4e5f60718";
        new PlayerAdventureStartRequest(2, false).Execute();
        new GetServerVersionRequest().Execute();
        Run();
        Assert.Equal([
            "https://w1.varnquist.invalid/cmd.php?req=PlayerAdventureStart&params=Mi8w&sid=a1b2c3d4e5f60718",
            "https://w1.varnquist.invalid/cmd.php?req=getserverversion&params=&sid=0-00000000000000",
        ], sent.Select(request => request.Address));
    }

    /// <summary>
    /// By the time ResponseAction runs, the model already holds the 5 mushrooms, but its change
    /// event is raised only after Ended. The report on the network, with null for success, and
    /// OnResponseHandled come last. Code in ResponseAction can therefore read new values, but must
    /// not expect listeners of the model to have reacted.
    /// </summary>
    [Fact]
    public void An_answer_is_handled_in_its_order()
    {
        answer = () => WebAnswer.Of("sessionid:new&resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0");
        Model.Ressources.ModelChangedEvent += () => heard.Add("model " + Model.Ressources.Mushrooms);
        ARequest.OnNetworkError = failure => heard.Add(failure is null ? "online" : "offline");
        var request = new PollRequest
        {
            ResponseAction = _ => heard.Add("sender " + Model.Ressources.Mushrooms),
            Ended = response => heard.Add("ended " + response!.Success),
        };
        request.OnResponseHandled += _ => heard.Add("handled");
        request.Execute();
        // The name counts as in progress from Execute on, before anything is sent, until the
        // answer has been handled.
        Assert.True(ARequest.IsRequestInProgress("Poll"));
        Run();
        Assert.Equal(["sender 5", "ended True", "model 5", "online", "handled"], heard);
        Assert.Equal((false, "new"), (ARequest.IsRequestInProgress("Poll"), Model.Server.SessionID));
    }

    /// <summary>A checkout is answered in two languages. What follows the goods is ignored.</summary>
    [Theory]
    [InlineData("{\"success\":true}&resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0", true, 5)]
    [InlineData("{\"success\":true}&owndescription.s:{a}&resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0", true, 0)]
    [InlineData("{\"success\":false}&", false, 0)]
    [InlineData("{\"success\":true}", true, 0)]
    [InlineData("error:unknown product", null, 0)]
    [InlineData("", null, 0)]
    public void A_checkout_brings_its_goods(string text, bool? success, long mushrooms)
    {
        // JSON comes first, then & and ordinary messages. In the second row a description stands
        // before the resources, so these are no longer taken and the mushrooms stay 0.
        answer = () => WebAnswer.Of(text);
        new ShopCheckoutRequest { OnCheckoutRequestCompleted = result => heard.Add($"{result?.success} {Model.Ressources.Mushrooms}") }.Execute();
        Run();
        // The number is read inside the callback, so the goods have to be in the model by then. A
        // null success prints as nothing: a refusal or an empty answer is heard as " 0".
        Assert.Equal([$"{success} {mushrooms}"], heard);
    }

    /// <summary>
    /// The null reply marks the case in which the session is aborted before an answer can come. The
    /// first name is also compared in the test, since only "answer" counts as a success.
    /// </summary>
    public static TheoryData<string, WebAnswer?> Ends => new()
    {
        { "answer", WebAnswer.Of("timestamp:1") },
        { "refusal", WebAnswer.Of("error:no free workers") },
        { "no connection", WebAnswer.Failed("offline") },
        { "server error", WebAnswer.Of("timestamp:1", 500) },
        { "aborted", null },
    };

    /// <summary>However a request ends, its sender hears of it once, and what a failed one held back is let out.</summary>
    [Theory]
    [MemberData(nameof(Ends))]
    public void Every_request_ends_once(string end, WebAnswer? reply)
    {
        // The callbacks below throw on purpose, so exceptions must not make this test fail.
        ExpectsExceptions = true;
        answer = () => reply!;
        var request = new PlayerPortalBattleRequest
        {
            HeldBack = ["resources"],
            ResponseAction = _ => throw new InvalidOperationException("the sender fails"),
            Ended = _ => throw new InvalidOperationException("and again"),
        };
        // Added behind a handler that throws. Invoking the combined delegate directly would stop
        // at the first exception, so this line is heard only if the handlers are called one by
        // one.
        request.Ended += _ => heard.Add("ended");
        request.Execute();
        // Holding back starts with Execute and not with the answer, so other answers arriving in
        // between are covered too.
        Assert.True(Model.PostponedResponses.IsPostponed("resources"));
        if (reply is null) ARequest.AbortSession();
        Run();
        Assert.Equal(["ended"], heard);
        Assert.Equal(0, ARequest.RequestCount);
        // After a success the messages stay held, and it is up to the caller to release them.
        // After any of the other ends they are released, since nobody would do it later.
        Assert.Equal(end == "answer", Model.PostponedResponses.IsPostponed("resources"));
    }

    /// <summary>An empty answer lets nobody in, and neither does one that breaks off too early.</summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("timestamp:1&sessionid:abc", false)]
    [InlineData("timestamp:1&ownplayername.r:Ann&playerid:7", true)]
    public void A_login_says_who_has_come(string text, bool isIn)
    {
        answer = () => WebAnswer.Of(text);
        string ended = "";
        // The second row brings a session ID but no player and still counts as a failure, with the
        // text "server not available". On success ErrorMessage is empty. HeldBack follows the same
        // outcome: achievement stays held only after a login that worked.
        new AccountLoginRequest("Ann", "hash", 1, "", "", 0) { HeldBack = ["achievement"], Ended = response => ended = response!.ErrorMessage }.Execute();
        Run();
        Assert.Equal((isIn ? "" : "server not available", isIn), (ended, Model.PostponedResponses.IsPostponed("achievement")));
    }

    [Fact]
    public void Held_messages_wait_for_their_moment()
    {
        // Only the named type is held: the timestamp of the same answer takes effect at once,
        // while the resources wait in Responses.
        Model.PostponedResponses.AddPostponedMessageType("resources");
        answer = () => WebAnswer.Of("timestamp:1767225600&resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0");
        new PollRequest().Execute();
        Run();
        Assert.Equal((1767225600, 0), (Model.Server.LastTimeStamp, Model.Ressources.Mushrooms));
        Assert.True(ResponsePostponement.HasPostponedResponse(Model, "resources"));
        // With true the held messages are handled during this call, so the mushrooms are there on
        // the next line and nothing is left to deliver twice.
        Model.PostponedResponses.RemovePostponedMessageType("resources", true);
        Assert.Equal(5, Model.Ressources.Mushrooms);
        Assert.Empty(Model.PostponedResponses.Responses);
    }

    /// <summary>A slow poll would bring back the gold that has been spent since, and lead an expedition back to where it was.</summary>
    [Fact]
    public void Answers_are_taken_in_the_order_of_the_questions()
    {
        // The second answer is there first but waits for this one, so both requests stay open and
        // the mushrooms stay 0. Then 5 is applied and after it 3; the other way round, 5 would
        // remain.
        Ask("resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0&owndescription.s:slow", milliseconds: 400);
        Ask("resources(17):0/3/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0", milliseconds: 0);
        Assert.Equal((2, 0), (ARequest.RequestCount, Model.Ressources.Mushrooms));
        for (int i = 0; i < 5; i++) Run();
        Assert.Equal((0, 3, "slow"), (ARequest.RequestCount, Model.Ressources.Mushrooms, Model.Players.Own.Description));
    }

    /// <summary>What later ones have told stands, and until there is news the rest counts for nothing: a journey just begun would be over.</summary>
    [Fact]
    public void An_answer_that_comes_much_too_late_is_doubted()
    {
        // Four seconds is more than the later answer waits. After two seconds it is taken alone,
        // which gives 3 mushrooms with this request still open.
        Ask("resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0&owndescription.s:slow", milliseconds: 4000);
        Ask("resources(17):0/3/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0", milliseconds: 0);
        Main.Frame(2);
        ARequest.TakeAnswers();
        Assert.Equal((1, 3, false), (ARequest.RequestCount, Model.Ressources.Mushrooms, ARequest.IsNewsMissing));
        Main.Frame(2);
        // The late answer has now come. Its 5 mushrooms are dropped because a later answer has
        // told of resources, while its description is taken, as nothing newer names it. News
        // counts as missing until the request that is still open has been answered.
        Assert.Equal((1, 3, true), (ARequest.RequestCount, Model.Ressources.Mushrooms, ARequest.IsNewsMissing));
        Assert.Equal("slow", Model.Players.Own.Description);
        Run();
        Assert.Equal((0, 3, false), (ARequest.RequestCount, Model.Ressources.Mushrooms, ARequest.IsNewsMissing));
    }

    /// <summary>
    /// Sends one poll with its own reply and delay. A reply without delay can arrive within the Run
    /// at the end; a delayed one leaves its request open, so that calls can overlap.
    /// </summary>
    void Ask(string text, int milliseconds)
    {
        answer = () =>
        {
            var reply = WebAnswer.Of(text);
            reply.Delay = TimeSpan.FromMilliseconds(milliseconds);
            return reply;
        };
        new PollRequest().Execute();
        Run();
    }

    /// <summary>During a long replay other answers arrive, and what the fight brought comes after them.</summary>
    [Fact]
    public void The_menu_notices_what_was_held_back()
    {
        // While the resources are held, the two polls together raise a single change, still with 0
        // mushrooms. Releasing them has to raise another one with 5, or the menu would go on
        // showing the old state.
        var entry = new NavigationButtonData(NavigationSection.Arena, Model.Ressources, Model.Players.Own);
        entry.StateChanged += () => heard.Add("menu " + Model.Ressources.Mushrooms);
        Model.PostponedResponses.AddPostponedMessageType("resources");
        foreach (string text in new[] { "resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0", "owndescription.s:new" })
        {
            answer = () => WebAnswer.Of(text);
            new PollRequest().Execute();
            Run();
        }
        Model.PostponedResponses.RemovePostponedMessageType("resources", true);
        Assert.Equal(["menu 0", "menu 5"], heard);
    }

    /// <summary>After a fight the way back into the tavern hangs on a poll.</summary>
    [Fact]
    public void A_poll_action_goes_on_without_an_answer_but_not_after_a_logout()
    {
        // A failed poll still runs the action that follows it, so the player is not stuck. After
        // AbortSession the second action must not run, and the list stays as it was.
        answer = () => WebAnswer.Failed("offline");
        new PollAction(new ExecuteActionAction(() => heard.Add("on")), false).Execute();
        Run();
        Assert.Equal(["on"], heard);
        new PollAction(new ExecuteActionAction(() => heard.Add("on")), false).Execute();
        ARequest.AbortSession();
        Run();
        Assert.Equal(["on"], heard);
    }

    [Fact]
    public void A_lost_session_logs_out_and_a_lost_key_falls_back()
    {
        ErrorHandling.Logout = heard.Add;
        ErrorHandling.PostLogoutAction = () => heard.Add("selection");
        ErrorHandling.ShowErrorDialog = response => heard.Add("dialog " + response.ErrorMessage);
        // A key is set first so that finding it empty at the end means something.
        Model.Server.CryptoKey = new byte[16];
        // Four errors leave three lines. The lost session calls Logout with a prefixed text and
        // then PostLogoutAction; the lost crypto ID and the name that is not available open no
        // dialog; the last error is an ordinary one and is shown.
        foreach (string error in new[] { "sessionid invalid", "cryptoid not found", "name is not available", "no free workers" })
        {
            answer = () => WebAnswer.Of("error:" + error);
            new PollRequest().Execute();
            Run();
        }
        Assert.Equal(["errorHandling:sessionid invalid", "selection", "dialog no free workers"], heard);
        Assert.Empty(Model.Server.CryptoKey);
    }

    /// <summary>
    /// The dollar sign starts an escape, so it is escaped itself, as $d. That keeps a typed "$P"
    /// apart from an escaped percent sign: it becomes "$dP" and is read back as "$P", not as "%".
    /// The separators of commands and answers, such as / &amp; : and #, are all replaced.
    /// </summary>
    [Theory]
    [InlineData("100% a:b", "100$P a$cb")]
    [InlineData("$P$d", "$dP$dd")]
    [InlineData("a\nb|c\"#,;/&", "a$bb$pc$q$r$C$S$s$+")]
    public void Free_text_is_escaped(string text, string escaped)
    {
        Assert.Equal(escaped, text.EscapeString());
        Assert.Equal(text, escaped.UnescapeString());
    }

    /// <summary>Without what it needs a command stays here, and nothing waits for its answer.</summary>
    [Fact]
    public void Half_a_command_is_not_sent()
    {
        ARequest[] halves = [new UserSettingsUpdateRequest(UserSettingsUpdateRequest.UserSettingsID.Flag, null!), new PlayerItemMoveMultipleRequest(0, 0)];
        // Select is lazy, so Execute is called while the messages are compared. Both have thrown
        // before Run, which would send anything left in the queue.
        Assert.Equal(["To few valid parameters set for UserSettingsUpdate", "Not enough parameters set for PlayerItemMovemultiple"],
            halves.Select(half => Assert.Throws<InvalidOperationException>(half.Execute).Message));
        Run();
        Assert.Equal((0, 0), (sent.Count, ARequest.RequestCount));
    }

    /// <summary>
    /// An empty body is a failure even with status 200. A body sent with an error status is told in
    /// place of the general text, and without a connection the status is 0. The log shortens the
    /// 2001 characters to their count, though the sender gets them in full. A secret request logs
    /// just its name, once for the request and once for the response.
    /// </summary>
    public static TheoryData<WebAnswer, bool, string, string> Downloads => new()
    {
        { WebAnswer.Of("news"), false, "got news", "Test request: https://varnquist.invalid/a?b|Test response: news" },
        { WebAnswer.Of("news"), true, "got news", "Test|Test" },
        {
            WebAnswer.Of(new string('a', 2001)), false, "got " + new string('a', 2001),
            "Test request: https://varnquist.invalid/a?b|Test response: LONG CONTENT [2001 CHARS]"
        },
        { WebAnswer.Of(""), true, "Test response is empty 200", "Test|Test" },
        { WebAnswer.Of("", 404), true, "Test HTTP error: HTTP error 404  404", "Test|Test" },
        { WebAnswer.Of("{\"why\":1}", 404), true, "{\"why\":1} 404", "Test|Test" },
        { WebAnswer.Failed("offline"), true, "Test network error: offline 0", "Test|Test" },
    };

    /// <summary>The sender learns everything, the log no secrets.</summary>
    [Theory]
    [MemberData(nameof(Downloads))]
    public void A_download_tells_how_it_went(WebAnswer reply, bool isSecret, string told, string logged)
    {
        var lines = new List<string>();
        Log.Written += (_, line) => lines.Add(line);
        answer = () => reply;
        new CustomRequest("Test", "https://varnquist.invalid/a?b", text => heard.Add("got " + text),
            (error, status) => heard.Add($"{error} {status}"))
        { IsSecret = isSecret }.Send();
        Run();
        Assert.Equal([told], heard);
        Assert.Equal(logged, string.Join('|', lines));
    }
}
