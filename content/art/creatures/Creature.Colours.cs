/*
 * Holds five colours that ElementShape looks up by an element's numeric value.
 */
namespace KestroGames.Content;

partial class Creature
{
    protected static readonly uint[] ElementColours = [0xB48CF0, 0xF8C030, 0x6FB03A, 0xFFB428, 0x8CE4F0];
}
