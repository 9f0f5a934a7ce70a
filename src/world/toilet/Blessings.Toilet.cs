namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Mana in the toilet's tank.</summary>
    [Word] void Mana(Hero me, long amount) => me.Toilet.Mana = (int)Math.Clamp(amount, 0, me.Toilet.Tank);
}
