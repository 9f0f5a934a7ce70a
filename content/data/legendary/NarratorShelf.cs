/*
 * Makes the guide's spoken lines and tells each theme where to find them. Fill puts the sounds up
 * folder by folder, mostly through Say, while the static MappingOf, which LegendaryThemeShelf
 * calls for a theme's data, points at them by folder, occasion and number. Only these strings and
 * the shared counts tie the two together, so a renamed occasion has to change on both sides.
 */
namespace KestroGames.Content;

/// <summary>The voice of the legendary dungeon's guide. The words to a line are the text "dot_voice_OCCASION_NUMBER".</summary>
sealed class NarratorShelf : Shelf
{
    const int Floors = 4, RemarksPerTheme = 5;

    /// <summary>
    /// The other moods are copies made by "with", so this one keeps its values.
    /// </summary>
    static readonly Murmur Guide = new(128, 12, 1.04, 0.35);

    /// <summary>How many lines he has for the occasions that all themes share.</summary>
    static readonly Dictionary<string, int> Occasions = new()
    {
        ["blocked"] = 3, ["locked"] = 4, ["dark"] = 3, ["lowhealth"] = 4, ["misc"] = 10, ["monster"] = 10, ["return"] = 4,
        ["trap"] = 9, ["empty"] = 5, ["boss"] = 2, ["miniboss"] = Floors,
    };

    static readonly string[] SpecialRooms =
    [
        "life_fountain", "rocks", "lava", "narrator", "wishing_well", "rock_paper_scissors", "sewer", "lantern_monster", "changing_room", "grave", "balrog",
        "wood", "shop", "wheel", "spider", "beta", "tv", "souls", "arcane", "shopdebuff", "rainbow", "pigs", "auction", "empire", "mariachi",
    ];

    public override void Fill()
    {
        foreach (var (occasion, count) in Occasions) Say(occasion, count, Guide);
        foreach (string room in SpecialRooms) Say($"special_{room}", 1, Guide);
        Say("special", 1, Guide);
        // The water rises for as long as he talks.
        Say("special_water", 1, Guide with { Syllables = 24, Mood = 1 });
        Say("death", 9, Guide with { Mood = -0.6 });
        Say("respawn", 10, Guide);
        Say("victory", 4, Guide with { Mood = 1 });
        foreach (var theme in LegendaryTheme.All)
        {
            // These end up among the theme's MiscSamples, which count up to the same constant.
            Say(theme.Name, RemarksPerTheme, Guide);
            Say($"{theme.Name}_boss", Floors, Guide with { Breath = 0.4 });
            // Goes around Say because the welcome has a folder of the theme's own, such as
            // "dotgloria/intro", and not one under "dot/".
            Lines(theme.IntroFolder, Guide with { Syllables = 22 }, "intro", 1);
        }
    }

    /// <summary>For a theme's data.</summary>
    public static object MappingOf(LegendaryTheme theme)
    {
        return new
        {
            BlockedSamples = Every("blocked"), LockedSamples = Every("locked"), DarkSamples = Every("dark"), LowHealthSamples = Every("lowhealth"),
            MiscSamples = Every("misc").Concat(Range(1, RemarksPerTheme).Select(number => Line(theme.Name, number))),
            MonsterSamples = Every("monster"), RespawnSamples = Every("return"), TrapSamples = Every("trap"), EmptyContainer = Every("empty"),
            BossGeneralSamples = Every("boss"),
            FirstLevelBossSamples = BossesOf(1), SecondLevelBossSamples = BossesOf(2),
            ThirdLevelBossSamples = BossesOf(3), FourthLevelBossSamples = BossesOf(4),
        };

        object[] BossesOf(int floor) => [Line($"{theme.Name}_boss", floor), Line("miniboss", floor)];
    }

    void Say(string occasion, int count, Murmur voice) => Lines($"dot/{occasion}", voice, occasion, count);

    /// <summary>
    /// An occasion that is missing from the table throws, so it needs its count there first.
    /// </summary>
    static IEnumerable<object> Every(string occasion) => Range(1, Occasions[occasion]).Select(number => Line(occasion, number));

    static object Line(string occasion, int number) =>
        new { LocaKey = $"dot_voice_{occasion}_{number}", BundleName = $"dot/{occasion}", VariantName = occasion, Number = number };
}
