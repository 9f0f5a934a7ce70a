/*
 * Runs commands against a prepared model and a pretended server, and checks what they send and
 * what they leave behind. The constructor sets up the player, guild and timers on which the
 * expected commands depend. Tests set the reply through answer, execute commands, and let Run
 * carry them out. They then compare SentCommands, the model, or the list heard, to which callbacks
 * and event handlers add.
 */
namespace KestroGames.Tests;

/// <summary>What the player decides: what the world hears of it, and how the game goes on after each end.</summary>
public class ActionTests : WithServer
{
    /// <summary>
    /// Collects what callbacks, error handlers and events report, in the order in which they come.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>
    /// The values here recur in the expected commands. With 1245 coins a stake of 1200 is sent and
    /// one of 1300 is not, and 12 mushrooms cap a stake of 25 at 12. The building with 601 seconds
    /// left is finished with a 2 in the command, the gem with 1 second left with a 1. Whoever
    /// changes a number must change the matching rows in Decisions.
    /// </summary>
    public ActionTests()
    {
        Model.Config.no_enc = true;
        Model.Server.IsConnected = true;
        Model.Server.SessionID = "session";
        var own = Model.Players.Own;
        own.ID = 7;
        own.Character.Name = "Ann";
        own.GuildLanguage = "de";
        Model.Guilds.AddGuild(new Guild(Model) { ID = own.GuildID = 9, Description = "old" }, new WorldIdentity(9, ""));
        Model.Ressources.Coins = 1245;
        Model.Ressources.Mushrooms = 12;
        Model.Ressources.Fruits = [1, 2, 3, 4, 5];
        Model.Dungeons.DungeonQuestNextFreeTry = Now + 60;
        Model.Dungeons.DungeonProgressLight[DungeonType.Tower] = 4;
        Model.Fortresses.Own.BuildIndex = BuildingType.Quarry;
        Model.Fortresses.Own.BuildFinishTime = Now + 601;
        Model.Fortresses.Own.GemstoneFinishTime = Now + 1;
        Model.Pets.Own!.Dungeon = [0, 3, 0, 0, 0];
        Model.Pets.Own.GetPet(5).Level = 100;
        Model.Messages.MergedList.Add(new() { ID = 3, Date = 55, Type = MessageType.News });
        Model.Messages.MergedList.Add(new() { ID = 4, Text = "read" });
    }

    /// <summary>
    /// Makes a follow-up action that only notes that it ran, so a test can count how often the game
    /// went on.
    /// </summary>
    ExecuteActionAction Say(string what) => new(() => heard.Add(what));

    /// <summary>
    /// Each row pairs the commands expected, joined by blanks, with the decision that causes them.
    /// An empty text means that nothing may be sent: pet 5 is already at level 100, message 4
    /// already has its text, and the description without its markup is the old one. Ignoring a
    /// player by his ID expects two commands in a row.
    /// </summary>
    public static TheoryData<string, Func<ACommand>> Decisions => new()
    {
        { "PlayerDungeonBattle:1/1", () => new FightDungeonCommand(0, isShadow: false, 1, null) },
        { "PlayerShadowBattle:1/1", () => new FightDungeonCommand(0, isShadow: true, 1, null) },
        { "PlayerTowerBattle:5/1", () => new FightTowerCommand(null) },
        { "PetsDungeonFight:0/2/4/12", () => new FightPetsDungeonCommand(PetType.Light, 12, null) },
        { "GroupGetBattle:0", () => new FightGuildBattleCommand(null) },
        { "", () => new FightFortressCommand(0, null) },
        { "", () => new FightViewCombatLogCommand(1, null) },
        { "PlayerGambleGold:374", () => new TavernGambleCoinsCommand(3, useAbsoluteGoldValue: false) },
        { "PlayerGambleGold:1200", () => new TavernGambleCoinsCommand(12, useAbsoluteGoldValue: true) },
        { "", () => new TavernGambleCoinsCommand(13, useAbsoluteGoldValue: true) },
        { "PlayerGambleCoins:12", () => new TavernGambleMushroomsCommand(25, allowMoreThanTen: true) },
        { "", () => new TavernGambleMushroomsCommand(25, allowMoreThanTen: false) },
        { "PlayerAttributIncrease:2/0", () => new PlayerIncreaseAttributeCommand(AttributeType.Dexterity, null, null) },
        { "PlayerNewWares:2/2", () => new ShopGetNewWaresCommand(ShopType.Magic, skipByAd: true, null) },
        { "GroupJoin:Reds/de", () => new GuildJoinCommand("Reds", null) },
        { "", () => new GuildJoinCommand("", null) },
        { "GroupSetDescription:§a$sb", () => new GuildChangeDescriptionCommand("<size=9>a/b") },
        { "", () => new GuildChangeDescriptionCommand("<size=9>old") },
        { "GroupDestroy:9", () => new RemoveGuildCommand() },
        { "FortressBuildFinished:4/2", () => new FortressFinishBuildCommand(BuildingType.Quarry) },
        { "FortressGemstoneFinished:1", () => new FortressFinishMiningCommand() },
        { "FortressGather:3", () => new FortressGatherCommand(BuildingType.Academy) },
        { "", () => new FortressGatherCommand(BuildingType.GemMine) },
        { "UnderworldGather:3", () => new UnderworldGatherCommand(UnderworldBuildingType.TimeMachine) },
        { "PlayerPetFeed:4/15", () => new FeedPetAction(4, null) },
        { "", () => new FeedPetAction(5, null) },
        { "PlayerNewsView:55", () => new ReadMessageCommand(3, null) },
        { "", () => new ReadMessageCommand(4, null) },
        { "PlayerMessageSend:Bob/a$sb/c/8", () => new SendMessageCommand("Bob", "a/b", "c", sendGuildMessage: false, 8) },
        { "GroupMessageSendAround:a/c", () => new SendMessageCommand("Bob", "a", "c", sendGuildMessage: true, 8) },
        { "PlayerWhisper:bob/hi", () => new SendWhisperMessageCommand("Bob", "<size=9>hi") },
        { "PlayerFriendSet:8/-1 PlayerLookAt:8", () => new SetFriendStatusCommand(FriendStatus.Ignore, 8, null) },
        { "PlayerLookAt:Bob", () => new SetFriendStatusCommand(FriendStatus.Friend, "Bob", null) },
        { "", () => new SetFriendStatusCommand(FriendStatus.Friend, "Ann", null) },
    };

    [Theory]
    [MemberData(nameof(Decisions))]
    public void The_world_hears_what_was_decided(string commands, Func<ACommand> decide)
    {
        // All commands sent are compared in their order, so one too many fails just as a missing
        // one does.
        decide().Execute();
        Run();
        Run();
        Assert.Equal(commands, string.Join(' ', SentCommands));
    }

    /// <summary>
    /// The names of the messages that a fight may hold back. Expected texts must keep this order,
    /// because the test filters Four to build its own.
    /// </summary>
    const string Three = "ownplayersave resources achievement", Four = Three + " unlockfeature";

    /// <summary>
    /// A new player at each call, so no row shares him with another.
    /// </summary>
    static Player Bob => new(Model) { ID = 8, Character = { Name = "Bob" } };

    /// <summary>What a fight holds back until its replay, and what of it still waits after a refusal.</summary>
    public static TheoryData<string, string, Func<ACommand<GameModel>, AGameAction>> Fights => new()
    {
        { Four, "", then => new FightDungeonCommand(0, isShadow: false, 1, then) },
        { Four, "achievement unlockfeature", then => new FightTowerCommand(then) },
        { Four, "", then => new FightPlayerTravelingDungeonCommand(then) },
        { Four, "achievement unlockfeature", then => new TavernFinishAdventureCommand(SkipFlag.None, null, then) },
        { Three, "achievement", then => new FightPlayerPortalCommand(then) },
        { Three, "achievement", then => new FightPetsDungeonCommand(PetType.Shadow, 1, then) },
        { Three, "achievement", then => new FightPetsPvPCommand(PetType.Shadow, then) },
        { Three, "achievement", then => new FightPlayerCommand(Bob, SkipFlag.None, then) },
        { Three, "", then => new FightFortressCommand(1, then) },
        { Three, "", then => new LurePlayerCommand(Bob, then) },
        { Three, "achievement", then => new FightGuildBattleCommand(then) },
        { "ownplayersave achievement", "", then => new GuildPetBattleCommand(then) },
        { "ownplayersave achievement", "", then => new GuildPortalBattleCommand(then) },
    };

    [Theory]
    [MemberData(nameof(Fights))]
    public void A_result_waits_for_its_replay(string won, string refused, Func<ACommand<GameModel>, AGameAction> fight)
    {
        // Each fight is tried against a good answer, a refusal and a lost connection. Only the
        // first may go on to the replay, and after the last nothing may stay held back.
        foreach (var (reply, held, goesOn) in new[]
        {
            (WebAnswer.Of("timestamp:1"), won, 1), (WebAnswer.Of("error:no"), refused, 0), (WebAnswer.Failed("offline"), "", 0)
        })
        {
            answer = () => reply;
            // Without a new store and an emptied list, what the previous reply left behind would
            // count for this one.
            Model.PostponedResponses = new(Model);
            heard.Clear();
            // Puts a battle in place beforehand, so the check at the end can tell a cleared battle
            // from one that was left alone.
            Model.Battles.GetOrCreateBattle(Model.Battles.CurrentBattleID = -5);
            fight(Say("replay")).Execute();
            // Started twice before anything runs, as by a double click. The replay must still be
            // heard once and not twice.
            fight(Say("replay")).Execute();
            Run();
            Assert.Equal(held, string.Join(' ', Four.Split(' ').Where(Model.PostponedResponses.IsPostponed)));
            Assert.Equal(goesOn, heard.Count);
            // The answer that brings no fight must not show the last one again.
            Assert.Equal(goesOn == 1, Model.Battles.CurrentBattle is null);
        }
    }

    /// <summary>A screen that asks for news because its own answer is missing must not bring the old character back.</summary>
    [Fact]
    public void Nothing_asked_while_leaving_reaches_the_next_character()
    {
        // The setup gives 12 mushrooms and this answer would bring 5. The 0 expected below shows
        // that the logout cleared the first and that the second never arrived.
        answer = () => WebAnswer.Of("resources(17):0/5/0/0/0/0/0/0/0/0/0/0/0/0/0/0/0");
        new TavernStartAdventureCommand(1, false,
            Say("journey"))
        { Ended = _ => new PollRequest { ResponseAction = _ => heard.Add("news") }.Execute() }.Execute();
        // The logout comes while the journey is still unanswered. Neither its follow-up nor the
        // poll started from Ended may then be heard, and no request may remain counted.
        new LogoutCommand("test").Execute();
        Run();
        Assert.Equal((0L, 0), (Model.Ressources.Mushrooms, ARequest.RequestCount));
        Assert.Empty(heard);
    }

    /// <summary>
    /// Six purchases are asked for before any answer comes, and the refusal is explained five
    /// times, so the sixth was never sent.
    /// </summary>
    [Fact]
    public void Five_attributes_are_bought_at_once()
    {
        answer = () => WebAnswer.Of("error:too expensive");
        Predicate<string> explain = error =>
        {
            heard.Add(error);
            return true;
        };
        // Run must stay outside the loop. Answering after each purchase would leave none waiting,
        // and the limit would not be reached.
        for (int i = 0; i < 6; i++) new PlayerIncreaseAttributeCommand(AttributeType.Strength, null, explain).Execute();
        Run();
        Assert.Equal(Enumerable.Repeat("too expensive", 5), heard);
    }

    /// <summary>
    /// Slot 3 in the answer is reported as 2, since the event counts from 0, and slot 0 means no
    /// gem. Unlock 30/2 is news, while 30/1 is not, because the player already has dungeon 1.
    /// </summary>
    [Theory]
    [InlineData("gemstonebackpackslot:3", "gem 2")]
    [InlineData("gemstonebackpackslot:0&unlockfeature:30/2", "unlock 2")]
    [InlineData("gemstonebackpackslot:0&unlockfeature:30/1", "")]
    [InlineData("error:no", "")]
    public void A_mine_holds_a_gem_or_a_way_on(string found, string told)
    {
        // Gives him dungeon 1 beforehand, which the third row needs to stay silent.
        Model.Players.Own.FeatureUnlocks = [new(UnlockType.Dungeon, 1)];
        EventBus.Instance.OnGemFoundEvent += slot => heard.Add($"gem {slot}");
        EventBus.Instance.OnUnlockFoundInGemMineEvent += unlock => heard.Add($"unlock {unlock.ID}");
        answer = () => WebAnswer.Of(found);
        new FortressFinishMiningCommand().Execute();
        Run();
        Assert.Equal(told, string.Join(' ', heard));
    }
}
