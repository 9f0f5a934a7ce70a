namespace KestroGames.Engine;

/// <summary>Settings to chain behind a new tween; each returns the tween itself.</summary>
public static class TweenSettings
{
    public static T Play<T>(this T tween) where T : Tween => With(tween, t => t.SetPlaying(t.IsActive));
    public static T Pause<T>(this T tween) where T : Tween => With(tween, t => t.SetPlaying(false));

    /// <summary>For a sequence: over the whole, beside the eases of its steps.</summary>
    public static T SetEase<T>(this T tween, Ease ease) where T : Tween => With(tween, t => t.Ease = ease);
    public static T SetDelay<T>(this T tween, double seconds) where T : Tween => With(tween, t => t.Delay = Tween.Exact(seconds));

    /// <param name="count">-1 for ever.</param>
    public static T SetLoops<T>(this T tween, int count, Loop loop = Loop.Restart) where T : Tween => With(tween, t =>
    {
        t.Loops = count < 0 ? -1 : Math.Max(1, count);
        t.LoopKind = loop;
    });

    public static T SetTarget<T>(this T tween, object target) where T : Tween => With(tween, t => t.Target = target);
    public static T SetTimeScale<T>(this T tween, float scale) where T : Tween => With(tween, t => t.TimeScale = scale);

    /// <summary>Runs in real time, whatever <see cref="Time.Scale"/> says.</summary>
    public static T InRealTime<T>(this T tween) where T : Tween => With(tween, t => t.RealTime = true);

    public static T OnUpdate<T>(this T tween, Action call) where T : Tween => With(tween, t => t.Updated += call);
    public static T OnComplete<T>(this T tween, Action call) where T : Tween => With(tween, t => t.Completed += call);

    static T With<T>(T tween, Action<T> change)
    {
        change(tween);
        return tween;
    }
}
