using System.Text;
using System.Text.RegularExpressions;

namespace KestroGames.Tests;

/// <summary>What the player decides: what the world hears of it, and how the game goes on after each end.</summary>
public partial class ActionTests : WithServer
{
    readonly List<string> heard = [];

    public ActionTests()
    {
        Model.Config.no_enc = true;
        (Model.Server.IsConnected, Model.Server.SessionID) = (true, "session");
        var own = Model.Players.Own;
        (own.ID, own.Character.Name, own.GuildLanguage) = (7, "Ann", "de");
        Model.Guilds.AddGuild(new Guild(Model) { ID = own.GuildID = 9, Description = "old" }, new WorldIdentity(9, ""));
        (Model.Ressources.Coins, Model.Ressources.Mushrooms, Model.Ressources.Fruits) = (1245, 12, [1, 2, 3, 4, 5]);
        (Model.Dungeons.DungeonQuestNextFreeTry, Model.Dungeons.DungeonProgressLight[DungeonType.Tower]) = (Now + 60, 4);
        (Model.Fortresses.Own.BuildIndex, Model.Fortresses.Own.BuildFinishTime, Model.Fortresses.Own.GemstoneFinishTime) = (BuildingType.Quarry, Now + 601, Now + 1);
        Model.Pets.Own!.Dungeon = [0, 3, 0, 0, 0];
        Model.Pets.Own.GetPet(5).Level = 100;
        Model.Messages.MergedList.Add(new() { ID = 3, Date = 55, Type = MessageType.News });
        Model.Messages.MergedList.Add(new() { ID = 4, Text = "read" });
    }

    /// <summary>The commands that the world got.</summary>
    IEnumerable<string> Sent => sent.Select(request =>
    {
        var parts = PlainAddress().Match(request.Address);
        return $"{parts.Groups[1]}:{Encoding.UTF8.GetString(Convert.FromBase64String(parts.Groups[2].Value.Replace('-', '+').Replace('_', '/')))}";
    });

    [GeneratedRegex(@"req=(\w+)&params=([^&]*)&")]
    private static partial Regex PlainAddress();

    ExecuteModelAction Say(string what) => new(() => heard.Add(what));

    sealed class ExecuteModelAction(Action action) : AGameAction
    {
        protected override void DoExecute() => action();
    }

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
        decide().Execute();
        Run();
        Run();
        Assert.Equal(commands, string.Join(' ', Sent));
    }
}
