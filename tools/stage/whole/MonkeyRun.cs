namespace KestroGames.Varnquist.Stage;

/// <summary>Where a monkey is let loose. The seed also chooses the hero's class and the event that is in town.</summary>
/// <param name="Start">A level, "veteran", "heroes" for the choice among those of an account and of the device, or an example state as "Screen/state".</param>
public sealed record MonkeyRun(string Start, int Seed, bool Portrait = false, string Language = "en")
{
    public const string AsVeteran = "veteran", WithHeroes = "heroes";

    const int OpenPhase = 2;

    static readonly string[] events = ["legendary", "circus", "tournament", "worldboss", "traveling"];

    /// <summary>A program holds one client at a time: forget everything before the next run.</summary>
    /// <param name="picture">A file for what is seen at the end.</param>
    public Monkey Play(int steps, string? picture = null)
    {
        using var client = Arrive();
        client.World.Control.GrantsAchievements = client.World.Control.SendsPostUnasked = true;
        var monkey = new Monkey(client, Seed) { Haunt = Start == WithHeroes ? client.ArrangeHeroes : null };
        monkey.Play(steps);
        if (picture != null) client.Host.Save(picture);
        return monkey;
    }

    /// <summary>A client of its own, brought to where the run starts.</summary>
    public PlayedClient Arrive()
    {
        Preferences.SetText("language", Language);
        var client = new PlayedClient(Portrait);
        Arrive(client);
        return client;
    }

    public override string ToString() => $"\"{Start}\" --seed {Seed}{(Portrait ? " --portrait" : "")} --language {Language}";

    void Arrive(PlayedClient client)
    {
        if (Start.Split('/', 2) is [var screen, var state])
        {
            States.Show(screen, state, client);
            return;
        }
        if (Start == WithHeroes)
        {
            client.GatherHeroes();
            return;
        }
        var classes = Enum.GetValues<Class>().Except([Class.None, Class.Bert]).ToArray();
        client.World.Control.GuidesNewcomers = Start == "1";
        if (Start == AsVeteran) client.EnterAsVeteran();
        else client.Enter(classes[Seed % classes.Length], level: int.Parse(Start)).Bless("mushrooms", 300);
        client.Bless(events[Seed % events.Length], OpenPhase);
    }
}
