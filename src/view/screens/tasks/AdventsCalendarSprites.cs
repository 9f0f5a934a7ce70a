namespace KestroGames.Varnquist.View.Components;

/// <summary>The advent calendar's box, and the picture of both its doors.</summary>
[LiesIn("adventscalendarsprites")]
public sealed class AdventsCalendarSprites
{
    public Sprite? Back { get; set; }
    public Sprite? Door { get; set; }
}
