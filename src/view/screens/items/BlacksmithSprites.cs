/*
 * Holds the one background picture as a plain property, which is null until somebody sets it.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BlacksmithSprites
{
    public Sprite? Background { get; set; }
}
