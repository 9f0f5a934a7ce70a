/*
 * Puts two data assets into the one bundle "scene": the mounts and the special days. Both are read
 * from the lists that own the numbers, so prices and factors are changed there and not here.
 */
namespace KestroGames.Content;

/// <summary>Numbers and lists that the game needs from its first screen on.</summary>
sealed class SceneShelf : Shelf
{
    public override void Fill()
    {
        Put("scene", "MountData", Data(new
        {
            Mounts = from attitude in new[] { "Good", "Evil" }
                     from mount in StableMounts.Tiers
                     select new
                     {
                         // The percentage changes sign: a tier that shortens journeys by 30 is
                         // written as -30.
                         Type = mount.Tier, Attitude = attitude, TravelDurationModfier = -mount.TravelPercent, PriceCoins = mount.Coins,
                         PriceMushrooms = mount.Mushrooms, HasEnvironmentReward = mount.HasReward,
                     },
        }), twin: false);
        Put("scene", "SubEventList", Data(
            new { SubEvents = SpecialDays.All.Select(entry => new { Type = entry.Event, Color = entry.Colour, Multiplicator = entry.Factor }) }), twin: false);
    }
}
