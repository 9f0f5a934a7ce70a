namespace KestroGames.Varnquist.View.Components;

/// <summary>What flies from a weapon: names its picture.</summary>
/// <param name="Index">The weapon's picture.</param>
/// <param name="Color">The picture of the flight.</param>
public readonly record struct ShotSpriteIdentifier(Class Class, int Index, int Color)
{
    const int FirstEpic = 50;

    public override int GetHashCode() => (int)Class * 100_000 + Index * 100 + Color;

    public override string ToString()
    {
        bool isMage = Class == Class.Mage;
        int? shared = Index switch { 68 => 57, 69 => 52, 100 or 101 => 54, 102 => 102, 109 => 109, _ => null };
        if (shared is { } picture) return isMage ? $"shot_2_{picture}" : $"shot_3_{Index}";
        bool isPlain = Color <= 0 || (Class == Class.Scout && Index >= FirstEpic);
        return isPlain ? $"shot_{(int)Class}_{Index}" : $"shot_{(int)Class}_{Index}_{Color}";
    }
}
