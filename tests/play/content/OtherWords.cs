namespace KestroGames.Varnquist.PlayTests;

/// <summary>Words of the program that look like names of texts or assets and are something else.</summary>
static class OtherWords
{
    const string SentToServers = """
        access_token active_frame char_class client_version connected_since delete_at device_id device_type email_payment email_repeat id_token is_favorite
        password_old password_repeat refresh_token remember_me server_id server_id_original vacation_till
        verifier_email verifier_type verifier_value grant_type available_till
        character_name server_name vqa_character_id vqa_id vqa_last_error_code vqa_log_in_method vqa_logged_in vqa_validation_state admin_news vqgame_
        allow_world_selection ic_push public_profile starterpacks_item_ x_ma
        """;

    const string Refusals =
        "mail_not_available name_is_not_avaible name_is_not_available need_more_coins your_backpack_is_full description_may_not_be_more_then_240_characters";

    const string Measured = """
        ad_format ad_impression ad_platform ad_source ad_unit_name af_content_id af_currency af_purchase af_revenue appsflyer_id player_id server_domain
        dungeon_first_win guild_first_join tutorial_game_entry payment_done payment_refunded offerwall_done fight_end fight_skip af_level af_level_achieved
        char_select_landscape char_select_portrait survey_popup_landscape survey_popup_portrait town_portrait early_coin_spend event_info_close
        event_info_open fortress_pack fortress_unlock monster_fight monster_flee
        """;

    const string Kept = "autologinchar_ ls_player ls_server surveyoptout_ swipe_shown_ app_rate_state dott_na dott_seen is_test_suite";

    const string Labels = "_sd75 icon_idlegame_ shellgamer_rps z_shared";

    /// <summary>Parts of text IDs for what only other servers have: their worlds, offers, potions and ways to sign on.</summary>
    const string OfOtherServers =
        "_soulsale attribute_line_potion_ barkeeper_text_can_buy_special_ barkeeper_text_too_healthy_special_ connected_with_ special_world_";

    const string Links = """
        login_helpshift merge_helpshift shortcuts_helpshift expeditions_helpshift expeditions_encounters_helpshift expeditions_quests_helpshift
        dot_chests_helpshift dot_doors_helpshift dot_special_helpshift
        """;

    /// <summary>How the server calls its festive days.</summary>
    const string Seasons = """
        anniversary_end anniversary_start easter_end easter_start falldd_start fallgt_start falltc_end falltc_start gtfall_end octoberld_end octoberld_start
        springgt_start summerdd_start summergt_end summergt_start wintergt_start xmas_end xmas_start
        """;

    public static readonly IReadOnlySet<string> All = string.Join(' ', SentToServers, Refusals, Measured, Kept, Labels, OfOtherServers, Links, Seasons)
        .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).ToHashSet();
}
