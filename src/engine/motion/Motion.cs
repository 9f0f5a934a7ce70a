/*
 * Holds the running tweens and the alpha fades and moves them on when Step is called. Tweens enter
 * the list from their constructor and leave it when they end or a sequence takes them, since the
 * sequence then moves them itself. List order decides who writes last, so a tween goes to the back
 * of the list in the step in which it begins. Forget empties this static state.
 */
namespace KestroGames.Engine;

/// <summary>Everything that moves by itself: tweens and fades.</summary>
static class Motion
{
    /// <summary>A loading hitch makes nothing jump, not even in real time.</summary>
    const double LongestStep = 0.1;

    sealed record Fading(Graphic Graphic, float From, float To, double Begin, double Seconds);

    static readonly List<Tween> running = [];
    static readonly List<Fading> fades = [];
    static double lastReal;

    public static void Add(Tween tween) => running.Add(tween);

    public static void AddAgain(Tween tween)
    {
        if (!running.Contains(tween)) running.Add(tween);
    }

    public static Tween[] Of(object target) => running.Where(t => t.IsActive && t.Owner == null && Belongs(t.Target, target)).ToArray();

    public static void KillEverything()
    {
        foreach (var tween in running.ToArray()) tween.Kill();
        running.Clear();
    }

    public static void Step()
    {
        double real = Math.Min(Time.Real - lastReal, LongestStep);
        lastReal = Time.Real;
        StepTweens(real);
        StepFades();
    }

    static void StepTweens(double real)
    {
        if (running.Count == 0) return;
        List<Tween>? begun = null;
        // A copy is walked because setters and callbacks may create tweens meanwhile, which
        // changes the list.
        foreach (var tween in running.ToArray())
        {
            // A tween rests in the frame of its birth, which leaves time to set its options or put
            // it in a sequence.
            if (!tween.IsActive || tween.Owner != null || tween.Born == Time.Frame) continue;
            if (tween.Orphaned) tween.Kill();
            if (!tween.IsPlaying) continue;
            // Begun turns true once the delay is over, so comparing before and after Advance finds
            // those that began in this step.
            bool waiting = !tween.Begun;
            try
            {
                tween.Advance(tween.RealTime ? real : Time.Delta);
            }
            catch (Exception e)
            {
                Log.Exception($"a tween of {tween.Target ?? "nobody"} ended", e);
                tween.Kill();
            }
            if (waiting && tween.Begun) (begun ??= []).Add(tween);
        }
        running.RemoveAll(t => !t.IsActive || t.Owner != null || begun?.Contains(t) == true);
        // Whoever began later writes later, and so wins.
        if (begun != null) running.AddRange(begun.Where(t => t.IsActive));
    }

    /// <summary>Fades in real time; a new fade replaces the one that runs.</summary>
    public static void Fade(Graphic graphic, float alpha, float seconds)
    {
        // The new fade starts from the current alpha, so replacing a running one makes no jump.
        fades.RemoveAll(f => f.Graphic == graphic);
        if (seconds <= 0) graphic.RenderAlpha = alpha;
        else fades.Add(new(graphic, graphic.RenderAlpha, alpha, Time.Real, seconds));
    }

    static void StepFades()
    {
        if (fades.Count == 0) return;
        foreach (var fade in fades.ToArray())
            Main.Guard(fade.Graphic,
                () => fade.Graphic.RenderAlpha = float.Lerp(fade.From, fade.To, (float)Math.Min(1, (Time.Real - fade.Begin) / fade.Seconds)));
        fades.RemoveAll(f => f.Graphic.Destroyed || Time.Real - f.Begin >= f.Seconds);
    }

    static bool Belongs(object? own, object asked)
    {
        if (own == null) return false;
        if (own.Equals(asked)) return true;
        // Asking for an object or its rectangle also finds tweens on its components; asking for
        // another component finds just that component's own.
        return asked is SceneObject or RectTransform && ObjectOf(own) is { } o && o == ObjectOf(asked);
    }

    static SceneObject? ObjectOf(object target) => target switch
    {
        SceneObject o => o,
        RectTransform rect => rect.Object,
        Component component => component.Object,
        _ => null,
    };

    public static void Forget()
    {
        running.Clear();
        fades.Clear();
        lastReal = 0;
    }
}
