/*
 * Picks the banner, its decoration and the decoration's size and place by one flag. DotModeBanner
 * passes the same flag to all four, since picture, size and place only fit together within a mode.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The banner that says in which mode a run is played.</summary>
[LiesIn("dot/modesprites", "DotModeSprites")]
public sealed class DotModeSprites
{
    public Sprite Banner { get; set; } = null!;
    public Sprite BannerUltimate { get; set; } = null!;
    public Sprite BannerDecoration { get; set; } = null!;
    public Sprite BannerDecorationUltimate { get; set; } = null!;

    public Sprite GetBanner(bool ultimate) => ultimate ? BannerUltimate : Banner;
    public Sprite GetBannerDecoration(bool ultimate) => ultimate ? BannerDecorationUltimate : BannerDecoration;
    /// <summary>
    /// The ultimate decoration is 6 units taller, 295 against 289, at the same width.
    /// </summary>
    public static Vector2 GetBannerDecorationSize(bool ultimate) => new(680, ultimate ? 295 : 289);
    public static Vector2 GetBannerDecorationPosition(bool ultimate) => ultimate ? new(6.96f, 12.08f) : new(3.34f, 13.58f);
}
