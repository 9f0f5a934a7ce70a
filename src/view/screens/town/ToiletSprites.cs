/*
 * Holds one sprite, which stays null until something assigns it.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ToiletSprites
{
    public Sprite? FeatureUnlockSprite { get; set; }
}
