namespace KestroGames.Varnquist.View.Components;

/// <summary>The tavern's room, and those in it once more with light around them.</summary>
[LiesIn("tavern/basetavern", "basetavernsprites")]
public sealed class BaseTavernSprites
{
    public Sprite? BackgroundImageSprite { get; set; }
    /// <summary>What is seen through the gate by day and by night, then the same in winter.</summary>
    public List<Sprite> StreetSprites { get; set; } = [];
    public Sprite? ShellGamerOverlaySprite { get; set; }
    public Sprite? BarkeeperOverlaySprite { get; set; }
    public Sprite? GuardOverlaySprite { get; set; }
}
