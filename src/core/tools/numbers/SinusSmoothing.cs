namespace KestroGames.Core.Tools;

/// <summary>Half a sine wave over a length. With a tolerance it starts and ends with a small speed.</summary>
public sealed class SinusSmoothing(float length, float borderTolerance)
{
    readonly float curveFactor = MathF.PI / (length + 2 * borderTolerance);

    public float Evaluate(float inputValue) => MathF.Sin(curveFactor * (borderTolerance + inputValue));
}
