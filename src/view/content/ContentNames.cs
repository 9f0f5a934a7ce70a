/*
 * Ties a content type to the bundle and asset where its single object lies. The table ByType is
 * filled once, and its entries pass through At, which supplies what they leave out. The names are
 * bare: HasTwin tells whether a low-resolution suffix may be added, and the suffix itself depends
 * on a setting that can change while the table stays the same. Kind is null unless the object to
 * load is of another type than the key.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Where the single content object of each type lies.</summary>
/// <param name="HasTwin">There is a low-resolution twin, whose bundle and asset have the suffix.</param>
/// <param name="Kind">What is loaded, if not the type itself.</param>
sealed record ContentName(string Bundle, string Asset, bool HasTwin, Type? Kind);

/// <summary>
/// An entry with a bundle alone gets the part after the last slash as its asset and counts as
/// having a twin: dot/doors gives the asset doors with HasTwin true. The asset has to be written
/// out where it differs from that, if only in capitals, as GuildHubSprites in
/// guild/guildhubsprites. Content without a low-resolution version needs twin: false, or a suffix
/// would be added to names that exist only without one.
/// </summary>
static class ContentNames
{
    /// <summary>
    /// A type can be a key only once: a second entry for it would silently replace the first, as
    /// index initializers do. Content that shares a type, such as SpriteArray, therefore has
    /// methods in ContentIdentifierHelper; EventIntroSprites stands here for dot/dotintrosprites,
    /// while the circus and world boss intros are named there. Types may share a bundle if their
    /// assets differ, as WbGeneralSprites and WbChestSprites do in worldboss/wbgeneral.
    /// TavernAdventCandleHolder alone sets a Kind, since a SceneObject is loaded for it. The
    /// indexer throws for a type that is not listed.
    /// </summary>
    public static readonly IReadOnlyDictionary<Type, ContentName> ByType = new Dictionary<Type, ContentName>
    {
        [typeof(IdleGameShopSprites)] = At("idlegame/idlegameshopsprites"),
        [typeof(FlagSprites)] = At("flagsprites", twin: false),
        [typeof(TwitchUnlockSprite)] = At("twitchunlocksprite", twin: false),
        [typeof(RuneSprites)] = At("runesprites", twin: false),
        [typeof(DungeonSprites)] = At("dungeonsprites"),
        [typeof(AlbumBookSprites)] = At("albumbooksprites"),
        [typeof(SmallAchievementSprites)] = At("achievements/smallachievementsprites", twin: false),
        [typeof(GuildHubSprites)] = At("guild/guildhubsprites", "GuildHubSprites"),
        [typeof(FortressSprites)] = At("fortresssprites", twin: false),
        [typeof(TavernAssets)] = At("tavern/tavernassets"),
        [typeof(BaseTavernSprites)] = At("tavern/basetavern", "basetavernsprites"),
        [typeof(TavernTabSprites)] = At("tavern/taverntabsprites", twin: false),
        [typeof(ToiletSprites)] = At("tavern/toiletsprites"),
        [typeof(COASprites)] = At("coasprites", twin: false),
        [typeof(VacationModeSprites)] = At("vacationmodesprites", "VacationModeSprites"),
        [typeof(CompanionSprites)] = At("companionsprites"),
        [typeof(PlayerIconSprites)] = At("playericonsprites", twin: false),
        [typeof(TavernSubScreenSprites)] = At("tavern/subscreensprites", "TavernSubScreenSprites"),
        [typeof(ToolSprites)] = At("toolsprites", twin: false),
        [typeof(TownAnimationSprites)] = At("town/townanimationsprites"),
        [typeof(YellowPortalSprites)] = At("yellowportalsprites"),
        [typeof(MountSounds)] = At("sounds/mountsounds", "MountSounds", twin: false),
        [typeof(RegistrationClassSprites)] = At("registration/registrationclasssprites"),
        [typeof(TowerSprites)] = At("towersprites"),
        [typeof(WheelSprites)] = At("wheel/wheelsprites"),
        [typeof(WitchSprites)] = At("witchsprites"),
        [typeof(BlacksmithSprites)] = At("blacksmithsprites"),
        [typeof(PetSmallSprites)] = At("petsmallsprites", twin: false),
        [typeof(PetMediumSprites)] = At("petmediumsprites", twin: false),
        [typeof(TavernAdventCandleHolder)] = At("tavern/events/advent", "TavernScreenCandleHolderAdvent", kind: typeof(SceneObject)),
        [typeof(ShopSprites)] = At("shopsprites"),
        [typeof(StableSprites)] = At("stable/stablesprites"),
        [typeof(PetUnlockSprites)] = At("petunlocksprites"),
        [typeof(EventIntroSprites)] = At("dot/dotintrosprites"),
        [typeof(DotOverviewAssets)] = At("dot/overviewassets", "dotoverviewassets"),
        [typeof(DotDoorSprites)] = At("dot/doors"),
        [typeof(DotDoorSpritesSpecial)] = At("dot/doorsspecial"),
        [typeof(DotDoorTraps)] = At("dot/traps"),
        [typeof(DotBuffSprites)] = At("dot/buffs"),
        [typeof(DotGemOfFateSprites)] = At("dot/gemsoffate"),
        [typeof(DotUISprites)] = At("dot/ui", "dotui", twin: false),
        [typeof(DotWinSprites)] = At("dot/win"),
        [typeof(DotModeSelectSprites)] = At("dot/modeselectsprites", "DotModeSelectSprites"),
        [typeof(DotModeSelectPortraitSprites)] = At("dot/modeselectportraitsprites", "DotModeSelectPortraitSprites"),
        [typeof(DotModeSprites)] = At("dot/modesprites", "DotModeSprites"),
        [typeof(DotMultiRewardSprites)] = At("dot/multirewardsprites", "DotMultiRewardSprites"),
        [typeof(PrestartOverlayAssets)] = At("prestart/prestartoverlayassets"),
        [typeof(PrestartCommonAssets)] = At("prestart/prestartcommonassets"),
        [typeof(PrestartIngameAssets)] = At("prestart/prestartingameassets"),
        [typeof(IdleGameCompletedSprites)] = At("idlegame/idlegamecompletedsprites"),
        [typeof(DungeonsOverviewSprites)] = At("dungeonsoverviewsprites"),
        [typeof(AnimatedOverlaySprites)] = At("animatedoverlaysprites"),
        [typeof(ExpeditionsResultSprites)] = At("expeditions/result", "ExpeditionsResultSprites"),
        [typeof(ExpeditionsQuestResultSprites)] = At("expeditions/questresult", "ExpeditionsQuestResultSprites"),
        [typeof(ExpeditionsCrossroadSprites)] = At("expeditions/crossroad", "ExpeditionsCrossroadSprites"),
        [typeof(SocketSprites)] = At("socketsprites", "SocketSprites"),
        [typeof(EncounterConfig)] = At("expeditions/encounter_data", "EncounterConfig", twin: false),
        [typeof(ExpeditionsMonsterConfig)] = At("expeditions/monster_positions", "ExpeditionsMonsterConfig", twin: false),
        [typeof(FtaSprites)] = At("ftasprites", "FtaSprites"),
        [typeof(ScrapbookLibrarySprites)] = At("scrapbooklibrarysprites", "ScrapbookLibrarySprites"),
        [typeof(ScrapbookOverlaySprites)] = At("scrapbookoverlaysprites", "ScrapbookOverlaySprites"),
        [typeof(CharacterUiSprites)] = At("characteruisprites", "CharacterUiSprites"),
        [typeof(AdventsCalendarSprites)] = At("adventscalendarsprites"),
        [typeof(WbGeneralSprites)] = At("worldboss/wbgeneral", "WbGeneralSprites"),
        [typeof(WbChestSprites)] = At("worldboss/wbgeneral", "WbChestSprites"),
        [typeof(WbFightSprites)] = At("worldboss/wbfight", "WbFightSprites"),
        [typeof(WBBracketSprites)] = At("worldboss/wbbracketsprites", "WorldBossBracketSprites"),
        [typeof(WbEffectInfos)] = At("worldboss/wbeffectinfos", "WbEffectInfos", twin: false),
    };

    /// <summary>The asset is called like the last part of its bundle, unless it says otherwise.</summary>
    static ContentName At(string bundle, string? asset = null, bool twin = true, Type? kind = null) =>
        new(bundle, asset ?? ContentIdentifierHelper.AsAssetName(bundle), twin, kind);
}
