/*
 * Fills the speaker's picture and bubble for one tutorial step. Show sets the sprites and the
 * text, fits the bubble's height to that text, and only then starts the pop and, if a tap is
 * awaited, the blinking mark. Both tweens have this component as their target, so one KillAll ends
 * them before the next step or when the component is disabled.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Who talks in a tutorial, and his bubble, which grows with his words.</summary>
public sealed class FtaSpeaker : Component
{
    const double BlinkSeconds = 0.1, HoldSeconds = 0.5, PopSeconds = 0.18;
    const float PopScale = 0.9f;

    [Bound] SceneObject likeness = null!;
    [Bound] Image speakerImage = null!;
    [Bound] RectTransform speechBubble = null!;
    [Bound] Image speechBubbleTip = null!;
    [Bound] Image speechBubbleArrow = null!;
    [Bound] LocaText tutorialText = null!;

    /// <param name="waitsForTap">A mark in the bubble blinks.</param>
    public void Show(FtaStep step, Vector2 offset, Action<LocaText> setValues, bool waitsForTap)
    {
        var sprites = ContentManager.GetContent<FtaSprites>();
        Rect.AnchoredPosition = offset;
        likeness.Active = speechBubbleTip.Object.Active = !(ScreenManager.IsPortrait && step.HideSpeakerInPortrait);
        speakerImage.Sprite = sprites?.GetMoodSprite(step.Mood);
        speechBubbleTip.Sprite = sprites?.SpeechBubbleTip;

        speechBubble.Object.Active = step.TextID != "";
        setValues(tutorialText);
        tutorialText.TextID = step.TextID;
        // SizeDelta.Y is negative when the text is smaller than the bubble it stretches in: at
        // -40, a preferred height of 100 makes the bubble 140 high.
        float padding = -tutorialText.Rect.SizeDelta.Y;
        speechBubble.SetSize(1, tutorialText.PreferredSize(new(tutorialText.Rect.Size.X, float.MaxValue)).Y + padding);

        // The last step's blink loops without end, so it must go before the mark is set up anew.
        Tween.KillAll(this);
        speechBubble.ScaleTo(1, PopSeconds).From(new(PopScale)).SetEase(Ease.OutBack).SetTarget(this);
        speechBubbleArrow.Object.Active = waitsForTap;
        if (waitsForTap) Blink();
    }

    void Blink()
    {
        const float Shrunk = 0.6f;
        var mark = speechBubbleArrow;
        new Sequence().SetTarget(this)
            .Append(mark.AlphaTo(0, BlinkSeconds).From(1)).Join(mark.Rect.ScaleTo(Shrunk, BlinkSeconds).From(Vector3.One)).Interval(HoldSeconds)
            .Append(mark.AlphaTo(1, BlinkSeconds)).Join(mark.Rect.ScaleTo(1, BlinkSeconds)).Interval(HoldSeconds)
            .SetEase(Ease.InOutSine).SetLoops(-1);
    }

    protected override void OnDisabled() => Tween.KillAll(this);
}
