/*
 * Makes the stray noises of the legendary dungeon and describes them for a theme's data. Fill puts
 * five variants of each entry in Noises into one bundle, while MappingOf lists a theme's noises
 * with their paths and their share of the roll. The two meet only in the names, which both build
 * with StemOf, so a path from MappingOf leads to the sounds that Fill has put.
 */
namespace KestroGames.Content;

/// <summary>What is heard now and then from somewhere in the legendary dungeon.</summary>
sealed class LegendaryNoiseShelf : Shelf
{
    /// <summary>
    /// LegendarySoundShelf puts sounds into this bundle too, so names must differ across both.
    /// </summary>
    const string Bundle = "sounds/dot/misc";

    /// <summary>Of each noise. They differ by their names, from which the dice are seeded.</summary>
    const int Variants = 5;
    /// <summary>
    /// MappingOf splits this evenly in whole numbers. Three noises get 0 to 33, 33 to 66 and 66 to
    /// 100: each range starts where the last one ended, and the final one reaches 100 despite the
    /// rounding. A theme without noises gives an empty list and no division.
    /// </summary>
    const int HighestRoll = 100;

    /// <summary>
    /// The keys are the kinds that themes name in their Noises. A kind missing here would still get
    /// a path from MappingOf, but no sound behind it.
    /// </summary>
    static readonly Dictionary<string, Synth> Noises = new()
    {
        ["Drip"] = new Gulp(1, 0.3, 0, 700),
        ["Knock"] = Medley.Repeat(new Thud(0.7, 0.2), 3, 0.22),
        ["Rustle"] = new Creak(320, 0.7, 2400),
        ["Scratch"] = Medley.Repeat(new Creak(210, 0.2, 1500), 3, 0.26),
        ["Bat"] = Medley.Repeat(new Slide(3600, 2800, 0.06), 5, 0.11),
        ["Creak"] = new Creak(26, 1.2, 380),
        ["Vevuzu_Hohoho"] = Medley.Repeat(new Murmur(105, 1, 1.05, Breath: 0.3), 3, 0.3),
        ["Vevuzu_Bells"] = new Coins(12, 2900, 0.09),
        ["Wizard_Bells"] = new Jingle("8 5 6 3", 0.2, 784),
        ["Wizard_Egg"] = new Tick(1900, 6, 0.5),
        ["Wizard_Bunny"] = Medley.Repeat(new Slide(240, 620, 0.16, 0.1), 3, 0.3),
        ["MMO_ChildrenChoir"] = new Medley((0, new Murmur(330, 7, 0.85)), (0.02, new Murmur(415, 7, 0.85)), (0.04, new Murmur(494, 7, 0.85))),
        ["MMO_JingleBells"] = Medley.Repeat(new Coins(4, 3300, 0.02), 6, 0.22),
        ["MMO_SnowSteps"] = Medley.Repeat(new Creak(280, 0.18, 900), 5, 0.42),
        ["Cthulhu_Cape"] = Medley.Repeat(new Swing(2.5), 3, 0.3),
        ["Cthulhu_Horror"] = new Medley((0, new Slide(440, 270, 2)), (0.2, new Slide(622, 370, 1.8))),
        ["Cthulhu_Tentacle"] = new Gulp(8, 1.2, 1.2, 220),
        ["DragonTemple_Egg"] = new Medley((0, new Tick(1500, 7, 0.5)), (0.6, new Growl(420, 1, 0.25))),
        ["DragonTemple_Screams"] = new Growl(170, 2, 1.3),
        ["DragonTemple_Rabbit"] = Medley.Repeat(new Thud(0.4, 0.2), 6, 0.13),
        ["Holiday_IceCubes"] = new Coins(4, 2200, 0.11),
        ["Holiday_SeaGull"] = Medley.Repeat(new Slide(1700, 1050, 0.24), 4, 0.3),
        ["Holiday_Straw"] = new Gulp(22, 1, 1.2, 620),
        ["Holiday_Ukulele"] = new Jingle("135 135 - 146 146 - 135", 0.16, 392, Bell: false),
    };

    public override void Fill()
    {
        // "Drip" becomes drip_01 to drip_05. The copy made by "with" sets the loudness and leaves
        // the table as it is.
        foreach (var (kind, noise) in Noises)
            foreach (int variant in Range(1, Variants)) Put(Bundle, $"{StemOf(kind)}{variant:00}", noise with { Loudness = Loudness.Clear });
    }

    /// <summary>For a theme's data: its noises, all equally likely.</summary>
    public static object MappingOf(LegendaryTheme theme) => new
    {
        AmbientSounds = theme.Noises.Select((kind, index) => new
        {
            Type = kind, Path = $"{Bundle}/{StemOf(kind)}", Variants, VolumeMin = 0.2, VolumeMax = 0.45, PitchMin = 0.85, PitchMax = 1.15,
            RateMin = index * HighestRoll / theme.Noises.Length, RateMax = (index + 1) * HighestRoll / theme.Noises.Length,
        }),
    };

    /// <summary>
    /// The trailing underscore belongs to the path in MappingOf as well, so only the two digits of
    /// the variant remain to be added.
    /// </summary>
    static string StemOf(string kind) => kind.ToLowerInvariant() + "_";
}
