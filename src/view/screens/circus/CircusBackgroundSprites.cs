namespace KestroGames.Varnquist.View.Components;

/// <summary>The two halves of the tent.</summary>
public sealed class CircusBackgroundSprites
{
    public Sprite? CircusBackgroundLeft { get; set; }
    public Sprite? CircusBackgroundRight { get; set; }
}
