namespace KestroGames.Varnquist.View.Components;

/// <summary>What a bundle of items holds: picture keys, and beside each its picture.</summary>
public sealed class ItemSpriteMapping
{
    public List<string> IDs { get; set; } = [];
    public List<Sprite> Sprites { get; set; } = [];
}
