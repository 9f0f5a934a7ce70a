/*
 * Translates codes of the account service into a title ID and a text ID, and sign-on methods into
 * one ID for their name. Both methods are plain lookups without state; the caller has to localize
 * the result. MailRegistrationFailed is the one code kept here as a number, and it joins the named
 * codes in the same switch.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>What the account service's refusals and sign-on methods are called.</summary>
public static class VQAccountLocaHelper
{
    /// <summary>The registration with a mail address failed.</summary>
    const int MailRegistrationFailed = 2027;

    /// <summary>
    /// Sets both IDs in one assignment, so a title cannot be left without its text. Codes may share
    /// a title and differ in the text, as the permanent and the temporary block do. Codes not
    /// listed end in the last arm and report a failed request instead of throwing. That arm and
    /// UNKNOWN take their title from raid_name_049, so rewording that text changes these messages
    /// as well. A named code with the value 2027 would clash with MailRegistrationFailed and not
    /// compile.
    /// </summary>
    public static void MapErrorCode(int errorCode, out string titleId, out string textId) => (titleId, textId) = errorCode switch
    {
        VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS => ("error_registration_failed_titel", "error_registration_sso_failed_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED => ("vqa_locked_title", "vqa_locked_permanent_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_NOT_ACTIVE => ("vqa_not_validated_title", "vqa_not_validated_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY => ("vqa_locked_title", "vqa_locked_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN or VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN_BUT_SSOCHARS_EXISTS =>
            ("vqa_not_found_title", "vqa_not_found_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_EXISTS => ("connection_error", "vqa_sso_already_used"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EXISTS => ("error_mail_not_available_title", "vqa_mail_not_available_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG => ("error_mail_is_illegal_title", "vqa_unknown_mail_text"),
        VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EQUAL => ("error_mail_is_illegal_title", "error_same_mail_text"),
        VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO => ("error_nothing_to_do_title", "error_nothing_to_do_text"),
        VQAccountErrorCodes.CHARACTER_UNKNOWN => ("error_account_not_found_title", "error_account_not_found_text"),
        MailRegistrationFailed => ("error_registration_failed_titel", "error_registration_mail_failed_text"),
        VQAccountErrorCodes.TOO_MANY_TRIES => ("vqa_too_many_tries_title", "vqa_too_many_tries_text"),
        VQAccountErrorCodes.TWITCH_USER_ALREADY_CONNECTED => ("error_already_connected_popup_title", "error_already_connected_popup_text"),
        VQAccountErrorCodes.TWITCH_USER_NOT_CONNECTED => ("error_already_disconnected_popup_title", "error_already_disconnected_popup_text"),
        VQAccountErrorCodes.CONNECTION_ERROR => ("error_request_timeout_title", "error_request_timeout_text"),
        VQAccountErrorCodes.UNKNOWN => ("raid_name_049", "error_unknown_error_text"),
        _ => ("raid_name_049", "error_vqa_request_failed_text"),
    };

    /// <summary>
    /// Returns an ID to localize, not the name itself. The spelling "invite_adress" is part of the
    /// ID and must match the language files. Both Steam methods share a name, and a method not
    /// listed gives "invalid".
    /// </summary>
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
