namespace KestroGames.Varnquist.View.Components;

/// <summary>The hats that the mounts wear on the pets' day, by tier.</summary>
public sealed class StableEventSprites
{
    public List<Sprite> AnimalOverlays { get; set; } = [];
}
