namespace KestroGames.Varnquist.View.Components;

/// <summary>The tavern's room, and those in it once more with light around them.</summary>
[LiesIn("tavern/basetavern", "basetavernsprites")]
public sealed class BaseTavernSprites
{
    public Sprite? BackgroundImageSprite { get; set; }
    public Sprite? ShellGamerOverlaySprite { get; set; }
    public Sprite? BarkeeperOverlaySprite { get; set; }
    public Sprite? GuardOverlaySprite { get; set; }
}
