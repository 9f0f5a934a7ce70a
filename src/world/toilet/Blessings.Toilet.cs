/*
 * Sets the toilet's mana and aura outright, each within its limits. The tank grows with the aura,
 * so a large amount of mana needs the aura raised first.
 */
namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Mana in the toilet's tank.</summary>
    [Word] void Mana(Hero me, long amount) => me.Toilet.Mana = (int)Math.Clamp(amount, 0, me.Toilet.Tank);

    /// <summary>
    /// The least is 1, so this also opens a closed toilet.
    /// </summary>
    [Word] void Aura(Hero me, long level) => me.Toilet.Aura = (int)Math.Clamp(level, 1, int.MaxValue);
}
