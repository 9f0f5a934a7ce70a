namespace KestroGames.Varnquist.Models;

/// <summary>Names a character or a guild on a world, by id or by name. Without a world it is the current one.</summary>
public sealed class WorldIdentity(long id, string name, string world)
{
    public WorldIdentity(long id, string world) : this(id, "", world) { }

    public WorldIdentity(string name, string world) : this(0, name, world) { }

    public long Id { get; } = id;
    public string Name { get; } = name;
    public string World { get; } = world;

    public override bool Equals(object? other) => ReferenceEquals(this, other); // shell
    public override int GetHashCode() => HashCode.Combine(Id, Name, World);
    public override string ToString() => Id != 0 ? Id.ToString(System.Globalization.CultureInfo.InvariantCulture) : Name;
}
