/*
 * Replaces the hero's honour outright, clamped between 0 and int.MaxValue.
 */
namespace KestroGames.PracticeWorld;

partial class Blessings
{
    [Word] void Honor(Hero me, long number) => me.Character.Honor = Math.Clamp(number, 0, int.MaxValue);
}
