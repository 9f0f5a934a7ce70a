/*
 * Numbers the races in 16 bits, with None for a character without one.
 */
namespace KestroGames.Varnquist.Models;

public enum Race : short
{
    None = 0,
    Human = 1,
    Elf = 2,
    Dwarf = 3,
    Gnome = 4,
    Orc = 5,
    DarkElf = 6,
    Goblin = 7,
    Demon = 8,
}
