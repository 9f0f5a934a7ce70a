/*
 * Hands the chimney smoke to a bound animation and sets it to the first frame; state updates
 * change nothing here.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The smoke above the forge.</summary>
public sealed class TownBlacksmith : Component, ITownFeature
{
    [Bound] SpriteFrameAnimation chimneySmoke = null!;

    public void Initialize(TownAnimationSprites animationSprites)
    {
        chimneySmoke.AnimationFrames = animationSprites.ChimneySmoke;
        chimneySmoke.CurrentAnimationFrame = 0;
    }

    public void OnStateUpdate(ANavigationButtonData data) { }
}
