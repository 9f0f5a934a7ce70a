namespace KestroGames.Engine;

/// <summary>Tweens, pauses and callbacks in order; sequences can stand in sequences.</summary>
public sealed class Sequence : Tween
{
    public Sequence Append(Tween tween) => this;
    /// <summary>Together with the one before.</summary>
    public Sequence Join(Tween tween) => this;
    public Sequence Insert(double at, Tween tween) => this;
    public Sequence Interval(double seconds) => this;
    public Sequence Call(Action call) => this;
    public Sequence Call(double at, Action call) => this;
}
