/*
 * Keeps the open state of a tab and moves its height. Toggle goes through Change, which switches
 * content and arrow at once and then sets or tweens the height. ShowHeight applies each value and
 * calls OnHeightChanged, where a subclass tells its surroundings.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A header with content below it that opens and closes.</summary>
public abstract class AAccordionTab : Component
{
    public const float Padding = 5;

    const double Seconds = 0.2;
    const float OpenArrowAngle = -90;

    [Bound] protected RectTransform header = null!;
    [Bound] protected LocaText title = null!;
    [Bound] protected KestroButton arrowButton = null!;
    [Bound] protected RectTransform arrowRect = null!;
    [Bound] protected RectTransform content = null!;

    public RectTransform Header => header;
    public LocaText Title => title;
    public RectTransform Content => content;
    public RectTransform RectTransform => Rect;
    public bool Expanded { get; private set; }

    /// <summary>What a click on the arrow does.</summary>
    public virtual void Toggle() => Change(!Expanded, instantly: false);

    protected virtual void Change(bool expand, bool instantly)
    {
        Expanded = expand;
        content.Object.Active = expand;
        arrowRect.LocalAngles = new(0, 0, expand ? OpenArrowAngle : 0);
        // A header of 40 and content of 100 give 145 when open and 45 when closed, as the padding
        // stays.
        float height = header.Size.Y + Padding + (expand ? content.Size.Y : 0);
        // A movement that is still under way ends first.
        Tween.CompleteAll(Rect);
        // The tween has Rect as its target so that the next CompleteAll finds it.
        if (instantly) ShowHeight(height);
        else Tween.Float(() => Rect.Size.Y, ShowHeight, height, Seconds).SetEase(expand ? Ease.InCubic : Ease.OutCubic).SetTarget(Rect);
    }

    /// <summary>At every step.</summary>
    protected abstract void OnHeightChanged();

    void ShowHeight(float height)
    {
        Rect.SetSize(1, height);
        OnHeightChanged();
    }
}
