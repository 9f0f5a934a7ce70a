namespace KestroGames.Varnquist.View.Components;

/// <summary>A tiled chain in the shaft. It moves by less than one tile and begins again, and so seems endless.</summary>
public sealed class LiftChain : Component
{
    /// <summary>The height of a tile.</summary>
    public float Period { get; set; }

    /// <param name="distance">Upwards, as the lift sinks.</param>
    public void Pull(float distance) => Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = (Rect.AnchoredPosition.Y + distance) % Period };
}
