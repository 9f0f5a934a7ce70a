/*
 * Numbers the weapons drawn without an ordinary item; apart from Fist, the values are negative.
 */
namespace KestroGames.Varnquist.Models;

public enum FightSpecialWeapon
{
    Fist = 0,
    Claw = -1,
    Swoosh = -2,
    Splat = -3,
    Club = -4,
    Bone = -5,
    Fire = -6,
    StoneFist = -7,
    DruidEagle = -10,
    DruidBear = -11,
    DruidCat = -12,
    MinionFist = -1001,
    Empty = -1002,
}
