namespace KestroGames.Varnquist.View.Components;

/// <summary>Sees a letter off: the envelope appears, then its tick, and the pigeon plods away with it.</summary>
public sealed class LetterSent : Component
{
    /// <summary>Seconds after which the tick begins to show; each takes one to fade in.</summary>
    const float TickDelay = 0.8f;

    /// <summary>Pixels a second, and how far he goes.</summary>
    const float Pace = 170, Way = 1700;

    [Bound] CanvasGroup mailIcon = null!;
    [Bound] CanvasGroup checkIcon = null!;
    [Bound] RectTransform walk = null!;

    double start;

    protected override void OnEnabled()
    {
        start = Time.Now;
        SoundPlayer.LoadAndPlay("sounds/mail/stamp");
        SoundPlayer.LoadAndPlay("sounds/mail/coo");
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        float seconds = (float)(Time.Now - start);
        mailIcon.Alpha = Math.Min(seconds, 1);
        checkIcon.Alpha = Math.Clamp(seconds - TickDelay, 0, 1);
        walk.AnchoredPosition = new(-Math.Min(Way, Pace * seconds), 0);
    }
}
