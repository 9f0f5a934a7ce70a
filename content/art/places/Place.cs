namespace KestroGames.Content;

/// <summary>
/// A background without people: quest places, dungeons, rooms. Found by reflection; a new one is one short class. Screens cut away what
/// does not fit, in landscape above and below, in portrait at the sides: what matters stays near the middle.
/// </summary>
abstract class Place
{
    static readonly Lazy<Dictionary<string, Place>> ByName = new(() => typeof(Place).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Place)) && !type.IsAbstract)
        .Select(type => (Place)Activator.CreateInstance(type, true)!)
        .SelectMany(place => place.Names.Select(name => (Name: name, Place: place)))
        .ToDictionary(pair => pair.Name, pair => pair.Place));

    public static Place? Find(string name) => ByName.Value.GetValueOrDefault(name);

    public static IEnumerable<string> All => ByName.Value.Keys;

    /// <summary>What follows "place/": usually one name, several for a family.</summary>
    public abstract IEnumerable<string> Names { get; }

    public virtual SKSizeI Size => new(2000, 2000);

    /// <summary>How far it is painted on at each side, for windows that show more of it.</summary>
    public virtual SKRect Further => SKRect.Empty;

    public abstract void Draw(Pen pen, string name);
}

/// <summary>Hands each name to its place.</summary>
[Draws("place")]
sealed class Places : Painter
{
    public override IEnumerable<string> Examples => Place.All.Select(name => $"place/{name}");

    public override SKSizeI Size(ArtName name) => Place.Find(name.Rest)?.Size ?? MissingArt.Painter.Size(name);

    public override SKRect Further(ArtName name) => Place.Find(name.Rest)?.Further ?? SKRect.Empty;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Place.Find(name.Rest) is { } place) place.Draw(new Pen(canvas), name.Rest);
        else MissingArt.Painter.Paint(canvas, name);
    }
}
