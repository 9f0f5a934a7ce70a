namespace KestroGames.Varnquist.View.Components;

/// <summary>The frames around the gems of fate.</summary>
[LiesIn("socketsprites", "SocketSprites")]
public sealed class SocketSprites
{
    public Sprite? Socket229 { get; set; }
    public Sprite? Socket141Active { get; set; }
    public Sprite? Socket141Inactive { get; set; }
}
