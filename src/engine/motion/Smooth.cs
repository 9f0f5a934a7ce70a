namespace KestroGames.Engine;

/// <summary>Values that follow a goal, and noise.</summary>
public static class Smooth
{
    /// <summary>Moves towards the goal like a damped spring, about <paramref name="seconds"/> behind it.</summary>
    public static float Damp(float current, float goal, ref float velocity, float seconds, float delta, float fastest = float.PositiveInfinity)
    {
        seconds = MathF.Max(0.0001f, seconds);
        float omega = 2 / seconds, x = omega * delta;
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float most = fastest * seconds;
        float change = Math.Clamp(current - goal, -most, most);
        float aim = current - change;
        float push = (velocity + omega * change) * delta;
        velocity = (velocity - omega * push) * decay;
        float result = aim + (change + push) * decay;
        if (goal - current > 0 != result > goal) return result;
        velocity = 0;
        return goal;
    }

    public static Vector2 Damp(Vector2 current, Vector2 goal, ref Vector2 velocity, float seconds, float delta) => new(
        Damp(current.X, goal.X, ref velocity.X, seconds, delta), Damp(current.Y, goal.Y, ref velocity.Y, seconds, delta));

    /// <summary>Smooth noise, 0 to 1, one hill a unit.</summary>
    public static float Noise(float x, float y)
    {
        int cellX = (int)MathF.Floor(x), cellY = (int)MathF.Floor(y);
        float u = Fade(x - cellX), v = Fade(y - cellY);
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
