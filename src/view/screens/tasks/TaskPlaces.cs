/*
 * Maps a task type to a place that holds both its icon and a way to build the opening command.
 * IconOf and WayTo go through the same PlaceOf, so sign and destination come from one entry.
 * PlaceOf asks five groups in turn, each of which answers null for types it does not know. Nothing
 * is cached: each call builds the place anew, and the command is created only when WayTo asks for
 * it.
 */
using static KestroGames.Varnquist.Models.TaskType;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Where each kind of task is done: the sign of the place, and the way there.</summary>
static class TaskPlaces
{
    /// <summary>Null for a task that has no place.</summary>
    public static Sprite? IconOf(TaskType type) => PlaceOf(type)?.Icon;

    /// <summary>Each command checks for itself whether the place is open.</summary>
    public static ACommand? WayTo(GameModel model, TaskType type) => PlaceOf(type)?.Way(model);

    /// <summary>
    /// Way is a function so that asking for the icon alone creates no command, and so that it can
    /// read the model at the time of the call.
    /// </summary>
    sealed record Place(Sprite Icon, Func<GameModel, ACommand> Way);

    /// <summary>
    /// The first group that knows the type wins. The compiler does not notice a type listed in two
    /// groups; the later entry would simply never be reached.
    /// </summary>
    static Place? PlaceOf(TaskType type) => InTavern(type) ?? InTown(type) ?? InFights(type) ?? InGuild(type) ?? OnEstates(type);

    /// <summary>
    /// The adventure locations are matched as a range of enum values. A new member numbered between
    /// the first and the last would be sent to the quest giver as well. Which quest giver opens
    /// depends on the player's setting when the command is built.
    /// </summary>
    static Place? InTavern(TaskType type) => type switch
    {
        DrinkBeerNormal => new(IconProvider.ExpeditionsIcon, _ => new OpenBarkeeperCommand(new(forceStandardView: false), forceOpenTavern: false)),
        UseThirstNormal or (>= AdventureLocationID1 and <= AdventureLocationID21) or EarnHonorAdventure or SkipAdventures or EarnXPAdventure
            or EarnFruitsExpedition =>
            new(IconProvider.ExpeditionsIcon, model => model.UserSettings.UseOldQuests ? new OpenQuestGiverCommand() : new OpenExpeditionsQuestGiverAction()),
        EarnLuckyCoinsNormal or EarnGoldNormal or EarnXpNormal or EarnExpeditionGold =>
            new(IconProvider.ExpeditionsIcon, _ => new OpenTavernCommand(new(), forceOpenTavern: false)),
        DiceRollsNormal or SkipDice => new(IconProvider.GamblerIcon, _ => new OpenDiceGameCommand()),
        GamblerWin => new(IconProvider.GamblerIcon, _ => new OpenShellGameCommand()),
        UseToiletNormal or UseToiletEpic => new(IconProvider.ToiletIcon, _ => new OpenToiletCommand()),
        _ => null,
    };

    /// <summary>
    /// Attributes and magic shop potions use ranges too, so they rely on the numbering of TaskType.
    /// The attributes outside the range are named one by one. The smith's tasks share an icon and
    /// differ only in the kind of work passed to the command, as the witch's differ in the tab.
    /// </summary>
    static Place? InTown(TaskType type) => type switch
    {
        WheelTurnNormal => new(IconProvider.WheelIcon, _ => new OpenWheelCommand()),
        (>= AttributeStrenght and <= AttributeInt) or AttributeConst or AttributeLuck or AttributeNormal or SpentGoldAttributes =>
            new(IconProvider.CharacterIcon, _ => new OpenCharacterPortraitSelectedTabCommand(CharacterTab.Attributes)),
        SmithSalvageNormal or EarnArcaneSplinterSalvage or EarnMetal => Smith(ItemEvaluationContext.BlacksmithDismantle),
        UpgradeAttribute => Smith(ItemEvaluationContext.BlacksmithUpgradeItem),
        UpgradeSockets => Smith(ItemEvaluationContext.BlacksmithAddSocket),
        WitchSellNormal => new(IconProvider.WitchIcon, _ => new OpenWitchCommand()),
        WitchBrew => new(IconProvider.WitchIcon, _ => new OpenWitchCommand(new() { TabToOpen = WitchTabs.Juicer })),
        BuyHourglasses or BuyItemsMagicShop or (>= MagicShopBuyDrinkPotionConst and <= MagicShopBuyDrinkPotionLife) =>
            new(IconProvider.MagicShopIcon, _ => new OpenShopCommand(ShopType.Magic)),
        SpentGoldShops or RestockShops or EarnGoldSell or EarnEpicNormal or BuyItemsWeaponShop or BuyWeapon =>
            new(IconProvider.WeaponShopIcon, _ => new OpenShopCommand(ShopType.Weapon)),
        EarnGoldCityGuard or CityGuardHours => new(IconProvider.CityGuardIcon, _ => new OpenCityGuardCommand()),
        BuyMount => new(IconProvider.StableIcon, _ => new OpenStableCommand()),
        MushroomDealerBuy => new(IconProvider.DealerIcon, _ => new OpenDealerCommand()),
        _ => null,
    };

    /// <summary>
    /// Wins against a class or under a handicap lead to the ranking of heroes, where opponents can
    /// be looked up, while plain player wins lead to the arena. The dungeon tasks share an icon but
    /// open different screens, so a new one needs its own command chosen with care.
    /// </summary>
    static Place? InFights(TaskType type) => type switch
    {
        ArenaFightWin or EarnHonorArena or PlayerFightsWinNormal or EarnXPArenaFights => new(IconProvider.ArenaIcon, _ => new OpenArenaCommand()),
        (>= PlayerFightsWinClassWarrior and <= PlayerFightsWinClassBareHanded) or PlayerFightsWinClassNecromancer or PlayerFightsWinClassPaladin
            or (>= PlayerFightsWinNoBodyArmor and <= PlayerFightsWinNoEpics) or PlayerFightsWinConsecutive or PlayersFightHigher or EarnHonorHallOfFame
            or GroupAddFriends => new(IconProvider.HallOfFameNationalIcon, _ => new OpenRankingCommand(RankingType.Heroes, rank: null, showLureButton: false)),
        PlayerRaidNormal => new(IconProvider.DungeonsIcon, _ => new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, false, DungeonScreenMode.Default)),
        DungeonFightNormal => new(IconProvider.DungeonsIcon, _ => new OpenDungeonsOverviewCommand(DungeonCardType.None, isUnlock: false, playSound: false)),
        TrainingDungeonFight =>
            new(IconProvider.DungeonsIcon, _ => new OpenDungeonsCommand(DungeonCardType.TrainingCamp, DungeonType.None, DungeonScreenMode.Default)),
        EarnLegendaryNormal or InteractiveDungeonFight or InteractiveDungeonRuns or InteractiveDungeonOpenChests =>
            new(IconProvider.LegendaryDungeon, _ => new StartDungeonCommand(playGateSound: true)),
        _ => null,
    };

    /// <summary>
    /// Upgrading needs a guild: with one, its screen opens with the upgrades shown, and without one
    /// the guild finder opens instead. The check is made when the command is built, not when the
    /// icon is fetched.
    /// </summary>
    static Place? InGuild(TaskType type) => type switch
    {
        GroupPetFightNormal or GroupPortalNormal or GroupFightGroupAttackGroupDefenseGroupRaid =>
            new(IconProvider.GuildIcon, _ => new OpenOwnGuildCommand { OpenGuildActions = true }),
        GroupUpgrade => new(IconProvider.GuildIcon,
            model => model.Guilds.Own is { } guild ? new OpenGuildCommand(guild, showGuildUpgrades: true) : new OpenGuildFinderCommand()),
        GroupJoinFound => new(IconProvider.GuildIcon, _ => new OpenOwnGuildCommand()),
        SpendGroupTournamentTickets or GroupTournamentFights or BuyGroupTournamentSnacks or GroupTournamentLevelUps =>
            new(IconProvider.GroupTournament, _ => new StartGuildTournamentCommand(reachedNewLevel: false, showGuild: null, raidArea: 0)),
        _ => null,
    };

    /// <summary>
    /// The feeding tasks are turned into tabs by their distance from PetsFeedShadow: that task
    /// gives PetTabs.Shadow, the next one gives the tab after it. The members from PetsFeedShadow
    /// to PetsFeedWater must therefore keep the same order as the tabs. For PetsFightPlayer the
    /// screen's orientation is read when the place is looked up, so a command obtained earlier
    /// keeps the old answer.
    /// </summary>
    static Place? OnEstates(TaskType type) => type switch
    {
        UnderworldHero => new(IconProvider.UnderworldIcon, _ => new OpenUnderworldCommand(openLureDialog: true, openTimeMachine: false)),
        UnderworldTimeMachine or EarnGoldGoldMine or EarnXPTimeMachine or EarnSoulsUnderworld or TimeMachineMushroom => Underworld(),
        MineGem or EarnHonorFortress or EarnXPAcademy or EarnWood or EarnStone or FortressFights =>
            new(IconProvider.FortressIcon, _ => new OpenFortressCommand()),
        PetsFeedNormal or PetsFightDungeon or PetsFightPlayerWin => Pets(PetTabs.None),
        PetsFightPlayer => Pets(PetTabs.None, showAttack: ScreenManager.IsPortrait),
        >= PetsFeedShadow and <= PetsFeedWater => Pets(PetTabs.Shadow + (type - PetsFeedShadow)),
        ArenaManagerBuild or ArenaManagerReset or ArenaManagerBuy or ArenaManagerBuildSeats =>
            new(IconProvider.IdleGameIcon, _ => new OpenIdleGameCommand()),
        _ => null,
    };

    static Place Smith(ItemEvaluationContext work) => new(IconProvider.BlacksmithIcon, _ => new OpenBlacksmithCommand(work, null));

    static Place Underworld() => new(IconProvider.UnderworldIcon, _ => new OpenUnderworldCommand(openLureDialog: false, openTimeMachine: false));

    /// <summary>
    /// With PetTabs.None no particular tab is requested. The attack view is left out unless the
    /// caller asks for it.
    /// </summary>
    static Place Pets(PetTabs tab, bool showAttack = false) => new(IconProvider.PetIcon, _ => new OpenPetsCommand(null, showAttack, tab));
}
