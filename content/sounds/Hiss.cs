namespace KestroGames.Content;

/// <summary>White noise from -1 to 1: a million samples in a few milliseconds.</summary>
struct Hiss(Dice dice)
{
    uint state = (uint)(dice.Next() * uint.MaxValue) | 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }
}
