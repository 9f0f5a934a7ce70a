namespace KestroGames.Content;

/// <summary>Numbers and lists that the game needs from its first screen on.</summary>
sealed class SceneShelf : Shelf
{
    /// <summary>By how much each event multiplies what it is about, and the colour in which that is shown.</summary>
    static readonly (string Event, int Factor, string Colour)[] subEvents =
    [
        ("XP", 2, "#7AC4F0"), ("Gold", 5, "#F0C042"), ("CleaningDay", 2, "#8FE0D0"), ("PetDay", 2, "#9AD46A"), ("Fortress", 2, "#D8B07A"), ("Underworld", 2, "#C88AF0"),
        ("Witch", 3, "#B07AE0"), ("Hourglass", 2, "#F0D890"), ("Blacksmith", 3, "#F09A5A"), ("EpicShop", 2, "#D07AF0"), ("EpicAdventure", 2, "#D07AF0"), ("EpicGamble", 2, "#D07AF0"),
        ("FreeBeer", 1, "#F0C870"), ("SkipAdventure", 1, "#F0E0A0"), ("LuckyDay", 2, "#7AD08A"), ("MushroomSale", 1, "#F07A6A"), ("SeasonalSale", 1, "#F07A6A"), ("Valentine", 2, "#F08AA8"),
        ("BlackGems", 2, "#A0A4C8"), ("ArenaGold", 2, "#F0C042"),
    ];

    public override void Fill()
    {
        Put("scene", "MountData", Data(new
        {
            Mounts = from attitude in new[] { "Good", "Evil" }
                     from mount in StableMounts.Tiers
                     select new
                     {
                         Type = mount.Tier, Attitude = attitude, TravelDurationModfier = -mount.TravelPercent, PriceCoins = mount.Coins, PriceMushrooms = mount.Mushrooms, HasEnvironmentReward = mount.HasReward,
                     },
        }), twin: false);
        Put("scene", "SubEventList", Data(new { SubEvents = subEvents.Select(entry => new { Type = entry.Event, Color = entry.Colour, Multiplicator = entry.Factor }) }), twin: false);
    }
}
