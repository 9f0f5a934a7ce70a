/*
 * Holds the layers of the final scene: background, foreground, a chest in two states and two
 * confetti pictures. Each stays null until it is assigned.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The treasury at the end of a run.</summary>
[LiesIn("dot/win")]
public sealed class DotWinSprites
{
    public Sprite Background { get; set; } = null!;
    public Sprite Foreground { get; set; } = null!;
    public Sprite ChestClosed { get; set; } = null!;
    public Sprite ChestOpened { get; set; } = null!;
    public Sprite Confetti1 { get; set; } = null!;
    public Sprite Confetti2 { get; set; } = null!;
}
