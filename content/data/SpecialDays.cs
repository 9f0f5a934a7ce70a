namespace KestroGames.Content;

/// <summary>
/// By how much each special day multiplies what it is about, and the colour in which that is shown.
/// Those who reward and those who show it read the same numbers.
/// </summary>
public static class SpecialDays
{
    public static readonly IReadOnlyList<(string Event, int Factor, string Colour)> All =
    [
        ("XP", 2, "#7AC4F0"), ("Gold", 5, "#F0C042"), ("CleaningDay", 2, "#8FE0D0"), ("PetDay", 2, "#9AD46A"), ("Fortress", 2, "#D8B07A"),
        ("Underworld", 2, "#C88AF0"),
        ("Witch", 3, "#B07AE0"), ("Hourglass", 3, "#F0D890"), ("Blacksmith", 2, "#F09A5A"), ("EpicShop", 2, "#D07AF0"), ("EpicAdventure", 2, "#D07AF0"),
        ("EpicGamble", 2, "#D07AF0"),
        ("FreeBeer", 1, "#F0C870"), ("SkipAdventure", 1, "#F0E0A0"), ("LuckyDay", 2, "#7AD08A"), ("MushroomSale", 1, "#F07A6A"),
        ("SeasonalSale", 1, "#F07A6A"), ("Valentine", 2, "#F08AA8"),
        ("BlackGems", 2, "#A0A4C8"), ("ArenaGold", 2, "#F0C042"),
    ];

    public static int FactorOf(string day) => All.First(entry => entry.Event == day).Factor;
}
