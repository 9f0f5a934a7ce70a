namespace KestroGames.Varnquist.View.Components;

/// <summary>Pictures that only have an order.</summary>
public sealed class SpriteArray
{
    public List<Sprite> Sprites { get; set; } = [];
}
