/*
 * Builds functions that give an offset for a share of the movement, zero at both ends; Punch
 * computes a sine, while Shake draws its random points once, when it is made.
 */
namespace KestroGames.Engine;

/// <summary>Movements that end where they began, as offsets over 0 to 1.</summary>
static class Swing
{
    public static Func<float, Vector3> Punch(Vector3 strength, double seconds, int vibrato, float elasticity)
    {
        // Half waves, at least one: vibrato 10 over 1 second gives 9.
        int swings = Math.Max(1, (int)(vibrato * seconds) - 1);
        return part =>
        {
            if (part is <= 0 or >= 1) return default;
            bool back = (int)(part * swings) % 2 == 1;
            float fading = swings == 1 ? 1 : 1 - part;
            return strength * (MathF.Sin(part * swings * MathF.PI) * fading * (back ? elasticity : 1));
        };
    }

    public static Func<float, Vector3> Shake(Vector3 strength, double seconds, int vibrato, float randomness, bool fadeOut)
    {
        int jolts = Math.Max(2, (int)(vibrato * seconds));
        // The first and last points stay zero, and at least one jolt lies between.
        var points = new Vector3[jolts + 1];
        float angle = Rand.Shared.Range(0f, 360f);
        for (int i = 1; i < jolts; i++)
        {
            angle += 180 + Rand.Shared.Range(-randomness, randomness);
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            points[i] = strength * new Vector3(cos, sin, i % 2 == 0 ? cos : -cos) * (fadeOut ? 1 - (i - 1f) / jolts : 1);
        }
        return part =>
        {
            float place = Math.Clamp(part, 0, 1) * jolts;
            // At part 1 the index stays at the last pair, so i + 1 fits the array.
            int i = Math.Min((int)place, jolts - 1);
            return Vector3.Lerp(points[i], points[i + 1], place - i);
        };
    }
}
