namespace KestroGames.Varnquist.Models;

/// <summary>Names a character or a guild on a world, by id or by name. Without a world it is the current one.</summary>
public sealed class WorldIdentity(long id, string name, string world)
{
    public WorldIdentity(long id, string world) : this(id, "", world) { }

    public WorldIdentity(string name, string world) : this(0, name, world) { }

    public long Id { get; } = id;
    public string Name { get; } = name;
    public string World { get; } = world;

    /// <summary>Equal by id or else by name. One built from an id and one built from a name can both equal a third and not each other,
    /// so lists are searched with this, and the hash only finds an identity that was built the same way.</summary>
    public override bool Equals(object? other) => other is WorldIdentity identity && World == identity.World
        && ((Id != 0 && Id == identity.Id) || (Name != "" && Name == identity.Name));

    public override int GetHashCode() => HashCode.Combine(Id, Name, World);
    public override string ToString() => Id != 0 ? Id.ToString(CultureInfo.InvariantCulture) : Name;
}
