namespace KestroGames.Varnquist.View.Components;

public sealed class DealerSprites
{
    /// <summary>The frames of the eyes in the tree.</summary>
    public List<Sprite> DealerEyes { get; set; } = [];
}
