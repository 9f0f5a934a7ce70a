/*
 * Makes the texts for unlock conditions, news, timers and improvements by mapping a ConditionType
 * to a text ID and handing it to LocaProvider with the condition's own values. ConvertCondition
 * builds a whole check list: a header from LocalizeConditionHeader if the rule set has one, then a
 * line from LocalizeCondition for each condition, in ColorProvider's font colours. The two
 * mappings are separate and treat a missing entry differently: a header is logged and left empty,
 * while a condition passes its type's name on as the ID. The class keeps no state.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Turns the conditions of a rule set into sentences and check lists.</summary>
public static class ConditionLocaHelper
{
    /// <summary>
    /// ConvertCondition sets this tag behind the header and does not close it, so the spacing holds
    /// to the end of the string.
    /// </summary>
    const string LineHeight = "<line-height=160%>";
    /// <summary>
    /// Both marks open an indent, which ConvertCondition closes after the sentence. A sentence that
    /// wraps therefore lines up beside the box and not below it. A mark without the opening tag
    /// would leave that closing tag without a partner.
    /// </summary>
    const string Marked = "<sprite=\"symbol_checkbox_marked\" index=0><indent=2em>";
    const string Empty = "<sprite=\"symbol_checkbox_empty\" index=0><indent=2em>";

    /// <summary>
    /// LocaValues goes to the text as its list of values, in the order given, so that order has to
    /// fit the text of the type. Where types share an ID, their values have to fit the same text.
    /// </summary>
    public static string LocalizeCondition(ConditionData condition) => LocaProvider.Localize(GetConditionTypeLocaID(condition.Type), [.. condition.LocaValues]);

    public static string LocalizeConditionHeader(ConditionData condition)
    {
        // Headers have their own IDs, apart from those of GetConditionTypeLocaID, so a type that
        // can head a rule set needs an entry here as well. HasPets, for example, is
        // unlock_header_pet_nest as a header but unlock_condition_pets as a line.
        string id = condition.Type switch
        {
            ConditionType.HasPets => "unlock_header_pet_nest",
            ConditionType.HasHolyGrail => "unlock_header_holy_grail",
            ConditionType.HasToilet or ConditionType.FindAdventureKey => "dungeon_unlock_condition_key_adventure",
            ConditionType.HasUnderworld => "unlock_header_underworld",
            ConditionType.HasDoll => "unlock_header_doll",
            ConditionType.HasWheel2 => "unlock_header_wheel2",
            ConditionType.FindAdventureOrMagicShopKey => "dungeon_unlock_condition_key_adventure_magic_shop",
            ConditionType.FindAdventureOrWeaponShopKey => "dungeon_unlock_condition_key_adventure_weapon_shop",
            ConditionType.GetKeyAfterFulfilling => "dungeon_unlock_condition_key",
            ConditionType.FindGemMineKey => "dungeon_unlock_condition_key_gem_mine",
            _ => "",
        };
        // The empty string marks a type without an entry, and testing it here keeps it from being
        // looked up as a text ID.
        if (id != "") return LocaProvider.Localize(id, [.. condition.LocaValues]);
        // The caller gets an empty header and no exception, so this warning is what tells that a
        // type is missing from the switch.
        Log.Warning($"No unlock header text found for key {condition.Type}");
        return "";
    }

    /// <summary>A line for each condition, with a mark where it is fulfilled.</summary>
    public static string ConvertCondition(Ruleset ruleset)
    {
        var text = new StringBuilder();
        // The header goes in before the line height tag and so stays outside the wider spacing.
        // Without a header the tag opens the string and no break follows it, so the list starts on
        // the first line.
        if (ruleset.HeaderCondition is { } header) text.Append(LocalizeConditionHeader(header).MakeWhite()).Append(LineHeight).Append(VQRichTextHelper.Break);
        else text.Append(LineHeight);
        var colors = ColorProvider.FontColors;
        // The break stands between two lines and not after the last, so no blank line trails the
        // list. A rule set without conditions adds nothing here and leaves just what was appended
        // above.
        return text.AppendJoin(VQRichTextHelper.Break, ruleset.Conditions.Select(condition =>
        {
            // Read once for each condition, so that the box and the colour of a line agree.
            bool done = condition.Fulfilled;
            return (done ? Marked : Empty) + LocalizeCondition(condition).Colorize(done ? colors.Default : colors.Description) + "</indent>";
        })).ToString();
    }

    /// <summary>
    /// Several types may share a text, as the open-soon states of five events do. A type without an
    /// entry gives its enum name: HasToilet, which has a header but no line here, returns
    /// "HasToilet". Nothing is logged in that case, so a new type that lacks an entry shows itself
    /// just by its ID.
    /// </summary>
    public static string GetConditionTypeLocaID(ConditionType type) => type switch
    {
        ConditionType.Level => "dungeon_unlock_condition_level",
        ConditionType.CompleteDungeon => "dungeon_unlock_condition_light_dungeon_completed",
        ConditionType.CompleteShadowDungeon => "dungeon_unlock_condition_shadow_dungeon_completed",
        ConditionType.CompleteDungeonLevels => "dungeon_unlock_condition_light_dungeon_levels",
        ConditionType.CompleteShadowDungeonsLevel => "dungeon_unlock_condition_shadow_dungeon_levels",
        ConditionType.CompleteLightDungeons => "dungeon_unlock_condition_light_dungeons_completed",
        ConditionType.UnlockTower => "dungeon_unlock_condition_tower",
        ConditionType.CollectionAmount => "unlock_condition_collection_entries_unlocked",
        ConditionType.HasPets => "unlock_condition_pets",
        ConditionType.HasEnchantmentScrolls => "unlock_condition_first_scroll",
        ConditionType.CanUseJuicer => "unlock_condition_all_scrolls",
        ConditionType.LiveStreamIsLive => "unlock_condition_live_stream",
        ConditionType.Runes => "unlock_condition_runes",
        ConditionType.HasUnderworld => "unlock_condition_underworld",
        ConditionType.HasGemMineLevel => "unlock_condition_gem_mine_level",
        ConditionType.TrainingCampLevels => "unlock_condition_training_camp_levels",
        ConditionType.NewsFortressBuildingFinished or ConditionType.NewsUnderworldBuildingFinished => "push_title_underworld_building_finished",
        ConditionType.NewsFinishedGemSearch => "news_gem_mine_finished",
        ConditionType.NewsDungeonUnlocked => "news_dungeons_unlockable",
        ConditionType.NewsPetsUnlocked => "news_pets_unlockable",
        ConditionType.NewsGeneral => "news_feature_general",
        ConditionType.NewsToiletFull => "news_toilet_full",
        ConditionType.NewsDealerSale => "news_dealer_sale",
        ConditionType.NewsGuildFightStartable => "news_guild_fight_startable",
        ConditionType.NewsGuildFightAvailable => "news_guild_fight_available",
        ConditionType.NewsRewardsAvailable or ConditionType.NewsDotLegendariesToClaim or ConditionType.NewsGTFinalRewards => "news_rewards_available",
        ConditionType.NewsFortressWoodFull => "push_title_fortress_wood_finished",
        ConditionType.NewsFortressStoneFull => "push_title_fortress_stone_finished",
        ConditionType.NewsFortressAcademyFull => "news_fortress_academy_full",
        ConditionType.NewsSoulsFull => "push_title_underworld_souls_finished",
        ConditionType.NewsGoldmineFull => "push_title_underworld_gold_finished",
        ConditionType.NewsTimeMachineFull => "news_time_machine_full",
        ConditionType.NewsRewardsAvailableWithTimer => "news_rewards_available_with_timer",
        ConditionType.NewsOtherAccount => "news_other_account_action_available",
        ConditionType.NewsGuardHasReward => "push_text_work_finished",
        ConditionType.ImprovementGeneral => "improvement_feature_general",
        ConditionType.ImprovementCanUpgradeBuilding => "improvement_building_constructable",
        ConditionType.ImprovementEnchantmentsAvailable => "improvement_enchantments_available",
        ConditionType.ImprovementItemUpgradable => "improvement_item_upgrades_available",
        ConditionType.ImprovementMount => "improvement_mount",
        ConditionType.TimerFight or ConditionType.TimerTravelingDungeonNextFight => "timer_fight",
        ConditionType.TimerPetDungeon => "timer_pet_dungeon",
        ConditionType.TimerHourglasses => "timer_hourglasses",
        ConditionType.TimerRewards => "timer_rewards",
        ConditionType.TimerGemMine => "timer_gem_mine",
        ConditionType.TimerDotLifeRegeneration => "timer_ld_life_regeneration",
        ConditionType.GtOpenSoon or ConditionType.DotOpenSoon or ConditionType.TravelingDungeonOpenSoon or ConditionType.CircusOpenSoon
            or ConditionType.WorldBossOpenSoon => "event_open_soon",
        ConditionType.GtAvailable or ConditionType.DotAvailable or ConditionType.TravelingDungeonAvailable or ConditionType.TravelingDungeonDone
            or ConditionType.CircusAvailable or ConditionType.WorldBossAvailable => "gt_available",
        ConditionType.GtClaimPhase => "event_gt_claim_phase_tooltip",
        ConditionType.GtTimerWaitingForTicket => "timer_gt_waiting_for_ticket",
        ConditionType.DotGracePeriod => "dot_grace_period_tooltip",
        ConditionType.NewsDotFinishRun => "news_finish_dot_run",
        ConditionType.LegendaryDungeonEntered => "condition_enter_legendary_dungeon",
        ConditionType.CircusClaimPhase => "circus_end_dialog_text",
        ConditionType.WorldBossClaimPhase => "wb_claim_phase_tooltip",
        ConditionType.TimerWorldBossBattleJoined => "timer_wb_joined",
        ConditionType.WorldBossIsActive => "unlock_condition_world_boss_active",
        ConditionType.ImprovementWorldBossCatapult => "improvement_wb_catapult_purchasable",
        _ => type.ToString(),
    };
}
