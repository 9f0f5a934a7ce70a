/*
 * Steps an image through a list of sprites, forwards or backwards. OnStart either plays at once or
 * draws a random wait, which OnUpdate watches until it calls PlayFromStart. While playing,
 * OnUpdate calls StepFrame whenever a frame has been shown long enough; at the end of the list the
 * run wraps, stops or waits again, and OnAnimationEnded is raised. While not playing, OnUpdate
 * fades the image out if that is wanted. IsPlaying and CurrentAnimationFrame change the image as
 * well as the state, so most steps go through them.
 */
namespace KestroGames.Core.UI;

/// <summary>Plays a sequence of sprites on the image beside it.</summary>
public class SpriteFrameAnimation : Component
{
    /// <summary>
    /// Seconds, the shortest time that a frame is shown.
    /// </summary>
    const float MinFrameRate = 1 / 30f;

    List<Sprite> animationFrames = [];
    Image? image;
    double delayTimer, lastSpriteSwap;
    int currentAnimationFrame;
    bool isPlaying;

    /// <summary>May change in the middle of a run, which then goes on as far as there are frames.</summary>
    public List<Sprite> AnimationFrames
    {
        get => animationFrames;
        set
        {
            animationFrames = value;
            // The inner maximum keeps the bounds valid for an empty list, where the index becomes
            // 0. The shown sprite changes only with the next step.
            currentAnimationFrame = Math.Clamp(currentAnimationFrame, 0, Math.Max(0, FrameCount - 1));
        }
    }

    /// <summary>Seconds, before the speed modifier.</summary>
    public float TimePerSprite { get; set; } = 0.03f;
    public float SpeedModifier { get; set; } = 1.25f;
    public bool Loop { get; set; } = true;
    public bool AutoPlay { get; set; } = true;
    public bool StartAtRandomFrame { get; set; }
    public bool HideWhileNotPlaying { get; set; }
    /// <summary>Fades instead of vanishing.</summary>
    public bool SoftFadeOut { get; set; }
    public float SoftFadeOutSpeed { get; set; } = 5;
    /// <summary>A random wait before each run; none while the maximum is 0.</summary>
    public float DelayMinSecs { get; set; }
    public float DelayMaxSecs { get; set; }
    public UIEvent OnAnimationEnded { get; set; } = new();
    /// <summary>The image takes the size that each frame has within this area; off at 0.</summary>
    public Vector2 FitRes { get; set; }
    public bool PlayForward { get; set; } = true;

    public IReadOnlyList<Sprite> AnimationSprites => animationFrames;
    public bool HasAnimationSprites => animationFrames.Count > 0;
    public int FrameCount => animationFrames.Count;
    /// <summary>
    /// Looked up on first use, so that a caller can start the animation before OnStart has run.
    /// </summary>
    public Image? Image => image ??= Get<Image>();

    public bool IsPlaying
    {
        get => isPlaying;
        set
        {
            // Stored even when there is no image to show. With SoftFadeOut the hiding is left to
            // FadeOut, and a new start brings back the full alpha.
            isPlaying = value;
            if (Image is not { } shown) return;
            if (value)
            {
                shown.Enabled = true;
                if (SoftFadeOut) shown.SetAlpha(1);
            }
            else if (HideWhileNotPlaying && !SoftFadeOut) shown.Enabled = false;
        }
    }

    public int CurrentAnimationFrame
    {
        get => currentAnimationFrame;
        set
        {
            // Without frames the upper bound would be -1, which Clamp rejects with an exception.
            if (!HasAnimationSprites) return;
            currentAnimationFrame = Math.Clamp(value, 0, FrameCount - 1);
            UpdateFrame();
        }
    }

    public void PlayFromStart()
    {
        if (!HasAnimationSprites)
        {
            Log.Warning($"Can't play SpriteFrameAnimation '{Object.Name}' - no sprite frames assigned!");
            return;
        }
        // Gives the first frame its full time, however long ago the last swap was.
        lastSpriteSwap = Time.Now;
        CurrentAnimationFrame = StartAtRandomFrame ? Rand.Shared.Range(0, FrameCount) : 0;
        IsPlaying = true;
        // Each start from here runs forwards; Resume(false) goes backwards from the current frame.
        PlayForward = true;
    }

    public void Stop() => IsPlaying = false;

    public void Resume(bool forward = true)
    {
        PlayForward = forward;
        lastSpriteSwap = Time.Now;
        IsPlaying = true;
    }

    /// <summary>Gives an animation its frames; one that has some keeps them.</summary>
    /// <param name="setSpeed">Seconds of a whole run.</param>
    public void LoadAnimation(IReadOnlyList<Sprite> sprites, bool play = true, float setSpeed = -1)
    {
        if (!HasAnimationSprites) animationFrames = [.. sprites];
        // 3 seconds for 30 frames give 0.1 a frame. SpeedModifier still divides this, so at 1.25
        // the run takes about 2.4 seconds.
        if (setSpeed > 0 && HasAnimationSprites) TimePerSprite = setSpeed / FrameCount;
        if (play) PlayFromStart();
        else Stop();
    }

    public void UpdateFrame()
    {
        if (!HasAnimationSprites || Image is not { } shown) return;
        shown.Sprite = animationFrames[currentAnimationFrame];
        FitTexture();
    }

    public void FitTexture()
    {
        if (FitRes.X > 0) Image?.AdjustToFitRect(Image.Sprite, FitRes.X, FitRes.Y, autoScale: true, customScale: 1);
    }

    public bool WaitRandomDelay()
    {
        // 0 stands for no wait. The time stays set after the run has begun, and StepFrame takes it
        // as the sign to pause again at the end.
        delayTimer = DelayMaxSecs > 0 ? Time.Now + Rand.Shared.Range(DelayMinSecs, DelayMaxSecs) : 0;
        return delayTimer > 0;
    }

    protected override void OnStart()
    {
        if (Image is not { } shown)
        {
            Log.Warning($"SpriteFrameAnimation '{Object.Name}' has no image component!");
            Enabled = false;
            return;
        }
        // An animation that a caller has already started is not started again.
        if (AutoPlay && !isPlaying && !WaitRandomDelay()) PlayFromStart();
        // Comes after the start, so that it hides only what is still waiting or was not to play.
        if (!isPlaying && HideWhileNotPlaying) shown.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (!HasAnimationSprites) return;
        if (isPlaying)
        {
            // The defaults give 0.03 / 1.25 = 0.024 seconds, which is raised to 1/30. The small
            // tolerance keeps a rounding error from costing one more update.
            if (Time.Now - lastSpriteSwap >= MathF.Max(TimePerSprite / SpeedModifier, MinFrameRate) - 1e-6) StepFrame();
            return;
        }
        FadeOut();
        if (delayTimer > 0 && Time.Now >= delayTimer) PlayFromStart();
    }

    void StepFrame()
    {
        // Counts from now, not from when the swap was due, so after a slow update the animation
        // goes on with the next frame and skips none.
        lastSpriteSwap = Time.Now;
        int next = currentAnimationFrame + (PlayForward ? 1 : -1);
        if (next >= 0 && next < FrameCount)
        {
            CurrentAnimationFrame = next;
            return;
        }
        // What fades out keeps the picture it ended with.
        next = PlayForward == SoftFadeOut ? FrameCount - 1 : 0;
        // A random wait takes the place of the direct loop. It also repeats the run when Loop is
        // off, because OnUpdate starts it again once the new time is reached.
        if (!Loop || delayTimer > 0)
        {
            IsPlaying = false;
            WaitRandomDelay();
        }
        OnAnimationEnded.Invoke();
        // Without SoftFadeOut this is the frame where the run begins: the first one forwards, the
        // last one backwards. It is set after the listeners have run, and the setter clamps it in
        // case they put in a shorter list.
        CurrentAnimationFrame = next;
    }

    void FadeOut()
    {
        if (!HideWhileNotPlaying || !SoftFadeOut || Image is not { Enabled: true } shown) return;
        shown.SetAlpha(shown.Color.A - SoftFadeOutSpeed * Time.SmoothDelta);
        // Disabling also ends the fade, since the check above lets only an enabled image through.
        if (shown.Color.A <= 0) shown.Enabled = false;
    }
}
