/*
 * Plays the flicker of a shield image: it fades in, holds for a moment, runs through five tints
 * and is switched off. SetSprites supplies the picture, and QueueMagicShieldAnimation puts one
 * sequence into the inherited queue. The first callback enables the image and the last one
 * disables it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The bubble that swallows a spell.</summary>
public sealed class MagicShieldView : AnimationView
{
    static readonly Color[] MagicShieldColors =
    [
        new(1, 0.6934f, 0.80686f), new(1, 0.63679f, 0.90776f), new(1, 0.66509f, 0.90847f, 0.896f), new(1, 0.26887f, 0.92841f, 0)
    ];

    [Bound] Image image = null!;

    public void SetSprites(FightSpriteMapping mapping) => image.Sprite = mapping.MagicShield;

    public void QueueMagicShieldAnimation(Action? onStart)
    {
        // Tweens still running on the image are finished without their callbacks, so an earlier
        // onStart is not run from here.
        Tween.CompleteAll(image, withCallbacks: false);
        var flicker = new Sequence()
            .Call(() =>
            {
                image.Enabled = true;
                onStart?.Invoke();
            })
            .Append(image.AlphaTo(1, 0.5).From(0).SetEase(Ease.InOutSine))
            .Interval(0.11);
        // The five tints take 0.33 seconds together. The last one has alpha 0, so it also fades
        // the bubble out.
        foreach (var (color, seconds) in (ReadOnlySpan<(Color, double)>)
            [(MagicShieldColors[0], 0.06), (Color.White, 0.05), (MagicShieldColors[1], 0.06), (MagicShieldColors[2], 0.03), (MagicShieldColors[3], 0.13)])
            flicker.Append(image.ColorTo(color, seconds).SetEase(Ease.InOutSine));
        Queue.AddAnimation(new TweenSequenceAnimation(flicker.Call(() =>
        {
            image.Enabled = false;
            // The last tint left its colour and alpha 0 behind, and the next fade-in sets only the
            // alpha.
            image.Color = Color.White;
        }).SetTarget(image)));
    }
}
