/*
 * Turns a menu section and its button data into what the player sees: icon, title, description,
 * tooltip and timer texts. Faces come from NavigationFaces, and a section without a face, or with
 * gaps in it, yields null, an empty string or no change. SetNavigationSectionTooltip asks the
 * button data for its text, while GenerateTooltip composes such a text from description, unlock
 * conditions, news or upgrade, and timers. OpenFeature uses the same faces to decide whether a
 * section can be opened at all. The class keeps no state of its own, but reads the current game
 * model and writes to TownScreen.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Panels;

/// <summary>Gives every section of the menu its face, its words, and what it opens.</summary>
public static class NavigationViewHelper
{
    /// <summary>The same in every language.</summary>
    public const string CommunityPage = "Community Page";

    const string TooltipSeparator = "<br><br>";
    const int Day = 86400, Hour = 3600, Minute = 60;

    /// <summary>A section without icon leaves the image as it is.</summary>
    public static void SetFeatureIcon(Image image, NavigationSection section)
    {
        // The face holds a function, not a sprite, so the sprite is fetched only when it is needed
        // here.
        if (NavigationFaces.Of(section)?.Icon is { } icon) image.Sprite = icon();
    }

    public static string? GetNavigationSectionTitleID(NavigationSection section) => NavigationFaces.Of(section)?.TitleID;

    public static string GetNavigationSectionTitle(GameModel gameModel, NavigationSection section)
    {
        // Must come before the lookup, because this title is a fixed text and not a text ID to
        // localize.
        if (section == NavigationSection.VQHome) return CommunityPage;
        if (GetNavigationSectionTitleID(section) is not { } title)
        {
            Log.Warning($"No title available for navigation section {section}");
            return "";
        }
        // Only this section can have a second line; an empty subtitle ID means the title stands
        // alone, without a line break.
        string subtitle = section == NavigationSection.LegendaryDungeon ? DotTools.GetSubtitleTextID(gameModel) : "";
        return LocaProvider.Localize(title) + (subtitle == "" ? "" : "<br>" + LocaProvider.Localize(subtitle).Colorize(DotTools.SubtitleColor));
    }

    public static string? GetNavigationSectionDescriptionID(NavigationSection section) => NavigationFaces.Of(section)?.DescriptionID;

    public static string GetNavigationSectionDescription(NavigationSection section)
    {
        if (GetNavigationSectionDescriptionID(section) is not { } description) return "";
        if (section != NavigationSection.CharacterSelect) return LocaProvider.Localize(description);
        var own = GameModelManager.CurrentGameModel.Players.Own;
        string domain = GameModelManager.CurrentGameModel.Server.CurrentServerDomain;
        WorldSelectLocaHelper.GetShortWorldName(domain, out string? country);
        // This description is a template filled with name, level, world and country, in that
        // order. The name is escaped so that markup characters in it are shown and not read as
        // rich text.
        return LocaProvider.Localize(description, RichText.Escape(own.Name), own.Level.ToNumberString(),
            WorldSelectLocaHelper.GetLocalizedWorldName(domain), LocaProvider.Localize(WorldSelectLocaHelper.WorldCountryTextID(country)));
    }

    public static bool IsEventSection(NavigationSection section) =>
        section is NavigationSection.GuildTournament or NavigationSection.LegendaryDungeon or NavigationSection.TravelingDungeon or NavigationSection.Circus;

    public static void SetNavigationSectionTooltip(NavigationSection section, ANavigationButtonData data, ToolTip toolTip, GameModel gameModel)
    {
        toolTip.UseTextHeader = true;
        bool hasText = data.TryGetTooltip(out string? text, forceDescription: false);
        if (hasText) toolTip.UseText = true;
        // Without a new text the tooltip's present text ID is handed back, so that only the header
        // changes.
        toolTip.UpdateHeaderAndTextID(GetNavigationSectionTitle(gameModel, section), hasText ? text : toolTip.ToolTipTextID);
        toolTip.Enabled = true;
    }

    /// <summary>What the entry is for, what it lacks or offers, and what it waits for; null when there is nothing to say.</summary>
    public static string? GenerateTooltip(ANavigationButtonData data, bool forceDescription)
    {
        var parts = new List<string>();
        var state = data.ButtonState;
        // A button in no particular state has only its description to show. Asking for the
        // description of a section that has none ends with null, even if the state would have
        // something to tell.
        if (state == NavigationButtonState.None || forceDescription)
        {
            if (IsWithoutDescription(data.NavigationSection)) return null;
            parts.Add(GetNavigationSectionDescription(data.NavigationSection));
        }
        // A lock outranks the rest: only the unlock conditions are told, and news, upgrades and
        // timers are left out.
        if (state.HasFlag(NavigationButtonState.Locked)) parts.Add(ConditionLocaHelper.ConvertCondition(data.UnlockConditions));
        else if (state != NavigationButtonState.None)
        {
            if (data.CurrentEventTimer is { } phase) parts.Add(LocalizeTimer(phase));
            // News hides an upgrade when both flags are set. If the news condition is null,
            // nothing is added and the upgrade is still not told.
            if (state.HasFlag(NavigationButtonState.News)) Tell(data.CurrentNewsCondition);
            else if (state.HasFlag(NavigationButtonState.Upgrade)) Tell(data.CurrentUpgradeCondition);
            if (state.HasFlag(NavigationButtonState.HasTimer)) parts.AddRange(data.AllRunningTimers.Select(LocalizeTimer));
        }
        return string.Join(TooltipSeparator, parts) + "\n";

        void Tell(ConditionData? condition)
        {
            if (condition != null) parts.Add(ConditionLocaHelper.LocalizeCondition(condition));
        }
    }

    /// <summary>
    /// The character selection's description needs the own player and the server's domain, so it
    /// counts as having none while not connected.
    /// </summary>
    static bool IsWithoutDescription(NavigationSection section) =>
        section is NavigationSection.OwnCharacter or NavigationSection.Companion1 or NavigationSection.Companion2 or NavigationSection.Companion3
        || (section == NavigationSection.CharacterSelect && !GameModelManager.CurrentGameModel.Server.IsConnected);

    public static string LocalizeTimer(NavigationTimerConfiguration timer)
    {
        string textID = ConditionLocaHelper.GetConditionTypeLocaID(timer.ConditionType);
        // Fractions are cut, not rounded: 59.9 seconds left are shown as 59.
        string duration = TimeLocaHelper.LocalizeDuration(Math.Truncate(timer.SecondsLeft), showMinuteZeros: true);
        // Zero resources means the text takes the duration alone; any other amount is passed as a
        // second argument.
        string text = timer.Resources != 0 ? LocaProvider.Localize(textID, duration, timer.Resources.ToNumberString())
            : LocaProvider.Localize(textID, duration);
        return timer.ConditionType == ConditionType.TravelingDungeonDone ? text + "\n\n" + LocaProvider.Localize("dungeon_completed_hint").MakeWhite() : text;
    }

    /// <summary>Days, if there are any, then "02:03:04".</summary>
    public static string LocalizeEvenTimerDuration(long durationInSeconds)
    {
        var text = new StringBuilder();
        if (durationInSeconds >= Day) text.Append(durationInSeconds / Day).Append(LocaProvider.Localize("day_abbreviation")).Append(' ');
        // 93784 seconds give 1 day and a rest of 7384. That is 2 hours, 7384 / 60 % 60 = 3 minutes
        // and 4 seconds, so "02:03:04" follows the day. Below 86400 the day part is missing and
        // the rest is the whole duration.
        long rest = durationInSeconds % Day;
        return text.Append(CultureInfo.InvariantCulture, $"{rest / Hour:00}:{rest / Minute % Minute:00}:{rest % Minute:00}").ToString();
    }

    /// <summary>The one way from the menu and the town into a feature. Groups lead nowhere.</summary>
    public static void OpenFeature(NavigationSection navigationSection)
    {
        // The remembered section is cleared only if it is the one asked for. This and closing the
        // compare menu happen even when the section is a group and nothing opens.
        if (TownScreen.NavigationSectionToUnlockNext == navigationSection) TownScreen.NavigationSectionToUnlockNext = NavigationSection.None;
        ItemCompareMenu.Close();
        if (NavigationFaces.Of(navigationSection)?.IsFeature == true) Features.Open(navigationSection);
    }
}
