namespace KestroGames.Engine;

/// <summary>Numbers the fingers on the screen from 0 up. One that is lifted leaves its number to the next, and the others keep theirs.</summary>
public sealed class Fingers
{
    readonly List<ulong?> down = [];

    /// <param name="finger">What the system calls it.</param>
    public int NumberOf(ulong finger)
    {
        int number = down.IndexOf(finger);
        if (number >= 0) return number;
        number = down.IndexOf(null);
        if (number < 0)
        {
            down.Add(finger);
            return down.Count - 1;
        }
        down[number] = finger;
        return number;
    }

    /// <summary>The number that it had.</summary>
    public int Lift(ulong finger)
    {
        int number = NumberOf(finger);
        down[number] = null;
        return number;
    }
}
