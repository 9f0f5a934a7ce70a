namespace KestroGames.Varnquist.Loca;

/// <summary>What the account service's refusals and sign-on methods are called.</summary>
public static class VQAccountLocaHelper
{
    const int TimedOut = -100;

    public static void MapErrorCode(int errorCode, out string titleId, out string textId) => (titleId, textId) = errorCode switch
    {
        1002 => ("error_registration_failed_titel", "error_registration_sso_failed_text"),
        1003 => ("vqa_locked_title", "vqa_locked_permanent_text"),
        1011 => ("vqa_not_validated_title", "vqa_not_validated_text"),
        1012 => ("vqa_locked_title", "vqa_locked_text"),
        1020 or 1023 => ("vqa_not_found_title", "vqa_not_found_text"),
        1021 => ("connection_error", "vqa_sso_already_used"),
        1061 => ("error_mail_not_available_title", "vqa_mail_not_available_text"),
        1063 => ("error_mail_is_illegal_title", "error_same_mail_text"),
        1310 => ("error_nothing_to_do_title", "error_nothing_to_do_text"),
        1500 => ("error_account_not_found_title", "error_account_not_found_text"),
        2027 => ("error_registration_failed_titel", "error_registration_mail_failed_text"),
        4000 => ("vqa_too_many_tries_title", "vqa_too_many_tries_text"),
        5101 => ("error_already_connected_popup_title", "error_already_connected_popup_text"),
        5102 => ("error_already_disconnected_popup_title", "error_already_disconnected_popup_text"),
        TimedOut => ("error_request_timeout_title", "error_request_timeout_text"),
        -1 => ("raid_name_049", "error_unknown_error_text"),
        _ => ("raid_name_049", "error_vqa_request_failed_text"),
    };

    public static string MethodName(SsoAuthenticationMethods method) => method switch
    {
        SsoAuthenticationMethods.Mail => "invite_adress",
        SsoAuthenticationMethods.Facebook => "facebook",
        SsoAuthenticationMethods.GameCenter => "game_center",
        SsoAuthenticationMethods.SignInWithApple => "appleid",
        SsoAuthenticationMethods.GooglePlayGames => "google_play_games",
        SsoAuthenticationMethods.Steam or SsoAuthenticationMethods.SteamExternal => "steam",
        SsoAuthenticationMethods.Google => "google",
        _ => "invalid",
    };
}
