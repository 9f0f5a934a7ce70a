/*
 * Gives fixed small icons to the rest of the program as static properties. They all go through one
 * shared NamedSprites, and since Get is handed no argument here, the property's own name decides
 * which picture is asked for. A property's name is therefore data: renaming it asks for another
 * picture, and a new icon needs a picture of exactly the same name. The properties compute on each
 * read and keep nothing themselves, and no state is chosen here: where variants exist, such as
 * open and closed, the caller picks the property.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The small icons that code asks for by name. Each shows the picture "icon/" and its own name.</summary>
public static class IconProvider
{
    /// <summary>
    /// Holds the folder part of the name once for all properties, so changing this string moves
    /// every icon at the same time. It is created when the class is initialised and never replaced.
    /// </summary>
    static readonly NamedSprites icons = new("icon");

    // Common controls and markers
    public static Sprite CloseIcon => icons.Get();
    /// <summary>
    /// The colour belongs to the picture's name, as it does in InfoIconGold. There is no DeleteIcon
    /// without it, so shortening the name would ask for a different picture.
    /// </summary>
    public static Sprite DeleteIconGold => icons.Get();
    public static Sprite ArrowLeft => icons.Get();
    public static Sprite ArrowRight => icons.Get();
    /// <summary>
    /// This and ClassArrowBlue are two pictures, not one picture with a tint; whoever needs the
    /// blue one has to read the other property.
    /// </summary>
    public static Sprite ClassArrow => icons.Get();
    public static Sprite ClassArrowBlue => icons.Get();
    public static Sprite NotAvailable => icons.Get();
    /// <summary>
    /// An enabled and an inactive picture, to be swapped by the caller when the state changes.
    /// Nothing here watches that state.
    /// </summary>
    public static Sprite PlusIcon => icons.Get();
    public static Sprite PlusInactiveIcon => icons.Get();
    public static Sprite InfoIconGold => icons.Get();
    public static Sprite NoReward => icons.Get();
    public static Sprite NavIcon => icons.Get();
    public static Sprite FightIcon => icons.Get();
    public static Sprite InfoLookIcon => icons.Get();
    public static Sprite EditPen => icons.Get();
    /// <summary>
    /// The closed and open lock are separate reads, so a view that shows a lock must set its sprite
    /// again after the lock changes.
    /// </summary>
    public static Sprite LockClosedIcon => icons.Get();
    public static Sprite LockOpenIcon => icons.Get();
    public static Sprite TimerIcon => icons.Get();
    public static Sprite WhiteExclamationMark => icons.Get();
    public static Sprite RedExclamationMark => icons.Get();
    /// <summary>
    /// The three names with StateIcon stand apart from similar ones: UpgradeStateIcon, UpgradeIcon
    /// and UpgradeItems ask for three different pictures.
    /// </summary>
    public static Sprite NewsStateIcon => icons.Get();
    public static Sprite UpgradeStateIcon => icons.Get();
    public static Sprite SaleStateIcon => icons.Get();

    // Item and blacksmith actions, equipment and backpack
    public static Sprite SellIcon => icons.Get();
    public static Sprite ThrowAwayIcon => icons.Get();
    public static Sprite FlushIcon => icons.Get();
    public static Sprite WashIcon => icons.Get();
    /// <summary>
    /// Easily confused with EnchantedIcon further down, which is a picture of its own. Completion
    /// in an editor offers both, and the compiler can't tell a wrong choice because both are
    /// sprites.
    /// </summary>
    public static Sprite EnchantIcon => icons.Get();
    public static Sprite SwapItemIcon => icons.Get();
    public static Sprite CompareIcon => icons.Get();
    public static Sprite UpgradeIcon => icons.Get();
    /// <summary>
    /// From here to Transmog the names carry no Icon suffix. Adding one for uniformity would change
    /// the picture that is asked for, so the names have to stay uneven unless the pictures are
    /// renamed too.
    /// </summary>
    public static Sprite Dismantle => icons.Get();
    public static Sprite GemExtraction => icons.Get();
    public static Sprite RuneSwap => icons.Get();
    public static Sprite AddSocket => icons.Get();
    public static Sprite UpgradeItems => icons.Get();
    public static Sprite DisassemblyPoint => icons.Get();
    public static Sprite Transmog => icons.Get();
    public static Sprite EnchantedIcon => icons.Get();
    public static Sprite EquipmentIcon => icons.Get();
    public static Sprite BackpackIcon => icons.Get();

    // Info categories of the navigation menu
    public static Sprite InfoCategoryIcon => icons.Get();
    /// <summary>
    /// The category names share the ending CategoryIcon, which keeps FightCategoryIcon apart from
    /// FightIcon, and InfoCategoryIcon from InfoIconGold.
    /// </summary>
    public static Sprite BuildingCategoryIcon => icons.Get();
    public static Sprite FightCategoryIcon => icons.Get();
    public static Sprite TavernCategoryIcon => icons.Get();
    public static Sprite MerchantsCategoryIcon => icons.Get();
    public static Sprite ImprovementCategoryIcon => icons.Get();
    public static Sprite TownSquareCategoryIcon => icons.Get();

    // Characters, companions, accounts and player interactions
    public static Sprite CharacterSelectionIcon => icons.Get();
    public static Sprite CharacterIcon => icons.Get();
    public static Sprite CompanionsIcon => icons.Get();
    /// <summary>
    /// The number sits inside the name and counts from 1, so a zero-based index must be raised by
    /// one: index 0 belongs to Companion1Icon, index 2 to Companion3Icon. There is no lookup by
    /// number; callers need a switch of their own.
    /// </summary>
    public static Sprite Companion1Icon => icons.Get();
    public static Sprite Companion2Icon => icons.Get();
    public static Sprite Companion3Icon => icons.Get();
    public static Sprite DollIcon => icons.Get();
    public static Sprite ArenaFightIcon => icons.Get();
    public static Sprite UnderworldLureIcon => icons.Get();
    public static Sprite SendMessageIcon => icons.Get();
    /// <summary>
    /// Befriend and unfriend, like ignore and unignore below, are opposite actions with a picture
    /// each. The caller has to know the present relation to choose the right one.
    /// </summary>
    public static Sprite BefriendIcon => icons.Get();
    public static Sprite UnfriendIcon => icons.Get();
    public static Sprite IgnoreIcon => icons.Get();
    public static Sprite UnignoreIcon => icons.Get();
    public static Sprite InviteToGuildIcon => icons.Get();
    public static Sprite ShowLastFightIcon => icons.Get();
    public static Sprite EpicsIcon => icons.Get();
    public static Sprite OfficialContentCreator => icons.Get();
    public static Sprite DiscordModerator => icons.Get();
    public static Sprite Favorite => icons.Get();
    public static Sprite VacationIcon => icons.Get();
    /// <summary>
    /// The prefix is written VQ here but Vq in VqHomeIcon. C# treats the two spellings as
    /// different, and the spelling goes into the picture's name, so don't align them in the code
    /// alone.
    /// </summary>
    public static Sprite VQAccountNotConnected => icons.Get();
    public static Sprite Login => icons.Get();
    public static Sprite LogoutRed => icons.Get();
    /// <summary>
    /// Not the same picture as CharacterSelectionIcon, despite the close name.
    /// </summary>
    public static Sprite CharacterSelect => icons.Get();
    public static Sprite VqHomeIcon => icons.Get();
    public static Sprite PreregistrationServer => icons.Get();

    // Town features and menu entries
    public static Sprite GamblerIcon => icons.Get();
    public static Sprite DiceGameIcon => icons.Get();
    public static Sprite CityGuardIcon => icons.Get();
    public static Sprite ToiletIcon => icons.Get();
    public static Sprite ExpeditionsIcon => icons.Get();
    /// <summary>
    /// ArenaIcon and ArenaFightIcon are separate entries, the latter listed among the player
    /// interactions.
    /// </summary>
    public static Sprite ArenaIcon => icons.Get();
    public static Sprite IdleGameIcon => icons.Get();
    public static Sprite DealerIcon => icons.Get();
    public static Sprite WeaponShopIcon => icons.Get();
    public static Sprite MagicShopIcon => icons.Get();
    public static Sprite BlacksmithIcon => icons.Get();
    public static Sprite WitchIcon => icons.Get();
    public static Sprite StableIcon => icons.Get();
    public static Sprite PetIcon => icons.Get();
    public static Sprite DungeonsIcon => icons.Get();
    public static Sprite SinglePlayerPortalIcon => icons.Get();
    public static Sprite TowerDungeonIcon => icons.Get();
    public static Sprite YouTubeDungeonIcon => icons.Get();
    public static Sprite TrainingCampDungeonIcon => icons.Get();
    public static Sprite FortressIcon => icons.Get();
    public static Sprite UnderworldIcon => icons.Get();
    public static Sprite ScrapBookLibraryIcon => icons.Get();
    public static Sprite AchievementsIcon => icons.Get();
    public static Sprite HolyGrailIcon => icons.Get();
    public static Sprite MailIcon => icons.Get();
    /// <summary>
    /// The two present variants differ only in their ending. MailIcon, MailIconNews and these two
    /// make four mail pictures, and exactly one must be chosen for a button at any moment.
    /// </summary>
    public static Sprite MailIconPresentActive => icons.Get();
    public static Sprite MailIconPresentInactive => icons.Get();
    public static Sprite MailIconNews => icons.Get();
    public static Sprite DailyTasksIcon => icons.Get();
    public static Sprite DailyIcon => icons.Get();
    public static Sprite EventIcon => icons.Get();
    public static Sprite WheelIcon => icons.Get();
    /// <summary>
    /// National and international rankings have a picture each; there is no neutral HallOfFameIcon
    /// to use when the kind is unknown.
    /// </summary>
    public static Sprite HallOfFameNationalIcon => icons.Get();
    public static Sprite HallOfFameInternationalIcon => icons.Get();
    public static Sprite ChatIcon => icons.Get();
    public static Sprite Options => icons.Get();
    public static Sprite Support => icons.Get();
    public static Sprite TwitchIcon => icons.Get();
    public static Sprite Survey => icons.Get();

    // Guild
    public static Sprite GuildIcon => icons.Get();
    public static Sprite GuildAttackIcon => icons.Get();
    public static Sprite GuildFightIcon => icons.Get();
    public static Sprite KickMemberIcon => icons.Get();
    /// <summary>
    /// Large twins exist for kicking and for the member, officer and leader ranks. The other guild
    /// icons have one size only, so code that picks Large by the space available must not expect it
    /// for all of them.
    /// </summary>
    public static Sprite KickMemberIconLarge => icons.Get();
    /// <summary>
    /// The four status names differ from the action icons above: GuildAttackStatusIcon is not
    /// GuildAttackIcon. Attack, defence, portal and hydra each have one.
    /// </summary>
    public static Sprite GuildAttackStatusIcon => icons.Get();
    public static Sprite GuildDefenceStatusIcon => icons.Get();
    public static Sprite GuildPortalStatusIcon => icons.Get();
    public static Sprite GuildHydraStatusIcon => icons.Get();
    public static Sprite GuildMemberIcon => icons.Get();
    public static Sprite GuildMemberIconLarge => icons.Get();
    public static Sprite GuildOfficerIcon => icons.Get();
    public static Sprite GuildOfficerIconLarge => icons.Get();
    public static Sprite GuildLeaderIcon => icons.Get();
    public static Sprite GuildLeaderIconLarge => icons.Get();
    public static Sprite GuildMemberlistIcon => icons.Get();

    // Events
    public static Sprite LegendaryDungeonMenuIcon => icons.Get();
    /// <summary>
    /// The name without MenuIcon is a second picture for the same event, as with GroupTournament.
    /// TravelingDungeonMenuIcon has no such partner, and the circus and the world boss end in plain
    /// Icon instead, so these names can't be built by one pattern.
    /// </summary>
    public static Sprite LegendaryDungeon => icons.Get();
    public static Sprite LegendaryDungeonUltimate => icons.Get();
    public static Sprite LegendaryDungeonMap => icons.Get();
    public static Sprite LegendaryDungeonStatistics => icons.Get();
    /// <summary>
    /// Gold, silver and bronze are three whole pictures. Code that turns a rank into one of them
    /// must also decide what to show for ranks below the third.
    /// </summary>
    public static Sprite PortraitBgGold => icons.Get();
    public static Sprite PortraitBgSilver => icons.Get();
    public static Sprite PortraitBgBronze => icons.Get();
    public static Sprite GroupTournamentMenuIcon => icons.Get();
    public static Sprite GroupTournament => icons.Get();
    public static Sprite GTTickets => icons.Get();
    public static Sprite GTRanking => icons.Get();
    public static Sprite GTShop => icons.Get();
    public static Sprite TravelingDungeonMenuIcon => icons.Get();
    public static Sprite CircusIcon => icons.Get();
    public static Sprite CircusTicket => icons.Get();
    public static Sprite CircusSuperTicket => icons.Get();
    /// <summary>
    /// Daily points and ranking points are told apart by the word Daily alone; mixing them up would
    /// still compile.
    /// </summary>
    public static Sprite CircusRankingDailyPoint => icons.Get();
    public static Sprite CircusRankingPoint => icons.Get();
    public static Sprite CircusMonsterLevel => icons.Get();
    public static Sprite CircusReward => icons.Get();
    public static Sprite WorldBossIcon => icons.Get();
    public static Sprite WorldBossFight => icons.Get();
    public static Sprite WorldBossUpgradeShop => icons.Get();
    public static Sprite WorldBossBanners => icons.Get();
    public static Sprite WorldBossMedals => icons.Get();
    public static Sprite WorldBossCatalysts => icons.Get();

    // Resources and rewards, with size variants
    public static Sprite LifePotion => icons.Get();
    /// <summary>
    /// The larger variant is called Big without Reward, unlike the reward sizes of the resources
    /// below.
    /// </summary>
    public static Sprite LuckyCoins => icons.Get();
    public static Sprite LuckyCoinsBig => icons.Get();
    /// <summary>
    /// Mushrooms have a medium and a big reward, but also MushroomBig in the singular, which is a
    /// fourth picture and not another spelling of MushroomsRewardBig.
    /// </summary>
    public static Sprite Mushrooms => icons.Get();
    public static Sprite MushroomsRewardMedium => icons.Get();
    public static Sprite MushroomsRewardBig => icons.Get();
    public static Sprite MushroomBig => icons.Get();
    public static Sprite Gold => icons.Get();
    /// <summary>
    /// Gold and XP have small, medium and big rewards. Wood, stone, souls and arcane start at
    /// medium, so a switch by size needs another choice for their small amounts, such as the plain
    /// icon.
    /// </summary>
    public static Sprite GoldRewardSmall => icons.Get();
    public static Sprite GoldRewardMedium => icons.Get();
    public static Sprite GoldRewardBig => icons.Get();
    public static Sprite Wood => icons.Get();
    public static Sprite WoodRewardMedium => icons.Get();
    public static Sprite WoodRewardBig => icons.Get();
    public static Sprite Stone => icons.Get();
    public static Sprite StoneRewardMedium => icons.Get();
    public static Sprite StoneRewardBig => icons.Get();
    public static Sprite Souls => icons.Get();
    public static Sprite SoulsRewardMedium => icons.Get();
    public static Sprite SoulsRewardBig => icons.Get();
    public static Sprite Arcane => icons.Get();
    public static Sprite ArcaneRewardMedium => icons.Get();
    public static Sprite ArcaneRewardBig => icons.Get();
    public static Sprite Metal => icons.Get();
    public static Sprite Hourglass => icons.Get();
    public static Sprite HourglassBig => icons.Get();
    public static Sprite XP => icons.Get();
    public static Sprite XPRewardSmall => icons.Get();
    public static Sprite XPRewardMedium => icons.Get();
    public static Sprite XPRewardBig => icons.Get();
    public static Sprite Honor => icons.Get();
    public static Sprite FruitBasket => icons.Get();
    public static Sprite Beer => icons.Get();
    /// <summary>
    /// Runes have the three reward sizes but no plain icon, the reverse of Metal, which has only
    /// the plain one.
    /// </summary>
    public static Sprite RuneRewardSmall => icons.Get();
    public static Sprite RuneRewardMedium => icons.Get();
    public static Sprite RuneRewardBig => icons.Get();
    public static Sprite PetEgg => icons.Get();
    public static Sprite ItemReward => icons.Get();
    public static Sprite EpicReward => icons.Get();

    // Potions
    public static Sprite PotionStrengthSmall => icons.Get();
    /// <summary>
    /// Five attributes in three sizes make fifteen pictures. The largest size is called Large here,
    /// not Big as among the rewards, so a size word can't be shared between the two groups.
    /// </summary>
    public static Sprite PotionStrengthMedium => icons.Get();
    public static Sprite PotionStrengthLarge => icons.Get();
    public static Sprite PotionDexteritySmall => icons.Get();
    public static Sprite PotionDexterityMedium => icons.Get();
    public static Sprite PotionDexterityLarge => icons.Get();
    public static Sprite PotionIntelligenceSmall => icons.Get();
    public static Sprite PotionIntelligenceMedium => icons.Get();
    public static Sprite PotionIntelligenceLarge => icons.Get();
    public static Sprite PotionConstitutionSmall => icons.Get();
    public static Sprite PotionConstitutionMedium => icons.Get();
    public static Sprite PotionConstitutionLarge => icons.Get();
    public static Sprite PotionLuckSmall => icons.Get();
    public static Sprite PotionLuckMedium => icons.Get();
    public static Sprite PotionLuckLarge => icons.Get();
    /// <summary>
    /// This one has no size, and it is a different entry from LifePotion among the resources.
    /// </summary>
    public static Sprite PotionLife => icons.Get();
}
