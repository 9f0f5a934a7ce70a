/*
 * Offers a damped follower and a repeatable noise without keeping state: Damp leaves the velocity
 * with the caller, who passes the same variable in again next time, and Noise blends values hashed
 * from the four cell corners.
 */
namespace KestroGames.Engine;

/// <summary>Values that follow a goal, and noise.</summary>
public static class Smooth
{
    /// <summary>Moves towards the goal like a damped spring, about <paramref name="seconds"/> behind it.</summary>
    public static float Damp(float current, float goal, ref float velocity, float seconds, float delta)
    {
        seconds = MathF.Max(0.0001f, seconds);
        float omega = 2 / seconds;
        float x = omega * delta;
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float change = current - goal;
        float push = (velocity + omega * change) * delta;
        velocity = (velocity - omega * push) * decay;
        float result = goal + (change + push) * decay;
        // When the result has passed the goal, the goal is returned and the speed dropped: from 0
        // towards 10, a step to 10.2 gives 10.
        if (goal - current > 0 != result > goal) return result;
        velocity = 0;
        return goal;
    }

    /// <summary>Smooth noise, 0 to 1, one hill a unit.</summary>
    public static float Noise(float x, float y)
    {
        // Floor and not a plain cast, so -0.5 lies in cell -1 with 0.5 left, not in cell 0.
        int cellX = (int)MathF.Floor(x);
        int cellY = (int)MathF.Floor(y);
        float u = Fade(x - cellX);
        float v = Fade(y - cellY);
        return float.Lerp(
            float.Lerp(Dice(cellX, cellY), Dice(cellX + 1, cellY), u),
            float.Lerp(Dice(cellX, cellY + 1), Dice(cellX + 1, cellY + 1), u), v);
    }

    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static float Dice(int x, int y)
    {
        uint h = (uint)x * 374761393u + (uint)y * 668265263u;
        h = (h ^ h >> 13) * 1274126177u;
        return ((h ^ h >> 16) & 0xFFFFFF) / (float)0xFFFFFF;
    }
}
