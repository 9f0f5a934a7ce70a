/*
 * Sends commands to the world as plain web requests, past the client's own request classes, and
 * compares whole answers as text. A refusal carries all sheets, so Everything provokes one with an
 * unknown command and thereby gets the complete state. The long test keeps the last such state in
 * truth: a refused command must return exactly that, and after a served one it is fetched anew.
 * Time and blessings change the state as well, so truth has to be renewed after them too.
 */
using System.Reflection;
using System.Text;
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>
/// Commands and words are gathered by reflection, so a new one joins in by itself, provided that a
/// command has a public constructor without parameters. Both lists are sorted by name, because the
/// random numbers pick by index and the same seed should give the same run.
/// </summary>
public class EnduranceTests : WorldClient
{
    /// <summary>All commands of somebody who plays.</summary>
    static readonly string[] commands =
        [.. from type in typeof(World).Assembly.GetTypes()
            where type.IsSubclassOf(typeof(Command)) && !type.IsAbstract && ((Command)Activator.CreateInstance(type)!).NeedsSession && type != typeof(Bless)
            orderby type.Name
            select type.Name];

    /// <summary>What brings him to where the later features' commands are served. His level stays.</summary>
    static readonly string[] words =
        [.. from method in typeof(Blessings).GetMethods(BindingFlags.Instance | BindingFlags.NonPublic)
            where method.CustomAttributes.Any(mark => mark.AttributeType.Name == "WordAttribute") && method.Name != "Level"
            orderby method.Name
            select method.Name];

    /// <summary>What he starts with: the later features are open, and he has things to use in them and the means to pay.</summary>
    static readonly (string Word, long Number)[] dowry =
    [
        ("notes", 17), ("gold", 100_000), ("fortress", 10), ("underworld", 10), ("companions", 1), ("scrolls", 9), ("hatch", 5), ("fruits", 50), ("aura", 3),
        ("chest", 15), ("epic", 1), ("epic", 1), ("epic", 1), ("gem", 1), ("potion", 1), ("letters", 10), ("battles", 5), ("tasks", 0), ("album", 50),
        ("wood", 1_000_000), ("stone", 1_000_000), ("souls", 1_000_000), ("metal", 100_000), ("arcane", 100_000),
        ("hourglasses", 1000), ("luckycoins", 1000), ("paid", 100),
    ];

    /// <summary>
    /// The parameters travel as Base64, with the two characters replaced that have a meaning of
    /// their own in an address. The session is the one that the client holds, so Enter must have
    /// come first.
    /// </summary>
    string Ask(World world, string command, string parameters = "")
    {
        string text = Convert.ToBase64String(Encoding.UTF8.GetBytes(parameters)).Replace('+', '-').Replace('/', '_');
        return world.Handle(new WebRequest($"https://w1.varnquist.invalid/cmd.php?req={command}&params={text}&sid={Model.Server.CryptoIDString}")).Text;
    }

    /// <summary>All sheets: those of a refusal.</summary>
    string Everything() => Ask(World, "nonsense").Split('&', 2)[1];

    /// <summary>Only one event is in town at a time, so they take turns. He enters each as the leader of a guild.</summary>
    /// <returns>All sheets.</returns>
    string EnterEvent(int turn)
    {
        (string Word, string Entrance)[] events = [("circus", "CircusJoin"), ("tournament", "GroupTournamentJoin"), ("worldboss", "WorldBossEnter")];
        // The turn wraps around: turns 0, 3, 6 and 9 are all the circus.
        var (word, entrance) = events[turn % events.Length];
        World.Control.Bless(word, (int)EventPhase.Open);
        World.Control.Bless("guild", 1);
        World.Control.Bless("guildrank", (int)GuildRankType.Leader);
        World.Control.Bless("mushrooms", 100);
        Ask(World, entrance);
        return Everything();
    }

    [Fact]
    public void The_offers_of_a_holiday_do_not_wait_for_a_refusal()
    {
        Enter();
        Do(new PlayerAdventureStartRequest(1, true));
        // The holiday begins while he is on his way, so the offers he returns to must already
        // follow it.
        World.Control.Bless("sub", (long)SpecialSubEvent.Gold);
        Do(new PlayerAdventureStopRequest());
        string truth = Everything();
        // The first part of the answer is cut off and only the sheets are compared. Two answers in
        // a row must agree, so the first may not have left anything for the second to renew.
        Assert.Equal(truth, Ask(World, "PlayerWorkStop").Split('&', 2)[1]);
    }

    [Fact]
    public void A_thousand_commands_of_a_fool_change_only_what_they_may()
    {
        const int CommandsPerEvent = 250;
        Enter(Class.Paladin);
        // High enough for every feature.
        World.Control.Bless("level", Restrictions.IdleGameUnlockLevel);
        foreach (var (word, number) in dowry) Assert.True(World.Control.Bless(word, number), word);
        // The fixed seed repeats the same commands, so a failure can be reproduced.
        var random = new Random(5);
        var served = new HashSet<string>();
        string truth = Everything();
        for (int i = 0; i < 3000; i++)
        {
            // In 3000 commands this happens twelve times, so each of the three events has four
            // turns.
            if (i % CommandsPerEvent == 0) truth = EnterEvent(i / CommandsPerEvent);
            string command = commands[random.Next(commands.Length)];
            // Up to six numbers: three quarters of them lie between 0 and 10, the rest are -1, a
            // billion, or 201 to 213. The sequence is lazy and would draw other numbers if it were
            // walked twice; only the Join below walks it.
            var numbers = Enumerable.Range(0, random.Next(7))
                .Select(_ => random.Next(12) switch { 0 => -1, 1 => 1_000_000_000, 2 => 201 + random.Next(13), _ => random.Next(11) });
            string parameters = string.Join('/', numbers);
            string answer = Ask(World, command, parameters);
            if (answer.HasPrefix("error:"))
            {
                // Serves the message only: the names of those sheets that differ from the last
                // known state.
                var changed = answer.Split('&').Skip(1).Except(truth.Split('&')).Select(sheet => sheet.Split(':')[0]);
                Assert.True(truth == answer.Split('&', 2)[1], $"{command} {parameters} was refused and changed {string.Join(", ", changed)}");
            }
            else
            {
                served.Add(command);
                truth = Everything();
                string[] purse = truth.Split('&').First(part => part.HasPrefix("resources")).Split(':')[1].Split('/');
                // Whatever was served, no entry of the purse may have fallen below zero.
                Assert.DoesNotContain(purse, number => number.StartsWith('-'));
            }
            if (random.Next(10) == 0)
            {
                Wait(random.Next(10_000));
                // Waiting and blessing alter the state without a command, so it is polled and read
                // again before the next refusal is compared.
                World.Control.Bless(words[random.Next(words.Length)], random.Next(1, 6));
                Ask(World, "Poll");
                truth = Everything();
            }
        }
        // At least half of the commands must have succeeded once, or the run would have proved
        // little beyond refusals.
        Assert.InRange(served.Count, commands.Length / 2, commands.Length);
    }
}
