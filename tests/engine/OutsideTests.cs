using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class OutsideTests : Fresh
{
    readonly List<string> ends = [];

    [Fact]
    public void A_web_request_ends_exactly_once_and_never_inside_the_send()
    {
        Web.RoutesInFrame = true;
        Web.Route(".test.invalid", r => WebAnswer.Of(r.Address.Split('/')[^1]));
        Web.Route("late.test.invalid", _ => new WebAnswer { Delay = TimeSpan.FromSeconds(60) });
        Web.Route("broken.test.invalid", _ => throw new InvalidOperationException());

        Send("https://a.test.invalid/hello");
        Send("https://broken.test.invalid/");
        Send("https://late.test.invalid/");
        Send("nonsense");
        Send("https://late.test.invalid/").Abort();
        Assert.Empty(ends);
        for (int i = 0; i < 31 * 25; i++) Main.Frame(0.04);

        Assert.Equal(
            ["ConnectionFailure ", "ConnectionFailure ", "Success hello", "HttpError ", "ConnectionFailure "],
            ends);
    }

    [Fact]
    public void What_was_kept_survives_and_secrets_are_not_readable_on_disk()
    {
        Preferences.SetInt("fights", 3);
        Preferences.SetFloat("volume", float.NaN);
        Preferences.Save();
        Secrets.Set("token", "mellon-42");
        Preferences.Forget();
        Secrets.Forget();

        Assert.Equal(3, Preferences.GetInt("fights"));
        Assert.Equal("mellon-42", Secrets.Get("token"));
        Assert.All(Directory.GetFiles(Files.Folder), f => Assert.DoesNotContain("mellon", File.ReadAllText(f)));

        Files.Write("preferences.json", "{ damaged");
        Files.Write("secrets.bin", "damaged, and long enough to hold a nonce and a tag");
        Preferences.Forget();
        Secrets.Forget();
        Assert.Equal(7, Preferences.GetInt("fights", 7));
        Assert.Equal("", Secrets.Get("token"));
    }

    WebRequest Send(string address)
    {
        var request = new WebRequest(address);
        Web.Send(request, a => ends.Add($"{a.Result} {a.Text}"));
        return request;
    }
}
