namespace KestroGames.Varnquist.View.Components;

/// <summary>The monsters of a theme, by their numbers.</summary>
public sealed class DotMonsterMapping
{
    const float PortraitZoomShare = 0.75f;

    public List<DotMonsterInfo> Monsters { get; set; } = [];

    /// <summary>For one that is not listed, which would otherwise have no size.</summary>
    public DotMonsterInfo Stranger { get; set; } = new();

    public Vector2 GetZoomPoint(int curID) => Find(curID).ZoomPoint * (ScreenManager.IsLandscape ? 1 : PortraitZoomShare);
    public Vector4 GetAnchorPosition(int curID) => Find(curID).AnchorPosition;
    public Vector4 GetShadowPosition(int curID) => Find(curID).ShadowPosition;
    public bool IsFlying(int curID) => Find(curID).IsFlying;
    public DungeonEnemyType GetType(int curID) => Find(curID).Type;

    DotMonsterInfo Find(int id) => Monsters.Find(monster => monster.Id == id) ?? Stranger;
}
