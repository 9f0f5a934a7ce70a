namespace KestroGames.Varnquist.View.Components;

/// <summary>One kind of effect, and where it shows.</summary>
public sealed class DotEffectDefinition
{
    public DotEffectType EffectType { get; set; }

    /// <summary>All the views that have it.</summary>
    public DotRoomCategory RoomType { get; set; }
    public bool RenderOnFront { get; set; }

    /// <summary>For placements without a size; without these, they keep their template's.</summary>
    public Vector2? MinSize { get; set; }
    public Vector2? MaxSize { get; set; }
    public List<DotEffectPlacement> Positions { get; set; } = [];

    public Vector2? GetRandomStartSize() => MinSize + (MaxSize - MinSize) * Rand.Shared.Value;
}
