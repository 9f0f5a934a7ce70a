/*
 * Holds the portal's frame sprites as a list, empty until it is filled.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("yellowportalsprites")]
public sealed class YellowPortalSprites
{
    public List<Sprite> YellowPortalFrameSprites { get; set; } = [];
}
