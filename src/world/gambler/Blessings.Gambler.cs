namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Mushrooms that count as paid for, which the gambler insists on.</summary>
    [Word] void Paid(Hero me, long mushrooms) => me.Purse.MushroomsBought = Math.Max(0, mushrooms);

    /// <summary>The next first throw shows this face, 1 to 6, three times.</summary>
    [Word] void Dice(Hero me, long face) => me.Gambling.LoadedFace = (int)Math.Clamp(face, 1, 6);
}
