/*
 * Turns one "#"-divided line of guild news into a localized, colored sentence. Write splits the
 * line and uses its second field, the code, to pick the text, the values and the color. The value
 * properties read fixed positions of the split line, so what a position means depends on the code.
 * A field that is missing reads as empty, which leaves a gap in the sentence instead of failing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// What the world tells a guild about its own: a code and some values, divided by "#", which the language's text of that code puts into words.
/// </summary>
sealed class GuildNews(string[] fields, Server server)
{
    /// <summary>
    /// ColorOf picks among these by the code's ending and tests the longer ending first: "fminus"
    /// also ends in "minus" and would otherwise come out Bad.
    /// </summary>
    const string White = "#FFFFFF", Good = "#2DDC03FF", Bad = "#F0604AFF", Plain = "#77BFCF";
    /// <summary>
    /// Raid names repeat after 50: raid 50 gives "050" and raid 51 gives (51 - 1) % 50 + 1 = 1, so
    /// "001". Pets count from FirstPet, so pet 1 asks for monster 1300.
    /// </summary>
    const int TimeLength = 5, Raids = 50, Tower = 100, FirstPet = 1299;

    /// <summary>Where a member was thrown out or set back.</summary>
    static readonly string[] badRankActions = ["0", "3"];

    /// <summary>Null for a line without a code.</summary>
    public static string? Write(string line, Server server)
    {
        // The field before the first "#" is not used. With nothing behind the code, the text is
        // returned without values and without a color.
        string[] fields = line.Split('#');
        if (fields.Length < 2) return null;
        string code = fields[1].Replace("+", "plus").Replace("-", "minus");
        string textID = "chat_message_type_" + code;
        return fields.Length == 2
            ? LocaProvider.Localize(textID)
            : LocaProvider.Localize(textID, new GuildNews(fields, server).Values(code)).Colorize(ColorOf(code));
    }

    /// <summary>
    /// The codes arrive here with their signs already spelled out, "a+" as "aplus". The order
    /// within each array is the order in which the text receives its values; an unlisted code gets
    /// the name alone.
    /// </summary>
    string[] Values(string code) => code switch
    {
        "aplus" or "aminus" or "dplus" or "dminus" => [Field(2).Bold(), Honor],
        "rplus" or "rminus" => [Raid],
        "ra" => [Name, RankAction],
        "dm" => [Name, Honor, Time],
        "dg" => [Name, Coins, Time],
        "lu" => [Name, Honor],
        "rv" => [Name, Field(3).Bold()],
        "du" => [Name, Amount(4), Dungeon],
        "po" => [Name, Amount(4), Amount(5)],
        "sr" => [ServerTime],
        "pplus" => [Name, Number(3) is { } pet ? LocaProvider.Localize(QuestLocaHelper.MonsterTextID(pet + FirstPet), LocaSettings.FirstPart) : ""],
        "bd" => [Name, Raw(3) == "" ? "" : LocaProvider.Localize("chat_message_feature_" + Raw(3).Replace(' ', '_'))],
        _ => [Name],
    };

    /// <summary>Who stops attacking is good news, unlike everything else that stops.</summary>
    static string ColorOf(string code) =>
        code.HasSuffix("fminus") ? Good
        : code.HasSuffix("fplus") || code.HasSuffix("minus") ? Bad
        : code.HasSuffix("plus") || code.HasSuffix("pw") ? Good
        : Plain;

    // ---- values

    string Raw(int index) => fields.ElementAtOrDefault(index) ?? "";
    string Field(int index) => RichText.Escape(Raw(index));
    /// <summary>
    /// Null for empty, unreadable or overflowing text, so that each caller chooses its own
    /// substitute: Honor shows "0", Coins and Dungeon show nothing.
    /// </summary>
    long? Number(int index) => long.TryParse(Raw(index), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : null;
    string Amount(int index) => Number(index)?.ToNumberString().Bold() ?? "";

    /// <summary>A time may stand before it.</summary>
    string Name
    {
        get
        {
            // "12:34 Bob" has a colon at index 2 and more than six characters, so the name begins
            // at index 6: "Bob". Without such a time the whole field is the name.
            string text = Raw(2);
            string name = text.Length > TimeLength + 1 && text[2] == ':' ? text[(TimeLength + 1)..] : text;
            return name == "" ? "" : ChatText.PlayerNameWithLink(name);
        }
    }

    string Time => Raw(2) is { Length: >= TimeLength } text ? RichText.Escape(text[..TimeLength]).Colorize(White) : "";
    string Honor => Number(3) == null ? "0" : Amount(3);
    string Coins => Number(3) is >= 1 and var coins ? ResourceLocaHelper.LocalizeCoins(coins).Colorize(White) : "";
    string Raid =>
        Number(2) is { } raid ? LocaProvider.Localize(string.Create(CultureInfo.InvariantCulture, $"guild_raid_name_{(raid - 1) % Raids + 1:000}")) : "";
    string ServerTime => Number(2) is { } seconds ? TimeLocaHelper.LocalizeServerStart(server.ToLocalDateTime(seconds)).Colorize(White) : "";

    /// <summary>
    /// Needs a fifth field for the rank; the action in the fourth chooses both the text and the
    /// color.
    /// </summary>
    string RankAction => fields.Length < 5 || Raw(3) == "" ? ""
        : LocaProvider.Localize("rank_action_" + Raw(3), Field(4).Bold()).Colorize(badRankActions.Contains(Raw(3)) ? Bad : Good);

    /// <summary>
    /// Dungeons are numbered from 1 here but cast to the enum from 0, so 1 becomes value 0. Tower
    /// has to be matched before that general case.
    /// </summary>
    string Dungeon => Number(3) switch
    {
        null => "",
        Tower => LocaProvider.Localize("tower"),
        var number => LocaProvider.Localize(DungeonLocaHelper.BuildTitleLocalizationId((DungeonType)(number - 1)), LocaSettings.FirstPart),
    };
}
