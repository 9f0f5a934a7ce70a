namespace KestroGames.Varnquist.View.Components;

/// <summary>How a monster stands in a room, and what it sounds like. Anchors are the minimum in x and y, the maximum in z and w.</summary>
public sealed class DotMonsterInfo
{
    public int Id { get; set; }
    public DungeonEnemyType Type { get; set; }
    public Vector2 ZoomPoint { get; set; }
    public Vector4 AnchorPosition { get; set; }

    /// <summary>Zeros for none.</summary>
    public Vector4 ShadowPosition { get; set; }
    public bool IsFlying { get; set; }
}
