/*
 * Copies the fields of a received player save into the GameModel. Handle runs a chain of Set
 * methods, which share nothing but this record's fields and the model objects they write to. A
 * null field means that the value was not sent, so the usual step is "sent ?? current", which
 * keeps the old value; a sent 0 is a real value and overwrites. Some values go through DeltaHelper
 * together with the stored ones instead. Written objects are reported through
 * response.AddDirtyModel, while the reroll times report themselves.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed partial class playersaveDataType
{
    /// <summary>
    /// Writes the save into the model, in this order. Only fields that were sent are written, so that one way serves
    /// the whole save and mere changes.
    /// </summary>
    public override void Handle(GameModel model, Response response, string messageName)
    {
        SetQuests(response, model.Tavern);
        SetRerollTimes(model.RerollTimes);
        SetFortress(response, model);
        model.Underworld.BonusFactor = underworldbonusfactor ?? model.Underworld.BonusFactor;
        model.Underworld.TimeMachineMushrooms = timemachinecoins ?? model.Underworld.TimeMachineMushrooms;
        SetDungeons(response, model.Dungeons);
        SetPlayerData(response, model);
        // The number has to become a bool, so null is tested first: not sent leaves the flag
        // alone, 0 clears it and any other number sets it.
        if (grailofscrapbook is not null) model.Scrapbooks.HasCollectionHelper = grailofscrapbook != 0;
        SetPlayerStats(response, model.Players.Own.Stats);
        model.Messages.MessageCount = messagecount ?? model.Messages.MessageCount;
        model.Messages.UnreadMessages = unreadmessages ?? model.Messages.UnreadMessages;
        SetServer(model.Server);
        if (disablepush is { } push) model.Settings.DisablePushServer = push;
        SetWheel(response, model.Wheel);
        SetArena(response, model.Arena);
        model.MagicShop.WitchPrice = witchprice ?? model.MagicShop.WitchPrice;
        response.AddDirtyModel(model.MagicShop);
        response.AddDirtyModel(model.Payment);
        SetGuild(response, model.Players.Own);
        SetTavern(response, model.Tavern);
        SetCalendar(response, model.DailyLogin);
        SetGameStateMachine(response, model.GameStateMachine);
        SetRunes(model.Players.Own);
    }

    /// <summary>The number of quest offers that the save speaks of.</summary>
    public int GetQuestOfferLength() =>
        (questoffer_duration ?? questoffer_enemy ?? questoffer_exp ?? questoffer_gold ?? questoffer_level
            ?? questoffer_location ?? questoffer_typ)?.Length ?? 0;

    /// <summary>
    /// Rebuilds the quest list by position. A value that was not sent comes from the old quest at
    /// the same index, or is 0 or QuestType.None where there is no such quest. If only
    /// questoffer_gold arrives, with 3 entries, three quests get new gold and keep their old
    /// duration, enemy and so on.
    /// </summary>
    void SetQuests(Response response, Tavern tavern)
    {
        // The length is that of the first questoffer array that is not null, and the loop uses it
        // to index the others too. So each array that was sent must be at least this long, or the
        // indexing throws.
        var quests = new Quest[GetQuestOfferLength()];
        // A save without offers must leave the stored quests alone; going on would replace them
        // with an empty array.
        if (quests.Length == 0) return;
        for (int i = 0; i < quests.Length; i++)
        {
            // Gives null past the end, when more quests are offered than are stored, which is why
            // the reads below use "old?.".
            var old = tavern.Quests.ElementAtOrDefault(i);
            quests[i] = new Quest(
                questoffer_duration?[i] ?? old?.Duration ?? 0,
                questoffer_enemy?[i] ?? old?.Enemy ?? 0,
                questoffer_exp?[i] ?? old?.XP ?? 0,
                questoffer_gold?[i] ?? old?.Gold ?? 0,
                questoffer_level?[i] ?? old?.Level ?? 0,
                questoffer_location?[i] ?? old?.Location ?? 0,
                old?.Reward,
                questoffer_typ?[i]?.ToQuestType() ?? old?.Type ?? QuestType.None);
        }
        // Assigned only after the loop, since the loop still reads the old list. The new length
        // wins: with 3 stored quests and 2 offers, the third quest is gone.
        tavern.Quests = quests;
        response.AddDirtyModel(tavern);
    }

    /// <summary>These announce themselves, and only when one of them changed.</summary>
    void SetRerollTimes(RerollTimes times)
    {
        // Copies the values before they are overwritten, so that the comparison at the end goes by
        // value. A new reroll time must be added to both tuples, at the same place, or its change
        // is not announced.
        var old = (times.Quest, times.Brannock, times.Quibbet, times.ArenaEnemy, times.Adventure, times.FreeDiceRoll);
        times.Quest = questrerolltime ?? times.Quest;
        times.Brannock = brannockrerolltime ?? times.Brannock;
        times.Quibbet = quibbetrerolltime ?? times.Quibbet;
        times.ArenaEnemy = arenaenemynextreroll ?? times.ArenaEnemy;
        times.Adventure = abentuerrerolldate ?? times.Adventure;
        times.FreeDiceRoll = nextfreediceroll ?? times.FreeDiceRoll;
        // Changed is called once for the whole group, however many times differ, and not at all
        // when the sent times equal the stored ones.
        if (old != (times.Quest, times.Brannock, times.Quibbet, times.ArenaEnemy, times.Adventure, times.FreeDiceRoll)) times.Changed();
    }

    void SetFortress(Response response, GameModel model)
    {
        var own = model.Fortresses.Own;
        // Called only when levels were sent, so SetBuildingLevels gets no null from here.
        if (fortressbuildinglevel is not null) own.SetBuildingLevels(fortressbuildinglevel);
        own.SecretWoodMax = fortresssafewoodlimit ?? own.SecretWoodMax;
        own.SecretStoneMax = fortresssafestonelimit ?? own.SecretStoneMax;
        own.Soldiers = fortressunits1 ?? own.Soldiers;
        own.Mages = fortressunits2 ?? own.Mages;
        own.Archers = fortressunits3 ?? own.Archers;
        own.SoldiersInQueue = fortressunitsinqueue1 ?? own.SoldiersInQueue;
        own.MagesInQueue = fortressunitsinqueue2 ?? own.MagesInQueue;
        own.ArchersInQueue = fortressunitsinqueue3 ?? own.ArchersInQueue;
        // The two unit times, and UnitUpgrade further down, are not simply replaced: AddDelta gets
        // the stored value along with the sent one. The stored value must therefore still be the
        // one from before this save when the line runs.
        own.UnitsBuildStartTime = DeltaHelper.AddDelta(own.UnitsBuildStartTime, fortressunitsbuildstarttime)!;
        own.UnitsBuildFinishTime = DeltaHelper.AddDelta(own.UnitsBuildFinishTime, fortressunitsbuildfinishtime)!;
        own.WoodInStore = fortresswoodinstore ?? own.WoodInStore;
        own.StoneInStore = fortressstoneinstore ?? own.StoneInStore;
        own.XPInStore = fortressexpinstore ?? own.XPInStore;
        own.WoodInStoreMax = fortresswoodinstoremax ?? own.WoodInStoreMax;
        own.StoneInStoreMax = fortressstoneinstoremax ?? own.StoneInStoreMax;
        own.XPInStoreMax = fortressexpinstoremax ?? own.XPInStoreMax;
        own.WoodMax = fortresswoodmax ?? own.WoodMax;
        own.StoneMax = fortressstonemax ?? own.StoneMax;
        // The conversion is skipped for null, so the old building stays when no index was sent.
        own.BuildIndex = fortressbuildindex?.ToBuildingType() ?? own.BuildIndex;
        own.BuildFinishTime = fortressbuildfinishtime ?? own.BuildFinishTime;
        own.BuildStartTime = fortressbuildstarttime ?? own.BuildStartTime;
        own.WoodPerHour = fortresswoodperhour ?? own.WoodPerHour;
        own.StonePerHour = fortressstoneperhour ?? own.StonePerHour;
        own.XPPerHour = fortressexpperhour ?? own.XPPerHour;
        own.ResourceTimestamp = fortressresourcetimestamp ?? own.ResourceTimestamp;
        own.Level = fortresslevel ?? own.Level;
        own.Honor = fortresshonor ?? own.Honor;
        // The rank is kept on the own player, not on the fortress. SetPlayerData, which Handle
        // runs later, reports that player as dirty.
        model.Players.Own.FortressRank = fortressrank ?? model.Players.Own.FortressRank;
        own.WoodMaxNext = fortresswoodmaxnext ?? own.WoodMaxNext;
        own.StoneMaxNext = fortressstonemaxnext ?? own.StoneMaxNext;
        own.NextFreeEnemyDate = fortressnextfreeenemydate ?? own.NextFreeEnemyDate;
        own.NextEnemyID = fortressnextenemyid ?? own.NextEnemyID;
        own.LastEnemyID = fortresslastenemyid ?? own.LastEnemyID;
        own.UnitUpgrade = DeltaHelper.AddDelta(own.UnitUpgrade, fortressunitupgrade)!;
        own.ProtectionTimerFull = fortressprotectiontimerfull ?? own.ProtectionTimerFull;
        own.ProtectionTimerHalf = fortressprotectiontimerhalf ?? own.ProtectionTimerHalf;
        own.GemstoneIndex = fortressgemstoneindex ?? own.GemstoneIndex;
        own.GemstoneFinishTime = fortressgemstonefinishtime ?? own.GemstoneFinishTime;
        own.GemstoneStartTime = fortressgemstonestarttime ?? own.GemstoneStartTime;
        own.HallOfKnightsLevel = fortressgroupbonus ?? own.HallOfKnightsLevel;
        response.AddDirtyModel(own);
    }

    void SetDungeons(Response response, Dungeons own)
    {
        own.IADungeonLastTry = iadungeontries ?? own.IADungeonLastTry;
        own.DungeonQuestNextFreeTry = dungeonquestnextfreetry ?? own.DungeonQuestNextFreeTry;
        own.DungeonPetNextFreeTry = dungeonpetnextfreetry ?? own.DungeonPetNextFreeTry;
        own.DungeonQuestState = dungeonqueststate ?? own.DungeonQuestState;
        response.AddDirtyModel(own);
    }

    void SetPlayerData(Response response, GameModel model)
    {
        var own = model.Players.Own;
        // towersaveDataType compares its own playerid with this ID and ignores a tower that does
        // not match, so the ID has to be set before a tower can be taken over.
        own.ID = playerid ?? own.ID;
        own.OldID = oldplayerid ?? own.OldID;
        // Goes through a method instead of an assignment, and only for a level that was sent; a
        // save without one does not call SetLevel at all.
        if (level is { } sentLevel) own.SetLevel(sentLevel);
        own.XP = exp ?? own.XP;
        own.XPNext = expnext ?? own.XPNext;
        own.Honor = honor ?? own.Honor;
        own.HeroRank = rank ?? own.HeroRank;
        own.MushroomsPaid = coinsrealbought ?? own.MushroomsPaid;
        own.MushroomsGained = coinsgained ?? own.MushroomsGained;
        // Merge gets the stored array, the sent one and a converter, because the save holds long
        // values where the model wants int.
        own.AttributeBought = DeltaHelper.Merge(own.AttributeBought, attributbuyed, value => (int)value)!;
        own.MushroomsSpend = coinsspend ?? own.MushroomsSpend;
        // A plain cast, here and for ActiveFrame: null stays null and keeps the old value, but a
        // number that the enum does not define is stored as it is.
        own.WheelType = (WheelType?)wheeltype ?? own.WheelType;
        own.Character.Gender = gender?.ToGender() ?? own.Character.Gender;
        own.Character.Race = race?.ToRace() ?? own.Character.Race;
        own.Character.Class = _class?.ToClass() ?? own.Character.Class;
        own.Character.Portrait = DeltaHelper.AddDelta(own.Character.Portrait, face);
        own.StashCount = stashcount ?? own.StashCount;
        own.Scrapbook = scrapbook ?? own.Scrapbook;
        // Runs for each save, even when none of the three potion arrays was sent, so SetPotions
        // has to cope with null arguments.
        own.SetPotions(potiontyp, potiontime, potionpower, removes: true);
        own.Mount = mount ?? own.Mount;
        own.MountDurationTo = mountdurationto ?? own.MountDurationTo;
        // Replaces the whole set of flags rather than adding to it: a sent 0 clears them all,
        // while null keeps them.
        if (specialflags is { } flags) own.SpecialFlags = (PlayerSpecialFlags)flags;
        own.ActiveFrame = (FrameType?)activeframe ?? own.ActiveFrame;
        own.StoreSkipMagic = storeSkipMagic ?? own.StoreSkipMagic;
        own.StoreSkipWeapon = storeSkipWeapon ?? own.StoreSkipWeapon;
        // Null keeps the setting; otherwise only a number above 0 turns it on, so 1 gives true and
        // 0 gives false.
        own.NoGroupInvite = nogroupinvite is null ? own.NoGroupInvite : nogroupinvite > 0;
        own.VoteForApp = voteforapp ?? own.VoteForApp;
        own.OriginServerID = originserverid ?? own.OriginServerID;
        // Not taken from a field of the save but from the response, so it is set anew even when no
        // player value was sent.
        own.TimeStamp = response.ServerTime(model);
        response.AddDirtyModel(own);
    }

    void SetPlayerStats(Response response, Stats own)
    {
        own.Armor = armor ?? own.Armor;
        own.Life = life ?? own.Life;
        // Both arrays are handed over together and either may be null, since nothing is tested
        // here.
        own.SetAttributes(attribut, attributbonus);
        own.GuildPortalBonus = damagebonusgroup ?? own.GuildPortalBonus;
        // The cast to int? keeps null as null, so the fallback to the old damage still works.
        own.DamageMin = (int?)damagemin ?? own.DamageMin;
        own.DamageMax = (int?)damagemax ?? own.DamageMax;
        own.PlayerPortalBonus = lifebonussingle ?? own.PlayerPortalBonus;
        response.AddDirtyModel(own);
    }

    void SetServer(Server server)
    {
        server.PaymentID = paymentid ?? server.PaymentID;
        // Unlike RegistrationIP and EmailValidIP, which are replaced, this value goes through
        // AddDelta with the stored one.
        server.LastLoginIP = DeltaHelper.AddDelta(server.LastLoginIP, lastloginip)!;
        server.LoginCount = logincount ?? server.LoginCount;
        server.OldID = oldserverid ?? server.OldID;
        server.LastActionDate = lastactiondate ?? server.LastActionDate;
        server.RegistrationDate = registrationdate ?? server.RegistrationDate;
        server.RegistrationIP = registrationip ?? server.RegistrationIP;
        server.LockStatus = lockstatus ?? server.LockStatus;
        server.LockDuration = lockduration ?? server.LockDuration;
        server.LockDescription = lockdescription ?? server.LockDescription;
        if (languageset is not null) server.LanguageSet = string.Concat((language ?? []).Select(letter => (char)(letter ?? 0)));
        // Both validation states are cast straight from the number, without a check that the enum
        // defines it; null keeps the old state.
        server.EmailValid = (EmailValidationState?)email_valid ?? server.EmailValid;
        server.SSOValidated = (ValidationState?)ssovalidated ?? server.SSOValidated;
        server.EmailValidDate = email_validdate ?? server.EmailValidDate;
        server.EmailValidIP = email_validip ?? server.EmailValidIP;
        server.SSOValidatedDate = ssovalidateddate ?? server.SSOValidatedDate;
        // The same three-way rule as for NoGroupInvite: null keeps the old value, above 0 is true,
        // 0 or less is false.
        server.VQAccountConnected = vqaconnected is null ? server.VQAccountConnected : vqaconnected > 0;
    }

    void SetWheel(Response response, Wheel own)
    {
        own.LuckyNextFreeTurn = luckynextfreeturn ?? own.LuckyNextFreeTurn;
        own.LuckyTurnsToday = luckyturnstoday ?? own.LuckyTurnsToday;
        response.AddDirtyModel(own);
    }

    void SetArena(Response response, Arena own)
    {
        own.PvPNextFreeFight = pvpnextfreefight ?? own.PvPNextFreeFight;
        own.XPPvPFightsToday = pvpbattlewithexpcount ?? own.XPPvPFightsToday;
        // Only exactly 1 allows the skip. Null keeps the old value, and 0 or 2 both give false.
        own.CanSkipWithVideo = pvpskips is null ? own.CanSkipWithVideo : pvpskips == 1;
        // The steps below read the list and would throw on null.
        if (arenaenemyid is null) return;
        // Fewer distinct values than entries means a repeat: 5, 7, 5 has 2 distinct values in 3
        // entries. This only logs; the list is applied all the same.
        if (arenaenemyid.Distinct().Count() < arenaenemyid.Length) Log.Warning("The arena offers an enemy twice: " + string.Join(", ", arenaenemyid));
        // The spread makes a new array from the stored enemies, so AddDelta works on a copy and
        // the model changes only through this assignment.
        own.Enemies = DeltaHelper.AddDelta([.. own.Enemies], arenaenemyid)!;
        response.AddDirtyModel(own);
    }

    /// <summary>
    /// Needs the response only to look up the guild's name. It does not report the player itself,
    /// as SetPlayerData has already done so by the time Handle gets here.
    /// </summary>
    void SetGuild(Response response, OwnPlayer own)
    {
        own.XPSkill = groupskillexp ?? own.XPSkill;
        own.GoldSkill = groupskillgold ?? own.GoldSkill;
        own.OwnPetLevel = groupskillpet ?? own.OwnPetLevel;
        own.NextFreePetBattle = nextfreegrouppetbattledate ?? own.NextFreePetBattle;
        own.GuildPetBattlesLeft = grouppetbattlecount ?? own.GuildPetBattlesLeft;
        own.LastFightXP = lastgroupfightexp ?? own.LastFightXP;
        own.GuildJoinDate = groupjoindate ?? own.GuildJoinDate;
        own.FightStatus = guildfightstatus ?? own.FightStatus;
        own.OwnFightTrigger = eventtriggercount ?? own.OwnFightTrigger;
        own.GuildID = groupid ?? own.GuildID;
        // A sent id below 1 means no guild, so the name is cleared even if a name came along. A
        // null id is not below 1 and falls to the else branch, where the name changes only if the
        // answer carries "owngroupname".
        if (groupid < 1) own.GuildName = "";
        else if (response.HasMessage("owngroupname")) own.GuildName = response.Name("owngroupname");
    }

    /// <summary>
    /// Works on the same Tavern as SetQuests, so one save may hand that object to AddDirtyModel
    /// twice.
    /// </summary>
    void SetTavern(Response response, Tavern own)
    {
        own.BeerBought = bierbuyed ?? own.BeerBought;
        own.MaxBeerAvailable = maxbeer ?? own.MaxBeerAvailable;
        own.AdventureTime = (int?)abenteuerzeit ?? own.AdventureTime;
        own.ArcaneXP = arcaneexp ?? own.ArcaneXP;
        own.ToiletXPNext = toilettexpnext ?? own.ToiletXPNext;
        own.LastToiletDate = lasttoilettdate ?? own.LastToiletDate;
        own.Aura = arcanetoilett ?? own.Aura;
        own.RewardGuildGoldBonus = added_gold_group ?? own.RewardGuildGoldBonus;
        own.RewardGuildXPBonus = added_exp_group ?? own.RewardGuildXPBonus;
        own.DailyQuestHydraBonus = dailyquesthydrabonus ?? own.DailyQuestHydraBonus;
        own.DiceRollToday = (int?)dicerolltoday ?? own.DiceRollToday;
        response.AddDirtyModel(own);
    }

    void SetCalendar(Response response, DailyLogin own)
    {
        own.Bonus = calenderbonus ?? own.Bonus;
        own.NextDate = nextcalenderdate ?? own.NextDate;
        response.AddDirtyModel(own);
    }

    void SetGameStateMachine(Response response, GameStateMachine own)
    {
        // Null skips ToActionStatus, so a save without a status leaves the running action's status
        // as it was.
        own.ActionStatus = actionstatus?.ToActionStatus() ?? own.ActionStatus;
        own.ActionIndex = actionindex ?? own.ActionIndex;
        own.ActionStartTime = actionstarttime ?? own.ActionStartTime;
        // Writes only when an end time was sent. The lines above always assign, putting the old
        // value back when nothing came.
        if (actionendtime is { } end) own.ActionEndTime = end;
        response.AddDirtyModel(own);
    }

    /// <summary>
    /// Writes to the own player without reporting it; Handle calls this last, after SetPlayerData
    /// has reported the same object.
    /// </summary>
    void SetRunes(OwnPlayer own)
    {
        own.RuneQuestGoldBonus = item_goldforquestbonus ?? own.RuneQuestGoldBonus;
        own.RuneQuestXPBonus = item_expforquestbonus ?? own.RuneQuestXPBonus;
        own.RuneFireDamageBonus = item_damagebonusfire ?? own.RuneFireDamageBonus;
        own.RuneIceDamageBonus = item_damagebonusice ?? own.RuneIceDamageBonus;
        own.RuneLightningDamageBonus = item_damagebonuslightning ?? own.RuneLightningDamageBonus;
        own.RuneFireDamageBonusSecondary = item_damagebonusfire2 ?? own.RuneFireDamageBonusSecondary;
        own.RuneIceDamageBonusSecondary = item_damagebonusice2 ?? own.RuneIceDamageBonusSecondary;
        own.RuneLightningDamageBonusSecondary = item_damagebonuslightning2 ?? own.RuneLightningDamageBonusSecondary;
        own.RuneFireDamageReductionBonus = item_damagereductionfire ?? own.RuneFireDamageReductionBonus;
        own.RuneIceDamageReductionBonus = item_damagereductionice ?? own.RuneIceDamageReductionBonus;
        own.RuneLightningDamageReductionBonus = item_damagereductionlightning ?? own.RuneLightningDamageReductionBonus;
        own.RuneAllDamageReductionBonus = item_damagereductionall ?? own.RuneAllDamageReductionBonus;
    }
}
