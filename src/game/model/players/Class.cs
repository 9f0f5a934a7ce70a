namespace KestroGames.Varnquist.Models;

/// <summary>Character classes; <see cref="Bert"/> is the class of the tower companion of that name.</summary>
public enum Class : short
{
    None = 0,
    Warrior = 1,
    Mage = 2,
    Scout = 3,
    Assassin = 4,
    Warlock = 5,
    Berserker = 6,
    DemonHunter = 7,
    Druid = 8,
    Bard = 9,
    Necromancer = 10,
    Paladin = 11,
    Bert = 10001,
}
