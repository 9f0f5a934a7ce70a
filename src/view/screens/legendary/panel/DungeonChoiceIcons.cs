/*
 * Turns the state of a swipe into icons that fade and slide at the edges. SetOptions fills in the
 * two icons, and Follow then lets Presence grow or shrink a little with each call.
 * UpdateSwipeOptions is the one place that writes Presence, and it derives transparency and
 * position from it, so the three cannot drift apart. The panel reads Presence as well, to dim the
 * hint box.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Slides in from the side what a swipe will do, once it has gone far enough to count.</summary>
public sealed class DungeonChoiceIcons : Component
{
    const float FadeSpeed = 5, EdgeDistance = 16, PulseSpeed = 6, PulseSize = 0.2f;
    static readonly Color DisabledColor = new(0.05f, 0.55f, 0.8f);

    [Bound] Image leftOptionImage = null!, rightOptionImage = null!;
    [Bound] CanvasGroup leftCanvasGroup = null!, rightCanvasGroup = null!;
    [Bound] Sprite coin = null!, flee = null!, interact = null!, arrow = null!, fight = null!;

    /// <summary>0 is hidden, 1 wholly there.</summary>
    public float Presence { get; private set; }

    public void SetOptions(DotIconType left, DotIconType right)
    {
        SetIcon(leftOptionImage, left);
        SetIcon(rightOptionImage, right);
    }

    /// <summary>Each frame.</summary>
    public void Follow(SwipeComponent swiper)
    {
        // At a speed of 5 the whole way takes 0.2 seconds; a frame of 0.02 seconds moves Presence
        // by 0.1.
        float step = FadeSpeed * Time.Delta;
        if (Math.Abs(swiper.Value) < swiper.TriggerPercent)
        {
            if (Presence == 0) return;
            // The active group is left as it was, so the icon leaves on the side where it came in.
            leftOptionImage.Rect.LocalScale = rightOptionImage.Rect.LocalScale = Vector3.One;
            UpdateSwipeOptions(Math.Max(0, Presence - step));
            return;
        }
        bool isLeft = swiper.Value < 0;
        var (chosen, other) = isLeft ? (leftOptionImage, rightOptionImage) : (rightOptionImage, leftOptionImage);
        // Changing sides swaps the groups at once but keeps Presence, so the new side does not
        // start from hidden.
        leftCanvasGroup.Object.Active = isLeft;
        rightCanvasGroup.Object.Active = !isLeft;
        chosen.Color = Color.White;
        other.Color = DisabledColor;
        // The sine runs from -1 to 1, so the scale swings between 0.8 and 1.2.
        chosen.Rect.LocalScale = new(1 + PulseSize * (float)Math.Sin(PulseSpeed * Time.Now));
        UpdateSwipeOptions(Math.Min(1, Presence + step));
    }

    /// <summary>
    /// Drops what a swipe had reached before the component was turned off.
    /// </summary>
    protected override void OnEnabled() => UpdateSwipeOptions(0);

    void UpdateSwipeOptions(float percent)
    {
        Presence = leftCanvasGroup.Alpha = rightCanvasGroup.Alpha = percent;
        // With a group 200 wide, this is 216 when hidden, 116 halfway and 16 when wholly there.
        // The left group's width serves both sides.
        float outwards = EdgeDistance + (1 - percent) * leftCanvasGroup.Rect.Size.X;
        leftCanvasGroup.Rect.AnchoredPosition = leftCanvasGroup.Rect.AnchoredPosition with { X = -outwards };
        rightCanvasGroup.Rect.AnchoredPosition = rightCanvasGroup.Rect.AnchoredPosition with { X = outwards };
    }

    void SetIcon(Image image, DotIconType type)
    {
        image.Object.Active = type != DotIconType.None;
        // One arrow sprite serves three directions, unturned for left. Other icons need the 0,
        // because the image may still be turned from an earlier arrow.
        image.Rect.LocalAngles = new(0, 0, type switch { DotIconType.ArrowRight => 180, DotIconType.ArrowForward => -90, _ => 0 });
        image.Sprite = type switch
        {
            DotIconType.ArrowLeft or DotIconType.ArrowRight or DotIconType.ArrowForward => arrow,
            DotIconType.Interact => interact,
            DotIconType.Fight => fight,
            DotIconType.Flee => flee,
            DotIconType.Coin => coin,
            _ => SpriteProvider.DefaultSprite,
        };
    }
}
