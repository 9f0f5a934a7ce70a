namespace KestroGames.Content;

/// <summary>
/// A building of the town, found by reflection and named after its class without "House". It is drawn in its own units around the place where
/// it stands: its front left corner on the ground, or its middle if it is round. A new building is one class.
/// </summary>
abstract class TownHouse
{
    static readonly Lazy<IReadOnlyList<TownHouse>> Everything = new(() =>
        [.. typeof(TownHouse).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TownHouse)) && !type.IsAbstract)
            .Select(type => (TownHouse)Activator.CreateInstance(type, true)!).OrderBy(house => house.Place.Y)]);

    /// <summary>All buildings, the farthest first.</summary>
    public static IReadOnlyList<TownHouse> All => Everything.Value;

    public string Name { get; }

    protected TownHouse() => Name = GetType().Name.Replace("House", "").ToLowerInvariant();

    /// <summary>Where it stands on the map, and its size there.</summary>
    public abstract (double X, double Y, double Size) Place { get; }

    /// <summary>What the drawing covers, with its lights at night.</summary>
    public abstract SKRect Box { get; }

    public abstract void Draw(Pen pen);
}
