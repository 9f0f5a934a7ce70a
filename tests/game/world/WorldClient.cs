using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>The client's requests and model at a fresh practice world, without a screen. Whatever the client complains about fails the test.</summary>
public abstract class WorldClient : Fresh
{
    protected const string Name = "Ann Example", Password = "correct horse";

    readonly List<string> complaints = [];

    /// <param name="isStored">Whether the world outlives its end; a disk takes its time.</param>
    protected WorldClient(bool isStored = false)
    {
        Clock.StopAt(new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc));
        Log.Written += (level, text) =>
        {
            if (level != LogLevel.Information) complaints.Add(text);
        };
        Web.RoutesInFrame = true;
        World = new World(isStored ? WorldFile : "", seed: 1);
        World.Control.GuidesNewcomers = World.Control.GrantsAchievements = false;
        Web.Route(World.HostEnding, request => World.Handle(request));
        Web.Route("content.varnquist.invalid", ContentServer.Handle);
        Model.Config = Config.Parse(Load("https://content.varnquist.invalid/config.json"));
        Model.Server.CurrentServerDomain = Model.Config.GetNewestServer(Region.Europe);
    }

    protected World World { get; private set; }
    protected string WorldFile => Path.Combine(Files.Folder, "world.db");
    protected static GameModel Model => GameModelManager.CurrentGameModel;

    protected static string Load(string address)
    {
        WebAnswer? answer = null;
        Web.Send(new WebRequest(address), a => answer = a);
        while (answer == null) Main.Frame(0.04);
        return answer.Text;
    }

    /// <summary>Sends a command and hands over its answer; null when none came.</summary>
    protected static Response? Send(ARequest request)
    {
        Response? answer = null;
        bool ended = false;
        request.ResponseAction += response => response.ErrorHandled = true;
        request.Ended = response => (answer, ended) = (response, true);
        request.Execute();
        while (!ended) Main.Frame(0.04);
        return answer;
    }

    /// <summary>Sends a command that must succeed.</summary>
    protected static Response Do(ARequest request)
    {
        var answer = Send(request);
        Assert.True(answer is { Success: true }, $"{request.RequestName}: {answer?.ErrorMessage ?? "no answer"}");
        return answer!;
    }

    /// <summary>The text that a command is refused with; empty when it is not.</summary>
    protected static string Refusal(ARequest request) => Send(request)?.ErrorMessage ?? "no answer";

    protected static void Create(Class own = Class.Warrior, string name = Name) =>
        Do(new AccountCreateRequest(name, Password, "ann@example.com", Gender.Female, Race.Human, own, new FaceData(), 0, "", "en"));

    protected static Response? Login(string name = Name, string password = Password) =>
        Send(new AccountLoginRequest(name, RequestHelper.HashPassword(password, Model.Server.LoginCount), Model.Server.LoginCount, "device", "", 0));

    protected static void Enter(Class own = Class.Warrior)
    {
        Create(own);
        Assert.True(Login() is { Success: true });
    }

    /// <summary>Reaches into the world, for what no command does.</summary>
    private protected void Change(Action<Hero> change) => World.Control.With(me =>
    {
        change(me);
        return true;
    });

    /// <summary>After the world has been opened anew, and knows no session.</summary>
    protected static void LoginAgain()
    {
        Model.Server.CryptoKey = [];
        Assert.True(Login() is { Success: true });
    }

    protected static void Wait(long seconds) => Clock.Advance(TimeSpan.FromSeconds(seconds));

    /// <summary>For those that the test itself asked for.</summary>
    protected void IgnoreComplaints(string beginning) => complaints.RemoveAll(text => text.HasPrefix(beginning));

    /// <summary>As after a program that has ended.</summary>
    /// <param name="seed">Null for a world that follows the calendar.</param>
    protected void Reopen(Action? meanwhile = null, int? seed = 2)
    {
        World.Dispose();
        meanwhile?.Invoke();
        World = new World(WorldFile, seed);
    }

    /// <summary>As after a program that was killed: the world's files are as they were while it ran.</summary>
    protected void Kill(Action? meanwhile = null)
    {
        var files = Directory.GetFiles(Files.Folder, "world.db*").Where(file => !file.HasSuffix("-shm")).ToDictionary(file => file, ReadShared);
        Reopen(() =>
        {
            foreach (string file in Directory.GetFiles(Files.Folder, "world.db*")) File.Delete(file);
            foreach (var (file, bytes) in files) File.WriteAllBytes(file, bytes);
            meanwhile?.Invoke();
        });
    }

    protected static byte[] ReadShared(string path)
    {
        using var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    public override void Dispose()
    {
        World.Dispose();
        base.Dispose();
        Assert.Empty(complaints);
    }
}
