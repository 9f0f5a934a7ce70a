/*
 * Lays the picture of the finished game over the office and can animate its arrival. Open
 * activates the view, fills in sprites, rune total and building icons, and then either shows the
 * end state or starts the win sequence. Both ways go through ShowFaded, which turns one share from
 * 0 to 1 into the scales and alphas of the parts. The banner can be toggled by hand once it has
 * begun to unroll.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The finished game: the last rune, the two shopkeepers, and a banner with the final bill.</summary>
public sealed class IdleGameCompletedView : Component
{
    const float FadeInDelay = 0.7f, FadeInLength = 1, RolloutDelay = 0.3f;

    /// <summary>How many times sooner than the rest these are there.</summary>
    const float BeamsHaste = 1.3f, BottomHaste = 1.75f;

    /// <summary>
    /// The rune overshoots: it reaches 1.2 of its size at 0.7 of the fade and settles at 1.
    /// </summary>
    static readonly Curve topRuneFadeInAnimationCurve = new((0, 0), (0.7f, 1.2f), (1, 1));

    [Bound] Image topRune = null!;
    [Bound] Image topRuneBackgroundGlow = null!;
    [Bound] RectTransform topRuneBeams = null!;
    [Bound] KestroText runeAmountText = null!;
    [Bound] CanvasGroup panelCanvasGroup = null!;
    [Bound] CanvasGroup bannerCanvasGroup = null!;
    [Bound] CanvasGroup bottomBackgroundCanvasGroup = null!;
    [Bound] TransformingBanner transformingBanner = null!;
    [Bound] KestroButton bannerToggleButton = null!;
    [Bound] List<IdleGameIcon> itemsCompleted = [];
    [Bound] Image bannerBackgroundGlow = null!;
    [Bound] Image bannerOpened = null!;
    [Bound] Image movingBannerBottom = null!;
    [Bound] Image brannock = null!;
    [Bound] Image quibbet = null!;
    [Bound] Image bottomRunesBackground = null!;

    /// <summary>A view that is shown already stays as it is.</summary>
    /// <param name="showWinAnimation">It grows out of nothing; else it is there at once, with the banner as it was left.</param>
    public void Open(ArenaManager manager, MetalPools pools, bool showWinAnimation)
    {
        // The screen calls this again with each change of a finished game; without the guard a
        // running sequence would start over.
        if (Object.Active) return;
        Object.Active = true;
        SetAssets();
        SetupTop(manager);
        SetupBanner(manager, pools);
        PollingSystem.Poll(force: false);
        if (showWinAnimation) SetupFadeIn();
        else SetupImmediate();
    }

    public void OnBannerClicked() => transformingBanner.ToggleState();

    void SetAssets()
    {
        var sprites = ContentManager.GetContent<IdleGameCompletedSprites>(IdleGameCompletedSprites.Identifier)!;
        topRune.Sprite = sprites.TopRune;
        topRuneBackgroundGlow.Sprite = sprites.TopRuneBackgroundGlow;
        bannerOpened.Sprite = sprites.BannerOpened;
        movingBannerBottom.Sprite = sprites.MovingBannerBottom;
        bannerBackgroundGlow.Sprite = sprites.BannerBackgroundGlow;
        bottomRunesBackground.Sprite = sprites.BottomRunesBackground;
        brannock.Sprite = sprites.Brannock;
        quibbet.Sprite = sprites.Quibbet;
    }

    void SetupTop(ArenaManager manager) => runeAmountText.Text = ResourceLocaHelper.LocalizeHugeNumber(manager.RunesTotal);

    void SetupBanner(ArenaManager manager, MetalPools pools)
    {
        // Icon and building share the index. Take keeps the index within the levels if there are
        // more icons than buildings.
        foreach (var (index, item) in itemsCompleted.Take(manager.Level.Length).Index()) item.Show(manager, index, pools);
    }

    void SetupImmediate()
    {
        ShowFaded(1);
        // Sets the banner to the state it already has, but without movement, so that a half-done
        // unrolling is finished at once.
        transformingBanner.Set(transformingBanner.IsOpening, isInstant: true);
        bannerToggleButton.Interactable = true;
    }

    void SetupFadeIn()
    {
        ShowFaded(0);
        transformingBanner.Set(open: false, isInstant: true);
        bannerToggleButton.Interactable = false;
        Run(AnimateOpeningSequence());
    }

    IEnumerable<Wait> AnimateOpeningSequence()
    {
        yield return Wait.Seconds(FadeInDelay);
        // The share grows by the time of each frame, so the fade lasts about a second at any frame
        // rate. The loop ends without drawing a share of 1, hence the extra call after it.
        for (float share = 0; share < 1; share += Time.Delta / FadeInLength)
        {
            ShowFaded(share);
            yield return Wait.Frame;
        }
        ShowFaded(1);
        yield return Wait.Seconds(RolloutDelay);
        transformingBanner.Set(open: true, isInstant: false);
        bannerToggleButton.Interactable = true;
    }

    void ShowFaded(float share)
    {
        topRune.Rect.LocalScale = new(topRuneFadeInAnimationCurve.At(share));
        // Faster parts are capped at 1: at a share of 0.5 the beams stand at 0.65 and the bottom
        // at 0.875; they are complete at about 0.77 and 0.57.
        topRuneBeams.LocalScale = new(MathF.Min(share * BeamsHaste, 1));
        topRuneBackgroundGlow.Rect.LocalScale = new(share);
        panelCanvasGroup.Alpha = bannerCanvasGroup.Alpha = share;
        bottomBackgroundCanvasGroup.Alpha = MathF.Min(share * BottomHaste, 1);
    }
}
