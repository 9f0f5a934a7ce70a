/*
 * Carries the pictures of the gem display, the gem selection and the tutorial arrow, and chooses
 * the display that fits mode and orientation.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("dot/ui", "dotui", HasTwin = false)]
public sealed class DotUISprites
{
    /// <summary>
    /// Null until it is assigned, despite its type, like the other sprites here.
    /// </summary>
    public Sprite GemOfFateDisplay { get; set; } = null!;
    public Sprite GemOfFateDisplayUltimate { get; set; } = null!;
    public Sprite GemOfFateDisplayPortrait { get; set; } = null!;
    public Sprite GemOfFateDisplayPortraitUltimate { get; set; } = null!;
    public Sprite GemOfFateDisplaySocketsOnly { get; set; } = null!;
    public Sprite GemOfFateSelectionBackground { get; set; } = null!;
    public Sprite GemOfFateSelectionGlow { get; set; } = null!;
    public Sprite GemOfFateSelectionMarker { get; set; } = null!;
    public Sprite GemOfFateDottedLine { get; set; } = null!;
    public Sprite TutorialArrow { get; set; } = null!;

    /// <summary>
    /// Orientation is decided first, then the mode, so portrait and ultimate together give
    /// GemOfFateDisplayPortraitUltimate. The display with sockets only is not among the results and
    /// has to be read from its property.
    /// </summary>
    public Sprite GetGemOfFateDisplay(bool isUltimate, bool isPortrait) => isPortrait
        ? isUltimate ? GemOfFateDisplayPortraitUltimate : GemOfFateDisplayPortrait
        : isUltimate ? GemOfFateDisplayUltimate : GemOfFateDisplay;
}
