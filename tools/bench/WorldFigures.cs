using System.Diagnostics;
using KestroGames.Engine;
using KestroGames.PracticeWorld;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Network.Requests;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

/// <summary>The practice world by itself: from a request's address to its answer, stored on the disk.</summary>
static class WorldFigures
{
    const string Player = "Ann Example", Newcomer = "Bob Example", Password = "correct horse";

    static readonly Lazy<World> world = new(() =>
    {
        var made = new World(Path.Combine(Files.Folder, "bench-world.db"), seed: 1);
        foreach (string name in new[] { Player, Newcomer }) Send(made, Birth(name));
        return made;
    });

    static readonly Random random = new(1);
    static readonly PracticeWorld.Fighter left = Foes.Typical(Class.DemonHunter, 50) with { ID = 1 }, right = Foes.Typical(Class.Paladin, 50) with { ID = 2 };

    static bool IsRefused(string answer) => answer.StartsWith("error", StringComparison.Ordinal);

    static string Send(World world, ARequest request)
    {
        GameModelManager.CurrentGameModel.Config ??= Config.Parse("{}");
        GameModelManager.CurrentGameModel.Server.CurrentServerDomain = "w1" + World.HostEnding;
        return world.Handle(request.BuildWebRequest()).Text;
    }

    static AccountCreateRequest Birth(string name) => new(name, Password, "", Gender.Female, Race.Elf, Class.Scout, new FaceData(), 0, "", "en");

    static AccountLoginRequest Entrance(string name) => new(name, RequestHelper.HashPassword(Password, 1), 1, "", "", 0);

    static string Login(string name) => Send(world.Value, Entrance(name));

    [Figure("world.login", "ms", Repeat = 20, Limit = 15)]
    static void LogIn()
    {
        if (entered.Value && !Login(Newcomer).Contains("ownplayersave")) throw new InvalidOperationException("refused");
    }

    static readonly Lazy<bool> entered = new(() =>
    {
        EnterPlayer();
        world.Value.Control.Bless("gold", 1_000_000_000_000_000);
        FillAlbumAndLog();
        return true;
    });

    /// <summary>Also before a blessing, which goes to whoever has logged in last.</summary>
    static bool EnterPlayer()
    {
        var answer = Varnquist.Network.Responses.Response.Parse(Login(Player), "");
        Varnquist.Network.Responses.ResponseHandling.HandleResponse(GameModelManager.CurrentGameModel, answer, false);
        return answer.Success ? true : throw new InvalidOperationException("the login was refused");
    }

    /// <summary>All that a character keeps is compared with the store at each command, so the player has a full album and a full log.</summary>
    static void FillAlbumAndLog()
    {
        foreach (var (word, number) in new[] { ("level", 100), ("album", 100), ("mushrooms", 1000) }) world.Value.Control.Bless(word, number);
        for (int fight = 0; fight < Mail.Capacity; fight++)
        {
            world.Value.Control.Bless("thirst", 6000);
            Send(world.Value, new PlayerAdventureStartRequest(1, true));
            Send(world.Value, new PlayerAdventureFinishedRequest(SkipFlag.Paid));
        }
    }

    /// <summary>One that changes the character, so that it is stored.</summary>
    [Figure("world.command", "ms", Repeat = 20, Limit = 3)]
    static void Command()
    {
        if (entered.Value && IsRefused(Send(world.Value, new PlayerAttributeIncreaseRequest(1)))) throw new InvalidOperationException("refused");
    }

    /// <summary>The same for a member of a full guild that has been at war for a month: its save is compared, too.</summary>
    [Figure("world.member", "ms", Repeat = 20, Limit = 3)]
    static void MembersCommand()
    {
        if (enlisted.Value) Command();
    }

    static readonly Lazy<bool> enlisted = new(() =>
    {
        if (!entered.Value || !EnterPlayer()) return false;
        world.Value.Control.Bless("guild", ClubDealer.FullGuild);
        for (int day = 0; day < 30; day++)
        {
            world.Value.Control.Bless("day", 1);
            Command();
        }
        return true;
    });

    /// <summary>The same on the tower, on the last day of a siege: each answer tells how it stands.</summary>
    [Figure("world.besieger", "ms", Repeat = 20, Limit = 3, WarmUp = 3000)]
    static void BesiegersCommand()
    {
        if (besieging.Value) Command();
    }

    static readonly Lazy<bool> besieging = new(() =>
    {
        if (!entered.Value || !EnterPlayer()) return false;
        Besiege(world.Value, daysGone: 2);
        return true;
    });

    static void Besiege(World where, int daysGone)
    {
        where.Control.Bless("worldboss", (long)EventPhase.Open);
        where.Control.Bless("time", daysGone * Balance.Day);
        where.Control.With(me =>
        {
            me.Siege.Enter();
            return me.Siege.Shift = new() { Level = Giant.Levels[0], NextShot = me.Realm.Now, End = me.Realm.Now + 8 * Balance.Hour };
        });
    }

    /// <summary>A poll of a hero who has every feature and keeps much of everything.</summary>
    [Figure("world.veteran", "ms", Repeat = 50, Limit = 5)]
    static void VeteransPoll()
    {
        if (seasoned.Value && IsRefused(Send(world.Value, new PollRequest()))) throw new InvalidOperationException("refused");
    }

    static readonly Lazy<bool> seasoned = new(() =>
    {
        if (!entered.Value || !EnterPlayer()) return false;
        foreach (var (word, number) in Veteran.Blessings.Prepend(("level", Veteran.Level))) world.Value.Control.Bless(word, number);
        Besiege(world.Value, daysGone: 0);
        return true;
    });

    /// <summary>The first login of a hero of level 120 after 60 days, to a world just opened, with a whole siege and all that strangers did.</summary>
    [Figure("world.absence", "ms", Limit = 100)]
    static double Absence() => Measure.Median(runs: 7, ComeBack);

    static double ComeBack()
    {
        string file = Path.Combine(Files.Folder, $"absence-{Guid.NewGuid():N}.db");
        using (var before = new World(file, seed: 1))
        {
            Send(before, Birth(Player));
            Send(before, Entrance(Player));
            before.Control.Bless("level", 120);
            before.Control.Bless("companions");
            Send(before, Entrance(Player));
            Besiege(before, daysGone: 0);
            before.Control.Bless("day", 60);
        }
        using var after = new World(file, seed: 2);
        var watch = Stopwatch.StartNew();
        Send(after, Entrance(Player));
        double milliseconds = watch.Elapsed.TotalMilliseconds;
        return after.Control.With(me => me.Mail.Fights.Count) > 0 ? milliseconds : throw new InvalidOperationException("nobody attacked");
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
