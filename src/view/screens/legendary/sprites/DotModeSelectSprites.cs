/*
 * Carries the two mode backgrounds, which the portrait variant inherits and returns for its active
 * tabs.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("dot/modeselectsprites", "DotModeSelectSprites")]
public class DotModeSelectSprites
{
    public Sprite StandardModeBG { get; set; } = null!;
    public Sprite UltimateModeBG { get; set; } = null!;
}
