/*
 * Turns elapsed time into a value and hands it to a setter. Begin settles the start value; Apply
 * then splits the time into a lap number and the time within it, eases that share and mixes start
 * and end. Return writes the start value back.
 */
namespace KestroGames.Engine;

/// <summary>Moves one value.</summary>
public sealed class ValueTween<T> : Tween
{
    readonly Func<T> get;
    readonly Action<T> set;
    readonly T to;
    readonly double seconds;
    readonly Func<T, T, float, T> mix;
    T from = default!;
    bool fromGiven;
    int laps;

    /// <param name="mix">The value between start and end; beyond 1 when it adds on.</param>
    internal ValueTween(Func<T> get, Action<T> set, T to, double seconds, Func<T, T, float, T> mix, Ease ease = Ease.OutQuad)
    {
        this.get = get;
        this.set = set;
        this.to = to;
        this.seconds = Exact(Math.Max(0, seconds));
        this.mix = mix;
        Ease = ease;
    }

    protected internal override double Turn => seconds;

    /// <summary>Writes the start value at once, and begins there.</summary>
    public ValueTween<T> From(T value)
    {
        from = value;
        fromGiven = true;
        set(value);
        return this;
    }

    protected override void Begin()
    {
        laps = 0;
        // A start given through From outlasts every new beginning; otherwise the current value is
        // read afresh.
        if (!fromGiven) from = get();
    }

    protected override void Apply(double time, bool callbacks)
    {
        var (number, within) = Split(time);
        // Without a duration the value stands at its end at once, and nothing is divided by zero.
        float part = seconds > 0 ? (float)(within / seconds) : 1;
        if (LoopKind == Loop.Yoyo && number % 2 == 1) part = 1 - part;
        // Incremental adds one whole distance per finished lap: with number 2, an eased part of
        // 0.5 and laps 0, moved is 2.5.
        float moved = Eases.At(Ease, part) + laps + (LoopKind == Loop.Incremental ? number : 0);
        set(mix(from, to, moved));
    }

    protected override void Return() => set(from);

    protected internal override void Continue() => laps += LoopKind == Loop.Incremental ? Loops : 1;
}
