namespace KestroGames.Varnquist.View.Components;

/// <summary>All styles in one colour.</summary>
public sealed class HairColorSprites
{
    public List<Sprite> Sprites { get; set; } = [];
}
