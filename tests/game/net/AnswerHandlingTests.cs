/*
 * Feeds written answers through the parser and the handlers into a fresh model, then reads the
 * model back. Most tests go through Apply, which parses, handles and settles one answer. The parts
 * from answer.txt make up one large answer that several tests use as a known starting state, and
 * the tables of small answers cover how lists, names and fight rounds are cut up. The last test
 * damages the same parts at random and watches the memory used and the log, which the constructor
 * collects in complaints.
 */
using System.Collections;

namespace KestroGames.Tests;

/// <summary>One answer that holds nearly every message there is, and answers damaged at random.</summary>
public class AnswerHandlingTests : Fresh
{
    /// <summary>
    /// One message a line, joined by &amp; into a whole answer. The expected numbers in these tests
    /// come from that file, which must lie in the net folder beside the built tests.
    /// </summary>
    static readonly string[] parts = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "net", "answer.txt"));

    /// <summary>Ann beats three fresh wolves in a row, each of which wounds her.</summary>
    static readonly string wolves = string.Join('&', Enumerable.Range(1, 3).Select(number =>
        $"fight{number}.s:7,0,0&winnerid{number}.s:7"
        + $"&fightheader{number}.fighters:3/0/0/1/{number}/{Fighter("7/Ann", 100 - 10 * number, 5)}/{Fighter("-139/Wolf", 100, -139)}"));

    readonly GameModel model;
    /// <summary>
    /// Log lines as "level: text". The level stands in front so that a test can sort out the
    /// harmless ones by their prefix.
    /// </summary>
    readonly List<string> complaints = [];

    public AnswerHandlingTests()
    {
        model = GameModelManager.CurrentGameModel;
        model.Config.tracking["levelup"] = [];
        Log.Written += (level, text) => complaints.Add($"{level}: {text}");
    }

    /// <summary>
    /// Takes an answer the whole way: parsed, written into the model, then the changed parts
    /// handled. The response is returned because a battle takes its ID from it.
    /// </summary>
    Response Apply(string answer)
    {
        var response = Response.Parse(answer, "");
        ResponseHandling.HandleResponse(model, response, false);
        response.HandleDirtyModels();
        return response;
    }

    [Fact]
    public void An_answer_fills_the_model()
    {
        var response = Apply(string.Join('&', parts));
        // Anything logged above or below Information fails here, so a message that the handlers
        // complain about shows up before the values are compared.
        Assert.Equal([], complaints.Where(line => !line.HasPrefix(nameof(LogLevel.Information))));

        var own = model.Players.Own;
        Assert.Equal((7, "Ann", "Hello\nthere", 42, 1767225600), (own.ID, own.Name, own.Description, own.Level, own.TimeStamp));
        Assert.Equal((5, 3, 2), (own.Character.Portrait.Hair, own.Character.Portrait.HairColor, own.Character.Portrait.Mouth));
        Assert.Equal((101, 15, 222, 60), (own.Stats.Strength, own.Stats.LuckBonus, own.Stats.Armor, own.Stats.DamageMax));
        Assert.Equal((1, 25), (own.Potions[0]!.RawType, own.Potions[0]!.Power));
        Assert.Equal((15, 975, 3), (model.Ressources.Mushrooms, model.Ressources.Coins, model.Ressources.LuckyCoins));
        Assert.Equal(("a1b2c3d4e5f60718", 16, 1767225600), (model.Server.CryptoIDString, model.Server.CryptoKey.Length, model.Server.LastTimeStamp));
        Assert.Equal((900, 70, 700), (model.Tavern.Quests[2].Duration, model.Tavern.Quests[2].XP, model.Tavern.Quests[2].Gold));
        Assert.Equal([ItemType.Weapon, ItemType.Weapon + 1, ItemType.Weapon + 2], model.Tavern.Quests.Select(quest => quest.Reward!.Type));
        Assert.Equal([11, 12, 13], model.Arena.Enemies);

        var battle = model.Battles.CurrentBattle!;
        // The battle is filed under the response's InstanceID, which is why the response was kept.
        Assert.Equal((response.InstanceID, true, 500, 60), (battle.BattleID, battle.Won, battle.Gold, battle.XP));
        var fight = battle.GetFight(0)!;
        Assert.Equal(("Ann", 100, "Wolf", 80, 7),
            (fight.Combatants[0]!.Name, fight.Combatants[0]!.LifeMax, fight.Combatants[1]!.Name, fight.Combatants[1]!.LifeMax, fight.WinnerID));
        Assert.Equal((2, 7, 50, 2),
            (fight.RoundAmount, fight.GetRound(0)!.AttackerID, fight.GetRound(0)!.DefenderState.Life, fight.GetRound(0)!.AttackerState.StatusEffects[0].Tier));

        Assert.Equal((60, 61, 62), (model.Towers.Own.Companions[0].Level, model.Towers.Own.Companions[1].Level, model.Towers.Own.Companions[2].Level));
        Assert.Equal((2, 3, 10), (model.Underworld.BuildingLevel[0], model.Underworld.BuildingLevel[1], model.Fortresses.Own.FortressPrices[2].Gold));
        // Floors are given by first and last room and the number of extras: rooms 1 to 10 with two
        // of them, then 11 to 22 with none.
        Assert.Equal([(1, 10, 2), (11, 22, 0)], model.Dungeons.Floors.Select(floor => (floor.StartRoom, floor.EndRoom, floor.Extra.Count)));
        Assert.Equal((7, 10, 100), (model.Expeditions.StarXP, (int)model.Expeditions.CrossroadNumber, model.Expeditions.Rewards[0].Amount));
        Assert.Equal((12, true), (model.GuildTournament.Level, model.GuildTournament.IsFinalRewardClaimed));
        Assert.Equal(["Bob", "Cid"], model.Messages.PlayerMessageList.Select(message => message.Sender));
        Assert.Equal(("Hi,you", -1767224000), (model.Messages.PlayerMessageList[0].Subject, model.Messages.PlayerMessageList[1].ID));
        Assert.Equal((7, 5), (model.Circus.TrashRewards[RewardType.Fruit1], model.Circus.TrashRewards[RewardType.Fruit5]));
        Assert.Equal([(1, 10), (11, 50), (51, 100)], model.Circus.DailyBrackets.Select(bracket => (bracket.RankStart, bracket.RankEnd)));
        Assert.Equal((10, 2), (model.DailyTasks.CurrentPointsDaily, model.DailyTasks.LastCollectedDailyChest));
        Assert.Equal([WbTowerLevel.Bottom, WbTowerLevel.Middle, WbTowerLevel.Top], model.WorldBoss.TowerLevelPlayerActivity);
        Assert.Equal(12, model.PendingRewards.PendingRewardRessources[RewardType.Mushrooms]);
    }

    /// <summary>The next character finds everything as the first one did, but for the world and the device.</summary>
    [Fact]
    public void A_logout_leaves_nothing_of_the_character()
    {
        // ToArray matters, because Describe is lazy. Without it the first state would be read only
        // at the comparison, after the answer had changed the model.
        string[] before = Describe(model, "").ToArray();
        Apply(string.Join('&', parts));
        // Proves that the answer changes something Describe can see. Otherwise the comparison
        // after the reset would hold without showing anything.
        Assert.NotEqual(before, Describe(model, ""));
        model.ResetModel();
        // Lists the lines that are there after the reset but were not before, so a failure names
        // the very properties that kept a value. Server and Settings are allowed to keep theirs.
        Assert.Equal("", string.Join("\n", Describe(model, "").Except(before).Where(line => !line.HasPrefix("Server.") && !line.HasPrefix("Settings."))));
    }

    /// <summary>Everything that can be written in a model part and the parts below it.</summary>
    static IEnumerable<string> Describe(AModel<GameModel> part, string path)
    {
        // Indexers are left out because they cannot be read without an argument, and Root because
        // it would lead from a part back to the top and round again.
        foreach (var property in part.GetType().GetProperties().Where(p => p.GetMethod!.GetParameters().Length == 0 && p.Name != "Root"))
        {
            bool isOwnPart = property.PropertyType.IsAssignableTo(typeof(AModel<GameModel>));
            // A property without a setter is passed over as merely computed, unless it is a part
            // of the model or a collection, whose contents can change all the same.
            if (!isOwnPart && property.SetMethod == null && !property.PropertyType.IsAssignableTo(typeof(ICollection))) continue;
            object? value = property.GetValue(part);
            // Parts are followed downwards with their name added to the path, as in "Server.". Of
            // a collection only the count is written, of other values their text.
            if (value is AModel<GameModel> inner)
                foreach (string line in Describe(inner, $"{path}{property.Name}.")) yield return line;
            else
                yield return $"{path}{property.Name}: {(value is ICollection list ? list.Count : value)}";
        }
    }

    /// <summary>Changes leave alone what they do not name, also in the middle of a companion.</summary>
    [Fact]
    public void Changes_touch_only_what_they_name()
    {
        // The full answer comes first, so that there are values which the changes could spoil.
        Apply(string.Join('&', parts));
        // After the # name come pairs of position and value. In ownplayersave, 8/1234 sets the XP
        // and 34/200 the luck, while strength 101 and level 42 stay from the full answer. In the
        // tower, 151/70 reaches the level of the second companion and leaves the first at 60.
        Apply("#ownplayersave:8/1234/34/200&#owntower.towersave:0/7/151/70&#ownpets.petssave:104/9/112/4");
        Assert.Equal((1234, 200, 101, 42), (model.Players.Own.XP, model.Players.Own.Stats.Luck, model.Players.Own.Stats.Strength, model.Players.Own.Level));
        Assert.Equal((60, 70, 500), (model.Towers.Own.Companions[0].Level, model.Towers.Own.Companions[1].Level, model.Towers.Own.Companions[0].Armor));
        Assert.Equal((4, 20), (model.Pets.Own!.GetPet(3).Status, model.Pets.Own.GetPet(2).Level));
    }

    /// <summary>
    /// Each row holds an answer, the text expected, and how to read that text from the model. In
    /// "30/3/999/1/2/1/5" the numbers go in pairs: 30/3 is dungeon 3, 999 is no known type and is
    /// dropped, 2/1 is the wheel, and the single 5 at the end is no whole pair. Rows with huge
    /// numbers expect them held at the limit of their type, such as 2147483647 points or 255
    /// upgrades.
    /// </summary>
    public static TheoryData<string, string, Func<GameModel, IEnumerable>> Lists => new()
    {
        {
            "unlockfeature:30/3/999/1/2/1/5", "Dungeon 3, WheelOfFortune 1",
            model => model.Players.Own.FeatureUnlocks.Select(unlock => $"{unlock.Type} {unlock.ID}")
        },
        {
            "dailytasklist:1/3/5/5/10/7/2/5/20/", "True False 10, False True 20",
            model => model.DailyTasks.DailyTaskList.Select(task => $"{task.IsDone} {task.IsSpecial} {task.Reward}")
        },
        {
            "dailytaskrewardpreview:1/10/1/3/5/1/20/0/0/30/2/4/5/6/7", "10 True 1, 20 True 0, 30 False 2",
            model => model.DailyTasks.DailyTaskRewardPreview.Select(chest => $"{chest.Required} {chest.Collected} {chest.Rewards.Count()}")
        },
        { "iamap:10/400/2/5/-50/12/401/0", "1-10 Boss True Trap False, 11-22", model => model.Dungeons.Floors.Select(Floor) },
        { "iamap:10/400/2/5", "1-10 Boss True None False", model => model.Dungeons.Floors.Select(Floor) },
        { "usedbuffs:1/102/50", "Greed, Poisoned", model => model.Dungeons.UsedBuffs.Concat(model.Dungeons.UsedDebuffs) },
        {
            "expeditionrewardresources:6/24/100/24/7/4/50", "XP 100, Gold 50, stars 7",
            model => model.Expeditions.Rewards.Select(Reward).Append($"stars {model.Expeditions.StarXP}")
        },
        {
            "expeditionrewardresources:8/24/100/3/0/4", "XP 100, stars 0",
            model => model.Expeditions.Rewards.Select(Reward).Append($"stars {model.Expeditions.StarXP}")
        },
        {
            "gtbracketlist:10/0/40&gtpreviewreward.s:2:4/1/5000,3:4/1/1", "10, 50 Gold 5000",
            model => model.GuildTournament.Brackets.Select(bracket => string.Join(' ', bracket.Rewards.Select(Reward).Prepend($"{bracket.RankEnd}")))
        },
        {
            "gtraidparticipants:Ann/3/Bob/3/", "3 Ann, 3 Bob, all 2",
            model => model.GuildTournament.GuildRaidsParticipantsToday.Select(one => $"{one.Area} {one.Name}")
                .Append($"all {model.GuildTournament.ParticipantsPerAreaToday[3]}")
        },
        {
            "circusdailyrankingbrackets:10/40&circusdailyrankingbracketsloot:3,5/4,6,24,7/3,8", "Mushrooms 5, Gold 6, XP 7",
            model => model.Circus.DailyBrackets.SelectMany(bracket => bracket.Rewards.Select(Reward))
        },
        {
            "systemmessagelist.s:1,B,0,x,5,6,2d;2,B,0,x,5,6,5;3,B,0,x,5,6", "Battle Defend 5, Tower None 5, None None 0",
            model => model.Messages.GuildMessageList.Select(message => $"{message.FightType} {message.BattleMode} {message.Date}")
        },
        {
            "ranklistgroup.s:1,A,L,5,6;2,B,L,5,6,0;3,C,L,5,6,1;4,D", "True, True, False",
            model => Enumerable.Range(1, 4).Select(rank => model.Ranking.Guild.GetRank(rank)).OfType<GuildRank>().Select(rank => rank.IsAttackable)
        },
        {
            "backpack(19):1/0/0/5/0/10/20/1/2/3/4/5/6/100/1/99999999999/0/0/0", "255 upgrades",
            model => model.Players.Own.OwnInventory.Backpack.Select(item => $"{item.UpgradeLevel} upgrades")
        },
        {
            "dailytasklist:0/3/5/5/2147483647/7/5/5/99999999999&circuscurrentbossenemy:-99999999999/1/1/1/1", "2147483647 points, face 2147483647",
            model => new[] { $"{model.DailyTasks.CurrentPointsDaily} points", $"face {Math.Abs(model.Circus.CurrentCircusBossEnemy!.FaceId)}" }
        },
        { "scrapbook.s:gA==", "True, False, False, False, False, False, False, False", model => model.Scrapbooks.FoundCollectionThings! },
        { "legendaries.s:gA==", "False, False, False, False, False, False, False, True", model => model.Scrapbooks.FoundLegendaries! },
    };

    /// <summary>
    /// Writes the rooms first and then each extra with whether it was visited, such as "1-10 Boss
    /// True Trap False".
    /// </summary>
    static string Floor(DungeonFloorData floor) =>
        string.Join(' ', floor.Extra.Select(extra => $"{extra.StepType} {extra.HasBeenVisited}").Prepend($"{floor.StartRoom}-{floor.EndRoom}"));

    static string Reward(Reward reward) => $"{reward.Type} {reward.Amount}";

    /// <summary>Each list as far as its entries are whole, whatever closes it.</summary>
    [Theory]
    [MemberData(nameof(Lists))]
    public void Lists_are_read_by_their_own_rules(string answer, string expected, Func<GameModel, IEnumerable> read)
    {
        Apply(answer);
        // Readers give plain sequences, some of them of truth values, so Cast boxes the entries
        // before they are joined.
        Assert.Equal(expected, string.Join(", ", read(model).Cast<object>()));
    }

    /// <summary>Names with separators in them shift no field.</summary>
    [Fact]
    public void Entries_are_split_before_they_are_unescaped()
    {
        // $C stands for a comma within a name. Were it turned back before the split, "A$CB" would
        // become two fields, and Blues would no longer be the second guild.
        Apply("friendlist.s:12,A$CB,Reds,50,1,2&gtinternal.s:7,250,5,A$CB&fight.s:&fightheader:0&fightgroups.s:9,10,A$CB,Blues");
        Assert.Equal("A,B", Assert.Single(model.GuildTournament.OwnGuildMembers).Name);
        Assert.Equal(["A,B", "Blues"], model.Battles.CurrentBattle!.GuildNames);
    }

    /// <summary>For each round the attacker, the defender's life and the effects on both; in the older form the attack in their place.</summary>
    [Theory]
    [InlineData(2, "5/0/0/0/0/100/90/0/0/", "5:90 0+0")]
    [InlineData(2, "5/0/0/0/0/100/90/1/1/2/3/0//6/0/0/0/0/90/80/0/2/1/1/1/2/1/1", "5:90 1+0, 6:80 0+2")]
    [InlineData(2, "5/0/0/0/0/100/90/0/0/6/0/0/0", "")]
    [InlineData(2, "5/0/0/0/0/100/90/0/-3", "")]
    [InlineData(0, "5,0,90,6,237,80,7,301", "5:90 NormalHit 0 0, 6:80 Buff 7 3")]
    public void Rounds_are_read_whole(int version, string rounds, string expected)
    {
        // In version 2 the first number of a round is the attacker and the seventh the defender's
        // life, here 5 and 90, followed by the effects of both sides. A round cut short or a
        // negative count leaves no rounds at all, not even the whole ones before it. The older
        // form takes three numbers a round: 6,237,80 is attacker 6, a buff of type 7 lasting 3,
        // and life 80. The remaining 7,301 lacks its life and is dropped.
        Apply($"fightheader:0&fightversion:{version}&fight.s:{rounds}");
        var fight = model.Battles.CurrentBattle!.GetFight(0)!;
        Assert.Equal(expected, string.Join(", ", Enumerable.Range(0, fight.RoundAmount).Select(i => Show(fight.GetRound(i)!))));

        // Rounds of the two forms fill different properties, so the version decides which are
        // shown.
        string Show(FightRound round) => version == 2
            ? $"{round.AttackerID}:{round.DefenderState.Life} {round.AttackerState.StatusEffects.Count}+{round.DefenderState.StatusEffects.Count}"
            : $"{round.AttackerID}:{round.LegacyRawDefenderLife} {round.LegacyRawAttackType} {round.LegacyRawBuffType} {round.LegacyRawBuffDuration}";
    }

    /// <summary>
    /// Builds one fighter for a fight header. The name argument brings the ID along, as in "7/Ann",
    /// so it fills two fields, and 36 zeros fill up the rest.
    /// </summary>
    static string Fighter(string name, int life, int mouth) => $"{name}/10/100/{life}/1/2/3/4/5/{mouth}{string.Concat(Enumerable.Repeat("/0", 36))}";

    /// <summary>
    /// Ann stands in three fights with 90, 80 and 70 life but is one fighter, while the wolves
    /// share an ID and still count as three.
    /// </summary>
    [Fact]
    public void Who_wins_and_fights_on_is_listed_once()
    {
        Apply(wolves);
        var battle = model.Battles.CurrentBattle!;
        Assert.Equal(["7 Ann", "139 ", "139 ", "139 "], battle.Fighters.SelectMany(side => side).Select(fighter => $"{fighter.ID} {fighter.Name}"));
    }

    /// <summary>A hundred thousand answers, each of some parts with letters lost, changed, doubled or replaced by numbers that hurt.</summary>
    [Fact]
    public void Damaged_answers_do_no_harm()
    {
        // The fixed seed damages the answers in the same way on each run, so a failure can be
        // repeated.
        var random = new Random(1);
        string[] poison =
        [
            "-1", "0", "", "/", "2147483648", "-9223372036854775808", "99999999999999999999", "1e999", "(", ")", "(999999999)", ".", ":", "&", "#", "k", "$"
        ];
        char[] separators = ['/', ',', ';', ':', '&'];
        string[] whole = [.. parts, wolves];
        // Starts from a filled model, so that damaged answers meet existing data. It is not reset
        // in the loop, and each answer works on what the earlier ones left.
        Apply(string.Join('&', parts));
        for (int i = 0; i < 100_000; i++)
        {
            // Two parts are drawn, possibly the same one twice, which also tries a message
            // repeated within an answer.
            string text = string.Join('&', random.GetItems(whole, 2));
            for (int damage = random.Next(1, 4); damage > 0; damage--)
            {
                int at = random.Next(text.Length);
                // One time in four up to 199 letters go, otherwise at most 2. With 0 the poison is
                // pushed in and nothing is lost. The length is cut to what is left of the text.
                int length = Math.Min(random.Next(4) == 0 ? random.Next(200) : random.Next(3), text.Length - at);
                if (random.Next(2) == 0)
                {
                    // The whole of a value.
                    at = text.LastIndexOfAny(separators, at) + 1;
                    // Runs from behind the last separator to the next one or the end. In
                    // "xp:12/34" with position 7, the value starts at 6 and is 2 long.
                    length = (text.IndexOfAny(separators, at) is >= 0 and var end ? end : text.Length) - at;
                }
                // Puts the poison where the removed letters were. The empty one just deletes.
                text = text[..at] + poison[random.Next(poison.Length)] + text[(at + length)..];
            }
            // The memory allowed grows with the text: 100 letters may take 30 * 300 = 9000 bytes.
            // A size claimed in an answer, such as (999999999), must therefore not be reserved on
            // its word.
            int limit = 30 * (text.Length + 200);
            // Asked twice, because the runtime allocates for itself now and then.
            Assert.True(BytesToParse(text) < limit || BytesToParse(text) < limit, text);
            // The damaged answer is also written into the model, since a text that parses can
            // still hold values that upset a handler.
            ResponseHandling.HandleResponse(model, Response.Parse(text, ""), false);
        }
        // An exception that escapes ends the test by itself. This finds those that were caught and
        // logged, and shows five at most to keep the failure readable.
        Assert.Equal([], complaints.Where(line => line.Contains("Exception")).Take(5));
    }

    /// <summary>
    /// Counts what the current thread allocates while parsing, so work on other threads does not
    /// disturb the result. The parsed response is thrown away.
    /// </summary>
    static long BytesToParse(string text)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Response.Parse(text, "");
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
