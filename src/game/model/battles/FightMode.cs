namespace KestroGames.Varnquist.Models;

/// <summary>The form a combatant of some classes takes.</summary>
public enum FightMode
{
    None = 0,
    DruidHidden = 10,
    DruidRage = 11,
    PaladinStance2 = 20,
    PaladinStance3 = 21,
    BerserkerRage = 30,
    DruidEagle = 10000,
}
