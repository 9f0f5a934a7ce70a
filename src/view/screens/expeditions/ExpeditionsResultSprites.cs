/*
 * Pairs the star picture with its inactive variant; either can be null.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("expeditions/result", "ExpeditionsResultSprites")]
public sealed class ExpeditionsResultSprites
{
    public Sprite? Star { get; set; }
    public Sprite? StarInactive { get; set; }
}
