using KestroGames.Engine;
using KestroGames.PracticeWorld;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Network.Requests;

namespace KestroGames.Varnquist.Bench;

/// <summary>The practice world by itself: from a request's address to its answer, stored on the disk.</summary>
static class WorldFigures
{
    const string Player = "Ann Example", Newcomer = "Bob Example", Password = "correct horse";

    static readonly Lazy<World> world = new(() =>
    {
        var made = new World(Path.Combine(Files.Folder, "bench-world.db"), seed: 1);
        foreach (var name in new[] { Player, Newcomer })
            Send(made, new AccountCreateRequest(name, Password, "", Gender.Female, Race.Elf, Class.Scout, new FaceData(), 0, "", "en"));
        return made;
    });

    static readonly Random random = new(1);
    static readonly PracticeWorld.Fighter left = Foes.Typical(Class.DemonHunter, 50) with { ID = 1 }, right = Foes.Typical(Class.Paladin, 50) with { ID = 2 };

    static string Send(World world, ARequest request)
    {
        GameModelManager.CurrentGameModel.Config ??= Config.Parse("{}");
        GameModelManager.CurrentGameModel.Server.CurrentServerDomain = "w1" + World.HostEnding;
        return world.Handle(request.BuildWebRequest()).Text;
    }

    static string Login(string name) => Send(world.Value, new AccountLoginRequest(name, RequestHelper.HashPassword(Password, 1), 1, "", "", 0));

    [Figure("world.login", "ms", Repeat = 20)]
    static void LogIn()
    {
        if (entered.Value && !Login(Newcomer).Contains("ownplayersave")) throw new InvalidOperationException("refused");
    }

    static readonly Lazy<bool> entered = new(() =>
    {
        var answer = Varnquist.Network.Responses.Response.Parse(Login(Player), "");
        Varnquist.Network.Responses.ResponseHandling.HandleResponse(GameModelManager.CurrentGameModel, answer, false);
        world.Value.Control.Bless("gold", 1_000_000_000_000);
        return answer.Success;
    });

    /// <summary>One that changes the character, so that it is stored.</summary>
    [Figure("world.command", "ms", Repeat = 20)]
    static void Command()
    {
        if (entered.Value && Send(world.Value, new PlayerAttributeIncreaseRequest(1)).StartsWith("error")) throw new InvalidOperationException("refused");
    }

    [Figure("world.ranking", "ms", Repeat = 50)]
    static void Ranking()
    {
        if (entered.Value && !Send(world.Value, new PlayerGetHallOfFameRequest { Rank = 500, HigherRanks = 15, LowerRanks = 15 }).Contains("ranklistplayer"))
            throw new InvalidOperationException("refused");
    }

    [Figure("world.fight", "ms", Repeat = 200)]
    static void Fight() => _ = new Duel(left, right, random);
}
