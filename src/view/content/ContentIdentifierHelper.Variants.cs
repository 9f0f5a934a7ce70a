/*
 * Builds identifiers for content by purpose instead of by type, so that one type such as
 * SpriteArray can stand for many objects. Most methods pass fixed names to WithSuffix, which
 * appends the graphics suffix to bundle and asset alike; those that call the ContentIdentifier
 * constructor themselves place the suffix by hand or leave it out. The later methods first turn an
 * enum, a level or a side into part of the name. Names are built anew on each call, so a result
 * kept across a change of the graphics setting is out of date.
 */
namespace KestroGames.Varnquist.View.Components;

// Content of which several variants exist, or that shares its type with other content.
partial class ContentIdentifierHelper
{
    /// <summary>
    /// Shares its type with GetCircusBracketSprites; only the names tell the two apart.
    /// </summary>
    public static ContentIdentifier GetGTBracketSprites() => WithSuffix<EventBracketSprites>("gt/gtbracketsprites", "gtbracketsprites");
    public static ContentIdentifier GetGTInteractionFrameSprites() =>
        WithSuffix<GTInteractionFrameSprites>("gt/gtinteractionframesprites", "gtinteractionframesprites");
    public static ContentIdentifier GetGTSnackSprites() => WithSuffix<GTSnackSprites>("gt/gtsnackssprites", "gtsnackssprites");
    public static ContentIdentifier GetGTDailyRewardSprites() => WithSuffix<GTDailyRewardSprites>("gt/gtdailyreward", "gtdailyreward");
    /// <summary>
    /// Has the same bundle and type as the location icons below, so the asset name alone separates
    /// them.
    /// </summary>
    public static ContentIdentifier GetGTLocationSprites() => WithSuffix<SpriteArray>("gt/locations", "gtlocations");
    public static ContentIdentifier GetGTLocationIconsSprites() => WithSuffix<SpriteArray>("gt/locations", "gtlocationicons");
    public static ContentIdentifier GetEventRankingSprites() => WithSuffix<EventRankingSprites>("events/eventrankingsprites", "eventrankingsprites");
    /// <summary>
    /// Names the same object as GetEventRankingSprites, so a change to that content shows in both
    /// rankings.
    /// </summary>
    public static ContentIdentifier GetWBRankingSprites() => WithSuffix<EventRankingSprites>("events/eventrankingsprites", "eventrankingsprites");
    public static ContentIdentifier GetGuildMessageBannerSprite() => WithSuffix<MailBannerSprites>("mail/guildmessage", "GuildBannerSprite");
    public static ContentIdentifier GetDailyTaskChestSprites() => WithSuffix<DailyTasksChestSprites>("dailytasks/chests", "DailyTasksChestSprites");
    public static ContentIdentifier GetDailyLoginSprites() => WithSuffix<DailyLoginSprites>("dailytasks/login", "DailyLoginSprites");
    /// <summary>
    /// EventIntroSprites also serves the world boss, and ContentNames lists dot/dotintrosprites for
    /// the type, so asking by type would not lead to the circus.
    /// </summary>
    public static ContentIdentifier GetCircusIntroSprites() => WithSuffix<EventIntroSprites>("circus/circus_intro", "circusintrosprites");
    public static ContentIdentifier GetCircusInteractionSprites() => WithSuffix<CircusInteractionSprites>("circus/interaction", "CircusInteractionSprites");
    public static ContentIdentifier GetCircusMonsterBackgroundSprites() =>
        WithSuffix<CircusMonsterBackgroundSprites>("circus/monsterbackground", "CircusMonsterBackgroundSprites");
    public static ContentIdentifier GetCircusRewardSprites() => WithSuffix<CircusRewardsSprites>("circus/rewards", "CircusRewardsSprites");
    public static ContentIdentifier GetCircusReviveSprites() => WithSuffix<CircusReviveSprites>("circus/revive", "CircusReviveSprites");
    public static ContentIdentifier GetCircusBackgroundSprites() => WithSuffix<CircusBackgroundSprites>("circus/background", "CircusBackgroundSprites");
    public static ContentIdentifier GetCircusBracketSprites() => WithSuffix<EventBracketSprites>("circus/circusbracketsprites", "circusbracketsprites");
    /// <summary>
    /// Bundle and asset match the entry for WBBracketSprites in ContentNames; a change of name
    /// belongs in both places.
    /// </summary>
    public static ContentIdentifier GetWorldBossBracketSprites() => WithSuffix<WBBracketSprites>("worldboss/wbbracketsprites", "WorldBossBracketSprites");
    public static ContentIdentifier GetWorldBossIntroSprites() => WithSuffix<EventIntroSprites>("worldboss/worldbossintro", "WorldBossIntroSprites");
    public static ContentIdentifier GetWorldBossItemsMappingIdentifier() => WithSuffix<WbItemsMapping>("items/wbupgradeitems", "WbItemsMapping");
    public static ContentIdentifier GetWorldBossShopStuffIdentifier() => WithSuffix<WbShopStuffSprites>("worldboss/wbshopstuff", "WbShopStuffSprites");
    public static ContentIdentifier GetWorldBossJoinImageIdentifier() => WithSuffix<Sprite>("worldboss/wbjoin", "wb_join");
    /// <summary>
    /// Not the object that ContentNames lists for WbChestSprites, which lies in
    /// worldboss/wbgeneral.
    /// </summary>
    public static ContentIdentifier GetWorldBossChestSprites() => WithSuffix<WbChestSprites>("worldboss/wbchests", "WbChestSprites");
    public static ContentIdentifier GetWorldBossBrokenIdentifier() => WithSuffix<WbBossSprites>("worldboss/wbbossbroken", "WorldBossBroken");
    public static ContentIdentifier GetVQAccountCreatedAssets() => WithSuffix<SpriteArray>("vqaccount/account_created", "account_created");
    public static ContentIdentifier GetVQAccountCharacterConnectedAssets() => WithSuffix<SpriteArray>("vqaccount/character_connected", "character_connected");
    public static ContentIdentifier GetPreRegistrationInfoSprites() => WithSuffix<SpriteArray>("prereg/preregistration_info", "preregistration_info");
    public static ContentIdentifier GetTwitchBackgroundSprites() => WithSuffix<SpriteArray>("twitch_background", "twitch_background");
    public static ContentIdentifier GetSurveyInfoSprites() => WithSuffix<SpriteArray>("survey/surveycharselectinfo", "SurveyCharacterSelectInfo");
    public static ContentIdentifier GetSurveyEndSprite() => WithSuffix<Sprite>("survey/surveyend", "survey_end");
    public static ContentIdentifier GetDOTSkeletonSprites() => WithSuffix<SpriteArray>("skeleton", "skeletonsprites");
    /// <summary>
    /// GetPaymentAssetsIdentifier gives the same names for SpecialOfferSprites when it is passed
    /// framegold.
    /// </summary>
    public static ContentIdentifier GetGoldenFrameOffer() => WithSuffix<SpecialOfferSprites>("dealer/framegold", "framegold");
    public static ContentIdentifier GetBackpackVanity() => WithSuffix<SpriteArray>("character/backpack", "backpack");

    /// <summary>
    /// The training camp is a single picture and the worlds are DungeonWorldSprites, so the type of
    /// the content differs with the card. Card types other than shadow and training camp get the
    /// light world.
    /// </summary>
    public static ContentIdentifier GetDungeonWorldIdentifier(DungeonCardType cardType) => cardType switch
    {
        DungeonCardType.Shadow => WithSuffix<DungeonWorldSprites>("dungeonshadowworldsprites", "DungeonShadowWorldSprites"),
        DungeonCardType.TrainingCamp => WithSuffix<Sprite>("dungeontrainingcampsprites", "training_camp_map"),
        _ => WithSuffix<DungeonWorldSprites>("dungeonlightworldsprites", "DungeonLightWorldSprites"),
    };

    /// <summary>
    /// The name follows the enum member in lower case, so renaming a member changes which bundle is
    /// asked for. No suffix is added: the same names serve both graphics settings.
    /// </summary>
    public static ContentIdentifier GetActiveEventSprite(DailyTaskTierType eventType)
    {
        // IsDefined catches numbers without a member, whose ToString would give digits; they get
        // the daily picture, as the tutorial does.
        string name = eventType switch
        {
            DailyTaskTierType.None => "",
            DailyTaskTierType.Tutorial => "daily",
            _ when Enum.IsDefined(eventType) => eventType.ToString().ToLowerInvariant(),
            _ => "daily",
        };
        return new(typeof(DailyTasksEventsSprite), $"dailytasks/events/{name}", $"{name}EventSprite");
    }

    public static ContentIdentifier GetRewardMailBannerSprite(RewardMessageType rewardMessageType)
    {
        // The kind becomes part of both names, so coupon leads to mail/coupon with
        // couponBannerSprite. Message types without an arm share the default banner.
        string kind = rewardMessageType switch
        {
            RewardMessageType.Coupon => "coupon",
            RewardMessageType.Twitch => "twitch",
            RewardMessageType.PaymentPackage or RewardMessageType.CircusDaily or RewardMessageType.CircusFinal or RewardMessageType.WorldBoss =>
                "paymentpackage",
            _ => "default",
        };
        return WithSuffix<MailBannerSprites>($"mail/{kind}", $"{kind}BannerSprite");
    }

    /// <summary>
    /// Any type but the event chest gets the daily pictures.
    /// </summary>
    public static ContentIdentifier GetOpenChestSprites(ChestType type) => type == ChestType.EventChest
        ? WithSuffix<SpriteArray>("dailytasks/openchests/openevent", "OpenChestsEvent")
        : WithSuffix<SpriteArray>("dailytasks/openchests/opendaily", "OpenChestsDaily");

    /// <summary>
    /// The side goes into both names, the suffix only into the bundle: left in low resolution is
    /// worldboss/wbfightbgleft_sd with bg_wb_left.
    /// </summary>
    public static ContentIdentifier GetWorldBossFightBackgroundIdentifier(bool leftSide) =>
        new(typeof(Sprite), $"worldboss/wbfightbg{Side(leftSide)}{Suffix}", $"bg_wb_{Side(leftSide)}");

    /// <summary>
    /// Follows the fight background: right in low resolution is worldboss/wbfightbgwinright_sd with
    /// bg_wb_win_right.
    /// </summary>
    public static ContentIdentifier GetWorldBossEndBackgroundIdentifier(bool leftSide) =>
        new(typeof(Sprite), $"worldboss/wbfightbgwin{Side(leftSide)}{Suffix}", $"bg_wb_win_{Side(leftSide)}");

    /// <summary>
    /// Only the right side has a portrait picture, wb_shop_bg_right_portrait, which is asked of the
    /// same bundle as the landscape one. The orientation is read at the call, so the identifier has
    /// to be fetched anew after the screen turns.
    /// </summary>
    public static ContentIdentifier GetWorldBossShopBackgroundIdentifier(bool leftSide) =>
        new(typeof(Sprite), $"worldboss/wbshopbg{Side(leftSide)}{Suffix}",
            $"wb_shop_bg_{Side(leftSide)}{(!leftSide && ScreenManager.IsPortrait ? "_portrait" : "")}");

    /// <summary>
    /// Level 3 gives worldboss/wbbossstrength3 with WbBossParts3. The range is not checked here: a
    /// level without content still yields an identifier.
    /// </summary>
    public static ContentIdentifier GetWorldBossPartsIdentifier(long strengthLevel) =>
        WithSuffix<WbBossSprites>($"worldboss/wbbossstrength{strengthLevel}", $"WbBossParts{strengthLevel}");

    public static ContentIdentifier GetStableEventOverlays(bool isEvil) => isEvil
        ? WithSuffix<StableEventSprites>("stable/evileventsprites", "evilanimaleventsprites")
        : WithSuffix<StableEventSprites>("stable/goodeventsprites", "goodanimaleventsprites");

    /// <summary>
    /// Compared with Type.Name, which leaves out the namespace; renaming the screen class without
    /// changing this text makes GetEventOverlay throw.
    /// </summary>
    const string UnderworldScreen = "UnderworldScreen";

    /// <summary>Only the underworld is decorated for events.</summary>
    public static ContentIdentifier GetEventOverlay(Type screenType) => screenType.Name == UnderworldScreen
        ? new(typeof(SceneObject), $"locations{Suffix}/underworldeventbackground-ol{Suffix}", $"underworld_event{Suffix}")
        : throw new ArgumentException($"Could not find ContentIdentfier for type {screenType.FullName}");

    /// <summary>
    /// The name is the enum member in lower case, so a member called Gold would give
    /// framesprites/gold_frame with gold_frame. Without a suffix, both graphics settings use the
    /// same picture.
    /// </summary>
    public static ContentIdentifier GetFrameSprite(FrameType frameType)
    {
        string name = $"{frameType.ToString().ToLowerInvariant()}_frame";
        return new(typeof(Sprite), $"framesprites/{name}", name);
    }

    static string Side(bool left) => left ? "left" : "right";
}
