namespace KestroGames.Varnquist.View.Components;

/// <summary>The door to a special room, loaded only where one stands.</summary>
[LiesIn("dot/doorsspecial")]
public sealed class DotDoorSpritesSpecial
{
    public Sprite? DoorSpecial { get; set; }
}
