/*
 * Puts the pictures for daily tasks and their chests, login, letter banners, account notices,
 * surveys and a few holiday screens. Fill is a flat list of bundles, with loops where names follow
 * a pattern, and Chests supplies the four chest lists. Several entries borrow pictures that belong
 * to other screens, such as panels and portrait frames, so changing those changes these too.
 */
namespace KestroGames.Content;

/// <summary>Tasks, calendars, letters, accounts and holidays.</summary>
sealed class OccasionShelf : Shelf
{
    public override void Fill()
    {
        // The tasks come from the theme's keys: a new key adds a bundle and calls for a picture at
        // "occasion/task/" plus that key.
        foreach (string task in Theme.Tasks.Keys)
            Put($"dailytasks/events/{task}{Q}", $"{task}EventSprite{Q}", Data(new { Background = Art($"occasion/task/{task}") }));
        Put($"dailytasks/chests{Q}", $"DailyTasksChestSprites{Q}", Data(new { DailyChests = Chests("daily"), EventChests = Chests("event") }));
        Put($"dailytasks/openchests/opendaily{Q}", $"OpenChestsDaily{Q}", Data(new { Sprites = Chests("dailyopen") }));
        Put($"dailytasks/openchests/openevent{Q}", $"OpenChestsEvent{Q}", Data(new { Sprites = Chests("eventopen") }));
        // The list of door numbers is as long as Occasions.Days, so it grows with the calendar.
        Put($"dailytasks/login{Q}", $"DailyLoginSprites{Q}", Rest("occasion/door", new { DoorNumbers = Arts("occasion/number", Occasions.Days) }));
        Put($"travelingdungeon_introsprites{Q}", $"travelingdungeonintrosprites{Q}", Data(new { Background = Art("dungeon/wagon") }));
        Put($"adventscalendarsprites{Q}", Rest("advent"));
        // For these kinds one word serves bundle, asset and picture. The guild's letter uses
        // "guildmessage" for the bundle but "Guild" and "guild" for the others, so it stands apart
        // below.
        foreach (string kind in new[] { "default", "coupon", "paymentpackage", "twitch" })
            Put($"mail/{kind}{Q}", $"{kind}BannerSprite{Q}", Data(new { BannerSprite = Art($"mailbanner/{kind}") }));
        Put($"mail/guildmessage{Q}", $"GuildBannerSprite{Q}", Data(new { BannerSprite = Art("mailbanner/guild") }));
        Put($"vqaccount/account_created{Q}", $"account_created{Q}", Data(new { Sprites = Arts("occasion/account/created", "occasion/account/information") }));
        Put($"vqaccount/character_connected{Q}", $"character_connected{Q}", Data(new { Sprites = Arts("occasion/account/connected") }));
        Put($"prereg/preregistration_info{Q}", $"preregistration_info{Q}", Data(new { Sprites = Arts("panel/tip", "panel/rail/upright") }));
        Put($"twitch_background{Q}", $"twitch_background{Q}", Data(new { Sprites = Arts("occasion/stream/background") }));
        Put($"survey/surveycharselectinfo{Q}", $"SurveyCharacterSelectInfo{Q}", Data(new { Sprites = Arts("survey/button", "survey/pen") }));
        Put($"survey/surveyend{Q}", $"survey_end{Q}", Art("survey/end"));
        Put("twitchunlocksprite", Data(new { Frame = Art("portraitframe/stream") }), twin: false);
        Put($"vacationmodesprites{Q}", $"VacationModeSprites{Q}", Rest("occasion/vacation"));
    }

    /// <summary>
    /// The closed and open lists of a chest kind have the same length, as the count comes from one
    /// place.
    /// </summary>
    static ArtsRecipe Chests(string kind) => Arts($"occasion/chest/{kind}", Occasions.Chests);
}
