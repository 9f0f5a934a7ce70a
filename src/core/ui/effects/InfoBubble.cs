/*
 * Mirrors the bubble's picture to suit its orientation and shifts the text away from the tail.
 * Setup stores the orientation before SetOrientation applies it, and waking applies the current
 * one.
 */
namespace KestroGames.Core.UI;

/// <summary>A speech bubble whose picture has its tail at the upper left.</summary>
public class InfoBubble : Component
{
    [Bound] Image flippable = null!;
    [Bound] LocaText infoText = null!;

    /// <summary>
    /// Setting this alone changes nothing on screen until SetOrientation is called.
    /// </summary>
    public InfoBubbleOrientation Orientation { get; set; }
    public float TextOffset { get; set; } = 15;
    public float TextOffsetTowardsBubbleTail { get; set; } = 65;

    public void Setup(Vector2 position, InfoBubbleOrientation orientation, string textID)
    {
        Rect.AnchoredPosition = position;
        infoText.TextID = textID;
        Orientation = orientation;
        SetOrientation();
    }

    public void SetOrientation()
    {
        bool top = Orientation is InfoBubbleOrientation.TopLeft or InfoBubbleOrientation.TopRight;
        flippable.FlipX = Orientation is InfoBubbleOrientation.TopRight or InfoBubbleOrientation.BottomRight;
        flippable.FlipY = !top;
        flippable.MarkDirty();
        // The wider margin goes to the side of the tail: by default, a top orientation leaves 15
        // below the text and 65 above it.
        infoText.Rect.OffsetMin = new(TextOffset, top ? TextOffset : TextOffsetTowardsBubbleTail);
        infoText.Rect.OffsetMax = new(-TextOffset, -(top ? TextOffsetTowardsBubbleTail : TextOffset));
    }

    protected override void OnWake() => SetOrientation();
}
