/*
 * Routes the messages of an answer to the methods that apply them, by way of a table keyed by
 * message name. HandleResponse is the way in: it stores the session id, then walks the messages,
 * drops outdated states, offers the rest to ResponsePostponement if asked to, and gives what
 * remains to Handle. Handle looks the name up and keeps a handler's failure from ending the walk.
 * A message that is a wire record applies itself to the model through HandleComplexDataType, which
 * first tells it whose it is. ResponsePostponement later sends what it held through HandleResponse
 * again, with postponement switched off.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Brings the messages of an answer into the game model, each by its name and in the order of the answer.</summary>
public static partial class ResponseHandling
{
    /// <summary>
    /// The whole response is passed and not just the one message, because some handlers also read
    /// messages that travel beside their own. The type is the name under which the message was
    /// found, so one method can serve several names: OwnRecord stands in the table for "owntower",
    /// "witch", "idle" and others, and finds the right message only through this argument.
    /// </summary>
    delegate void Handler(GameModel model, Response response, string type);

    /// <summary>
    /// Names are compared exactly, case included, so a key must be spelled as the server sends it,
    /// as with "logincount" and "login count", which both lead to one method. Entries are set by
    /// index, so a key written twice would not fail: the later entry would replace the earlier one.
    /// The order of the entries has no effect, since messages run in the order of the answer. A new
    /// message needs an entry here, or one in readElsewhere if another handler reads it; otherwise
    /// Handle logs a warning. If it only tells a state, it may belong in states too.
    /// </summary>
    static readonly Dictionary<string, Handler> handlers = new()
    {
        // Session and server
        ["timestamp"] = MisResponseHandler.TimeStamp,
        ["cryptoid"] = MisResponseHandler.CryptoID,
        ["cryptokey"] = MisResponseHandler.CryptoKey,
        ["serverversion"] = MisResponseHandler.ServerVersion,
        ["shopversion"] = MisResponseHandler.ShopVersion,
        ["logincount"] = MisResponseHandler.LoginCount,
        ["login count"] = MisResponseHandler.LoginCount,
        ["languagecodelist"] = MisResponseHandler.LanguageCodeList,
        ["country"] = MisResponseHandler.UserCountry,
        ["preregister"] = MisResponseHandler.PreRegister,
        ["skipvideo"] = MisResponseHandler.SkipVideo,
        ["need"] = MisResponseHandler.Need,
        ["mailinvoice"] = MisResponseHandler.InvoiceMail,
        ["vqhomeid"] = MisResponseHandler.VQHomeID,
        ["vqhomelink"] = MisResponseHandler.VQHomeLink,
        ["addserver"] = MisResponseHandler.AddServer,
        ["debug"] = MisResponseHandler.Debug,
        ["starterpackage"] = MisResponseHandler.StarterPackage,
        ["mountexpired"] = MisResponseHandler.MountExpired,

        // Own and looked-at player
        ["ownplayersave"] = OwnRecord,
        ["playerid"] = PlayerResponseHandler.PlayerID,
        ["ownplayername"] = PlayerResponseHandler.OwnPlayerName,
        ["owndescription"] = PlayerResponseHandler.OwnDescription,
        ["backpack"] = PlayerResponseHandler.Backpack,
        ["ownplayersaveequipment"] = PlayerResponseHandler.OwnPlayerEquipment,
        ["storeitemsbrannock"] = PlayerResponseHandler.StoreItemsBrannock,
        ["storeitemsquibbet"] = PlayerResponseHandler.StoreItemsQuibbet,
        ["itemlevelshop"] = PlayerResponseHandler.ItemLevelShop,
        ["helpshiftauthtoken"] = PlayerResponseHandler.SupportDeskToken,
        ["unlockfeature"] = PlayerResponseHandler.FeatureUnlocks,
        ["tutorial_game_entry"] = PlayerResponseHandler.GameEntryTutorial,
        ["dummieequipment"] = DollResponseHandler.DummieEquipment,
        ["age"] = PlayerResponseHandler.Age,
        ["gen"] = PlayerResponseHandler.Sex,
        ["otherplayer"] = OtherPlayer,

        // Fights
        ["fightheader"] = (model, response, _) => HandleBattleMessages(model, response, true),
        ["fightheader1"] = (model, response, _) => HandleBattleMessages(model, response, false),

        // Dungeons, tower and legendary dungeon
        ["dungeonprogresslight"] = DungeonResponseHandler.DungeonProgressLight,
        ["dungeonprogressshadow"] = DungeonResponseHandler.DungeonProgressShadow,
        ["portalprogress"] = DungeonResponseHandler.PortalProgress,
        ["currentdungeonenemieslight"] = DungeonResponseHandler.CurrentEnemiesLight,
        ["currentdungeonenemiesshadow"] = DungeonResponseHandler.CurrentEnemiesShadow,
        ["dungeonenemieslight"] = DungeonResponseHandler.PreviewMonsterLight,
        ["dungeonenemiesshadow"] = DungeonResponseHandler.PreviewMonsterShadow,
        ["owntowerlevel"] = DungeonResponseHandler.OwnTowerLevel,
        ["owntower"] = OwnRecord,
        ["iadungeon"] = OwnRecord,
        ["iadungeontime"] = DungeonResponseHandler.DungeonTimes,
        ["iadungeonstats"] = DungeonResponseHandler.DungeonStats,
        ["iadungeonstatstotal"] = DungeonResponseHandler.DungeonStatsTotal,
        ["iamerchant"] = DungeonResponseHandler.MerchantItems,
        ["usedbuffs"] = DungeonResponseHandler.DungeonUsedBuffs,
        ["iadungeonsoulstones"] = DungeonResponseHandler.DungeonGemsOfFate,
        ["iadungeon20cost"] = DungeonResponseHandler.Dungeon20Cost,
        ["iamap"] = DungeonResponseHandler.DungeonMap,
        ["iapendingitems"] = DungeonResponseHandler.IaPendingItems,
        ["ialootitem"] = DungeonResponseHandler.IaLootItem,

        // Expeditions
        ["expeditions"] = ExpeditionResponseHandler.Expeditions,
        ["expeditionstate"] = ExpeditionResponseHandler.ExpeditionState,
        ["expeditioncrossroad"] = ExpeditionResponseHandler.ExpeditionCrossroad,
        ["expeditionmonster"] = ExpeditionResponseHandler.ExpeditionMonster,
        ["expeditionhalftime"] = ExpeditionResponseHandler.ExpeditionHalftime,
        ["expeditionrewardresources"] = ExpeditionResponseHandler.ExpeditionRewardRessources,
        ["expeditionrewarditems"] = ExpeditionResponseHandler.ExpeditionRewardItems,

        // Guild
        ["owngroupsave"] = OwnGroup,
        ["othergroup"] = OtherGroup,
        ["owngroupname"] = GuildResponseHandler.OwnGroupName,
        ["owngrouprequirement"] = GuildResponseHandler.HandleOwnGroupRequirement,
        ["groupskillprice"] = GuildResponseHandler.GroupSkillPrice,
        ["fightablegroups"] = GuildResponseHandler.HandleFightableGroupList,
        ["joinablegrouplist"] = GuildResponseHandler.HandleJoinableGroupList,
        ["lastgroupfightexp"] = GuildResponseHandler.LastGroupFightExp,

        // Guild tournament
        ["gttime"] = GroupTournamentResponseHandler.GroupTournamentTimes,
        ["gtsave"] = GroupTournamentResponseHandler.GroupTournamentSave,
        ["gtmonster"] = GroupTournamentResponseHandler.GroupTournamentMonster,
        ["gtmonsterreward"] = GroupTournamentResponseHandler.GroupTournamentMonsterReward,
        ["gtreward"] = GroupTournamentResponseHandler.GroupTournamentReward,
        ["gtpreviewreward"] = GroupTournamentResponseHandler.GroupTournamentPreviewReward,
        ["gtinternal"] = GroupTournamentResponseHandler.GroupTournamentInternal,
        ["gtranking"] = GroupTournamentResponseHandler.GroupTournamentRanking,
        ["gtrankingmax"] = GroupTournamentResponseHandler.GroupTournamentRankingMax,
        ["gtbracketlist"] = GroupTournamentResponseHandler.GroupTournamentBracketList,
        ["gtrank"] = GroupTournamentResponseHandler.GroupTournamentRank,
        ["gtchest"] = GroupTournamentResponseHandler.GroupTournamentChest,
        ["gtdailyreward"] = GroupTournamentResponseHandler.GroupTournamentDailyReward,
        ["gtdailyrewardnext"] = GroupTournamentResponseHandler.GroupTournamentDailyRewardNext,
        ["gtdailyrewardyesterday"] = GroupTournamentResponseHandler.GroupTournamentDailyRewardYesterday,
        ["gtdailyrewardclaimed"] = GroupTournamentResponseHandler.GroupTournamentDailyRewardClaimed,
        ["gtbonus"] = GroupTournamentResponseHandler.GroupTournamentBonus,
        ["gtdailypoints"] = GroupTournamentResponseHandler.GroupTournamentDailyPoints,
        ["gtgroup"] = GroupTournamentResponseHandler.GroupTournamentRaidSum,
        ["gtraidfights"] = GroupTournamentResponseHandler.GroupTournamentRaids,
        ["gtraidparticipants"] = GroupTournamentResponseHandler.GroupTournamentRaidParticipants,
        ["gtraidparticipantsyesterday"] = GroupTournamentResponseHandler.GroupTournamentRaidParticipantsYesterday,
        ["gtraidfinalreward"] = GroupTournamentResponseHandler.GroupTournamentRaidFinalReward,

        // Circus
        ["circusevent"] = CircusResponseHandler.CircusEventData,
        ["circuscurrenttrashenemy"] = CircusResponseHandler.CircusCurrentTrashEnemy,
        ["circuscurrentbossenemy"] = CircusResponseHandler.CircusCurrentBossEnemy,
        ["circustrashgoldenticketslist"] = CircusResponseHandler.CircusTrashGoldenTicketsList,
        ["circusbosslastenemydamage"] = CircusResponseHandler.CircusBossLastEnemyLife,
        ["circustrashreward"] = CircusResponseHandler.SetupCircusTrashRewards,
        ["circusbossreward"] = CircusResponseHandler.SetupCircusBossRewards,
        ["circusrankingday"] = CircusResponseHandler.CircusDailyRanking,
        ["circusrankingtotal"] = CircusResponseHandler.CircusTotalRanking,
        ["circusdailyrankingbrackets"] = CircusResponseHandler.CircusDailyBracketList,
        ["circustotalrankingbrackets"] = CircusResponseHandler.CircusTotalBracketList,
        ["circusrankingmax"] = CircusResponseHandler.CircusRankingMax,
        ["circusdailyrankingbracketsloot"] = CircusResponseHandler.CircusPreviewDailyReward,
        ["circustotalrankingbracketsloot"] = CircusResponseHandler.CircusPreviewTotalReward,
        ["circusownrankings"] = CircusResponseHandler.CircusOwnRankings,

        // Daily tasks, events and calendars
        ["dailytasklist"] = DailyTaskResponseHandler.DailyTaskList,
        ["eventtasklist"] = DailyTaskResponseHandler.EventTaskList,
        ["eventtaskinfo"] = DailyTaskResponseHandler.EventInfo,
        ["dailytaskrewardpreview"] = DailyTaskResponseHandler.DailyTaskRewardPreview,
        ["eventtaskrewardpreview"] = DailyTaskResponseHandler.EventTaskRewardPreview,
        ["eventstatus"] = EventResponseHandler.EventInfos,
        ["adventscalendar"] = AdventsCalendarResponseHandler.ParseAdventsCalendarReward,
        ["reward"] = HandleRewardResponse,

        // Mail, chat, combat log and friends
        ["messagelist"] = MessagesResponseHandler.PlayerMessageList,
        ["systemmessagelist"] = MessagesResponseHandler.GuildMessageList,
        ["newslist"] = MessagesResponseHandler.NewsMessageList,
        ["inboxcapacity"] = MessagesResponseHandler.InboxCapacity,
        ["combatloglist"] = MessagesResponseHandler.CombatLogList,
        ["combatlogdungeoninfo"] = MessagesResponseHandler.CurrentCombatLogDungeonInfo,
        ["friendlist"] = MessagesResponseHandler.FriendList,
        ["chatwhisper"] = ChatResponseHandler.ChatWhisper,
        ["chattime"] = ChatResponseHandler.ChatTime,
        ["chathistory"] = ChatResponseHandler.ChatHistory,

        // Pending rewards
        ["pendingrewards"] = PendingRewardsResponseHandler.PendingRewards,
        ["pendingrewardressources"] = PendingRewardsResponseHandler.PendingRewardRessources,
        ["pendingrewarditems"] = PendingRewardsResponseHandler.PendingRewardItems,

        // Halls of fame
        ["maxrank"] = RankingResponseHandler.MaxRank,
        ["maxrankgroup"] = RankingResponseHandler.MaxRankGroup,
        ["maxrankfortress"] = RankingResponseHandler.MaxRankFortress,
        ["maxrankpets"] = RankingResponseHandler.MaxRankPets,
        ["maxrankunderworld"] = RankingResponseHandler.MaxRankUnderworld,
        ["maxrankglobal"] = RankingResponseHandler.MaxRankGlobal,
        ["ranklistplayer"] = RankingResponseHandler.RankListPlayer,
        ["ranklistplayerglobal"] = RankingResponseHandler.RankListPlayerGlobal,
        ["ranklistgroup"] = RankingResponseHandler.RankListGroup,
        ["ranklistgroupglobal"] = RankingResponseHandler.RankListGroupGlobal,
        ["ranklistfortress"] = RankingResponseHandler.RankListFortress,
        ["ranklistunderworld"] = RankingResponseHandler.RankListUnderworld,
        ["ranklistpets"] = RankingResponseHandler.RankListPets,
        ["guildrank"] = RankingResponseHandler.GuildRank,
        ["fortressrank"] = RankingResponseHandler.FortressRank,
        ["underworldrank"] = RankingResponseHandler.UnderworldRank,

        // Fortress, pets, achievements, album, blacksmith and witch
        ["fortresswalllevel"] = FortressResponseHandler.FortressWallLevel,
        ["fortresspricereroll"] = FortressResponseHandler.FortressPriceReroll,
        ["fortressgroupprice"] = FortressResponseHandler.FortressGroupPrice,
        ["upgradeprice"] = FortressResponseHandler.UpgradePrice,
        ["unitprice"] = FortressResponseHandler.UnitPrice,
        ["fortressprice"] = FortressResponseHandler.FortressPrice,
        ["unitlevel"] = FortressResponseHandler.UnitLevel,
        ["woodperhournextlevel"] = FortressResponseHandler.WoodPerHourNextLevel,
        ["stoneperhournextlevel"] = FortressResponseHandler.StonePerHourNextLevel,
        ["petsdefensetype"] = PetsResponseHandler.PetsDefenseType,
        ["petsrank"] = PetsResponseHandler.PetsRank,
        ["petshatchindex"] = PetsResponseHandler.PetsHatchIndex,
        ["ownpets"] = OwnRecord,
        ["ownpetsstats"] = OwnRecord,
        ["otherplayerpetbonus"] = OtherRecord,
        ["achievement"] = AchievementResponseHandler.Achievement,
        ["newachievement"] = AchievementResponseHandler.NewAchievement,
        ["scrapbook"] = AchievementResponseHandler.ScrapBook,
        ["legendaries"] = AchievementResponseHandler.Legendaries,
        ["smith"] = BlackSmithReponseHandler.Smith,
        ["witch"] = OwnRecord,

        // Resources, tavern, traveling dungeon, underworld and world boss
        ["resources"] = RessourcesResponseHandler.Ressources,
        ["questofferitems"] = TavernResponseHandler.QuestOfferItems,
        ["tavernspecial"] = TavernResponseHandler.TavernSpecial,
        ["tavernspecialsub"] = TavernResponseHandler.TavernSpecialSub,
        ["tavernspecialend"] = TavernResponseHandler.TavernSpecialEnd,
        ["dicestatus"] = TavernResponseHandler.DiceStatus,
        ["dicereward"] = TavernResponseHandler.DiceReward,
        ["toiletstate"] = TavernResponseHandler.ToiletState,
        ["toilettspawnslot"] = TavernResponseHandler.ToilettSpawnSlot,
        ["gamblegoldvalue"] = TavernResponseHandler.GambleGoldValue,
        ["gamblecoinvalue"] = TavernResponseHandler.GambleCoinValue,
        ["calenderreward"] = TavernResponseHandler.CalendarReward,
        ["calenderinfo"] = TavernResponseHandler.CalendarInfo,
        ["tracking"] = TrackingResponseHandler.Tracking,
        ["cid"] = TrackingResponseHandler.CID,
        ["travelingdungeon"] = TravelingDungeonResponseHandler.TravelingDungeonProgress,
        ["travelingdungeoncurrentenemy"] = TravelingDungeonResponseHandler.TravelingDungeonCurrentEnemy,
        ["travelingdungeonenemies"] = TravelingDungeonResponseHandler.TravelingDungeonEnemiesList,
        ["twitchtoken"] = TwitchResponseHandler.ParseTwitchData,
        ["workreward"] = WorkResponseHandler.WorkReward,
        ["wagesperhour"] = WorkResponseHandler.WagesPerHour,
        ["idle"] = OwnRecord,
        ["featurestatus"] = FeaturesResponseHandler.FeatureStatus,
        ["frames"] = FrameResponseHandler.HandleFrames,
        ["usersettings"] = UserSettingsResponseHandler.UserSettings,
        ["rewardsubevents"] = RewardSubEventHandler.RewardSubEvents,
        ["soulsperhournextlevel"] = UnderworldResponseHandler.SoulsPerHourNextLevel,
        ["goldperhournextlevel"] = UnderworldResponseHandler.GoldPerHourNextLevel,
        ["underworldprice"] = UnderworldResponseHandler.UnderworldPrice,
        ["underworldupgradeprice"] = UnderworldResponseHandler.UnderworldUpgradePrice,
        ["underworldmaxsouls"] = UnderworldResponseHandler.UnderworldMaxSouls,
        ["wbcharacter"] = WorldBossResponseHandler.WbCharacter,
        ["wbtower"] = WorldBossResponseHandler.WbTower,
        ["wbupgrade"] = WorldBossResponseHandler.WbUpgrade,
        ["wbupgradestore"] = WorldBossResponseHandler.WbUpgradeStore,
        ["wbdailychests"] = WorldBossResponseHandler.WbDailyChests,
        ["wbrewardresources"] = WorldBossResponseHandler.WbRewardResources,
        ["wbrankingfighter"] = WorldBossResponseHandler.WbRankingFighter,
        ["wbrankingfightermax"] = WorldBossResponseHandler.WbRankingFighterMax,
        ["wbrankingworld"] = WorldBossResponseHandler.WbRankingWorld,
        ["wbrankingworldmax"] = WorldBossResponseHandler.WbRankingWorldMax,
        ["wbrankingworldbrackets"] = WorldBossResponseHandler.WbRankingWorldBrackets,
        ["wbrankingworldbracketsloot"] = WorldBossResponseHandler.WbRankingWorldBracketsLoot,
        ["wbrankinginternational"] = WorldBossResponseHandler.WbRankingInternational,
        ["wbrankinginternationalmax"] = WorldBossResponseHandler.WbRankingInternationalMax,
        ["wbrankinginternationalbrackets"] = WorldBossResponseHandler.WbRankingInternationalBrackets,
        ["wbrankinginternationalbracketsloot"] = WorldBossResponseHandler.WbRankingInternationalBracketsLoot,
    };

    /// <summary>Messages that the handler of another one reads, or whoever sent the request.</summary>
    static readonly HashSet<string> readElsewhere =
    [
        "fight", "fightresult", "fightversion", "fightgroups", "fightadditionalplayers", "battlerewarditem", "winnerid",
        "otherplayername", "otherdescription", "otherplayersaveequipment", "otherplayerfriendstatus",
        "otherplayergroupname", "otherplayerfortressrank", "soldieradvice", "otherplayerunitlevel", "otherplayerworld",
        "owngroupdescription", "owngrouprank", "owngroupattack", "owngroupdefense", "othergroupdescription",
        "othergrouprequirement", "othergroupfightcost", "othergroupname", "othergrouprank", "othergroupattack",
        "othergroupdefense", "owngroupmember", "owngrouppotion", "owngroupknights", "othergroupmember", "othergroupworld",
        "companionequipment", "saleplatform", "messagetext", "gemstonebackpackslot", "arenarank", "wheelresult",
        "maxupgradelevel", "dailyreward", "sessionid",
    ];

    /// <summary>Messages that tell how things stand with the character, and nothing that has happened.</summary>
    static readonly HashSet<string> states =
    [
        "ownplayersave", "resources", "backpack", "ownplayersaveequipment", "dummieequipment", "storeitemsbrannock", "storeitemsquibbet",
        "expeditions", "expeditionstate", "expeditioncrossroad", "expeditionmonster", "expeditionhalftime",
        "iadungeon", "owntower", "ownpets", "idle", "toiletstate", "witch", "smith", "dailytasklist", "eventtasklist", "unlockfeature",
        "chattime", "chathistory",
    ];

    /// <param name="handlePostponement">Whether messages of postponed types are held back instead.</param>
    public static void HandleResponse(GameModel model, Response response, bool handlePostponement)
    {
        // Taken before the loop, so that handlers find the new session id in the model wherever
        // the message stands in the answer. The name has no handler and is listed in
        // readElsewhere, so the loop passes over it without a warning. An answer without the
        // message leaves the stored id as it is.
        if (response.HasMessage("sessionid")) model.Server.SessionID = response.Text("sessionid");
        // The order of the two checks matters: an outdated state is dropped before it could be
        // held back and applied even later. Say this answer has time stamp 100 and carries
        // "resources". If an overtaker with stamp 100 or 105 carries "resources" as well, the
        // message is skipped; if the overtaker's stamp is 99, it is applied. A delta in the
        // overtaker does not count, because it holds only changes and cannot stand in for the
        // whole. Names outside states, such as "reward", are never skipped as outdated, since they
        // tell of something that happened.
        foreach (var (name, data) in response.Messages)
            if (!IsOutdated(response, name) && (!handlePostponement || !ResponsePostponement.HandlePostponement(model, name, data, response.Group)))
                Handle(model, response, name);
    }

    /// <summary>What was asked for later has told the same state anew, as a whole, and has come in before: it stands.</summary>
    static bool IsOutdated(Response response, string name) => states.Contains(name) && response.Overtakers.Any(later =>
        later.TryGetMessage(name, out var data) && data is not AComplexDataType { IsDelta: true } && !(later.TimeStamp < response.TimeStamp));

    /// <summary>A message that cannot be handled does not keep the others from the model.</summary>
    static void Handle(GameModel model, Response response, string name)
    {
        // The last branch below belongs to this test, not to the try, so it runs only for names
        // without an entry. A name found in the table is handled even if it also stands in
        // readElsewhere or contains "fight". Without an entry, "winnerid3" passes silently because
        // IsOfFight looks for its words anywhere in the name, while an unknown name such as "foo"
        // is logged with its raw text.
        if (handlers.TryGetValue(name, out var handler))
            try
            {
                // Only this call is guarded. An exception from the outdated check or from the
                // postponement in HandleResponse would leave the loop, and the messages after it
                // would not be applied.
                handler(model, response, name);
            }
            catch (Exception error)
            {
                // Nothing is rolled back: what the handler had already changed in the model before
                // it failed stays changed. The loop then goes on with the next message, which may
                // therefore meet a half-applied state. A handler that must change several values
                // together should read and check all its input before it writes the first one.
                Log.Exception($"Message {name}", error);
            }
        else if (!readElsewhere.Contains(name) && !IsOfFight(name))
            Log.Warning($"Unhandled message type: {name}\n{response.RawMessages.GetValueOrDefault(name)}");
    }

    /// <summary>The messages of a battle's fights are numbered.</summary>
    static bool IsOfFight(string name) => name.Contains("fight") || name.Contains("winnerid");

    /// <summary>Applies a message that is a wire record.</summary>
    /// <returns>The record, or nothing when the message is none.</returns>
    public static AComplexDataType? HandleComplexDataType(GameModel model, Response response, string messageName, bool isOwn)
    {
        // A missing message, one without data and one of another kind all end here with null, and
        // the model is left untouched. Nothing is logged, so a caller that needs the record has to
        // test the result.
        if (!response.TryGetMessage(messageName, out var message) || message is not AComplexDataType record) return null;
        // Must come before the call to Handle, so that the record already knows whose data it
        // carries when it applies itself.
        record.IsOwn = isOwn;
        // The record does the work itself and gets the message name along with it, since records
        // under different names come through here. An exception passes through this method; when
        // the call came from the table, Handle catches it.
        record.Handle(model, response, messageName);
        // Returned after it has been applied, so a caller sees the record as its own Handle left
        // it.
        return record;
    }

    /// <summary>
    /// Fits HandleComplexDataType to the shape of the table's handlers by fixing the owner and
    /// dropping the returned record. A message that is no record is therefore passed over without a
    /// trace in the log.
    /// </summary>
    static void OwnRecord(GameModel model, Response response, string type) => HandleComplexDataType(model, response, type, true);

    /// <summary>
    /// The counterpart for records of somebody else. Choosing the wrong one of the two in the table
    /// raises no error; the record would merely be applied with the wrong owner flag.
    /// </summary>
    static void OtherRecord(GameModel model, Response response, string type) => HandleComplexDataType(model, response, type, false);

    /// <summary>The record of a looked-at player, then what travels beside it.</summary>
    static void OtherPlayer(GameModel model, Response response, string type)
    {
        // Comes first, so that the record has been applied before the accompanying messages are
        // read. The result is dropped, so the next step runs even if there was no record.
        HandleComplexDataType(model, response, type, false);
        // Gets the response without a message name, as it deals with the messages beside the
        // record. If the record's own Handle throws, this step is skipped, because the exception
        // goes straight to the catch in Handle.
        PlayerResponseHandler.HandleOtherPlayer(model, response);
    }

    /// <summary>
    /// A group has its own handler for the save instead of HandleComplexDataType, so OwnRecord
    /// cannot take the place of this method in the table.
    /// </summary>
    static void OwnGroup(GameModel model, Response response, string type)
    {
        // The last argument marks the group as the player's own; OtherGroup makes the same call
        // with false. The save is handled before HandleOwnGroup runs, and the result is not needed
        // here, since the next step is given the model.
        GroupSaveResponseHandler.Handle(model, response, type, true);
        GuildResponseHandler.HandleOwnGroup(model, response);
    }

    /// <summary>
    /// The inner call is an argument, so it runs first: the save is handled, and only then does
    /// HandleOtherGroup start. It gets the result of that call but not the model, unlike
    /// HandleOwnGroup, so the two steps cannot be swapped or split without carrying the result
    /// over.
    /// </summary>
    static void OtherGroup(GameModel model, Response response, string type) =>
        GuildResponseHandler.HandleOtherGroup(response, GroupSaveResponseHandler.Handle(model, response, type, false));

    /// <summary>A reward, which goes to the feature that it comes from.</summary>
    public static void HandleRewardResponse(GameModel model, Response response, string type)
    {
        // Copied into an array because the length is checked, the first number is read, and the
        // same array is then passed on to one of the features.
        long[] values = response.Numbers(type).ToArray();
        // At least three numbers are needed: the source at index 0 and two more for the feature.
        // An empty message or one with two numbers ends here without a log entry, and one with
        // exactly three goes on. The check also makes the read of the first number below possible.
        if (values.Length < 3) return;
        // The cast accepts any number, even one that the enum does not name. With no default case,
        // a reward from a source not listed here changes nothing and logs nothing, so a new source
        // needs its own case.
        switch ((RewardSource)values[0])
        {
            // Each feature gets the whole array, source number included, so its own data begins at
            // index 1. Cutting the source off here would shift every position that the parsers
            // read.
            case RewardSource.RewardTrack: model.DailyTasks.ParseRewardData(values); break;
            case RewardSource.LegendaryDungeon: model.Dungeons.ParseRewardData(values); break;
            case RewardSource.VacationMode: model.VacationMode.ParseRewardData(values); break;
            case RewardSource.Circus: model.Circus.ParseRewardData(values); break;
        }
    }
}
