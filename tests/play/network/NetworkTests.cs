/*
 * Runs the client against a LoopbackServer, so that its requests pass through real sockets, TLS
 * and certificate checks. The constructor starts the server with a certificate for realm.test and
 * has the client trust only this one. Each test sets the answer field, which the server's handler
 * looks up for each request, after noting the request in heard. Send and Await drive the client
 * frame by frame until the answer is there, and Dispose stops the server before the host.
 */
using System.Diagnostics;
using System.Text;
using KestroGames.PracticeWorld;
using KestroGames.Tests;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The client with servers outside itself, through sockets and HTTPS.</summary>
public class NetworkTests : Fresh
{
    /// <summary>
    /// Inside is the domain that the practice config names; the first test replaces it with Domain,
    /// which the certificate covers.
    /// </summary>
    const string Domain = "realm.test", Inside = "varnquist.invalid";

    /// <summary>
    /// Filled from the server's threads and read by the test, hence a concurrent queue.
    /// </summary>
    readonly ConcurrentQueue<WebRequest> heard = [];
    readonly OffscreenHost host = new() { DrawsEveryFrame = false };
    readonly LoopbackServer server;
    Func<WebRequest, WebAnswer> answer = _ => WebAnswer.Of("here");

    public NetworkTests()
    {
        server = new(LoopbackServer.Certify(Domain), request =>
        {
            heard.Enqueue(request);
            return answer(request);
        });
        // The certificate signs itself, so without this each connection would be refused.
        Web.TrustOnly(server.Certificate);
    }

    public override void Dispose()
    {
        server.Dispose();
        host.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_hero_is_created_and_logged_in_on_the_servers_that_a_file_names()
    {
        using var world = new World(seed: 1);
        string config = ContentServer.Handle(new($"https://content.{Inside}/config.json")).Text.Replace(Inside, Domain);
        // One server plays all hosts: the config comes first by its address, then content by the
        // Host header, and anything else goes to the practice world. The content host is compared
        // at each request, so it may be set by the file that is read below.
        answer = request => request.Address.HasSuffix("config.json") ? WebAnswer.Of(config)
            : request.Headers["Host"] == BuildSettings.ContentHost ? ContentServer.Handle(request)
            : world.Handle(request);
        Files.Write("realm.json", $$"""
            { "configHost": "content.{{Domain}}", "contentHost": "content.{{Domain}}", "accountHost": "accounts.{{Domain}}", "requestKey": "another-key-0123" }
            """);
        Assert.Null(StartOptions.Read([$"--settings={Path.Combine(Files.Folder, "realm.json")}"], TextWriter.Null, TextWriter.Null));
        // Throws if the client opens the built-in world, which would otherwise let the test pass
        // without any network.
        Wiring.OpenWorld = () => throw new InvalidOperationException("the practice world was asked");
        Wiring.Fill();
        Scenes.Load(Scenes.Splash);
        var model = GameModelManager.CurrentGameModel;
        // Waits for the requests to end as well, since the screen can appear while some are still
        // on their way.
        Await(() => ScreenManager.Instance?.CurrentScreenType == ScreenType.RegisterSelectClassScreen && ARequest.RequestCount == 0);

        new AccountCreateRequest("Far Rider", "correct horse", "far@example.com", Gender.Male, Race.Human, Class.Mage, new FaceData(), 0, "", "en").Execute();
        Await(() => ARequest.RequestCount == 0);
        new LoginCommand("Far Rider", "correct horse").Execute();
        Await(() => ScreenManager.Instance!.CurrentScreenType == ScreenType.Town);

        Assert.Equal(("Far Rider", Class.Mage), (model.Players.Own.Name, model.Players.Own.Class));
        // These two show that both the assets and the world were reached through the server.
        Assert.Contains(heard, request => request.Address.Contains("/assets/"));
        Assert.Contains(heard, request => request.Headers["Host"] == model.Server.CurrentServerDomain);
    }

    /// <summary>
    /// In the first case the domain is right, but the certificate is a newly made one that the
    /// client was not told to trust. In the second it is trusted, but names another host.
    /// </summary>
    [Theory, InlineData(Domain, false), InlineData("other.test", true)]
    public void A_certificate_of_a_stranger_or_for_another_host_is_refused(string domain, bool isTrusted)
    {
        server.Certificate = LoopbackServer.Certify(domain);
        if (isTrusted) Web.TrustOnly(server.Certificate);
        var refused = Send(new($"https://w1.{Domain}/"));
        Assert.Equal(WebResult.ConnectionFailure, refused.Result);
        Assert.Contains("certificate", refused.ErrorText);
        // The handshake fails before the request is sent, so the handler must not have heard
        // anything.
        Assert.Empty(heard);
    }

    /// <summary>
    /// The last column is verb, session and body as they arrive, or null for a refusal. A 307 keeps
    /// Post and body, a 302 turns into a Get without one. Another host gets a 302 without the
    /// session, which leaves two spaces after "Get", and gets a 307 not at all. Leaving HTTPS and
    /// going round in circles are refused too.
    /// </summary>
    [Theory]
    [InlineData(307, "/moved", "Post secret password")]
    [InlineData(302, "/moved", "Get secret ")]
    [InlineData(302, $"https://other.{Domain}/moved", "Get  ")]
    [InlineData(307, $"https://other.{Domain}/moved", null)]
    [InlineData(302, $"http://w1.{Domain}/moved", null)]
    [InlineData(302, "/again", null)]
    public void A_redirect_takes_session_and_body_to_no_other_host(int status, string location, string? arrives)
    {
        // The target echoes what reached it; any other address redirects. As "/again" does not end
        // in "/moved", it leads to itself forever.
        answer = request => request.Address.HasSuffix("/moved")
            ? WebAnswer.Of($"{request.Verb} {request.Headers.GetValueOrDefault("KG-Session")} {Encoding.UTF8.GetString(request.Body!)}")
            : new() { Status = status, Headers = { ["Location"] = location } };
        var got = Send(new($"https://w1.{Domain}/", WebVerb.Post) { Headers = { ["KG-Session"] = "secret" }, Body = [.. "password"u8] });
        Assert.Equal(arrives, got.Success ? got.Text : null);
        if (arrives == null) Assert.Contains("redirect", got.ErrorText);
    }

    /// <summary>
    /// The limit itself is still allowed: 100,000 bytes arrive and 100,001 fail.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(1, false)]
    public void An_endless_answer_is_given_up(int beyond, bool arrives)
    {
        const int longest = 100_000;
        answer = _ => WebAnswer.Of(new byte[longest + beyond]);
        Assert.Equal(arrives, Send(new($"https://w1.{Domain}/") { LongestAnswer = longest }).Success);
    }

    WebAnswer Send(WebRequest request)
    {
        // Stays null until the callback runs, which is what the wait looks for.
        WebAnswer? got = null;
        Web.Send(request, arrived => got = arrived);
        Await(() => got != null);
        return got!;
    }

    /// <summary>In true time, which the sockets keep.</summary>
    void Await(Func<bool> test)
    {
        for (var watch = Stopwatch.StartNew(); !test(); Thread.Sleep(TimeSpan.FromSeconds(host.Step)))
        {
            // Gives up after a minute of real time and names the last address heard, to show how
            // far the client came.
            Assert.True(watch.Elapsed.TotalSeconds < 60, $"stuck after {heard.LastOrDefault()?.Address}");
            Main.Frame(host.Step);
        }
    }
}
