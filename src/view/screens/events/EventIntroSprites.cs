namespace KestroGames.Varnquist.View.Components;

/// <summary>The place before which an event introduces itself.</summary>
[LiesIn("dot/dotintrosprites")]
public sealed class EventIntroSprites
{
    public Sprite? Background { get; set; }
}
