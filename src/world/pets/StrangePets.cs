namespace KestroGames.PracticeWorld;

/// <summary>The pets of a stranger, who has collected and fed them ever since he was old enough.</summary>
/// <param name="Level">Of a usual one.</param>
sealed record StrangePets(int Count, int Level, long Honor)
{
    /// <summary>Those around this level all have pets.</summary>
    public const int SureLevel = Restrictions.PetsMinLevel + 5;

    const int HighestLevel = 100;

    public int Bonus => Kennel.BonusFor(Count * Level / Breed.Elements);

    public static StrangePets Of(Stranger stranger)
    {
        if (stranger.Level < Restrictions.PetsMinLevel) return new(0, 0, 0);
        double care = (stranger.Level - Restrictions.PetsMinLevel) * (0.4 + 0.4 * stranger.Dice(nameof(StrangePets)).NextDouble());
        return new(Math.Min(Breed.Count, Breed.Elements + (int)care), Math.Min(HighestLevel, 1 + (int)(care * 0.6)), 60 + (long)(care * 30));
    }
}

partial class Stranger
{
    public StrangePets Pets => field ??= StrangePets.Of(this);
}

sealed class PetsLookUp : LookUpShare
{
    public override void AddTo(Bonuses bonuses, Stranger stranger)
    {
        for (int i = 0; i < bonuses.Attribute.Length; i++) bonuses.Attribute[i] += stranger.Pets.Bonus;
    }
}
