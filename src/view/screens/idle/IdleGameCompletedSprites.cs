/*
 * Holds the pictures that IdleGameCompletedView puts into its images when it opens; the view reads
 * them without a null check, so IdleGameScreen lists the Identifier among the content to preload.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What celebrates the last rune.</summary>
[LiesIn("idlegame/idlegamecompletedsprites")]
public sealed class IdleGameCompletedSprites
{
    public Sprite? TopRune { get; set; }
    public Sprite? TopRuneBackgroundGlow { get; set; }
    public Sprite? BannerBackgroundGlow { get; set; }
    public Sprite? BannerOpened { get; set; }
    public Sprite? MovingBannerBottom { get; set; }
    public Sprite? Brannock { get; set; }
    public Sprite? Quibbet { get; set; }
    public Sprite? BottomRunesBackground { get; set; }

    public static ContentIdentifier Identifier => ContentIdentifierHelper.GetIdentifier(typeof(IdleGameCompletedSprites));
}
