/*
 * Maps the error message of a Response to a title, a text and the values for that text, which
 * callers fetch through GetErrorTitle, GetErrorMessage and GetErrorMessageValues. Title and text
 * are sought in the same order: the table of known messages, then messages recognised by their
 * beginning, then an ID generated from the words. If that fails too, the title is a general one
 * and the text is the message itself. The out flags must be read with the results, since a message
 * may come back as an ID or as ready text. The message must not be null, as it serves as a
 * dictionary key.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Turns the game server's refusals, which are literal English texts, into titles and texts for the player.</summary>
public static class ErrorLocaHelper
{
    /// <summary>
    /// These strings are compared letter by letter with what the server sends. Spellings such as
    /// "avaible" and "toilett", and the pairs with spaces or underscores, are part of the match and
    /// must stay as they are.
    /// </summary>
    public const string SERVER_NOT_AVAILABLE = "server not available";
    public const string REQUEST_TIMEOUT = "request timeout";
    public const string BACKPACK_FULL = "your_backpack_is_full";
    public const string BACKPACK_FULL2 = "your backpack is full";
    public const string NAME_NOT_AVAILABLE = "name_is_not_available";
    public const string NAME_NOT_AVAILABLE2 = "name_is_not_avaible";
    public const string DESCRIPTION_MAY_NOT_BE = "description_may_not_be_more_then_240_characters";
    public const string MAIL_NOT_AVAILABLE = "mail_not_available";
    public const string MAIL_NOT_AVAILABLE2 = "mail not available";
    public const string MAIL_NOT_AVAILABLE3 = "mail not avaible";
    public const string NEED_MORE_COINS = "need more coins";
    public const string NEED_MORE_COINS2 = "need_more_coins";
    public const string WRONG_PASSWORD = "wrong pass";
    public const string NO_PASSWORD = "no pass";
    public const string FUSION_IN_PROGRESS = "fusion in progress";
    public const string FLUSHED_TWICE = "items cannot be flushed twice";
    public const string TOILET_NOT_FULL = "toilett is not full";
    public const string TOILET_FULL = "toilett is full";
    public const string TOILET_HAS_BEEN_USED_TODAY = "toilett has been used today";
    public const string GROUPNAME_IS_NOT_AVAILABLE = "groupname is not available";
    public const string NO_FREE_WORKERS = "no free workers";
    public const string NOT_24_HOURS_MEMBER = "not 24 hours member";
    public const string PET_NOT_HUNGRY = "pet is not hungry";
    public const string PET_NOT_IN_COLLECTION = "this pet is not in your collection";
    public const string VQACCOUNT_REQUEST_FAILED = "vqa request failed";
    public const string GROUP_IS_FULL = "group is full";
    public const string ADMIN_LOCK = "admin lock";
    public const string PAYMENT_LOCK = "payment lock";
    public const string TOO_MANY_MESSAGES = "too many messages";
    public const string SPEEDSERVER_IS_FINISHED = "speedserver is finished";
    public const string SPEEDSERVER_IS_FINISHED_SOON = "speedserver is finished soon";
    public const string FORTRESS_CANNOT_EXCEED_STORE_LIMIT = "fortress cannot exceed store limit";
    public const string VQA_NEEDED_FOR_LOGIN = "login only with vq account allowed";
    public const string VQA_MULTIPLE_CHARACTERS = "vqa multiple characters";
    public const string RECIPIENT_NOT_FOUND = "recipient not found";
    public const string DESCRIPTION_TOO_LONG = "description too long";
    public const string MORE_VIDEOS_NEEDED = "need to watch more videos";

    /// <summary>Beginning of the text IDs of errors that only float by.</summary>
    public const string FLOATING_ERROR_PREFIX = "floating_error_";

    /// <summary>
    /// A text ID like the others, used as the title when nothing else fits.
    /// </summary>
    const string UnknownTitle = "raid_name_049";
    /// <summary>
    /// The ending of an admin lock message that has no end date: "admin lock -1" selects the
    /// permanent text.
    /// </summary>
    const string Forever = "-1";

    /// <summary>Title and text of each known refusal. An empty one is made from the refusal's own words.</summary>
    static readonly Dictionary<string, (string Title, string Text)> known = new()
    {
        [VQA_MULTIPLE_CHARACTERS] = ("error_multiple_characters_title", "error_multiple_characters_text"),
        [FUSION_IN_PROGRESS] = ("merge_in_progress_title", "merge_in_progress_text"),
        [NAME_NOT_AVAILABLE] = ("error_name_not_available_title", "error_name_not_available_text"),
        [NAME_NOT_AVAILABLE2] = ("error_name_not_available_title", "error_name_not_available_text"),
        [TOILET_NOT_FULL] = ("error_toilett_is_not_full_title", "error_toilett_is_not_full_text"),
        [GROUPNAME_IS_NOT_AVAILABLE] = ("found_guild_error_groupname_is_not_available_title", "found_guild_error_groupname_is_not_available_text"),
        [NO_FREE_WORKERS] = ("fort_error_no_free_workers_title", "fort_error_no_free_workers_text"),
        [REQUEST_TIMEOUT] = ("error_request_timeout_title", "error_request_timeout_text"),
        [MAIL_NOT_AVAILABLE] = ("error_mail_not_available_title", "error_mail_not_available_text"),
        [MAIL_NOT_AVAILABLE2] = ("error_mail_not_available_title", "error_mail_not_available_text"),
        [MAIL_NOT_AVAILABLE3] = ("error_mail_not_available_title", "error_mail_not_available_text"),
        [FORTRESS_CANNOT_EXCEED_STORE_LIMIT] = ("error_sandbox_error_title", "fort_secret_resource_depot_error_over_capacity"),
        [GROUP_IS_FULL] = ("other_player_error_group_is_full_title", "other_player_error_group_is_full_text"),
        [VQA_NEEDED_FOR_LOGIN] = ("error_invalid_token_title", "error_vqa_needed_login_text"),
        [SERVER_NOT_AVAILABLE] = ("error_server_not_available_title", "error_server_not_available_text"),
        [DESCRIPTION_TOO_LONG] = ("error_description_may_not_be_more_then_240_characters_title", ""),
        [DESCRIPTION_MAY_NOT_BE] = ("", "error_description_may_not_be_more_then_240_characters_text"),
        [BACKPACK_FULL] = ("error_need_free_backpack_slot_title", "error_need_free_backpack_slot_text"),
        [BACKPACK_FULL2] = ("error_need_a_free_slot_title", "error_need_a_free_slot_text"),
        [NO_PASSWORD] = ("error_no_pass_title", "error_no_pass_text"),
        [WRONG_PASSWORD] = ("error_wrong_pass_title", "error_wrong_pass_text"),
        [SPEEDSERVER_IS_FINISHED] = ("error_speedserver_is_finished_title", ""),
        [SPEEDSERVER_IS_FINISHED_SOON] = ("error_speedserver_is_finished_title", ""),
        [TOO_MANY_MESSAGES] = ("message_send_error_title", "message_send_error_too_many_messages"),
        [FLUSHED_TWICE] = ("error_items_cannot_be_flushed_twice_title", "error_items_cannot_be_flushed_twice_text"),
        [RECIPIENT_NOT_FOUND] = ("other_player_error_player_not_found_title", "error_send_pm_player_not_found"),
        [NEED_MORE_COINS] = ("error_need_more_coins_title", ""),
        [NEED_MORE_COINS2] = ("", "error_need_more_coins_text"),
        [NOT_24_HOURS_MEMBER] = ("", "error_not_24_hours_member_text"),
        [TOILET_HAS_BEEN_USED_TODAY] = ("error_toilett_has_been_used_today_title", "error_toilett_has_been_used_today_text"),
        [TOILET_FULL] = ("error_toilett_is_full_title", "error_toilett_is_full_text"),
    };

    /// <summary>
    /// The space belongs to the test, because a value has to follow it; GetErrorMessageValues cuts
    /// the message right behind that space.
    /// </summary>
    public static bool IsAdminLockError(Response response) => response.ErrorMessage.HasPrefix(ADMIN_LOCK + " ");
    public static bool IsPaymentLockError(Response response) => response.ErrorMessage.HasPrefix(PAYMENT_LOCK + " ");
    /// <summary>
    /// Tested as a beginning because a time may follow after a slash. The bare message is found in
    /// the table, but "fusion in progress/5000" is not and is caught here.
    /// </summary>
    public static bool IsFusionInProgressError(Response response) => response.ErrorMessage.HasPrefix(FUSION_IN_PROGRESS);

    /// <summary>The text ID made of the refusal's words, if there is such a text; one for the request's group comes first.</summary>
    public static string GetGeneratedID(Response response, string suffix)
    {
        if (response.ErrorMessage == "") return "";
        // With the group "guild shop", the message "no gold" and the suffix "_text", this tries
        // guild_shop_error_no_gold_text first and then error_no_gold_text. Upper and lower case
        // stay as sent.
        string id = "error_" + response.ErrorMessage.Replace(' ', '_') + suffix;
        string groupID = string.IsNullOrEmpty(response.Group) ? "" : response.Group.Replace(' ', '_') + "_" + id;
        // Both IDs are checked with HasLoca, so an ID returned from here has a text; otherwise the
        // result is empty and the caller goes on to its own fallback.
        return groupID != "" && LocaProvider.HasLoca(groupID) ? groupID : LocaProvider.HasLoca(id) ? id : "";
    }

    public static string GetErrorTitle(Response response)
    {
        // An unknown message gives a default tuple with a null title, and a known one may have an
        // empty title; the pattern rejects both and the search goes on. So "need_more_coins",
        // which has no title in the table, can still reach error_need_more_coins_title through
        // GetGeneratedID.
        if (known.GetValueOrDefault(response.ErrorMessage).Title is { Length: > 0 } title) return title;
        if (IsAdminLockError(response) || IsPaymentLockError(response)) return "character_locked";
        if (IsFusionInProgressError(response)) return "merge_in_progress_title";
        return GetGeneratedID(response, "_title") is { Length: > 0 } made ? made : UnknownTitle;
    }

    /// <param name="hasLocalizedError">False: the result is a ready text and no ID.</param>
    public static string GetErrorMessage(Response response, out bool hasLocalizedError)
    {
        string error = response.ErrorMessage;
        // A wrong password is the one known message answered with ready text, because its markers
        // must become link tags after the lookup. It has to come before the table, which would
        // return the plain ID and leave the markers in the text.
        hasLocalizedError = error != WRONG_PASSWORD;
        if (error == WRONG_PASSWORD)
            return LocaProvider.Localize("error_wrong_pass_text")
                .Replace("<password recovery>", "<link=\"passwordrecovery\"><u>").Replace("</password recovery>", "</u></link>");
        if (known.GetValueOrDefault(error).Text is { Length: > 0 } text) return text;
        // The table misses a lock message because of the value at its end, so it is recognised by
        // its beginning. The ending then decides between the permanent text and the one with a
        // time.
        if (IsAdminLockError(response)) return error.HasSuffix(Forever) ? "error_admin_lock_permanent_text" : "error_admin_lock_time_text";
        if (IsFusionInProgressError(response)) return "merge_in_progress_text";
        if (GetGeneratedID(response, "_text") is { Length: > 0 } made) return made;
        // Nothing matched, so the server's own words are returned, and the flag tells the caller
        // not to look them up.
        hasLocalizedError = false;
        return error;
    }

    /// <summary>The values of the text; none for most.</summary>
    public static string[]? GetErrorMessageValues(Response response, GameModel model, out bool hasLocalizedError)
    {
        hasLocalizedError = true;
        switch (response.ErrorMessage)
        {
            case NOT_24_HOURS_MEMBER:
                // The day is added to the join date in local time, which gives the moment when the
                // 24 hours are over.
                return [TimeLocaHelper.LocalizeWorkTime(model.Server.ToLocalDateTime(model.Players.Own.GuildJoinDate).AddDays(1))];
            case VQACCOUNT_REQUEST_FAILED:
                // The code is taken from SsoManager as it stands at this call, not from the
                // response.
                return [SsoManager.LastErrorCode.ToString(CultureInfo.InvariantCulture)];
            case VQA_MULTIPLE_CHARACTERS:
                var character = SsoManager.CurrentVQAccount.Characters.GetCharacterOnWorld(Config.GetServerID(model.Server.CurrentServerDomain));
                // The account may have no character on this server's world, in which case the name
                // is empty. Escape keeps markup characters in a name from acting as tags in the
                // text.
                return [RichText.Escape(character?.name ?? "")];
            case PET_NOT_HUNGRY or PET_NOT_IN_COLLECTION:
                return [Pets.GetMaxDailyFeeds(model).ToString(CultureInfo.InvariantCulture)];
            case SPEEDSERVER_IS_FINISHED:
                // Without a config or a link in it, an empty string goes through.
                return [LinkCreator.MakeLinksClickable(model.Config?.link_speed_hof ?? "", trustSource: true)];
        }
        // ADMIN_LOCK has 10 characters and the space is one more, so "admin lock 5000" leaves
        // "5000". LocalTimeOf accepts whole seconds strictly between -4294967295 and 4294967295,
        // which keeps the conversion within the calendar; for other input it returns null and so
        // does this method, though the flag stays true.
        if (IsAdminLockError(response)) return LocalTimeOf(response.ErrorMessage[(ADMIN_LOCK.Length + 1)..]) is { } lockEnd ? [lockEnd] : null;
        // "fusion in progress/5000" splits into two parts, and the second is the time. Without a
        // slash ElementAtOrDefault gives null, which does not parse, so the text gets an empty
        // value and not a missing one.
        if (IsFusionInProgressError(response)) return [LocalTimeOf(response.ErrorMessage.Split('/').ElementAtOrDefault(1)) ?? ""];
        hasLocalizedError = false;
        return null;
    }

    /// <summary>Null for what is no moment of the calendar.</summary>
    static string? LocalTimeOf(string? unixSeconds) => long.TryParse(unixSeconds, CultureInfo.InvariantCulture, out long seconds)
        && seconds is > -uint.MaxValue and < uint.MaxValue
        ? TimeLocaHelper.LocalizeWorkTime(UnixTimestamp.ToDateTime(seconds).ToLocalTime()) : null;
}
