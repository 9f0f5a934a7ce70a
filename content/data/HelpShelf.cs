/*
 * Gathers all help pages into one list and puts it into the scene bundle as InfoScreenConfigList.
 * Fill draws pages from four sources in turn: Pages, Classes, the names of Race, and Events. Each
 * goes through Page, whose tabs come from Tab, which turns a string of letters into elements by
 * way of Element and may close with a Picture. Titles and texts are passed as IDs built from names
 * and positions, so moving a tab or a letter in a table changes the IDs behind it.
 */
namespace KestroGames.Content;

/// <summary>
/// The pages of the help screen. Their texts are called by page, tab and place: "help_arena_1_title" stands over the second tab and
/// "help_arena_1_0" is its first element.
/// </summary>
sealed class HelpShelf : Shelf
{
    /// <summary>A word for each tab, a letter for each element in it: t is a title, x a text, h a text with a tool tip, l a text
    /// with a link, s the table of songs, f that of fireballs and e that of the expeditions' stars.</summary>
    static readonly (string Type, string Picture, string Tabs)[] Pages =
    [
        ("Dot", "icon/legendarydungeon", "xlll x x"),
        ("GuildTournament", "hotel/shopkeeper", "x x x x x x x x"),
        ("Expeditions", "icon/expeditionsicon", "xll x x x tx xl x x x x txe"),
        ("DailyTasks", "icon/dailytasksicon", "x x"),
        ("ScrapbookLibrary", "icon/scrapbooklibraryicon", "x x tx x"),
        ("Cityguard", "icon/cityguardicon", "x"),
        ("Wheel", "icon/wheelicon", "x x x"),
        ("Gambler", "icon/gamblericon", "x x x"),
        ("IdleGame", "icon/idlegameicon", "x x"),
        ("Arena", "icon/arenaicon", "x tx x"),
        ("Stable", "icon/stableicon", "x x"),
        ("Pets", "icon/peticon", "x x"),
        ("Character", "icon/charactericon", "x tx x"),
        ("OtherCharacter", "icon/charactericon", "x"),
        ("Companion1", "companion/warrior", "x"),
        ("Companion2", "companion/mage", "x"),
        ("Companion3", "companion/scout", "x"),
        ("CompanionsGeneral", "icon/companionsicon", "x"),
        ("CharacterActions", "icon/charactericon", "x x x"),
        ("OtherCharacterAction", "icon/charactericon", "x x"),
        ("Fortress", "icon/fortressicon", "x x"),
        ("Underworld", "icon/underworldicon", "x x"),
        ("Toilet", "icon/toileticon", "x txx"),
        ("MagicShop", "icon/magicshopicon", "x x x"),
        ("WeaponShop", "icon/weaponshopicon", "x x x"),
        ("HallOfFameNational", "icon/halloffamenationalicon", "x tx x"),
        ("HallOfFameInternational", "icon/halloffameinternationalicon", "x"),
        ("Guild", "icon/guildicon", "x x x"),
        ("Witch", "icon/witchicon", "x"),
        ("Blacksmith", "icon/blacksmithicon", "x"),
        ("TravelingDungeon", "icon/travelingdungeonmenuicon", "x"),
        ("Circus", "icon/circusicon", "x x"),
        ("WorldBoss", "icon/worldbossicon", "x x x x"),
    ];

    /// <summary>The pages whose tabs do not all repeat the page's picture.</summary>
    static readonly Dictionary<string, string[]> TabIcons = new()
    {
        ["GuildTournament"] =
            ["icon/grouptournament", "icon/gttickets", "icon/fighticon", "snack/4", "hotel/luggage/gold", "bracket/1", "icon/guildicon", "hotel/area/5"],
    };

    /// <summary>What closes a tab, by the tab's texts.</summary>
    static readonly Dictionary<string, string> TabPictures = new()
    {
        ["help_dot_0"] = "door/doorlockedepic",
        ["help_expeditions_5"] = "encounter/22",
        ["help_cityguard_0"] = "guard/nob",
        ["help_wheel_0"] = "wheel/wheel",
        ["help_wheel_2"] = "wheel/second",
        ["help_gambler_0"] = "gambler/takings",
        ["help_gambler_2"] = "gambler/dicecup",
        ["help_idlegame_0"] = "manager/shopitem/3",
        ["help_stable_0"] = "stable/good/mount/4",
        ["help_fortress_0"] = "building/fortress/12",
        ["help_underworld_0"] = "lair/heartofdarkness/8",
        ["help_witch_0"] = "witch/stirs/1",
        ["help_blacksmith_0"] = "smith/ingrith/rests",
        ["help_circus_0"] = "artist/act/1",
        ["help_worldboss_0"] = "boss/whole/1/3",
        ["help_worldboss_3"] = "siege/catapult/3",
    };

    const int PictureHeight = 240;

    /// <summary>Their number, and the elements that tell what they are and what they can do.</summary>
    static readonly (string Type, int Number, string Tabs)[] Classes =
    [
        ("Warrior", 1, "x txx"), ("Mage", 2, "xxx tx"), ("Scout", 3, "x txx"), ("Assassin", 4, "x txx"), ("Battlemage", 5, "xxxx txxf"),
        ("Berserker", 6, "xxxx txx"),
        ("Demonhunter", 7, "x txx"), ("Druid", 8, "xxxxxx txxhhtxxxhxx"), ("Bard", 9, "x txxs"), ("Necromancer", 10, "xxxxx txxxxtxxxxxxxtxxxx"),
        ("Paladin", 11, "xxxx txxxxtxxxxxtxxxxx"),
    ];

    /// <summary>What they are called and say comes from the event itself.</summary>
    static readonly string[] Events =
    [
        "EventXP", "EventGold", "EventCleaningDay", "EventPetDay", "EventFortress", "EventUnderworld", "EventWitch", "EventHourglass", "EventBlacksmith",
        "EventEpicShop",
        "EventEpicAdventure", "EventEpicGamble", "EventFreeBeer", "EventSkipAdventure", "EventLuckyDay", "EventValentine", "EventBlackGems", "EventArenaGold",
        "SaleMushroom",
        "SaleSeasonal", "SaleBlackfriday", "SaleChristmas", "SaleNewYear", "SaleBesouled", "SaleBirthday", "SaleFall", "SalePreChristmas", "SaleLucky",
        "SaleSilverFrame",
        "SaleWorldBoss",
    ];

    /// <summary>
    /// Length of the third tab of a class page, which has the same texts for all classes.
    /// </summary>
    const int ClassFigures = 6;

    public override void Fill()
    {
        // The list's bundle and asset names carry no Q, so it is built for the empty one alone.
        if (Q != "") return;
        var configs = new List<object>();
        foreach (var (type, picture, tabs) in Pages)
        {
            string page = $"help_{type.ToLowerInvariant()}";
            // Toilet with "x txx" gives two tabs: help_toilet_0 with one text, and help_toilet_1
            // with _0 as title and _1 and _2 as texts. One blank parts two tabs, and a second in a
            // row would make an empty tab. TabIcons, where it has the page, is read by tab index
            // and needs an entry for each tab, as GuildTournament has eight for eight.
            configs.Add(Page(type, House(type) ?? picture, $"{page}_title", $"{page}_info",
                tabs.Split(' ').Select((elements, tab) =>
                    Tab($"{page}_{tab}_title", TabIcons.GetValueOrDefault(type)?[tab] ?? picture, $"{page}_{tab}", elements))));
        }
        foreach (var (type, number, tabs) in Classes)
        {
            string picture = $"classicon/{number}/large", figures = new('x', ClassFigures);
            // The row's two tabs and the figures are joined and split again, so Warrior becomes x,
            // txx and xxxxxx. The check for tab 2 relies on each row having exactly two tabs; the
            // third then takes help_class_2_0 to help_class_2_5, whatever the class. Tab titles
            // are shared between classes too.
            configs.Add(Page(type, $"hero/{number}", $"class_name_{number}", $"class_info_{number}", $"{tabs} {figures}".Split(' ').Select((elements, tab) =>
                Tab($"help_class_{tab}_title", picture, tab == 2 ? "help_class_2" : $"help_{type.ToLowerInvariant()}_{tab}", elements))));
        }
        // GetNames sorts by value, so the order of Race decides which number, and with it which
        // texts, a folk gets.
        foreach (var (index, race) in Enum.GetNames<Race>().Index())
        {
            int number = index + 1;
            // Portraits alternate: the first folk shows a man, the second a woman.
            string face = $"folk/{race}/{(index % 2 == 0 ? "male" : "female")}";
            configs.Add(Page($"Folk{number}", face, $"folk_name_{number}_singular", $"folk_info_{number}",
                [Tab("help_folk_title", face, $"help_folk{number}", "x")]));
        }
        // The general page has no tabs; the event pages after it differ from one another in Type
        // alone.
        configs.Add(Page("Events", "icon/eventicon", "help_events_title", "help_events_info", []));
        foreach (string type in Events)
            configs.Add(Page(type, "icon/eventicon", "help_events_title", "help_events_info",
                [Tab("help_events_title", "icon/eventicon", "help_events", "x")]));
        Put("scene", "InfoScreenConfigList", Data(new { Configs = configs }), twin: false);
    }

    /// <summary>A page about a building shows it as it stands in the town.</summary>
    static string? House(string type) => type switch
    {
        "ScrapbookLibrary" => "town/library",
        "DailyTasks" or "Cityguard" or "Wheel" or "Gambler" or "IdleGame" or "Arena" or "Stable" or "Pets" or "Fortress" or "Underworld" or "Toilet"
            or "MagicShop" or "WeaponShop" or "HallOfFameNational" or "HallOfFameInternational" or "Guild" or "Witch" or "Blacksmith" =>
            $"town/{type.ToLowerInvariant()}",
        _ => null,
    };

    /// <summary>
    /// Title and text are IDs, whereas the picture is a path that becomes a sprite; tabs may be
    /// empty, as for Events.
    /// </summary>
    static object Page(string type, string picture, string title, string text, IEnumerable<object> tabs) =>
        new { Type = type, TitleID = title, TextID = text, HeaderImage = new { Sprite = Art(picture) }, Tabs = tabs };

    /// <summary>
    /// TabPictures is keyed by the same ID that the elements build on. So help_expeditions_5, the
    /// sixth tab with "xl", holds _0, _1 and then encounter/22; a tab without an entry ends with
    /// its last element.
    /// </summary>
    static object Tab(string title, string icon, string text, string elements) => new
    {
        TabNameID = title, Icon = new { Sprite = Art(icon) },
        Contents = elements.Select((kind, place) => Element(kind, $"{text}_{place}"))
            .Concat(TabPictures.TryGetValue(text, out string? picture) ? [Picture(picture)] : []),
    };

    /// <summary>
    /// Tables have no text ID yet still use up a place: in the Bard's "txxs" the s is place 3, and
    /// a letter behind it would get _4. A letter that is not listed counts as plain text, and h
    /// uses its ID for both the text and the tool tip's header.
    /// </summary>
    static object Element(char kind, string text) => new
    {
        Type = kind switch { 't' => "Title", 'h' => "TooltipText", 'l' => "LinkText", 's' or 'f' or 'e' => "Complex", _ => "Text" },
        TextID = kind is 's' or 'f' or 'e' ? "" : text,
        ComplexContent = kind switch { 's' => "BardInstrumentTable", 'f' => "BattlemageFireballTable", 'e' => "ExpeditionsStarTable", _ => "" },
        TooltipHeaderTextID = kind == 'h' ? text : "", TopBottomPadding = kind == 't' ? "24 8" : "0 12",
    };

    /// <summary>
    /// This has other properties than an Element, which works because both are handed on as object.
    /// </summary>
    static object Picture(string picture) =>
        new { Type = "Image", Image = new { Sprite = Art(picture), Height = PictureHeight }, TopBottomPadding = "12 0" };
}
