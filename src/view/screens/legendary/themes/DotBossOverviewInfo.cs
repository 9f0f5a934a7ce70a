namespace KestroGames.Varnquist.View.Components;

/// <summary>How a boss sits in its cage on the floor map.</summary>
public sealed class DotBossOverviewInfo
{
    public int Id { get; set; }
    public Vector2 Size { get; set; }
    public Vector2 Position { get; set; }
}
