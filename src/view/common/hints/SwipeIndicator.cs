/*
 * Fades in a hand or a pair of arrows that move along the direction of the swipe, then fades them
 * out and remembers that they were seen. OnEnabled decides whether to show at all and sets up the
 * parts; OnUpdate fades first and moves only what is still to be seen. Without a canvas group
 * nothing fades or moves. HorizontalSwipe and UniqueId must be set before it is enabled, since
 * both are read there.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows once, on a phone held upright, that something can be swiped.</summary>
public sealed class SwipeIndicator : Component
{
    const string PrefPrefix = "swipe_shown_";
    const float FadeInSpeed = 1, FadeOutSpeed = 0.25f, HandWay = 100, ArrowWay = 30;

    [Bound] RectTransform? upArrow;
    [Bound] RectTransform? downArrow;
    [Bound] RectTransform? leftArrow;
    [Bound] RectTransform? rightArrow;
    [Bound] Image? handImage;

    CanvasGroup? group;
    bool fadeInDone;

    public bool HorizontalSwipe { get; set; }
    /// <summary>What it is remembered under; without one it is shown each time.</summary>
    public string UniqueId { get; set; } = "";

    public bool HasBeenShowBefore
    {
        // Without an ID this stays false and the setter does nothing, so different nameless hints
        // cannot silence each other.
        get => UniqueId != "" && Preferences.GetInt(PreferenceKey) == 1;
        set
        {
            if (UniqueId == "") return;
            if (value) Preferences.SetInt(PreferenceKey, 1);
            else Preferences.Delete(PreferenceKey);
            Preferences.Save();
        }
    }

    /// <summary>
    /// IDs that differ only in case share one entry.
    /// </summary>
    string PreferenceKey => PrefPrefix + UniqueId.ToLowerInvariant();

    public void Hide()
    {
        if (group != null) group.Alpha = 0;
        Object.Active = false;
    }

    protected override void OnEnabled()
    {
        // Fetched before the check, because Hide uses it.
        group = Get<CanvasGroup>();
        if (!ScreenManager.IsPortrait || !DeviceInfo.IsMobile || HasBeenShowBefore)
        {
            Hide();
            return;
        }
        if (group != null) group.Alpha = 0;
        fadeInDone = false;
        if (handImage != null) ItemSprites.LoadItem(handImage, new(ItemType.Gloves, 58, 1, Class.Mage));
        // Only the pair on the swipe's axis is active; the other is switched off, as it may be
        // left over from an earlier use.
        foreach (var arrow in (RectTransform?[])[upArrow, downArrow]) Show(arrow, !HorizontalSwipe);
        foreach (var arrow in (RectTransform?[])[leftArrow, rightArrow]) Show(arrow, HorizontalSwipe);
    }

    protected override void OnUpdate()
    {
        if (group == null || !Fade(group)) return;
        float wave = MathF.Sin(3 * Time.Wave);
        var way = HorizontalSwipe ? Vector2.UnitX : Vector2.UnitY;
        // With a hand the arrows stay where they are. Otherwise the two swing against each other,
        // up to 30 units each way, where the hand goes 100.
        if (handImage != null)
        {
            handImage.Rect.AnchoredPosition = way * (HandWay * wave);
            return;
        }
        var (one, other) = HorizontalSwipe ? (leftArrow, rightArrow) : (upArrow, downArrow);
        if (one == null || other == null) return;
        one.AnchoredPosition = way * (ArrowWay * wave);
        other.AnchoredPosition = -one.AnchoredPosition;
    }

    /// <summary>False while it must not move.</summary>
    bool Fade(CanvasGroup shown)
    {
        // Fading in takes about a second at speed 1, fading out about four at 0.25. An open dialog
        // holds up only the fading in.
        if (!fadeInDone)
        {
            if (ScreenManager.Instance?.CurrentDialog != null) return false;
            shown.Alpha += FadeInSpeed * Time.Delta;
            fadeInDone = shown.Alpha >= 1;
            return true;
        }
        shown.Alpha -= FadeOutSpeed * Time.Delta;
        if (shown.Alpha > 0) return true;
        Hide();
        // Remembered only after it has faded out completely; if it is disabled earlier, it will be
        // shown again.
        HasBeenShowBefore = true;
        return false;
    }

    static void Show(RectTransform? part, bool show)
    {
        if (part != null) part.Object.Active = show;
    }
}
