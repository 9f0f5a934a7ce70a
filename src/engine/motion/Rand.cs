/*
 * Draws floats, whole numbers, points and rotations from one seeded Random, so a seed repeats its
 * values as long as the calls come in the same order.
 */
namespace KestroGames.Engine;

/// <summary>Random numbers that tests can seed.</summary>
public sealed class Rand(int seed)
{
    readonly Random source = new(seed);

    /// <summary>The game's own source.</summary>
    public static Rand Shared { get; private set; } = new(Environment.TickCount);

    /// <summary>0 to 1, both included.</summary>
    public float Value => Range(0f, 1f);

    /// <summary>Both ends included.</summary>
    public float Range(float from, float to) => from + (to - from) * (source.Next(0x1000001) / (float)0x1000000);

    /// <summary>The upper end excluded.</summary>
    public int Range(int from, int to) => to <= from ? from : source.Next(from, to);

    public Vector2 InsideCircle
    {
        get
        {
            float angle = Range(0, MathF.Tau);
            // The root spreads points evenly by area: a Value of 0.25 gives 0.5, and the circle of
            // half the radius holds a quarter of the area.
            float distance = MathF.Sqrt(Value);
            return new(MathF.Cos(angle) * distance, MathF.Sin(angle) * distance);
        }
    }

    /// <summary>
    /// The last part is at least 0.01, so the length to normalise is never zero.
    /// </summary>
    public Quaternion Rotation =>
        Quaternion.Normalize(new(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f), Range(0.01f, 1f)));

    public static void Seed(int seed) => Shared = new(seed);

    public static void Forget() => Shared = new(Environment.TickCount);
}
