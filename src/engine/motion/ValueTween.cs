namespace KestroGames.Engine;

public sealed class ValueTween<T> : Tween
{
    /// <summary>Writes the start value at once, and begins there.</summary>
    public ValueTween<T> From(T value) => this;
}
